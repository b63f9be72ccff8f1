import { setImmediate } from 'node:timers';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { PASSWORD } from '../backend/accounts.ts';
import type { Backend } from '../backend/server.ts';

declare global {
  var backend: Backend;
  /** Node's `fetch`, since the phone's own is native. */
  var nodeFetch: typeof fetch;
}

const STEP_MS = 100;
const LIMIT_MS = 20_000;

/** Counts the pending requests; `sent` counts all so far. */
let requests = 0;
let sent = 0;

globalThis.fetch = async (url, options) => {
  requests++;
  sent++;
  try {
    // Node's `fetch` rejects abort signals from the test environment.
    const response = await nodeFetch(url, { ...options, signal: undefined });
    await response.clone().arrayBuffer();
    return response;
  } finally {
    requests--;
  }
};

const turn = () => new Promise<void>((resolve) => setImmediate(resolve));

/**
 * Advances the phone's clock, then waits for all responses. Meanwhile the clock stands still, so that a slow
 * machine causes no timeouts.
 */
const pause = (ms: number) =>
  act(async () => {
    jest.advanceTimersByTime(ms);
    do await turn();
    while (requests > 0);
  });

/** Waits until the app has stopped sending requests. */
export async function settle() {
  for (let quiet = 0; quiet < 4; quiet++) {
    const before = sent;
    await pause(STEP_MS);
    if (sent > before) quiet = 0;
  }
}

async function until(isThere: () => boolean, what: string) {
  for (let waited = 0; !isThere(); waited += STEP_MS) {
    if (waited > LIMIT_MS) throw new Error(`${what} doesn't come`);
    await pause(STEP_MS);
  }
}

/** Starts the app and opens the login page. */
export async function start() {
  const { AppRoot } = require('@/shell/AppRoot');
  await render(<AppRoot />);
  await fireEvent.press(screen.getByText(/^跳过/));
  await until(() => !!screen.queryByText('同意'), 'the question for consent');
  await fireEvent.press(screen.getByText('同意'));
}

export const tabs = () => screen.queryAllByRole('tab', { name: /^(首页|房源|客源|消息|我的)/ });

export async function login(account: string) {
  await until(() => !!screen.queryByPlaceholderText('请输入账号/手机号'), 'the login page');
  await fireEvent.changeText(screen.getByPlaceholderText('请输入账号/手机号'), account);
  await fireEvent.changeText(screen.getByPlaceholderText('请输入登录密码'), PASSWORD);
  const consent = screen.queryByRole('checkbox', { name: '已阅读并同意', checked: false });
  if (consent) await fireEvent.press(consent);
  await fireEvent.press(screen.getByRole('button', { name: '登录' }));
  await until(() => tabs().length > 0, `${account}'s main page`);
  await settle();
}

export async function logout() {
  const { NavigationService } = require('@/core/NavigationService');
  await act(async () => NavigationService.resetToLoginPage());
}

export function faultsOnScreen() {
  const faults: string[] = [];
  if (screen.queryByText('重新加载')) faults.push("can't be drawn or loaded");
  const look = (element: ReturnType<typeof screen.toJSON>, isInsideOne = false) => {
    if (!element) return;
    // Phones can't render HTML elements.
    if (/^[a-z]/.test(element.type)) faults.push(`<${element.type}>`);
    const { accessible, onClick, accessibilityLabel, accessibilityElementsHidden, ...others } = element.props;
    const isHidden = others['aria-hidden'] || accessibilityElementsHidden;
    // VoiceOver treats an accessible view and its content as one element.
    if (isInsideOne && accessible && onClick && !isHidden)
      faults.push(`VoiceOver doesn't reach "${accessibilityLabel}"`);
    const isOne = !isHidden && (isInsideOne || (Platform.OS === 'ios' && accessible));
    for (const child of element.children ?? []) if (typeof child !== 'string') look(child, isOne);
  };
  look(screen.toJSON());
  return faults;
}
