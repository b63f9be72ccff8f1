/*
 * Drives the app's two map pages, `FindHouseMap` and `FindMap`, through markers, cards, filters,
 * tabs and the user's position. Most tests open a map through `openMap` and tap markers by their
 * accessible names, and many read the requests that the backend received to learn where the map
 * is. A map searches again after it moves, so tests that measure or count first let it come to
 * rest with `mapRests` or `settle`. Held or failing replies show that a late answer doesn't
 * override a newer choice and that a failed load can be repeated.
 */
import { type App, expect, test } from './app.ts';
import { mapRests } from './formSteps.ts';

const openMap = async (app: App, route: 'FindHouseMap' | 'FindMap' = 'FindHouseMap') => {
  await app.open('agent');
  await app.goTo(route);
};

/**
 * A marker's name joins its label and its number, as in "姑苏区 12个". The patterns allow for a
 * missing space and leave open numbers that depend on the records.
 */
const marker = (app: App, text: string | RegExp) => app.page.getByRole('button', { name: text });

/** The address on an estate's card. Hidden pages may contain it, too. */
const addressOf = (app: App, name: string) => {
  const estate = app.backend.records.estates.find((record) => record.name === name);
  return app.text(estate?.address ?? '').locator('visible=true');
};

/** Drags the map down, so that it shows more of the north. */
async function pullDown({ page }: App) {
  await page.mouse.move(60, 200);
  await page.mouse.down();
  // Several small moves make this a drag for the map: 220 pixels, from 200 to 420.
  await page.mouse.move(60, 420, { steps: 5 });
  // Keeps the map from gliding on.
  await page.waitForTimeout(100);
  await page.mouse.up();
}

const chooseArea = async (app: App, district: string, tradeArea: string) => {
  await app.page.getByRole('button', { name: '区域' }).click();
  await app.page.getByRole('radio', { name: district }).click();
  await app.page.getByRole('radio', { name: tradeArea }).click();
  const confirm = app.page.getByRole('button', { name: '确定' });
  await confirm.click();
  // The panel must be gone before a test taps the map behind it.
  await expect(confirm).toBeHidden();
};

test('districts open their trade areas, these their estates, and an estate opens its card', async ({
  app,
  page,
}) => {
  await openMap(app);
  await expect(marker(app, /^姑苏区 ?\d+个$/)).toBeVisible();
  // While the sheet for estates is closed, no loading animation may run in it.
  await expect(page.getByLabel('加载中')).toHaveCount(0);
  await marker(app, /^姑苏区 ?\d+个$/).click();
  await marker(app, /^观前 ?\d+个$/).click();
  await marker(app, /^澄砚雅苑 ?\d+万起$/).click();
  await addressOf(app, '澄砚雅苑').click();
  await expect(app.text('房源详情').last()).toBeVisible();
});

test('the homes that a trade area counts are visible when it opens', async ({ app }) => {
  await openMap(app);
  await marker(app, /^姑苏区 ?\d+个$/).click();
  await marker(app, /^平江新城 ?1个$/).click();
  // While the map still glides, a marker may be in view just in passing.
  await mapRests(app);
  // `toBeVisible` would also accept a marker outside the screen. As the locator must match exactly
  // one element, this also confirms the count of 1.
  await expect(marker(app, /万起$/)).toBeInViewport();
});

test('the card is always that of the estate tapped last', async ({ app }) => {
  await openMap(app);
  await chooseArea(app, '工业园区', '湖西');

  await expect(marker(app, /^望舒府/)).toBeVisible();
  await pullDown(app);

  // The first response arrives long after the second estate was chosen.
  const late = app.backend.intercept('/map/house/detail', { isHeld: true });
  await marker(app, /^和风云邸/).click();
  // Makes sure that the held reply belongs to the first estate. Otherwise the second tap might
  // come before that request was sent.
  await expect.poll(() => app.requestsTo('/map/house/detail').length).toBe(1);
  await marker(app, /^望舒府/).click();
  await expect(addressOf(app, '望舒府')).toBeVisible();
  await app.releaseResponse(late);
  await expect(addressOf(app, '望舒府')).toBeVisible();

  // If an estate fails to load, no card is shown. Another tap tries again.
  await pullDown(app);
  app.backend.intercept('/map/house/detail', { status: 500 });
  await marker(app, /^和风云邸/).click();
  // The old card has to go even though there is no new one, as it would otherwise seem to belong
  // to the estate just tapped.
  await expect(addressOf(app, '望舒府')).toBeHidden();
  await marker(app, /^和风云邸/).click();
  await expect(addressOf(app, '和风云邸')).toBeVisible();
});

test('an estate without schools says so for three seconds', async ({ app, page }) => {
  await openMap(app);
  await chooseArea(app, '吴江区', '运东');
  // Installed only now, so that the map loads in real time while the notice's timer runs on the
  // test's clock.
  await page.clock.install();
  await marker(app, /^松筠中心/).click();
  const notice = app.text('该小区暂无学区信息');
  await expect(notice).toBeVisible();
  await page.clock.runFor(2000);
  await expect(notice).toBeVisible();
  // Two seconds in, the notice is still there; after four it is gone. The limit of three lies
  // between.
  await page.clock.runFor(2000);
  await expect(notice).toBeHidden();
});

test('the chosen area is shown on the bar until the map is left', async ({ app, page }) => {
  await openMap(app);
  await chooseArea(app, '吴江区', '运东');
  await expect(page.getByRole('button', { name: '吴江区运东' })).toBeVisible();
  await expect(marker(app, /^松筠中心/)).toBeVisible();
  // The last request of any kind must carry the trade area's id, so the choice reached the search
  // and not just the bar.
  expect(app.backend.calls.at(-1)?.body).toMatchObject({ tradeId: '32050903' });

  await app.back();
  await app.goTo('FindHouseMap');
  await expect(page.getByRole('button', { name: '区域' })).toBeVisible();
  await expect(marker(app, /^吴江区 ?\d+个$/)).toBeVisible();
});

test('a school shows its catchment and its estates', async ({ app, page }) => {
  await openMap(app);
  await page.getByRole('tab', { name: '学区找房' }).click();
  await marker(app, /^小学 ?石路/).click();
  await expect(app.text('施教范围：')).toBeVisible();
  await expect(app.text('* 施教区数据仅供参考')).toBeVisible();
  const estate = page.getByRole('button', { name: /万起$/ }).first();
  // Cuts off the price to get the estate's name: "澄砚雅苑320万起" gives "澄砚雅苑". `addressOf` looks up
  // the record by that name.
  const name = (await estate.textContent())?.replace(/\d+万起$/, '') ?? '';
  await estate.click();
  await expect(addressOf(app, name)).toBeVisible();

  await page.getByRole('radio', { name: '初中' }).click();
  await expect(marker(app, /^初中/).first()).toBeVisible();
  await expect(marker(app, /^小学/)).toHaveCount(0);
  await expect(app.text('施教范围：')).toBeHidden();
});

test('the homes of a school are shown below its card', async ({ app, page }) => {
  // A phone's page is this short between the browser's own bars.
  await page.setViewportSize({ width: 375, height: 667 });
  await openMap(app);
  await page.getByRole('tab', { name: '学区找房' }).click();
  await marker(app, /^小学 ?石路/).click();
  const homes = marker(app, /万起$/);
  // `evaluateAll` doesn't wait for elements, and `Math.min` of an empty list is Infinity, which
  // would pass the comparison below.
  await expect(homes.first()).toBeVisible();
  await mapRests(app);
  const card = await app.text('* 施教区数据仅供参考').boundingBox();
  const tops = await homes.evaluateAll((all) => all.map((home) => home.getBoundingClientRect().top));
  // The smallest top belongs to the highest marker on the screen. If that one starts below the
  // card's lower edge, so do the others.
  expect(Math.min(...tops)).toBeGreaterThan((card?.y ?? 0) + (card?.height ?? 0));
});

test('the map follows the user, at the start only within the chosen city', async ({ app, page, context }) => {
  const lastSearch = () =>
    app.backend.calls.findLast(({ path }) => path === '/map/house/search')?.body as { latitude: number };
  // Permission and position are set before the map opens, because it asks for the position at the
  // start.
  await context.grantPermissions(['geolocation']);
  // In 杭州, outside the chosen city.
  await context.setGeolocation({ longitude: 120.16, latitude: 30.25 });
  await openMap(app);
  await expect
    .poll(() => app.backend.calls.some(({ path }) => path === '/map/house/local/search'))
    .toBe(true);
  await app.settle();
  // One decimal means a tolerance of 0.05, so 30.25 would fail: the map has stayed at its city.
  expect(lastSearch().latitude).toBeCloseTo(31.3, 1);

  await page.getByRole('button', { name: '定位' }).click();
  await expect.poll(() => lastSearch().latitude).toBeCloseTo(30.25, 1);
  // The map is now about one degree of latitude further south, so the marker need only exist, not
  // be in view.
  await expect(marker(app, /^姑苏区/)).toBeAttached();
  // Leaflet writes a marker's stacking order into its inline style. This collects the values of
  // the markers that contain the given shape.
  const layers = (shape: string) =>
    page
      .locator('.leaflet-marker-icon', { has: page.locator(shape) })
      .evaluateAll((icons) => icons.map(({ style }) => Number(style.zIndex)));
  expect(Math.max(...(await layers('.map-picture')))).toBeGreaterThan(
    Math.max(...(await layers('.map-disc'))),
  );
});

for (const way of ['tap', 'wheel'])
  test(`a late position doesn't move the map after a ${way}`, async ({ app, page, context }) => {
    const searches = () => app.requestsTo('/map/house/search');
    await context.grantPermissions(['geolocation']);
    // This position is close to the chosen city, so the map would follow it if the user hadn't
    // moved the map first.
    await context.setGeolocation({ longitude: 120.75, latitude: 31.3 });
    const late = app.backend.intercept('/map/house/local/search', { isHeld: true });
    await openMap(app);
    const district = marker(app, /^姑苏区/);
    await expect(district).toBeVisible();
    // Counted before the gesture, so that a higher count shows that the gesture itself has moved
    // the map.
    const before = searches().length;
    if (way === 'tap') await district.click();
    else {
      await page.mouse.move(180, 400);
      await page.mouse.wheel(0, -300);
    }
    await expect.poll(() => searches().length).toBeGreaterThan(before);
    await mapRests(app);
    const shown = searches().at(-1);
    await app.releaseResponse(late);
    // A move that must not happen can't be awaited, so the map gets some time in which it could
    // still start one.
    await page.waitForTimeout(600);
    expect(searches().at(-1)).toEqual(shown);
  });

test('places without a position are left out, and the others stay', async ({ app, page }) => {
  const area = { gcjLongitude: '120.6', gcjLatitude: '31.3', sellNumber: 2 };
  // The list mixes an empty entry, a place without coordinates and a complete one. The reply is
  // given without limit, since the map repeats its search when it moves.
  app.backend.intercept('/map/house/search', {
    data: {
      type: 1,
      list: [
        null,
        { id: '1', regionName: '无处', sellNumber: 1 },
        { ...area, id: '2', regionName: '姑苏区' },
      ],
    },
    times: Infinity,
  });
  // The gaps continue inside the school: a point without coordinates, an empty point and a border
  // without points. The school itself must still be shown.
  const school = {
    gcjLongitude: '120.6',
    gcjLatitude: '31.3',
    borders: [{ borderPointVOS: [{}, null] }, {}],
  };
  app.backend.intercept('/map/school/search', {
    data: [{ id: '1', schoolName: '无处' }, null, { ...school, id: '2', schoolName: '石路小学' }],
    times: Infinity,
  });
  app.backend.intercept('/map/house/new/search', {
    data: [
      { id: '1', name: '无处', num: '1' },
      null,
      { id: '2', name: '姑苏区', num: '2', longitude: 120.6, latitude: 31.3 },
    ],
    times: Infinity,
  });
  await openMap(app);
  await expect(marker(app, /^姑苏区 ?2个$/)).toBeVisible();
  await page.getByRole('tab', { name: '学区找房' }).click();
  await marker(app, /石路小学$/).click();
  await expect(app.text('施教范围：')).toBeVisible();
  await app.goTo('FindMap');
  // The map opened earlier may remain in the page and has a marker of the same name, so the last
  // match is the new map's.
  await expect(marker(app, /^姑苏区 ?2个$/).last()).toBeVisible();
  await expect(marker(app, /无处/)).toHaveCount(0);
  // The total is 1 + 2 = 3: the place without a position gets no marker but still counts.
  await expect(app.text('项目共3个')).toBeVisible();
});

test('a map loads the position of its city if that is unknown', async ({ app }) => {
  await app.open('agent');
  // Stores a city without coordinates before a map opens, so the map has to ask the backend for
  // them.
  await app.page.evaluate(() =>
    zvhm.AppStorage.save('cityData', { name: '杭州市', cityCode: '330100', areaCode: '', id: '' }),
  );
  for (const [route, path] of [
    ['FindHouseMap', '/map/house/search'],
    ['FindMap', '/map/house/new/search'],
  ] as const) {
    app.backend.intercept('/app/city/getAppCity', { status: 500 });
    await app.goTo(route);
    await app.text('加载失败，点击重新加载').click();
    // Until a search is sent, `Number(undefined)` gives NaN, which is close to nothing, so the
    // poll goes on.
    await expect.poll(() => Number(app.requestsTo(path).at(-1)?.latitude)).toBeCloseTo(30.27, 1);
    await app.back();
  }
});

test('the map by visible area counts only what matches the filters', async ({ app, page }) => {
  await openMap(app, 'FindMap');
  const all = app.text(/^项目共\d+个$/);
  // Waits for the first real count. Otherwise `before` could be the 0 shown while loading, and the
  // comparisons with it would mean nothing.
  await expect(all).not.toHaveText('项目共0个');
  const before = await all.textContent();
  await page.getByRole('button', { name: '筛选' }).click();
  await page.getByText('3室', { exact: true }).last().click();
  await page.getByRole('button', { name: '确定' }).click();
  await expect(all).not.toHaveText(before ?? '');
  await page.getByRole('button', { name: '取消筛选：3室' }).click();
  // Removing the filter must bring back exactly the earlier count, so the map has to search again
  // without it.
  await expect(all).toHaveText(before ?? '');
});

test('a sheet closes with its tab', async ({ app, page }) => {
  await openMap(app);
  await chooseArea(app, '工业园区', '湖西');
  await marker(app, /^望舒府/).click();
  await expect(addressOf(app, '望舒府')).toBeInViewport();
  await page.getByRole('tab', { name: '学区找房' }).click();
  await expect(marker(app, /^小学/).first()).toBeVisible();
  await page.getByRole('tab', { name: '地图找房' }).click();
  await expect(marker(app, /^望舒府/)).toBeVisible();
  // A closed sheet may keep its content outside the screen, so this checks the viewport rather
  // than visibility.
  await expect(addressOf(app, '望舒府')).not.toBeInViewport();
  await expect(page.getByRole('button', { name: '定位' })).toBeVisible();
  // The same estate must open again, so closing the sheet must also have ended the selection.
  await marker(app, /^望舒府/).click();
  await expect(addressOf(app, '望舒府')).toBeInViewport();
});

test('the map can be left while it still zooms', async ({ app, page }) => {
  const errors: Error[] = [];
  // Registered before the map opens, so that no uncaught error of the page is missed.
  page.on('pageerror', (error) => errors.push(error));
  await openMap(app);
  await marker(app, /^姑苏区/).click();
  // Goes back at once, without waiting for the zoom that the tap has started.
  await page.evaluate(() => zvhm.NavigationService.goBack());
  // Leaves time for callbacks of the animation to run after the map is gone, which is when they
  // could throw.
  await page.waitForTimeout(1000);
  expect(errors).toEqual([]);
});

test('what is missing on the map can be loaded again', async ({ app, page }) => {
  const retry = page.getByRole('button', { name: '加载失败，点击重新加载' });
  app.backend.intercept('/map/house/search', { status: 500 });
  await openMap(app);
  await retry.click();
  await expect(marker(app, /^姑苏区/)).toBeVisible();
  await expect(retry).toBeHidden();

  await page.getByRole('tab', { name: '学区找房' }).click();
  const estates = page.getByRole('button', { name: /万起$/ });
  app.backend.intercept('/map/school/detail/house', { status: 500 });
  await marker(app, /^小学 ?石路/).click();
  await expect(retry).toBeVisible();
  await expect(estates).toHaveCount(0);
  // Waits until the map has glided to the school and searched for the schools around it.
  await mapRests(app);
  await app.settle();
  // Makes the retry fail as well: the button must stay, and a new tap on the school must work as
  // another way to load its estates.
  app.backend.intercept('/map/school/detail/house', { status: 500 });
  await retry.click();
  await expect(retry).toBeVisible();
  await marker(app, /^小学 ?石路/).click();
  await expect(estates.first()).toBeVisible();
  await expect(retry).toBeHidden();
});

test('a map position without a school keeps looking for one as the map moves', async ({ app, page }) => {
  const path = '/map/school/location/school/contains';
  // The first reply names no school. The app must not take that as a final answer.
  app.backend.intercept(path, { data: {} });
  await openMap(app);
  await page.getByRole('tab', { name: '学区找房' }).click();
  await expect.poll(() => app.requestsTo(path)).toHaveLength(1);
  await mapRests(app);
  // The map has to be at rest here, so that a second request can only come from the drag below.
  await app.settle();
  await pullDown(app);
  await expect.poll(() => app.requestsTo(path)).toHaveLength(2);
});
