/*
 * Follows an agent through their own customers: the list with its filters and search, calls,
 * notes, deals and giving a customer up. `openCustomers` opens the app and waits for rows, and
 * `openCustomer` then goes to one customer by id. Expected names and totals are computed from the
 * backend's records, which tests may also change before a page asks for them. Several tests hold a
 * reply back, move on to another customer or filter, and release it later to see that the outdated
 * answer isn't shown.
 */
import type { Page } from '@playwright/test';
import { fillCustomers } from '../backend/records/customers.ts';
import { type App, expect, test } from './app.ts';
import { pick } from './formSteps.ts';

const LIST = '/customer/list';
const NOTES = '/custom/follow/list';
/** Has reports, viewings, subscriptions and 23 notes. */
const FIRST = 'customer-1';

const menu = (page: Page, name: string) => page.getByRole('button', { name }).last();
/**
 * Returns the record itself, not a copy, so a test can change it and have the backend serve the
 * change. An unknown id throws here instead of surfacing later as a missing text.
 */
const customer = ({ backend }: App, id: string) => {
  const found = backend.records.customers.find((entry) => entry.id === id);
  if (!found) throw new Error(`no ${id}`);
  return found;
};
/**
 * Leaves out customers who were given up, so the count falls by one as soon as an invalidation is
 * recorded.
 */
const ownCustomers = ({ backend }: App) =>
  backend.records.customers.filter(({ agent, invalidation }) => agent?.login === 'agent' && !invalidation);

async function openCustomers(app: App) {
  await app.open('agent');
  await app.tab('客源').click();
  // Rows carry 打电话, so this waits for the list's content and not just for the tab.
  await expect(app.text('打电话').first()).toBeVisible();
}

async function openCustomer(app: App, id: string) {
  await app.goTo('CustomerDetail', { id });
  await expect(app.text('需求详情')).toBeVisible();
}

test('customers can be narrowed, sorted and searched', async ({ app, page }) => {
  const all = ownCustomers(app);
  // 三星 in the menu stands for `wishes` 3 in the records, and 一星 for 1.
  const favourites = all.filter(({ wishes }) => wishes === 3);
  await openCustomers(app);
  await expect(app.text(`总数${all.length}个`)).toBeVisible();

  await menu(page, '筛选').click();
  await page.getByRole('radio', { name: '三星' }).click();
  await app.text('确定').click();
  await expect(app.text(`总数${favourites.length}个`)).toBeVisible();
  // Unconfirmed choices are dropped.
  await menu(page, '筛选').click();
  await page.getByRole('radio', { name: '一星' }).click();
  // The first tap closes the menu with 一星 chosen but not confirmed, the second opens it again. It
  // must then show 三星, the last confirmed choice.
  await menu(page, '筛选').click();
  await menu(page, '筛选').click();
  await expect(page.getByRole('radio', { name: '三星' })).toBeChecked();
  await app.text('重置').click();
  await app.text('确定').click();
  await expect(app.text(`总数${all.length}个`)).toBeVisible();

  // A function, because `expect.poll` has to look up the latest request again on each try.
  const order = () => app.backend.calls.findLast(({ path }) => path === LIST)?.body;
  await menu(page, '排序').click();
  await page.getByRole('radio', { name: '带看次数倒序' }).click();
  await expect.poll(order).toMatchObject({ takeLookOrder: false });
  // The button now bears the name of the chosen order. Choosing that order once more takes it
  // back: the button reads 排序 again and the request sends null instead of false.
  await menu(page, '带看次数倒序').click();
  await page.getByRole('radio', { name: '带看次数倒序' }).click();
  await expect(menu(page, '排序')).toBeVisible();
  await expect.poll(order).toMatchObject({ takeLookOrder: null });

  const [first] = all;
  await page.getByRole('button', { name: '搜索' }).click();
  await page.getByPlaceholder('请输入姓名、联系方式、客户编号、备注').fill(first?.phones[0] ?? '');
  await page.keyboard.press('Enter');
  await expect(app.text('总数1个')).toBeVisible();
  await expect(app.text(first?.name ?? '')).toBeVisible();
});

test('a deleted keyword no longer filters the list', async ({ app, page }) => {
  // Installed before the app opens, so that the page's timers are under the test's control from
  // the start. `runFor` then fires what is due within three seconds without really waiting.
  await page.clock.install();
  await openCustomers(app);
  const open = async () => {
    await page.clock.runFor(3000);
    await page.getByRole('button', { name: '搜索' }).click();
  };
  const field = page.getByPlaceholder('请输入姓名、联系方式、客户编号、备注');
  await open();
  await field.fill('没有这个人');
  await field.press('Enter');
  await expect(app.text('抱歉，没有找到“没有这个人”相关信息')).toBeVisible();
  await open();
  // Text that was typed but not searched for is dropped by 取消, so the field must show the previous
  // keyword when it opens again.
  await field.fill('王');
  await app.text('取消').click();
  await open();
  await expect(field).toHaveValue('没有这个人');
  // Emptying the field counts even if the search is left with 取消. The drag down then reloads the
  // list, which has rows again.
  await app.button('清空').click();
  await app.text('取消').click();
  await app.drag([180, 250], [180, 600]);
  await expect(app.text('打电话').first()).toBeVisible();
});

test('the list shows the last choice, in whatever order the responses arrive', async ({ app, page }) => {
  const favourites = ownCustomers(app).filter(({ wishes }) => wishes === 3);
  const others = ownCustomers(app).filter(({ wishes }) => wishes === 1);
  await openCustomers(app);
  const choose = async (level: string) => {
    await menu(page, '筛选').click();
    await page.getByRole('radio', { name: level }).click();
    await app.text('确定').click();
  };
  // The reply to the first choice is held, so the second choice is answered before it.
  const first = app.backend.intercept(LIST, { isHeld: true });
  await choose('一星');
  await choose('三星');
  await expect(app.text(`总数${favourites.length}个`)).toBeVisible();
  await app.releaseResponse(first);
  await expect(app.text(`总数${favourites.length}个`)).toBeVisible();
  // Checks names as well as the total, since lists of two levels could happen to be equally long.
  for (const { name } of others) await expect(app.text(name)).toHaveCount(0);

  // The old list's next page is still loading when the new list is requested.
  await menu(page, '筛选').click();
  await app.text('重置').click();
  await app.text('确定').click();
  await expect(app.text(`总数${ownCustomers(app).length}个`)).toBeVisible();
  // The filter has to be closed before scrolling, so that the wheel moves the list.
  await expect(app.text('重置')).toBeHidden();
  // Set after the first page has arrived, so it catches the request that scrolling sends.
  const nextPage = app.backend.intercept(LIST, { isHeld: true });
  // Wheel events go to whatever is under the pointer, so it is placed over the list first.
  await page.mouse.move(180, 500);
  await page.mouse.wheel(0, 6000);
  // Seeing this line means the next page is on its way before the filter changes. Its rows belong
  // to the unfiltered list and must not be appended to the new one.
  await expect(app.text('数据加载中…')).toBeVisible();
  await choose('三星');
  await expect(app.text(`总数${favourites.length}个`)).toBeVisible();
  await app.releaseResponse(nextPage);
  for (const { name } of others) await expect(app.text(name)).toHaveCount(0);
});

test('a call first loads the full number, then asks whether to dial', async ({ app, page }) => {
  const person = customer(app, FIRST);
  const [main, other] = person.phones;
  const dialog = page.getByRole('dialog');
  // Compares with the number in the records and then closes the dialog, so that the next call can
  // open its own.
  const expectQuestion = async (phone: string | undefined) => {
    await expect(dialog).toContainText(`是否拨打:${phone}`);
    await dialog.getByText('取消').click();
  };
  await openCustomers(app);
  await openCustomer(app, FIRST);
  await page.getByRole('button', { name: '拨打手机号码' }).click();
  await expectQuestion(main);
  await page.getByRole('button', { name: '拨打备用号码' }).click();
  await expectQuestion(other);
  await app.text('查看更多').click();
  await page.getByRole('button', { name: '拨打备用联系人电话' }).click();
  await expectQuestion(person.profile.customerTel);

  app.backend.intercept('/custom/remark/private/', { status: 500 });
  await page.getByRole('button', { name: '拨打备用联系人电话' }).click();
  await app.expectToast('获取手机号码失败！');

  // The user leaves the page before the phone number arrives.
  const number = app.backend.intercept('/custom/remark/private/', { isHeld: true });
  await page.getByRole('button', { name: '拨打备用联系人电话' }).click();
  await page.evaluate(() => zvhm.NavigationService.goBack());
  // The number was meant for a page that is gone, so neither the question nor an error may appear
  // on the list.
  await app.releaseResponse(number);
  await expect(dialog).toBeHidden();
  await expect(app.toast()).toBeHidden();
});

test('a note reaches the list, the customer and the timeline', async ({ app, page }) => {
  // The filter behind `ownCustomers` creates a new array, so sorting it leaves the records in
  // their order. The newest customer heads the list and is the one whose 写跟进 is tapped below.
  const [newest] = ownCustomers(app).sort((a, b) => (a.createdAt < b.createdAt ? 1 : -1));
  await openCustomers(app);
  await app.text('写跟进').first().click();
  const field = page.getByPlaceholder('请输入跟进详情');
  const submit = app.text('提交');
  await submit.click();
  await app.expectToast('请输入详细跟进内容');
  await app.wait(3000);

  // The space is deliberate: the row in the list shows the note without it, the customer's page
  // with it.
  await field.fill('周六 上午看房');
  // Going back with unsent text asks first. 取消 stays on the form, and the text must still be there
  // to be submitted.
  await app.back();
  await page.getByRole('dialog').getByText('取消').click();
  await submit.click();
  await expect(app.toast()).toHaveText('跟进成功');
  await expect(app.text('跟进信息: 周六上午看房')).toBeVisible();

  await app.clearToast();
  // Written straight into the records, behind the app's back, so it can be shown only if the
  // customer's page loads the notes itself.
  newest?.notes.unshift({ id: 'later', time: '2026-12-31 10:00:00', userName: '王建国', memo: '店长已回访' });
  await openCustomer(app, newest?.id ?? '');
  await app.text('跟进详情').click();
  await expect(app.text('周六 上午看房')).toBeVisible();
  await expect(app.text('店长已回访')).toBeVisible();
});

test('notes and deals are never shown for another customer', async ({ app }) => {
  const stranger = customer(app, 'customer-6');
  // A single note with a distinctive text makes it clear whose notes are on screen.
  stranger.notes = [{ id: 'own', time: '2026-01-01 10:00:00', userName: '陈晓明', memo: '另一位客户的跟进' }];
  await openCustomers(app);
  // Catches the notes of the first customer. They are released when the second customer's page is
  // open and must not replace the notes there.
  const notes = app.backend.intercept(NOTES, { isHeld: true });
  await openCustomer(app, FIRST);
  await app.back();
  await openCustomer(app, stranger.id);
  await app.text('跟进详情').click();
  await expect(app.text('另一位客户的跟进')).toBeVisible();
  await app.releaseResponse(notes);
  await expect(app.text(customer(app, FIRST).notes[0]?.memo ?? '')).toHaveCount(0);
  await app.back();

  // If notes fail to load, the previous customer's aren't shown.
  app.backend.intercept(NOTES, { status: 500 });
  await openCustomer(app, FIRST);
  await app.text('跟进详情').click();
  const retry = app.text('加载失败，点击重新加载');
  await retry.waitFor();
  // The load fails, the first retry gets this code and something to confirm, and the retry must
  // still be offered afterwards. The second retry gets the ordinary answer.
  app.backend.intercept(NOTES, { code: -29001 });
  await retry.click();
  await app.confirm();
  await retry.click();
  await expect(app.text(customer(app, FIRST).notes[0]?.memo ?? '')).toBeVisible();
  await expect(app.text('另一位客户的跟进')).toHaveCount(0);

  // The same race for the deals: the user leaves the first customer before the reply arrives.
  const deals = app.backend.intercept('/custom/deal/report/page', { isHeld: true });
  await app.text('成交详情').click();
  await app.back();
  await openCustomer(app, stranger.id);
  await app.text('成交详情').click();
  // Matches a text that begins with the name, a space and three digits starting with 1, so the
  // bare name elsewhere on the page doesn't count.
  const dealOf = ({ name }: { name: string }) => app.text(new RegExp(`^${name} 1\\d\\d`));
  await expect(dealOf(stranger).first()).toBeVisible();
  await app.releaseResponse(deals);
  await expect(dealOf(stranger).first()).toBeVisible();
  await expect(dealOf(customer(app, FIRST))).toHaveCount(0);
});

test('a customer that could not be loaded can be reloaded', async ({ app, page }) => {
  await openCustomers(app);
  app.backend.intercept('/custom/detail', { status: 500 });
  await app.goTo('CustomerDetail', { id: FIRST });
  await app.text('加载失败，点击重新加载').click();
  await expect(app.text('需求详情')).toBeVisible();
  // Forms return to the customer's page without passing the customer's id.
  await page.evaluate(() => {
    zvhm.NavigationService.goPage({ customId: 'customer-1' }, 'AddFollow');
    zvhm.NavigationService.goPage({}, 'CustomerDetail');
  });
  await expect(app.text('需求详情')).toBeVisible();
});

test('a customer of whom little is known has a page', async ({ app }) => {
  await openCustomers(app);
  // Both parts of the details are null, and the note below has no author and no time. The page has
  // to open without relying on them.
  app.backend.intercept('/custom/detail', { data: { custom: null, customNewHouseDetail: null } });
  app.backend.intercept(NOTES, {
    data: { data: [{ id: '1', userName: null, memo: '没有署名' }], page: 1, totalPages: 1, totalRecords: 1 },
  });
  await openCustomer(app, FIRST);
  await app.text('跟进详情').click();
  await expect(app.text('没有署名')).toBeVisible();
});

test('the deals of a customer lead on to their orders', async ({ app }) => {
  const { reports, takeLooks, subscriptions } = app.backend.records;
  // Only the report holds the customer. Viewings are found through their report, and subscriptions
  // through a viewing that is in this list.
  const theirs = takeLooks.filter(({ report }) => report.customer.id === FIRST);
  const counts = [
    reports.filter((report) => report.customer.id === FIRST).length,
    theirs.length,
    subscriptions.filter(({ takeLook }) => theirs.includes(takeLook)).length,
  ];
  await openCustomers(app);
  await openCustomer(app, FIRST);
  await app.text('成交详情').click();
  const [reported, visited, subscribed] = counts;
  await expect(app.text(`报备 (${reported})`)).toBeVisible();
  await expect(app.text(`认购 (${subscribed})`)).toBeVisible();
  await expect(app.text('查看带看单').first()).toBeVisible();

  await app.text(`带看 (${visited})`).click();
  // The first tap unfolds the two subscriptions of a viewing, the second folds them again.
  await app.text('已录认购(2)').first().click();
  await expect(app.text('认购状态')).toHaveCount(2);
  await app.text('已录认购(2)').first().click();
  await expect(app.text('认购状态')).toHaveCount(0);
});

test('a customer who is given up leaves the list', async ({ app, page }) => {
  const all = ownCustomers(app);
  // The figure stands beside its label, so the parent element is read. A locator is resolved at
  // each use, so it can be defined before the app opens and used again after the change.
  const own = app.text('总客源').locator('..');
  await app.open('agent');
  await expect(own).toContainText(String(all.length));
  await app.tab('客源').click();
  await openCustomer(app, FIRST);
  await app.text('无效客户').click();
  await pick(app, '申请原因', '暂不考虑');
  await page.getByPlaceholder('输入原因').fill('已在外地买房');
  await app.text('提交').click();
  await expect(app.text(`总数${all.length - 1}个`)).toBeVisible();
  // The picked reason is stored as type 2, the typed one as text.
  expect(customer(app, FIRST).invalidation).toMatchObject({ type: 2, reason: '已在外地买房' });
  // The total was already loaded when the app opened, so the start page has to fetch it again to
  // show one less.
  await app.tab('首页').click();
  await expect(own).toContainText(String(all.length - 1));
});

test('a note about a customer far down leaves the list where it is', async ({ app, page }) => {
  // Triples the time limit, since reaching the row takes many pages.
  test.slow();
  fillCustomers(app.backend.records, 300);
  // Index 199 is the 200th newest customer. With 10 rows a page, the size asked for at the end of
  // this test, that is the last row of page 20.
  const name = ownCustomers(app).sort((a, b) => b.createdAt.localeCompare(a.createdAt))[199]?.name ?? '';
  const pages = () => app.requestsTo(LIST);
  await openCustomers(app);
  // Every div around the row also contains the name and the button. The last one in document order
  // is the innermost.
  const card = page
    .locator('div', { has: page.getByText(name, { exact: true }) })
    .filter({ has: page.getByText('写跟进') })
    .last();
  await page.mouse.move(180, 500);
  // Scrolls again until the row exists. The short timeout keeps a step without success from
  // holding up the next.
  await expect(async () => {
    // Scrolls in steps that even a busy machine can render.
    await page.mouse.wheel(0, 1200);
    await expect(app.text(name)).toBeAttached({ timeout: 200 });
  }).toPass({ intervals: [50] });
  await app.waitForScrollEnd();
  // Each page of the list was loaded once, in order.
  const asked = pages().map((query) => query.page);
  // Page numbers 1, 2, 3 pass, while 1, 2, 2 or 1, 3, 2 would not.
  expect(asked).toEqual(asked.map((_, index) => index + 1));

  const top = async () => (await card.boundingBox())?.y ?? 0;
  await app.tap(card.getByText('写跟进'));
  // Measured after the tap, so that any scrolling the tap itself causes isn't taken for a shift by
  // the reload.
  const before = await top();
  // Counts first pages only: a backend may split the reloaded rows into several pages.
  const reloads = () => pages().filter((query) => query.page === 1).length;
  const count = reloads();
  await page.getByPlaceholder('请输入跟进详情').fill('周六带家人来看房');
  await app.text('提交').click();
  await expect(card.getByText('周六带家人来看房')).toBeInViewport();
  await app.waitForScrollEnd();
  expect(reloads()).toBe(count + 1);
  // With 0 digits, the two positions must differ by less than half a pixel.
  expect(await top()).toBeCloseTo(before, 0);

  // A new search loads only the first page.
  await page.getByRole('button', { name: '搜索' }).click();
  await page.getByPlaceholder('请输入姓名、联系方式、客户编号、备注').fill('133');
  await page.getByPlaceholder('请输入姓名、联系方式、客户编号、备注').press('Enter');
  await expect.poll(() => pages().at(-1)).toMatchObject({ keyword: '133', page: 1, size: 10 });
  await app.waitForScrollEnd();
  // One reload came from the note and one from the search. A further request for a first page
  // would make it 3.
  expect(reloads()).toBe(count + 2);
});

test('a list whose reload failed says so wherever the user is', async ({ app, page }) => {
  await openCustomers(app);
  const second = page.getByText('写跟进').nth(1);
  await app.tap(second);
  await page.getByPlaceholder('请输入跟进详情').fill('周日再来');
  // Fails twice: once for the reload after the note, once for the first tap on the message. The
  // second tap gets a real answer.
  app.backend.intercept(LIST, { status: 500, times: 2 });
  await app.text('提交').click();
  const outdated = page.getByRole('button', { name: '最新数据加载失败，点击重新加载' });
  // Starts listening before the tap, because a reply that arrives earlier would be missed.
  const failure = page.waitForResponse((response) => response.url().endsWith(LIST) && !response.ok());
  await outdated.click();
  // The tap reloads the list, and that fails again.
  await failure;
  await app.settle();
  await expect(outdated).toBeVisible();
  // The note was saved, but the rows on screen are still the old ones, which is what the message
  // tells the user.
  await expect(app.text('周日再来')).toBeHidden();
  await outdated.click();
  await expect(page.getByText('周日再来')).toBeVisible();
  await expect(outdated).toBeHidden();
});

test('the service button hides while the list scrolls, and returns', async ({ app, page }) => {
  await app.open('agent');
  await app.tab('客源').click();
  await expect(app.text('写跟进').first()).toBeVisible();
  const service = page.getByRole('button', { name: '客服' });
  await expect(service).toBeInViewport();
  await page.mouse.move(180, 500);
  await page.mouse.wheel(0, 300);
  // The order matters: the button is in view before scrolling, so its return proves something only
  // after it has been seen to leave.
  await expect(service).not.toBeInViewport();
  await expect(service).toBeInViewport();
});
