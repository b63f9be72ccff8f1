/** A city, and an area and a trade area in it, as forms keep them. */
export interface RegionChoice {
  cityName?: string;
  cityCode?: string;
  operateCityId?: string | number;
  areaName?: string;
  areaCode?: string;
  cityAreaId?: string | number;
  tradeAreaName?: string;
  tradeAreaId?: string | number;
}

export const regionKeys = [
  'cityName',
  'cityCode',
  'operateCityId',
  'areaName',
  'areaCode',
  'cityAreaId',
  'tradeAreaName',
  'tradeAreaId',
] as const satisfies (keyof RegionChoice)[];

/** Which rows there are below the city. A form is complete when each row that is there is filled. */
export interface RegionRows {
  isShowArea: boolean;
  isShowTradeArea: boolean;
}

export const isRegionComplete = (
  { cityName, areaName, tradeAreaName }: RegionChoice,
  { isShowArea, isShowTradeArea }: RegionRows,
) => !!cityName && (!isShowArea || !!areaName) && (!isShowTradeArea || !!tradeAreaName);

/** An empty id stands for every region of its level. */
export interface Region {
  cityId: string;
  areaId: string;
  tradeId: string;
}

export const EVERYWHERE: Region = { cityId: '', areaId: '', tradeId: '' };
