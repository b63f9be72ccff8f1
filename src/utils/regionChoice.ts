/** A city, and an area and a trade area in it, as forms store them. */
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

/** Whether a form also asks for the area and for the trade area. */
export interface RegionRows {
  isShowArea: boolean;
  isShowTradeArea: boolean;
}

export const isRegionComplete = (
  { cityName, areaName, tradeAreaName }: RegionChoice,
  { isShowArea, isShowTradeArea }: RegionRows,
) => !!cityName && (!isShowArea || !!areaName) && (!isShowTradeArea || !!tradeAreaName);

/** An empty id means all cities, areas or trade areas. */
export interface Region {
  cityId: string;
  areaId: string;
  tradeId: string;
}

export const EVERYWHERE: Region = { cityId: '', areaId: '', tradeId: '' };
