import { AppStorage } from '@/core/AppStorage';
import { CommonApi } from '@/core/CommonApi';
import { ChannelStoreApi } from '@/data/dataCenter/channelStore/ChannelStoreApi';

const DAY_MS = 86400000;

interface StoredTree {
  expire_datetime: number;
  data: unknown;
  /** Set if the tree covers only this city. */
  cityId?: string;
}

/**
 * Caches a non-empty response for a day. If the request fails, the stored tree stays and the promise rejects.
 */
function cached<Tree extends unknown[]>(
  key: 'AreaTradeData_' | 'AllCityData_' | 'ChannelStoreCityData_',
  entry: string,
  request: (cityId?: string) => Promise<Tree | null | undefined>,
) {
  const refresh = async (cityId?: string): Promise<Tree> => {
    const data = await request(cityId);
    if (!data) throw new Error('no answer');
    const stored: StoredTree = { expire_datetime: Date.now() + DAY_MS, data, cityId };
    if (data.length > 0) AppStorage.save(key, { [entry]: stored });
    return data;
  };
  const get = async (cityId?: string): Promise<Tree> => {
    const stored = (AppStorage.get(key) as Record<string, StoredTree | undefined> | null)?.[entry];
    const isFresh =
      stored &&
      stored.expire_datetime >= Date.now() &&
      // A later expiry means that the phone's date was ahead when the tree was stored.
      stored.expire_datetime <= Date.now() + DAY_MS &&
      stored.cityId === cityId;
    return isFresh ? (stored.data as Tree) : refresh(cityId);
  };
  return { get, refresh };
}

const areaTrade = cached('AreaTradeData_', 'areaTrade', (cityId) =>
  CommonApi.getRegionCityAreaList({ cityId }),
);
const allCityData = cached('AllCityData_', 'allCityData', () => CommonApi.getRegionGroupCityList({}));
const channelStoreCityData = cached(
  'ChannelStoreCityData_',
  'channelStoreCityData',
  ChannelStoreApi.getReportCityData,
);

/** The cached region trees. They change rarely, and frequently opened pages need them at once. */
export const RegionDataCache = {
  /** The city's districts with their trade areas. */
  getAreaTradeData: (cityId: string) => areaTrade.get(cityId),
  /** Reloads the city's districts, even if they are cached. */
  saveAreaTradeData: (cityId: string) => areaTrade.refresh(cityId),
  getAllGroupCityData: () => allCityData.get(),
  getChannelStoreCityData: () => channelStoreCityData.get(),
};
