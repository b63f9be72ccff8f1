import { getdiffdate } from './format';
import { BACKGROUND_COLOR, THEME_COLOR } from './ThemeTokens';

/** How the calendar marks each day of a range. */
export type MarkedDates = Record<
  string,
  { color: string; textColor: string; startingDay?: true; endingDay?: true }
>;

/** The period that a statistics screen covers. */
export interface TimeRange {
  currentSeletedIndex: number;
  startTime: string;
  endTime: string;
  /** What is picked in the calendar: nothing, one day, or the first and last day. */
  usedListDateRange: string[];
}

/** Returns the range after a tap on a day: one day, or the first and last day. */
export function pickDay(range: readonly string[], day: string, sameDayTwice = false): string[] {
  const [start] = range;
  if (!start || range.length > 1) return [day];
  if (day === start) return sameDayTwice ? [day, day] : [day];
  return day < start ? [day, start] : [start, day];
}

export function markRange(range: readonly string[]): MarkedDates {
  const [start, end = start] = range;
  if (!start) return {};
  const marks: MarkedDates = {};
  for (const day of getdiffdate(start, end))
    marks[day] = { color: BACKGROUND_COLOR.BACKGROUND_FFECE3, textColor: THEME_COLOR };
  Object.assign(marks[start] ?? {}, { startingDay: true });
  if (end && end !== start) Object.assign(marks[end] ?? {}, { endingDay: true });
  return marks;
}

/** Returns "2024-01-03 ~ 2024-01-05", or a single day. */
export const rangeText = (range: readonly string[]) => [...new Set(range)].join(' ~ ');
