/*
 * Turns an estate's raw price, rooms and area into poster texts, with one shared wording for
 * missing data.
 */
import { isPriced } from '@/utils/houseTexts';

type Value = string | number | null | undefined;

const NO_DATA = '暂无数据';

export const priceText = (price: Value) => (isPriced(price) ? String(price) : NO_DATA);

/** Lists each room count once, in the given order. */
export const formatRoomInfo = (rooms: Value[] | null | undefined) =>
  rooms?.length ? [...new Set(rooms)].map((count) => `${count}居`).join(' ') : NO_DATA;

export function returnArea(min: Value, max: Value) {
  // A missing or empty bound counts as 0, so undefined and 120 read "0-120".
  const [from, to] = [min || 0, max || 0];
  if (!Number(from) && !Number(to)) return NO_DATA;
  return from === to ? String(from) : `${from}-${to}`;
}
