import { AppStorage } from './AppStorage';
import { listen } from './events';
import { NoAnswer, Refusal, SessionOver } from './failures';
import { type Action, runAction } from './runAction';

const mockToasts: string[] = [];
let mockPage = 'form';
jest.mock('@react-native-async-storage/async-storage', () => ({ setItem: async () => undefined }));
jest.mock('@/component/zvComponent/layers/Toast', () => {
  const show = (text: string) => mockToasts.push(text);
  return { Toast: { show, success: show, fail: show, zvLoading: () => () => undefined } };
});
jest.mock('@/component/zvComponent/layers/Dialog', () => ({ Dialog: {} }));
jest.mock('./NavigationService', () => ({
  NavigationService: { enablePushAction: () => undefined },
  navigationRef: {
    isReady: () => true,
    getCurrentRoute: () => ({ key: mockPage }),
    addListener: () => () => undefined,
  },
}));

let reloads = 0;
listen('recordsChanged', () => {
  reloads += 1;
});
const steps: string[] = [];
const step = (name: string) => () => {
  steps.push(name);
};
const run = async (action: Partial<Action<unknown>> & Pick<Action<unknown>, 'request'>) => {
  runAction({
    refresh: step('refresh'),
    onSuccess: step('success'),
    onRefused: step('refused'),
    next: step('next'),
    ...action,
  });
  await jest.advanceTimersByTimeAsync(1000);
};

beforeEach(() => {
  AppStorage.save('userToken', 'token');
  jest.useFakeTimers();
  mockToasts.length = 0;
  steps.length = 0;
  reloads = 0;
  mockPage = 'form';
});

const timeout = new NoAnswer('timeout', undefined);

test.each<[string, unknown, Partial<Action<unknown>>, string[], string[], number]>([
  ['a success', null, { success: '成功' }, ['success', 'refresh', 'next'], ['成功'], 1],
  ['a refusal', new Refusal({ code: -1, errorMsg: '已处理' }), {}, ['refused', 'refresh'], [], 1],
  ['a refusal that arrives as an answer', { code: -29666 }, {}, ['refused', 'refresh'], ['网络连接异常'], 1],
  ['a timeout', timeout, { failure: '失败' }, ['refresh'], ['网络超时，请先确认是否已提交'], 1],
  ['a timeout of a question', timeout, { failure: '失败', changesNothing: true }, [], ['失败'], 0],
  ['no network', new NoAnswer('network', undefined), {}, ['refresh'], ['网络连接异常'], 1],
  ['a stopped request', new NoAnswer('stopped', undefined), { failure: '失败' }, [], [], 0],
  ['the end of the session', new SessionOver(), { failure: '失败' }, [], [], 0],
])('%s', async (_name, outcome, action, wantedSteps, toasts, wantedReloads) => {
  await run({
    ...action,
    request: async () => {
      if (outcome instanceof Error) throw outcome;
      return outcome;
    },
  });
  expect([steps, mockToasts, reloads]).toEqual([wantedSteps, toasts, wantedReloads]);
});

test('a page that was left holds back its next step, but nothing on other pages', async () => {
  const slow = () => new Promise((resolve) => setTimeout(() => resolve(null), 5000));
  await run({ request: slow });
  await run({ request: step('second tap') as never });
  mockPage = 'other';
  await run({ request: async () => null });
  expect(steps).toEqual(['success', 'refresh', 'next']);
  steps.length = 0;
  await jest.advanceTimersByTimeAsync(5000);
  expect(steps).toEqual(['success', 'refresh']);
});

test('what the whole app goes on with is done although the page was left', async () => {
  const request = async () => {
    mockPage = 'other';
    return null;
  };
  await run({ request, outlivesPage: true });
  expect(steps).toContain('next');
});
