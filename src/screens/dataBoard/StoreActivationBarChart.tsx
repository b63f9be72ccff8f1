/*
 * A two-sided bar chart built from plain views instead of the chart component. One scale, the
 * highest number on either side, sizes the bars and labels the grid, so lengths can be compared
 * across the names. The grid lies behind the rows and spans them and the foot, where its labels
 * stand. The one piece of state is the open tip, which a tap on a row sets, moves or clears.
 */
import { useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Touchable } from '@/component/zvComponent/Touchable';
import type { Activation } from '@/data/dataBoard/types';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

type Side = 'left' | 'right';

/**
 * All that differs between the sides: colour, texts and the field to read. `as const` keeps the
 * field names literal, so that `numberOf` can index a row with them.
 */
const sides = {
  left: { color: '#6699FF', name: '认证经纪人数', unit: '人', field: 'activationAgentNumber' },
  right: { color: '#73DEB3', name: '激活门店数', unit: '家', field: 'activationStoreNumber' },
} as const;

/**
 * A missing number counts as 0, both for the bar and in the texts.
 */
const numberOf = (row: Activation, side: Side) => row[sides[side].field] ?? 0;

/**
 * New agents and stores by channel specialist: agents to the left of the name, stores to the right. A tap
 * shows the numbers.
 */
export function StoreActivationBarChart({ chartInfo }: { chartInfo: Activation[] }) {
  // Holds the row object itself and is compared by identity, since names may repeat. If new data
  // brings new objects, no row matches any more and the tip disappears.
  const [tip, setTip] = useState<{ row: Activation; side: Side }>();
  // Compared with `pageX` to find the tapped half of the window. That half decides where the tip's
  // box goes; a second tap on the open row closes it on either half.
  const { width } = useWindowDimensions();
  // Both sides count: with at most 12 agents and 8 stores the scale is 12, and the 8 fills two
  // thirds of its side. The 0 covers an empty list.
  const scale = Math.max(0, ...chartInfo.flatMap((row) => [numberOf(row, 'left'), numberOf(row, 'right')]));
  return (
    <View>
      <View style={styles.keys}>
        <Key side="left" />
        <View style={styles.middle} />
        <Key side="right" />
      </View>
      <View>
        <View style={styles.grid}>
          <Scale side="left" scale={scale} />
          <View style={styles.middle} />
          <Scale side="right" scale={scale} />
        </View>
        {chartInfo.map((row, index) => (
          <Touchable
            // biome-ignore lint/suspicious/noArrayIndexKey: people may share a name
            key={index}
            accessibilityRole="button"
            accessibilityLabel={[row.userName, textOf(row, 'left'), textOf(row, 'right')].join('，')}
            style={[styles.row, tip?.row === row && styles.tipped]}
            onPress={({ nativeEvent }) =>
              setTip(
                tip?.row === row
                  ? undefined
                  : { row, side: nativeEvent.pageX < width / 2 ? 'left' : 'right' },
              )
            }
          >
            <Bar row={row} side="left" scale={scale} />
            <Text style={styles.name} numberOfLines={1}>
              {row.userName}
            </Text>
            <Bar row={row} side="right" scale={scale} />
            {tip?.row === row && <Tip {...tip} />}
          </Touchable>
        ))}
        <View style={styles.foot} />
      </View>
    </View>
  );
}

/**
 * Used in the tip and in each row's accessibility label, so a screen reader gets both numbers
 * without opening the tip.
 */
const textOf = (row: Activation, side: Side) =>
  `${sides[side].name}：${numberOf(row, side)}${sides[side].unit}`;

/**
 * The heading of one side; the automatic margin pushes the unit to the far end.
 */
const Key = ({ side }: { side: Side }) => (
  <View style={styles.key}>
    <View style={[styles.mark, { backgroundColor: sides[side].color }]} />
    <Text style={styles.keyText}>{sides[side].name}</Text>
    <Text style={[styles.keyText, styles.unit]}>{`单位：${sides[side].unit}`}</Text>
  </View>
);

/**
 * The left bar is aligned to the end of its area, so both bars grow outwards from the name. On a
 * scale of 40, a 10 is 25 % wide. A scale of 0 gives 0 % instead of NaN.
 */
const Bar = ({ row, side, scale }: { row: Activation; side: Side; scale: number }) => (
  <View style={[styles.area, side === 'left' && styles.mirrored]}>
    <View
      style={[
        styles.bar,
        { width: `${scale && (numberOf(row, side) / scale) * 100}%`, backgroundColor: sides[side].color },
      ]}
    />
  </View>
);

/** Each side's scale has five marks, from 0 to the highest number. */
const quarters = [0, 1, 2, 3, 4];

/**
 * Offsets count from the edge next to the names, like the bars. A tick is 25 % wide with its line
 * in the middle, hence the 12.5 % taken off: mark 0 starts at -12.5 % and is centred on 0 %, mark
 * 4 starts at 87.5 % and is centred on 100 %. A scale of 40 is labelled 0, 10, 20, 30, 40.
 */
const Scale = ({ side, scale }: { side: Side; scale: number }) => (
  <View style={styles.scale}>
    {quarters.map((quarter) => (
      <View
        key={quarter}
        style={[styles.tick, { [side === 'left' ? 'right' : 'left']: `${quarter * 25 - 12.5}%` }]}
      >
        <View style={[styles.line, quarter === 0 && styles.axis]} />
        <Text style={styles.tickText}>{(scale / 4) * quarter}</Text>
      </View>
    ))}
  </View>
);

/**
 * Shows both numbers whichever side was tapped; `side` only sets the edge at which the box stands.
 * The box may be taller than its row, so the open row gets a `zIndex` to lie above its neighbours.
 */
const Tip = ({ row, side }: { row: Activation; side: Side }) => (
  <View style={styles.tip}>
    <View style={styles.across} />
    <View style={[styles.box, { [side]: scaleSize(24) }]}>
      <Text style={[styles.tipText, styles.tipName]}>{row.userName}</Text>
      {(['left', 'right'] as const).map((end) => (
        <View key={end} style={styles.tipLine}>
          <View style={[styles.dot, { backgroundColor: sides[end].color }]} />
          <Text style={styles.tipText}>{textOf(row, end)}</Text>
        </View>
      ))}
    </View>
  </View>
);

const ROW = scaleSize(60);
/**
 * Empty space below the last row for the grid's labels. It must be at least as high as
 * `TICK_TEXT`, or the labels would run into that row.
 */
const FOOT = scaleSize(70);
const TICK_TEXT = scaleSize(30);

/**
 * `middle` and `name` must keep the same width, and `keys`, `grid` and `row` the same side
 * padding; otherwise headings, grid and bars no longer line up. Grid and tip ignore touches, so
 * that taps reach the rows.
 */
const styles = StyleSheet.create({
  keys: {
    height: scaleSize(50),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: scaleSize(24),
  },
  key: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  mark: { width: scaleSize(20), height: scaleSize(12), borderRadius: scaleSize(2) },
  keyText: { fontSize: TEXT_FONTSIZE.TEXT_10_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  unit: { marginLeft: 'auto' },
  middle: { width: scaleSize(136) },
  grid: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    paddingHorizontal: scaleSize(24),
    pointerEvents: 'none',
  },
  scale: { flex: 1 },
  tick: { position: 'absolute', top: 0, bottom: 0, width: '25%', alignItems: 'center' },
  line: { flex: 1, width: pixelRatio(1), backgroundColor: '#EEEEEE' },
  axis: { backgroundColor: '#CCCCCC' },
  tickText: {
    height: TICK_TEXT,
    lineHeight: TICK_TEXT,
    fontSize: TEXT_FONTSIZE.TEXT_10_SIZE,
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  row: { height: ROW, flexDirection: 'row', alignItems: 'center', paddingHorizontal: scaleSize(24) },
  tipped: { zIndex: 1 },
  area: { flex: 1, flexDirection: 'row' },
  mirrored: { justifyContent: 'flex-end' },
  bar: { height: scaleSize(24) },
  name: {
    width: scaleSize(136),
    paddingHorizontal: scaleSize(4),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  foot: { height: FOOT },
  tip: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: 0,
    bottom: 0,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  across: { borderTopWidth: pixelRatio(1), borderStyle: 'dashed', borderColor: '#CCCCCC' },
  box: {
    position: 'absolute',
    padding: scaleSize(16),
    borderRadius: scaleSize(8),
    gap: scaleSize(4),
    backgroundColor: 'rgba(0, 0, 0, 0.75)',
  },
  tipLine: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  dot: { width: scaleSize(16), height: scaleSize(16), borderRadius: scaleSize(8) },
  tipText: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_WHITE_VII_COLOR },
  tipName: { fontWeight: FONT_WEIGHT },
});
