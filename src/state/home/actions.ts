import { filterQuery } from '@/component/filterMenu/rules';
import { HouseApi, type NewHouseListItem } from '@/state/house/HouseApi';
import { houseFilters } from '@/state/house/houseFilters';
import { ActionTypes } from '@/store/ActionTypes';
import { changesOn, createPager, type ListHolder, type PageRequest } from '@/store/pagedList';
import type { AppThunk, StoreAction } from '@/store/types';
import { DateRangeUtil } from '@/utils/DateUtil';
import { grantedKanban } from './grantedKanban';
import { HomeApi } from './HomeApi';
import type { HomeState } from './reducer';

/**
 * Stores what `request` answers, unless it was asked again meanwhile. A failure leaves what the page shows; the
 * request has told the user what there is to tell.
 */
function load<Args extends unknown[], Answer>(
  request: (...args: Args) => Promise<Answer>,
  store: (answer: Answer) => StoreAction,
) {
  let newest = 0;
  return (...args: Args): AppThunk<Promise<void>> =>
    async (dispatch) => {
      newest += 1;
      const turn = newest;
      try {
        const answer = await request(...args);
        if (turn === newest) dispatch(store(answer));
      } catch {
        // See above.
      }
    };
}

export const getImageResource = load(HomeApi.getBanner, (banners) => ({
  type: ActionTypes.UPDATE_HOME_BANNER_LIST,
  bannerList: banners ?? [],
}));

export const getOperateList = load(HomeApi.getOperate, (positions) => ({
  type: ActionTypes.POST_OPERATE_LIST,
  operateList: positions ?? [],
}));

export const getHomePosterList = load(HomeApi.getHomeRecommendPosterList, (posters) => ({
  type: ActionTypes.POST_HOME_POSTER_LIST,
  posterList: posters ?? [],
}));

/** The time type of `DateRangeUtil` for each period: today, this week, this month. */
const periods = [1, 2, 3];

export const getReportStoreKanban = load(
  async (period?: number) => {
    const kanban = grantedKanban();
    if (!kanban) return null;
    const timeType = periods[period ?? 1] ?? 2;
    return HomeApi.getReportStoreInfo({
      startDate: DateRangeUtil.timeTypeToStartTime(timeType),
      endDate: DateRangeUtil.timeTypeToEndTime(timeType),
      isStore: kanban === 'store',
    });
  },
  (homeReportKanbanInfo) => ({ type: ActionTypes.POST_HOME_REPORT_STORE_KANBAN, homeReportKanbanInfo }),
);

/** Writes one key of the slice: a filter choice, or rows that a page has changed. */
export const updateFilterMenuIndex = (key: keyof HomeState, value: unknown) => ({
  type: ActionTypes.UPDATE_HOME_FILTER_MENU_INDEX,
  key,
  value,
});

const pager = createPager<NewHouseListItem>();
const changes = changesOn(true);

const houseList = (...[dispatch, getState]: Parameters<AppThunk>): ListHolder<NewHouseListItem> => ({
  read() {
    const { houseItemList, pageIndex, refreshState } = getState().home;
    return { rows: houseItemList, page: pageIndex, loading: refreshState, total: houseItemList.length };
  },
  apply(event, received) {
    if (event !== 'GET_SUCCESS') dispatch(updateFilterMenuIndex('refreshState', changes[event].loading));
    else if (received)
      dispatch({
        type: ActionTypes.UPDATE_HOME_HOUSE_ITEM_LIST,
        houseItemList: received.rows,
        pageIndex: received.page,
        refreshState: received.loading,
      });
  },
});

/** Loads the new homes that the filters in force let through. The old ones stay until then. */
export const refreshHouseDataList =
  (): AppThunk<Promise<void>> =>
  async (...store) => {
    const query = filterQuery(houseFilters, store[1]().home);
    const request: PageRequest<NewHouseListItem> = (paging) =>
      HouseApi.houseList({ ...paging, ...query, searchText: '' });
    await pager.refresh(houseList(...store), request);
  };

/** The same without any filter. */
export const refreshHomePage = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch({ type: ActionTypes.REFRESH_HOME_PAGE });
  await dispatch(refreshHouseDataList());
};

export const loadMoreHouseData =
  (): AppThunk<Promise<void>> =>
  (...store) =>
    pager.load(houseList(...store));

export const resetHome = () => ({ type: ActionTypes.RESET_HOME_STATE });
