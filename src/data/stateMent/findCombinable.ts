import { rowsOf } from '@/core/lists/pagedList';
import type { CombinableStateMent } from '@/data/stateMent/sales';
import { StateMentApi } from './StateMentApi';

/** Reloads a statement by its number. Returns null if the statement can't be combined any more. */
export async function findCombinable({ combinationId, combinationNo }: CombinableStateMent) {
  if (!combinationNo) return undefined;
  const found = await StateMentApi.findPageList({ page: 1, size: 10, search: combinationNo });
  return rowsOf(found).find((row) => row.combinationId === combinationId) ?? null;
}
