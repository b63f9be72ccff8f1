import { auditStatus } from './records/estateAudits.ts';
import type { Estate, HouseType } from './records/estates.ts';

/** Filters of lists and maps. For regions, `status` and `room`, 0 means any, like null. */
export interface EstateQuery {
  cityCode?: string | null;
  countryAreaId?: string | number | null;
  tradeAreaId?: string | number | null;
  searchText?: string | null;
  /** 2: offline estates; any other value or null: online ones. */
  showState?: number | null;
  /** Total price in 万, from `price_S` to below `price_E`. An empty `price_E` means no upper limit. */
  price_S?: number | null;
  price_E?: number | '' | null;
  /** 6 means six or more. */
  room?: number | null;
  status?: number | null;
  tag?: string | null;
  newHouseLevelId?: string | null;
  attentionType?: number | boolean | null;
  directIssue?: number | null;
  orderBy?: { name: string; seq: number | null } | null;
}

/** In 万; 0 while the estate has no price. */
export const totalPrice = (estate: Estate, { area }: HouseType) =>
  Math.round((estate.unitPrice * area) / 10_000);

/** In 万; 0 without price or house types. */
export const startingPrice = (estate: Estate) =>
  estate.houseTypes.length === 0 ? 0 : Math.min(...estate.houseTypes.map((type) => totalPrice(estate, type)));

const isAny = (wanted: string | number | null | undefined) => !wanted || wanted === '0';

const hasPriceWithin = (estate: Estate, from: number, to: number) =>
  estate.unitPrice > 0 &&
  estate.houseTypes.some((type) => {
    const price = totalPrice(estate, type);
    return price >= from && price < to;
  });

/**
 * Whether an estate, even an unpublished one, matches the query. Ignores `showState`, `attentionType` and
 * `directIssue`.
 */
export const fits = (estate: Estate, query: EstateQuery) => {
  const { price_S, price_E, room, searchText } = query;
  const hasPriceBand = (price_S ?? price_E ?? null) !== null;
  const text = searchText?.trim().toLowerCase();
  return (
    (isAny(query.cityCode) || query.cityCode === estate.cityCode) &&
    (isAny(query.countryAreaId) || String(query.countryAreaId) === estate.district.value) &&
    (isAny(query.tradeAreaId) || String(query.tradeAreaId) === estate.tradeArea.value) &&
    (!hasPriceBand || hasPriceWithin(estate, price_S ?? 0, price_E || Number.POSITIVE_INFINITY)) &&
    (!room || estate.houseTypes.some(({ rooms }) => (room < 6 ? rooms === room : rooms >= 6))) &&
    (isAny(query.status) || query.status === estate.saleStatus) &&
    (!query.tag || estate.tags.some(({ id }) => id === query.tag)) &&
    (!query.newHouseLevelId || estate.level?.id === query.newHouseLevelId) &&
    (!text ||
      [estate.name, estate.district.label, estate.tradeArea.label, estate.address].some((value) =>
        value.toLowerCase().includes(text),
      ))
  );
};

const matches = (estate: Estate, query: EstateQuery, userId: string) => {
  const { showState, attentionType, directIssue } = query;
  return (
    estate.release.status === auditStatus.passed &&
    estate.isShown === (showState !== 2) &&
    (!attentionType || estate.followers.has(userId)) &&
    (directIssue === undefined || directIssue === null || estate.isDirect === (directIssue === 1)) &&
    fits(estate, query)
  );
};

const sortValues: Record<string, (estate: Estate) => number> = {
  startSaleTime: ({ opensAt }) => Date.parse(opensAt),
  salePrice: ({ unitPrice }) => unitPrice,
};

/** Estates without a value to sort by always come last. */
function sort(estates: Estate[], { name, seq }: { name: string; seq: number | null }) {
  const measure = sortValues[name];
  if (!measure || seq === null) return estates;
  const direction = seq === 1 ? 1 : -1;
  return estates.toSorted(
    (a, b) => Number(!measure(a)) - Number(!measure(b)) || (measure(a) - measure(b)) * direction,
  );
}

export function findEstates(estates: Estate[], query: EstateQuery, userId: string) {
  const found = estates.filter((estate) => matches(estate, query, userId));
  return query.orderBy ? sort(found, query.orderBy) : found;
}
