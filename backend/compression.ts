import type { OutgoingHttpHeaders, ServerResponse } from 'node:http';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';

const compress = promisify(gzip);

/** A shorter text fits into one packet as it is. */
const MIN_LENGTH = 1000;

export const accepts = ({ req }: ServerResponse, encoding: string) =>
  new RegExp(`\\b${encoding}\\b`).test(String(req.headers['accept-encoding']));

/** Answers with a text that is made for this answer. */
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
