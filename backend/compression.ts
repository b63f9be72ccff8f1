import type { OutgoingHttpHeaders, ServerResponse } from 'node:http';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';

const compress = promisify(gzip);

/** In characters. Shorter texts aren't worth compressing. */
const MIN_LENGTH = 1000;

export const accepts = ({ req }: ServerResponse, encoding: string) =>
  new RegExp(`\\b${encoding}\\b`).test(String(req.headers['accept-encoding']));

/** Sends a text, compressed if it is long enough and the client accepts gzip. */
export async function sendText(response: ServerResponse, headers: OutgoingHttpHeaders, text: string) {
  const isCompressed = text.length >= MIN_LENGTH && accepts(response, 'gzip');
  const content = isCompressed ? await compress(text) : text;
  response
    .writeHead(response.statusCode, {
      ...headers,
      Vary: 'Accept-Encoding',
      ...(isCompressed && { 'Content-Encoding': 'gzip' }),
    })
    .end(content);
}
