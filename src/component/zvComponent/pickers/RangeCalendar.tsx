import { pickDay } from '@/utils/dayRange';
import { lazyPart } from '../lazyPart';

const MonthCalendar = lazyPart(() => import('./MonthCalendar'));

interface RangeCalendarProps {
  /** The first and last day, a single day, or empty. */
  range: readonly string[];
  onChange: (range: string[]) => void;
  /** Lets a second tap on the first day choose it as the last day, too. */
  sameDayTwice?: boolean;
}

export const RangeCalendar = ({ range, onChange, sameDayTwice }: RangeCalendarProps) => (
  <MonthCalendar range={range} onPress={(day) => onChange(pickDay(range, day, sameDayTwice))} />
);
