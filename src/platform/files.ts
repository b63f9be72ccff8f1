import { File, Paths } from 'expo-file-system';
import { logPlatformCall } from './calls';
import { type FileRequest, fetchFile } from './fetchFile';
import { openDocument } from './openDocument';

export interface Transfer extends FileRequest {
  /** The file's name. Untrusted: it may contain a path. */
  name: string;
}

/** Keeps the file inside its folder. */
const safeName = (name: string) => name.replace(/[\\/:]/g, '_').replace(/^\.*$/, 'download');

/** Phones recognise files by their extension, which some names lack. */
function withExtension(name: string, type: string) {
  const [, extension] = type.match(/^(?:image|application)\/(\w+)$/) ?? [];
  return extension && !/\.\w+$/.test(name) ? `${name}.${extension}` : name;
}

export const files = {
  /** Downloads a file to the cache, which logout clears. Resolves with the file's local address. */
  async download({ url, name, ...request }: Transfer) {
    logPlatformCall('files', 'download', url, name);
    const { bytes, type } = await fetchFile({ url, ...request });
    const file = new File(Paths.cache, withExtension(safeName(name), type));
    file.create({ overwrite: true });
    file.write(bytes);
    return file.uri;
  },

  async delete(path: string) {
    new File(path).delete();
  },

  /** Opens a downloaded document, which the user can then save or share. */
  async preview(path: string, mimeType?: string) {
    logPlatformCall('files', 'preview', path);
    await openDocument(path, mimeType || undefined);
  },
};

export type FileClient = typeof files;

/** Prepares a local file as a part of a multipart form. */
export async function formFile(uri: string, name: string, type: string): Promise<Blob> {
  // React Native's `FormData` reads the file itself, piece by piece.
  return { uri, name, type } as Partial<Blob> as Blob;
}
