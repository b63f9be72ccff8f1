/*
 * Defines the lists of the user's own and of all reconciliation changes, which share filters and
 * endpoint and differ in the `isMyChange` flag they send.
 */
import { type DatedChoices, datedFilters } from '@/core/lists/filters/datedFilters';
import type { ListsDefinition } from '@/core/lists/listsDefinition';
import { ReconciliationChangeApi } from './ReconciliationChangeApi';
import type { ReconciliationChangeRow } from './types';

/**
 * `invalid` has no option in the filters below, though rows can carry it.
 */
export const changeCodes = { pending: 1, passed: 2, rejected: 3, invalid: 4 } as const;

const filters = datedFilters([
  { status: changeCodes.pending, name: '待审核' },
  { status: changeCodes.passed, name: '审核通过' },
  { status: changeCodes.rejected, name: '驳回' },
]);

export const reconciliationChangeLists: ListsDefinition<
  'mineChange' | 'allChange',
  DatedChoices,
  ReconciliationChangeRow
> = {
  lists: { mineChange: { filters }, allChange: { filters } },
  keyOf: ({ id }) => id,
  reloadOn: ['orders', 'statements'],
  request({ keyword, type, usedDateRange: time }, kind, paging) {
    // A single day `[d]` serves as both bounds; without days both stay undefined.
    const [from, to = from] = time;
    return ReconciliationChangeApi.getReconciliationChangeList({
      ...paging,
      searchInfo: keyword,
      changeStatus: type,
      isMyChange: kind === 'mineChange',
      time,
      submitTimeBegin: from,
      submitTimeEnd: to,
    });
  },
};
