import { AppStorage } from '@/core/AppStorage';
import { HouseApi, type NewHouseListItem } from '@/state/house/HouseApi';
import { ActionTypes } from '@/store/ActionTypes';
import { fieldSetter } from '@/store/fieldSetter';
import { filterQuery } from '@/store/filters/rules';
import { changesOn, createPager, emptyList, type ListHolder } from '@/store/pagedList';
import type { StoreAction } from '@/store/rootReducer';
import type { AppThunk } from '@/store/types';
import { readWord } from '@/utils/readNumbers';
import { houseListFilters } from './houseListFilters';

const pager = createPager<NewHouseListItem>(({ houseId }) => houseId);
const changes = changesOn();

const houseList = (...[dispatch, getState]: Parameters<AppThunk>): ListHolder<NewHouseListItem> => ({
  read() {
    const {
      houseList: rows,
      pageIndex: page,
      refreshState: loading,
      hosueTotal: total,
    } = getState().houseList;
    return { rows, page, loading, total };
  },
  apply(event, received) {
    if (event === 'START_LOAD' || event === 'GET_FAIL')
      return dispatch({
        type: ActionTypes.UPDATE_HOUSE_LIST_REFRESH_STATE,
        refreshState: changes[event].loading,
      });
    const list = received ?? { ...emptyList, ...changes.START_REFRESH };
    dispatch({
      type: ActionTypes.UPDATE_HOUSE_LIST,
      houseList: list.rows,
      refreshState: list.loading,
      hosueTotal: list.total,
      pageIndex: list.page,
    });
  },
});

/**
 * Loads the estates that match the search text and the filters in force, or their next page. In the mode "typing"
 * the list waits until the user pauses; in the mode "reload" the user keeps his place in it.
 */
export const getHouseList =
  (mode: 'restart' | 'reload' | 'load' | 'typing' = 'restart'): AppThunk<Promise<void>> =>
  async (...store) => {
    if (mode === 'load') return pager.load(houseList(...store));
    if (mode === 'typing' && !(await pager.awaitTyping(houseList(...store)))) return;
    const slice = store[1]().houseList;
    const query = {
      ...filterQuery(houseListFilters, slice),
      searchText: readWord(slice.searchText),
      areaCode: AppStorage.get('cityData')?.areaCode,
    };
    const way = mode === 'reload' ? 'reload' : 'restart';
    return pager[way](houseList(...store), (paging) => HouseApi.houseList({ ...paging, ...query }));
  };

/** Writes one field of the slice: a filter choice, or rows that a page has changed. */
export const houseListChangePara = fieldSetter('HOUSE_LIST_CHANGE_PARA');

const resets: Partial<Record<string, StoreAction>> = {
  regionScreen: { type: ActionTypes.HOUSE_LIST_RESET_REGION_SCREEN },
  screen: { type: ActionTypes.HOUSE_LIST_RESET_FILTER },
};

/** Clears the pending choices of one panel; an unknown name clears nothing. */
export const houseListResetFilter =
  (panel: string): AppThunk =>
  (dispatch) => {
    const reset = resets[panel];
    if (reset) dispatch(reset);
  };

export const initHouseList = () => ({ type: ActionTypes.INIT_HOUSE_LIST });
export const closeHouseListAllSearchModal = () => ({ type: ActionTypes.CLOSE_HOUSE_LIST_ALL_SCREEN });
