import { Toast } from '@/component/zvComponent/layers/Toast';
import { messageOf } from '@/core/failures';
import { fileClient, ImageSaveHelper } from '@/core/ImageSaveHelper';
import type { EstateNotes } from '@/state/house/types';
import { actions } from '@/store/Actions';
import { appStore } from '@/store/appStore';
import { Device } from '@/utils/Device';

/** The folder of the app's documents among the phone's downloads. */
const FOLDER = 'DAdu';

/** The toast can be read before the document covers it. */
const PREVIEW_DELAY_MS = 350;

/** Under this key a running download is known. */
export const downloadKey = ({ newHouseId, id }: EstateNotes) => newHouseId || id || '';

const isRunning = (key: string) => appStore.getState().house.pdfDownLoadList.includes(key);

/**
 * Saves the document among the phone's files. It goes on when its page closes, and until the file is there no
 * second download of the same notes begins.
 */
export async function downloadNotes(notes: EstateNotes, fallbackName: string) {
  const key = downloadKey(notes);
  if (isRunning(key)) return Toast.show('下载中...');
  const name = notes.noteName || `${fallbackName}楼盘笔记.pdf`;
  const { pdfDownLoadList } = appStore.getState().house;
  actions.upadteNewHousePdfDownLoadList([...pdfDownLoadList, key]);
  try {
    const folder = Device.isiOS
      ? fileClient.documentFolder
      : await ImageSaveHelper.getDownloadFilePath(FOLDER);
    const path = await fileClient.download({ url: notes.noteUrl ?? '', folder, name });
    Toast.success('导出成功');
    setTimeout(
      () => fileClient.preview(path, ImageSaveHelper.getFileMime(name)).catch(() => undefined),
      PREVIEW_DELAY_MS,
    );
  } catch (error) {
    const message = messageOf(error);
    if (message) Toast.show(message);
    else Toast.fail('导出失败');
  } finally {
    const running = appStore.getState().house.pdfDownLoadList;
    actions.upadteNewHousePdfDownLoadList(running.filter((entry) => entry !== key));
  }
}
