import { Directory, File, Paths } from 'expo-file-system';
import { remember } from './calls';
import { type FileRequest, fetchFile } from './fetchFile';
import { downloadForUser, isShared, SHARED_DOWNLOADS } from './sharedDownloads';

export interface Transfer extends FileRequest {
  /** The folder that takes the file. */
  folder: string;
  /** The file's name there. It may come from outside. */
  name: string;
}

const withoutSlash = ({ uri }: Directory) => uri.replace(/\/$/, '');

/** No name leaves its folder. */
const safeName = (name: string) => name.replace(/[\\/:]/g, '_').replace(/^\.*$/, 'download');

/** Transfers between the network and the phone's files. */
export const files = {
  downloadFolder: SHARED_DOWNLOADS,
  documentFolder: withoutSlash(Paths.document),
  /** For copies that the app soon deletes. */
  cacheFolder: withoutSlash(Paths.cache),

  isDirectory: async (path: string) => isShared(path) || new Directory(path).exists,
  makeDirectory: async (path: string) =>
    new Directory(path).create({ intermediates: true, idempotent: true }),

  /** Writes the answer of a request into a file. Resolves with the file's path. */
  async download({ url, folder, name, ...request }: Transfer) {
    remember('files', 'download', url, name);
    if (isShared(folder)) return downloadForUser({ url, folder, name: safeName(name), ...request });
    const { bytes } = await fetchFile({ url, ...request });
    const file = new File(folder, safeName(name));
    file.create({ overwrite: true });
    file.write(bytes);
    return file.uri;
  },

  async delete(path: string) {
    new File(path).delete();
  },

  /** Shows a downloaded document in the phone's viewer. */
  async preview(path: string, mimeType?: string) {
    remember('files', 'preview', path);
    await File.preview(new File(path), { mimeType: mimeType || undefined });
  },
};

export type FileClient = typeof files;

/** A local file as the part of a multipart form. */
export async function formFile(uri: string, name: string, type: string): Promise<Blob> {
  // The phone's form reads the file itself, piece by piece.
  return { uri, name, type } as Partial<Blob> as Blob;
}
