/*
 * Puts a period picker and, if `sort` is given, a sort button above a page's content. Calendar and
 * sort list are two panels of which one at most should be open, so opening either closes the
 * other. The applied period and order belong to the parent and arrive as props; the component's
 * own state is whether the sort list is open. The parent can close both panels through the ref,
 * for instance before it opens a search.
 */
import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { TimeRangeFrame } from '@/component/TimeRangeFrame';
import { useTimeRange } from '@/component/useTimeRange';
import { AppImages } from '@/component/zvComponent/images';
import { ZVModalBox } from '@/component/zvComponent/overlays/ZVModalBox';
import { CheckBox } from '@/component/zvComponent/pickers/CheckBox';
import { Touchable } from '@/component/zvComponent/Touchable';
import { Image } from '@/platform/Image';
import type { TimeRange } from '@/utils/dayRange';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { countSorts, type SortEntry, type SortInfo, sortAt } from './sorts';

export interface TimeRangeSortHeaderHandle {
  /** Closes the calendar and the sort orders. */
  closePanels: () => void;
}

/**
 * Range and order are controlled: a choice is reported through `onRange` or `onSort` and shows up
 * once the parent passes it back.
 */
interface TimeRangeSortHeaderProps {
  ref?: Ref<TimeRangeSortHeaderHandle>;
  range: TimeRange;
  onRange: (range: TimeRange) => void;
  /** The applied sorting. If undefined, the user can't sort. */
  sort?: SortInfo;
  /** A tap on the current order chooses the default order. */
  onSort?: (sort: SortInfo) => void;
  /**
   * Position 0 must be the default order, because `sortAt` treats that index as such. Without a
   * table, the orders of the five counts apply.
   */
  sortData?: readonly SortEntry[];
  children: ReactNode;
}

/** Period and sorting of a statistics page, above its content. */
export function TimeRangeSortHeader(props: TimeRangeSortHeaderProps) {
  const { ref, range, onRange, sort, onSort, sortData = countSorts, children } = props;
  const [isSorting, setSorting] = useState(false);
  const closeSorting = () => setSorting(false);
  const time = useTimeRange({
    value: range,
    // The sort list is closed before the parent hears of the new period, so it doesn't stay open
    // over rows that are being reloaded.
    onChange: (next) => {
      closeSorting();
      onRange(next);
    },
    shortDates: !!sort,
    onOpenCalendar: closeSorting,
  });
  // There is no dependency list, so the handle is rebuilt after each render and `closePanels` uses
  // the current `time`.
  useImperativeHandle(ref, () => ({
    closePanels() {
      closeSorting();
      time.closeCalendar();
    },
  }));
  // The index arrives untyped from `CheckBox`, hence the conversion. With the default table, 3
  // gives 带看正序. An index of 0, one past the end, or a value that converts to `NaN` gives the
  // default order.
  const choose = (index: unknown) => {
    closeSorting();
    onSort?.(sortAt(Number(index), sortData));
  };
  // The applied order is found by name. The default order has an empty `sortType`, which matches
  // no entry, so `findIndex` returns -1 and `Math.max` turns that into 0, the row of the default
  // order.
  const chosen = Math.max(
    0,
    sortData.findIndex(({ name }) => name === sort?.sortType),
  );
  return (
    <TimeRangeFrame
      time={time}
      end={
        sort && (
          <Touchable
            accessibilityRole="button"
            style={styles.sort}
            onPress={() => {
              // Closes the calendar first, as both panels unfold from the same bar.
              time.closeCalendar();
              setSorting(!isSorting);
            }}
          >
            <Text style={[styles.text, !!sort.sortType && styles.sorted]} numberOfLines={1}>
              {sort.sortType || '排序'}
            </Text>
            <Image
              source={sort.sortType ? AppImages.triangleDownTheme : AppImages.triangleDownGrey}
              style={styles.icon}
            />
          </Touchable>
        )
      }
      panels={
        <ZVModalBox
          isOpen={isSorting}
          onClosed={closeSorting}
          contentView={
            <CheckBox
              type="list"
              listData={sortData}
              fieldNames={TEXTS}
              keyValue={chosen}
              handleChange={choose}
              itemStyle={styles.row}
            />
          }
        />
      }
    >
      {children}
    </TimeRangeFrame>
  );
}

/**
 * Makes `CheckBox` take the text of a row from the `name` of a `SortEntry`.
 */
const TEXTS = { text: 'name' };

const styles = StyleSheet.create({
  sort: { height: scaleSize(84), flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  sorted: { color: THEME_COLOR },
  icon: { width: scaleSize(24), height: scaleSize(24), marginLeft: scaleSize(4) },
  row: { height: scaleSize(80) },
});
