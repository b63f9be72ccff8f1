import { useState } from 'react';
import { emit } from '@/core/events';
import { Refusal } from '@/core/failures';
import { useAppEvent } from '@/core/hooks';
import { notices } from '@/core/notices';

interface Batch<Row> {
  picked: readonly Row[];
  keyOf: (row: Row) => string;
  nameOf: (row: Row) => string | null | undefined;
  /** Reads one by its own id: as it is now, or null when it is settled. */
  read: (row: Row) => Promise<Row | null | undefined>;
}

/**
 * For a batch that the backend has refused: what somebody else has settled leaves the picks, and the user learns its
 * name. The others are as they are now; what can't be read stays as it was.
 */
export async function readPicks<Row>({ picked, keyOf, nameOf, read }: Batch<Row>) {
  const found = new Map<string, Row | null>();
  const readOne = async (row: Row) => {
    const now = await read(row).catch((failure) => (failure instanceof Refusal ? null : undefined));
    if (now !== undefined) found.set(keyOf(row), now);
  };
  await Promise.all(picked.map(readOne));
  emit('picksRead', found);
  const settled = picked.filter((row) => found.get(keyOf(row)) === null);
  if (settled.length) notices.toast.show(`${settled.map(nameOf).join('、')}已被处理，不再选中`);
}

/** Has picks follow what `readPicks` finds. Nothing else takes one away: no search, no filter and no reload. */
export function useReadPicks<Row>(
  picked: readonly Row[],
  onPick: (rows: Row[]) => void,
  keyOf: (row: Row) => string,
) {
  useAppEvent('picksRead', (found) => {
    if (!picked.some((row) => found.has(keyOf(row)))) return;
    const present = (row: Row) => (found.has(keyOf(row)) ? (found.get(keyOf(row)) as Row | null) : row);
    onPick(picked.map(present).filter((row) => row !== null));
  });
}

/** The same for a page that was opened with the ids of picks. */
export function usePickedIds(ids: readonly string[]) {
  const [left, setLeft] = useState(ids);
  useAppEvent('picksRead', (found) => setLeft(left.filter((id) => found.get(id) !== null)));
  return [...left];
}
