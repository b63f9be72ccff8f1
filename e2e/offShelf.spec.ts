/*
 * Takes an estate off the market while two users look at it, an agent and an operator in separate
 * browser contexts that share one backend. First the test shows that the estate is advertised and
 * makes a share of it, so that its later absence from the posters means something. After the
 * operator's change, a form opened earlier and a new one must both remain usable, while the
 * advertising must stop. Results are checked on the screen and in the backend's records.
 */
import { callsOn } from '../backend/testBackend.ts';
import { App, expect, test } from './app.ts';

test('an estate off the market can still be reported, but is not advertised', async ({
  app,
  browser,
  backend,
}) => {
  test.setTimeout(120_000);
  const { records } = backend;
  const estate = records.recommendPosters.find(({ cityCode }) => cityCode === '320500')?.estate;
  if (!estate) throw new Error('nothing recommended');
  // Counts the estate's reports before the agent adds one. Estates are compared by object
  // identity, so a copy of the estate would not match.
  const running = records.reports.filter((report) => report.estate === estate);
  const agent = callsOn(records)('agent');
  const postersOf = () =>
    JSON.stringify([
      agent('POST /operate/material/page', { cityCode: '320500', size: 50 }),
      agent('POST /recommend/location/home/list', { cityCode: '320500' }),
    ]);
  expect(postersOf()).toContain(`"${estate.id}"`);

  await app.open('agent');
  await app.goTo('HouseDetail', { id: estate.id });
  // Made while the estate is still on the market. The id is kept, because the end of the test
  // opens this older share.
  const shared = agent<string>('POST /house/share/pre', { houseId: estate.id, type: 0 });
  await app.button('报备').click();
  await expect(app.text('楼盘：')).toBeVisible();

  const operator = new App(await (await browser.newContext()).newPage(), backend);
  await operator.open('operator');
  await operator.goTo('HouseDetail', { id: estate.id });
  await operator.button('下架').click();
  await expect(operator.text('2. 楼盘下架后，经纪人可以支持楼盘报备')).toBeVisible();
  await operator.button('确认').click();
  await expect(operator.button('上架')).toBeVisible();
  await expect.poll(() => estate.isShown).toBe(false);

  // The agent's report form, opened before the estate was taken off the market, still works.
  await app.page.getByRole('radio', { name: '新增客源' }).click();
  await app.field('客源名称').fill('顾行舟');
  await app.page.getByRole('radio', { name: '男', exact: true }).click();
  await app.field('客源电话').fill('13877776666');
  await app.page.getByRole('checkbox', { name: '2星' }).click();
  await app.button(/^到访日期/).click();
  await app.text('确定').click();
  await app.text('保存').last().click();
  await app.expectToast('新增报备单成功');
  expect(records.reports.at(-1)).toMatchObject({ estate: { id: estate.id }, customer: { name: '顾行舟' } });
  expect(records.reports.filter((report) => report.estate === estate)).toHaveLength(running.length + 1);

  // Agents can also start a new report after the estate was taken off the market.
  await app.page.evaluate(() => zvhm.NavigationService.resetToMainTabPage());
  await app.goTo('HouseDetail', { id: estate.id });
  await app.button('报备').click();
  await expect(app.text('楼盘：')).toBeVisible();

  expect(postersOf()).not.toContain(`"${estate.id}"`);
  // A new share now yields null, whereas the older one still opens a page, which says only that
  // the estate is gone.
  expect(agent('POST /house/share/pre', { houseId: estate.id, type: 1 })).toBeNull();
  await app.page.goto(`${backend.url}/h5/share?shareAccessInfoId=${shared}`);
  await expect(app.text('该楼盘已下架')).toBeVisible();
  await expect(app.text(estate.name)).toHaveCount(0);
});
