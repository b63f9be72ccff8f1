/*
 * Draws one row of equally wide cells, one for each entry of `COUNTS`, with the count's label
 * above its total. The totals come from the parent through `statistics`, and a tap hands the
 * parent `highestFirst(count)` as the new sort. The row keeps no state, so neither the totals nor
 * the order of the list change until the parent acts on that call.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { COUNTS, highestFirst, type SortInfo } from './sorts';

/**
 * Each total may be missing, and the header then shows 0.
 */
export interface Totals {
  reportTotalCount?: number;
  takeLookTotalCount?: number;
  subscribeTotalCount?: number;
  signTotalCount?: number;
  sellTotalCount?: number;
}

/**
 * Must stay in the order of `COUNTS`, because the cell at `place` reads its total through
 * `keys[place]`. If only one of the two lists is reordered, totals appear under the wrong labels
 * without a type error.
 */
const keys = [
  'reportTotalCount',
  'takeLookTotalCount',
  'subscribeTotalCount',
  'signTotalCount',
  'sellTotalCount',
] as const;

interface StatisticsTotalsHeaderProps {
  statistics: Totals;
  /** A tap on a total sorts by its count. */
  stattisticsChangeSort: (sort: SortInfo) => void;
}

/** The totals of what is listed below them. */
export const StatisticsTotalsHeader = ({
  statistics,
  stattisticsChangeSort,
}: StatisticsTotalsHeaderProps) => (
  <View style={styles.row}>
    {COUNTS.map((count, place) => (
      <Pressable
        key={count}
        accessibilityRole="button"
        style={({ pressed }) => [styles.cell, pressed && styles.pressed]}
        onPress={() => stattisticsChangeSort(highestFirst(count))}
      >
        <Text style={styles.title} numberOfLines={1}>
          {count}总数
        </Text>
        <Text style={styles.number} numberOfLines={1} adjustsFontSizeToFit>
          {statistics[keys[place] as keyof Totals] ?? 0}
        </Text>
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  cell: {
    flex: 1,
    minHeight: scaleSize(120),
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(8),
  },
  pressed: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  title: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  number: {
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_BLUE_VII_COLOR,
    textDecorationLine: 'underline',
  },
});
