import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useRef, useState } from 'react';
import { NavigationService } from '@/core/NavigationService';
import { notices } from '@/core/notices';

interface Rules<Row> {
  keyOf: (row: Row) => string;
  nameOf: (row: Row) => string | null | undefined;
  /** Loads a picked row again. Null if somebody has processed it, undefined if the old data can stay. */
  read: (row: Row) => Promise<Row | null | undefined>;
}

/**
 * Loads the picked rows again. A toast names the rows that are already processed. The returned function
 * updates a list: it removes the processed rows and updates the others.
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
 * The rows that the user has picked, kept through searches, filters and reloads. If the backend refuses
 * them, `onApiError` drops those already processed and resolves with the others.
 */
export function usePicks<Row>(rules: Rules<Row>) {
  const [picked, pick] = useState<Row[]>([]);
  /** For the page in front, which keeps the `onApiError` of its opening. */
  const newest = useRef(picked);
  useLayoutEffect(() => {
    newest.current = picked;
  });
  const onApiError = async () => {
    const { current } = newest;
    const update = await readPicks(current, rules);
    pick(update);
    return update(current);
  };
  return { picked, pick, onApiError };
}

/**
 * For a page that changes the rows picked on the page beneath. After a refusal, call the returned function: it
 * continues with the rows still picked, or goes back if none are left. `count` is how many are picked now.
 */
export function useRowsLeft<Row>(
  onApiError: (() => Promise<Row[]>) | undefined,
  count: number,
  goOnWith: (left: Row[]) => void,
) {
  const { isFocused } = useNavigation();
  return async () => {
    const left = await onApiError?.();
    // A question about the former rows may have been opened meanwhile.
    if (left && left.length < count && isFocused()) notices.dialog.hide();
    if (left?.length) goOnWith(left);
    else if (left && isFocused()) NavigationService.goBack();
  };
}
