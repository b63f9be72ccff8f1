import type { Transfer } from '@/platform/files';
import { Device } from '@/utils/Device';
import { AppStorage } from './AppStorage';
import { duringSession } from './duringSession';
import { SessionOver } from './failures';
import { expireSession, SESSION_INVALID } from './httpRequest';
import { fileClient, ImageSaveHelper } from './ImageSaveHelper';
import { notices } from './notices';

/** The folder of the app's documents among the phone's downloads. */
const FOLDER = 'DAdu';

/** The toast can be read before the document covers it. */
const PREVIEW_DELAY_MS = 350;

/** Saves a document among the phone's files, shows it, and tells the user how it went. */
export async function saveDocument(request: Omit<Transfer, 'folder' | 'signal'>) {
  const token = AppStorage.get('userToken');
  try {
    const path = await duringSession((signal) => download({ ...request, signal }));
    notices.toast.success('导出成功');
    setTimeout(
      () => fileClient.preview(path, ImageSaveHelper.getFileMime(request.name)).catch(() => undefined),
      PREVIEW_DELAY_MS,
    );
  } catch (error) {
    if (error instanceof SessionOver) return;
    const { code, errorMsg } = error as { code?: number; errorMsg?: string };
    if (code === SESSION_INVALID) expireSession(token, errorMsg || '导出失败');
    else if (errorMsg) notices.toast.show(errorMsg);
    else notices.toast.fail('导出失败');
  }
}

async function download(request: Omit<Transfer, 'folder'>) {
  const folder = Device.isiOS ? fileClient.documentFolder : await ImageSaveHelper.getDownloadFilePath(FOLDER);
  return fileClient.download({ ...request, folder });
}
