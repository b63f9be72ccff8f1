/*
 * Defines the three tabbed lists of sale changes, which share one set of status and date filters.
 * `request` turns the applied filters, the tab and the paging into one backend query, while
 * `isCheck` is fixed when the definition is built.
 */
import { type DatedChoices, datedFilters } from '@/core/lists/filters/datedFilters';
import type { ListsDefinition } from '@/core/lists/listsDefinition';
import { sellingChangeCodes } from '@/utils/statusFlow';
import { SellingChangeApi } from './SellingChangeApi';
import type { SellingChangeRecord } from './types';

/** Higher commissions, lower ones, and returned homes, in tab order. */
export const sellingChangeKinds = ['commissionAdd', 'commissionCut', 'subscribeBack'] as const;

export type SellingChangeKind = (typeof sellingChangeKinds)[number];

const filters = datedFilters([
  { status: sellingChangeCodes.operator, name: '待运营审核' },
  { status: sellingChangeCodes.director, name: '待总监审核' },
  { status: sellingChangeCodes.finance, name: '待财务审核' },
  { status: sellingChangeCodes.passed, name: '审核通过' },
  { status: sellingChangeCodes.rejected, name: '审核驳回' },
  { status: sellingChangeCodes.invalid, name: '无效' },
]);

/** `isCheck`: the lists for auditors. */
export const sellingChangeLists = (
  isCheck: boolean,
): ListsDefinition<SellingChangeKind, DatedChoices, SellingChangeRecord> => ({
  lists: { commissionAdd: { filters }, commissionCut: { filters }, subscribeBack: { filters } },
  keyOf: ({ id }) => id,
  reloadOn: ['orders', 'statements'],
  // The tab's number comes from its position in `sellingChangeKinds`: 'commissionCut' at index 1
  // sends 2. Reordering that array would therefore request other tabs' changes.
  request({ keyword, type: status, usedDateRange: time }, kind, paging) {
    // A single day serves as both start and end; with no days, both become null.
    const [startTime = null, endTime = startTime] = time;
    return SellingChangeApi.getSellingChangeList({
      ...paging,
      searchText: keyword,
      status,
      startTime,
      endTime,
      time,
      isCheck,
      type: sellingChangeKinds.indexOf(kind) + 1,
    });
  },
});
