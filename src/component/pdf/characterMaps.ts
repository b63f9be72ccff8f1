import adobeGb from 'pdfjs-dist/cmaps/Adobe-GB1-UCS2.bcmap';
import gbkH from 'pdfjs-dist/cmaps/GBK-EUC-H.bcmap';
import gbkV from 'pdfjs-dist/cmaps/GBK-EUC-V.bcmap';
import gbk2kH from 'pdfjs-dist/cmaps/GBK2K-H.bcmap';
import gbkpH from 'pdfjs-dist/cmaps/GBKp-EUC-H.bcmap';
import uniUcs2H from 'pdfjs-dist/cmaps/UniGB-UCS2-H.bcmap';
import uniUcs2V from 'pdfjs-dist/cmaps/UniGB-UCS2-V.bcmap';
import uniUtf16H from 'pdfjs-dist/cmaps/UniGB-UTF16-H.bcmap';
import uniUtf16V from 'pdfjs-dist/cmaps/UniGB-UTF16-V.bcmap';

/** Standard character maps for Chinese text. PDFs refer to them by name without containing them. */
const addresses: Record<string, string> = {
  'Adobe-GB1-UCS2': adobeGb,
  'GBK-EUC-H': gbkH,
  'GBK-EUC-V': gbkV,
  'GBK2K-H': gbk2kH,
  'GBKp-EUC-H': gbkpH,
  'UniGB-UCS2-H': uniUcs2H,
  'UniGB-UCS2-V': uniUcs2V,
  'UniGB-UTF16-H': uniUtf16H,
  'UniGB-UTF16-V': uniUtf16V,
};

/** Loads a character map when a PDF needs it. */
export class CharacterMaps {
  async fetch({ name }: { name: string }) {
    const address = addresses[name];
    if (!address) throw new Error(`No character map ${name}`);
    return { cMapData: new Uint8Array(await read(address)), isCompressed: true };
  }
}

/** Uses `XMLHttpRequest`, because on phones the maps are local files, which `fetch` can't read. */
const read = (address: string) =>
  new Promise<ArrayBuffer>((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.responseType = 'arraybuffer';
    request.onload = () => resolve(request.response);
    request.onerror = () => reject(new Error(`No answer for ${address}`));
    request.open('GET', address);
    request.send();
  });
