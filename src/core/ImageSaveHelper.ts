import { saveToAlbum } from '@/platform/album';
import { type FileClient, files } from '@/platform/files';
import { Device } from '@/utils/Device';

/** Downloads and opens files. Until the privacy consent is given, it has no methods. */
export let fileClient = {} as FileClient;

export function loadFileClient() {
  fileClient = files;
}

const mimeTypes: [type: string, extensions: string[]][] = [
  ['image/jpeg', ['jpeg', 'jpe', 'jpg']],
  ['image/png', ['png']],
  ['application/vnd.ms-excel', ['xla', 'xlc', 'xlm', 'xls', 'xlt', 'xlw']],
  ['application/vnd.ms-powerpoint', ['ppt', 'pps', 'ppa']],
  ['application/vnd.openxmlformats-officedocument.presentationml.presentation', ['pptx']],
  ['application/msword', ['doc', 'dot']],
  ['application/vnd.openxmlformats-officedocument.wordprocessingml.document', ['docx']],
  ['application/vnd.openxmlformats-officedocument.wordprocessingml.template', ['dotx']],
];

export const ImageSaveHelper = {
  /** Saves a remote picture to the photo album. */
  async save(url: string, signal?: AbortSignal) {
    if (!Device.isAndroid) return saveToAlbum(url, signal);
    const copy = await ImageSaveHelper.androidDownloadAction(url, signal);
    try {
      return await saveToAlbum(copy);
    } finally {
      fileClient.delete(copy).catch(() => undefined);
    }
  },

  /** Downloads a temporary copy for the photo album. */
  androidDownloadAction: (url: string, signal?: AbortSignal) =>
    fileClient.download({ url, signal, name: ImageSaveHelper.getFileName(url) }),

  getFileName: (url: string) => url.split('?')[0]?.split('/').at(-1) ?? '',

  /** Returns the MIME type for a name's extension; '' if unknown. */
  getFileMime(name: string) {
    const extension = name.split('.').at(-1) ?? '';
    return mimeTypes.find(([, extensions]) => extensions.includes(extension))?.[0] ?? '';
  },
};
