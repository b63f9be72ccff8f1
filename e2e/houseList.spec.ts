/*
 * Checks how the list of estates in the 房源 tab is filtered, sorted, searched and scrolled. The
 * tests operate its menus and compare the displayed total, the chips of active filters or the body
 * of the latest list request with the backend's records. Held and failing answers show what
 * happens when a panel or a search result comes late or not at all. Since tabs keep their state
 * when left, several tests switch away and return before checking again.
 */
import type { Page } from '@playwright/test';
import { auditStatus } from '../backend/records/estateAudits.ts';
import { type App, expect, test } from './app.ts';

const ESTATES = '/newHouse/houseList/es';

async function openHouses(app: App) {
  await app.open('agent');
  await app.tab('房源').click();
}

/**
 * The body of the most recent list request, or undefined if there has been none.
 */
const lastQuery = ({ backend }: App) => backend.calls.findLast(({ path }) => path === ESTATES)?.body;
/**
 * Other tabs may hold a button of the same name, so the last one in the document is taken.
 */
const menu = (page: Page, name: string) => page.getByRole('button', { name }).last();
/**
 * A chip stands for one active filter, and tapping it removes that filter.
 */
const chip = (page: Page, name: string) => page.getByRole('button', { name: `取消筛选：${name}` });

test('the list can be narrowed to estates that were taken offline', async ({ app, page }) => {
  // The expected totals come from the records: with 10 passed estates in the city, 2 of them not
  // shown, the list starts with 8, changes to 2 under the filter and returns to 8.
  const inCity = app.backend.records.estates.filter(
    ({ cityCode, release }) => cityCode === '320500' && release.status === auditStatus.passed,
  );
  const offline = inCity.filter(({ isShown }) => !isShown);
  await openHouses(app);
  await expect(app.text(`项目共${inCity.length - offline.length}个`)).toBeVisible();

  await menu(page, '筛选').click();
  await page.getByRole('radio', { name: '下架楼盘' }).click();
  await app.text('确定').click();
  await expect(app.text(`项目共${offline.length}个`)).toBeVisible();
  for (const { name } of offline) await expect(app.text(name)).toBeVisible();

  await chip(page, '下架楼盘').click();
  await expect(chip(page, '下架楼盘')).toBeHidden();
  await expect(app.text(`项目共${inCity.length - offline.length}个`)).toBeVisible();
});

test('a tag stays the one that the panel showed, whatever other lists offer', async ({ app, page }) => {
  const { estateTags } = app.backend.records;
  const tag = estateTags[3];
  // Other backends call an option's text `name` instead of `value`.
  app.backend.intercept('/login/getHouseTag', {
    data: estateTags.map(({ id, name }) => ({ key: id, name })),
  });
  await openHouses(app);
  await menu(page, '筛选').click();
  await page.getByRole('radio', { name: tag?.name }).click();
  await app.text('确定').click();
  await expect(chip(page, tag?.name ?? '')).toBeVisible();
  // The option came with `key` and `name`, yet the request has to carry the tag's id.
  expect(lastQuery(app)).toMatchObject({ tag: tag?.id });

  // The home tab's filter panel loads other estate tags, and stores them for all lists.
  await app.tab('首页').click();
  await page.getByRole('button', { name: '更多' }).last().click();
  // Waits until the home tab's panel has loaded, so that its tags have arrived before the list is
  // used again.
  await expect(page.getByRole('radio', { name: '下架楼盘' })).toBeVisible();
  await app.tab('房源').click();
  await menu(page, '排序').click();
  await page.getByRole('radio', { name: '单价降序' }).click();
  await expect(chip(page, '单价降序')).toBeVisible();
  // Sorting sends a new query, which must still contain the tag chosen earlier. Descending order
  // is sent as seq 0.
  expect(lastQuery(app)).toMatchObject({ tag: tag?.id, orderBy: { name: 'salePrice', seq: 0 } });
  await expect(chip(page, tag?.name ?? '')).toBeVisible();
});

test('a panel that has to load first shows only if it is still wanted', async ({ app, page, context }) => {
  const LEVELS = '/login/getHouseLevelNew';
  await openHouses(app);
  const filter = menu(page, '筛选');
  const choice = page.getByRole('radio', { name: '下架楼盘' });
  const field = page.getByPlaceholder('请输入楼盘名称、区域');

  const levels = app.backend.intercept(LEVELS, { isHeld: true });
  await filter.click();
  await expect(filter).toHaveAttribute('aria-busy', 'true');
  // Opening the search while the panel loads means that the panel is no longer wanted, so the
  // answer released below must not bring it up.
  await app.button('搜索').click();
  await expect(field).toBeVisible();
  await app.releaseResponse(levels);
  await expect(choice).toBeHidden();
  await expect(field).toBeVisible();
  await app.text('取消').click();

  // Without a connection the tap gives a message and no panel. The failure must not stick: the
  // same tap works once the connection is back.
  await context.setOffline(true);
  await filter.click();
  await expect(app.toast()).toHaveText('网络连接异常');
  await expect(choice).toBeHidden();
  await context.setOffline(false);
  await expect(app.toast()).toBeHidden();
  await filter.click();
  await expect(choice).toBeInViewport();
});

test('the search narrows the list, and closes when another tab comes up', async ({ app, page }) => {
  const estate = app.backend.records.estates.find(
    ({ cityCode, isShown }) => cityCode === '320500' && isShown,
  );
  if (!estate) throw new Error('no estate');
  // Renamed before the app opens, so that the search below finds exactly one estate.
  estate.name = '天空之城';
  await openHouses(app);
  await app.button('搜索').click();
  const field = page.getByPlaceholder('请输入楼盘名称、区域');
  // The response for the first text arrives after the one for the second.
  const late = app.backend.intercept(ESTATES, {
    isHeld: true,
    // Holds only the search for the first text; other list requests are answered at once.
    when: ({ searchText }) => searchText === '姑苏',
  });
  await field.fill('姑苏');
  // The first search must have been sent before the text changes, or typing on would replace it
  // and no late answer would exist.
  await expect.poll(() => lastQuery(app)).toMatchObject({ searchText: '姑苏' });
  await field.fill('天空之');
  await expect(page.getByRole('button', { name: '天空之城' }).first()).toBeVisible();
  await app.releaseResponse(late);
  // Switches tabs by an event inside the app, without a tap on the tab bar.
  await page.evaluate(() => zvhm.emit('switchTab', 'HomePage'));
  await expect(field).toBeHidden();

  await app.tab('房源').click();
  // The total of 1 shows that the search outlived the closed field and that the late answer didn't
  // overwrite its result.
  await expect(app.text('项目共1个')).toBeVisible();
  await chip(page, '天空之').click();
  await expect(app.text('项目共1个')).toBeHidden();
});

test('the list waits for a pause in typing, not for the search key nor once the search is emptied', async ({
  app,
  page,
}) => {
  await openHouses(app);
  // Lets the initial request finish first, so that it isn't counted among the searches.
  await expect(app.text(/^项目共/)).toBeVisible();
  await app.button('搜索').click();
  const field = page.getByPlaceholder('请输入楼盘名称、区域');
  await field.click();
  const before = app.requestsTo(ESTATES).length;
  const searched = () =>
    app
      .requestsTo(ESTATES)
      .slice(before)
      .map(({ searchText }) => searchText);
  // With the clock stopped, a search that waits for a pause in typing can't go out. Whatever is
  // requested from here on was sent without waiting.
  await app.stopClock();
  await field.fill('姑苏');
  await app.button('清空').click();
  // Emptying the field searches at once, and the text typed before it is never sent.
  await expect.poll(searched).toEqual(['']);
  await field.fill('天空');
  await field.press('Enter');
  await expect.poll(searched).toEqual(['', '天空']);
});

test('the list keeps its place while another tab is open', async ({ app, page }) => {
  await openHouses(app);
  await expect(page.getByRole('button', { name: '元/m²' }).last()).toBeVisible();
  await page.mouse.move(180, 500);
  await page.mouse.wheel(0, 1000);
  // This button appears once the list is scrolled down. Finding it again after the return shows
  // that the position was kept.
  await expect(app.text('置顶')).toBeVisible();
  await app.tab('我的').click();
  await expect(app.text('置顶')).toBeHidden();
  await app.tab('房源').click();
  await app.text('置顶').click();
  await expect(app.text('置顶')).toBeHidden();
});

test('regions that failed to load at the start are loaded by their panel', async ({ app, page }) => {
  // Both the load at the start and the one by the first tap have to fail, so the failure lasts
  // until it is lifted.
  const lift = app.backend.intercept('/city-region/city/all', { status: 500, times: Infinity });
  await openHouses(app);
  await menu(page, '区域').click();
  await app.expectToast('网络连接异常');
  await lift();
  await menu(page, '区域').click();
  await expect(page.getByRole('radio', { name: '姑苏区' })).toBeVisible();
});

test('the regions can be opened after a second tap while they load', async ({ app, page }) => {
  const regions = app.backend.intercept('/city-region/city/all', { isHeld: true, times: Infinity });
  await openHouses(app);
  const filter = menu(page, '区域');
  await filter.click();
  await expect(filter).toHaveAttribute('aria-busy', 'true');
  // The second tap gives up waiting while the request is still pending. The third must open the
  // panel all the same.
  await filter.click();
  await expect(filter).toHaveAttribute('aria-busy', 'false');
  await app.releaseResponse(regions);
  await filter.click();
  await expect(page.getByRole('radio', { name: '姑苏区' })).toBeInViewport();
});
