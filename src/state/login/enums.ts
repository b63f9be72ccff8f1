import { AppStorage } from '@/core/AppStorage';
import { isEmptyObject } from '@/utils/format';
import { AccountApi } from './AccountApi';

/** Stores the names of the backend's codes. */
export async function refreshEnums() {
  const enums = await AccountApi.getEnumsInfo();
  if (!isEmptyObject(enums)) AppStorage.save('enumsJson', enums);
}
