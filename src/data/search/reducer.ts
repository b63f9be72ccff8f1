/*
 * Holds the state of the search for new homes: text, history, filters, ranked lists, results and
 * recommendations. Most actions list the fields they copy into the state, one sets any field by
 * its key, and two return fixed values for a reset. Results and recommendations share their paging
 * fields, so the actions set `isShowRecommendList` before they load either list.
 */
import { initialChoices } from '@/core/lists/filters/choices';
import type { HotRankLists, NewHouseListItem } from '@/data/house/HouseApi';
import { type HouseFilterState, houseFilters } from '@/data/house/houseFilters';
import { sliceReducer } from '@/store/sliceReducer';
import { RefreshState } from '@/utils/RefreshState';

interface SearchState extends HouseFilterState, HotRankLists {
  searchText: string;
  /**
   * A single name instead of a flag per panel, so two panels can't be open at once.
   */
  openPanel: string | undefined;
  /** Newest first. */
  searchHistory: string[];
  houseList: NewHouseListItem[];
  /** Shown if there are no results, or if neither a text nor a filter is set. */
  recommendList: NewHouseListItem[];
  isShowRecommendList: boolean;
  /** `page` and `refreshState` are those of `houseList` or `recommendList`, whichever is shown. */
  page: number;
  refreshState: RefreshState;
}

/**
 * Used for both the initial state and the filter reset, so the two can't drift apart. The spreads
 * copy only the top level, so nested values must not be mutated.
 */
const noChoices = initialChoices(houseFilters) as HouseFilterState;

const initialState: SearchState = {
  ...noChoices,
  searchText: '',
  openPanel: undefined,
  searchHistory: [],
  hotHouseList: [],
  newHouseHotLists: [],
  rankHouseList: [],
  houseList: [],
  recommendList: [],
  isShowRecommendList: false,
  page: 1,
  refreshState: RefreshState.Idle,
};

export const searchReducer = sliceReducer(initialState, {
  SEARCH_PAGE_CHANGE_SEARCH_TEXT: ['searchText'],
  SEARCH_PAGE_CHANGE_SEARCH_HISTORY: ['searchHistory'],
  SEARCH_PAGE_HOT_RANK_LIST: ['hotHouseList', 'newHouseHotLists', 'rankHouseList'],
  SEARCH_PAGE_UPDATE_HOUSE_LIST: ['houseList', 'page', 'refreshState'],
  SEARCH_PAGE_LOAD_RECOMMEND_LIST: ['recommendList', 'page', 'refreshState'],
  SEARCH_PAGE_UPDATE_HOUSE_LIST_REFRESH_STATE: ['refreshState'],
  SEARCH_PAGE_RECOMMEND_LIST_SHOW_STATUS: ['isShowRecommendList'],
  SEARCH_PAGE_UPDATE_FILTER_MENU_INDEX: { key: 'key', value: 'value' },
  SEARCH_PAGE_UPDATE_FILTER_MODLE_SHOW_STATUS: ['openPanel'],
  // Leaves filters, history and ranked lists alone, despite its name.
  SEARCH_PAGE_RESET_ALL: () => ({ houseList: [], searchText: '', page: 1, refreshState: RefreshState.Idle }),
  // Leaves `houseList` alone, so `searchPageResetFilterMenu` must clear it and search again if
  // filters had narrowed it.
  SEARCH_PAGE_RESET_FILTER: () => ({
    ...noChoices,
    openPanel: undefined,
    recommendList: [],
    isShowRecommendList: false,
  }),
});
