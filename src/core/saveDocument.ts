import { Toast } from '@/component/zvComponent/layers/Toast';
import type { Transfer } from '@/platform/files';
import { Device } from '@/utils/Device';
import { fileClient, ImageSaveHelper } from './ImageSaveHelper';

/** The folder of the app's documents among the phone's downloads. */
const FOLDER = 'DAdu';

/** The toast can be read before the document covers it. */
const PREVIEW_DELAY_MS = 350;

/** Saves a document among the phone's files, shows it, and tells the user how it went. */
export async function saveDocument(request: Omit<Transfer, 'folder'>) {
  try {
    const folder = Device.isiOS
      ? fileClient.documentFolder
      : await ImageSaveHelper.getDownloadFilePath(FOLDER);
    const path = await fileClient.download({ ...request, folder });
    Toast.success('导出成功');
    setTimeout(
      () => fileClient.preview(path, ImageSaveHelper.getFileMime(request.name)).catch(() => undefined),
      PREVIEW_DELAY_MS,
    );
  } catch (error) {
    const { errorMsg } = error as { errorMsg?: string };
    if (errorMsg) Toast.show(errorMsg);
    else Toast.fail('导出失败');
  }
}
