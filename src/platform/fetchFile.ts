import { startIdleTimeout } from './idleTimeout';

export interface FileRequest {
  url: string;
  method?: string;
  headers?: Record<string, string>;
  body?: string;
  signal?: AbortSignal;
}

/**
 * Downloads a file, bypassing the cache. A web page, such as a maintenance notice, means failure. So does a JSON
 * response: its fields, which say why, are copied to the thrown error.
 */
export async function fetchFile(
  { url, signal, ...request }: FileRequest,
  onProgress?: (part: number) => void,
) {
  const timeout = startIdleTimeout(signal);
  try {
    const response = await fetch(url, { ...request, cache: 'no-store', signal: timeout.signal });
    if (!response.ok) throw new Error(`HTTP ${response.status}`);
    const type = response.headers.get('content-type')?.split(';')[0] ?? '';
    if (type.includes('html')) throw new Error('No file');
    if (type.includes('json')) throw Object.assign(new Error('No file'), await response.json());
    const bytes = await read(response, (part) => {
      timeout.renew();
      onProgress?.(part);
    });
    return { bytes, type };
  } finally {
    timeout.end();
  }
}

/** After each piece, calls `onPiece` with the received fraction, from 0 to 1; 0 if the length is unknown. */
async function read({ headers, body }: Response, onPiece: (part: number) => void) {
  const total = Number(headers.get('content-length'));
  const reader = body?.getReader();
  const pieces: Uint8Array[] = [];
  let length = 0;
  while (reader) {
    const { done, value } = await reader.read();
    if (done) break;
    pieces.push(value);
    length += value.length;
    onPiece(total > 0 ? Math.min(1, length / total) : 0);
  }
  const bytes = new Uint8Array(length);
  let end = 0;
  for (const piece of pieces) {
    bytes.set(piece, end);
    end += piece.length;
  }
  return bytes;
}
