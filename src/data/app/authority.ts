import { AppApi } from '@/core/AppApi';
import { AppStorage } from '@/core/AppStorage';
import { authorityBtnRes } from '@/utils/authority';

/** What the login has just been answered, and its session. The first check of the grants needs no second answer. */
let fresh: { token: string | null; answer: Answer } | undefined;

type Answer = Awaited<ReturnType<typeof requestAuthority>>;

/** The grants as the backend knows them. */
export async function presentAuthority() {
  const known = fresh;
  fresh = undefined;
  return known && known.token === AppStorage.get('userToken') ? known.answer : requestAuthority();
}

/** Asks the backend which of all resource keys the user is granted. */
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
 * Stores the user's grants. Whoever starts a session goes on without an answer: the main tabs ask again, and take what
 * they get. What another role was granted is forgotten all the same.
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
