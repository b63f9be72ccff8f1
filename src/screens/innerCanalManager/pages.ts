import { comingSoon } from '@/component/comingSoon';
import type { Pages } from '@/core/routes';
import type { ChannelTimeInfo, StoreStatisticsRow } from '@/state/innerCanalData/types';
import { recordPages } from './records/pages';
import type { ChannelParams } from './statistics/queries';

declare module '@/core/routes' {
  interface RouteParams {
    InnerCanalManager: undefined;
    InnerCanalData: undefined;
    InnerCanalStoreList: undefined;
    InnerCanalStoreDetail: { id: string };
    InnerCanalStoreAddFollow: { id: string };
    InnerCanalStoreFollowList: { id: string };
    /** `id` and `operateItem` for one store; `enterFromList` changes all of `storeIdList` */
    InnerCanalStoreChangeOperate: {
      id?: string;
      operateItem?: {
        operateUserId?: string;
        operateUserName?: string;
        operateUserPhone?: string;
        operateUserCode?: string;
      };
      storeIdList?: string[];
      enterFromList?: boolean;
      callbackFun?: () => void;
    };
    InnerCanalStoreDetailList: undefined | ChannelParams;
    InnerCanalStoreData: undefined | (ChannelParams & { storeInfo?: StoreStatisticsRow });
    /** `showType`: index of the tab shown first; `timeInfo`: the days to which all tabs are narrowed at first */
    InnerCanalOperationList:
      | undefined
      | { agentId?: string; storeInfo?: StoreStatisticsRow; showType?: number; timeInfo?: ChannelTimeInfo };
    InnerCanalReportDetail: { reportId: string };
    InnerCanalTakeLookDetail: { id: string; reportId: string };
    InnerCanalSubscriptionDetail: { id: string; reportId: string; takeLookId: string };
    /** `type` is 0 */
    InnerCanalSignDetail: { id: string; reportId: string; subscribeId: string; type: number };
    /** `type` is 1 */
    InnerCanalSalesDetail: { id: string; reportId: string; subscribeId: string; type: number };
    InnerCanalPeopleList: undefined;
    InnerCanalPeopleStoreData: ChannelParams & { userId: string };
    InnerCanalPeopleStoreDetail: ChannelParams & { storeInfo?: StoreStatisticsRow };
    InnerCanalReporTimeTable: undefined;
  }
}

export const innerCanalManagerPages = {
  InnerCanalManager: () => import('./InnerCanalManager'),
  InnerCanalData: () => import('./statistics/InnerCanalData'),
  InnerCanalStoreList: comingSoon('内渠门店'),
  InnerCanalStoreDetail: comingSoon('门店详情'),
  InnerCanalStoreAddFollow: comingSoon('跟进信息'),
  InnerCanalStoreFollowList: comingSoon('跟进信息'),
  InnerCanalStoreChangeOperate: comingSoon('更换运营'),
  InnerCanalStoreDetailList: () => import('./statistics/InnerCanalStoreDetailList'),
  InnerCanalStoreData: () => import('./statistics/InnerCanalStoreData'),
  ...recordPages,
  InnerCanalPeopleList: () => import('./people/InnerCanalPeopleList'),
  InnerCanalPeopleStoreData: () => import('./people/InnerCanalPeopleStoreData'),
  InnerCanalPeopleStoreDetail: () => import('./people/InnerCanalPeopleStoreDetail'),
  InnerCanalReporTimeTable: comingSoon('报备审核时效表'),
} satisfies Pages;
