/*
 * Drives the page of a single estate with Playwright, against a backend whose records and answers
 * the tests can change. A test opens the app under an account, reaches the estate through its card
 * or by direct navigation, and then checks what is visible or which requests were sent. An
 * interception has to be registered before the step that causes its request. Held responses stay
 * pending until the test releases them, which fixes the order of events that would otherwise race.
 */
import type { Page } from '@playwright/test';
import { type App, expect, test } from './app.ts';

const DETAIL = '/newHouse/detail';

/**
 * Goes straight to any estate by id, whereas openFromList depends on the card of estate-1 being in
 * the list.
 */
const open = (app: App, id: string) => app.goTo('HouseDetail', { id });

/** Opens an estate from its card in the house tab. */
async function openFromList(app: App, page: Page, account: string) {
  await app.open(account);
  await app.tab('房源').click();
  await cardOf(app, page).click();
}

/** Only visible texts: covered pages remain in the document. */
const shown = (page: Page, text: string) => page.getByText(text, { exact: true }).filter({ visible: true });
const section = (page: Page, title: string) => page.getByRole('tab', { name: title });

/**
 * Reads the record at each call, so a name changed by a test is picked up. An unknown id gives an
 * empty string.
 */
const nameOf = ({ backend }: App, id = 'estate-1') =>
  backend.records.estates.find((estate) => estate.id === id)?.name ?? '';
/**
 * Several lists may hold a card for the same estate; last() takes the one latest in document
 * order.
 */
const cardOf = (app: App, page: Page) => page.getByRole('button', { name: nameOf(app) }).last();

test('an estate shows its skeleton at once, and its tabs lead through the page', async ({ app, page }) => {
  // Without the delay the data could arrive before the skeleton and the disabled button are
  // checked.
  app.backend.intercept(DETAIL, { delay: 1000 });
  // The section "周边配套" loads after those below it have been laid out.
  app.backend.intercept('/estate/round/getEstateRound', { delay: 1000 });
  await openFromList(app, page, 'agent');
  await expect(page.getByRole('progressbar', { name: '加载中' })).toBeVisible();
  await expect(page.getByRole('button', { name: '报备' })).toBeDisabled();

  await expect(app.text('1/6')).toBeVisible();
  await page.getByRole('tab', { name: '图片' }).click();
  await expect(app.text('2/6')).toBeVisible();

  // The late section has to be in place before the tap below, or its arrival could push the
  // heading away again.
  await expect(app.text(/^直线/).first()).toBeAttached();
  const rules = section(page, '客户规则');
  await rules.click();
  // Measures from the bottom of the tab strip to the top of the heading: a strip at y 44 with
  // height 40 and a heading at y 90 give 6. A missing heading counts as 0, so the result can't be
  // positive and the second check fails.
  const gap = async () => {
    const [strip, heading] = await Promise.all([
      rules.boundingBox(),
      page.getByRole('heading', { name: '客户规则' }).boundingBox(),
    ]);
    return (heading?.y ?? 0) - (strip ? strip.y + strip.height : 0);
  };
  // Scrolling takes time, so the gap is polled until it is small. The check after it makes sure
  // that the heading hasn't slid under the strip.
  await expect.poll(gap).toBeLessThan(15);
  expect(await gap()).toBeGreaterThan(0);
  // For half a second after a tap on a tab, scrolling selects no other tab. The next check must come later.
  await page.waitForTimeout(700);
  await expect(rules).toHaveAttribute('aria-selected', 'true');

  // Wheel events go to whatever lies under the pointer, so it is first moved over the page. The
  // large distances simply reach either end.
  await page.mouse.move(180, 400);
  await page.mouse.wheel(0, -10_000);
  await expect(section(page, '楼盘相册')).toHaveAttribute('aria-selected', 'true');
  await page.mouse.wheel(0, 10_000);
  await expect(section(page, '激励政策')).toHaveAttribute('aria-selected', 'true');
});

test('the star follows an estate, and is reset when the backend refuses', async ({ app, page }) => {
  await app.open('agent');
  const late = app.backend.intercept(DETAIL, { isHeld: true });
  await open(app, 'estate-2');
  // A tap before the estate has loaded is ignored, but doesn't block the next one.
  await app.button('关注').click();
  await app.releaseResponse(late);
  await app.text('楼盘时间轴').waitFor();
  // Relies on estate-2 being the second record. Emptying its followers makes the final size of 1
  // attributable to the last tap.
  const followers = app.backend.records.estates[1]?.followers;
  followers?.clear();

  // This answers one request only, so the second tap gets the backend's regular answer. The button
  // must be called 关注 again by then.
  app.backend.intercept('/house/new/attention/add/', { code: 7 });
  await app.button('关注').click();
  await app.expectToast('关注失败');

  await app.button('关注').click();
  await expect(app.toast()).toHaveText('关注楼盘成功');
  await expect(page.getByRole('button', { name: '取消关注' })).toBeVisible();
  await expect.poll(() => followers?.size).toBe(1);
});

test('an operator takes an estate off the market, and the list drops it', async ({ app, page }) => {
  await openFromList(app, page, 'operator');
  await page.getByRole('button', { name: '下架' }).click();
  await expect(app.text('确认下架该楼盘吗？')).toBeVisible();
  await page.getByRole('button', { name: '确认' }).click();
  await expect(page.getByRole('button', { name: '上架' })).toBeVisible();
  await expect(app.text('已下架')).toBeVisible();
  await app.back();
  // Waits for another card first, since a list that is still empty would also satisfy the check
  // for the missing card.
  await expect(page.getByRole('button', { name: nameOf(app, 'estate-2') }).last()).toBeVisible();
  await expect(cardOf(app, page)).toBeHidden();
});

test('while an estate is being taken off the market, it cannot be put back', async ({
  app,
  page,
  backend,
}) => {
  const path = '/house/editShowOutSide';
  await openFromList(app, page, 'operator');
  const lift = backend.intercept(path, { isHeld: true });
  await app.button('下架').click();
  await app.button('确认').click();
  // The button has already changed although the first request is still unanswered. This second
  // attempt must be refused with a message.
  await app.button('上架').click();
  await app.button('确认').click();
  await app.expectToast('上次操作仍在处理中，请稍候');
  await expect(app.text('已下架')).toBeVisible();
  await app.releaseResponse(lift);
  await app.button('上架').click();
  await app.button('确认').click();
  await expect(app.button('下架')).toBeVisible();
  // Exactly two requests: the refused attempt in between sent none.
  expect(app.requestsTo(path).map(({ isShowOutSide }) => isShowOutSide)).toEqual([false, true]);
});

test('a new level shows on the page and in the lists below', async ({ app, page }) => {
  await openFromList(app, page, 'operator');
  await expect(shown(page, 'C级预警')).toBeVisible();
  await app.button('更多').click();
  await page.getByRole('button', { name: '编辑楼盘等级' }).click();
  await page.getByRole('option', { name: 'B级' }).click();
  await expect(page.getByRole('option', { name: 'B级', selected: true })).toBeVisible();
  await page.getByRole('button', { name: '确定' }).click();
  await expect(app.toast()).toHaveText('绑定成功');
  // Once the options are gone, the text B级 found next can only come from the page itself.
  await expect(page.getByRole('option')).toHaveCount(0);
  await expect(shown(page, 'B级')).toBeVisible();
  await app.clearToast();
  await app.back();
  await expect(cardOf(app, page).getByText('B级')).toBeVisible();
  // The home page shows the estate's new level even before it reloads.
  const lift = app.backend.intercept('/newHouse/houseList/es', { isHeld: true });
  await app.tab('首页').click();
  await expect(cardOf(app, page).getByText('B级')).toBeVisible();
  await lift();
});

test('a level can be changed again before the page has reloaded', async ({ app, page, backend }) => {
  const path = '/house/bindNewHouseLevel';
  const choose = async (name: string) => {
    await app.button('更多').click();
    await page.getByRole('button', { name: '编辑楼盘等级' }).click();
    await page.getByRole('option', { name }).click();
    await expect(page.getByRole('option', { name, selected: true })).toBeVisible();
    await page.getByRole('button', { name: '确定' }).click();
  };
  await openFromList(app, page, 'operator');
  const binding = backend.intercept(path, { isHeld: true });
  await choose('B级');
  await expect.poll(() => app.requestsTo(path)).toHaveLength(1);
  // Registered after the page's first load but before the binding is answered, so it catches the
  // reload that follows the binding.
  const reload = backend.intercept(DETAIL, { isHeld: true });
  await binding();
  await app.expectToast('绑定成功');
  await choose('A级');
  // The reload asked for after the first choice ends only now, and must not replace A级 with the
  // earlier level.
  await app.releaseResponse(reload);
  await expect(app.toast()).toHaveText('绑定成功');
  await expect(shown(page, 'A级')).toBeVisible();
});

test('late responses are not shown for another estate', async ({ app, page }) => {
  await app.open('agent');
  const late = app.backend.intercept(DETAIL, { isHeld: true });
  await open(app, 'estate-1');
  // The held answer must be taken by estate-1. Going on sooner could let the request of estate-3
  // use up the interception.
  await expect.poll(() => app.requestsTo(DETAIL)).toHaveLength(1);
  await app.back();
  await open(app, 'estate-3');
  await expect(page.getByRole('heading', { name: nameOf(app, 'estate-3') })).toBeVisible();
  await app.releaseResponse(late);
  // Repeats the check after the release, when the late answer could have replaced the heading.
  await expect(page.getByRole('heading', { name: nameOf(app, 'estate-3') })).toBeVisible();

  // This estate has neither pictures nor a price.
  await expect(shown(page, '暂无实勘')).toBeVisible();
  await expect(shown(page, '价格待定').first()).toBeVisible();
  await expect(section(page, '楼盘相册')).toBeHidden();
});

test('an estate that could not load can be reloaded', async ({ app, page }) => {
  await app.open('agent');
  // Only the first request fails, so tapping the message loads the estate normally.
  app.backend.intercept(DETAIL, { status: 500 });
  await open(app, 'estate-1');
  await app.text('加载失败，点击重新加载').click();
  await expect(app.text('1/6')).toBeVisible();

  // Closing another estate's page keeps this one's data.
  await page.evaluate(() => zvhm.NavigationService.pushPage({ id: 'estate-3' }, 'HouseDetail'));
  await expect(page.getByRole('heading', { name: nameOf(app, 'estate-3') })).toBeVisible();
  await app.back();
  await expect(app.text('1/6')).toBeVisible();
});

test('the operations of an estate close with its page', async ({ app }) => {
  await app.open('operator');
  await open(app, 'estate-1');
  await app.button('更多').click();
  await expect(app.text('操作日志')).toBeVisible();
  // Leaves the page as an opened notification does.
  await app.goTo('MainTab');
  await expect(app.text('操作日志')).toBeHidden();
  // Shows that the main page is really up, which the absence of the menu alone would not prove.
  await expect(app.tab('我的')).toBeVisible();
});
