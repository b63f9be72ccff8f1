import type { Browser, Locator, Page } from '@playwright/test';
import type { Backend } from '../backend/server.ts';
import { App, expect } from './app.ts';

/** Opens the app for a user, in a browser of their own. */
export async function phoneOf(browser: Browser, backend: Backend, login: string) {
  const context = await browser.newContext();
  const app = new App(await context.newPage(), backend);
  await app.open(login);
  return app;
}

/** Opens the app for another user, and taps a list or tab there. */
export async function person(browser: Browser, backend: Backend, login: string, list = '店东对账') {
  const app = await phoneOf(browser, backend, login);
  await app.tap(app.text(list).first());
  return app;
}

/** Taps until the content is visible, since a tap right after a scroll opens nothing. */
export const tapUntilVisible = (link: Locator, content: Locator) =>
  expect(async () => {
    if (!(await content.isVisible())) await link.click({ timeout: 1000 });
    await expect(content).toBeVisible({ timeout: 1000 });
  }).toPass({ timeout: 15_000 });

export async function goHome(app: App) {
  const back = app.button('返回').last();
  await expect(async () => {
    if (!(await app.tab('首页').isVisible())) await back.click({ timeout: 1000 });
    await expect(app.tab('首页')).toBeVisible({ timeout: 1000 });
  }).toPass({ timeout: 15_000 });
  await app.tab('首页').click();
}

/** Taps `answer` on the page that asks for consent. The page may close during the tap. */
export async function decide(consentPage: Page, answer: string) {
  const closed = consentPage.waitForEvent('close');
  await consentPage
    .getByText(answer)
    .click({ noWaitAfter: true })
    .catch(() => undefined);
  await closed;
}
