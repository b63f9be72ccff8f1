import { AppStorage } from '@/core/AppStorage';
import { AccountApi } from './AccountApi';

/** Stores the names of the backend's codes. */
export async function refreshEnums() {
  const enums = await AccountApi.getEnumsInfo();
  if (enums && Object.keys(enums).length > 0) AppStorage.save('enumsJson', enums);
}
