import { useState } from 'react';
import { notices } from '@/core/notices';

interface Rules<Row> {
  keyOf: (row: Row) => string;
  nameOf: (row: Row) => string | null | undefined;
  /** Loads the current row by its id: null if already processed, undefined if unknown. */
  read: (row: Row) => Promise<Row | null | undefined>;
}

/**
 * Reloads picks that the backend has refused as a batch, and returns a function that updates them. Rows
 * processed by others are removed, and the user sees their names. Rows that can't be loaded stay unchanged.
 */
export async function readPicks<Row>(picked: readonly Row[], { keyOf, nameOf, read }: Rules<Row>) {
  const now = await Promise.all(picked.map((row) => read(row).catch(() => undefined)));
  const found = new Map(picked.map((row, index) => [keyOf(row), now[index]]));
  const settled = picked.filter((_, index) => now[index] === null);
  if (settled.length) notices.toast.add(`${settled.map(nameOf).join('、')}已被处理，不再选中`);
  return (rows: readonly Row[]) =>
    rows.flatMap((row) => (found.get(keyOf(row)) === null ? [] : (found.get(keyOf(row)) ?? row)));
}

/**
 * The rows that the user has picked, kept through searches, filters and reloads. When the backend refuses
 * them, the page calls `onApiError`, which resolves with the rows that remain.
 */
export function usePicks<Row>(rules: Rules<Row>) {
  const [picked, pick] = useState<Row[]>([]);
  const onApiError = async () => {
    const update = await readPicks(picked, rules);
    pick(update);
    return update(picked);
  };
  return { picked, pick, onApiError };
}
