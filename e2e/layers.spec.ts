/*
 * Checks that a question ignores a tap that comes right after it opens, so that a double tap can't
 * answer it unread.
 */
import { expect, test } from './app.ts';

test('the second tap of a double tap answers no question', async ({ app, page }) => {
  await app.openGallery('basics');
  const opener = page.getByRole('button', { name: '提示', exact: true });
  await opener.click();
  const answer = page.getByRole('alertdialog').getByRole('button', { name: '确定' });
  const box = await answer.boundingBox();
  if (!box) throw new Error('The answer is out of sight.');
  await answer.click();
  await expect(answer).toBeHidden();

  await opener.click();
  // Clicks the place measured in the first round, since a click through the locator might wait
  // until the button is ready.
  await page.mouse.click(box.x + box.width / 2, box.y + box.height / 2);
  await page.waitForTimeout(400);
  await expect(answer).toBeVisible();
  await page.mouse.click(box.x + box.width / 2, box.y + box.height / 2);
  await expect(answer).toBeHidden();
});
