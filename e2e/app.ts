import { test as base, expect, type Locator, type Page } from '@playwright/test';
import { PASSWORD } from '../backend/accounts.ts';
import { type Backend, startBackend } from '../backend/server.ts';
import type { RouteName, RouteParams } from '../src/core/routes.ts';
import type {} from '../src/shell/testAccess.ts';
import { forgetNewFunctions } from './oldBrowser.ts';
import { keepSession, storedSession } from './sessions.ts';

/** These tests open many pages, so they also try the backend's alternative response formats. */
const LONG_WALKS = /(Walk|businessDay)\.spec\.ts$/;

export const test = base.extend<{ app: App; backend: Backend; otherPhones: undefined }>({
  /** Each test has its own backend, so that its changes affect no other test. */
  // biome-ignore lint/correctness/noEmptyPattern: the runner reads the wanted fixtures from the pattern
  backend: async ({}, use, { file }) => {
    const backend = await startBackend({
      pages: process.env.WEB_BUILD,
      lag: Number(process.env.LAG ?? 0),
      maxRows: Number(process.env.MAX_ROWS ?? Number.POSITIVE_INFINITY),
      hasAlternativeResponses: Boolean(Number(process.env.OTHER_HABITS ?? LONG_WALKS.test(file))),
    });
    await use(backend);
    await backend.close();
  },
  /** Closes the extra phones that a test opened, since open pages would slow down the next test. */
  otherPhones: [
    async ({ browser, context }, use) => {
      await use(undefined);
      const others = browser.contexts().filter((other) => other !== context);
      await Promise.all(others.map((other) => other.close()));
    },
    { auto: true },
  ],
  app: async ({ page, backend }, use) => {
    await use(new App(page, backend));
  },
});

export { expect };

/**
 * Lets a tap open a page right after Playwright has scrolled to the button. After a drag or a turn of the
 * wheel, the app still ignores such a tap for a moment.
 */
function ignoreOwnScrolls() {
  let lastGesture = Number.NEGATIVE_INFINITY;
  const note = () => {
    lastGesture = performance.now();
  };
  addEventListener('wheel', note, { capture: true, passive: true });
  addEventListener('touchmove', note, { capture: true, passive: true });
  // A mouse that moves by a few pixels during a click scrolls nothing.
  let pressed = { clientX: 0, clientY: 0 };
  addEventListener(
    'pointerdown',
    (event) => {
      pressed = event;
    },
    true,
  );
  addEventListener(
    'pointermove',
    ({ buttons, clientX, clientY }) =>
      buttons && Math.hypot(clientX - pressed.clientX, clientY - pressed.clientY) >= 5 && note(),
    true,
  );
  const enable = () => {
    if (performance.now() - lastGesture > 1000) globalThis.zvhm?.NavigationService.enablePushAction();
  };
  for (const tap of ['pointerup', 'click']) addEventListener(tap, enable, true);
}

/** Taps an element that disappears by itself: on a busy machine it may be gone before the tap. */
const tapUnlessGone = (target: Locator) =>
  target.click({ timeout: 2000 }).catch(() => expect(target).toBeHidden());

const WITHIN_REACH = 'xpath=self::*[not(ancestor-or-self::*[@inert or @aria-hidden="true"])]';

/** A sheet that is still sliding. A tap on it could begin on one button and end on another. */
const SLIDING_PANEL = '[role=dialog] > [style*="translateY"]:not([style*="translateY(0px)"])';

interface Point {
  x: number;
  y: number;
}

export class App {
  readonly page: Page;
  readonly backend: Backend;
  readonly #slidingPanel: Locator;
  #clock: Promise<void> | undefined;

  constructor(page: Page, backend: Backend) {
    this.page = page;
    this.backend = backend;
    this.#slidingPanel = page.locator(SLIDING_PANEL).first();
    // Needn't be awaited: the scripts are added before the page's next command.
    void page.addInitScript(ignoreOwnScrolls);
    void page.addInitScript(forgetNewFunctions);
    // Not every driver emulates a phone's screen, and a computer's would put the app in a frame.
    void page.addInitScript(() => Object.defineProperty(screen, 'width', { get: () => innerWidth }));
    // Makes each tap wait until no sheet is sliding. Not every driver has `addLocatorHandler`.
    void page.addLocatorHandler?.(this.#slidingPanel, async () => {});
  }

  /** Finds texts on the visible page and tab; covered pages and hidden tabs remain in the document. */
  text = (text: string | RegExp) =>
    this.page.getByText(text, { exact: typeof text === 'string' }).locator(WITHIN_REACH);
  /** Like `text`, without invisible matches, such as those in long lists and closed sheets. */
  visibleText = (text: string | RegExp) => this.text(text).filter({ visible: true });
  /** The row that contains this label and its value. */
  entry = (label: string) => this.text(`${label}：`).last().locator('xpath=..');
  button = (name: string | RegExp) =>
    this.page.getByRole('button', { name, exact: typeof name === 'string' });
  heading = (name: string) => this.page.getByRole('heading', { name, exact: true });
  field = (name: string) => this.page.getByRole('textbox', { name, exact: true });
  back = () => this.button('返回').last().click();
  /** A tab within the page, not a main tab. */
  pageTab = (name: string | RegExp) => this.page.getByRole('tab', { name, exact: typeof name === 'string' });
  /** Presses a button of the open dialog. */
  confirm = (answer = '确定') =>
    this.page.getByRole('alertdialog').getByText(answer, { exact: true }).click();
  tabs = () => this.page.getByRole('tablist', { name: '主导航' }).getByRole('tab');
  tab = (name: string) => this.page.getByRole('tablist', { name: '主导航' }).getByRole('tab', { name });
  toast = () => this.page.getByRole('alert');
  /** Expects a toast with this text, and closes it. */
  async expectToast(text: string | RegExp) {
    await expect(this.toast()).toHaveText(text);
    await this.clearToast();
  }
  clearToast = () => tapUnlessGone(this.toast());

  /** Scrolls to the target, and taps once the scroll has ended: a tap during a scroll opens no page. */
  async tap(target: Locator) {
    // The trial makes the runner scroll to the target without clicking it.
    await target.click({ trial: true });
    await this.waitForScrollEnd();
    await target.click();
  }

  /** Waits until nothing scrolls. Afterwards, taps open pages again. */
  async waitForScrollEnd() {
    await this.page.evaluate(async () => {
      let lastScroll = performance.now();
      const note = () => {
        lastScroll = performance.now();
      };
      addEventListener('scroll', note, true);
      // Lists are notified of the last scroll 100 ms later.
      while (performance.now() - lastScroll < 150) await new Promise(requestAnimationFrame);
      removeEventListener('scroll', note, true);
      zvhm.NavigationService.enablePushAction();
    });
  }

  /** Waits until the page has processed all responses so far. */
  async settle() {
    await this.page.evaluate(async () => {
      // When this response arrives, all earlier ones have arrived, too.
      await fetch('/favicon.ico');
      for (let frame = 0; frame < 5; frame += 1) await new Promise(requestAnimationFrame);
    });
  }

  /** Releases a held response, and waits until the page has processed it. */
  async releaseResponse(lift: () => Promise<void>) {
    await lift();
    await this.settle();
  }

  /** Advances the page's clock, past throttles and delays. */
  async wait(milliseconds: number) {
    // Installing the clock twice would reset it.
    this.#clock ??= this.page.clock.install();
    await this.#clock;
    await this.page.clock.fastForward(milliseconds);
  }

  /** Stops the page's clock, so that time passes only when the test advances it. */
  async stopClock() {
    await this.wait(1000);
    // Sheets don't slide while the clock is stopped, so taps must not wait for them.
    await this.page.removeLocatorHandler?.(this.#slidingPanel);
    await this.page.clock.pauseAt(await this.page.evaluate(() => Date.now() + 1000));
  }

  /** Opens the app and skips the launch picture, which may be gone by the time the page has fully loaded. */
  async start() {
    await this.page.goto(this.backend.url, { waitUntil: 'commit' });
    const skip = this.page.getByText(/^跳过/);
    await skip.waitFor();
    await tapUnlessGone(skip);
  }

  /** Fills the login form and sends it. */
  async login(account: string, password = PASSWORD) {
    await this.page.getByPlaceholder('请输入账号/手机号').fill(account);
    await this.page.getByPlaceholder('请输入登录密码').fill(password);
    const consent = this.page.getByRole('checkbox', { name: '已阅读并同意' });
    if ((await consent.getAttribute('aria-checked')) !== 'true') await consent.click();
    await this.page.getByRole('button', { name: '登录', exact: true }).click();
  }

  /** Starts the app for the first time, and logs in by the form. */
  async openByLogin(account: string) {
    await this.start();
    await this.text('同意').click();
    await this.login(account);
    await this.#seeTabs();
  }

  /** Opens the main tabs, with the session kept from an earlier login if there is one. */
  async open(account: string) {
    const session = storedSession(this.backend, account);
    if (!session) {
      await this.openByLogin(account);
      return keepSession(this.page, this.backend, account);
    }
    const givingSession = await this.page.addInitScript((values) => {
      localStorage.clear();
      Object.assign(localStorage, values);
    }, session);
    await this.start();
    // From now on, a reload keeps what the app has stored.
    await givingSession.dispose();
    await this.#seeTabs();
  }

  /** Logs in another user on the same phone. */
  async changeUser(account: string) {
    await this.page.evaluate(() => zvhm.NavigationService.resetToLoginPage());
    await this.login(account);
    await this.#seeTabs();
  }

  async #seeTabs() {
    await expect(this.tab('我的')).toBeVisible();
    // The tabs check the grants when they open. During that check, another one would be ignored.
    await this.page.waitForFunction(() => !zvhm.appStore.getState().app.isCheckedAuthority);
  }

  /** Opens a page, or returns to it if it is already open. */
  goTo<Name extends RouteName>(name: Name, params?: RouteParams[Name]) {
    return this.page.evaluate(
      ([route, given]) => zvhm.NavigationService.goPage(given as never, route as never),
      [name, params] as const,
    );
  }

  /** The bodies of the requests to a path, in order. */
  requestsTo = (path: string) =>
    this.backend.calls
      .filter((call) => call.path === path)
      .map(({ body }) => body as Record<string, unknown>);

  /** Opens a section of the component gallery, which needs no login. */
  async openGallery(section: string) {
    await this.start();
    await this.text('同意').click();
    await this.page.evaluate((name) => zvhm.openGallery(name), section);
  }

  /** Returns the text that pasting inserts. */
  async pasted() {
    await this.page.evaluate(() => {
      document.body.appendChild(document.createElement('textarea')).id = 'pasted';
    });
    const field = this.page.locator('#pasted');
    await field.press('ControlOrMeta+v');
    const text = await field.inputValue();
    await field.evaluate((added) => added.remove());
    return text;
  }

  async drag([x, y]: [number, number], [toX, toY]: [number, number], steps = 5) {
    const { mouse } = this.page;
    await mouse.move(x, y);
    await mouse.down();
    await mouse.move(toX, toY, { steps });
    await mouse.up();
  }

  /** Moves a finger over the page, which unlike `drag` scrolls it. `whileDown` runs before the finger lifts. */
  async swipe([x, y]: [number, number], [toX, toY]: [number, number], whileDown?: () => Promise<unknown>) {
    const finger = await this.page.context().newCDPSession(this.page);
    const touch = (type: 'touchStart' | 'touchMove', share: number) =>
      finger.send('Input.dispatchTouchEvent', {
        type,
        touchPoints: [{ x: x + (toX - x) * share, y: y + (toY - y) * share }],
      });
    await touch('touchStart', 0);
    for (let step = 1; step <= 10; step++) await touch('touchMove', step / 10);
    await whileDown?.();
    await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  }

  /** Advances the stopped clock in small steps, so that the page can render in between. */
  async runClock(milliseconds: number) {
    for (let time = 0; time < milliseconds; time += 20) await this.page.clock.runFor(20);
  }

  /** Taps two places. The times are the page's, so that a busy machine doesn't change them. */
  async tapTwice(first: Point, second: Point, pause: number) {
    const finger = await this.page.context().newCDPSession(this.page);
    await this.stopClock();
    for (const [delay, type, ...touchPoints] of [
      [0, 'touchStart', first],
      [60, 'touchEnd'],
      [pause, 'touchStart', second],
      [60, 'touchEnd'],
    ] as const) {
      await this.runClock(delay);
      await finger.send('Input.dispatchTouchEvent', { type, touchPoints });
    }
    await this.runClock(500);
    await this.page.clock.resume();
  }

  /** Hides the page and shows it again, as a phone does when its user comes back to the app. */
  async comeBack() {
    await this.page.evaluate(() => {
      for (const state of ['hidden', 'visible']) {
        Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
        document.dispatchEvent(new Event('visibilitychange'));
      }
    });
  }
}
