const HOUR = 3600000;

/**
 * Returns the day that starts in China at `moment`. UTC reaches that day 8 hours later, or 9 in China's
 * former summer time.
 */
const chineseDay = (moment: Date) => new Date(moment.getTime() + 9 * HOUR).toISOString().slice(0, 10);

/** The birthday as 1990-1-5, the same in every time zone. The backend sends a day, a timestamp or nothing. */
export function birthdayText(value: string | number | null | undefined) {
  if (!value) return '';
  const isMoment = typeof value === 'number' || /T.*(Z|[+-]\d\d:?\d\d)$/.test(value);
  const day = isMoment ? chineseDay(new Date(value)) : value;
  const [, year, month, date] = /^(\d{4})\D(\d{1,2})\D(\d{1,2})/.exec(day) ?? [];
  return year ? [year, Number(month), Number(date)].join('-') : '';
}

/** 1990-1-5 becomes 1990-01-05. */
export const formatDate = (day: string) =>
  day
    .split('-')
    .map((part) => part.padStart(2, '0'))
    .join('-');
