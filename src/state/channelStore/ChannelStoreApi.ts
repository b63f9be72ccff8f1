import { ApiPaths } from '@/core/ApiPaths';
import { get } from '@/core/api';

/** A city with its areas, and each area with its trade areas. */
export interface ChannelStoreCity {
  id: string;
  cityName: string;
  areaLists: { id: string; areaName: string; tradeLists: { id: string; tradeName: string }[] }[];
}

export const ChannelStoreApi = {
  getReportCityData: () => get<ChannelStoreCity[] | null>(ApiPaths.GET_REPORT_CITY_DATA),
};
