/*
 * Checks two ways the app is presented: inside the `#phone` frame of a page in a computer-sized
 * window, and by itself on an emulated phone. The first test is one long session in which login,
 * typed text and history entries carry over from step to step, so its steps can't be reordered.
 * Widths are read inside the frame, which shows the screen size that the app itself works with.
 */
import { PASSWORD } from '../backend/accounts.ts';
import { App, expect, test } from './app.ts';

test.use({ hasTouch: false });

test('on computers, the app runs once, in a frame that only gets wide for wide tables and documents', async ({
  app,
  page,
}) => {
  await page.setViewportSize({ width: 1280, height: 720 });
  await page.goto(`${app.backend.url}/some/page?id=1`);
  await expect(page.getByRole('rowheader', { name: 'agent' })).toBeVisible();
  await expect(page.locator('#root')).toHaveCount(0);
  const phone = page.frameLocator('#phone');
  await phone.getByText(/^跳过/).click();
  await phone.getByText('同意', { exact: true }).click();
  // The main frame comes first in `frames()`, so index 1 is the embedded app.
  const widthOfApp = () => page.frames()[1]?.evaluate(() => innerWidth);
  expect(await widthOfApp()).toBe(375);
  // Browsers open the app's SQLite database only in a cross-origin isolated page.
  expect(await page.frames()[1]?.evaluate(() => crossOriginIsolated)).toBe(true);

  const field = phone.getByPlaceholder('请输入账号/手机号');
  await field.fill('manager');
  // If narrowing the window reloaded the frame or started another copy of the app, the typed
  // account would be gone.
  await page.setViewportSize({ width: 400, height: 720 });
  await expect(field).toHaveValue('manager');
  await page.setViewportSize({ width: 1280, height: 720 });
  await phone.getByPlaceholder('请输入登录密码').fill(PASSWORD);
  await phone.getByRole('checkbox', { name: '已阅读并同意' }).click();
  await phone.getByRole('button', { name: '登录', exact: true }).click();
  await expect(phone.getByRole('tab', { name: '我的' })).toBeVisible();

  // Beside the frame, the wheel and the keys are for the app, too.
  await page.mouse.move(1200, 700);
  // A single turn of the wheel may come too early to scroll anything, so it is repeated until the
  // entry has left the view.
  await expect(async () => {
    await page.mouse.wheel(0, 600);
    await expect(phone.getByText('通讯录')).not.toBeInViewport({ timeout: 500 });
  }).toPass();
  await page.mouse.click(1200, 700);
  await expect(page.locator('#phone')).toBeFocused();

  await app.goTo('ChannelStore');
  await phone.getByText('点击查看详细数据>>').click();
  await expect.poll(widthOfApp).toBe(1280);
  await page.goBack();
  await expect.poll(widthOfApp).toBe(375);
  await app.goTo('CommonPdfPreview', { httpPath: `${app.backend.url}/contract.pdf`, title: '合同' });
  await expect.poll(widthOfApp).toBe(1280);
  await page.goBack();
  await expect.poll(widthOfApp).toBe(375);

  // A reload keeps the address, and the back button's next presses still don't leave the app.
  await page.reload();
  expect(new URL(page.url()).search).toBe('?id=1');
  await phone.getByText(/^跳过/).click();
  await phone.getByRole('tab', { name: '我的' }).click();
  await page.goBack();
  await expect(phone.getByText('再按一次退出应用')).toBeVisible();
  await page.goBack();
  // The tab began on this blank page, so arriving here means that the second press left the app.
  await expect(page).toHaveURL('about:blank');
});

test("a phone's browser shows the app itself", async ({ backend, browser }) => {
  const context = await browser.newContext({ viewport: { width: 375, height: 812 }, isMobile: true });
  await new App(await context.newPage(), backend).start();
});
