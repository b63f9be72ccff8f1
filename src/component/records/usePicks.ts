import { useState } from 'react';
import { notices } from '@/core/notices';

interface Rules<Row> {
  keyOf: (row: Row) => string;
  nameOf: (row: Row) => string | null | undefined;
  /** Reads one by its own id: as it is now, null when it is settled, or nothing when that can't be told. */
  read: (row: Row) => Promise<Row | null | undefined>;
}

/**
 * Answers with what brings picks up to date after the backend has refused them as a batch. What somebody else has settled
 * leaves them, and the user learns its name. What can't be read stays as it was.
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
 * The rows that the user has picked. No search, filter or reload takes one away. A page that acts on them calls
 * `onApiError` when the backend has refused them, and goes on with what it answers.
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
