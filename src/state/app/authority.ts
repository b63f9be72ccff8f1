import { AppApi } from '@/core/AppApi';
import { AppStorage } from '@/core/AppStorage';
import { authorityBtnRes } from '@/utils/authority';

/** Asks the backend which of all resource keys the user is granted. */
export async function requestAuthority() {
  const cityData = AppStorage.get('cityData');
  return AppApi.getAuthority({
    cityCode: cityData?.cityCode,
    areaCode: cityData?.areaCode,
    server: 'App',
    resource: Object.keys(authorityBtnRes),
  });
}
