import { lazy, Suspense, useState } from 'react';
import { StyleSheet } from 'react-native';
import { scaleSize } from '@/utils/ScreenUtil';
import { ZVModalBox } from '../layers/ZVModalBox';
import { type MarkedDates, markRange } from './dayRange';

const RangeCalendar = lazy(() => import('./RangeCalendar'));

interface CalendarRangeModalProps {
  dateModalVisible: boolean;
  /** The range in force: no, one or two days. */
  defalutDateRange: readonly string[];
  /** "确定". The screen closes the panel. */
  confirmDate: (dateRange: string[], markedDates: MarkedDates) => void;
  onClosed: () => void;
}

/** A calendar that drops down for the choice of a range of days. */
export function CalendarRangeModal(props: CalendarRangeModalProps) {
  const { dateModalVisible, defalutDateRange, confirmDate, onClosed } = props;
  /** The user's own choice; without one the calendar shows the range in force. */
  const [picked, setPicked] = useState<string[]>();
  if (picked && !dateModalVisible && defalutDateRange.length === 0) setPicked(undefined);
  const range = picked ?? defalutDateRange;

  return (
    <ZVModalBox
      isOpen={dateModalVisible}
      style={styles.panel}
      hasFooter
      onReset={() => setPicked([])}
      // The panel is still to be seen while it leaves.
      onConfirm={() => dateModalVisible && confirmDate([...range], markRange(range))}
      onClosed={() => {
        // A calendar that was emptied without "确定" shows the range in force again.
        if (picked?.length === 0) setPicked(undefined);
        onClosed();
      }}
      contentView={
        <Suspense fallback={null}>
          <RangeCalendar range={range} onChange={setPicked} />
        </Suspense>
      }
    />
  );
}

const styles = StyleSheet.create({ panel: { height: scaleSize(824) } });
