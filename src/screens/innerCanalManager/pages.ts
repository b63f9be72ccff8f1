/*
 * Declares which params each channel route takes and maps route names to the modules of their
 * pages. The declarations are merged into the app's central route types, so goPage and useParams
 * can be checked by route name. The loaders are plain functions around import(), so listing a page
 * here does not load it. The record pages keep their own map, which is joined with this one at the
 * end.
 */
import type { Pages } from '@/core/routes';
import type { ChannelTimeInfo, StoreStatisticsRow } from '@/data/innerCanalManager/statistics/types';
import { recordPages } from './records/pages';
import type { ChannelParams } from './statistics/queries';

declare module '@/core/routes' {
  // Interface merging adds these names to the ones declared elsewhere. A route typed as undefined
  // takes no params.
  interface RouteParams {
    InnerCanalManager: undefined;
    InnerCanalData: undefined;
    InnerCanalStoreList: undefined;
    InnerCanalStoreDetail: { id: string };
    InnerCanalStoreAddFollow: { id: string };
    InnerCanalStoreFollowList: { id: string };
    /** one store: `id` and `operateItem` (its operator); several: `storeIdList` and `enterFromList` */
    InnerCanalStoreChangeOperate: {
      /**
       * All fields are optional because one page serves both ways of calling; the type does not
       * enforce which of them go together.
       */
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
      /** called if the change is refused; resolves with the stores that still exist */
      onApiError?: () => Promise<{ storeId: string }[]>;
    };
    InnerCanalStoreDetailList: undefined | ChannelParams;
    /**
     * May be opened with no params, with a filter alone, or with a store added to it.
     */
    InnerCanalStoreData: undefined | (ChannelParams & { storeInfo?: StoreStatisticsRow });
    /** `showType`: index of the tab shown first; `timeInfo`: the initial date filter of all tabs */
    InnerCanalOperationList:
      | undefined
      | {
          /**
           * The list page fills what is missing: an empty agentId, an empty store and tab 0.
           */
          agentId?: string;
          storeInfo?: StoreStatisticsRow;
          showType?: number;
          /**
           * Without a startTime the list is not limited to a period.
           */
          timeInfo?: ChannelTimeInfo;
        };
    InnerCanalReportDetail: { reportId: string };
    InnerCanalTakeLookDetail: { id: string; reportId: string };
    /**
     * An order's route carries the ids of the orders before it, as the detail pages load related
     * records and the project's progress by them.
     */
    InnerCanalSubscriptionDetail: { id: string; reportId: string; takeLookId: string };
    /** `type`: always 0, a draft contract (草网签) */
    InnerCanalSignDetail: { id: string; reportId: string; subscribeId: string; type: number };
    /** `type`: always 1, a sale */
    InnerCanalSalesDetail: { id: string; reportId: string; subscribeId: string; type: number };
    InnerCanalPeopleList: undefined;
    /**
     * userId is required here, unlike the filter params beside it: the page limits its stores to
     * this person.
     */
    InnerCanalPeopleStoreData: ChannelParams & { userId: string };
    InnerCanalPeopleStoreDetail: ChannelParams & { storeInfo?: StoreStatisticsRow };
    InnerCanalReporTimeTable: undefined;
  }
}

/**
 * "satisfies" checks the map against Pages but keeps the exact keys, so the page tests can still
 * see which names exist.
 */
export const channelPages = {
  InnerCanalManager: () => import('./InnerCanalManager'),
  InnerCanalData: () => import('./statistics/InnerCanalData'),
  InnerCanalStoreList: () => import('./stores/InnerCanalStoreList'),
  InnerCanalStoreDetail: () => import('./stores/InnerCanalStoreDetail'),
  InnerCanalStoreAddFollow: () => import('./stores/InnerCanalStoreAddFollow'),
  InnerCanalStoreFollowList: () => import('./stores/InnerCanalStoreFollowList'),
  InnerCanalStoreChangeOperate: () => import('./stores/InnerCanalStoreChangeOperate'),
  InnerCanalStoreDetailList: () => import('./statistics/InnerCanalStoreDetailList'),
  InnerCanalStoreData: () => import('./statistics/InnerCanalStoreData'),
  InnerCanalPeopleList: () => import('./people/InnerCanalPeopleList'),
  InnerCanalPeopleStoreData: () => import('./people/InnerCanalPeopleStoreData'),
  InnerCanalPeopleStoreDetail: () => import('./people/InnerCanalPeopleStoreDetail'),
  InnerCanalReporTimeTable: () => import('./reports/InnerCanalReporTimeTable'),
} satisfies Pages;

/**
 * If a name were in both maps, the loader from recordPages would win, as it is spread last.
 */
export const innerCanalManagerPages = { ...channelPages, ...recordPages };
