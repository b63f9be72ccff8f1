import type { Locator } from '@playwright/test';
import type { Backend } from '../backend/server.ts';
import type { App } from './app.ts';

/** The card of the application for a report. */
export const cardOf = (app: App, report: string): Locator =>
  app.page
    .locator('[tabindex="-1"]')
    .filter({ has: app.text(report), visible: true })
    .last();

/** The newest reports of the agent whose awards nobody has applied for. */
export const openReports = ({ records }: Backend) =>
  records.takeLooks
    .filter(({ id }) => ['take-look-1', 'take-look-20', 'take-look-52'].includes(id))
    .map(({ report }) => report.number) as [string, string, string];
