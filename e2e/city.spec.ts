/*
 * Checks how a city is chosen and what depends on it: the home page, pages that ask for a city,
 * cached lists, grants and work still under way. Intercepted responses fail, carry other data or
 * are held back, and calling the function that intercept returned ends this. The order of
 * intercepting, switching the city and releasing therefore creates the situation under test, and
 * moving one of these steps changes what is tested.
 */
import type { AppCity, RegionCity } from '@/core/types';
import { type App, expect, test } from './app.ts';

const GROUPS = '/city-region/group/city';

test('the home page opens for the city that was chosen by its letter', async ({ app, page }) => {
  await app.open('agent');
  await page.getByRole('button', { name: '城市：苏州市' }).click();
  await page.getByRole('button', { name: '跳到W' }).click();

  // A city whose districts fail to load can't be chosen.
  const lift = app.backend.intercept('/city-region/city/all', { status: 500, times: Infinity });
  await app.button('无锡市').click();
  await app.expectToast('网络连接异常');
  // The failed attempt must leave the stored city as it was, not just show a message.
  expect(await page.evaluate(() => zvhm.AppStorage.get('cityData')?.name)).toBe('苏州市');

  // The failure is set to repeat without end, so it has to be lifted before the same city can be
  // chosen.
  await lift();
  await app.wait(3000);
  await app.button('无锡市').click();
  await expect(page.getByRole('button', { name: '城市：无锡市' })).toBeVisible();
  await expect
    .poll(() => page.evaluate(() => zvhm.AppStorage.get('cityData')))
    .toMatchObject({ cityCode: '320200', gcjLatitude: '31.491170' });
});

test('a city is found by a part of its name', async ({ app, page }) => {
  await app.open('agent');
  await page.getByRole('button', { name: '城市：苏州市' }).click();
  await page.getByRole('search').click();
  const field = page.getByPlaceholder('搜索城市');
  // As a regular expression "(*" would be invalid, so this also shows that the keyword is treated
  // as plain text.
  await field.fill('(*');
  await field.press('Enter');
  await expect(app.text('抱歉，没有找到“(*”相关信息')).toBeVisible();

  // The old keyword's late response shows no message once the keyword has changed.
  const late = app.backend.intercept('/app/city/getAppCityList', { isHeld: true });
  await field.fill('火星');
  await field.press('Enter');
  await expect.poll(() => app.backend.calls.at(-1)?.path).toBe('/app/city/getAppCityList');
  await field.fill('州');
  await app.releaseResponse(late);
  await expect(app.text(/没有找到/)).toBeHidden();

  await field.press('Enter');
  // In these names 州 comes after the first character, so the match can't be limited to the
  // beginning.
  for (const name of ['常州市', '杭州市', '苏州市', '扬州市']) await expect(app.button(name)).toBeVisible();
  await app.button('杭州市').click();
  await expect(page.getByRole('button', { name: '城市：杭州市' })).toBeVisible();
});

test('a page that asks for a city gets it from the list and from the search', async ({ app, page }) => {
  await app.open('agent');
  const open = () =>
    page.evaluate(() => {
      // The callback runs inside the browser and can't reach the test's variables. It leaves the
      // city on globalThis, where chosen reads it in a later evaluate.
      const keep = (city: AppCity | RegionCity) => Object.assign(globalThis, { chosen: city });
      zvhm.NavigationService.goPage({ chooseCityClick: keep }, 'CityRegister');
    });
  const chosen = () => page.evaluate(() => (globalThis as unknown as { chosen: AppCity }).chosen.name);

  await open();
  await app.button('常州市').click();
  await expect(app.tab('我的')).toBeVisible();
  expect(await chosen()).toBe('常州市');

  await open();
  await page.getByRole('search').click();
  await page.getByPlaceholder('搜索城市').fill('南通');
  await page.getByPlaceholder('搜索城市').press('Enter');
  await app.button('南通市').click();
  await expect(app.tab('我的')).toBeVisible();
  expect(await chosen()).toBe('南通市');
  // The page that asked got its city through the callback; the app's own city is still the one
  // from the start.
  expect(await page.evaluate(() => zvhm.AppStorage.get('cityData')?.name)).toBe('苏州市');
});

test('responses with gaps can be read, and an empty one is not cached', async ({ app, page }) => {
  const errors: Error[] = [];
  // Registered before the app opens, so that errors thrown during the start count too.
  page.on('pageerror', (error) => errors.push(error));
  const suzhou = { code: '320500', label: '苏州市', value: '苏州' };
  const role = { roleCode: 'A1101', roleName: '经纪人' };
  await app.open('agent');
  // The order of the first two cases matters: both use GROUPS, and 苏州市 can appear in the second
  // only if the empty list from the first was not kept. The other gaps are groups without
  // children, a null instead of a list of roles, and an object with nothing but a type.
  const cases = [
    ['CityList', GROUPS, [], '空空如也，暂无数据'],
    ['CityList', GROUPS, [{ label: 'A' }, { label: 'S', children: [suzhou] }], '苏州市'],
    ['ChooseRole', '/login/getRoleList', { 平台管理: null, 合作门店: [role] }, '经纪人'],
    ['FindHouseMap', '/map/house/search', { type: 1 }, '定位'],
  ] as const;
  for (const [route, path, data, content] of cases) {
    app.backend.intercept(path, { data });
    await app.goTo(route);
    await expect(app.text(content).locator('visible=true').first()).toBeVisible();
    await expect.poll(() => app.backend.calls.some((call) => call.path === path)).toBe(true);
    await page.evaluate(() => zvhm.NavigationService.goBack());
  }
  expect(errors).toEqual([]);
});

/**
 * Has to start on the home page with from as the current city, because the button's name contains
 * it. The letter is W for 无锡市 and N for anything else, which suits 南京市; a city under another
 * letter needs a change here.
 */
async function chooseCity(app: App, from: string, to: string) {
  await app.button(`城市：${from}`).click();
  await app.button(`跳到${to === '无锡市' ? 'W' : 'N'}`).click();
  await app.button(to).click();
}

test('late responses for the previous city change nothing', async ({ app, page }) => {
  const cityOf = () => page.evaluate(() => zvhm.AppStorage.get('cityData')?.name);
  await app.open('agent');
  // Held before the first switch, so that the requests made for 无锡市 are the ones that come back
  // late.
  const place = app.backend.intercept('/app/city/getAppCity', { isHeld: true });
  const check = app.backend.intercept('/login/authority', { isHeld: true, status: 500 });
  const estates = app.backend.intercept('/newhouse/search/page/disp', { isHeld: true });
  await chooseCity(app, '苏州市', '无锡市');
  await expect(app.button('城市：无锡市')).toBeVisible();
  await app.goTo('SearchPage');
  await expect.poll(() => app.requestsTo('/newhouse/search/page/disp').length).toBe(1);
  await page.goBack();
  await chooseCity(app, '无锡市', '南京市');
  await Promise.all([place(), check(), estates()]);
  // That nothing changed means little until the app has handled the three released responses.
  await app.settle();
  expect(await cityOf()).toBe('南京市');
  await expect(app.tab('首页')).toBeVisible();
  expect(await page.evaluate(() => zvhm.appStore.getState().search.hotHouseList)).toEqual([]);
});

test('what was submitted before the city was changed is saved', async ({ app, page }) => {
  const agency = app.backend.records.agencies.find(({ isValid }) => isValid);
  await app.open('operator');
  await app.goTo('CooperativeCompanyDetail', { id: agency?.id ?? '' });
  await app.button('编辑').click();
  await app.field('备注').fill('年底前结清');
  // The count before saving. One more call means that the save has begun and is waiting for the
  // held record, so the user leaves in the middle of it.
  const { length } = app.backend.calls;
  const record = app.backend.intercept('/company/cooperative/getCompanyDetail', { isHeld: true });
  await app.button('保存').click();
  await expect.poll(() => app.backend.calls.length).toBe(length + 1);
  await page.evaluate(() => zvhm.NavigationService.resetToMainTabPage());
  await chooseCity(app, '苏州市', '无锡市');
  await record();
  await expect.poll(() => agency?.remarks).toBe('年底前结清');
});

test('the grants are checked for the new city, whatever happens to the previous check', async ({
  app,
  backend,
}) => {
  await app.open('agent');
  const check = backend.intercept('/login/authority', { isHeld: true });
  await chooseCity(app, '苏州市', '无锡市');
  // Taken away after the check for 无锡市 was held and before the next switch. The toast has to come
  // from the check for 南京市, since the first one is released only after it. The account at index 0
  // must be the agent's.
  backend.records.accounts[0]?.grants.delete('customerBtn');
  await chooseCity(app, '无锡市', '南京市');
  await expect(app.toast()).toHaveText('权限变更，请重新登录');
  await check();
});
