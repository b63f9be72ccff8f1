/*
 * Registers the data center's routes twice: as types, by merging each page's params into the
 * app-wide `RouteParams`, and as values, in a map from the same names to functions that import the
 * screens. A screen's module is loaded only when its function is called, not along with this map.
 */
import type { Pages } from '@/core/routes';
import type { SearchParams } from './SearchTypePage';

declare module '@/core/routes' {
  interface RouteParams {
    DataCenter: undefined;
    Parameter: undefined;
    ParameterSearch: SearchParams;
    /** `subscribeId`, `type`: from the ledger's row */
    ParameterDetail: { subscribeId: string; type: string | number };
    /**
     * The params may be left out: the table then opens on the preset period, with no search and no
     * status.
     */
    ParameterOrientation:
      | undefined
      | {
          screenData?: {
            timeType?: 'day' | 'week' | 'month' | 'range';
            startTime?: string;
            endTime?: string;
            searchType?: number;
            searchText?: string;
            /**
             * An index in `parameterStatusData`, or null for all statuses.
             */
            parameterStatusIndex?: number | null;
          };
        };
    ChannelStore: undefined;
    ChannelStoreSearch: SearchParams;
    channelStoreOrientation: {
      screenData: {
        currentSeletedIndex: number;
        timeType: 'day' | 'week' | 'month' | 'range';
        startTime: string;
        endTime: string | null;
        /** 1 store name, 2 outer-channel specialist */
        searchType: number;
        searchText: string;
        cityId: string;
        areaId: string;
        tradeId: string;
      };
    };
  }
}

/**
 * `satisfies` checks the map against `Pages` but keeps the exact page names in its type.
 */
export const dataCenterPages = {
  DataCenter: () => import('./DataCenter'),
  Parameter: () => import('./parameter/Parameter'),
  ParameterSearch: () => import('./parameter/ParameterSearch'),
  ParameterDetail: () => import('./parameter/ParameterDetail'),
  ParameterOrientation: () => import('./parameter/ParameterOrientation'),
  ChannelStore: () => import('./channelStore/ChannelStore'),
  ChannelStoreSearch: () => import('./channelStore/ChannelStoreSearch'),
  channelStoreOrientation: () => import('./channelStore/ChannelStoreOrientation'),
} satisfies Pages;
