import { expect, test } from './app.ts';

test('in a wide window the app is shown in a phone frame, whose size it uses', async ({ app, page }) => {
  await page.setViewportSize({ width: 1280, height: 700 });
  await page.goto(`${app.backend.url}/some/page?id=1`);
  await expect(page.getByRole('rowheader', { name: 'agent' })).toBeVisible();
  const phone = page.frameLocator('#phone');
  await phone.getByText(/^跳过/).click();
  await expect(phone.getByText('同意', { exact: true })).toBeInViewport({ ratio: 1 });
  const frame = page.frames()[1];
  expect(new URL(frame?.url() ?? '').search).toBe('?id=1');
  expect(await frame?.evaluate(() => [innerWidth, screen.width, screen.height === innerHeight])).toEqual([
    375,
    375,
    true,
  ]);
  // Browsers open the app's SQLite database only in a cross-origin isolated page.
  expect(await frame?.evaluate(() => crossOriginIsolated)).toBe(true);
});

test("a phone's browser shows the app itself", async ({ app, browser }) => {
  const phone = await browser.newContext({ viewport: { width: 375, height: 812 }, isMobile: true });
  const page = await phone.newPage();
  await page.goto(app.backend.url);
  await expect(page.getByText(/^跳过/)).toBeVisible();
  expect(new URL(page.url()).pathname).toBe('/');
});
