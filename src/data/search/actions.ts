import { AppStorage } from '@/core/AppStorage';
import { filterChips, filterQuery } from '@/core/lists/filters/choices';
import { changesOn, createPager, type ListHolder, type PageRequest } from '@/core/lists/pagedList';
import { HouseApi, type NewHouseListItem } from '@/data/house/HouseApi';
import { houseFilters } from '@/data/house/houseFilters';
import { ActionTypes } from '@/store/ActionTypes';
import { fieldSetter } from '@/store/fieldSetter';
import type { AppThunk } from '@/store/types';
import { normalizeKeyword } from '@/utils/normalizeInput';
import { RefreshState } from '@/utils/RefreshState';

const HISTORY_LENGTH = 20;

const historyIs = (searchHistory: string[]) => ({
  type: ActionTypes.SEARCH_PAGE_CHANGE_SEARCH_HISTORY,
  searchHistory,
});

const storeHistory = (searchHistory: string[]) => {
  AppStorage.save('SearchHistory', searchHistory);
  return historyIs(searchHistory);
};

const storedHistory = () => AppStorage.get('SearchHistory') ?? [];

/** Loads what the search page shows before the user types. A failure keeps the old lists. */
export const getSearchPageHotRankList = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(historyIs(storedHistory()));
  const lists = await HouseApi.getSearchPageHotRankList();
  if (lists === undefined) throw new Error('no answer');
  dispatch({
    type: ActionTypes.SEARCH_PAGE_HOT_RANK_LIST,
    hotHouseList: lists?.hotHouseList ?? [],
    newHouseHotLists: lists?.newHouseHotLists ?? [],
    rankHouseList: lists?.rankHouseList ?? [],
  });
};

export const searchPageSaveSearchHistory = (text: string) => {
  const others = storedHistory().filter((other) => other !== text);
  return storeHistory((text ? [text, ...others] : others).slice(0, HISTORY_LENGTH));
};

export const searchPageClearSearchHistory = () => storeHistory([]);

/** Shared by results and recommendations, so that a late response can't replace a newer list. */
const pager = createPager<NewHouseListItem>(({ houseId }) => houseId);
const changes = changesOn(true);

const shownList = (...[dispatch, getState]: Parameters<AppThunk>): ListHolder<NewHouseListItem> => ({
  read() {
    const { isShowRecommendList, recommendList, houseList, page, refreshState } = getState().search;
    const rows = isShowRecommendList ? recommendList : houseList;
    return { rows, page, loading: refreshState, total: rows.length };
  },
  apply(event, received) {
    if (event !== 'GET_SUCCESS') {
      const type = ActionTypes.SEARCH_PAGE_UPDATE_HOUSE_LIST_REFRESH_STATE;
      dispatch({ type, refreshState: changes[event].loading });
    } else if (received) {
      const { rows, page, loading: refreshState } = received;
      if (getState().search.isShowRecommendList) {
        const type = ActionTypes.SEARCH_PAGE_LOAD_RECOMMEND_LIST;
        dispatch({ type, recommendList: rows, page, refreshState });
      } else {
        dispatch({ type: ActionTypes.SEARCH_PAGE_UPDATE_HOUSE_LIST, houseList: rows, page, refreshState });
        if (received.total === 0) dispatch(getSearchRecommendList());
      }
    }
  },
});

const showRecommendations = (isShowRecommendList: boolean) => ({
  type: ActionTypes.SEARCH_PAGE_RECOMMEND_LIST_SHOW_STATUS,
  isShowRecommendList,
});

const recommendations: PageRequest<NewHouseListItem> = (paging) =>
  HouseApi.houseList({ ...paging, searchText: '', isHomePage: 1 });

/** Shows recommendations in place of results. */
const getSearchRecommendList =
  (): AppThunk<Promise<void>> =>
  async (...store) => {
    store[0](showRecommendations(true));
    await pager.restart(shownList(...store), recommendations);
  };

/**
 * Searches the new homes by text and applied filters. "load" loads the next page of the visible list;
 * "reload" keeps the user's place in it. Without text and filters, shows recommendations.
 */
export const getSearchResultList =
  (mode: 'restart' | 'reload' | 'load' = 'restart'): AppThunk<Promise<void>> =>
  async (...store) => {
    if (mode === 'load') return pager.load(shownList(...store));
    const [dispatch, getState] = store;
    const { search } = getState();
    const searchText = normalizeKeyword(search.searchText);
    const isReload = mode === 'reload';
    if (isReload && search.isShowRecommendList) return pager.reload(shownList(...store), recommendations);
    const isFiltered = filterChips(houseFilters, search).length > 0;
    if (!searchText && !isFiltered) {
      dispatch(searchPageUpdateFilterMenuIndex('houseList', []));
      return dispatch(getSearchRecommendList());
    }
    dispatch(showRecommendations(false));
    const query = filterQuery(houseFilters, search);
    await pager[isReload ? 'reload' : 'restart'](shownList(...store), (paging) =>
      HouseApi.houseList({ ...paging, ...query, searchText }),
    );
    // After a failed search, removes the results of the previous search.
    if (!isReload && getState().search.refreshState === RefreshState.Failure)
      dispatch(searchPageUpdateFilterMenuIndex('houseList', []));
  };

/** Stores the typed text, and searches once the user pauses. */
export const searchPageChangeSearchText =
  (searchText: string): AppThunk<Promise<void>> =>
  async (...store) => {
    const [dispatch] = store;
    dispatch({ type: ActionTypes.SEARCH_PAGE_CHANGE_SEARCH_TEXT, searchText });
    if (await pager.awaitTyping(shownList(...store))) await dispatch(getSearchResultList());
  };

/** Despite its name, sets any field of the slice. */
export const searchPageUpdateFilterMenuIndex = fieldSetter('SEARCH_PAGE_UPDATE_FILTER_MENU_INDEX', [
  'key',
  'value',
]);

/** Opens or closes a panel of the filter menu. Opening one closes any other. */
export const searchPageUpdateFilterModalShowStatus = (panel: string, isVisible: boolean) => ({
  type: ActionTypes.SEARCH_PAGE_UPDATE_FILTER_MODLE_SHOW_STATUS,
  openPanel: isVisible ? panel : undefined,
});

export const searchPageResetAll = () => ({ type: ActionTypes.SEARCH_PAGE_RESET_ALL });

/** Clears the filters when the page of results closes, since the search page has none. */
export const searchPageResetFilterMenu = (): AppThunk => (dispatch, getState) => {
  const { search } = getState();
  const isNarrowed = filterChips(houseFilters, search).length > 0 || search.isShowRecommendList;
  dispatch({ type: ActionTypes.SEARCH_PAGE_RESET_FILTER });
  if (!search.searchText) return dispatch(searchPageResetAll());
  if (!isNarrowed) return;
  dispatch(searchPageUpdateFilterMenuIndex('houseList', []));
  dispatch(getSearchResultList());
};
