import { deviceInfo } from '@/platform/deviceInfo';
import { isOffline } from '@/platform/network';
import { acceptsIdempotencyKey } from '@/platform/requestKey';
import { roleMap } from '@/utils/authority';
import { scaleSize } from '@/utils/ScreenUtil';
import { AppStorage, currentCityCode } from './AppStorage';
import { config } from './config';
import { listen, type RecordKind } from './events';
import { NavigationService } from './NavigationService';
import { notices } from './notices';
import { ApiError, NETWORK_ERROR_TEXT, NoResponseError, SessionEndedError } from './requestErrors';
import { sendForm } from './sendForm';
import { sessionKey } from './session';
import { submit } from './submissions';

/** The param that identifies a record, or a function that returns the identifying value. */
export type ParamName<Params = never> = (keyof Params & string) | ((params: Params) => unknown);

/**
 * Describes a request that changes data. A double tap sends such a request only once. While it is pending, other
 * changes of the same record are refused, unless they have `adds`.
 */
interface Change<Name> {
  /** The kind of records that may change: pages that show them reload. */
  changes: RecordKind;
  /** The param that identifies the changed record. If no response arrives, the user must confirm a retry. */
  identifiedBy?: Name;
  /**
   * Replaces `identifiedBy` in requests for a step, such as an audit. If a step gets no response, the user
   * must confirm the next one.
   */
  stepOf?: Name;
  /**
   * Marks a request as safe to resend, and names what it sets. `{ role: null }`: the current user's role.
   * `{ agency: 'newHouseId' }`: the agency of the estate whose id is the param `newHouseId`.
   */
  sets?: Readonly<Record<string, Name | null>>;
  /**
   * What the request creates, in Chinese. After a lost response, a dialog warns that a resend may create it
   * twice. From another page, only a request with the same `identifiedBy` value counts as a resend.
   */
  creates?: string;
  /** Whether the request only adds something, such as a note. Several such requests may be pending. */
  adds?: true;
}

type RetryRule<Name> =
  | Pick<Required<Change<Name>>, 'identifiedBy'>
  | Pick<Required<Change<Name>>, 'stepOf'>
  | Pick<Required<Change<Name>>, 'sets'>
  | Pick<Required<Change<Name>>, 'creates'>
  | Pick<Required<Change<Name>>, 'adds'>;

/** A request that sets `changes` must also set one of the fields in `RetryRule`. */
export type Submitting<Name> = (Change<Name> & RetryRule<Name>) | { [Key in keyof Change<Name>]?: undefined };

export interface CommonOptions {
  /** These replace the common headers of the same name. */
  headers?: Record<string, string>;
  baseUrl?: string;
  urlType?: number;
  noToken?: boolean;
  isShowLoading?: boolean;
  /** In milliseconds. For an upload, the time since its last progress. */
  timeout?: number;
  /** Aborting it cancels the request. */
  source?: AbortController;
  /** Reports which share of an upload has been sent, from 0 to 1. */
  onProgress?: (share: number) => void;
  /** Shows no message, whatever the outcome. */
  silent?: boolean;
}

interface Address {
  /** A path, or a full address. */
  url: string;
  method?: string;
  /** The body of POST and PUT, the query of every other method. */
  params?: object | FormData | null;
}

export type RequestOptions = Address & CommonOptions & Submitting<string | ParamName>;

/**
 * A response's body. The business API sends `code`, `data` and `errorMsg`, the common gateway `Success`,
 * `Data` and `Msg`.
 */
export interface ResponseEnvelope {
  code?: number | null;
  data?: unknown;
  errorMsg?: string | null;
  Success?: boolean;
  Data?: unknown;
  Msg?: string | null;
}

export const SESSION_INVALID = -401;
export const NO_LOGIN_RIGHT = -29001;
/** The record has changed: the caller decides what to do about it. */
export const HANDLED_BY_CALLER = -29666;

const DEFAULT_TIMEOUT = 10000;

/** The last session that was found expired. */
let expiredSession: string | undefined;

type Purpose = 'submission' | 'reload' | 'background';

let purpose: Purpose | undefined;

/**
 * Sets the purpose of the requests that `begin` sends before its first `await`:
 * - "submission": they continue when the user switches cities.
 * - "reload": their errors are added to the message on screen.
 * - "background": they show only errors that concern the login.
 */
export function requestFor<Result>(wanted: Purpose | undefined, begin: () => Result) {
  const outer = purpose;
  purpose = wanted;
  try {
    return begin();
  } finally {
    purpose = outer;
  }
}

/**
 * Sends a request. Resolves with the payload, or with null if there is none. A gateway response comes as the
 * whole body. `undefined` means that the account has no login right.
 * Rejects with one of the errors in `requestErrors.ts`.
 */
export function httpRequest<Result>(options: RequestOptions): Promise<Result> {
  const { changes, creates, adds, method, url, params } = options;
  if (!changes) return ask(options);
  const submission = {
    content: JSON.stringify([AppStorage.get('userToken'), method, url, params]),
    recordKey: recordKeyOf(options),
    creates,
    excludes: adds ? undefined : (setOf(options) ?? recordKeyOf(options)),
  };
  return submit(changes, submission, (key) => ask<Result>(options, key));
}

function recordKeyOf(options: RequestOptions) {
  const { changes, identifiedBy, stepOf, creates, url } = options;
  return markOf(options, stepOf ?? identifiedBy ?? (creates && (() => undefined)), stepOf ? changes : url);
}

function setOf(options: RequestOptions) {
  const [set] = Object.entries(options.sets ?? {});
  return set && markOf(options, set[1] ?? (() => null), set[0]);
}

/** Returns a key that requests share if they do the same (`deed`) to the same record. */
function markOf({ params }: RequestOptions, name: string | ParamName | undefined, deed: string | undefined) {
  if (!name) return undefined;
  const record =
    typeof name === 'function' ? name(params as never) : (params as Record<string, unknown>)[name];
  return JSON.stringify([AppStorage.get('userId'), deed, record]);
}

async function ask<Result>(options: RequestOptions, key?: string): Promise<Result> {
  const { isShowLoading, noToken, silent } = options;
  const isHidden = purpose === 'background';
  const isReload = isHidden || purpose === 'reload';
  const token = noToken ? null : AppStorage.get('userToken');
  const session = sessionKey(token);
  const isOver = () => !!token && session !== sessionKey();
  // The loading toast doesn't replace a message, as the user may still be reading it.
  const hideLoading =
    isShowLoading && !isReload && !notices.toast.isShown() ? notices.toast.zvLoading() : undefined;
  let body: ResponseEnvelope;
  try {
    body = await send(options, token, key);
  } catch (error) {
    throw isOver() ? new SessionEndedError('', { cause: error }) : error;
  } finally {
    hideLoading?.();
  }
  if (isOver()) throw new SessionEndedError();

  const code = body.code ?? (body.Success ? 0 : -1);
  if (code === 0) return ('Data' in body ? body : (body.data ?? null)) as Result;
  if (silent) throw new ApiError(body, '');

  const message = config.HTTP_STATE_MSG[code] ?? body.errorMsg ?? body.Msg;
  if (code === NO_LOGIN_RIGHT) {
    notices.dialog.show({
      title: '提示',
      content: '账号暂无系统登录权限，等待平台人事分配账号权限',
      contentStyle: { textAlign: 'center', marginHorizontal: scaleSize(40) },
    });
    return undefined as Result;
  }
  if (code === SESSION_INVALID) {
    expireSession(session, message);
    throw new SessionEndedError(message ?? '');
  }
  if (isHidden) throw new ApiError(body, '');
  notices.toast[isReload ? 'add' : 'show'](message || NETWORK_ERROR_TEXT);
  throw new ApiError(body, message);
}

/** Shows the message and opens the login page once, however many requests find the session expired. */
export function expireSession(session: string, message?: string | null) {
  if (session === expiredSession) return;
  expiredSession = session;
  notices.toast.show(message || NETWORK_ERROR_TEXT);
  setTimeout(() => {
    if (session === sessionKey()) NavigationService.resetToLoginPage();
  }, 1000);
}

async function send(
  options: RequestOptions,
  token: string | null,
  key: string | undefined,
): Promise<ResponseEnvelope> {
  const { params, source, timeout, changes, silent } = options;
  const outlivesCity = !!changes || silent || purpose === 'submission';
  const method = options.method?.toUpperCase() ?? 'GET';
  const hasBody = method === 'POST' || method === 'PUT';

  const headers: Record<string, string> = { ...commonHeaders(token), ...options.headers };
  if (hasBody && params && !(params instanceof FormData)) headers['Content-Type'] = 'application/json';

  const address = addressOf(options, hasBody ? null : params);
  if (key && acceptsIdempotencyKey(address)) headers['Idempotency-Key'] = key;

  const stop = new AbortController();
  const cancel = () => stop.abort();
  let isLate = false;
  let isUnwanted = false;
  // When the user switches cities, only submissions and silent requests continue.
  const unfollow = listen('cityLeft', () => {
    if (outlivesCity) return;
    isUnwanted = true;
    cancel();
  });
  const wasOffline = isOffline();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const beginWaiting = () => {
    clearTimeout(timer);
    timer = setTimeout(() => {
      isLate = true;
      cancel();
    }, timeout || DEFAULT_TIMEOUT);
  };
  beginWaiting();
  source?.signal.addEventListener('abort', cancel);
  if (source?.signal.aborted) cancel();
  try {
    const init = { method, headers, signal: stop.signal };
    const response = await (params instanceof FormData
      ? sendForm(address, { ...init, body: params }, (share) => {
          beginWaiting();
          options.onProgress?.(share);
        })
      : fetch(address, { ...init, body: hasBody && params ? JSON.stringify(params) : undefined }));
    if (!response.ok) throw new Error(`HTTP ${response.status}`);
    return await response.json();
  } catch (error) {
    if (isUnwanted) throw new SessionEndedError('', { cause: error });
    if (source?.signal.aborted && !isLate) throw new NoResponseError('stopped', error);
    throw new NoResponseError(wasOffline ? 'offline' : isLate ? 'timeout' : 'network', error);
  } finally {
    clearTimeout(timer);
    unfollow();
    source?.signal.removeEventListener('abort', cancel);
  }
}

function commonHeaders(token: string | null) {
  const headers: Record<string, string> = {
    version: `V${deviceInfo.appVersion}`,
    brand: `V${deviceInfo.brand}`,
    systemname: `V${deviceInfo.systemName}`,
    systemversion: `V${deviceInfo.systemVersion}`,
    app: 'zvhm',
  };
  if (AppStorage.get('role') === roleMap.superManager) {
    headers.cityCode = currentCityCode();
    headers.areaCode = AppStorage.get('cityData')?.areaCode ?? '';
  }
  if (token) headers.Authorization = `Bearer ${token}`;
  return headers;
}

function addressOf({ url, baseUrl, urlType }: RequestOptions, query?: object | null) {
  const base =
    baseUrl ?? (urlType === config.URL_TYPE_COMMON ? config.getCommonDomain() : config.getDomain().API);
  const address = /^https?:/i.test(url) ? url : `${base.replace(/\/$/, '')}/${url.replace(/^\//, '')}`;
  const text = query ? queryText(query) : '';
  return text ? `${address}${address.includes('?') ? '&' : '?'}${text}` : address;
}

/** Omits undefined and null; objects and arrays are sent as JSON. */
const queryText = (query: object) =>
  Object.entries(query)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([key, value]) => {
      const text = typeof value === 'object' ? JSON.stringify(value) : String(value);
      return `${encodeURIComponent(key)}=${encodeURIComponent(text)}`;
    })
    .join('&');
