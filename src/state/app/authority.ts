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

/**
 * Stores the user's grants. Whoever starts a session goes on without an answer: the main tabs ask again, and take what
 * they get. What another role was granted is forgotten all the same.
 */
export async function getAuthority() {
  try {
    AppStorage.save('authority', await requestAuthority());
  } catch {
    AppStorage.save('authority', null);
  }
}
