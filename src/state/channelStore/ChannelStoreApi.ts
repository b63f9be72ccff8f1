import { ApiPaths } from '@/core/ApiPaths';
import { httpRequest } from '@/core/httpRequest';

/** A city with its areas, and each area with its trade areas. */
export interface ChannelStoreCity {
  id: string;
  cityName: string;
  areaLists: { id: string; areaName: string; tradeLists: { id: string; tradeName: string }[] }[];
}

export const ChannelStoreApi = {
  getReportCityData: () => httpRequest<ChannelStoreCity[] | null>({ url: ApiPaths.GET_REPORT_CITY_DATA }),
};
