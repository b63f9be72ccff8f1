/*
 * Takes over the app's order list definition, but empties its reload triggers and sends its
 * requests to a gallery endpoint. The type annotation keeps it usable wherever the app's own
 * definition is.
 */
import { post } from '@/core/api';
import type { PageResult } from '@/core/types';
import { orderLists } from '@/data/estateOperation/lists';
import type { OperationListItem } from '@/data/estateOperation/types';

/** The app's order lists, with sample rows that load without a login. */
export const galleryOrders: typeof orderLists = {
  ...orderLists,
  reloadOn: [],
  request({ keyword, status, companyId, usedDateRange }, kind, paging) {
    // An empty range gives null for both ends, and a range with one date uses it as start and end.
    const [createTimeStart = null, createTimeEnd = createTimeStart] = usedDateRange;
    return post<PageResult<OperationListItem>>('/gallery/orders', {
      ...paging,
      kind,
      searchText: keyword,
      status,
      cooperativeCompanyId: companyId,
      createTimeStart,
      createTimeEnd,
    });
  },
};
