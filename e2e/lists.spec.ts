/*
 * Exercises lists in the gallery and on real pages: loading page by page, failures,
 * pull-to-refresh, tabs, filters, and taps while rows move. A test usually shapes the next
 * response by intercepting its path, makes a gesture, and then reads the screen, the number of
 * requests or the last body sent. The gestures use fixed positions on a phone-sized screen, so
 * they act on whatever lies there, and the order of waiting and moving matters.
 */
import { type App, expect, test } from './app.ts';

const ROWS = '/gallery/rows';
const skeleton = (app: App) => app.page.getByRole('progressbar', { name: '加载中' });
/**
 * The wheel acts on what lies under the pointer, so the pointer has to be over the list first. The
 * large distance reaches the end of the rows loaded so far.
 */
const scrollDown = async (app: App) => {
  await app.page.mouse.move(180, 600);
  await app.page.mouse.wheel(0, 20_000);
};

/** Scrolls through the whole list and notes each row by its position, so that duplicates count twice. */
async function readRows(app: App) {
  // Keyed by the distance from the top of the content. A row at 120 px with scrollTop 500 gets the
  // key 620, and after scrolling to 1000 it sits at -380 and gets 620 again. A duplicate row
  // elsewhere has a key of its own.
  const titlesByTop = new Map<number, string>();
  await app.page.mouse.move(180, 600);
  await app.page.mouse.wheel(0, -20_000);
  // Reads first and scrolls afterwards. Rows and end come from the same moment, so the last round
  // includes the rows at the bottom.
  for (let isEnd = false; !isEnd; ) {
    await app.waitForScrollEnd();
    const { rows, end } = await app.page.evaluate(() => {
      const titles = [...document.querySelectorAll('[dir=auto]')].filter(({ textContent }) =>
        /^(住宅|公寓|别墅)\d+号$/.test(textContent ?? ''),
      );
      // Climbs from the first title to the element that scrolls. At least one row must be
      // rendered, otherwise getComputedStyle has no element and throws.
      let list = titles[0] as Element;
      while (getComputedStyle(list).overflowY !== 'auto') list = list.parentElement as Element;
      return {
        rows: titles.map((title) => ({
          top: Math.round(title.getBoundingClientRect().top + list.scrollTop),
          title: title.textContent ?? '',
        })),
        end: list.scrollTop + list.clientHeight >= list.scrollHeight - 1,
      };
    });
    for (const { top, title } of rows) titlesByTop.set(top, title);
    isEnd = end;
    await app.page.mouse.wheel(0, 500);
  }
  // Sorts by position, because rows may have been noted in another order than the one on screen.
  return [...titlesByTop].sort(([a], [b]) => a - b).map(([, title]) => title);
}

/**
 * Builds the expected titles with the three kinds in turn: index 0 is 住宅1号, 1 is 公寓1号, 3 is 住宅2号,
 * and index 74, the last of 75, is 别墅25号.
 */
const firstRows = (count: number) =>
  Array.from({ length: count }, (_, i) => `${['住宅', '公寓', '别墅'][i % 3]}${Math.floor(i / 3) + 1}号`);

test('a list loads page by page to its end', async ({ app }) => {
  app.backend.intercept(ROWS, { delay: 1000 });
  await app.openGallery('lists');
  await expect(skeleton(app)).toBeVisible();
  await expect(app.text('住宅1号')).toBeVisible();
  await expect(skeleton(app)).toBeHidden();

  // The first page has used up the earlier delay, so the next page needs one of its own for the
  // loading text to be seen.
  app.backend.intercept(ROWS, { delay: 1000 });
  await scrollDown(app);
  await expect(app.text('数据加载中…')).toBeVisible();
  // Each page that arrives moves the end further down, so the scroll is repeated until the closing
  // text is in view.
  await expect(async () => {
    await scrollDown(app);
    await expect(app.text('已加载全部数据')).toBeInViewport({ timeout: 500 });
  }).toPass();
  // Compares the whole list, so a missing, repeated or misplaced row fails here.
  expect(await readRows(app)).toEqual(firstRows(75));
});

test('a tap reloads a failed page', async ({ app }) => {
  // Fails one request. The request caused by the tap gets the normal answer.
  app.backend.intercept(ROWS, { status: 500 });
  await app.openGallery('lists');
  await app.text('加载失败，暂无获取相关数据').click();
  await expect(app.text('住宅1号')).toBeVisible();

  app.backend.intercept(ROWS, { status: 500 });
  await scrollDown(app);
  await expect(app.text('点击重新加载')).toBeInViewport();
  // 住宅4号 has index 9 and is the tenth row, which must stay although the next page failed. 公寓4号 has
  // index 10 and can appear only after the retry.
  await expect(app.text('住宅4号')).toBeInViewport();
  await app.text('点击重新加载').click();
  await expect(app.text('公寓4号')).toBeVisible();
  // Scrolling to the end loads the rest of the list.
  expect((await readRows(app)).slice(0, 20)).toEqual(firstRows(20));
});

test('a late response for the old filter does not change the new list', async ({ app, page }) => {
  await app.openGallery('lists');
  await expect(app.text('住宅1号')).toBeVisible();
  // Catches the request for 公寓. The one for 别墅 is answered normally and so overtakes it.
  const late = app.backend.intercept(ROWS, { isHeld: true });
  await page.getByRole('button', { name: '公寓' }).click();
  await page.getByRole('button', { name: '别墅' }).click();
  await expect(app.text('别墅1号')).toBeVisible();
  await app.releaseResponse(late);
  await expect(app.text('别墅1号')).toBeVisible();
  // The released rows belong to a filter that is no longer chosen and must not replace the newer
  // ones.
  await expect(app.text('公寓1号')).toBeHidden();

  await page.getByRole('button', { name: '商铺' }).click();
  await expect(app.text('空空如也，暂无数据')).toBeVisible();
});

test('pulling a list down reloads it, also with a mouse', async ({ app, page }) => {
  await app.openGallery('lists');
  await expect(app.text('住宅1号')).toBeVisible();
  const calls = () => app.requestsTo(ROWS).length;

  // The text tells the user to let go, so it has to be checked before the pull ends.
  await app.swipe([180, 300], [180, 560], () => expect(app.text('松开刷新数据')).toBeVisible());
  await expect.poll(calls).toBe(2);
  await expect(app.text('住宅1号')).toBeVisible();

  await page.mouse.move(180, 300);
  await page.mouse.down();
  // The pull grows to 60 px, which is too short to reload, then to 260 px, which would reload, and
  // goes back to 40 px, which cancels it.
  await page.mouse.move(180, 360, { steps: 5 });
  await expect(app.text('下拉刷新数据')).toBeVisible();
  await page.mouse.move(180, 560, { steps: 5 });
  await page.mouse.move(180, 340, { steps: 5 });
  await expect(app.text('松开取消刷新')).toBeVisible();
  await page.mouse.move(180, 300);
  await page.mouse.up();
  // Still the first load and the swipe. The cancelled pull must not have added a request.
  expect(calls()).toBe(2);
  await app.drag([180, 300], [180, 560]);
  await expect.poll(calls).toBe(3);

  await app.waitForScrollEnd();
  await scrollDown(app);
  // After the reloads, scrolling to the end must still fetch the next page, which makes the fourth
  // request.
  await expect.poll(calls).toBe(4);
});

test('a pull while the list loads does nothing', async ({ app, page }) => {
  // Keeps the first load running while the pull begins.
  app.backend.intercept(ROWS, { delay: 1000 });
  await app.openGallery('lists');
  await expect(skeleton(app)).toBeVisible();
  await page.mouse.move(180, 300);
  await page.mouse.down();
  await page.mouse.move(180, 560, { steps: 5 });
  // The rows arrive with the button still held down. Letting go afterwards must not start a
  // reload, although the pull is long enough for one.
  await expect(app.text('住宅1号')).toBeVisible();
  await page.mouse.up();
  // Gives an unwanted request time to be sent before the requests are counted.
  await page.waitForTimeout(400);
  expect(app.requestsTo(ROWS)).toHaveLength(1);
  // Notes where the first row rests. After the real pull it has to return to the same place, with
  // no gap left above it.
  const { y } = (await app.text('住宅1号').boundingBox()) ?? { y: 0 };
  await app.drag([180, 300], [180, 560]);
  await expect.poll(() => app.requestsTo(ROWS).length).toBe(2);
  await expect.poll(async () => (await app.text('住宅1号').boundingBox())?.y).toBe(y);
});

test('a list with checkboxes shows its skeleton until a pull-to-refresh has loaded', async ({ app }) => {
  await app.open('agent');
  await app.goTo('ReportEstateList');
  await expect(app.page.getByRole('checkbox').first()).toBeVisible();
  // Holds the reload, so that the skeleton can be seen for as long as the test needs.
  const late = app.backend.intercept('/newHouse/houseList', { isHeld: true });
  await app.drag([180, 300], [180, 560]);
  await expect(skeleton(app)).toBeVisible();
  await app.releaseResponse(late);
  await expect(skeleton(app)).toBeHidden();
});

test('the bar below a header stays visible while the rows scroll', async ({ app }) => {
  await app.openGallery('lists');
  await app.text('弹性列表').click();
  await expect(app.text('别墅1号')).toBeVisible();
  await scrollDown(app);
  await expect(app.text('别墅1号')).not.toBeInViewport();
  await expect(app.text(/^区域.*排序$/)).toBeInViewport();
});

test('pages swipe, and each list keeps its place', async ({ app, page }) => {
  await app.openGallery('pages');
  const tab = (name: string) => page.getByRole('tab', { name });
  const openLogin = () => page.evaluate(() => zvhm.NavigationService.pushPage({}, 'Login'));
  await expect(app.text('住宅1号')).toBeVisible();
  await scrollDown(app);
  await expect(app.text('住宅1号')).not.toBeInViewport();

  await tab('别墅').click();
  await expect(app.text('别墅1号')).toBeInViewport({ ratio: 1 });
  // Neither a short swipe nor a pull down changes the tab.
  await app.drag([200, 400], [160, 400]);
  // Moves 30 px sideways but 200 px down, so it counts as a pull and not as a swipe.
  await app.drag([200, 300], [230, 500]);
  await expect(app.text('别墅1号')).toBeInViewport({ ratio: 1 });
  // A drag to the right opens the tab before, which leads from 别墅 to 公寓. The swipe further down
  // leads on to 住宅.
  await app.drag([100, 400], [300, 400]);
  await expect(tab('公寓')).toHaveAttribute('aria-selected', 'true');
  await expect(app.text('公寓1号')).toBeInViewport({ ratio: 1 });

  await app.swipe([60, 400], [320, 400]);
  // Asked for right after the swipe, the login page must not open, which the visible tab confirms.
  // The same call works 600 ms later.
  await openLogin();
  await expect(tab('住宅')).toHaveAttribute('aria-selected', 'true');
  // This list was scrolled down before the tabs changed, so its first row must still be out of
  // view.
  await expect(app.text('住宅1号')).not.toBeInViewport();
  await expect(tab('住宅')).toBeVisible();
  await page.waitForTimeout(600);
  await openLogin();
  await expect(tab('住宅')).toBeHidden();
});

const ORDERS = '/gallery/orders';
/**
 * Gives the body of the newest request, or undefined before there is one, so it is meant to be
 * polled.
 */
const lastOrders = (app: App) => app.backend.calls.findLast(({ path }) => path === ORDERS)?.body;

test('search, days and filters apply to the visible list only', async ({ app, page }) => {
  // Set before the page opens, so that the calendar starts in the month whose days are tapped
  // below.
  await page.clock.install({ time: new Date('2024-01-10T12:00:00+08:00') });
  await app.openGallery('orders');
  const day = (date: string) => page.getByTestId(`calendar.day_${date}`);
  const tab = (name: string) => page.getByRole('tab', { name });
  const filter = app.button('筛选');
  await expect(app.text('星湖公馆1期')).toBeVisible();

  await app.text('日期筛选').click();
  // The later day is tapped first, yet the range has to come out in order, from 2024-01-02 to
  // 2024-01-09.
  await day('2024-01-09').click();
  await day('2024-01-02').click();
  await app.text('确定').click();
  await expect(app.text('2024-01-02 ~ 2024-01-09')).toBeVisible();
  await expect
    .poll(() => lastOrders(app))
    .toMatchObject({
      kind: 'report',
      createTimeStart: '2024-01-02',
      createTimeEnd: '2024-01-09',
    });

  await tab('带看').click();
  await tab('复访').click();
  await expect(app.text('日期筛选')).toBeVisible();
  await app.text('日期筛选').click();
  await expect(day('2024-01-09')).toBeVisible();
  // The range belongs to the first list, so here the same day must not be marked as an end.
  await expect(day('2024-01-09')).not.toHaveAccessibleName(/结束/);
  await filter.click();
  await expect(app.text('复访次数')).toBeVisible();
  await page.getByRole('radio', { name: '驳回' }).click();
  await page.getByRole('radio', { name: '远山渠道' }).click();
  await app.text('确定').click();
  // The null start shows that the days chosen for the reports are not sent along with this list's
  // filters.
  await expect
    .poll(() => lastOrders(app))
    .toMatchObject({ kind: 'takeLookAgain', status: [2], cooperativeCompanyId: 'A2', createTimeStart: null });
  // Reopening the filter must show the applied choice. The reset takes effect in a request once 确定
  // is tapped.
  await filter.click();
  await expect(page.getByRole('radio', { name: '远山渠道' })).toBeChecked();
  await app.text('重置').click();
  await app.text('确定').click();
  await expect.poll(() => lastOrders(app)).toMatchObject({ status: [], cooperativeCompanyId: '' });

  // A pull-to-refresh also searches for a typed keyword, but only in the list where it was typed.
  await page.getByRole('button', { name: '搜索' }).click();
  await page.getByPlaceholder('报备单号、楼盘名称').fill('王女士');
  await app.text('取消').click();
  await tab('首访').click();
  await app.drag([180, 300], [180, 560]);
  await expect.poll(() => lastOrders(app)).toMatchObject({ kind: 'takeLook', searchText: '' });
  await tab('复访').click();
  await app.drag([180, 300], [180, 560]);
  await expect.poll(() => lastOrders(app)).toMatchObject({ kind: 'takeLookAgain', searchText: '王女士' });
});

test('a month of six weeks fits a small phone', async ({ app, page }) => {
  // 1 December 2024 is a Sunday. With weeks that begin on Monday, 6 empty cells and 31 days make
  // 37, which needs a sixth row.
  await page.clock.install({ time: new Date('2024-12-10T12:00:00+08:00') });
  await page.setViewportSize({ width: 320, height: 568 });
  await app.openGallery('orders');
  await app.text('日期筛选').click();
  const lastDay = page.getByTestId('calendar.day_2024-12-31');
  await expect(lastDay).toBeInViewport({ ratio: 1 });
  const edge = async (text: string) => (await app.text(text).boundingBox())?.y ?? 0;
  const { y, height } = (await lastDay.boundingBox()) ?? { y: 0, height: 0 };
  // Being in the viewport doesn't rule out an overlap, so the bottom of the last day must also lie
  // above the button.
  expect(y + height).toBeLessThan(await edge('确定'));
});

test('a list that restarts from far down accepts taps at once', async ({ app, page }) => {
  await app.open('auditor');
  await app.text('报备审核').first().click();
  await expect(app.text('报备单号：').first()).toBeVisible();
  await scrollDown(app);
  // The list must be at rest far down before the filter restarts it, as the restart from there is
  // what is tested.
  await app.waitForScrollEnd();
  await app.button('筛选').click();
  await page.getByRole('checkbox', { name: '待审核' }).click();
  await app.text('确定').click();
  await expect(app.text('确定')).toBeHidden();
  await expect(app.text('报备单号：').first()).toBeVisible();
  // Taps a position: locating a card would scroll to it, and a scroll blocks taps.
  await page.mouse.click(100, 300);
  await expect(app.text('报备人姓名：')).toBeVisible();
});

test('the tap that stops a list opens no page', async ({ app, page }) => {
  await app.open('agent');
  await app.tab('客源').click();
  await expect(app.text('打电话').first()).toBeVisible();
  await app.waitForScrollEnd();
  await page.mouse.move(180, 500);
  await page.mouse.wheel(0, 300);
  // Short enough for the list to be still moving, so the first click merely stops it.
  await page.waitForTimeout(150);
  await page.mouse.click(180, 500);
  // Gives the list time to rest and a wrongly opened page time to appear. The next click, at the
  // same spot, has to open one.
  await page.waitForTimeout(700);
  await expect(app.tab('客源')).toBeVisible();
  await page.mouse.click(180, 500);
  await expect(app.tab('客源')).toBeHidden();
});
