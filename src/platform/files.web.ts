/*
 * Saves files through the browser's downloads and loads local ones for forms. A download resolves
 * with an object URL, which then stands for the file wherever a path is expected.
 */
import { logPlatformCall } from './calls';
import { fetchFile } from './fetchFile';
import type { FileClient, Transfer } from './files';

export type { FileClient, Transfer };

/** Downloads `content` in the browser. Returns its object URL. */
export function offerDownload(content: Blob, name: string) {
  const address = URL.createObjectURL(content);
  const link = document.createElement('a');
  link.href = address;
  link.download = name;
  link.click();
  return address;
}

/** Browsers save files only to their downloads, where the user opens them. */
export const files: FileClient = {
  async download({ url, name, ...request }: Transfer) {
    logPlatformCall('files', 'download', url, name);
    const { bytes, type } = await fetchFile({ url, ...request });
    return offerDownload(new Blob([bytes], { type }), name);
  },

  // Frees the content held for the object URL from `download`; the user's saved copy stays.
  delete: async (path) => URL.revokeObjectURL(path),

  async preview(path) {
    logPlatformCall('files', 'preview', path);
  },
};

export async function formFile(uri: string, name: string, type: string): Promise<Blob> {
  const content = await (await fetch(uri)).blob();
  // The loaded content's own type wins; `type` counts only if that is empty.
  return new File([content], name, { type: content.type || type });
}
