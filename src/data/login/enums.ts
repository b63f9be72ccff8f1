import { AppStorage } from '@/core/AppStorage';
import { sessionKey } from '@/core/session';
import { AccountApi } from './AccountApi';

/** The last request for the enumerations, with its session. */
let last: { session: string; loading: Promise<void> } | undefined;

const forget = () => {
  last = undefined;
};

async function loadEnums() {
  const enums = await AccountApi.getEnumsInfo();
  if (enums && Object.keys(enums).length > 0) AppStorage.save('enumsJson', enums);
  else forget();
}

/** Loads and stores the enumerations once per session, though the login and the main tabs both call this. */
export function refreshEnums() {
  const session = sessionKey();
  if (last && last.session === session) return last.loading;
  const loading = loadEnums();
  last = { session, loading };
  loading.catch(forget);
  return loading;
}
