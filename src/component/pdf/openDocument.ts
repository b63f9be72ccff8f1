import 'pdfjs-dist/legacy/build/pdf.worker.min.mjs';
import { getDocument } from 'pdfjs-dist/legacy/build/pdf.mjs';
import { CharacterMaps } from './characterMaps';

/** Reads a whole answer and tells which part of it has come so far. */
async function read(response: Response, onProgress: (part: number) => void) {
  const total = Number(response.headers.get('Content-Length'));
  const reader = response.body?.getReader();
  const chunks: Uint8Array<ArrayBuffer>[] = [];
  let length = 0;
  while (reader) {
    const { done, value } = await reader.read();
    if (done) break;
    chunks.push(value);
    length += value.length;
    if (total > 0) onProgress(Math.min(1, length / total));
  }
  return new Blob(chunks).arrayBuffer();
}

/** Fetches a document anew, whatever the browser has stored of it. */
export async function openDocument(url: string, signal: AbortSignal, onProgress: (part: number) => void) {
  const response = await fetch(url, { cache: 'no-store', signal });
  if (!response.ok) throw new Error(`HTTP ${response.status}`);
  const data = await read(response, onProgress);
  return getDocument({ data, CMapReaderFactory: CharacterMaps, isEvalSupported: false }).promise;
}
