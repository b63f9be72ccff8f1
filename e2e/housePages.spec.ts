/*
 * Follows the pages that lie behind an estate: albums and the picture viewer, house types,
 * buildings, news, surroundings, notes and panoramas. Most tests open the estate and go on through
 * its links, while others navigate directly to the page in question. Expected counts and titles
 * are worked out from the backend's records, which some tests change while a page is open. Answers
 * are replaced in the backend, but requests that must hang or break off are caught in the browser
 * by page.route. Covered pages stay in the document, so many locators take the last match to reach
 * the page on top.
 */
import { readFile } from 'node:fs/promises';
import type { Page, Route } from '@playwright/test';
import { type App, expect, test } from './app.ts';

/**
 * Calls the app's own navigation from inside the browser, where zvhm is a global.
 */
const back = (page: Page) => page.evaluate(() => zvhm.NavigationService.goBack());

/**
 * Matches the album's link whatever its count, such as 楼盘相册(12)，查看更多.
 */
const ALBUM = /^楼盘相册\(\d+\)，查看更多$/;

async function openEstate(app: App, id: string) {
  await app.open('agent');
  await app.goTo('HouseDetail', { id });
  // The link shows that the estate has loaded, so callers can use its sections right away.
  await expect(app.button(ALBUM)).toBeVisible();
}

/**
 * Drags 260 pixels to the left, which brings up the next picture.
 */
async function swipe(app: App) {
  await app.drag([320, 400], [60, 400], 8);
}

test('the viewer opens at the tapped picture, and its categories follow', async ({ app, page }) => {
  await openEstate(app, 'estate-1');
  const [first, second, third] = app.backend.records.estates[0]?.album ?? [];
  if (!first || !second || !third) throw new Error('too few categories');
  // A category's tab carries its number of pictures, as in 效果图(4). The album below the viewer has
  // tabs of the same name, hence last().
  const chip = (category: typeof first) => app.pageTab(`${category.title}(${category.images.length})`).last();
  const total = app.backend.records.estates[0]?.album.reduce((sum, { images }) => sum + images.length, 0);
  // The viewer numbers pictures across all categories. With 4 in the first, 6 in the second and 15
  // in total, the second picture of the second category is 6/15.
  const before = first.images.length;

  await app.tap(app.button(ALBUM));
  await chip(second).click();
  await app.tap(page.getByLabel('第2张图片', { exact: true }).last());
  await expect(app.text(`${before + 2}/${total}`)).toBeVisible();
  await expect(chip(second)).toHaveAttribute('aria-selected', 'true');
  // Starts at 2 because that picture is already showing. With 6 pictures this makes 5 swipes, the
  // last of which crosses into the third category, at 4 + 6 + 1 = 11.
  for (let picture = 2; picture <= second.images.length; picture += 1) await swipe(app);
  await expect(app.text(`${before + second.images.length + 1}/${total}`)).toBeVisible();
  await expect(chip(third)).toHaveAttribute('aria-selected', 'true');
  await chip(first).click();
  await expect(app.text(`1/${total}`)).toBeVisible();

  // One step leaves the viewer, the other the album.
  await app.back();
  await app.back();
  // An album that was opened from the viewer leads back to the viewer.
  await app.tap(page.getByLabel(`${first.title}，第3张图片`, { exact: true }));
  await expect(app.text(`3/${total}`)).toBeVisible();
  await app.text('全部图片').click();
  // Each category counts its pictures from 1, so the second match is the first picture of the
  // second category.
  await app.tap(page.getByLabel('第1张图片', { exact: true }).nth(1));
  await expect(app.text(`${before + 1}/${total}`)).toBeVisible();
  await expect(chip(second)).toHaveAttribute('aria-selected', 'true');
});

test('the viewer shows the picture tapped in an album that has grown', async ({ app, page }) => {
  await openEstate(app, 'estate-1');
  const [first, second] = app.backend.records.estates[0]?.album ?? [];
  if (!first?.images[0] || !second?.images[0]) throw new Error('too few pictures');
  await app.tap(page.getByLabel(`${first.title}，第3张图片`, { exact: true }));
  // Adds a picture at the front after the viewer has opened, so every later position shifts by
  // one.
  first.images.unshift(first.images[0]);
  await app.text('全部图片').click();
  await app.tap(page.getByLabel('第1张图片', { exact: true }).nth(1));
  // The length is read after the growth: 4 pictures have become 5, and the tapped one is number 6.
  const shown = page.getByRole('img', { name: `图片 ${first.images.length + 1}/` });
  await expect(shown).toBeInViewport();
  // The number alone could be right over the wrong picture, so the address is compared too.
  await expect(shown.locator('img')).toHaveAttribute('src', new RegExp(second.images[0].url));
  await expect(app.pageTab(`${first.title}(${first.images.length})`).last()).toBeVisible();

  // The title of a new category is scrolled into view.
  app.backend.records.estates[0]?.album.push({ ...second, title: '新增的效果图' });
  await app.text('全部图片').click();
  await app.tap(page.getByLabel('第1张图片', { exact: true }).last());
  // The ratio of 1 demands that the whole tab is in view, not just an edge of it.
  await expect(app.pageTab(/新增的效果图/).last()).toBeInViewport({ ratio: 1 });
});

test('pictures without a title and panoramas without a cover are shown', async ({ app, page }) => {
  await app.open('agent');
  const url = '/img/a.png';
  // Covers both forms of a missing title, null and absent. Both pictures must be counted, which
  // gives 1/2.
  const survery = [{ title: null, url }, { url }];
  app.backend.intercept('/newHouse/detail', { data: { houseInfo: { name: '楼盘', survery } } });
  await app.goTo('HouseDetail', { id: 'estate-1' });
  await expect(app.text('1/2')).toBeVisible();

  // The panorama's cover is null, but its address in second place must still open in the frame.
  const swiperList = { vr: [null, `${app.backend.url}/vr`], houseType: [url] };
  app.backend.intercept('/newHouse/houseTypeDetail', { data: { swiperList } });
  await app.goTo('HouseTypeDetails', { houseTypeItem: { id: '1' }, houseId: 'estate-1' });
  await page.getByRole('button', { name: 'VR看房' }).click();
  await expect(page.locator(`iframe[src="${swiperList.vr[1]}"]`)).toBeVisible();
});

test('a long press saves the picture', async ({ app, page }) => {
  await openEstate(app, 'estate-1');
  await app.tap(page.getByLabel(/^效果图，第1张图片$/));
  // Keeping the button down for 900 ms turns the click into a long press.
  await page.getByRole('img', { name: /^图片 1\// }).click({ delay: 900 });
  // Listening begins before the tap, so the download can't be missed.
  const download = page.waitForEvent('download');
  await app.text('保存图片到相册').click();
  expect((await download).suggestedFilename()).toBe('image.png');
  await expect(app.toast()).toHaveText('保存成功');
});

test('the pages of an estate open from its sections and lead back', async ({ app }) => {
  await openEstate(app, 'estate-1');
  // Each row holds the link to tap, the heading of the page it opens and a text expected there.
  // Links that contain a count are matched by pattern.
  const pages = [
    ['户型介绍，查看更多', '户型介绍', /^全部\(\d+\)$/],
    [/^楼盘动态\(\d+\)，查看更多$/, '楼盘动态', '最新活动'],
    ['楼盘卖点，查看更多', '楼盘卖点', '双地铁'],
    ['楼盘信息，查看更多', '详细信息', '配套信息'],
    ['周边配套，查看更多', '澄砚雅苑', '以上数据来源于第三方'],
    ['查看更多', '楼栋信息', '查看预售证图片'],
  ] as const;
  for (const [link, title, content] of pages) {
    await app.tap(app.button(link));
    await expect(app.heading(title).last()).toBeInViewport();
    await expect(app.text(content).last()).toBeVisible();
    await app.back();
    // Seeing the link again confirms the return before the next one is tapped.
    await expect(app.button(link)).toBeVisible();
  }
});

test('a late response for another estate is not shown', async ({ app, page }) => {
  await app.open('agent');
  const late = app.backend.intercept('/newHouse/houseTypePhoto', { isHeld: true });
  // The wait is set up along with the navigation. It makes sure that the held answer belongs to
  // estate-1 before that page is left.
  await Promise.all([
    page.waitForRequest(/houseTypePhoto\?.*estate-1/),
    app.goTo('HouseTypeList', { title: '户型介绍', data: 'estate-1' }),
  ]);
  await back(page);
  await app.goTo('HouseTypeList', { title: '户型介绍', data: 'estate-8' });
  const count = app.backend.records.estates[7]?.houseTypes.length;
  // Guards the test itself: with equal counts, the last check would pass even if the late answer
  // were shown.
  expect(count).not.toBe(app.backend.records.estates[0]?.houseTypes.length);
  await app.releaseResponse(late);
  await expect(app.pageTab(`全部(${count})`)).toBeVisible();
});

test('a building shows its facts, its permits and its house types', async ({ app, page }) => {
  await app.open('agent');
  // Takes the second building, so it has to be chosen from the full list.
  const [, building] = app.backend.records.estates[0]?.buildings ?? [];
  if (!building) throw new Error('no second building');
  await app.goTo('FloorInformation', { houseId: 'estate-1' });
  await app.button('全部楼栋').click();
  await page.getByRole('radio', { name: building.name }).click();
  await expect(app.text(String(building.households))).toBeVisible();
  await app.text('查看预售证图片').click();
  await expect(app.text('1/2')).toBeVisible();
  // The viewer shows permits here, without the note that starts with 参考图片.
  await expect(app.text(/^参考图片/)).toHaveCount(0);
  await app.back();

  await app.text('B户型').click();
  await expect(app.text('面积(m²)')).toBeVisible();
  await app.pageTab('图片').click();
  await expect(app.text('2/5')).toBeVisible();
  // Whichever picture is tapped, the viewer begins with the first one.
  await page.getByLabel('第2张图片', { exact: true }).click();
  await expect(app.text('1/5').last()).toBeVisible();
  await app.text('全部图片').click();
  await expect(app.pageTab('客厅(2)').last()).toBeVisible();
});

test('the title of a building chosen from all of them is visible', async ({ app, page }) => {
  await app.open('agent');
  await app.goTo('FloorInformation', { houseId: 'estate-3' });
  // The choices jump along the row of tabs in both directions of the list, and each chosen tab has
  // to end up fully in view.
  for (const name of ['9号楼', '4号楼', '1号楼']) {
    await app.button('全部楼栋').click();
    await page.getByRole('radio', { name }).click();
    await expect(app.pageTab(name)).toBeInViewport({ ratio: 1 });
  }
});

test('news load page by page, and a failed page can be reloaded', async ({ app, page }) => {
  await app.open('agent');
  await app.goTo('RealEstateTrends', { id: 'estate-1' });
  await expect(page.getByText('展开').first()).toBeVisible();

  app.backend.intercept('/newHouse/buildingDynamic', { status: 500 });
  // Pulls the list down from its top to refresh it, which runs into the failure set up above.
  await app.drag([180, 200], [180, 600]);
  const { news } = app.backend.records.estates.find(({ id }) => id === 'estate-1') ?? {};
  const [newest] = news?.filter(({ kind }) => kind === 1) ?? [];
  // Added after the failed refresh, so this title can appear only if the tap on the message really
  // fetches the list again. It copies an item of kind 1, the kind that this list shows.
  if (newest) news?.unshift({ ...newest, id: 'newest', title: '刚刚发布' });
  await app.button('最新数据加载失败，点击重新加载').click();
  await expect(app.text('刚刚发布')).toBeInViewport();

  app.backend.intercept('/newHouse/buildingDynamic', { status: 500 });
  const end = app.text('已加载全部数据').first();
  const retry = app.text('点击重新加载').first();
  await page.mouse.move(180, 500);
  // Scrolling may load further pages and move the end away, so it is repeated until the message is
  // in view. The short timeout keeps each round brief.
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(retry).toBeInViewport({ timeout: 300 });
  }).toPass();
  await retry.click();
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(end).toBeInViewport({ timeout: 300 });
  }).toPass();
  // The last record of kind 1 must close the list, which shows that the failed page was not
  // skipped.
  const oldest = news?.findLast(({ kind }) => kind === 1);
  await expect(app.text(oldest?.title ?? '').last()).toBeInViewport();

  await app.pageTab('开盘加推').click();
  await expect(app.text('暂无动态')).toBeInViewport();
});

test('a place near the estate shows on the map, and the choice stays', async ({ app, page }) => {
  await openEstate(app, 'estate-1');
  const openMap = () => app.tap(app.button('周边配套，查看更多'));
  await openMap();
  await expect(app.text('星港路站').last()).toBeVisible();
  await app.pageTab('公交').last().click();
  await app
    .button(/清溪路东/)
    .last()
    .click();
  await expect(app.button('关闭')).toBeVisible();
  // The assertion accepts a single match only, so it also proves that no other place is pressed.
  await expect(page.locator('button[aria-pressed=true]')).toHaveText('清溪路东');
  await app.button('关闭').click();
  await app.back();
  await openMap();
  // The map was left and opened anew, yet the category and its places must be as before.
  await expect(app.pageTab('公交').last()).toHaveAttribute('aria-selected', 'true');
  await expect(app.text('清溪路东').last()).toBeVisible();
});

test('the notes show, and download once at a time', async ({ app, page }) => {
  await openEstate(app, 'estate-1');
  await app.text('楼盘笔记').click();
  await expect(page.getByRole('img', { name: '第1页' })).toBeVisible();
  await expect(page.getByRole('progressbar')).toBeHidden();

  // The empty function is only a start value. The promise runs its callback at once, so release is
  // the real resolver before anything calls it.
  let release = () => {};
  const held = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route('**/img/files/*', async (route) => {
    await held;
    await route.continue();
  });
  const ring = page.getByRole('progressbar', { name: '下载进度' });
  // Installed after the notes have loaded, so that the test can move the page's timers forward
  // while the download hangs.
  await page.clock.install();
  await app.button('下载').click();
  await expect(ring).toBeVisible();
  // After 5.5 s the progress ring stands still at 95 %. A second download must still be refused.
  await page.clock.runFor(5500);
  await app.button('下载').click();
  await expect(app.toast()).toHaveText('下载中...');

  // The listener must exist before the held request is let go.
  const download = page.waitForEvent('download');
  release();
  const file = await download;
  expect(file.suggestedFilename()).toBe('楼盘说辞与动线.pdf');
  // The first four bytes identify a PDF, which the file name alone would not prove.
  expect((await readFile(await file.path())).subarray(0, 4).toString()).toBe('%PDF');
  await expect(app.toast()).toHaveText('导出成功');
  await expect(ring).toBeHidden();
  await app.clearToast();

  await page.unroute('**/img/files/*');
  // The first failure breaks the connection. The second is a successful response that contains a
  // web page, so the status alone can't tell that the file is wrong.
  for (const fail of [
    (route: Route) => route.abort(),
    (route: Route) => route.fulfill({ contentType: 'text/html', body: '系统维护中' }),
  ]) {
    // The handler added last is asked first, so the second round uses its own failure although the
    // first handler is still registered.
    await page.route('**/img/files/*', fail);
    await app.button('下载').click();
    await expect(app.toast()).toHaveText('导出失败');
    // The ring must go after a failure as well, and the next round shows that another download is
    // accepted.
    await expect(ring).toBeHidden();
    await app.clearToast();
    await page.clock.runFor(3000);
  }
});

test('a panorama that does not answer can be left', async ({ app, page }) => {
  await openEstate(app, 'estate-1');
  // A handler that neither continues, answers nor aborts leaves the request pending for good.
  await page.route('**/never-answers', () => undefined);
  await app.goTo('VrLink', { vrUrl: `${app.backend.url}/never-answers` });
  await expect(page.getByTitle('VR看房')).toBeVisible();
  await app.back();
  await expect(app.button(ALBUM)).toBeVisible();
});

test('the map waits for the places, and reloads them after a failure', async ({ app, page }) => {
  await app.open('agent');
  // A pattern for the address of the request, used both to catch it and to let it through again.
  const isCall = '**/getEstateRoundDetail*';
  let release = () => {};
  const held = new Promise<void>((resolve) => {
    release = resolve;
  });
  // The request first hangs and then breaks off, so one route gives both the loading state and the
  // failure.
  await page.route(isCall, async (call) => {
    await held;
    await call.abort();
  });
  await app.goTo('HouseDetail', { id: 'estate-1' });
  await app.tap(app.button('周边配套，查看更多'));
  await expect(app.text('加载中...')).toBeVisible();
  // While the places are still loading, the page must not claim that there are none.
  await expect(app.text('周边信息较少，暂无数据')).toBeHidden();
  release();
  const retry = app.text('周边信息加载失败，点击重新加载').last();
  await expect(retry).toBeInViewport();
  // Removed before the tap, so that the new request reaches the backend.
  await page.unroute(isCall);
  await retry.click();
  await expect(app.pageTab('公交').last()).toBeInViewport();
});

test('an incomplete record breaks no page about new homes', async ({ app, page }) => {
  // Wraps a record as a page of results with a null in front, so the lists must cope with an empty
  // row before the real one.
  const pageOf = (row: object) => ({ data: [null, row], page: 1, totalPages: 1, totalRecords: 2 });
  // The first category nests its pictures one level down, while the second has no list at all and
  // must still appear as 样板间(0).
  const album = [
    { title: '全部', num: 1, listData: [{ title: '外景', num: 1, images: [{ id: '1', url: 'a.png' }] }] },
    { title: '样板间', num: 0 },
  ];
  const houseId = 'estate-1';
  // Each answer lacks most fields or has null entries, and keeps one readable text that proves its
  // page was drawn.
  const answers = {
    '/newHouse/detail': {
      houseInfo: { name: '楼盘' },
      buildingTimeLine: [null],
      roleInfo: [null, { list: [null, { name: '张三' }] }],
    },
    '/newHouse/buildingPhoto': album,
    '/newHouse/houseList/es': pageOf({ houseId, name: '天空一期', operatingTags: [null, '近地铁'] }),
    '/newhouse/search/page/disp': { newHouseHotLists: [null, { newHouseId: '1', newHouseName: '热盘一期' }] },
    '/operate/material/page': pageOf({ id: '1', typeName: '早安', imgList: [null, { imgId: '1' }] }),
  };
  // Several pages may ask for the same path, so the answers stay in force for the whole test.
  for (const [path, data] of Object.entries(answers)) app.backend.intercept(path, { data, times: Infinity });

  await app.open('manager');
  await expect(app.visibleText('天空一期').first()).toBeVisible();
  await app.goTo('HouseDetail', { id: houseId });
  await expect(app.text('张三')).toBeVisible();
  await app.goTo('ImageDetailView', { title: '楼盘相册', data: houseId });
  await expect(app.pageTab('样板间(0)')).toBeVisible();
  // The card's data is empty, so the page has to manage with the id and the answers above.
  await app.goTo('ShareNewHouse', { cardId: houseId, cardData: {} });
  await expect(app.pageTab('样板间(0)')).toBeVisible();
  await app.goTo('SearchPage');
  await expect(app.button('热盘一期')).toBeVisible();
  await app.goTo('PublicityPosterList');
  const poster = app.button('海报1');
  await expect(poster).toBeVisible();
  // Browsers would draw a frame around an `img` without an address.
  await expect(poster.locator('img')).toHaveAttribute('src', /^data:/);
  // This also counts hidden matches, so an error on a covered page that is still in the document
  // fails the test too.
  await expect(page.getByText('系统异常，页面暂时无法访问')).toHaveCount(0);
});
