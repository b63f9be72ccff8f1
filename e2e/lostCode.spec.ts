/*
 * Checks how the app copes when a script it loads on demand can't be fetched. The first test keeps
 * a page's script at 404, follows the offered reload and visits the same page again. The generated
 * tests abort one request for a part of a page. They take their steps from a table whose functions
 * open a page and return two locators, one for the late part and one for content that must survive
 * beside it.
 */
import type { Locator } from '@playwright/test';
import { type App, expect, test } from './app.ts';

test('a page whose code a new release has removed offers to reload the app', async ({ app, page }) => {
  await app.open('agent');
  const code = /\/ChooseRole[^/]*\.js$/;
  await page.route(code, (route) => route.fulfill({ status: 404 }));
  await app.goTo('ChooseRole');
  await expect(app.text('暂无网络，请稍后重试')).toBeVisible();
  await page.route(
    ({ pathname }) => pathname === '/',
    async (route) => {
      // A plain string pattern replaces just the first match. The browser resolves "/./" away, so
      // the server still finds the same script.
      const response = await route.fetch();
      // The page now loads the app's script from another address, as after a new release.
      await route.fulfill({ response, body: (await response.text()).replace('/index-', '/./index-') });
    },
  );
  // The wait starts before the taps, since a load event that fires earlier would be missed.
  const renewed = page.waitForEvent('load');
  await app.text('重新加载').click();
  await app.confirm('重新打开');
  await renewed;
  await page.unroute(code);
  await expect(app.tab('我的')).toBeVisible();
  await app.goTo('ChooseRole');
  await expect(app.text('切换角色')).toBeVisible();
});

/** Lazily loaded parts of pages, each with the content around it. */
const lateParts: Record<string, (app: App) => Promise<{ around: Locator; part: Locator }>> = {
  async EstateMap(app) {
    await app.open('agent');
    await app.goTo('HouseDetail', { id: 'estate-1' });
    return { around: app.heading('周边配套'), part: app.button('地图').locator('.leaflet-container') };
  },
  async EChart(app) {
    await app.open('manager');
    await app.goTo('DataBoard');
    return { around: app.heading('数据看板'), part: app.page.getByText('原有留存').first() };
  },
  async MonthCalendar(app) {
    await app.open('manager');
    await app.goTo('Parameter');
    await app.pageTab('自定义').click();
    return { around: app.heading('新房台账'), part: app.button('上个月') };
  },
  async ImageGallery(app) {
    await app.open('manager');
    await app.goTo('ErrorCorrectionDetail', {
      correctId: app.backend.records.corrections[4]?.id ?? '',
      enterIsMy: false,
    });
    await app.button('查看图片3').click();
    return { around: app.page.getByText('纠错详情'), part: app.text('3/5') };
  },
  async ServiceCodeSheet(app) {
    await app.start();
    await app.text('同意').click();
    await app.page.getByPlaceholder('请输入账号/手机号').fill('agent');
    await app.text('客服').click();
    await app.text('二维码').click();
    return { around: app.page.locator('input[value=agent]'), part: app.text('保存二维码图片') };
  },
};

for (const [file, open] of Object.entries(lateParts))
  test(`a page opens even if its ${file} fails to load at first`, async ({ app, page }) => {
    const code = new RegExp(`/${file}-\\w+\\.js$`);
    // Waiting for this failure proves that the script was really requested and lost. Otherwise the
    // test could pass without having tried anything.
    const lost = page.waitForEvent('requestfailed', (request) => code.test(request.url()));
    // The second request gets through, so the part can appear only if the app asks again.
    await page.route(code, (route) => route.abort(), { times: 1 });
    const { around, part } = await open(app);
    await lost;
    await expect(around).toBeVisible();
    await expect(part).toBeVisible();
    // Checked again because the late part's arrival must not replace what surrounds it.
    await expect(around).toBeVisible();
  });
