import { ApiPaths } from '@/core/ApiPaths';
import { AppStorage, currentCityCode } from '@/core/AppStorage';
import { get, post } from '@/core/api';
import type { PageResult } from '@/core/types';
import type { NewHouseListItem } from '@/data/house/HouseApi';
import type { PosterCard } from '@/data/house/PublicityPosterApi';

export interface HomeBanner {
  path: string;
}

/** A promotion on the home page. It opens a page with estates. */
export type OperatePosition = {
  id: string;
  locationTitle?: string;
  locationDes?: string;
  locationIndexImageUrl?: string;
  locationDetailImageUrl?: string;
  /** The web page that opens when the picture `locationDetailImageUrl` is pressed. */
  locationDetailUrl?: string;
};

export interface RecommendPoster {
  locationId: string;
  newHouseId?: string;
  imgUrl?: string;
}

/** Figures of a store or an agent for a period. Only approved orders count. */
export interface Achievements {
  addCustomerNum?: number;
  /** All customers, whenever they were added. */
  totalCustomerNum?: number;
  reportNum?: number;
  takeLookNum?: number;
  subscribeNum?: number;
  subscribeCommission?: number;
}

export interface ReportKanban extends Achievements {
  agentWorkFlowVOS?: (Achievements & { userName: string })[] | null;
}

interface KanbanQuery {
  startDate?: string;
  endDate?: string;
  /** Sent instead of `startDate` and `endDate` if the user chose the days. */
  userDefinedStartDate?: string;
  userDefinedEndDate?: string;
  /** Whether the whole store's figures are requested, not only the user's own. */
  isStore: boolean;
}

export const HomeApi = {
  getBanner() {
    const { areaCode, cityCode } = AppStorage.get('cityData') ?? {};
    return post<HomeBanner[]>(ApiPaths.GET_BANNER, { areaCode, cityCode }, { isList: true });
  },
  getOperate: () =>
    get<OperatePosition[]>(ApiPaths.GET_OPERATE, AppStorage.get('cityData'), { isList: true }),
  getOperateHouseList: (params: { page: number; size: number; locationLocationId: string }) =>
    post<PageResult<NewHouseListItem>>(ApiPaths.POET_OPERATE_HOUSE, params),
  getHomeRecommendPosterList: () =>
    post<RecommendPoster[]>(
      ApiPaths.POST_HOME_RECOMMEND_POSTER_LIST,
      { cityCode: currentCityCode() },
      { isList: true },
    ),
  getHomeRecommendPosterDetail: (locationId: string) =>
    post<PosterCard | null>(ApiPaths.POST_HOME_RECOMMEND_POSTER_DETAIL, { locationId }),
  getReportStoreInfo(query: KanbanQuery) {
    const user = AppStorage.get('userData');
    return post<ReportKanban | null>(
      query.isStore ? ApiPaths.POST_HOME_STORE_MANAGER_KANBAN : ApiPaths.POST_HOME_STORE_AGENT_KANBAN,
      { ...query, storeId: user?.storeId ? [user.storeId] : null, userId: user?.id },
    );
  },
};
