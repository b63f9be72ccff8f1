/*
 * Requests the new city's districts before anything else changes, so that a failed request leaves
 * the user in the old city.
 */
import { AppStorage } from '@/core/AppStorage';
import { emit } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import type { AppCity } from '@/core/types';
import { appStore } from '@/store/appStore';
import { RegionDataCache } from './RegionDataCache';

/** Switches the app to this city once its districts have loaded, and reopens the main tabs. */
export const switchCity = ({ name, cityCode, areaCode, id }: AppCity) =>
  runAction({
    request: () => RegionDataCache.saveAreaTradeData(cityCode),
    changesNothing: true,
    // An empty list gets here too, since `refresh` rejects only a missing answer.
    next: (areaTradeData) => {
      emit('cityLeft');
      appStore.dispatch({ type: 'CITY_CHANGE' });
      appStore.dispatch({ type: 'COMMON_CITY_AREA_LIST', areaTradeData });
      // Must precede the reopening of the tabs: `requestAuthority` reads the city from here.
      AppStorage.save('cityData', { name, cityCode, areaCode, id });
      NavigationService.resetToMainTabPage();
    },
  });
