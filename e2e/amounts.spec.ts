/*
 * Checks how text fields clean up what is typed or pasted into them, for amounts and for phone
 * numbers. Typing sends one key after the other, so the field passes through unfinished values,
 * while `paste` delivers the whole text at once. Both ways must end in the same value.
 */
import type { Locator } from '@playwright/test';
import { type App, expect, test } from './app.ts';

/**
 * Inserts the text in one piece, without key presses. It goes in at the cursor, so the field has
 * to be empty before.
 */
const paste = (app: App, field: Locator, text: string) =>
  field.focus().then(() => app.page.keyboard.insertText(text));

test('amounts are typed and pasted in usual formats, or refused as a whole', async ({ app, page }) => {
  await app.open('agent');
  await app.goTo('EstateSubscribeEdit', { reportId: '', takeLookId: '' });
  const field = page.getByRole('textbox', { name: '成交GMV' });
  await expect(field).toHaveAttribute('inputmode', 'decimal');
  const written: [text: string, read: string][] = [
    ['123。45', '123.45'],
    ['1，234.5', '1234.5'],
    ['１２３', '123'],
    ['1,234,567.89元', '1234567.89'],
  ];
  for (const [text, read] of written) {
    await field.fill('');
    await field.pressSequentially(text);
    await expect(field, `typed ${text}`).toHaveValue(read);
    await field.fill('');
    await paste(app, field, text);
    await expect(field, `pasted ${text}`).toHaveValue(read);
  }
  await field.fill('');
  // One more digit could still make this 123，456, so the test leaves the field before it expects
  // the amount to be gone.
  await field.pressSequentially('123，45');
  await field.blur();
  await expect(field).toHaveValue('');
  // In order: a group of two digits, two decimal points, a unit, and three decimals. Each refusal
  // leaves the field empty for the next text.
  for (const text of ['12,34', '1.2.3', '1.5万', '1.234']) {
    await paste(app, field, text);
    await expect(field, text).toHaveValue('');
  }
});

test('a phone number loses its country code', async ({ app, page }) => {
  await app.open('agent');
  await app.goTo('Register');
  const field = page.getByRole('textbox', { name: '手机号' });
  await paste(app, field, '+86 138 0000 0001');
  await expect(field).toHaveValue('13800000001');
  await field.fill('');
  await field.pressSequentially('+8613800000001');
  await expect(field).toHaveValue('13800000001');
});
