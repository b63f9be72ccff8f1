import { initialChoices } from '@/core/lists/filters/choices';
import type { NewHouseListItem } from '@/data/house/HouseApi';
import { type HouseFilterState, houseFilters } from '@/data/house/houseFilters';
import { sliceReducer } from '@/store/sliceReducer';
import { RefreshState } from '@/utils/RefreshState';
import type { HomeBanner, OperatePosition, RecommendPoster, ReportKanban } from './HomeApi';
import type { HomeButtonDescriptor } from './homeButtons';

export interface HomeState extends HouseFilterState {
  /** The buttons that the user is granted, in display order. */
  btnList: HomeButtonDescriptor[];
  bannerList: HomeBanner[];
  operateList: OperatePosition[];
  posterList: RecommendPoster[];
  /** Whether the requests for `operateList` and `posterList` have ended. */
  arePromotionsKnown: boolean;
  homeReportKanbanInfo: ReportKanban | null;
  hasKanbanFailed: boolean;
  /** The estates that are listed below the filter menu. */
  houseItemList: NewHouseListItem[];
  pageIndex: number;
  refreshState: RefreshState;
  /** The open panel of the filter menu. */
  openPanel: string | undefined;
  /** When the home page was preloaded. 0: not preloaded, or already opened. */
  aheadSince: number;
}

const noChoices = initialChoices(houseFilters) as HouseFilterState;

const initialState: HomeState = {
  ...noChoices,
  btnList: [],
  bannerList: [],
  operateList: [],
  posterList: [],
  arePromotionsKnown: false,
  homeReportKanbanInfo: null,
  hasKanbanFailed: false,
  houseItemList: [],
  pageIndex: 1,
  refreshState: RefreshState.Idle,
  openPanel: undefined,
  aheadSince: 0,
};

export const homeReducer = sliceReducer(initialState, {
  UPDATE_HOME_BTN_LIST: ['btnList'],
  UPDATE_HOME_BANNER_LIST: ['bannerList'],
  POST_OPERATE_LIST: ['operateList'],
  POST_HOME_POSTER_LIST: ['posterList'],
  POST_HOME_REPORT_STORE_KANBAN: ({ homeReportKanbanInfo }: Pick<HomeState, 'homeReportKanbanInfo'>) => ({
    homeReportKanbanInfo,
    hasKanbanFailed: false,
  }),
  UPDATE_HOME_HOUSE_ITEM_LIST: ['houseItemList', 'pageIndex', 'refreshState'],
  UPDATE_HOME_FILTER_MENU_INDEX: { key: 'key', value: 'value' },
  UPDATE_HOME_FILTER_MODLE_SHOW_STATUS: ['openPanel'],
  REFRESH_HOME_PAGE: ({ isNew }: { isNew: boolean }) =>
    isNew ? initialState : { ...noChoices, openPanel: undefined },
});
