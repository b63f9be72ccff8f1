/*
 * Reports a customer and copies the report in a page opened under a host name other than
 * `localhost`. Browsers offer their clipboard API only in a secure context, so copying has to work
 * without it here.
 */
import { App, expect, test } from './app.ts';
import { row } from './formSteps.ts';
import { reportCustomer } from './orderSteps.ts';

test('a phone that opens the app by the address of a computer reports a customer and copies the report', async ({
  page,
  backend,
}) => {
  const url = backend.url.replace('localhost', 'computer.test');
  // Only the address differs; the records read below are still those of the same backend.
  const app = new App(page, { ...backend, url });
  await app.openByLogin('agent');
  // In a secure context the test would prove nothing about copying.
  expect(await page.evaluate(() => isSecureContext)).toBe(false);
  await app.text('新房报备').first().click();
  await app.button('新增报备').click();
  await row(app, '添加楼盘').click();
  await page.getByRole('checkbox').first().click();
  await app.text('保存').last().click();
  await reportCustomer(app, '欧阳建国');
  const report = backend.records.reports.find(({ customer }) => customer.name === '欧阳建国');
  await app.goTo('EstateReportDetail', { reportId: report?.id ?? '', hasCaseInfo: true });
  await app.text('一键复制').click();
  await expect(app.toast()).toHaveText('复制成功');
  expect(await app.pasted()).toContain('欧阳建国');
});
