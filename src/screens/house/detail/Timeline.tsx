/*
 * Shows the stages as a horizontal strip of cards of equal width, with the running stage
 * highlighted. `Timeline` finds that stage and works out where the strip starts, and `Stage` draws
 * a single card. An estate without stages gets a placeholder text under the section title. The
 * start offset depends on `CARD_WIDTH` and `GAP`, which the styles use too, so the offset and the
 * layout change together.
 */
import { StyleSheet, Text, View } from 'react-native';
import { NO_VALUE_TEXT } from '@/component/zvComponent/forms/InfoRow';
import type { HouseState } from '@/data/house/reducer';
import type { TimelineStage } from '@/data/house/types';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { Row } from './Row';
import { Section } from './Section';

/** The stages of the estate, from its permit to its handover. */
export function Timeline({ house: { houseTimeAxis: stages } }: { house: HouseState }) {
  // The first running stage counts if several are marked. The index is -1 if none is, and the
  // start offset below is then negative, as it is for index 0. For index 3 the offset is two cards
  // and two gaps, which leaves stage 2 at the start.
  const running = stages.findIndex(({ isRuning }) => isRuning);
  return (
    <Section title="楼盘时间轴">
      {stages.length === 0 && <Text style={styles.none}>{NO_VALUE_TEXT}</Text>}
      {/* Starts at the stage before the current one. */}
      <Row style={styles.strip} start={(running - 1) * (CARD_WIDTH + GAP)}>
        {stages.map((stage, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: stages have no id
          <Stage key={index} {...stage} />
        ))}
      </Row>
    </Section>
  );
}

/**
 * The date keeps its first ten characters, so "2024-05-01 08:00:00" reads "2024-05-01"; an empty
 * or missing date shows the fallback text. The `!!` keeps a value such as 0 from being rendered as
 * bare text outside a `Text`.
 */
const Stage = ({ title, date, isRuning }: TimelineStage) => (
  <View style={[styles.card, isRuning && styles.runningCard]}>
    {!!isRuning && <View style={styles.bar} />}
    <Text style={[styles.title, isRuning && styles.orange]} numberOfLines={1}>
      {title}
    </Text>
    <Text style={[styles.date, isRuning && styles.orange]}>{date?.slice(0, 10) || '时间待定'}</Text>
    {!!isRuning && <Text style={styles.badge}>进行中</Text>}
  </View>
);

/**
 * The components above read these two constants when they render, after the module has loaded.
 * `StyleSheet.create` below reads them at once, so they must stay above it.
 */
const CARD_WIDTH = scaleSize(338);
/**
 * One step of the strip is a card plus this gap. A gap set directly in the style would shift the
 * start position by the difference for each card passed.
 */
const GAP = scaleSize(24);

const styles = StyleSheet.create({
  strip: { paddingHorizontal: scaleSize(24), paddingBottom: scaleSize(32), gap: GAP },
  none: {
    paddingHorizontal: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  card: {
    width: CARD_WIDTH,
    paddingHorizontal: scaleSize(24),
    paddingVertical: scaleSize(24),
    borderRadius: scaleSize(8),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VIII_COLOR,
    overflow: 'hidden',
  },
  runningCard: { backgroundColor: '#FFF4EE' },
  bar: {
    position: 'absolute',
    left: 0,
    top: 0,
    bottom: 0,
    width: scaleSize(6),
    backgroundColor: THEME_COLOR,
  },
  title: {
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  date: {
    marginTop: scaleSize(8),
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    fontVariant: ['tabular-nums'],
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  orange: { color: THEME_COLOR },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: scaleSize(12),
    lineHeight: scaleSize(34),
    fontSize: TEXT_FONTSIZE.TEXT_10_SIZE,
    color: TEXT_COLOR.TEXT_WHITE_VII_COLOR,
    backgroundColor: THEME_COLOR,
    borderBottomLeftRadius: scaleSize(8),
  },
});
