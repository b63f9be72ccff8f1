import { AppApi } from '@/core/AppApi';
import { AppStorage } from '@/core/AppStorage';
import { sessionKey } from '@/core/session';
import { authorityBtnRes } from '@/utils/authority';

/** The grants loaded at login or a role change: the next `checkAuthority` needn't load them again. */
let fresh: { session: string; answer: Answer } | undefined;

type Answer = Awaited<ReturnType<typeof requestAuthority>>;

export async function currentGrants() {
  const known = fresh;
  fresh = undefined;
  return known && known.session === sessionKey() ? known.answer : requestAuthority();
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
  const session = sessionKey();
  try {
    const answer = await requestAuthority();
    AppStorage.save('authority', answer);
    fresh = { session, answer };
  } catch {
    if (session === sessionKey()) AppStorage.save('authority', null);
  }
}
