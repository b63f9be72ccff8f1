/*
 * Draws a ranked list in the order in which `info` arrives; nothing is sorted here. `Ranking`
 * turns the entries into names and counts, derives one common scale from the highest count, and
 * gives each row its rank label through `Place` and a bar whose width is a percentage of that
 * scale.
 */
import { StyleSheet, Text, View } from 'react-native';
import Svg, { Defs, LinearGradient, Stop, Text as SvgText } from 'react-native-svg';
import type { TopEstate } from '@/data/dataBoard/types';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/** The estates with the most deals, each with a bar. */
export function Ranking({ info }: { info: TopEstate[] }) {
  // A missing or null count becomes 0, so the row still appears, with an empty bar.
  const rows = info.map(({ newHouseName, subscribeAllNumber }) => ({
    name: newHouseName,
    count: subscribeAllNumber ?? 0,
  }));
  // The leading 0 matters for an empty list, where `Math.max` alone would return -Infinity.
  const most = Math.max(0, ...rows.map(({ count }) => count));
  // Rounds an odd maximum up to the next even number. With a maximum of 7 the scale is 8, so the
  // longest bar fills 87.5 % of its track; with 6 it fills the track. If all counts are 0, so is
  // the scale, and `scale &&` below yields 0 % instead of dividing 0 by 0.
  const scale = most + (most % 2);
  return (
    <View style={styles.rows}>
      {rows.map(({ name, count }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: names may repeat, and the index is the rank
        <View key={index} style={styles.row}>
          <Place place={index + 1} />
          <View style={styles.estate}>
            <View style={styles.texts}>
              <Text style={styles.name} numberOfLines={1}>
                {name}
              </Text>
              <Text style={styles.count}>{count}</Text>
            </View>
            <View style={styles.track}>
              <View style={[styles.bar, { width: `${scale && (count / scale) * 100}%` }]} />
            </View>
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * Gradient colours, top then bottom, for the first three places, indexed by place - 1.
 */
const medals = [
  ['#FFECCE', '#B5822E'],
  ['#E9E9E9', '#8A8A8A'],
  ['#CAE2FF', '#2B8AFF'],
];

/**
 * Draws "TOP1" and so on as SVG text, because its fill is a gradient. The wrapping view gives
 * screen readers the rank as the label of an image.
 */
function Place({ place }: { place: number }) {
  // From the fourth place on there is no entry, so both stops get the same colour and the text
  // looks plain.
  const [from, to] = medals[place - 1] ?? [TEXT_COLOR.TEXT_X_COLOR, TEXT_COLOR.TEXT_X_COLOR];
  // The gradient's id, which `fill` refers to. It contains the place, so labels in one list don't
  // share an id.
  const color = `place-${place}`;
  return (
    <View accessible role="img" aria-label={`第${place}名`}>
      <Svg width={scaleSize(100)} height={scaleSize(32)}>
        <Defs>
          <LinearGradient id={color} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={from} />
            <Stop offset="1" stopColor={to} />
          </LinearGradient>
        </Defs>
        <SvgText
          y={scaleSize(25)}
          fontSize={TEXT_FONTSIZE.TEXT_12_SIZE}
          fontWeight="bold"
          fill={`url(#${color})`}
        >
          {/* biome-ignore lint/correctness/noReactNativeRawText: this is text inside an SVG */}
          {`TOP${place}`}
        </SvgText>
      </Svg>
    </View>
  );
}

/**
 * The name may shrink and is cut to one line, while the count keeps its width.
 */
const styles = StyleSheet.create({
  rows: { paddingHorizontal: scaleSize(24), gap: scaleSize(32) },
  row: { minHeight: scaleSize(62), flexDirection: 'row' },
  estate: { flex: 1, justifyContent: 'space-between', gap: scaleSize(8) },
  texts: { flexDirection: 'row', justifyContent: 'space-between', gap: scaleSize(16) },
  name: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  count: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
  track: {
    height: scaleSize(8),
    borderRadius: scaleSize(4),
    overflow: 'hidden',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_II_COLOR,
  },
  bar: { height: '100%', borderRadius: scaleSize(4), backgroundColor: '#6699FF' },
});
