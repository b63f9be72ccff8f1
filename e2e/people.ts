import type { Browser, Locator } from '@playwright/test';
import type { Backend } from '../backend/server.ts';
import { App, expect } from './app.ts';

/** Another person at a phone of his own. */
export async function person(browser: Browser, backend: Backend, login: string, list = '店东对账') {
  const context = await browser.newContext();
  const app = new App(await context.newPage(), backend);
  await app.open(login);
  await app.tap(app.text(list).first());
  return app;
}

/** Taps until the page is there: right after something has scrolled, a tap opens none. */
export const tapFor = (link: Locator, content: Locator) =>
  expect(async () => {
    if (!(await content.isVisible())) await link.click({ timeout: 1000 });
    await expect(content).toBeVisible({ timeout: 1000 });
  }).toPass({ timeout: 15_000 });
