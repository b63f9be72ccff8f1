import { File, Paths } from 'expo-file-system';
import { logPlatformCall } from './calls';
import { type FileRequest, fetchFile } from './fetchFile';
import { openDocument } from './openDocument';

export interface Transfer extends FileRequest {
  /** The file's name. It may come from outside. */
  name: string;
}

/** No name leaves its folder. */
const safeName = (name: string) => name.replace(/[\\/:]/g, '_').replace(/^\.*$/, 'download');

/** Phones tell by the extension what a file is, and some addresses have none. */
function withExtension(name: string, type: string) {
  const [, extension] = type.match(/^(?:image|application)\/(\w+)$/) ?? [];
  return extension && !/\.\w+$/.test(name) ? `${name}.${extension}` : name;
}

/** Transfers between the network and the phone's files. */
export const files = {
  /** Writes the answer of a request into a file that goes with the session. Resolves with its address. */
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

  /** Lets the user look at a downloaded document, keep it or send it. */
  async preview(path: string, mimeType?: string) {
    logPlatformCall('files', 'preview', path);
    await openDocument(path, mimeType || undefined);
  },
};

export type FileClient = typeof files;

/** A local file as the part of a multipart form. */
export async function formFile(uri: string, name: string, type: string): Promise<Blob> {
  // The phone's form reads the file itself, piece by piece.
  return { uri, name, type } as Partial<Blob> as Blob;
}
