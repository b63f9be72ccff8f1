import { AppApi } from '@/core/AppApi';
import { AppStorage } from '@/core/AppStorage';
import { authorityBtnRes } from '@/utils/authority';

/** The grants loaded at login or a role change: the next `checkAuthority` needn't load them again. */
let fresh: { token: string | null; answer: Answer } | undefined;

type Answer = Awaited<ReturnType<typeof requestAuthority>>;

export async function currentGrants() {
  const known = fresh;
  fresh = undefined;
  return known && known.token === AppStorage.get('userToken') ? known.answer : requestAuthority();
}

async function requestAuthority() {
  const cityData = AppStorage.get('cityData');
  return AppApi.getAuthority({
    cityCode: cityData?.cityCode,
    areaCode: cityData?.areaCode,
    server: 'App',
    resource: Object.keys(authorityBtnRes),
  });
}

/**
 * Loads and stores the user's grants. If the request fails, clears the old ones, so that the main tabs load
 * them again.
 */
export async function getAuthority() {
  const token = AppStorage.get('userToken');
  try {
    const answer = await requestAuthority();
    AppStorage.save('authority', answer);
    fresh = { token, answer };
  } catch {
    if (token === AppStorage.get('userToken')) AppStorage.save('authority', null);
  }
}
