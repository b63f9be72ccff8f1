import { Toast } from '@/component/zvComponent/overlays/Toast';
import { saveDocument } from '@/core/saveDocument';
import type { EstateNotes } from '@/data/house/types';
import { actions } from '@/store/Actions';
import { appStore } from '@/store/appStore';

export const downloadKey = ({ newHouseId, id }: EstateNotes) => newHouseId || id || '';

const isRunning = (key: string) => appStore.getState().house.pdfDownLoadList.includes(key);

/**
 * Downloads the notes and opens them. The download continues after the page has closed; until it ends, the
 * same notes can't be downloaded again.
 */
export async function downloadNotes(notes: EstateNotes, fallbackName: string) {
  const key = downloadKey(notes);
  if (isRunning(key)) return Toast.show('下载中...');
  const { pdfDownLoadList } = appStore.getState().house;
  actions.upadteNewHousePdfDownLoadList([...pdfDownLoadList, key]);
  await saveDocument({ url: notes.noteUrl ?? '', name: notes.noteName || `${fallbackName}楼盘笔记.pdf` });
  const running = appStore.getState().house.pdfDownLoadList;
  actions.upadteNewHousePdfDownLoadList(running.filter((entry) => entry !== key));
}
