/** The app's files: from the build folder, or with hot reload from the bundler. */
import { existsSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { connect } from 'node:net';
import { extname, join, normalize } from 'node:path';
import type { Duplex } from 'node:stream';
import { accepts, sendText } from './compression.ts';
import { withAccounts } from './demoPage.ts';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css',
  '.json': 'application/json',
  '.png': 'image/png',
  '.gif': 'image/gif',
  '.jpg': 'image/jpeg',
  '.svg': 'image/svg+xml',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.mp3': 'audio/mpeg',
  '.wav': 'audio/wav',
};

/** Headers that isolate the page. Without them, browsers refuse the shared memory of the app's database. */
export const isolation = {
  'Cross-Origin-Opener-Policy': 'same-origin',
  'Cross-Origin-Embedder-Policy': 'credentialless',
};

/** Endings of the compressed copies that the build adds for some files. */
const copies = [
  ['br', '.br'],
  ['gzip', '.gz'],
] as const;

/** Shown until the first build is complete. */
const building = `<!doctype html>
<html lang="zh">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<meta http-equiv="refresh" content="2">
<title>正在构建</title>
<body style="margin: 30vh 24px; font: 16px/1.6 sans-serif; text-align: center; color: #333">
应用正在构建，大约需要一分钟，完成后会自动打开。
</html>`;

export async function serveBuilt(response: ServerResponse, folder: string, path: string) {
  const file = normalize(path).replace(/^(\.\.[/\\])+/, '');
  const name = extname(file) ? file : 'index.html';
  const headers = {
    ...isolation,
    'Content-Type': types[extname(name)] ?? 'application/octet-stream',
    // Files with a hash in their name never change.
    'Cache-Control': /[.-][0-9a-f]{32}/.test(name) ? 'max-age=31536000, immutable' : 'no-cache',
  };
  if (extname(name) === '.html' && !existsSync(join(folder, '.built')))
    return sendText(response, headers, building);
  const source = join(folder, name);
  if (!existsSync(source)) return response.writeHead(404).end();
  if (extname(name) === '.html')
    return sendText(response, headers, withAccounts(await readFile(source, 'utf8')));
  const copy = copies.find(
    ([encoding, ending]) => accepts(response, encoding) && existsSync(source + ending),
  );
  const [encoding, ending] = copy ?? ['identity', ''];
  const content = await readFile(source + ending);
  response
    .writeHead(200, {
      ...headers,
      'Content-Encoding': encoding,
      'Content-Length': content.length,
      Vary: 'Accept-Encoding',
    })
    .end(content);
}

/** Forwards a request to the bundler, so that the app has the same origin as the endpoints. */
export async function serveBundled(request: IncomingMessage, response: ServerResponse, bundler: string) {
  const { method = 'GET', url = '/' } = request;
  const answer = await fetch(bundler + url, {
    method,
    ...(method !== 'GET' && method !== 'HEAD' && { body: request, duplex: 'half' }),
  } as RequestInit);
  const type = answer.headers.get('content-type') ?? 'application/octet-stream';
  response.statusCode = answer.status;
  const headers = { ...isolation, 'Content-Type': type, 'Cache-Control': 'no-cache' };
  if (type.startsWith('text/html')) return sendText(response, headers, withAccounts(await answer.text()));
  response.writeHead(answer.status, headers).end(Buffer.from(await answer.arrayBuffer()));
}

/** Forwards the WebSocket on which the bundler tells the browser about changed code. */
export function joinBundler({ url, rawHeaders }: IncomingMessage, socket: Duplex, bundler: string) {
  const { hostname, port } = new URL(bundler);
  const other = connect(Number(port), hostname, () => {
    const lines = rawHeaders.flatMap((name, i) => (i % 2 === 0 ? [`${name}: ${rawHeaders[i + 1]}`] : []));
    other.write([`GET ${url} HTTP/1.1`, ...lines, '', ''].join('\r\n'));
    socket.pipe(other).pipe(socket);
  });
  other.on('error', () => socket.destroy());
  socket.on('error', () => other.destroy());
}
