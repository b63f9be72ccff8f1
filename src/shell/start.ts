import { randomUUID } from 'expo-crypto';
import { AppStorage, defaultCity } from '@/core/AppStorage';
import { BuriedPointDB, CREATE_BURIED_TABLE_SQL } from '@/core/BuriedPointDB';
import { config } from '@/core/config';
import { chatShare } from '@/platform/chatShare';
import { refreshDeviceInfo } from '@/platform/deviceInfo';
import { startActions } from '@/store/startActions';
import { checkUpdate } from './appUpdate';
import { reportExceptions } from './exceptionReport';
import { receiveNotifications } from './openedNotifications';
import { registerPhone } from './pushRegistration';
import { reportSound } from './reportSound';

/** Resolves once stored values can be read. */
export const storageLoaded = AppStorage.init();

/** What the app does as soon as it can read its storage. */
export async function startApp() {
  await storageLoaded;
  if (!AppStorage.get('cityData')) AppStorage.save('cityData', defaultCity);
  if (!AppStorage.get('Agree')) return;
  ZVHMAppInit();
  if (!AppStorage.get('userToken')) return;
  registerPhone();
  reportSound.start();
}

/**
 * Starts every service that needs the privacy consent. The steps don't wait for each other, and one that
 * fails leaves the others alone.
 */
export function ZVHMAppInit() {
  const steps = [
    () => startActions.getSkin(),
    refreshDeviceInfo,
    () => chatShare.register(config.WECHAT_APP_ID, config.WECHAT_UNIVERSAL_LINK),
    loadFiles,
    receiveNotifications,
    reportExceptions,
    checkUpdate,
    initBuriedSqlite,
  ];
  for (const step of steps) run(step).catch(() => undefined);
}

const run = async (step: () => unknown) => step();

const loadFiles = async () => (await import('@/core/ImageSaveHelper')).loadFileClient();

/** Opens the tracking database of the user who is logged in at this moment. */
async function initBuriedSqlite() {
  AppStorage.save('BuriedPointGuid', randomUUID());
  await BuriedPointDB.initDB(AppStorage.get('id') ?? 0);
  await BuriedPointDB.createTable(CREATE_BURIED_TABLE_SQL);
}

/** Stops what runs for the user. The request that unbinds the phone still carries the session's token. */
export function stopSession() {
  reportSound.stop();
  if (AppStorage.get('userToken')) startActions.unRegisterPushNotification();
}
