import { AppStorage } from '@/core/AppStorage';
import { AccountApi } from './AccountApi';

/** The last request for the enumerations, with the token of its session. */
let last: { token: string | null; loading: Promise<void> } | undefined;

async function loadEnums() {
  const enums = await AccountApi.getEnumsInfo();
  if (enums && Object.keys(enums).length > 0) AppStorage.save('enumsJson', enums);
}

/** Loads and stores the enumerations once per session, though the login and the main tabs both call this. */
export function refreshEnums() {
  const token = AppStorage.get('userToken');
  if (last && last.token === token) return last.loading;
  const loading = loadEnums();
  last = { token, loading };
  loading.catch(() => {
    if (last?.loading === loading) last = undefined;
  });
  return loading;
}
