/*
 * Shows five totals in a row above a statistics list and lets each act as a sort button. A tap
 * builds the descending order of that count with `highestFirst` and hands it to the page, which
 * reloads the rows. The totals come as a `RecordResult`, so the header also covers the time before
 * a response and a failed request, for which it adds a line to retry.
 */
import { StyleSheet, View } from 'react-native';
import { FittedText } from '@/component/zvComponent/FittedText';
import { RetryLine } from '@/component/zvComponent/lists/RetryLine';
import { Touchable } from '@/component/zvComponent/Touchable';
import type { RecordResult } from '@/core/useRecord';
import { scaleSize, scaleTextHeight } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { COUNTS, highestFirst, type SortInfo } from './sorts';

/**
 * Fields are optional since a response may lack some; `totalText` then shows 0 for them.
 */
export interface Totals {
  reportTotalCount?: number;
  takeLookTotalCount?: number;
  subscribeTotalCount?: number;
  signTotalCount?: number;
  sellTotalCount?: number;
}

/**
 * Runs parallel to `COUNTS`: the cell at index 3, 草网签, reads `signTotalCount`. Change both arrays
 * together, as the cast at the lookup hides a missing entry from the type checker.
 */
const keys = [
  'reportTotalCount',
  'takeLookTotalCount',
  'subscribeTotalCount',
  'signTotalCount',
  'sellTotalCount',
] as const;

interface StatisticsTotalsHeaderProps {
  statistics: RecordResult<Totals>;
  /** Sorts the rows by the count whose total was tapped. */
  stattisticsChangeSort: (sort: SortInfo) => void;
}

/** Returns "0" if the response lacks the total, and "-" without a response. */
export const totalText = <Held extends object>(
  { record }: Pick<RecordResult<Held>, 'record'>,
  key: keyof Held,
) => (record ? String(record[key] ?? 0) : '-');

/**
 * Tapping 带看总数, at index 1 of `COUNTS`, selects entry 2 * 1 + 2 = 4 of the sort table, which is
 * 带看倒序. A second tap on the same total asks for the same order again; it doesn't reverse it. The
 * retry line calls `reload` of the totals alone and leaves the rows as they are.
 */
export const StatisticsTotalsHeader = ({
  statistics: { record, hasFailed, reload },
  stattisticsChangeSort,
}: StatisticsTotalsHeaderProps) => (
  <View style={styles.totals}>
    <View style={styles.row}>
      {COUNTS.map((count, index) => (
        <Touchable
          key={count}
          accessibilityRole="button"
          style={styles.cell}
          onPress={() => stattisticsChangeSort(highestFirst(count))}
        >
          <FittedText style={styles.title}>{count}总数</FittedText>
          <FittedText style={styles.number}>{totalText({ record }, keys[index] as keyof Totals)}</FittedText>
        </Touchable>
      ))}
    </View>
    {hasFailed && <RetryLine what="总数" onRetry={reload} />}
  </View>
);

const styles = StyleSheet.create({
  totals: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  row: { flexDirection: 'row' },
  cell: {
    flex: 1,
    minHeight: scaleTextHeight(120),
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(8),
  },
  title: {
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    lineHeight: scaleSize(36),
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  number: {
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    lineHeight: scaleSize(48),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_BLUE_VII_COLOR,
    textDecorationLine: 'underline',
  },
});
