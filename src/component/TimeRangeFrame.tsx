import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CalendarRangeModal } from '@/component/zvComponent/pickers/CalendarRangeModal';
import { TimeRangeButtons } from '@/component/zvComponent/pickers/TimeRangeButtons';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR } from '@/utils/ThemeTokens';
import type { useTimeRange } from './useTimeRange';

interface TimeRangeFrameProps {
  time: ReturnType<typeof useTimeRange>;
  /** Sorting or filters, at the right end of the row. */
  end?: ReactNode;
  /** Panels that drop down from the row, as the calendar does. */
  panels?: ReactNode;
  children: ReactNode;
}

/** A row of periods to choose from, with the page's content below. */
export const TimeRangeFrame = ({ time, end, panels, children }: TimeRangeFrameProps) => (
  <View style={styles.frame}>
    <View style={styles.row}>
      <TimeRangeButtons
        {...time.buttons}
        isShowBorder={false}
        addStyle={[styles.periods, !end && styles.alone]}
        selectedStyle={styles.selected}
      />
      {end}
    </View>
    <View style={styles.frame}>
      {children}
      {panels}
      <CalendarRangeModal {...time.calendar} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  frame: { flex: 1 },
  row: {
    height: scaleSize(84),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    borderBottomWidth: pixelRatio(1),
    borderBottomColor: LINE_COLOR.LINE_EEEEEE,
  },
  /** Leaves room for the two dates of a custom period. */
  periods: { minWidth: scaleSize(484), flexShrink: 1, borderWidth: 0 },
  alone: { width: '100%' },
  selected: { fontWeight: FONT_WEIGHT },
});
