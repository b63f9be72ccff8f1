import { ApiPaths } from '@/core/ApiPaths';
import type { AnswerKey } from './types';

/**
 * The data board's charts from top to bottom. `paraKey` is the key under which the response is stored.
 * `isSeries` keeps nulls in the response. Without them, later values would move along the axis.
 */
export const DATA_BOARD_SETTING_ARRAY = [
  {
    title: '销售套数指标达成情况',
    url: ApiPaths.POST_DATA_BOARD_BROKEN_INDICATORS,
    paraKey: 'indicatorsInfo',
  },
  {
    title: '项目留存增长情况',
    url: ApiPaths.POST_DATA_BOARD_BROKEN_RETAINED,
    paraKey: 'retainedInfo',
    isSeries: true,
  },
  {
    title: '区域项目成交情况',
    url: ApiPaths.POST_DATA_BOARD_BROKEN_REGION_DEAL,
    paraKey: 'regionLocalDealInfo',
    isSeries: true,
  },
  {
    title: '项目作业走势',
    url: ApiPaths.POST_DATA_BOARD_BROKEN_LINE,
    paraKey: 'brokenLineInfo',
    isSeries: true,
  },
  {
    title: '每日到访认购数据',
    url: ApiPaths.POST_DATA_BOARD_BROKEN_CONVERSION,
    paraKey: 'conversionInfo',
    isSeries: true,
  },
  { title: '项目成交top10', url: ApiPaths.POST_DATA_BOARD_BROKEN_TOP, paraKey: 'topInfo' },
  { title: '渠道成交占比', url: ApiPaths.POST_DATA_BOARD_BROKEN_CHANNEL, paraKey: 'channelInfo' },
  {
    title: '渠道成交单量及占比',
    url: ApiPaths.POST_DATA_BOARD_BROKEN_CHANNEL_DETAIL,
    paraKey: 'channelDetailInfo',
    isSeries: true,
  },
  {
    title: '内渠各区域成交情况',
    url: ApiPaths.POST_DATA_BOARD_BROKEN_REGION_LOCAL_DEAL,
    paraKey: 'regionDealInfo',
    isSeries: true,
  },
  { title: '门店装机激活量', url: ApiPaths.POST_DATA_BOARD_BROKEN_STORE_ACTIVATION, paraKey: 'storeInfo' },
  { title: '成交订单平台占比', url: ApiPaths.POST_DATA_BOARD_BROKEN_PLATFORM_DEAL, paraKey: 'platFormInfo' },
] as const satisfies { title: string; url: string; paraKey: AnswerKey; isSeries?: true }[];

export type DataBoardSetting = (typeof DATA_BOARD_SETTING_ARRAY)[number];
