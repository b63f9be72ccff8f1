import { lazy, Suspense } from 'react';
import { pickDay } from '@/utils/dayRange';

const MonthCalendar = lazy(() => import('./MonthCalendar'));

interface RangeCalendarProps {
  /** No, one or two days. */
  range: readonly string[];
  onChange: (range: string[]) => void;
  /** A second tap on the first day makes it the last one too. */
  sameDayTwice?: boolean;
}

/** A month in which the user marks a range of days. */
export const RangeCalendar = ({ range, onChange, sameDayTwice }: RangeCalendarProps) => (
  <Suspense fallback={null}>
    <MonthCalendar range={range} onPress={(day) => onChange(pickDay(range, day, sameDayTwice))} />
  </Suspense>
);
