import type { Amount } from '@/utils/amounts';

/** A chart's data. `dataList` has a list for each series, with one value for each of the `coordinates`. */
export interface SeriesInfo {
  keyWords?: string[];
  dataList?: (number | null)[][];
  coordinates?: string[];
  /** The number of viewings per subscription. */
  conversion?: number | null;
}

export interface IndicatorsInfo {
  /** The share of the target that was reached; 1 is 100 %. */
  completion?: number;
  totalGMV?: Amount;
  payment?: Amount;
  companyIncome?: Amount;
  reportNumber?: number;
  takeLookNumber?: number;
  subscribeNumber?: number;
}

export interface TopEstate {
  newHouseName: string;
  subscribeAllNumber?: number | null;
}

/** Shares of the deals, from 0 to 1: `localCompany` is the inner channel's, `otherCompany` the outer's. */
export interface ChannelInfo {
  localCompany?: number | string;
  otherCompany?: number | string;
}

export interface Activation {
  userName: string;
  activationAgentNumber?: number;
  activationStoreNumber?: number;
}

export interface StoreInfo {
  totalStoreNumber?: number;
  activationDetailDTOS?: Activation[];
}

/** A platform's share of the deals, in percent. */
export interface PlatformShare {
  name: string;
  value: number;
}

export interface DataBoardAnswers {
  indicatorsInfo: IndicatorsInfo;
  retainedInfo: SeriesInfo;
  regionLocalDealInfo: SeriesInfo;
  brokenLineInfo: SeriesInfo;
  conversionInfo: SeriesInfo;
  topInfo: TopEstate[];
  channelInfo: ChannelInfo;
  channelDetailInfo: SeriesInfo;
  regionDealInfo: SeriesInfo;
  storeInfo: StoreInfo;
  platFormInfo: PlatformShare[];
}

export type AnswerKey = keyof DataBoardAnswers;
