import type { CombinableStateMent } from '@/core/settlement';
import { StateMentApi } from './StateMentApi';

/** A statement as it can be combined now, or nothing when it no longer can. */
export async function findCombinable({ combinationId, combinationNo }: CombinableStateMent) {
  const found = await StateMentApi.findPageList({ page: 1, size: 10, search: combinationNo ?? '' });
  return found.data.find((row) => row.combinationId === combinationId);
}
