import { comingSoon } from '@/component/comingSoon';
import type { Pages } from '@/core/routes';
import type { ServerRecord } from '@/core/types';

declare module '@/core/routes' {
  interface RouteParams {
    DataCenter: undefined;
    Parameter: undefined;
    ParameterSearch: undefined;
    /** both as the list row carries them */
    ParameterDetail: { subscribeId: string; type: string | number };
    ParameterOrientation:
      | undefined
      | {
          screenData?: {
            timeType?: 'day' | 'week' | 'month' | 'range';
            startTime?: string;
            endTime?: string;
            searchType?: number;
            searchText?: string;
            parameterStatusIndex?: number | null;
            parameterStatusIndexKeys?: number | null;
          };
        };
    ChannelStore: undefined;
    ChannelStoreSearch: undefined;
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
        /** chosen city, area and trade area; null before a choice */
        selectedItem: ServerRecord[] | null;
      };
    };
  }
}

export const dataCenterPages = {
  DataCenter: comingSoon('数据中心'),
  Parameter: comingSoon('新房台账'),
  ParameterSearch: comingSoon('台账搜索'),
  ParameterDetail: comingSoon('台账详情'),
  ParameterOrientation: comingSoon('新房台账'),
  ChannelStore: comingSoon('渠道门店数据'),
  ChannelStoreSearch: comingSoon('渠道门店搜索'),
  channelStoreOrientation: comingSoon('渠道门店数据'),
} satisfies Pages;
