import { type App, expect, test } from './app.ts';

const focused = ({ page }: App) => page.locator(':focus');

test('a question holds the focus, closes by Escape and gives the focus back', async ({ app, page }) => {
  await app.openGallery('basics');
  const opener = page.getByRole('button', { name: '询问', exact: true });
  await opener.focus();
  await page.keyboard.press('Enter');
  const question = page.getByRole('dialog', { name: '提示' });
  await expect(question).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(focused(app)).toHaveText('取消');
  await page.keyboard.press('Tab');
  await expect(focused(app)).toHaveText('确认');
  await page.keyboard.press('Tab');
  await expect(opener).not.toBeFocused();
  await page.keyboard.press('Escape');
  await expect(question).toBeHidden();
  await expect(opener).toBeFocused();
});
