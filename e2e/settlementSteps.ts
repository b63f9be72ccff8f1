import type { Page } from '@playwright/test';
import type { Backend } from '../backend/server.ts';
import { type App, expect } from './app.ts';
import { tapUntilVisible } from './people.ts';

/** The card of a statement in the list. */
export const card = (app: App, number: string) =>
  app.page
    .locator('[tabindex="-1"]')
    .filter({ has: app.text(number) })
    .last();

/** Opens a statement's page from the list. */
export const open = (app: App, number: string) => tapUntilVisible(card(app, number), app.text('状态').last());

export async function find(app: App, placeholder: RegExp, number: string) {
  const field = app.page.getByPlaceholder(placeholder);
  await field.fill(number);
  await field.press('Enter');
  await expect(app.page.getByRole('checkbox')).toHaveCount(1);
  await app.page.getByRole('checkbox').click();
}

/** On the office page, takes a step that no screen of the app offers. */
export async function takeStep(office: Page, { url }: Backend, task: string, name: string) {
  await office.goto(`${url}/office`);
  const step = office.locator('form').filter({ hasText: task }).getByRole('button', { name });
  await step.click();
  await expect(step).toHaveCount(0);
}
