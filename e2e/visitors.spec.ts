/*
 * Tests an agent's visitors: calling them, entering them as customers and looking at their
 * history. `ownVisitors` reads the agent's records from the backend, and `openVisitors` and
 * `openVisitor` show the list or one visitor's page. Several tests pair a record with a row by
 * position, so the sample visitors' order matters.
 */
import { type App, expect, test } from './app.ts';
import { pick } from './formSteps.ts';

const CALL = '/visitors/customer/user/updateCallNum';

/**
 * The order is that of the backend's records. The tests rely on it: the first visitor has a phone
 * number, the second has none, and the third has the number of a known customer.
 */
const ownVisitors = ({ backend }: App) =>
  backend.records.visitors.filter(({ agent }) => agent.login === 'agent');
const dialog = ({ page }: App) => page.getByRole('dialog');

/**
 * Waits for a row's button, so that callers can use the list right away.
 */
async function openVisitors(app: App) {
  await app.open('agent');
  await app.goTo('VisitorManager');
  await expect(app.text('录入').first()).toBeVisible();
}

const openVisitor = (app: App, id = '') => app.goTo('VisitorManagerDetail', { id });

test('a call to a visitor counts, and asks before it dials', async ({ app, page }) => {
  const [first, withoutPhone] = ownVisitors(app);
  await openVisitors(app);
  // Holds the request that counts the call, to show that the question appears without waiting for
  // it.
  const call = app.backend.intercept(CALL, { isHeld: true });
  await app.text('打电话').first().click();
  await expect(dialog(app)).toContainText(`是否拨打:${first?.phone}`);
  await dialog(app).getByText('取消').click();
  await app.releaseResponse(call);
  // The call counts although the user cancelled: counting belongs to the tap on the button, not to
  // the dialling.
  expect(first?.calls).toBe(1);

  await openVisitor(app, first?.id);
  await expect(app.text('拨打1次')).toBeVisible();
  await page.getByRole('button', { name: '复制手机号码' }).click();
  await app.expectToast(/^复制/);
  await openVisitor(app, withoutPhone?.id);
  await expect(app.heading('访客详情')).toBeVisible();
  await expect(page.getByRole('button', { name: '复制手机号码' })).toBeHidden();
  await app.text('打电话').last().click();
  await expect(app.toast()).toHaveText('号码不存在');
  await expect(dialog(app)).toBeHidden();
});

test('a visitor who is a known customer leads to that customer', async ({ app }) => {
  const known = app.backend.records.customers.find(({ phones }) =>
    phones.includes(ownVisitors(app)[2]?.phone ?? ''),
  );
  await openVisitors(app);
  await app.text('录入').nth(2).click();
  await expect(dialog(app)).toContainText('该客源已存在，可去【已录入】列表或【客源列表】查看详情');
  // A click beside the dialog must not close it, as the next step needs its button.
  await app.page.mouse.click(10, 10);
  await dialog(app).getByText('确认').click();
  await expect(app.heading('客源详情')).toBeVisible();
  await expect(app.text(known?.name ?? '')).toBeVisible();
});

test('lists and page update when a visitor has been entered', async ({ app, page }) => {
  const [first] = ownVisitors(app);
  if (!first) throw new Error('no visitor');
  await openVisitors(app);
  await app.text('查看更多').first().click();
  await expect(app.text('录入客源')).toBeVisible();

  // Changes the record directly in the backend, which the page can't notice. The event below tells
  // it that customers have changed, so that it updates.
  first.customer = app.backend.records.customers.find(({ agent }) => agent === first.agent) ?? null;
  await page.evaluate(() => zvhm.emit('recordsChanged', ['customers']));
  await expect(app.text('查看客源详情')).toBeVisible();
  // Counts visible elements only, since the list beneath this page can still contain the number.
  await expect(app.text(first.phone).filter({ visible: true })).toHaveCount(0);
  await app.back();
  await expect(page.getByRole('tabpanel', { name: '可维护' }).getByText(first.phone)).toHaveCount(0);
  await page.getByRole('tab', { name: '已录入' }).click();
  await expect(page.getByRole('tabpanel', { name: '已录入' }).getByText(first.nickname)).toBeInViewport();
});

test('a visitor whose customer has become invalid can be entered again', async ({ app, page }) => {
  // Needs a visitor who already has a customer. Once that customer is marked as invalid, the
  // visitor's page must offer entering again.
  const visitor = ownVisitors(app).find(({ customer }) => customer);
  if (!visitor?.customer) throw new Error('no customer');
  await app.open('agent');
  await app.goTo('CustomerDetail', { id: visitor.customer.id });
  await app.text('无效客户').click();
  await pick(app, '申请原因', '暂不考虑');
  await page.getByPlaceholder('输入原因').fill('已在外地买房');
  await app.text('提交').click();
  await expect(app.heading('客源详情')).toBeHidden();
  await openVisitor(app, visitor.id);
  await expect(app.text('录入客源')).toBeVisible();
});

test("a visitor's history leads to the estates", async ({ app, page }) => {
  const [first] = ownVisitors(app);
  await openVisitors(app);
  // Both requests of the page fail once. The two parts show different texts for it, and a tap on
  // each reloads that part.
  app.backend.intercept('/visitors/customer/detail', { status: 500 });
  app.backend.intercept('/visitors/customer/detailHouse', { status: 500 });
  await openVisitor(app, first?.id);
  await app.text('加载失败，点击重新加载').click();
  await expect(app.text('浏览时长')).toBeVisible();
  await app.text('加载失败，暂无获取相关数据').click();
  await page.getByRole('button', { name: first?.visits[0]?.estate.name }).first().click();
  await expect(app.text(first?.visits[0]?.estate.name ?? '').last()).toBeVisible();
  await expect(app.heading('访客详情')).toBeHidden();
});
