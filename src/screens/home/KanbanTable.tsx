/*
 * Lays out six figures in two rows of three: five counts taken from a caption table and the
 * commission, formatted as money. It holds no state, and the caller decides whose figures these
 * are and whether the commission stands out.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FittedText } from '@/component/zvComponent/FittedText';
import type { Achievements } from '@/data/home/HomeApi';
import { yuan } from '@/utils/format';
import { scaleSize } from '@/utils/ScreenUtil';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/**
 * Differs from a zero on purpose: without `infoData` each cell shows this, while a count missing
 * from loaded data shows 0.
 */
const NOT_YET = '--';

interface KanbanTableProps {
  /** Null until loaded. */
  infoData: Achievements | null;
  /** Whether the figures are the store's. If so, the captions begin with "店内". */
  isStore?: boolean;
  /** Whether the commission is highlighted. */
  isHighlighted?: boolean;
}

/**
 * The order of the keys is the order of the cells. A key must also be a field of `Achievements`,
 * as the table uses it to look up the value.
 */
const counts = {
  addCustomerNum: '新增客源',
  totalCustomerNum: '总客源',
  reportNum: '报备',
  takeLookNum: '带看',
  subscribeNum: '认购',
} as const;

/** The figures of a store or an agent: customers, reports, viewings, subscriptions and their commission. */
export function KanbanTable({ infoData, isStore, isHighlighted }: KanbanTableProps) {
  const prefix = isStore ? '店内' : '';
  return (
    <View style={styles.table}>
      {(Object.keys(counts) as (keyof typeof counts)[]).map((field) => (
        <Cell
          key={field}
          caption={prefix + counts[field]}
          value={infoData ? String(infoData[field] ?? 0) : NOT_YET}
        />
      ))}
      <Cell
        caption={`${prefix}认购业绩`}
        value={infoData ? yuan(infoData.subscribeCommission) : NOT_YET}
        isHighlighted={isHighlighted}
      />
    </View>
  );
}

/**
 * The caption is cut to one line, so a long one can't push its value out of line with its
 * neighbours.
 */
const Cell = (props: { caption: string; value: string; isHighlighted?: boolean }) => (
  <View style={styles.cell}>
    <Text style={styles.caption} numberOfLines={1}>
      {props.caption}
    </Text>
    <FittedText style={[styles.value, props.isHighlighted && styles.highlighted]}>{props.value}</FittedText>
  </View>
);

/**
 * A third of the width per cell wraps after three. Tabular digits have equal widths, so figures
 * don't shift sideways when they change.
 */
const styles = StyleSheet.create({
  table: { flexDirection: 'row', flexWrap: 'wrap', rowGap: scaleSize(24) },
  cell: { width: `${100 / 3}%`, paddingRight: scaleSize(12) },
  caption: {
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    lineHeight: scaleSize(36),
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  value: {
    marginTop: scaleSize(8),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    lineHeight: scaleSize(48),
    fontWeight: FONT_WEIGHT,
    fontVariant: ['tabular-nums'],
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  highlighted: { color: TEXT_COLOR.TEXT_PRICE_COLOR },
});
