/*
 * Runs `runAction` together with `submit` to check what the outcome of a request leads to: which
 * callbacks run, whether changed records are announced, and when a resend needs a confirmation or
 * is refused. Navigation and storage are mocked, and recorders replace the placeholders in
 * `notices`, so the tests read the effects from shared arrays. Timers are faked, so pauses and
 * slow responses pass only when a test advances the clock.
 */
import { AppStorage } from './AppStorage';
import { emit, listen } from './events';
import { notices } from './notices';
import { ApiError, NoResponseError, PendingChangeError, SessionEndedError } from './requestErrors';
import { type Action, runAction } from './runAction';
import { submit } from './submissions';

const toasts: string[] = [];
/**
 * The key of the page in front; changing it simulates leaving the page. Jest hoists the mocks
 * above this line and lets their factories use outer variables only if the names start with
 * `mock`.
 */
let mockPage = 'form';
jest.mock('@react-native-async-storage/async-storage', () => ({ setItem: async () => undefined }));
const questions: (() => void)[] = [];
jest.mock('./NavigationService', () => ({
  NavigationService: { enablePushAction: () => undefined },
  navigationRef: {
    isReady: () => true,
    getCurrentRoute: () => ({ key: mockPage }),
    getRootState: () => ({ routes: [{ key: mockPage, name: '' }] }),
    addListener: () => () => undefined,
  },
}));

const say = (text?: string | null) => {
  toasts.push(text ?? '');
  return () => undefined;
};
// `zvLoading` keeps its placeholder, so loading toasts aren't recorded.
Object.assign(notices.toast, { show: say, success: say, fail: say });
const asked: unknown[] = [];
// Confirms nothing by itself: a test answers a question by calling the stored `onConfirm`.
notices.dialog.show = ({ content, onConfirm = () => undefined }) => {
  asked.push(content);
  questions.push(onConfirm);
};

const changes: unknown[] = [];
listen('recordsChanged', (kinds) => changes.push(kinds));
const steps: string[] = [];
const step = (name: string) => () => {
  steps.push(name);
};
/**
 * `runAction` returns before the request ends, so the clock has to be advanced here. One second
 * covers the `pause(0)` before `next`, but not the responses that take 5000 ms.
 */
const run = async (action: Partial<Action<unknown>> & Pick<Action<unknown>, 'request'>) => {
  runAction({ onSuccess: step('success'), onApiError: step('refused'), next: step('next'), ...action });
  await jest.advanceTimersByTimeAsync(1000);
};

/** Submits something that ends with `outcome`. */
const submitted = (outcome: unknown, content = 'note') =>
  submit('orders', { content, recordKey: content }, async () => {
    // Runs only if `submit` lets the request through, so a missing 'sent' means that it was held
    // back.
    steps.push('sent');
    if (outcome instanceof Error) throw outcome;
    return outcome;
  });

// The arrays are emptied in place, as the recorders keep pushing to the same ones. `asked` isn't
// emptied, so only its last entry is of use.
beforeEach(() => {
  AppStorage.save('userToken', 'token');
  AppStorage.delete('unanswered');
  jest.useFakeTimers();
  emit('sessionEnd');
  toasts.length = 0;
  questions.length = 0;
  steps.length = 0;
  changes.length = 0;
  mockPage = 'form';
});

const UNSURE = '网络异常，请先确认是否已提交';

// The booleans tell whether changed records are announced: also after a refusal or a lost
// response, but not if the phone was offline, the request was stopped or the session ended.
test.each<[string, unknown, string[], string[], boolean]>([
  ['a success', null, ['success', 'next'], ['成功'], true],
  ['a refusal', new ApiError({ code: -1, errorMsg: '已处理' }), ['refused'], [], true],
  ['a timeout', new NoResponseError('timeout', undefined), [], [UNSURE], true],
  ['a broken connection', new NoResponseError('network', undefined), [], [UNSURE], true],
  ['no network', new NoResponseError('offline', undefined), [], ['失败'], false],
  ['a stopped request', new NoResponseError('stopped', undefined), [], [], false],
  ['the end of the session', new SessionEndedError(), [], [], false],
])('%s', async (_name, outcome, wantedSteps, toasts, isTold) => {
  await run({ request: () => submitted(outcome), success: '成功', failure: '失败' });
  expect([steps, toasts, changes]).toEqual([['sent', ...wantedSteps], toasts, isTold ? [['orders']] : []]);
});

// This request bypasses `submit`, so its error carries no `submission`. `isUnconfirmed` is then
// false, and the action's own `failure` text appears instead of `UNSURE`.
test("a failed read isn't reported as a submission", async () => {
  const request = () => Promise.reject(new NoResponseError('timeout', undefined));
  await run({ request, failure: '失败' });
  expect([steps, toasts, changes]).toEqual([[], ['失败'], []]);
});

test('a submission without a response is sent again only after a confirmation', async () => {
  const request = (content?: string) => () => submitted(new NoResponseError('network', undefined), content);
  await run({ request: request() });
  await run({ request: request('another note') });
  await run({ request: request() });
  expect([steps, questions.length]).toEqual([['sent', 'sent'], 1]);
  await run({ request: () => submitted(null) });
  // The second question belongs to the request that succeeds. The first one would repeat the
  // request that gets no response.
  questions[1]?.();
  await jest.advanceTimersByTimeAsync(1000);
  expect(steps).toEqual(['sent', 'sent', 'sent', 'success', 'next']);
  await run({ request: () => submitted(null) });
  expect(questions).toHaveLength(2);
});

// Both steps have the same `recordKey`, so the lost 'confirm' also holds back 'withdraw'.
// Confirming forgets the lost submission, and the third run asks nothing.
test("after a step without a response, the record's next step must be confirmed, too", async () => {
  const step = (content: string, outcome: unknown) => () =>
    submit('statements', { content, recordKey: 'statement 1' }, async () => {
      if (outcome instanceof Error) throw outcome;
      return outcome;
    });
  await run({ request: step('confirm', new NoResponseError('network', undefined)) });
  await run({ request: step('withdraw', null) });
  expect([steps, questions.length]).toEqual([[], 1]);
  questions[0]?.();
  await jest.advanceTimersByTimeAsync(1000);
  await run({ request: step('confirm', null) });
  expect([steps, questions.length]).toEqual([['success', 'next', 'success', 'next'], 1]);
});

test('after a lost response, creating the record again needs a confirmation, even with other content or a new login', async () => {
  const save = (name: string, outcome: unknown) => () =>
    submit('customers', { content: name, recordKey: 'customer', creates: '客源' }, async () => {
      if (outcome instanceof Error) throw outcome;
      return outcome;
    });
  await run({ request: save('张三', new NoResponseError('timeout', undefined)) });
  emit('sessionEnd');
  await run({ request: save('张三丰', null) });
  expect([steps, asked.at(-1)]).toEqual([[], '上次提交的客源未收到回复，可能已经存在。确认再次提交？']);
  questions[0]?.();
  await jest.advanceTimersByTimeAsync(1000);
  await run({ request: save('李四', null) });
  expect([steps, questions.length]).toEqual([['success', 'next', 'success', 'next'], 1]);
});

test('pending submissions and late responses need no confirmation', async () => {
  const note = (content: string) => () =>
    submit('customers', { content, recordKey: 'notes of a customer' }, async () => {
      steps.push(content);
      return new Promise((resolve) => setTimeout(() => resolve(null), 5000));
    });
  await run({ request: note('first') });
  // The first page is busy until its response comes, so `runAction` would ignore a second
  // submission there. Another key gets past that check.
  mockPage = 'opened again';
  await run({ request: note('second') });
  await jest.advanceTimersByTimeAsync(5000);
  mockPage = 'opened once more';
  await run({ request: note('third') });
  expect([steps.filter((name) => !['success', 'next'].includes(name)), questions]).toEqual([
    ['first', 'second', 'third'],
    [],
  ]);
  // Lets the third submission end. Busy pages are kept for the whole module, and a later test uses
  // this page key again.
  await jest.advanceTimersByTimeAsync(5000);
});

test('while a change of an amount is pending, another one is refused with a message', async () => {
  const withdraw = (excludes?: string) => () =>
    submit('points', { content: 'ten yuan', excludes }, async () => {
      steps.push('sent');
      return new Promise((resolve) => setTimeout(() => resolve(null), 5000));
    });
  await run({ request: withdraw('balance') });
  // Ignored without a message, as the page is still busy. The request never runs, so its type
  // doesn't matter.
  await run({ request: step('second tap') as never });
  mockPage = 'opened again';
  await run({ request: withdraw('balance') });
  expect([steps, toasts]).toEqual([['sent'], [new PendingChangeError().message]]);
  await jest.advanceTimersByTimeAsync(5000);
  await run({ request: withdraw('balance') });
  // The first withdrawal has no 'next', because another page was in front when its response came.
  expect(steps).toEqual(['sent', 'success', 'sent']);
  await jest.advanceTimersByTimeAsync(5000);
  // Without `excludes`, two submissions can be pending at once.
  await run({ request: withdraw() });
  mockPage = 'opened once more';
  await run({ request: withdraw() });
  expect(steps.filter((name) => name === 'sent')).toHaveLength(4);
  await jest.advanceTimersByTimeAsync(5000);
});

test('`outlivesPage` runs the next step even after the user has left the page', async () => {
  const request = async () => {
    // Leaves the page before the response. Without `outlivesPage`, the changed key would make
    // `runAction` skip `next`; with it, only the session has to be the same.
    mockPage = 'other';
    return null;
  };
  await run({ request, outlivesPage: true });
  expect(steps).toContain('next');
});
