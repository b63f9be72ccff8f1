import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { writtenDifferently } from './alternativeResponses.ts';
import { drawCode } from './codes.ts';
import { sendText } from './compression.ts';
import { type Answer, ApiError, type Call, type EndpointTable, FileAnswer } from './endpoint.ts';
import { services } from './endpoints/index.ts';
import { takeOfficeStep } from './office.ts';
import { draw } from './pictures.ts';
import { createRecords } from './records.ts';
import { joinBundler, serveBuilt, serveBundled } from './webApp.ts';
import { pages as webPages } from './webPages.ts';

const SESSION_INVALID = -401;

interface Reply {
  code: number;
  data: unknown;
  message?: string;
}

type Form = (code: number, data: unknown, message?: string) => object;

const businessForm: Form = (code, data, errorMsg) => ({ code, data, errorMsg });

/** Response formats by service. Services that aren't listed use `businessForm`. */
const forms: Record<string, Form> = {
  '/gateway': (code, data, message) => ({ Success: code === 0, Data: data, Msg: message }),
  '/robot': (code, _data, message = 'ok') => ({ errcode: code, errmsg: message }),
};

/** Changes the responses to a path's requests. */
export interface Interception {
  /** Number of requests affected; 1 by default. `Infinity`: all, until the interception is removed. */
  times?: number;
  /** Returns whether the request with this body is affected. By default, all requests to the path are. */
  // biome-ignore lint/suspicious/noExplicitAny: bodies differ by endpoint
  when?: (body: any) => boolean;
  /** Delays the response, in milliseconds. */
  delay?: number;
  /** Responds with this result code and the `message`, if any. */
  code?: number;
  message?: string;
  /** Responds with this HTTP status and no body. */
  status?: number;
  /** Responds with this payload. */
  data?: unknown;
  /** Holds the request until the interception is removed. */
  isHeld?: boolean;
  /** Processes the request, but breaks the connection during the response. */
  isLost?: boolean;
  /**
   * Processes the request, but breaks the connection before the response: browsers then resend the request.
   */
  isCut?: boolean;
}

interface InterceptedPath {
  path: string;
  left: number;
  interception: Interception;
  lifted: PromiseWithResolvers<void>;
  answered: PromiseWithResolvers<void>;
}

interface BackendOptions {
  port?: number;
  /** The folder of the built browser version. */
  pages?: string;
  /** URL of a running bundler. If set, the browser version comes from there, not from the folder `pages`. */
  bundler?: string;
  /** Accepts requests from other devices in the network. */
  isShared?: boolean;
  /** Delay of the endpoints' responses, in milliseconds. */
  lag?: number;
  /** Maximum rows per page, whatever `size` is requested. */
  maxRows?: number;
  /** Responds as another backend might: `null` for an empty list, the same token after each login. */
  hasAlternativeResponses?: boolean;
}

export async function startBackend({
  port = 0,
  pages = 'dist/web',
  bundler,
  isShared = false,
  lag = 0,
  maxRows = Number.POSITIVE_INFINITY,
  hasAlternativeResponses = false,
}: BackendOptions = {}) {
  const records = createRecords();
  records.reusesTokens = hasAlternativeResponses;
  const issuedEntries = new Set<string>();
  const withinMaxRows = (sent: Call['body']) => (sent?.size > maxRows ? { ...sent, size: maxRows } : sent);
  /** Newest first. */
  let interceptions: InterceptedPath[] = [];
  /** Every request to an endpoint, newest last. */
  const calls: { path: string; method: string; headers: IncomingMessage['headers']; body: unknown }[] = [];

  /** Responses by idempotency key. A resent request is not processed again. */
  const answered = new Map<string, Promise<Reply>>();

  function intercept(path: string, interception: Interception) {
    const entry: InterceptedPath = {
      path,
      left: interception.times ?? 1,
      interception,
      lifted: Promise.withResolvers(),
      answered: Promise.withResolvers(),
    };
    interceptions = [entry, ...interceptions];
    return async () => {
      entry.lifted.resolve();
      if (interception.isHeld) await entry.answered.promise;
      interceptions = interceptions.filter((other) => other !== entry);
    };
  }

  function takeInterception(path: string, body: unknown) {
    const entry = interceptions.find(
      ({ path: disturbed, left, interception: { when } }) =>
        disturbed === path && left > 0 && (!when || when(body)),
    );
    if (entry) entry.left -= 1;
    return entry;
  }

  async function serveCall(request: IncomingMessage, response: ServerResponse, prefix: string, url: URL) {
    const path = url.pathname.slice(prefix.length);
    const method = request.method ?? 'GET';
    const body = await bodyOf(request);
    calls.push({ path, method, headers: request.headers, body });

    const disturbed = takeInterception(path, body);
    const interception = disturbed?.interception;
    if (interception) {
      if (interception.isHeld) {
        response.once('close', disturbed.answered.resolve);
        await disturbed.lifted.promise;
      }
    }
    const delay = interception ? interception.delay : lag;
    if (delay) await new Promise((resolve) => setTimeout(resolve, delay));
    if (interception?.status) return response.writeHead(interception.status).end();

    const form = forms[prefix] ?? businessForm;
    const reply = ({ code, data, message }: Reply) => {
      if (interception?.isCut) return response.destroy();
      if (interception?.isLost) {
        response.writeHead(200, { 'Content-Length': 99 }).write('{');
        return setTimeout(() => response.destroy(), 50);
      }
      return sendText(
        response,
        { 'Content-Type': 'application/json' },
        JSON.stringify(form(code, data, message), withOrigin(url.origin)),
      );
    };
    if (interception?.code)
      return reply({ code: interception.code, data: null, message: interception.message });
    if (interception && 'data' in interception) return reply({ code: 0, data: interception.data });

    const key = request.headers['idempotency-key']?.toString();
    const coming = (key && answered.get(key)) || answerTo(`${method} ${path}`, prefix, request, body, url);
    if (key) answered.set(key, coming);
    const answer = await coming;
    const { data } = answer;
    if (data instanceof FileAnswer) response.writeHead(200, { 'Content-Type': data.type }).end(data.bytes);
    else await reply(answer);
  }

  async function answerTo(
    name: string,
    prefix: string,
    { headers }: IncomingMessage,
    body: unknown,
    url: URL,
  ): Promise<Reply> {
    try {
      const found = findEndpoint(services[prefix] ?? {}, name);
      if (!found) throw new ApiError('not found', 404);
      const token = headers.authorization?.replace(/^Bearer /, '') ?? '';
      const account = records.sessions.get(token);
      if (!account && !found.isOpen) throw new ApiError('登录已过期，请重新登录', SESSION_INVALID);
      records.sessions.delete(records.formerTokens.get(token) ?? '');
      const answer = hasAlternativeResponses
        ? writtenDifferently(url.pathname.slice(prefix.length), found.answer, issuedEntries)
        : found.answer;
      const data = await answer({
        records,
        account: account as NonNullable<typeof account>,
        token,
        body: withinMaxRows(body),
        query: withinMaxRows(Object.fromEntries(url.searchParams)),
        headers,
        origin: url.origin,
      });
      return { code: 0, data };
    } catch (error) {
      if (error instanceof ApiError) return { code: error.code, data: null, message: error.message };
      console.error(name, error);
      return { code: -1, data: null, message: '服务器开小差了，请稍后再试' };
    }
  }

  function serveText(response: ServerResponse, type: string, text: string, cache = 'max-age=3600') {
    const headers = {
      'Content-Type': type,
      'Cache-Control': cache,
      // Cross-origin isolated pages show pictures and frames only with these headers.
      'Cross-Origin-Resource-Policy': 'cross-origin',
      'Cross-Origin-Embedder-Policy': 'credentialless',
    };
    return sendText(response, headers, text);
  }

  function serveFile(response: ServerResponse, id: string) {
    const file = records.files.get(id);
    if (!file) return response.writeHead(404).end();
    response
      .writeHead(200, { 'Content-Type': file.type, 'Content-Length': file.bytes.length })
      .end(file.bytes);
  }

  async function serveCode(response: ServerResponse, code: Promise<Buffer>) {
    response.writeHead(200, { 'Content-Type': 'image/png' }).end(await code);
  }

  async function serve(request: IncomingMessage, response: ServerResponse) {
    const url = new URL(request.url ?? '/', `http://${request.headers.host}`);
    response.setHeader('Access-Control-Allow-Origin', '*');
    response.setHeader('Access-Control-Allow-Headers', '*, Authorization');
    response.setHeader('Access-Control-Allow-Methods', '*');
    if (request.method === 'OPTIONS') return response.writeHead(204).end();
    const file = /^\/img\/files\/([\w-]+)$/.exec(url.pathname);
    if (file?.[1]) return serveFile(response, file[1]);
    const picture = draw(url.pathname);
    if (picture) return serveText(response, 'image/svg+xml', picture);
    const code = drawCode(records, url.pathname);
    if (code) return serveCode(response, code);
    if (request.method === 'POST' && url.pathname === '/office') {
      let refusal = '';
      try {
        takeOfficeStep(records, url.searchParams.get('id'), url.searchParams.get('name'));
      } catch (error) {
        if (!(error instanceof ApiError)) throw error;
        refusal = error.message;
      }
      return response.writeHead(303, { Location: `/office?${new URLSearchParams({ refusal })}` }).end();
    }
    const webPage = webPages[url.pathname];
    if (webPage)
      return serveText(response, 'text/html; charset=utf-8', webPage(url.searchParams, records), 'no-cache');
    const prefix = Object.keys(services).find((service) => url.pathname.startsWith(`${service}/`));
    if (prefix) return serveCall(request, response, prefix, url);
    if (bundler) return serveBundled(request, response, bundler);
    return serveBuilt(response, pages, decodeURIComponent(url.pathname));
  }

  const server = createServer((request, response) => {
    serve(request, response).catch(() => {
      // Serving has failed, for example because the URL is invalid.
      if (response.headersSent) response.destroy();
      else response.writeHead(400).end();
    });
  });
  if (bundler) server.on('upgrade', (request, socket) => joinBundler(request, socket, bundler));
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, isShared ? undefined : '127.0.0.1', resolve);
  });

  return {
    url: `http://localhost:${(server.address() as AddressInfo).port}`,
    records,
    calls,
    /**
     * Intercepts the next requests to a path. The returned function removes the interception and, with
     * `isHeld`, waits until the held request was answered.
     */
    intercept,
    close() {
      server.closeAllConnections();
      return new Promise((resolve) => server.close(resolve));
    },
  };
}

/** Adds the origin to paths of this backend's pictures and pages, because responses need full URLs. */
const withOrigin = (origin: string) => (_key: string, value: unknown) =>
  typeof value === 'string' && /^\/(img|h5)\//.test(value) ? origin + value : value;

export type Backend = Awaited<ReturnType<typeof startBackend>>;

function findEndpoint(table: EndpointTable, name: string) {
  const key =
    name in table ? name : Object.keys(table).find((k) => k.endsWith('*') && name.startsWith(k.slice(0, -1)));
  const endpoint = key && table[key];
  if (!endpoint) return undefined;
  const isOpen = typeof endpoint !== 'function';
  const answer: Answer = isOpen ? endpoint.open : endpoint;
  return { answer, isOpen };
}

async function bodyOf(request: IncomingMessage) {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk);
  if (chunks.length === 0) return undefined;
  const bytes = Buffer.concat(chunks);
  const type = request.headers['content-type'] ?? '';
  if (type.startsWith('multipart/'))
    return new Response(bytes, { headers: { 'Content-Type': type } }).formData();
  try {
    return JSON.parse(bytes.toString());
  } catch {
    return undefined;
  }
}
