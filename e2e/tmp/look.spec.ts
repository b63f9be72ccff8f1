/*
 * Takes screenshots of the statements as finance and as operator, of the estates and of one
 * estate's page, for viewing by eye; the only assertion is that the first list has loaded, and
 * rests or fixed waits precede the shots.
 */
import { expect, test } from '../app.ts';

test('look', async ({ app, page }) => {
  await app.open('finance');
  await app.goTo('StateMent', { isShop: false });
  await expect(app.text('待审核').first()).toBeVisible();
  await app.rest();
  await page.screenshot({ path: '/tmp/s1.png' });
  await app.goTo('MainTab');
  await app.changeUser('operator');
  await app.goTo('StateMent', { isShop: true });
  await app.rest();
  await page.waitForTimeout(1500);
  await page.screenshot({ path: '/tmp/s2.png' });
  await app.goTo('Estate');
  await page.waitForTimeout(1500);
  await page.screenshot({ path: '/tmp/s3.png' });
  await app.goTo('HouseDetail', { id: 'estate-1' });
  await app.tap(app.button('周边配套，查看更多'));
  await page.waitForTimeout(2500);
  await page.screenshot({ path: '/tmp/s4.png' });
});
