/*
 * Runs the home page and the pages it leads to against a backend that the test holds in its hands.
 * A test changes `backend.records`, plans an answer with `intercept`, or reads from
 * `backend.calls` what the app has asked for. The order matters: grants are changed before the app
 * opens, and an answer is planned just before the action that requests it. Several tests let a
 * response fail or come late, and check that the page neither shows outdated figures nor takes the
 * user elsewhere.
 */
import type { Locator } from '@playwright/test';
import { callsOn } from '../backend/testBackend.ts';
import { type App, expect, test } from './app.ts';

/**
 * Returns the record itself, not a copy, so deleting a grant from it changes what the backend
 * knows. An unknown login stops the test at once.
 */
const accountOf = ({ backend }: App, login: string) => {
  const account = backend.records.accounts.find((entry) => entry.login === login);
  if (!account) throw new Error(`no account ${login}`);
  return account;
};

test('the granted buttons lead to their pages', async ({ app, page }) => {
  accountOf(app, 'manager').grants.delete('contactListBtn');
  await app.open('manager');

  await app.button('霸屏神器').click();
  await app.expectToast('敬请期待');

  // The buttons are spread over pages that slide sideways. One on another page is in the document
  // already, so the check is for the viewport rather than for visibility.
  await expect(app.button('项目奖审核')).not.toBeInViewport();
  await page.getByLabel('功能').getByRole('tab', { name: '第3页' }).click();
  await expect(app.button('项目奖审核')).toBeInViewport();

  await app.button('全部楼盘').click();
  await expect(app.tab('房源')).toHaveAttribute('aria-selected', 'true');
});

test('without 全部楼盘 every button has its own caption', async ({ app }) => {
  accountOf(app, 'agent').grants.delete('houseBtn');
  await app.open('agent');
  await expect(app.button('房贷计算')).toContainText('房贷计算');
});

test('the mortgage calculator calculates, and can be left when it fails to load', async ({ app, page }) => {
  await app.open('agent');
  await app.button('房贷计算').click();
  const calculator = page.frameLocator('iframe');
  await calculator.getByLabel('贷款年限').fill('10');
  await expect(calculator.getByText('每月还款')).toContainText('9888.59');
  await app.back();

  // From now on the calculator's page can't load; the first visit above still could.
  await page.route('**/calc?*', (route) => route.abort());
  await page.clock.install();
  await page.clock.fastForward(4000);
  await app.button('房贷计算').click();
  await app.back();
  await expect(app.button('房贷计算')).toBeInViewport();
});

test('filters apply by "确定", the order at once, and a pull clears them', async ({ app, page }) => {
  await app.open('agent');
  /** The prices from top to bottom. The document has them in another order, since the list reuses rows. */
  const prices = () =>
    page.getByText(/^\d+ 元\/m²$/).evaluateAll((texts) =>
      texts
        .map((text) => ({
          top: text.getBoundingClientRect().top,
          price: Number.parseInt(text.textContent ?? '', 10),
        }))
        .sort((a, b) => a.top - b.top)
        .map(({ price }) => price),
    );
  // Gives the body of the latest list request, or undefined before there is one. Callers poll it,
  // since the request goes out some time after the tap.
  const lastQuery = () => app.backend.calls.findLast(({ path }) => path === '/newHouse/houseList/es')?.body;

  await app.button('价格').click();
  await page.getByRole('radio', { name: '150-200万' }).click();
  await page.getByLabel('关闭').click({ position: { x: 180, y: 500 } });
  await expect(page.getByRole('radio', { name: '150-200万' })).toBeHidden();
  await expect(app.button('价格')).toBeVisible();

  // The filter bar stays usable while one of its panels is open.
  await app.button('价格').click();
  await expect(page.getByRole('radio', { name: '150-200万' })).toBeVisible();
  await app.button('价格').click();
  await expect(page.getByRole('radio', { name: '150-200万' })).toBeHidden();
  await app.button('排序').click();
  await expect(page.getByRole('radio', { name: '单价降序' })).toBeVisible();
  // Goes straight from the open order panel to the price panel, without closing the first.
  await app.button('价格').click();
  await page.getByRole('radio', { name: '150-200万' }).click();
  await app.text('确定').click();
  await expect(app.button('150-200万')).toBeVisible();
  await expect.poll(lastQuery).toMatchObject({ price_S: 150, price_E: 200, cityCode: '320500' });

  await app.button('排序').click();
  await page.getByRole('radio', { name: '单价降序' }).click();
  await expect(app.button('单价降序')).toBeVisible();
  await expect
    .poll(async () => {
      const shown = await prices();
      // The first price is compared with itself, each other one with its predecessor, so 300, 200,
      // 200 passes the comparison and 200, 300 doesn't. The length is checked because `every` is
      // true for an empty list.
      return shown.length > 3 && shown.every((price, index) => price <= (shown[index - 1] ?? price));
    })
    .toBe(true);

  // The wheel and the button act where the pointer is, so it has to be over the list.
  await page.mouse.move(180, 400);
  await expect(page.getByRole('radio', { name: '单价降序' })).toBeHidden();
  // Returns to the top first, where dragging down pulls the page instead of scrolling it.
  await page.mouse.wheel(0, -5000);
  await expect(app.button('全部楼盘')).toBeInViewport();
  await page.mouse.down();
  await page.mouse.move(180, 700, { steps: 5 });
  await page.mouse.up();
  // After the pull, prices and order are null, while the state goes back to 1.
  await expect.poll(lastQuery).toMatchObject({ price_S: null, price_E: null, orderBy: null, showState: 1 });
  await expect(app.button('价格')).toBeAttached();
  await expect(app.button('排序')).toBeAttached();
});

test('a filter panel opens without moving the list, and its hits show from the first', async ({
  app,
  page,
}) => {
  await app.open('agent');
  const price = page.getByText(/^\d+ 元\/m²$/).first();
  await expect(price).toBeAttached();
  await page.mouse.move(180, 400);
  await page.mouse.wheel(0, 1200);
  await app.waitForScrollEnd();
  // Noted while the list is at rest, so that any shift caused by the opening panel shows in the
  // comparison below.
  const place = await price.boundingBox();
  await app.button('价格').click();
  await page.getByRole('radio', { name: '150-200万' }).click();
  await app.waitForScrollEnd();
  expect(await price.boundingBox()).toEqual(place);

  // The answer is planned while the list is still scrolled down. The first hit comes into view
  // only if the list returns to its beginning.
  const hits = Array.from({ length: 10 }, (_, index) => ({
    houseId: `${index}`,
    name: `${index + 1}号楼盘`,
  }));
  app.backend.intercept('/newHouse/houseList/es', { data: { data: hits, totalPages: 2 } });
  await app.text('确定').click();
  await expect(app.text('1号楼盘')).toBeInViewport();
});

test('every new home can be reached, also after a failed page', async ({ app, page }) => {
  await app.open('agent');
  await expect(page.getByText('元/m²').first()).toBeAttached();
  // The condition looks at the `page` in the request's body, not at the browser page of the same
  // name. Thus the failure meets page 2 and leaves other requests alone.
  app.backend.intercept('/newHouse/houseList/es', { status: 500, when: ({ page }) => page === 2 });
  await page.mouse.move(180, 400);
  const end = app.text('暂无更多数据');
  const retry = app.text('点击重新加载');
  // The list grows as it is scrolled, so one turn of the wheel may not reach its end. The short
  // timeout lets the next attempt scroll on soon.
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(retry).toBeInViewport({ timeout: 200 });
  }).toPass();
  await retry.click();
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(end).toBeInViewport({ timeout: 200 });
  }).toPass();

  const pages = app.backend.calls
    .filter(({ path }) => path === '/newHouse/houseList/es')
    .map(({ body }) => (body as { page: number }).page);
  // Page 2 is requested twice, for the failure and the retry, and page 3 follows: nothing is
  // skipped or started over. Further pages are cut off by `slice`.
  expect(pages.slice(0, 4)).toEqual([1, 2, 2, 3]);
});

test('an agent sees own work, a store owner that of the store and its agents', async ({ app, page }) => {
  await app.open('shopkeeper');
  await expect(app.text('门店作业')).toBeVisible();
  app.backend.intercept('/dataBoard/store/manager/kanban', { delay: 1500, data: { reportNum: 777 } });
  // Starts listening before the tap that causes the response, and recognises it by the figure 777.
  const late = page.waitForResponse(async (response) => (await response.text()).includes('777'));
  await app.button('查看更多').click();
  await expect(app.text('店内作业明细')).toBeVisible();
  // The week's response arrives after the month was chosen.
  await page.getByRole('tab', { name: '本月' }).last().click();
  await expect(app.text('经纪人：陈晓明')).toBeVisible();
  // Only after the late answer has arrived do the next checks mean anything: the month's list must
  // stay, and 777 must not appear.
  await late;
  await expect(app.text('经纪人：陈晓明')).toBeVisible();
  await expect(app.text('777')).toHaveCount(0);
  await app.back();

  await page.evaluate(() => zvhm.NavigationService.resetToLoginPage());
  await app.login('agent');
  await expect(app.text('我的作业')).toBeVisible();
  await expect(app.button('查看更多')).toBeHidden();
});

test('a topic that was taken down closes and the home page reloads', async ({ app }) => {
  await app.open('agent');
  const topic = app.button('湖景臻选');
  await topic.scrollIntoViewIfNeeded();
  await app.waitForScrollEnd();
  const { operatePositions } = app.backend.records;
  // Takes the topic out of the backend while its button is still on the screen. The city is
  // compared as well, so that a topic of the same title elsewhere isn't removed.
  operatePositions.splice(
    operatePositions.findIndex(({ title, cityCode }) => title === '湖景臻选' && cityCode === '320500'),
    1,
  );
  await topic.click();
  await expect(app.toast()).toHaveText('该专题已下线');
  await expect(topic).toHaveCount(0);
  await expect(app.button('地铁沿线好房')).toBeVisible();
});

test('a late refusal leaves the current page alone', async ({ app }) => {
  await app.open('agent');
  const topic = app.button('湖景臻选');
  await topic.scrollIntoViewIfNeeded();
  await app.waitForScrollEnd();
  // Keeps the refusal back until `releaseResponse`, so the user can move on to the list of cities
  // before it arrives.
  const refusal = app.backend.intercept('/operate/location/house', {
    isHeld: true,
    code: -20001,
    message: '该专题已下线',
  });
  await topic.click();
  await expect(app.text('推荐房源')).toBeVisible();
  await app.goTo('CityLocalization');
  await app.releaseResponse(refusal);
  await expect(app.toast()).toHaveText('该专题已下线');
  // The message may still appear, but it must not close the page that is open now.
  await expect(app.button('跳到W')).toBeVisible();
});

test('an account without login right reads that loading failed, not that there is nothing', async ({
  app,
  page,
}) => {
  await app.open('agent');
  // Pairs each request with the action that sends it. The home page is already open and is told to
  // refresh; the other two are opened.
  for (const [path, open] of [
    ['/dataBoard/store/agent/kanban', () => page.evaluate(() => zvhm.emit('refreshHomePages'))],
    ['/newhouse/search/page/disp', () => app.goTo('SearchPage')],
    ['/app/city/getAppCityList', () => app.goTo('CityLocalization')],
  ] as const) {
    app.backend.intercept(path, { code: -29001 });
    await open();
    await app.confirm();
    // Pages from earlier rounds may still lie below with the same message, so the visible one is
    // asked for.
    await expect(app.visibleText('加载失败，点击重新加载')).toBeInViewport();
  }
});

test('a search for a city that failed can be repeated by a tap', async ({ app, page }) => {
  await app.open('agent');
  // Set up after the app has opened, so that the start still gets its answers. The requests are
  // broken off in the browser and never reach the backend.
  await page.route('**/fetch/**', (route) => route.abort());
  await app.goTo('CitySearch');
  await page.getByPlaceholder('搜索城市').fill('无锡');
  await page.getByPlaceholder('搜索城市').press('Enter');
  const failure = page.getByRole('button', { name: /^加载失败/ }).locator('visible=true');
  await expect(failure).toBeVisible();
  // A failed search must not look like one without hits.
  await expect(app.text(/暂无数据/)).toBeHidden();
  await page.unroute('**/fetch/**');
  await failure.click();
  await expect(app.text('无锡市').locator('visible=true').first()).toBeVisible();
});

test('a user who returns to the app sees what has been added to the figures meanwhile', async ({
  app,
  backend,
}) => {
  await app.open('agent');
  // The parent element holds both caption and figure, which is why the text reads 总客源19.
  const total = app.text('总客源').locator('..');
  await expect(total).toHaveText('总客源19');
  // Adds a customer through the backend, as if from another device, so the open page learns
  // nothing of it until the user returns.
  callsOn(backend.records)('agent')('POST /custom/add', {
    custom: { name: '顾行舟', sex: '男', customerWishes: 2, customerTels: [{ tel: '13877776666' }] },
  });
  await app.comeBack();
  await expect(total).toHaveText('总客源20');
});

test('the banner advances only while it is visible', async ({ app, page }) => {
  await page.clock.install();
  await app.open('agent');
  const shown = page.locator('[aria-label="横幅"] [aria-selected=true]');
  const turn = async () => {
    // Lets the page's clock run a little over three seconds, enough for the banner to advance,
    // then waits for the sliding to end.
    await page.clock.runFor(3100);
    await app.waitForScrollEnd();
    return shown.getAttribute('aria-label');
  };
  const first = await turn();
  expect(await turn()).not.toBe(first);
  await app.tab('我的').click();
  // The first turn on the other tab lets a movement that had already begun come to its end; from
  // then on the entry must stay the same.
  const last = await turn();
  expect(await turn()).toBe(last);
});

test('the watermark begins at the filter bar', async ({ app, page }) => {
  await app.open('agent');
  // Being hidden from assistive technology, the watermark can't be found by role. It is recognised
  // by its structure: a hidden element with a grandchild whose text is exactly AGENT.
  const watermark = page.locator('[aria-hidden]:has(> * > :text-is("AGENT"))').first();
  // A missing box gives NaN, which is close to no number, so an absent element fails the check
  // instead of counting as 0.
  const top = async (target: Locator) => (await target.boundingBox())?.y ?? Number.NaN;
  const filterBar = app.button('区域').locator('xpath=..');
  await page.mouse.move(180, 400);
  // The distances add up: the check is made at rest, after 200 pixels and after up to 2200.
  for (const distance of [0, 200, 2000]) {
    await page.mouse.wheel(0, distance);
    await app.waitForScrollEnd();
    // With 0 decimals `toBeCloseTo` allows a difference of less than half a pixel.
    await expect.poll(async () => (await top(watermark)) - (await top(filterBar))).toBeCloseTo(0, 0);
  }
});
