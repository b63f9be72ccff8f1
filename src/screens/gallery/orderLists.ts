/*
 * Builds the order creators from the real ones, but with an empty `shows` and with requests that
 * post to the gallery's own path.
 */
import { post } from '@/core/api';
import type { PageResult } from '@/core/types';
import { orderCreators as realCreators } from '@/state/estateOperation/orderCreators';
import type { OperationListItem } from '@/state/estateOperation/types';
import { familyCreators } from '@/store/familyCreators';

/** The app's order lists with the gallery's rows, for which nobody has to be logged in. */
export const orderCreators = familyCreators({
  ...realCreators,
  shows: [],
  request: (list, kind) => {
    // One date stands for both ends: a list of one entry gives the same start and end. An empty
    // list sends null twice.
    const [createTimeStart = null, createTimeEnd = createTimeStart] = list.UsedListDateRange;
    const query = {
      kind,
      searchText: list.ListSearchText,
      status: list.ListStatus,
      cooperativeCompanyId: list.ListCompanyId,
      createTimeStart,
      createTimeEnd,
    };
    // The query is spread last, so it wins over a paging field of the same name.
    return (paging) => post<PageResult<OperationListItem>>('/gallery/orders', { ...paging, ...query });
  },
});
