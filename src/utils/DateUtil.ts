import dayjs, { type OpUnitType, type QUnitType } from 'dayjs';
import 'dayjs/locale/zh-cn';

// The locale of the whole app. Its weeks start on Monday.
dayjs.locale('zh-cn');

type DateValue = string | number | Date | null | undefined;

const dayPattern = 'YYYY-MM-DD';

/** Returns '' for a missing or invalid date. */
const format = (value: DateValue, pattern = dayPattern): string => {
  const date = dayjs(value ?? null);
  return date.isValid() ? date.format(pattern) : '';
};

const dayNames = [
  { name: '昨天', offset: -1 },
  { name: '今天', offset: 0 },
  { name: '明天', offset: 1 },
];

export const DateUtil = {
  _format: format,

  _fromNow(value: DateValue): string {
    const day = format(value);
    const named = dayNames.find(({ offset }) => dayjs().add(offset, 'day').format(dayPattern) === day);
    return named?.name ?? day;
  },

  /** Days (or other units) from `b` to `a`, ignoring times of day. False if a date is missing or invalid. */
  _diff(a: DateValue, b: DateValue, unit: QUnitType | OpUnitType = 'days'): number | false {
    const [day, otherDay] = [format(a), format(b)];
    return day && otherDay ? dayjs(day).diff(otherDay, unit, true) : false;
  },
};

/** Time types of the statistics: today, this week, this month. */
const rangeUnits: Record<number, 'day' | 'week' | 'month'> = { 1: 'day', 2: 'week', 3: 'month' };

export const DateRangeUtil = {
  timeTypeToStartTime(type: number | null | undefined): string {
    const unit = rangeUnits[type ?? 0];
    return unit ? dayjs().startOf(unit).format(dayPattern) : '';
  },

  timeTypeToEndTime(type: number | null | undefined): string {
    const unit = rangeUnits[type ?? 0];
    return unit ? dayjs().endOf(unit).format(dayPattern) : '';
  },
};
