import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { type MarkedDates, markRange, rangeText } from '@/utils/dayRange';
import { scaleSize } from '@/utils/ScreenUtil';
import { ZVModalBox } from '../overlays/ZVModalBox';
import { RangeCalendar } from './RangeCalendar';

interface CalendarRangeModalProps {
  dateModalVisible: boolean;
  /** The applied range: its first and last day, a single day, or empty. */
  defalutDateRange: readonly string[];
  /** Runs on "确定". Must close the panel. */
  confirmDate: (dateRange: string[], markedDates: MarkedDates) => void;
  onClosed: () => void;
}

/** A drop-down calendar to choose a range of days. */
export function CalendarRangeModal(props: CalendarRangeModalProps) {
  const { dateModalVisible, defalutDateRange, confirmDate, onClosed } = props;
  const applied = rangeText(defalutDateRange);
  /** The days picked but not yet applied. While undefined, the applied range is shown. */
  const [draft, setDraft] = useState<{ days: string[]; applied: string }>();
  if (draft && (draft.applied !== applied || (!dateModalVisible && !applied))) setDraft(undefined);
  const range = draft?.days ?? defalutDateRange;
  const pick = (days: string[]) => setDraft({ days, applied });

  return (
    <ZVModalBox
      isOpen={dateModalVisible}
      style={styles.panel}
      hasFooter
      onReset={() => pick([])}
      // Ignores a second press while the panel closes.
      onConfirm={() => dateModalVisible && confirmDate([...range], markRange(range))}
      onClosed={() => {
        // A reset without "确定" is dropped: the applied range shows again.
        if (draft?.days.length === 0) setDraft(undefined);
        onClosed();
      }}
      contentView={<RangeCalendar range={range} onChange={pick} />}
    />
  );
}

/** A minimum: on small screens, a month that spans six weeks needs more height. */
const styles = StyleSheet.create({ panel: { minHeight: scaleSize(824) } });
