/** A sort order, as sent to the backend. `seq` is 0 for ascending, 1 for descending. */
export interface OrderBy {
  orderType?: number;
  type?: number;
  seq: 0 | 1;
}

export interface SortEntry {
  name: string;
  /** Null for the default order. */
  value: OrderBy | null;
}

/** The applied order. The default order has no index, name or value. */
export interface SortInfo {
  sortIndex: number | null;
  sortType: string;
  sortTypeValue: OrderBy | null;
}

export const DEFAULT_SORT: SortInfo = { sortIndex: null, sortType: '', sortTypeValue: null };

/** Returns the entry at `index` of the table; 0 is always the default order. */
export function sortAt(index: number, table: readonly SortEntry[] = countSorts): SortInfo {
  const entry = table[index];
  return index > 0 && entry
    ? { sortIndex: index, sortType: entry.name, sortTypeValue: entry.value }
    : DEFAULT_SORT;
}

/** Returns the default order, then an ascending and a descending one for each of `words`. */
export const sortTable = (key: 'orderType' | 'type', words: readonly string[]): SortEntry[] => [
  { name: '默认排序', value: null },
  ...words.flatMap((word, index): SortEntry[] => [
    { name: `${word}正序`, value: { [key]: index + 1, seq: 0 } },
    { name: `${word}倒序`, value: { [key]: index + 1, seq: 1 } },
  ]),
];

export const COUNTS = ['报备', '带看', '认购', '草网签', '成销'] as const;

export const countSorts = sortTable('orderType', COUNTS);

export const highestFirst = (count: (typeof COUNTS)[number]) => sortAt(2 * COUNTS.indexOf(count) + 2);
