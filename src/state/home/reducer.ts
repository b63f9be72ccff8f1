/*
 * Holds what the home page shows: banners, posters, the report figures, and a paged list of new
 * homes with its filter choices. Handlers return only the keys that change.
 */
import { withoutChoices } from '@/component/filterMenu/rules';
import { RefreshState } from '@/component/zvComponent/RefreshState';
import type { NewHouseListItem } from '@/state/house/HouseApi';
import { type HouseFilterState, houseFilters } from '@/state/house/houseFilters';
import { createSlice } from '@/store/createSlice';
import type { HomeBanner, OperatePosition, RecommendPoster, ReportKanban } from './HomeApi';

export interface HomeState extends HouseFilterState {
  bannerList: HomeBanner[];
  operateList: OperatePosition[];
  posterList: RecommendPoster[];
  homeReportKanbanInfo: ReportKanban | null;
  /** The new homes under the filter menu. */
  houseItemList: NewHouseListItem[];
  pageIndex: number;
  refreshState: RefreshState;
}

/**
 * Apart from `initialState` because `REFRESH_HOME_PAGE` returns it alone: the choices go, while
 * banners, posters and the old rows stay until new ones arrive.
 */
const noChoices = withoutChoices(houseFilters) as HouseFilterState;

const initialState: HomeState = {
  ...noChoices,
  bannerList: [],
  operateList: [],
  posterList: [],
  homeReportKanbanInfo: null,
  houseItemList: [],
  pageIndex: 1,
  refreshState: RefreshState.Idle,
};

export const homeReducer = createSlice(initialState, {
  UPDATE_HOME_BANNER_LIST: ({ bannerList }) => ({ bannerList }),
  POST_OPERATE_LIST: ({ operateList }) => ({ operateList }),
  POST_HOME_POSTER_LIST: ({ posterList }) => ({ posterList }),
  POST_HOME_REPORT_STORE_KANBAN: ({ homeReportKanbanInfo }) => ({ homeReportKanbanInfo }),
  // Rows, page number and refresh state change in one action, so the pager can't read new rows
  // beside an old page number.
  UPDATE_HOME_HOUSE_ITEM_LIST: ({ houseItemList, pageIndex, refreshState }) => ({
    houseItemList,
    pageIndex,
    refreshState,
  }),
  // Also carries `refreshState` when a load starts or fails, which leaves the rows untouched.
  UPDATE_HOME_FILTER_MENU_INDEX: ({ key, value }) => ({ [key]: value }),
  REFRESH_HOME_PAGE: () => noChoices,
  RESET_HOME_STATE: () => initialState,
});
