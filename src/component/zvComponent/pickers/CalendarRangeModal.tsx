import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { type MarkedDates, markRange, rangeText } from '@/utils/dayRange';
import { scaleSize } from '@/utils/ScreenUtil';
import { ZVModalBox } from '../overlays/ZVModalBox';
import { RangeCalendar } from './RangeCalendar';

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
  const inForce = rangeText(defalutDateRange);
  /** The user's own choice; without one the calendar shows the range in force. Another range drops the choice. */
  const [draft, setDraft] = useState<{ days: string[]; inForce: string }>();
  if (draft && (draft.inForce !== inForce || (!dateModalVisible && !inForce))) setDraft(undefined);
  const range = draft?.days ?? defalutDateRange;
  const pick = (days: string[]) => setDraft({ days, inForce });

  return (
    <ZVModalBox
      isOpen={dateModalVisible}
      style={styles.panel}
      hasFooter
      onReset={() => pick([])}
      // The panel is still to be seen while it leaves.
      onConfirm={() => dateModalVisible && confirmDate([...range], markRange(range))}
      onClosed={() => {
        // A calendar that was emptied without "确定" shows the range in force again.
        if (draft?.days.length === 0) setDraft(undefined);
        onClosed();
      }}
      contentView={<RangeCalendar range={range} onChange={pick} />}
    />
  );
}

/** Days don't shrink with the screen: on a small one six weeks take more. */
const styles = StyleSheet.create({ panel: { minHeight: scaleSize(824) } });
