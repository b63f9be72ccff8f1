import type { Locator } from '@playwright/test';
import type { Account } from '../backend/accounts.ts';
import type { TakeLook } from '../backend/records/orders.ts';
import { openAwards } from '../backend/records/projectAwards.ts';
import type { Backend } from '../backend/server.ts';
import type { App } from './app.ts';

/** The card that contains this text, usually a report's number. */
export const cardOf = (app: App, report: string): Locator =>
  app.page
    .locator('[tabindex="-1"]')
    .filter({ has: app.text(report), visible: true })
    .last();

/** The agent's three newest viewings that have an award but no application for it. */
export function openLooks({ records }: Backend) {
  const agent = records.accounts.find(({ login }) => login === 'agent') as Account;
  return openAwards(records, agent)
    .sort((a, b) => b.visitedAt.localeCompare(a.visitedAt))
    .slice(0, 3) as [TakeLook, TakeLook, TakeLook];
}

/** The report numbers of the viewings that `openLooks` returns. */
export const openReports = (backend: Backend) =>
  openLooks(backend).map(({ report }) => report.number) as [string, string, string];
