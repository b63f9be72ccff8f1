import { comingSoon } from '@/component/comingSoon';
import type { Pages } from '@/core/routes';
import type { ServerRecord } from '@/core/types';
import type { ChannelSortInfo, ChannelTimeInfo } from '@/state/innerCanalData/types';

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
    InnerCanalStoreDetailList: undefined | { timeInfo?: ChannelTimeInfo; sortInfo?: ChannelSortInfo };
    InnerCanalStoreData:
      | undefined
      | { storeInfo?: ServerRecord; timeInfo?: ChannelTimeInfo; sortInfo?: ChannelSortInfo };
    /** `showType`: index of the tab shown first */
    InnerCanalOperationList: undefined | { agentId?: string; storeInfo?: ServerRecord; showType?: number };
    InnerCanalReportDetail: { reportId: string };
    InnerCanalTakeLookDetail: { id: string; reportId: string };
    InnerCanalSubscriptionDetail: { id: string; reportId: string; takeLookId: string };
    /** `type` is 0 */
    InnerCanalSignDetail: { id: string; reportId: string; subscribeId: string; type: number };
    /** `type` is 1 */
    InnerCanalSalesDetail: { id: string; reportId: string; subscribeId: string; type: number };
    InnerCanalPeopleList: undefined;
    InnerCanalPeopleStoreData: { userId: string };
    InnerCanalPeopleStoreDetail: { storeInfo?: ServerRecord };
    InnerCanalReporTimeTable: undefined;
  }
}

export const innerCanalManagerPages = {
  InnerCanalManager: comingSoon('内渠管理'),
  InnerCanalData: comingSoon('内渠数据'),
  InnerCanalStoreList: comingSoon('内渠门店'),
  InnerCanalStoreDetail: comingSoon('门店详情'),
  InnerCanalStoreAddFollow: comingSoon('跟进信息'),
  InnerCanalStoreFollowList: comingSoon('跟进信息'),
  InnerCanalStoreChangeOperate: comingSoon('更换运营'),
  InnerCanalStoreDetailList: comingSoon('门店明细'),
  InnerCanalStoreData: comingSoon('门店明细'),
  InnerCanalOperationList: comingSoon('作业明细'),
  InnerCanalReportDetail: comingSoon('报备单'),
  InnerCanalTakeLookDetail: comingSoon('带看单'),
  InnerCanalSubscriptionDetail: comingSoon('认购单'),
  InnerCanalSignDetail: comingSoon('草网签'),
  InnerCanalSalesDetail: comingSoon('成销'),
  InnerCanalPeopleList: comingSoon('内渠人员'),
  InnerCanalPeopleStoreData: comingSoon('门店数据'),
  InnerCanalPeopleStoreDetail: comingSoon('门店明细'),
  InnerCanalReporTimeTable: comingSoon('报备审核时效表'),
} satisfies Pages;
