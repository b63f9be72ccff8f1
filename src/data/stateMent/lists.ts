/*
 * Defines the statement list for developers or for stores. `isShop` is fixed when the definition
 * is built and decides the status options, the row key and the endpoint together. Picked statuses
 * stay option numbers until `request` has `requestedCodes` translate them for the backend.
 */
import type { ChoiceGroup } from '@/core/lists/filters/definition';
import { listFilters, orderDays } from '@/core/lists/filters/listFilters';
import type { ListsDefinition } from '@/core/lists/listsDefinition';
import { StateMentApi } from './StateMentApi';
import { requestedCodes, StateMentStatusData } from './StateMentStatusData';
import type { CombinationOrder, StateMentRecord } from './types';

interface StateMentChoices {
  /** The days chosen in the panel; `usedDateRange` has the applied ones. */
  dateRange: string[];
  usedDateRange: string[];
  /**
   * Picks still pending in the panel; `request` reads only the applied ones in `statusIndex`.
   */
  statusIndexKeys: number[];
  statusIndex: number[];
  /** The chosen channel's `refId`, such as 102; '' if none is chosen. */
  refIndexKeys: number | '';
}

/**
 * Pending and applied are the same field, so unlike the status, a channel has no separate
 * unapplied choice.
 */
const channel: ChoiceGroup<StateMentChoices> = {
  title: '渠道',
  options: [
    { name: '外渠', refId: 102 },
    { name: '内渠', refId: 100 },
  ],
  text: 'name',
  valueField: 'refId',
  pending: 'refIndexKeys',
  applied: 'refIndexKeys',
  none: '',
};

/** Statements of developers or of stores. Store owners need no channel filter. */
export function stateMentLists(
  isShop: boolean,
  isShopKeeper: boolean,
): ListsDefinition<'stateMent', StateMentChoices, StateMentRecord | CombinationOrder> {
  const status: ChoiceGroup<StateMentChoices> = {
    title: '状态',
    options: StateMentStatusData[isShop ? 'shopStatusData' : 'houseStatusData'],
    text: 'name',
    valueField: 'status',
    multiple: true,
    pending: 'statusIndexKeys',
    applied: 'statusIndex',
  };
  const filters = listFilters<StateMentChoices>({
    days: orderDays,
    groups: isShopKeeper ? [status] : [status, channel],
    panel: { isHighlighted: ({ statusIndex }) => statusIndex.length > 0 },
  });
  // The initial '' matters even for store owners, who get no channel group: `String(undefined)`
  // would send the text 'undefined' as `refId`.
  return {
    lists: { stateMent: { filters, initial: { refIndexKeys: '' } } },
    keyOf: (row) => {
      if (isShop) {
        // The cast relies on `isShop` having also picked the endpoint that the rows come from.
        const { combinationId, combinationNo } = row as CombinationOrder;
        return combinationId || combinationNo;
      }
      // A statement may have several rows, one for each report.
      const { settlementId, reportNo } = row as StateMentRecord;
      // Statement S with reports R1 and R2 gives the keys "S R1" and "S R2"; the id alone would
      // repeat.
      return `${settlementId} ${reportNo}`;
    },
    reloadOn: ['statements', 'orders'],
    request({ keyword, usedDateRange, statusIndex, refIndexKeys }, _, paging) {
      // One chosen day counts as both start and end; without any, both are ''.
      const [from = '', to = from] = usedDateRange;
      const query = {
        ...paging,
        settlementStatus: requestedCodes(statusIndex, isShop),
        startCreateTime: from,
        endCreateTime: to,
        search: keyword,
        refId: String(refIndexKeys),
      };
      return StateMentApi.getKnotCommissionList(query, isShop);
    },
  };
}
