import { AppApi } from '@/core/AppApi';
import { AppStorage } from '@/core/AppStorage';
import { authorityBtnRes } from '@/utils/authority';

/** The login's grants response and its session, so that the first check needs no second request. */
let fresh: { token: string | null; answer: Answer } | undefined;

type Answer = Awaited<ReturnType<typeof requestAuthority>>;

/** Returns the user's current grants. */
export async function currentGrants() {
  const known = fresh;
  fresh = undefined;
  return known && known.token === AppStorage.get('userToken') ? known.answer : requestAuthority();
}

/** Loads the user's grants for all resource keys. */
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
 * Stores the user's grants. If the request fails, the session starts without them and the main tabs load
 * them. Either way, the previous role's grants are cleared.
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
