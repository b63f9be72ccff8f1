import { uuid } from 'expo';
import { AppStorage } from '@/core/AppStorage';
import { BuriedPointDB, CREATE_BURIED_TABLE_SQL } from '@/core/BuriedPointDB';
import { config } from '@/core/config';
import { notices } from '@/core/notices';
import { chatShare } from '@/platform/chatShare';
import { refreshDeviceInfo } from '@/platform/deviceInfo';
import { pickerSession } from '@/platform/pickerSession';
import { startActions } from '@/store/startActions';
import { checkUpdate } from './appUpdate';
import { reportExceptions } from './exceptionReport';
import { receiveNotifications } from './openedNotifications';

/** Starts the services that need the privacy consent. If one fails, the others still start. */
export function startServices() {
  const steps = [
    showLostForm,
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

/** Tells the user that a form was lost: the phone closed the app while they took a photo or chose a file. */
function showLostForm() {
  if (!pickerSession.isSet()) return;
  pickerSession.clear();
  notices.dialog.show({
    content: '拍照或选择照片、文件时，手机关闭了应用。尚未提交的内容没有保存，请重新填写',
  });
}

/** Opens the logged-in user's tracking database, or a shared one if nobody is logged in. */
async function initBuriedSqlite() {
  AppStorage.save('BuriedPointGuid', uuid.v4());
  await BuriedPointDB.initDB(AppStorage.get('id') ?? 0);
  await BuriedPointDB.createTable(CREATE_BURIED_TABLE_SQL);
}
