import { useRecord } from '@/core/useRecord';
import { RegionDataCache } from '@/state/common/RegionDataCache';

/** The regions by which stores are filtered; none until they are there. */
export const useReportCities = () =>
  useRecord({ id: 'all', once: true, request: RegionDataCache.getChannelStoreCityData }).record ?? [];
