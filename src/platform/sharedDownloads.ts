import { Directory } from 'expo-file-system';
import { fetchFile } from './fetchFile';
import type { Transfer } from './files';
import { callNative } from './nativeModule';

/** Stands for the download folder that the phone shows its user. No path leads there. */
export const SHARED_DOWNLOADS = 'downloads:';

export const isShared = (folder: string) => folder.startsWith(SHARED_DOWNLOADS);

/**
 * Saves a file where the user finds it: by the system's download manager, which only knows plain requests,
 * or else in a folder that the user chooses.
 */
export async function downloadForUser({ url, folder, name, ...request }: Transfer) {
  if (!request.method || request.method === 'GET') {
    const subfolder = folder.slice(SHARED_DOWNLOADS.length).replace(/^\/|\/$/g, '');
    const { headers } = request;
    const path = await callNative('DownloadManagerModule', 'download', { url, subfolder, name, headers });
    if (typeof path === 'string') return path;
  }
  const chosen = await chooseFolder();
  const { bytes, type } = await fetchFile({ url, ...request });
  const file = chosen.createFile(name, type || null);
  file.write(bytes);
  return file.uri;
}

async function chooseFolder() {
  try {
    return await Directory.pickDirectoryAsync();
  } catch {
    throw Object.assign(new Error('No folder was chosen'), { errorMsg: '未选择保存位置' });
  }
}
