/*
 * Tests how a form gets a value from another page: a dictionary entry, a list of people or a point
 * on the map. The people and the map point come back through a callback, which is created inside
 * the browser because a function can't be passed to page.evaluate. The callback leaves its result
 * on globalThis, where a second evaluate reads it. The dictionary test instead watches the form's
 * own row and button. Expected values come from app.backend.records or from the coordinates handed
 * in.
 */
import type { MapPointResult } from '../src/data/estate/form/types.ts';
import { type App, expect, test } from './app.ts';
import { mapRests } from './formSteps.ts';

/**
 * Replaces the field's earlier text, so a second search doesn't add to the first. Enter submits
 * it.
 */
const search = async ({ page }: App, placeholder: string, text: string) => {
  const field = page.getByPlaceholder(placeholder, { exact: true });
  await field.fill(text);
  await field.press('Enter');
};

test('a new estate starts from an entry of the dictionary', async ({ app, page }) => {
  await app.open('operator');
  const { cities, estates, estateDictionary } = app.backend.records;
  const city = cities.find(({ cityCode }) => cityCode === '320500');
  const entries = estateDictionary.filter(
    ({ cityCode, name }) => cityCode === city?.cityCode && !estates.some((estate) => estate.name === name),
  );
  // Two different entries are needed. With a single one, at(-2) is undefined and the test stops
  // here instead of failing later for an unclear reason.
  const [first, second] = [entries.at(-1), entries.at(-2)];
  if (!first || !second) throw new Error('too few entries');

  await app.goTo('AddNewHouse');
  const row = page.getByRole('button', { name: /^新增楼盘/ });
  const next = page.getByRole('button', { name: '下一步' });
  await expect(row).toContainText('请选择');
  await expect(next).toBeDisabled();
  await expect(app.text('开发商')).toBeHidden();

  // Searches twice. The first search's response arrives last and must be ignored.
  await row.click();
  await expect(app.text(entries[0]?.name ?? '')).toBeVisible();
  // Set up after the opening list has arrived, so that the response held back belongs to the first
  // search and not to that list.
  const late = app.backend.intercept('/dictionary/newHouse/list', { isHeld: true });
  await search(app, '搜索楼盘、楼盘地址', ` ${first.name} `);
  await search(app, '搜索楼盘、楼盘地址', second.address);
  await expect(app.text(second.name)).toBeVisible();
  await app.releaseResponse(late);
  // This check means something only after the release: until then the first entry couldn't have
  // been shown anyway.
  await expect(app.text(first.name)).toBeHidden();
  await app.text(second.name).click();
  await expect(row).toContainText(second.name);

  // Choosing again must replace the second entry by the first, in the row as well as in the facts
  // below it.
  await row.click();
  await search(app, '搜索楼盘、楼盘地址', first.address);
  await app.text(first.name).click();
  await expect(row).toContainText(first.name);
  for (const text of [
    first.developer,
    `${city?.name}-${first.district.label}-${first.tradeArea.label}`,
    first.address,
  ])
    await expect(app.text(text).locator('visible=true')).toBeVisible();
  // The button was disabled at the start. A chosen entry is what enables it.
  await expect(next).toBeEnabled();
});

test('at most five people are chosen, including those chosen before', async ({ app, page }) => {
  await app.open('operator');
  const staff = app.backend.records.accounts.filter(({ roles }) => roles.includes('A240'));
  // Three people are chosen beforehand. The field "extra" is there to show that their entries come
  // back as they were handed in, not rebuilt from the staff list.
  const before = staff.slice(0, 3).map(({ userId, name }) => ({
    userId,
    contactName: name,
    identityInfo: 'A240',
    extra: 'kept',
  }));
  // The list goes in as an argument, because code run in the page can't see the test's variables.
  const open = () =>
    page.evaluate((selectedList) => {
      const callBackFun = (users: unknown) => Object.assign(globalThis, { chosen: users });
      zvhm.NavigationService.goPage(
        { userType: 'A240', title: 'R新房案场', selectedList, callBackFun },
        'ChooseHouseUserList',
      );
    }, before);
  const chosen = () => page.evaluate(() => (globalThis as unknown as { chosen: object[] }).chosen);
  const person = (index: number) => page.getByRole('checkbox', { name: staff[index]?.name, exact: true });

  await open();
  await expect(app.text('新增R新房案场')).toBeVisible();
  await expect(person(0)).toBeChecked();
  // Three known people plus 3 and 4 make five, so 5 is refused with a toast. Removing 0 then
  // leaves four: 1, 2, 3 and 4.
  await person(3).click();
  await person(4).click();
  await person(5).click();
  await app.expectToast('最多选择5项');
  await person(0).click();

  await app.text('已选择4位联系人').click();
  await expect(app.text('确定')).toBeVisible();
  // The same person can be in the list behind the panel too, so the last match is taken. This
  // leaves 2, 3 and 4.
  await person(1).last().click();
  await app.text('确定').click();
  await expect(app.text('确定')).toBeHidden();
  await expect(app.text('已选择3位联系人')).toBeVisible();

  // A search keeps the people who were already chosen.
  await search(app, '请输入姓名', staff[25]?.name ?? '');
  // Person 3 has left the visible list but must still be in the result, next to 25, who is found
  // only now.
  await expect(person(3)).toBeHidden();
  await person(25).click();
  await app.text('保存').click();
  // toMatchObject also compares the length and order of an array: first the remaining known
  // person, then the new ones in the order of their choice.
  expect(await chosen()).toMatchObject([
    before[2],
    ...[3, 4, 25].map((index) => ({
      userId: staff[index]?.userId,
      contactName: staff[index]?.name,
      contactPhone: staff[index]?.phone,
      identityInfo: 'A240',
    })),
  ]);
});

/** Opens the map on which a point is chosen. */
const openMap = ({ page }: App, params: object) =>
  page.evaluate((known) => {
    const callBack = (point: MapPointResult) => Object.assign(globalThis, { point });
    zvhm.NavigationService.goPage({ ...known, callBack }, 'GetPositionOnMap');
  }, params);

/** Confirms the point on the map, and returns what the form gets. */
async function confirmPoint(app: App) {
  await app.text('确定').click();
  // Wait until the map has closed before reading. The global keeps the point of an earlier
  // confirmation, which would otherwise be returned.
  await expect(app.text('地图选点')).toBeHidden();
  return app.page.evaluate(() => (globalThis as unknown as { point: MapPointResult }).point);
}

test('a point is chosen on the map', async ({ app, page, context }) => {
  // Permission and position are set before the app opens, so they hold for each map in this test.
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ longitude: 120.58, latitude: 31.3 });
  await app.open('operator');
  const map = page.locator('.map .leaflet-tile-pane, .map .leaflet-pane').first();

  // Confirming without moving the map keeps the point.
  await openMap(app, { longitude: '120.6', latitude: '31.3', addressName: '旧地址' });
  await mapRests(app);
  // Coordinates go in as strings and come back as numbers.
  expect(await confirmPoint(app)).toEqual({ longitude: 120.6, latitude: 31.3, addressName: '旧地址' });

  await openMap(app, { longitude: '120.6', latitude: '31.3', addressName: '旧地址' });
  await mapRests(app);
  // Dragging the map 100 pixels to the left brings a point further east under the marker, so the
  // longitude grows.
  await app.drag([187, 300], [87, 300]);
  await mapRests(app);
  const moved = await confirmPoint(app);
  expect(moved.longitude).toBeGreaterThan(120.6003);
  // The old address belongs to the old point, so a move clears it. A place found by a search keeps
  // its name, as tested below.
  expect(moved.addressName).toBe('');

  // Without a point the map opens where the user is.
  await openMap(app, {});
  await map.waitFor({ state: 'attached' });
  await search(app, '搜索', '没有这个地方');
  await app.expectToast('没有找到相关地点');
  await search(app, '搜索', '独墅湖');
  // A locator is looked up anew at each use, so this one also serves the second map further down.
  const place = page.getByRole('button', { name: /^独墅湖/ }).first();
  await place.click();
  await mapRests(app);
  const found = await confirmPoint(app);
  expect(found.addressName).toBe('独墅湖');
  // The user is at 120.58. A clear distance from there shows that the point jumped to the place.
  expect(Math.abs(found.longitude - 120.58)).toBeGreaterThan(0.01);

  // The place keeps its name when the map is moved, for example to its gate.
  await openMap(app, {});
  await map.waitFor({ state: 'attached' });
  await search(app, '搜索', '独墅湖');
  await place.click();
  await mapRests(app);
  await app.drag([187, 300], [87, 300]);
  await mapRests(app);
  const gate = await confirmPoint(app);
  expect(gate.addressName).toBe('独墅湖');
  expect(gate.longitude).toBeGreaterThan(found.longitude + 0.0003);
});

test('the map saves the point that it shows, right after a swipe and from afar', async ({ app, page }) => {
  await app.open('operator');
  // The user doesn't answer whether the app may locate him.
  await page.evaluate(() => Object.assign(navigator.geolocation, { getCurrentPosition: () => undefined }));
  const open = async () => {
    await openMap(app, { longitude: '120.6', latitude: '31.3', addressName: '旧地址' });
    await mapRests(app);
  };
  await open();
  await app.drag([287, 300], [187, 300]);
  const { longitude, addressName } = await confirmPoint(app);
  // Close up, the world is 2 ** 26 pixels wide.
  const swipe = (100 * 360) / 2 ** 26;
  // A drag of 100 pixels is about 0.000536 degrees. Five digits allow an error below 0.000005,
  // slightly less than one pixel, so even a drag that is one pixel short fails.
  expect(longitude).toBeCloseTo(120.6 + swipe, 5);
  expect(addressName).toBe('');

  const chooseFromAfar = async () => {
    await open();
    await page.mouse.move(187, 300);
    // Zooms out step by step. The mouse must be over the map for the wheel to reach it, and each
    // step rests before the next.
    for (let step = 0; step < 4; step++) {
      await page.mouse.wheel(0, 200);
      await mapRests(app);
    }
    await search(app, '搜索', '独墅湖');
    await page
      .getByRole('button', { name: /^独墅湖/ })
      .first()
      .click();
    await expect(app.button('展开')).toBeVisible();
    await mapRests(app);
  };
  await chooseFromAfar();
  // Exact equality: the result is the place's own coordinates, not a centre rounded to the pixels
  // of the distant view.
  expect(await confirmPoint(app)).toEqual({ longitude: 120.73, latitude: 31.27, addressName: '独墅湖' });

  // The map shows the place close up, so that the marker can be moved to its gate.
  await chooseFromAfar();
  await app.drag([287, 300], [187, 300]);
  const gate = await confirmPoint(app);
  // The drag is worth as much as close up. Had the map stayed zoomed out, the same 100 pixels
  // would span far more degrees.
  expect(gate.longitude).toBeCloseTo(120.73 + swipe, 5);
  expect(gate.addressName).toBe('独墅湖');
});

test('a double tap on a place chooses it as exactly as a single one', async ({ app, backend }) => {
  await app.open('operator');
  await openMap(app, { longitude: '120.6', latitude: '31.3' });
  await mapRests(app);
  // The four places share one location, so only the name tells which of them was chosen.
  backend.intercept('/map/getMapKeyWordsSearch', {
    data: ['北门', '南门', '西门', '东门'].map((name) => ({ id: name, name, location: '120.64,31.3' })),
  });
  await search(app, '搜索', '门');
  const place = app.button(/^东门/);
  // A trial click waits until the button is stable and can be clicked, but doesn't click. The box
  // measured next is therefore the final one.
  await place.click({ trial: true });
  const { x, y } = (await place.boundingBox()) ?? { x: 0, y: 0 };
  const finger = { x: x + 100, y: y + 20 };
  await app.tapTwice(finger, finger, 220);
  await mapRests(app);
  // The second tap must neither choose a neighbour nor move the map away from the place.
  expect(await confirmPoint(app)).toEqual({ longitude: 120.64, latitude: 31.3, addressName: '东门' });
});

test('without permission the map waits for a place', async ({ app, page }) => {
  await app.open('operator');
  await app.goTo('GetPositionOnMap');
  await app.expectToast('请开启定位权限');
  await app.text('确定').click();
  // Without a point, confirming tells the user to choose one and leaves the map open.
  await app.expectToast('请选择经纬度');

  // A place without a name can still be chosen.
  await page.route('**/map/getMapKeyWordsSearch*', (request) =>
    request.fulfill({
      json: {
        code: 0,
        data: [{ id: '1', name: null, distance: null, district: '虎丘区', location: '120.5,31.3' }],
      },
    }),
  );
  await search(app, '搜索', '湖');
  await expect(app.text('虎丘区')).toBeVisible();
  // An unknown distance must not be shown as a distance of zero.
  await expect(app.text('0.00m')).toBeHidden();
  await app.text('虎丘区').click();
  await app.text('确定').click();
  await expect(app.heading('地图选点')).toBeHidden();
});
