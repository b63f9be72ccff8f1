/*
 * Checks what a page shows when a response is slow, fails or has gone out of date. The slow or
 * failing answer is set up right before the action that asks for it, so that it meets that request
 * and not an earlier one. The tests then look for the old content to go away before they accept
 * the new.
 */
import { expect, test } from './app.ts';

test('the home page shows no figures and no homes of another choice', async ({ app, page, backend }) => {
  await app.open('agent');
  const commission = page.getByText('认购业绩').locator('..');
  await expect(commission).toContainText('¥');
  // The delay holds the placeholder on screen long enough to be seen. A page that kept the old
  // figure would still show ¥ instead of --.
  backend.intercept('/dataBoard/store/agent/kanban', { delay: 2000 });
  await page.getByRole('tab', { name: '本月' }).click();
  await expect(commission).toContainText('--');
  await expect(commission).toContainText('¥');

  const homes = page.getByText(/^\d+ 元\/m²$/);
  await expect(homes.first()).toBeAttached();
  backend.intercept('/newHouse/houseList/es', { status: 500 });
  await app.button('价格').click();
  await page.getByRole('radio', { name: '100万以下' }).click();
  await app.text('确定').click();
  await expect(app.text('加载失败，暂无获取相关数据')).toBeInViewport();
  // Homes that were loaded before the new price was chosen must not stay beneath the error.
  await expect(homes).toHaveCount(0);
});

test('a lost response to the check of the grants does not end a session', async ({ app, page, backend }) => {
  // Set before the login, because the check of the grants is part of starting the session.
  backend.intercept('/login/authority', { status: 500 });
  await app.openByLogin('agent');
  await expect(app.text('我的作业')).toBeVisible();
  // A logout that doesn't happen leaves nothing to wait for, so the failed check gets a fixed time
  // to do its harm.
  await page.waitForTimeout(1500);
  await expect(app.tab('我的')).toBeVisible();
});

test('the pool shows no customers of another filter', async ({ app, page, backend }) => {
  await app.open('manager');
  await app.goTo('CustomerPool');
  const cards = page.getByText(/^委托时间/);
  await expect(cards.first()).toBeVisible();
  await app.text('筛选').click();
  await app.text('三星').click();
  backend.intercept('/customPool/list', { delay: 2000 });
  await app.text('确定').click();
  await expect(cards).toHaveCount(0);
  await expect(cards.first()).toBeVisible();
});

test('a customer’s deals show their current state', async ({ app, page, backend }) => {
  const report = backend.records.reports.find(
    ({ agent, status }) => agent.login === 'agent' && status === 'pending',
  );
  if (!report) throw new Error('no report waits');
  await app.open('agent');
  await app.goTo('CustomerDetail', { id: report.customer.id });
  await page.getByRole('tab', { name: '成交详情' }).click();
  await expect(app.text(report.number)).toBeVisible();
  await expect(app.text('待审核').first()).toBeVisible();

  await app.goTo('EstateReportDetail', { reportId: report.id });
  await app.text('无效报备单').click();
  await app.text('确认').last().click();
  await expect(app.toast()).toHaveText('无效成功');
  // The app now leaves the report and shows the order lists.
  await page.getByRole('tab', { name: '认购', exact: true }).waitFor();
  await app.back();
  await expect(app.text('客源详情')).toBeVisible();
  await expect(app.text('待审核')).toHaveCount(0);
  // Shows that the deal is still listed. Without this, an empty list would satisfy the line above
  // too.
  await expect(app.text(report.number)).toBeVisible();
});
