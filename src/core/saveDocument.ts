import type { Transfer } from '@/platform/files';
import { Device } from '@/utils/Device';
import { AppStorage } from './AppStorage';
import { duringSession } from './duringSession';
import { SessionOver } from './failures';
import { SESSION_INVALID } from './httpRequest';
import { fileClient, ImageSaveHelper } from './ImageSaveHelper';
import { NavigationService } from './NavigationService';
import { notices } from './notices';

/** The folder of the app's documents among the phone's downloads. */
const FOLDER = 'DAdu';

/** The toast can be read before the document covers it, or the login page. */
const PREVIEW_DELAY_MS = 350;
const SESSION_DELAY_MS = 1000;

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
    if (errorMsg) notices.toast.show(errorMsg);
    else notices.toast.fail('导出失败');
    if (code !== SESSION_INVALID) return;
    setTimeout(() => {
      if (AppStorage.get('userToken') === token) NavigationService.resetToLoginPage();
    }, SESSION_DELAY_MS);
  }
}

async function download(request: Omit<Transfer, 'folder'>) {
  const folder = Device.isiOS ? fileClient.documentFolder : await ImageSaveHelper.getDownloadFilePath(FOLDER);
  return fileClient.download({ ...request, folder });
}
