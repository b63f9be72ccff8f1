/*
 * Tests the message pages, with their unread counts, search and links to orders, and the address
 * book with its lists and cards. The tests act as a user on the page and change the backend from
 * the side, by writing or deleting records or by intercepting a path so that it fails, lags or
 * returns made-up data. Where unread messages matter, a test first counts them in the records or
 * on the page and then checks the difference. Two tests hold back the response of the message list
 * until the user has acted, to check that outdated data doesn't bring unread marks back.
 */
import type { Page } from '@playwright/test';
import { notifyOfOrder } from '../backend/orderNotifications.ts';
import { deleteTaskMessages, notify } from '../backend/records/messages.ts';
import { type App, expect, test } from './app.ts';

/**
 * Counts the agent's messages in the records at the moment of the call, whoever is logged in. A
 * starting value must therefore be stored before anything is written or read.
 */
const unread = ({ backend: { records } }: App) =>
  records.messages.filter(({ account, isRead }) => account.login === 'agent' && !isRead).length;
const badge = (app: App, count: number) => expect(app.tab('消息')).toHaveText(`${count || ''}消息`);

test('messages are found, and read all at once', async ({ app, page, backend }) => {
  // Set before the app opens and kept up until `lift` is called, so that repeated requests can't
  // get past the failure before the reload text has been seen.
  const lift = backend.intercept('/message/getUnreadTypeList', { status: 500, times: Infinity });
  await app.open('agent');
  await app.tab('消息').click();
  await expect(app.text('重新加载')).toBeVisible();
  await lift();
  await app.text('重新加载').click();
  await app.text('签约消息').click();

  await app.button('搜索').click();
  const search = page.getByPlaceholder('搜索消息');
  await search.fill('火星');
  await search.press('Enter');
  await expect(app.text('抱歉，没有找到“火星”相关信息')).toBeVisible();
  await search.fill('认购单');
  await search.press('Enter');
  await expect(page.getByRole('button', { name: /认购单/ }).first()).toBeVisible();
  // Opening a message in the search results also marks it as read in the list beneath.
  const found = page.getByRole('button', { name: /\[未读\] 认购单/ }).locator('visible=true');
  // Must be taken before the message is opened. With 3 unread rows, both the results and the list
  // must then show 2.
  const count = await found.count();
  await found.first().click();
  await app.back();
  await expect(found).toHaveCount(count - 1);
  await app.text('取消').click();
  await expect(found).toHaveCount(count - 1);

  await expect(app.text('[未读]').first()).toBeVisible();
  // This failure meets the first click only: the marks must stay after it, and the second click on
  // the same button must clear them.
  backend.intercept('/message/getReadType', { code: -1, message: '系统繁忙' });
  await app.button('全部已读').click();
  await app.expectToast('系统繁忙');
  await expect(app.text('[未读]').first()).toBeVisible();
  await app.button('全部已读').click();
  await expect(app.text('[未读]')).toHaveCount(0);
  await app.back();
  // Only one category has been marked, so other messages may still be unread and the count is
  // taken afresh. The button on this page then clears the rest.
  await badge(app, unread(app));
  await app.button('全部已读').click();
  await badge(app, 0);
});

test('a user who settles an order from its message continues in the list, which keeps its filters', async ({
  app,
  page,
}) => {
  await app.open('auditor');
  await app.tab('消息').click();
  await app.text('客源消息').click();
  await app.text('报备单待审核').first().click();
  await page.getByRole('link').click();
  await app.button('通过').click();
  await app.text('确认').click();
  await expect(page.getByRole('tab', { name: '复访' })).toBeVisible();

  await app.button('筛选').click();
  await page.getByRole('checkbox', { name: '待审核', exact: true }).click();
  await app.text('确定').click();
  // The order approved a moment ago must not appear under the filter for pending ones.
  await expect(app.visibleText('审核通过')).toHaveCount(0);
  await app.tap(app.visibleText('报备单号：').first());
  await app.button('通过').click();
  await app.text('确认').click();
  await expect(page.getByRole('tab', { name: '复访' })).toBeVisible();
  // Both checks are needed: pending orders are listed and approved ones are not, so the filter has
  // survived the visit to the second order.
  await expect(app.visibleText('待审核').first()).toBeVisible();
  await expect(app.visibleText('审核通过')).toHaveCount(0);
  // One step back must show the link in the message again, not the orders settled since.
  await app.back();
  await expect(page.getByRole('link')).toBeVisible();
});

test('messages about a revisit lead to it, for its auditor and for its agent', async ({
  app,
  page,
  backend: { records },
}) => {
  // The revisit must belong to `agent`, because that user later looks for the message about its
  // rejection.
  const revisit = records.revisits.find(
    ({ status, agent }) => status === 'pending' && agent.login === 'agent',
  );
  if (!revisit) throw new Error('no pending revisit');
  // Called before the app opens, so that the auditor's list has the message from its first load.
  notifyOfOrder(records, revisit);
  const open = async (title: string) => {
    await app.tab('消息').click();
    await app.text('客源消息').click();
    await app.text(title).first().click();
    await page.getByRole('link').click();
    await expect(app.text('复访单').last()).toBeVisible();
  };
  await app.open('auditor');
  await open('复访单待审核');
  await app.button('驳回').click();
  await app.field('驳回原因').fill('照片看不清');
  await app.text('提交').click();
  await app.expectToast('驳回成功');
  await app.changeUser('agent');
  await open('复访单驳回');
  await expect(app.text('照片看不清')).toBeVisible();
});

test('a message about a settled matter says so, and leaves the lists', async ({
  app,
  page,
  backend: { records },
}) => {
  const newest = records.messages.find(
    ({ account, title }) => account.login === 'auditor' && title === '报备单待审核',
  );
  // `deleteTaskMessages` below needs the task, so a message without one is no use here.
  if (!newest?.task) throw new Error('no report to audit');
  const row = page.getByRole('button', { name: newest.reportNumber });
  await app.open('auditor');
  await app.tab('消息').click();
  await app.text('客源消息').click();
  await expect(row).toBeVisible();
  await app.button('搜索').click();
  const search = page.getByPlaceholder('搜索消息');
  await search.fill('报备单待审核');
  await search.press('Enter');
  await expect(row).toBeVisible();

  // Deleted while the row is still on the screen, so that the click opens a message the backend no
  // longer has. The row must then leave the search results and, once the search is closed, the
  // list.
  deleteTaskMessages(records, newest.task);
  await row.click();
  await app.expectToast('该消息不存在，所述事项可能已处理');
  await expect(app.text('取消')).toBeVisible();
  await expect(row).toHaveCount(0);
  await app.text('取消').click();
  await expect(app.button('搜索')).toBeVisible();
  await expect(row).toHaveCount(0);
});

test('colleagues are found by where they work and by name', async ({ app, page, backend }) => {
  await app.open('agent');
  // Spoils the first click only; the second must open the address book as usual.
  backend.intercept('/addressBook/getUserInfoType', { code: -1, message: '通讯录维护中' });
  await app.text('通讯录').click();
  await app.expectToast('通讯录维护中');
  await app.text('通讯录').click();
  await app.text('安栖湖西店（4）').click();
  await app.button('拨打何雨桐').click();
  await expect(app.text('是否拨打:13900001001')).toBeVisible();
  await app.text('取消').click();
  await app.text('何雨桐').click();
  await expect(app.text('系统号：13900001001')).toBeVisible();
  await expect(app.button('拨打电话')).toBeVisible();
  // A colleague's card offers a call but no editing. The user's own card, tested further down, is
  // the reverse.
  await expect(app.text('编辑资料')).toBeHidden();
  await app.back();
  await page.getByRole('link', { name: '苏州安栖房地产经纪有限公司' }).click();
  await app.text('姓名').click();
  const search = page.getByPlaceholder('人员姓名、电话、职位');
  await search.fill('店东');
  await search.press('Enter');
  // The search is by position, yet the row is recognised by its name; `^` requires the name at the
  // start, and the count rules out a duplicate.
  await expect(page.getByRole('button', { name: /^王建国/ })).toHaveCount(1);

  // Only people found disappear while the user types.
  await search.fill('店长');
  await expect(app.text(/^请输入“联系人、电话、职位”/)).toBeVisible();
  await search.fill('');
  await expect(app.text(/^请输入“联系人、电话、职位”/)).toBeVisible();
  await search.fill('没有这个人');
  await search.press('Enter');
  await expect(app.text('没有这个人')).toBeVisible();
  await search.fill('店长');
  await expect(app.text('没有这个人')).toBeVisible();
});

test('a manager goes down from the companies of the city, and back by the trail', async ({ app, page }) => {
  await app.open('manager');
  await app.text('通讯录').click();
  await app.text('苏州公司').click();
  await expect(app.text('郑海燕')).toBeVisible();
  await app.text(/^案场（/).click();
  await page.getByRole('link', { name: '苏州公司' }).click();
  await expect(app.text(/^渠道拓展（/)).toBeVisible();
  // After the jump up by the trail, one step back must reach the companies, not the department
  // visited in between.
  await app.back();
  await expect(app.text('苏州禾邻房地产经纪有限公司')).toBeVisible();
});

test('both lists of the address book keep their scroll position', async ({ app, page, backend }) => {
  // Forty rows give both lists enough length to scroll, with row 25 as the mark to find again.
  const many = Array.from({ length: 40 }, (_, index) => index + 1);
  backend.intercept('/addressBook/getDepartmentByCompanyId', {
    data: many.map((id) => ({ functionalDepartmentId: `${id}`, functionalDepartmentName: `${id}部` })),
  });
  backend.intercept('/addressBook/contractSearchByName', {
    data: { data: many.map((id) => ({ userId: `${id}`, userName: `${id}号` })), page: 1, totalPages: 1 },
  });
  const scrollTo = async (text: string) => {
    // Wheel events go to the element under the pointer, so the pointer has to be over the list
    // first.
    await page.mouse.move(180, 500);
    // Scrolls by 300 pixels per attempt and tries again until the text is in the viewport. The
    // short timeout keeps a failed attempt from holding up the next.
    await expect(async () => {
      await page.mouse.wheel(0, 300);
      await expect(app.text(text)).toBeInViewport({ timeout: 100 });
    }).toPass();
    await app.waitForScrollEnd();
  };
  await app.open('agent');
  await app.text('通讯录').click();
  await expect(app.text('1部')).toBeVisible();
  await scrollTo('25部');
  await app.text('姓名').click();
  const search = page.getByPlaceholder('人员姓名、电话、职位');
  await search.fill('号');
  await search.press('Enter');
  await expect(app.text('1号')).toBeVisible();
  await scrollTo('25号');
  // Each list must come back at its own position, although the other was scrolled and shown in
  // between.
  await app.text('职能').click();
  await expect(app.visibleText('25部')).toBeInViewport();
  await app.text('姓名').click();
  await expect(app.visibleText('25号')).toBeInViewport();
});

test('the user’s own card leads to their data and shows what was changed', async ({ app }) => {
  await app.open('agent');
  await app.tab('我的').click();
  await app.button('个人信息').click();
  await expect(app.text('拨打电话')).toBeHidden();
  await app.button('编辑资料').click();
  await app.field('姓名').fill('陈小明');
  await app.button('保存').click();
  await expect(app.text('个人主页')).toBeVisible();
  await expect(app.text('陈小明').locator('visible=true').last()).toBeVisible();
  await expect(app.text('门店')).toBeVisible();
});

test('the count follows new messages on every tab, and marking them as read holds nobody up', async ({
  app,
  page,
  backend,
}) => {
  // Installed before the app opens, so that its timers run on this clock and `runFor` can let half
  // a minute pass without waiting for it.
  await page.clock.install();
  await app.open('agent');
  const write = () =>
    notify(
      backend.records,
      backend.records.accounts.filter(({ login }) => login === 'agent'),
      { about: 'system', title: '维护通知', content: '今晚维护' },
    );
  const before = unread(app);
  await badge(app, before);
  write();
  // The first message shows up on changing the tab, the second after 30 seconds in which the user
  // does nothing.
  await app.tab('我的').click();
  await badge(app, before + 1);
  write();
  await page.clock.runFor(30_000);
  await badge(app, before + 2);

  await app.tab('消息').click();
  const category = page.getByRole('button', { name: '系统消息' });
  // The button's text starts with its count, so for `2系统消息` parsing stops at the first character
  // that isn't a digit and gives 2.
  const marked = Number.parseInt(await category.innerText(), 10);
  write();
  // Advances the clock in small steps: during one long step, the request would time out.
  await expect(async () => {
    await page.clock.runFor(5000);
    await expect(category).toHaveText(new RegExp(`^${marked + 1}系统消息`), { timeout: 1000 });
  }).toPass();

  // Tops the agent up to 120 unread messages, writing 110 if there were 10, so that the count
  // passes 99 and is shown as `99+`.
  for (let count = unread(app); count < 120; count += 1) write();
  await app.tab('消息').click();
  await expect(app.text('99+').last()).toBeVisible();
  // The answer takes 1500 ms but the next click is allowed only 1000 ms, so the test fails if the
  // page waits for the answer.
  backend.intercept('/message/getReadAll', { delay: 1500 });
  await app.button('全部已读').click();
  await app.text('系统消息').click({ timeout: 1000 });
  await expect(app.button('搜索')).toBeVisible();
  await app.back();
  await badge(app, 0);
});

/** Holds responses with messages. `written` resolves once the backend has written the first one. */
async function holdLists(page: Page) {
  const written = Promise.withResolvers<void>();
  const released = Promise.withResolvers<void>();
  await page.route('**/message/getMessageList', async (route) => {
    // The request reaches the backend at once and only its answer is kept back. The answer
    // therefore shows the messages as they were before whatever the test does next.
    const response = await route.fetch({ maxRetries: 2 });
    written.resolve();
    await released.promise;
    await route.fulfill({ response });
  });
  return {
    written: written.promise,
    release: async () => {
      // The wait begins before the release; otherwise the response could pass unnoticed and the
      // wait would never end.
      const response = page.waitForResponse('**/message/getMessageList');
      released.resolve();
      await response;
      await page.unrouteAll();
    },
  };
}

test('messages that were loading when all were marked as read are read', async ({ app, page }) => {
  await app.open('agent');
  await app.tab('消息').click();
  // In place before the category is opened, so that its very first load is caught.
  const list = await holdLists(page);
  await app.text('签约消息').click();
  await list.written;
  const marked = page.waitForResponse('**/message/getReadType');
  await app.button('全部已读').last().click();
  await marked;
  await list.release();
  // Proves that the late list is on the screen. Without this, the count of zero below would also
  // hold for a page that is still empty.
  await expect(app.text('查看详情').first()).toBeVisible();
  await expect(app.text('[未读]')).toHaveCount(0);
});

test('a message that is opened while its list reloads stays read', async ({ app, page }) => {
  await app.open('agent');
  await app.tab('消息').click();
  await app.text('签约消息').click();
  const unreadRows = page.getByRole('button', { name: /\[未读\]/ });
  await expect(unreadRows.first()).toBeVisible();
  const count = await unreadRows.count();
  // Starts only after the first load and the count, so that it holds the reload caused by
  // `comeBack`.
  const list = await holdLists(page);
  await app.comeBack();
  // The backend must have written its answer before the message is opened, or the answer would
  // already show it as read and the test would prove nothing.
  await list.written;
  await unreadRows.first().click();
  await app.back();
  await expect(unreadRows).toHaveCount(count - 1);
  await app.releaseResponse(list.release);
  // Checked again because the released answer still has the opened message as unread.
  await expect(unreadRows).toHaveCount(count - 1);
});

test('an account without login right keeps its number of unread messages', async ({ app, backend }) => {
  await app.open('agent');
  await badge(app, unread(app));
  // The answer has an error code and no count, so the tab must keep the number it had.
  backend.intercept('/message/getUnreadCountAll', { code: -29001 });
  await app.comeBack();
  await app.confirm();
  await badge(app, unread(app));
});
