import { randomUUID } from 'expo-crypto';
import { AppStorage, defaultCity } from '@/core/AppStorage';
import { BuriedPointDB, CREATE_BURIED_TABLE_SQL } from '@/core/BuriedPointDB';
import { refreshDeviceInfo } from '@/platform/deviceInfo';
import { actions } from '@/store/Actions';

/** Resolves once stored values can be read. */
export const storageLoaded = AppStorage.init();

/** What the app does as soon as it can read its storage. */
export async function startApp() {
  await storageLoaded;
  if (!AppStorage.get('cityData')) AppStorage.save('cityData', defaultCity);
  if (AppStorage.get('Agree')) ZVHMAppInit();
}

/**
 * Starts every service that needs the privacy consent. The steps don't wait for each other, and one that
 * fails leaves the others alone.
 */
export function ZVHMAppInit() {
  const steps = [() => actions.getSkin(), refreshDeviceInfo, initBuriedSqlite];
  for (const step of steps) step().catch(() => undefined);
}

/** Opens the tracking database of the user who is logged in at this moment. */
async function initBuriedSqlite() {
  AppStorage.save('BuriedPointGuid', randomUUID());
  await BuriedPointDB.initDB(AppStorage.get('id') ?? 0);
  await BuriedPointDB.createTable(CREATE_BURIED_TABLE_SQL);
}
