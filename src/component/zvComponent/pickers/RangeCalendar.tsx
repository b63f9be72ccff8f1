import { pickDay } from '@/utils/dayRange';
import { lazyPart } from '../lazyPart';

const MonthCalendar = lazyPart(() => import('./MonthCalendar'));

interface RangeCalendarProps {
  /** No, one or two days. */
  range: readonly string[];
  onChange: (range: string[]) => void;
  /** A second tap on the first day makes it the last one too. */
  sameDayTwice?: boolean;
}

/** A month in which the user marks a range of days. */
export const RangeCalendar = ({ range, onChange, sameDayTwice }: RangeCalendarProps) => (
  <MonthCalendar range={range} onPress={(day) => onChange(pickDay(range, day, sameDayTwice))} />
);
