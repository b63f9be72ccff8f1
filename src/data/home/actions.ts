import { granted } from '@/core/grants';
import { filterQuery } from '@/core/lists/filters/choices';
import { changesOn, createPager, type ListHolder, type PageReply } from '@/core/lists/pagedList';
import { HouseApi, type NewHouseListItem } from '@/data/house/HouseApi';
import { houseFilters } from '@/data/house/houseFilters';
import { ActionTypes } from '@/store/ActionTypes';
import { fieldSetter } from '@/store/fieldSetter';
import type { StoreAction } from '@/store/rootReducer';
import type { AppThunk } from '@/store/types';
import type { AuthorityKey } from '@/utils/authority';
import { DateRangeUtil } from '@/utils/DateUtil';
import { isEmptyObject } from '@/utils/format';
import { latestOnly } from '@/utils/latestOnly';
import { RefreshState } from '@/utils/RefreshState';
import { grantedKanban } from './grantedKanban';
import { HomeApi } from './HomeApi';
import { allAuthorityBtns } from './homeButtons';
import type { HomeState } from './reducer';

/**
 * Creates an action that sends a request and stores its response. The response is ignored if a newer request
 * has started. After a failure, the page keeps its data; the backend's message, if any, was already shown.
 */
function load<Args extends unknown[], Answer>(
  request: (...args: Args) => Promise<Answer>,
  store: (answer: Answer) => StoreAction,
  onFailure?: () => AppThunk,
) {
  const runs = latestOnly();
  return (...args: Args): AppThunk<Promise<void>> =>
    async (dispatch) => {
      const { signal } = runs.start();
      const answer = await request(...args).catch(() => undefined);
      if (signal.aborted) return;
      if (answer !== undefined) dispatch(store(answer));
      else if (onFailure) dispatch(onFailure());
    };
}

/** Stores the home buttons that the user may see. `HomeButtonGrid` adds their pictures. */
const getHomeBtnList = () => ({
  type: ActionTypes.UPDATE_HOME_BTN_LIST,
  btnList: Object.entries(allAuthorityBtns)
    .filter(([key]) => granted(key as AuthorityKey))
    .map(([, button]) => button),
});

const getImageResource = load(HomeApi.getBanner, (banners) => ({
  type: ActionTypes.UPDATE_HOME_BANNER_LIST,
  bannerList: banners,
}));

const getOperateList = load(HomeApi.getOperate, (positions) => ({
  type: ActionTypes.POST_OPERATE_LIST,
  operateList: positions,
}));

const getHomePosterList = load(HomeApi.getHomeRecommendPosterList, (posters) => ({
  type: ActionTypes.POST_HOME_POSTER_LIST,
  posterList: posters,
}));

export const loadPromotions = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(getImageResource());
  await Promise.all([dispatch(getOperateList()), dispatch(getHomePosterList())]);
  dispatch(updateFilterMenuIndex('arePromotionsKnown', true));
};

/** The time types of `DateRangeUtil` for today, this week and this month. */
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
  (figures) => ({
    type: ActionTypes.POST_HOME_REPORT_STORE_KANBAN,
    homeReportKanbanInfo: figures ?? {},
  }),
  () => updateFilterMenuIndex('hasKanbanFailed', true),
);

/** Clears the figures of the previous period. */
export const forgetReportStoreKanban = () => ({
  type: ActionTypes.POST_HOME_REPORT_STORE_KANBAN,
  homeReportKanbanInfo: null,
});

/** Despite its name, sets any field of the slice. */
export const updateFilterMenuIndex = fieldSetter('UPDATE_HOME_FILTER_MENU_INDEX', ['key', 'value']);

/** Opens or closes a panel of the filter menu. Opening one closes any other. */
export const updateFilterModalShowStatus = (panel: string, isVisible: boolean) => ({
  type: ActionTypes.UPDATE_HOME_FILTER_MODLE_SHOW_STATUS,
  openPanel: isVisible ? panel : undefined,
});

/** Loads a page of the estates that match `filters`, by default the current filters. */
const getHomeHouseList =
  (page: number, size: number, filters?: HomeState): AppThunk<Promise<PageReply<NewHouseListItem>>> =>
  (_, getState) =>
    HouseApi.houseList({
      page,
      size,
      ...filterQuery(houseFilters, filters ?? getState().home),
      searchText: '',
    });

const pager = createPager<NewHouseListItem>(({ houseId }) => houseId);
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

/** Loads the estates that match the applied filters. The former rows stay until the response arrives. */
export const refreshHouseDataList =
  (way: 'restart' | 'reload' = 'restart'): AppThunk<Promise<void>> =>
  async (...store) => {
    const [dispatch, getState] = store;
    const filters = getState().home;
    await pager[way](houseList(...store), ({ page, size }) =>
      dispatch(getHomeHouseList(page, size, filters)),
    );
  };

/**
 * Changes an estate's level at once: in the home page's list, which reloads only when shown again, and on the
 * estate's page, so that the user can change it again before the page has reloaded.
 */
export const changeNewHouseListHouseLevel =
  (houseId: string, level?: { id: string; newHouseLevel: string }): AppThunk =>
  (dispatch, getState) => {
    const { home, house } = getState();
    const newHouseLevel = level?.newHouseLevel ?? '';
    const rows = home.houseItemList.map((row) => (row.houseId === houseId ? { ...row, newHouseLevel } : row));
    dispatch(updateFilterMenuIndex('houseItemList', rows));
    if (house.houseId !== houseId || isEmptyObject(house.houseData)) return;
    if (house.houseData.newHouseLevel === newHouseLevel) return;
    const houseData = {
      ...house.houseData,
      newHouseLevel,
      newHouseLevelId: level?.id,
      // Both explain the former level.
      newHouseLevelDesc: null,
      isWarning: false,
    };
    dispatch({ type: ActionTypes.HOUSE_ATTENTION, houseData });
  };

/** Reloads the list after a change of filters. On failure, clears it, as its rows match the old filters. */
export const filterHouseDataList = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  await dispatch(refreshHouseDataList());
  if (getState().home.refreshState === RefreshState.Failure)
    dispatch(updateFilterMenuIndex('houseItemList', []));
};

/**
 * Clears the filters and reloads the list. `isNew` also clears the rest of the slice; "reload" keeps the
 * user's place in the list.
 */
export const refreshHomePage =
  (isNew = false, way: 'restart' | 'reload' = 'restart'): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: ActionTypes.REFRESH_HOME_PAGE, isNew });
    await dispatch(refreshHouseDataList(way));
  };

const loadHomePage = (): AppThunk => (dispatch) => {
  dispatch(refreshHomePage(true));
  dispatch(getHomeBtnList());
  dispatch(loadPromotions());
  dispatch(getReportStoreKanban());
};

/** Preloads the home page for users who start with it. */
export const loadHomePageAhead = (): AppThunk => (dispatch) => {
  if (!granted('homeBottomTab')) return;
  dispatch(loadHomePage());
  dispatch(updateFilterMenuIndex('aheadSince', Date.now()));
};

/** Preloaded data older than this is loaded again, as the phone may have slept meanwhile. */
const FRESH_MS = 10_000;

export const openHomePage = (): AppThunk => (dispatch, getState) => {
  const { aheadSince, refreshState } = getState().home;
  const isFresh = Date.now() - aheadSince < FRESH_MS && refreshState !== RefreshState.Failure;
  dispatch(isFresh ? updateFilterMenuIndex('aheadSince', 0) : loadHomePage());
};

export const loadMoreHouseData =
  (): AppThunk<Promise<void>> =>
  (...store) =>
    pager.load(houseList(...store));
