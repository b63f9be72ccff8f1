import dayjs from 'dayjs';
import { type Amount, amountOf } from './amounts';

type Text = string | null | undefined;

const noData = '暂无数据';

export const isEmptyObject = (value: unknown): boolean => Object.keys(value ?? {}).length === 0;

export const checkIsEmptyString = (value: unknown): value is '' | null | undefined =>
  value === undefined || value === null || value === '';

const groupThousands = (text: string) =>
  text.replace(/^[^.]+/, (integer) => integer.replace(/(\d)(?=(\d{3})+$)/g, '$1,'));

/** Rounds as on paper: 1.005 becomes 1.01, although its binary value lies just below the half. */
const toTwoDecimals = (value: number) => {
  const cents = Math.round(Number((Math.abs(value) * 100).toPrecision(15)));
  return ((Math.sign(value) * cents) / 100).toFixed(2);
};

export const priceToFixedAndThousandCut = (value: Amount, prefix = '¥'): string =>
  prefix + groupThousands(toTwoDecimals(amountOf(value)));

/** Formats an amount; a negative one has its sign before the "¥". */
export const yuan = (amount: Amount): string => priceToFixedAndThousandCut(amount).replace('¥-', '-¥');

const trillion = { size: 1e12, unit: '万亿' };
const largeUnits = [{ size: 1e4, unit: '万' }, { size: 1e8, unit: '亿' }, trillion];

/** Splits an amount into a short number and its unit. Amounts below 10000 stay as they are. */
export const valueFormat = (value: Amount = 0): { value: number | string | null; unit: string } => {
  const amount = amountOf(value);
  if (!(amount >= 10000)) return { value, unit: '' };

  // The unit is chosen after rounding, so that 99999999 reads 1.00亿 and not 10000.00万.
  const { size, unit } =
    largeUnits.find((candidate) => Number(toTwoDecimals(amount / candidate.size)) < 10000) ?? trillion;
  return { value: toTwoDecimals(amount / size), unit };
};

export const groupArray = <Item>(list: readonly Item[] | null | undefined, size: number): Item[][] => {
  const items = list ?? [];
  return Array.from({ length: Math.ceil(items.length / size) }, (_, index) =>
    items.slice(index * size, (index + 1) * size),
  );
};

export const phoneNumberShield = <Phone extends Text>(phone: Phone): Phone | string =>
  phone ? `${phone.slice(0, 3)}****${phone.slice(-4)}` : phone;

export function abbreviateText(text?: string, length?: number): string;
export function abbreviateText(text: Text, length?: number): string | null;
export function abbreviateText(text: Text = '', length = 5) {
  return text && text.length > length ? `${text.slice(0, length)}...` : text;
}

export const replaceEmpty = (text: Text): string => text?.replace(/\s/g, '') ?? '';

export const splitStrings = (dateTime: Text): string => dateTime?.split(' ')[0] || noData;

export const formatDateToCN = (value: string | number | Date | null | undefined): string => {
  const date = dayjs(value);
  return !checkIsEmptyString(value) && date.isValid() ? date.format('YYYY年MM月DD日') : '-';
};

/** Formats a longitude or latitude to the metre. Returns '' if it is missing. */
export const coordinateText = (value: Text | number) =>
  value && Number.isFinite(Number(value)) ? Number(value).toFixed(5) : '';

const oneDay = 24 * 60 * 60 * 1000;

/** Counts in UTC, where every day has 24 hours. */
const utcTime = (day: Text) => {
  const [, year, month, date] = /^(\d{4})-(\d{1,2})-(\d{1,2})$/.exec(day ?? '') ?? [];
  return Date.UTC(Number(year), Number(month) - 1, Number(date));
};

/** Returns all days from the first to the last, both included. */
export const getdiffdate = (startDay: Text, endDay: Text): string[] => {
  const days: string[] = [];
  const end = utcTime(endDay);
  for (let time = utcTime(startDay); time <= end; time += oneDay) {
    days.push(new Date(time).toISOString().slice(0, 10));
  }
  return days;
};
