import type { CombinableStateMent } from '@/data/stateMent/sales';
import { findRow } from './findRow';
import { StateMentApi } from './StateMentApi';

/**
 * Reloads a statement by its number; without one, returns it as it is. Returns null if the statement can't be
 * combined any more.
 */
export async function findCombinable(row: CombinableStateMent) {
  const { combinationId, combinationNo } = row;
  if (!combinationNo) return row;
  return findRow(
    (paging) => StateMentApi.findPageList({ ...paging, search: combinationNo }),
    (other) => other.combinationId === combinationId,
  );
}
