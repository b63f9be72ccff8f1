import { ActionTypes } from '@/store/ActionTypes';
import { familyCreators } from '@/store/familyCreators';
import { fieldSetter } from '@/store/fieldSetter';
import { InnerCanalStoreApi } from './InnerCanalStoreApi';
import { innerCanalStoreLists } from './lists';

/** The stores that the inner channel looks after. */
export const innerCanalStoreCreators = familyCreators({
  shows: ['partners', 'orders'],
  family: innerCanalStoreLists,
  slice: 'innerCanalStore',
  request({ ListSearchText, ListState, ListBind, ListOrderBy }) {
    const query = {
      searchText: ListSearchText,
      statusList: ListState,
      ...(ListBind && { isNullManager: ListBind.includes(1), isNullOperate: ListBind.includes(2) }),
      orderByVO: { seq: ListOrderBy ?? 1 },
    };
    return (paging) => InnerCanalStoreApi.getStoreList({ ...paging, ...query });
  },
  change: fieldSetter('UPDATE_INNER_CANAL_STORE_PARAM'),
  reset: () => ({ type: ActionTypes.RESET_INNER_CANAL_LIST }),
});
