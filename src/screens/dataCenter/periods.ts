import type { TimeRange } from '@/utils/dayRange';

/** The backend's names for the periods, in the order of the buttons. */
const timeTypes = ['day', 'week', 'month', 'range'] as const;
export type TimeType = (typeof timeTypes)[number];

export const timeTypeOf = ({ currentSeletedIndex }: TimeRange) => timeTypes[currentSeletedIndex] ?? 'range';

export const rangeOf = (timeType: TimeType, startTime: string, endTime: string): TimeRange => ({
  currentSeletedIndex: timeTypes.indexOf(timeType),
  startTime,
  endTime,
  usedListDateRange: timeType === 'range' ? [startTime, endTime] : [],
});
