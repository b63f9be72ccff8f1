const HOUR = 3_600_000;
export const DAY = 24 * HOUR;

/** All users are in UTC+8, whatever this machine's time zone. */
const local = (time: number) => new Date(time + 8 * HOUR).toISOString();

/** "2024-05-01 09:30:00". Such texts sort by time. */
export function dateTime(time: number) {
  const text = local(time);
  return `${text.slice(0, 10)} ${text.slice(11, 19)}`;
}

/** "2024-05-01" */
export const day = (time: number) => local(time).slice(0, 10);

export const startOfDay = (time: number) => Date.parse(`${day(time)}T00:00:00+08:00`);

/** Parses the format of `dateTime`, with or without seconds. */
export const timeOf = (text: string) => Date.parse(`${text.replace(' ', 'T')}+08:00`);

/** Whether a time is within these days, both included. Without `from` or `to`, that side has no limit. */
export const isBetween = (time: string, from?: string | null, to?: string | null) =>
  (!from || time.slice(0, 10) >= from) && (!to || time.slice(0, 10) <= to);

type Dated = { createdAt: string };
export const newestFirst = (a: Dated, b: Dated) => b.createdAt.localeCompare(a.createdAt);
