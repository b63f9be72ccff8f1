import { test as base, expect, type Locator, type Page } from '@playwright/test';
import { PASSWORD } from '../backend/accounts.ts';
import { type Backend, startBackend } from '../backend/server.ts';
import type { RouteName, RouteParams } from '../src/core/routes.ts';
import type {} from '../src/shell/testAccess.ts';
import { forgetNewFunctions } from './oldBrowser.ts';
import { keepSession, storedSession } from './sessions.ts';

/** They lead through many pages, and so meet most of what another backend writes otherwise. */
const LONG_WALKS = /(Walk|businessDay)\.spec\.ts$/;

export const test = base.extend<{ app: App; backend: Backend; otherPhones: undefined }>({
  /** A backend of its own for each test: what one test changes, no other sees. */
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
  /** Phones that a test took up beside its own are put away: pages left open would slow the next test's. */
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
 * Right after a list has been scrolled, a tap opens no page. The runner scrolls to what it clicks, in the same instant;
 * only the scrolls that a test makes by wheel or finger are to count.
 */
function ignoreOwnScrolls() {
  let lastGesture = Number.NEGATIVE_INFINITY;
  const note = () => {
    lastGesture = performance.now();
  };
  addEventListener('wheel', note, { capture: true, passive: true });
  addEventListener('touchmove', note, { capture: true, passive: true });
  addEventListener('pointermove', ({ buttons }) => buttons && note(), true);
  const enable = () => {
    if (performance.now() - lastGesture > 1000) globalThis.zvhm?.NavigationService.enablePushAction();
  };
  for (const tap of ['pointerup', 'click']) addEventListener(tap, enable, true);
}

/** For what leaves by itself: on a busy machine it may be gone before the tap arrives. */
const tapUnlessGone = (target: Locator) =>
  target.click({ timeout: 2000 }).catch(() => expect(target).toBeHidden());

const WITHIN_REACH = 'xpath=self::*[not(ancestor-or-self::*[@inert or @aria-hidden="true"])]';

/** A panel on its way. On a busy machine the runner would press it in one place and let go in another. */
const SLIDING_PANEL = '[role=dialog] > [style*="translateY"]:not([style*="translateY(0px)"])';

/** The app as its user sees it. */
export class App {
  readonly page: Page;
  readonly backend: Backend;
  readonly #slidingPanel: Locator;
  #clock: Promise<void> | undefined;

  constructor(page: Page, backend: Backend) {
    this.page = page;
    this.backend = backend;
    this.#slidingPanel = page.locator(SLIDING_PANEL).first();
    // It arrives before whatever the page is asked for next.
    void page.addInitScript(ignoreOwnScrolls);
    void page.addInitScript(forgetNewFunctions);
    // The runner waits until it's gone, and has nothing else to do. A driver for another browser may lack that.
    void page.addLocatorHandler?.(this.#slidingPanel, async () => {});
  }

  /** A text within reach: neither on the page beneath nor on the tab beside, which are there as well. */
  text = (text: string | RegExp) =>
    this.page.getByText(text, { exact: typeof text === 'string' }).locator(WITHIN_REACH);
  /** The same where it shows: a long list and a closed panel have more than that. */
  visibleText = (text: string | RegExp) => this.text(text).filter({ visible: true });
  /** A label of a record, with its value. */
  entry = (label: string) => this.text(`${label}：`).last().locator('xpath=..');
  button = (name: string | RegExp) =>
    this.page.getByRole('button', { name, exact: typeof name === 'string' });
  heading = (name: string) => this.page.getByRole('heading', { name, exact: true });
  field = (name: string) => this.page.getByRole('textbox', { name, exact: true });
  back = () => this.button('返回').last().click();
  /** A tab of the page, not a main one. */
  pageTab = (name: string | RegExp) => this.page.getByRole('tab', { name, exact: typeof name === 'string' });
  /** Answers the open question. */
  confirm = (answer = '确定') =>
    this.page.getByRole('alertdialog').getByText(answer, { exact: true }).click();
  /** The main tabs. */
  tabs = () => this.page.getByRole('tablist', { name: '主导航' }).getByRole('tab');
  tab = (name: string) => this.page.getByRole('tablist', { name: '主导航' }).getByRole('tab', { name });
  toast = () => this.page.getByRole('alert');
  /** The app says so, and its user takes the message away. */
  async expectToast(text: string | RegExp) {
    await expect(this.toast()).toHaveText(text);
    await this.clearToast();
  }
  clearToast = () => tapUnlessGone(this.toast());

  /** Scrolls there and taps once the scroll is over, as a user does: the tap that stops it opens no page. */
  async tap(target: Locator) {
    // While something lies over the target, the browser scrolls it back and forth; that must be over, too.
    await target.click({ trial: true });
    await this.waitForScrollEnd();
    await target.click();
  }

  /** Waits until nothing scrolls any more, and until a tap opens pages again. */
  async waitForScrollEnd() {
    await this.page.evaluate(async () => {
      let lastScroll = performance.now();
      const note = () => {
        lastScroll = performance.now();
      };
      addEventListener('scroll', note, true);
      // Lists hear of the last scroll 100 ms after it.
      while (performance.now() - lastScroll < 150) await new Promise(requestAnimationFrame);
      removeEventListener('scroll', note, true);
      zvhm.NavigationService.enablePushAction();
    });
  }

  /** Waits until the page has taken in whatever was answered by now. */
  async settle() {
    await this.page.evaluate(async () => {
      // What is asked for later arrives later.
      await fetch('/favicon.ico');
      for (let frame = 0; frame < 5; frame += 1) await new Promise(requestAnimationFrame);
    });
  }

  /** Has a held answer given at last, and waits until the page has taken it in. */
  async answer(lift: () => Promise<void>) {
    await lift();
    await this.settle();
  }

  /** Lets the time of throttles and pauses pass at once. */
  async wait(milliseconds: number) {
    // A second one would set the clock back.
    this.#clock ??= this.page.clock.install();
    await this.#clock;
    await this.page.clock.fastForward(milliseconds);
  }

  /** From then on no time passes but what the test lets pass, however busy the machine. */
  async stopClock() {
    await this.wait(1000);
    // A panel would be on its way for ever.
    await this.page.removeLocatorHandler?.(this.#slidingPanel);
    await this.page.clock.pauseAt(await this.page.evaluate(() => Date.now() + 1000));
  }

  /** Opens the app and leaves the launch picture. */
  async start() {
    await this.page.goto(this.backend.url);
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

  /** From the first start to the main tabs, through the login form. */
  async openByLogin(account: string) {
    await this.start();
    await this.text('同意').click();
    await this.login(account);
    await this.#seeTabs();
  }

  /** To the main tabs, as a user who has logged in before. */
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
    // Later starts find what the app itself has left.
    await givingSession.dispose();
    await this.#seeTabs();
  }

  /** Another person uses the app on the same phone. */
  async changeUser(account: string) {
    await this.page.evaluate(() => zvhm.NavigationService.resetToLoginPage());
    await this.login(account);
    await this.#seeTabs();
  }

  async #seeTabs() {
    await expect(this.tab('我的')).toBeVisible();
    // The tabs check the grants as soon as they are there, one check at a time.
    await this.page.waitForFunction(() => !zvhm.appStore.getState().app.isCheckedAuthority);
  }

  /** Opens a page as a message does, above whatever is open. */
  goTo<Name extends RouteName>(name: Name, params?: RouteParams[Name]) {
    return this.page.evaluate(
      ([route, given]) => zvhm.NavigationService.goPage(given as never, route as never),
      [name, params] as const,
    );
  }

  /** What was sent to that path, in order. */
  requestsTo = (path: string) =>
    this.backend.calls
      .filter((call) => call.path === path)
      .map(({ body }) => body as Record<string, unknown>);

  /** Opens a section of the gallery, for which nobody has to be logged in. */
  async openGallery(section: string) {
    await this.start();
    await this.text('同意').click();
    await this.page.evaluate((name) => zvhm.openGallery(name), section);
  }

  /** What pasting gives. */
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

  /** Pulls with the mouse from one point to another. */
  async drag([x, y]: [number, number], [toX, toY]: [number, number], steps = 5) {
    const { mouse } = this.page;
    await mouse.move(x, y);
    await mouse.down();
    await mouse.move(toX, toY, { steps });
    await mouse.up();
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
