/*
 * Checks what text fields keep when words come from an input method, whose letters stand in the
 * field before the characters replace them. `compose` imitates this through the browser's
 * debugging protocol, and the tests run it against fields that allow Chinese, filter it, limit the
 * length or search while typing. The others cover ranges, the caret and login names.
 */
import type { Locator, Page } from '@playwright/test';
import type { RouteName } from '../src/core/routes.ts';
import { expect, test } from './app.ts';

/** Types words as an input method does: first their letters, then the characters. */
async function compose(page: Page, field: Locator, words: [letters: string, characters: string][]) {
  await field.click();
  await field.press('End');
  // The protocol session exists only in Chromium; ordinary key presses would not start a
  // composition.
  const keyboard = await page.context().newCDPSession(page);
  for (const [letters, characters] of words) {
    // Each step replaces the whole composition by a longer prefix: s, sa, san, and so on. The
    // characters are then inserted in its place.
    for (let end = 1; end <= letters.length; end += 1) {
      const text = letters.slice(0, end);
      await keyboard.send('Input.imeSetComposition', { text, selectionStart: end, selectionEnd: end });
    }
    await keyboard.send('Input.insertText', { text: characters });
  }
  await keyboard.detach();
}

/**
 * Yields 三期2单元 where Chinese is allowed, and only the 2 where it is filtered out.
 */
const UNIT: [string, string][] = [
  ["san'qi", '三期'],
  ['2', '2'],
  ["dan'yuan", '单元'],
];

test('a word from an input method is kept where Chinese is allowed', async ({ app, page }) => {
  await app.open('manager');
  const places: [route: RouteName, params: object, field: () => Locator][] = [
    ['EditHouseDetail', { isEdit: false }, () => page.getByRole('textbox', { name: '楼盘名称' })],
    ['EditHouseDetail', { isEdit: false }, () => page.getByRole('textbox', { name: '客户确认规则' })],
    ['ErrorCorrectionDeal', { correctId: '1' }, () => page.getByRole('textbox', { name: '处理结果' })],
    ['SearchPage', {}, () => page.getByPlaceholder('搜索楼盘')],
    ['ChooseNewHouseList', {}, () => page.getByPlaceholder('搜索楼盘、楼盘地址')],
    ['Register', {}, () => page.getByRole('textbox', { name: '姓名' })],
  ];
  for (const [route, params, field] of places) {
    await app.goTo(route, params as never);
    // Pages opened earlier may still hold a field of the same name, as with the two visits to
    // `EditHouseDetail`; the last one is on top.
    await compose(page, field().last(), UNIT);
    await expect(field().last(), route).toHaveValue('三期2单元');
    await field().last().press('Space');
    await field().last().pressSequentially('a');
    await expect(field().last(), route).toHaveValue('三期2单元 a');
  }
});

test('a field for letters and digits, or for an amount, keeps only those', async ({ app, page }) => {
  await app.open('agent');
  await app.goTo('EstateSubscribeEdit', { reportId: '', takeLookId: '' });
  for (const name of ['楼栋', '建筑面积']) {
    const field = app.field(name);
    await compose(page, field, UNIT);
    await expect(field, name).toHaveValue('2');
    await field.pressSequentially('3');
    await compose(page, field, [['dong', '栋']]);
    await expect(field, name).toHaveValue('23');
  }
});

test('a field accepts a character in its last free place', async ({ app, page }) => {
  await app.open('manager');
  await app.goTo('EditHouseDetail', { isEdit: false });
  const name = page.getByRole('textbox', { name: '楼盘名称' });
  // Leaves one place free, so of 单元 only 单 fits. The eight composing letters and marks are longer
  // than that place and must not spoil the result.
  await name.fill('一'.repeat(31));
  await compose(page, name, [["dan'yuan", '单元']]);
  await expect(name).toHaveValue(`${'一'.repeat(31)}单`);
});

test('nothing is searched for while a word is being composed', async ({ app, page }) => {
  await app.open('agent');
  await app.goTo('SearchPage');
  await compose(page, page.getByPlaceholder('搜索楼盘'), [["tian'kong", '天空']]);
  const asked = () => JSON.stringify(app.backend.calls);
  // Waits for the finished word first, so the check for `tian` covers everything asked up to then.
  await expect.poll(asked).toContain('天空');
  expect(asked()).not.toContain('tian');
});

test('a reversed range is put in order when the user has left both fields', async ({ app, page }) => {
  await app.open('manager');
  await app.goTo('EditHouseDetail', { isEdit: false });
  const [from, to] = ['最小值', '最大值'].map((end) => page.getByRole('textbox', { name: `物业费${end}` }));
  await from?.fill('20');
  await to?.pressSequentially('5');
  await from?.focus();
  // Moving between the two fields must not swap 20 and 5, even after a moment; only leaving both
  // does.
  await page.waitForTimeout(300);
  await expect(from as Locator).toHaveValue('20');
  await from?.blur();
  await expect(from as Locator).toHaveValue('5');
  await expect(to as Locator).toHaveValue('20');
});

test('after a refused character the caret stays where it was', async ({ app, page }) => {
  await app.open('agent');
  await app.goTo('EstateSubscribeEdit', { reportId: '', takeLookId: '' });
  for (const [name, refused] of [
    ['楼栋', ' '],
    ['建筑面积', 'x'],
  ] as const) {
    const field = app.field(name);
    await field.fill('1234');
    // Puts the caret in the middle, as 12|34. After the refused character, the 5 must give 12534;
    // a caret thrown to the end would give 12345.
    await field.press('ArrowLeft');
    await field.press('ArrowLeft');
    await page.keyboard.insertText(refused);
    await page.keyboard.insertText('5');
    await expect(field, name).toHaveValue('12534');
  }
});

test('blanks and full-width letters in an account’s name do not matter', async ({ app }) => {
  await app.start();
  await app.text('同意').click();
  // Blanks on both sides and a full-width first letter must still log in as agent.
  await app.login(' ａgent ');
  await expect(app.tab('我的')).toBeVisible();
});
