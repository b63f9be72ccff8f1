/*
 * Drives `httpRequest` against a faked `fetch` and checks what the caller receives, which toasts
 * appear and whether the login page opens. A typical test queues a reply with `answer`, sends the
 * request, then inspects the recorded arrays or `lastCall`. The upload test fakes `XMLHttpRequest`
 * instead. `httpRequest.ts` remembers the last expired session in a module variable that
 * `beforeEach` doesn't reset, so tests about sessions save tokens of their own.
 */
import { AppStorage } from './AppStorage';
import { emit } from './events';
import { httpRequest } from './httpRequest';
import { notices } from './notices';
import { SessionEndedError } from './requestErrors';

const mockToasts: string[] = [];
/**
 * Jest hoists `jest.mock` above the imports and lets a factory refer to outer variables only if
 * their names begin with `mock`. The array is touched when `resetToLoginPage` runs, long after it
 * has been initialised.
 */
const mockResets: number[] = [];
jest.mock('@react-native-async-storage/async-storage', () => ({
  setItem: async () => undefined,
  removeItem: async () => undefined,
  clear: async () => undefined,
}));
jest.mock('./NavigationService', () => ({
  NavigationService: { resetToLoginPage: () => mockResets.push(1) },
}));

// `httpRequest` looks up `show` on this shared object at every call, so replacing the method here
// is enough.
notices.toast.show = (text) => {
  mockToasts.push(text ?? '');
  return () => undefined;
};

const fetched = jest.fn();
/**
 * Queues a reply for one request. A request without a queued reply gets undefined from `fetch` and
 * fails like a broken network.
 */
const answer = (body: unknown) => fetched.mockResolvedValueOnce({ ok: true, json: async () => body });
const lastCall = () => {
  const [url, init] = fetched.mock.lastCall as [string, RequestInit & { headers: Record<string, string> }];
  return { url, ...init };
};

// The fake clock controls both the request timeout and the delay before the login page opens. The
// arrays are emptied in place because the mocks hold on to them.
beforeEach(() => {
  jest.useFakeTimers();
  fetched.mockReset();
  globalThis.fetch = fetched;
  mockToasts.length = 0;
  mockResets.length = 0;
  AppStorage.clear();
});

// The gateway body has no `code`, so `Success` decides, and the mere presence of `Data`, even
// null, returns the whole body. The missing login right opens a dialog, hence no toast.
test.each([
  ['a payload', { code: 0, data: [1] }, [1]],
  ['a success without payload', { code: 0 }, null],
  ['the whole body of the gateway', { Success: true, Data: null }, { Success: true, Data: null }],
  ['nothing without a login right', { code: -29001 }, undefined],
])('resolves with %s', async (_name, body, result) => {
  answer(body);
  await expect(httpRequest({ url: '/a' })).resolves.toEqual(result);
  expect(mockToasts).toEqual([]);
});

// A text configured for the code wins over the backend's message, as 404 shows. `Success: false`
// without a code counts as -1.
test.each([
  ['the message', { code: -1, errorMsg: '余额不足' }, '余额不足'],
  ['the message of an error that its caller handles', { code: -29666, errorMsg: '已变更' }, '已变更'],
  ['the message of the gateway', { Success: false, Msg: '未绑定' }, '未绑定'],
  ['its own text for an unknown path', { code: 404, errorMsg: 'not found' }, '路径不存在'],
  ['a text when there is none', { code: -10002 }, '网络连接异常'],
])('toasts %s and rejects with the body', async (_name, body, text) => {
  answer(body);
  await expect(httpRequest({ url: '/a' })).rejects.toMatchObject(body);
  expect(mockToasts).toEqual([text]);
});

test('an expired session shows one toast and opens the login page once', async () => {
  AppStorage.save('userToken', 'first');
  for (let i = 0; i < 3; i += 1) {
    answer({ code: -401, errorMsg: '请重新登录' });
    await expect(httpRequest({ url: '/a' })).rejects.toBeInstanceOf(SessionEndedError);
  }
  // The login page opens 1000 ms after the toast, and only if the session is still the expired
  // one.
  jest.advanceTimersByTime(1000);
  expect([mockToasts, mockResets]).toEqual([['请重新登录'], [1]]);
  AppStorage.save('userToken', 'second');
  answer({ code: -401, errorMsg: '请重新登录' });
  await expect(httpRequest({ url: '/a' })).rejects.toBeDefined();
  expect(mockToasts).toHaveLength(2);
});

test.each([
  ['an expiry', { code: -401, errorMsg: '请重新登录' }],
  ['a refusal', { code: -1, errorMsg: '余额不足' }],
  ['a success', { code: 0, data: [1] }],
])('%s of the previous session is ignored', async (_name, body) => {
  AppStorage.save('userToken', 'old');
  answer(body);
  const reply = httpRequest({ url: '/a' });
  // No `await` may come before this line: the request has already noted the old session, and its
  // reply must arrive after the change.
  AppStorage.save('userToken', 'new');
  await expect(reply).rejects.toBeInstanceOf(SessionEndedError);
  jest.runAllTimers();
  expect([mockToasts, mockResets]).toEqual([[], []]);
});

test('switching cities ends pending requests without an error', async () => {
  // Stays pending until its signal is aborted, so only the city switch can end this request.
  fetched.mockImplementationOnce(
    (_, { signal }) => new Promise((_resolve, fail) => signal.addEventListener('abort', fail)),
  );
  const reply = httpRequest({ url: '/a' });
  emit('cityLeft');
  await expect(reply).rejects.toBeInstanceOf(SessionEndedError);
});

test('a network failure shows no toast', async () => {
  fetched.mockResolvedValueOnce({ ok: false, status: 502 });
  await expect(httpRequest({ url: '/a', isShowLoading: true })).rejects.toThrow('502');
  expect(mockToasts).toEqual([]);
});

test('params are sent as the query or as the body', async () => {
  answer({ code: 0 });
  // The address already has a query, so `keyword` is joined with `&`; the null param is dropped.
  await httpRequest({ url: '/list/?a=1', params: { keyword: 'a&b', none: null } });
  expect(lastCall().url).toMatch(/\/fetch\/zvnh\/list\/\?a=1&keyword=a%26b$/);
  expect(lastCall().body).toBeUndefined();
  answer({ code: 0 });
  await httpRequest({ url: 'add', method: 'put', params: { page: 1 }, baseUrl: 'http://b/' });
  expect(lastCall()).toMatchObject({ url: 'http://b/add', method: 'PUT', body: '{"page":1}' });
});

test('the token is sent unless the caller says otherwise, the city only for a super manager', async () => {
  AppStorage.save('userToken', 't');
  answer({ code: 0 });
  await httpRequest({ url: '/a' });
  expect(lastCall().headers).toMatchObject({ Authorization: 'Bearer t', app: 'zvhm' });
  expect(lastCall().headers).not.toHaveProperty('cityCode');
  AppStorage.save('role', 'A000');
  answer({ code: 0 });
  await httpRequest({ url: '/a', noToken: true });
  expect(lastCall().headers).toMatchObject({ cityCode: '320500', areaCode: '' });
  expect(lastCall().headers).not.toHaveProperty('Authorization');
});

test('an upload times out only when it makes no progress', async () => {
  let upload: { onprogress?: (event: object) => void } = {};
  // Inside `send`, the bare `upload` is the outer variable, which gives the test a handle to fire
  // progress events.
  globalThis.XMLHttpRequest = class {
    upload = {};
    open() {}
    setRequestHeader() {}
    abort() {}
    send() {
      upload = this.upload;
    }
  } as unknown as typeof XMLHttpRequest;
  const ended = jest.fn();
  httpRequest({ url: '/a', method: 'POST', params: new FormData(), timeout: 30000 }).catch(ended);
  // Three waits of 29 s add up to 87 s, well beyond the 30 s limit, but each progress event
  // restarts the timer.
  for (let loaded = 1; loaded < 4; loaded += 1) {
    await jest.advanceTimersByTimeAsync(29000);
    upload.onprogress?.({ loaded, total: 4 });
  }
  expect(ended).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(30000);
  expect(ended).toHaveBeenCalledWith(expect.objectContaining({ reason: 'timeout' }));
});
