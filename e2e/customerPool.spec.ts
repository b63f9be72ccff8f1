/*
 * Plays through the pool of customers who have no agent: assigning several or one, searching,
 * opening a single customer, and a user without the right to assign. Expected totals come from the
 * backend's own records, so they follow each successful assignment. Every test goes through
 * `openPool` before it touches the page, and `assignTo` can follow once the list of agents is
 * showing. Replies are failed or held back before the tap that sends the request, since an
 * interception set later would miss it.
 */
import { type App, expect, test } from './app.ts';

const LIST = '/customPool/list';
const ASSIGN = '/replace/agent/custom';

/**
 * Reads the records afresh on each call, so the result shrinks as soon as an assignment gives a
 * customer an agent.
 */
const pooled = ({ backend }: App, storeId?: string) =>
  backend.records.customers.filter(({ agent, store }) => !agent && (!storeId || store.id === storeId));
/**
 * Takes the latest request to the path, so earlier loads of the list don't matter. It is undefined
 * until there has been one, and the callers poll for it.
 */
const lastBody = ({ backend }: App, path: string) =>
  backend.calls.findLast((call) => call.path === path)?.body;
const box = ({ page }: App, index: number) => page.getByRole('checkbox').nth(index);

/** Opens the pool. Its rows alternate between two stores of one owner, unless a test removes some. */
async function openPool(app: App, account: string, count = 16) {
  await app.open(account);
  await app.goTo('CustomerPool');
  // The total appears once the list has loaded. A test that removes rows has to pass its own
  // count.
  await expect(app.text(`总数${count}个`)).toBeVisible();
}

async function assignTo(app: App, agent: string) {
  // Leaves the outcome to the caller, because some tests make the request fail.
  await app.text(agent).click();
  await expect(app.text('是否将客源分配给该经纪人')).toBeVisible();
  await app.confirm();
}

test('customers of one store are selected, reviewed and assigned to an agent', async ({ app }) => {
  await openPool(app, 'manager');
  // Only customers of the same store can be assigned together.
  for (const id of ['store-1', 'store-2'])
    await expect(app.text(pooled(app, id)[0]?.store.name ?? '').first()).toBeVisible();
  await app.button('批量分配').click();
  await app.button('分配').last().click();
  await app.expectToast('请选择客源');
  // Rows of both stores are loaded, so selecting everything breaks the rule of one store per
  // assignment.
  await app.text('全选').click();
  await app.expectToast('请选择同一门店客源进行分配');

  // Near its corner, the checkbox is covered by neither the name nor the line below.
  await box(app, 0).click({ position: { x: 43, y: 43 } });
  // Rows 0 and 2 share a store and row 1 belongs to the other, so this tap is refused and the
  // count ends at 2 instead of 3.
  await box(app, 1).click();
  await app.expectToast('请选择同一门店客源进行分配');
  await box(app, 2).click();
  await app.text('已选择2个客源').click();
  await expect(app.text('客源明细')).toBeVisible();
  // Index -1 is the last checkbox. Unticking it counts only if the review is finished with 完成:
  // after 取消 there are still 2 selected, after the second round 1.
  await box(app, -1).click();
  await app.text('取消').last().click();
  await app.text('已选择2个客源').click();
  await box(app, -1).click();
  await app.text('完成').click();
  await expect(app.text('已选择1个客源')).toBeVisible();
  // Puts the dropped customer back, so two are assigned and the total falls from 16 to 14.
  await box(app, 2).click();
  // A tap right after a scroll opens nothing.
  await app.waitForScrollEnd();
  await app.button('分配').last().click();
  await expect(app.heading('客源分配')).toBeVisible();
  // The first attempt gets no reply at all, the second a refusal with its own message. Both have
  // to leave the page open with the agents, so that the third can succeed.
  await app.page.context().setOffline(true);
  await assignTo(app, '陈晓明');
  await app.expectToast('分配失败');
  await app.page.context().setOffline(false);
  app.backend.intercept(ASSIGN, { code: 7, message: '该经纪人已停用' });
  await assignTo(app, '陈晓明');
  await app.expectToast('该经纪人已停用');
  await expect(app.page.getByRole('img', { name: '已选择' })).toBeVisible();
  await assignTo(app, '陈晓明');
  await expect(app.toast()).toHaveText('分配成功');
  await expect(app.heading('客源池')).toBeVisible();
  await expect(app.text('总数14个')).toBeVisible();

  await app.clearToast();
  // The assignment has ended the selection mode.
  await app.button('批量分配').click();
  await expect(app.text('全选')).toBeVisible();
});

test('assigning a single customer keeps the others selected', async ({ app, page }) => {
  const others = pooled(app, 'store-2');
  const { records } = app.backend;
  // Leaves 8 of the 16 rows, all of store-1, so that 全选 doesn't meet the rule about stores.
  records.customers = records.customers.filter((customer) => !others.includes(customer));
  await openPool(app, 'shopkeeper', 8);
  await app.button('批量分配').click();
  await app.text('全选').click();
  await expect(app.text('已选择8个客源')).toBeVisible();
  // Assigns one customer through a button of their own while 8 are selected. The selection must
  // drop to 7, not end.
  await app.button('分配').first().click();
  // The spaces around the name are deliberate: the search must still find 何雨桐. That the other
  // agent disappears shows the filter is in effect before the tap.
  await page.getByPlaceholder('请输入经纪人姓名、手机号、系统号').fill(' 何雨 ');
  await expect(app.text('陈晓明')).toBeHidden();
  await assignTo(app, '何雨桐');
  await app.expectToast('分配成功');
  await expect(app.text('已选择7个客源')).toBeVisible();
  expect(pooled(app, 'store-1')).toHaveLength(7);
});

test('the pool is searched, narrowed and sorted, and the last choice counts', async ({ app, page }) => {
  await openPool(app, 'manager');
  const menu = (name: string) => page.getByRole('button', { name }).last();
  const wishes = (level: number) => pooled(app).filter((customer) => customer.wishes === level).length;
  const choose = async (level: string) => {
    await menu('筛选').click();
    await page.getByRole('radio', { name: level }).click();
    await app.text('确定').click();
  };
  // Holds the reply for one star while the later request for three stars is answered. When it
  // finally arrives, the total must still be that of three stars.
  const late = app.backend.intercept(LIST, { isHeld: true });
  await choose('一星');
  await choose('三星');
  await expect(app.text(`总数${wishes(3)}个`)).toBeVisible();
  await app.releaseResponse(late);
  await expect(app.text(`总数${wishes(3)}个`)).toBeVisible();

  await menu('排序').click();
  await page.getByRole('radio', { name: '带看次数正序' }).click();
  // The sort order joins the filter in the request and doesn't replace it.
  await expect.poll(() => lastBody(app, LIST)).toMatchObject({ customerWishes: 3, takeLookOrder: true });
  await menu('筛选').click();
  await app.text('重置').click();
  await app.text('确定').click();
  await expect(app.text('总数16个')).toBeVisible();

  const [first] = pooled(app);
  await page.getByRole('button', { name: '搜索' }).click();
  await page.getByPlaceholder('请输入姓名、联系方式、客户编号、备注').fill(first?.phones[0] ?? '');
  await page.keyboard.press('Enter');
  await expect(app.text('总数1个')).toBeVisible();
  await expect(app.text(first?.name ?? '')).toBeVisible();

  // Cancelling a second search keeps the first one's keyword.
  await app.wait(3000);
  await page.getByRole('button', { name: '搜索' }).click();
  await page.getByPlaceholder('请输入姓名、联系方式、客户编号、备注').fill('火星');
  await app.text('取消').click();
  // A new filter sends a new request, and its body shows which keyword is still in force.
  await choose('三星');
  await expect
    .poll(() => lastBody(app, LIST))
    .toMatchObject({ customerWishes: 3, keyword: first?.phones[0] });
});

test('a pool customer is shown and assigned on their own page', async ({ app, page }) => {
  await openPool(app, 'shopkeeper');
  const customer = pooled(app, 'store-1').find(({ notes }) => notes.length >= 3);
  app.backend.intercept('/customPool/detail', { status: 500 });
  await app.goTo('CustomerPoolDetail', { id: customer?.id ?? '' });
  await app.text('加载失败，点击重新加载').click();
  await expect(app.text('需求详情')).toBeVisible();
  // Checked after the details are visible, because a count of 0 would also hold on a page that is
  // still loading.
  await expect(app.text('修改')).toHaveCount(0);
  await app.text('跟进详情').click();
  await expect(app.text(customer?.notes[0]?.memo ?? '').last()).toBeVisible();
  await expect(app.text('写跟进')).toHaveCount(0);
  await expect(app.button('查看更多')).toBeVisible();

  await app.button('分配').click();
  await assignTo(app, '何雨桐');
  await expect(app.heading('客源详情')).toBeVisible();
  await app.expectToast('分配成功');
  await page.evaluate(() => zvhm.NavigationService.goBack());
  await expect(app.text('总数15个')).toBeVisible();
});

test('a user who may not assign customers can still see the pool', async ({ app }) => {
  app.backend.records.accounts
    .find(({ login }) => login === 'shopkeeper')
    ?.grants.delete('customerPoolDistribution');
  await openPool(app, 'shopkeeper');
  // Waits for a row first, so that the missing buttons aren't just a list that hasn't loaded. The
  // pattern below covers both 分配 and 批量分配.
  await expect(app.text(/^委托时间/).first()).toBeVisible();
  await expect(app.text(/分配/)).toHaveCount(0);
});
