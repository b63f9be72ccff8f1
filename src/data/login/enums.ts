import { AppStorage } from '@/core/AppStorage';
import { listen } from '@/core/events';
import { AccountApi } from './AccountApi';

/** The last request for the enumerations, with the token of its session. */
let last: { token: string | null; loading: Promise<void> } | undefined;

const forget = () => {
  last = undefined;
};

// The next session may get the same token.
listen('sessionEnd', forget);

async function loadEnums() {
  const enums = await AccountApi.getEnumsInfo();
  if (enums && Object.keys(enums).length > 0) AppStorage.save('enumsJson', enums);
  else forget();
}

/** Loads and stores the enumerations once per session, though the login and the main tabs both call this. */
export function refreshEnums() {
  const token = AppStorage.get('userToken');
  if (last && last.token === token) return last.loading;
  const loading = loadEnums();
  last = { token, loading };
  loading.catch(forget);
  return loading;
}
