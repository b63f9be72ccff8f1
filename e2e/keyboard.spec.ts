/*
 * Checks that the app can be worked with the keyboard and that the focus lands in a useful place
 * when dialogs, pages or controls come and go. The helpers walk the focus with real Tab presses,
 * so a control outside the tab order fails the test instead of being focused by script. Many steps
 * end by asking which element has the focus, often the one that opened what has just closed.
 */
import type { Locator } from '@playwright/test';
import { PASSWORD } from '../backend/accounts.ts';
import { type App, expect, test } from './app.ts';

/**
 * The locator is resolved at each use, so it follows the focus as it moves.
 */
const focused = ({ page }: App) => page.locator(':focus');

test('a dialog keeps the focus, closes on Escape and returns the focus', async ({ app, page }) => {
  await app.openGallery('basics');
  const opener = app.button('询问');
  await opener.focus();
  await page.keyboard.press('Enter');
  const question = page.getByRole('dialog', { name: '提示' });
  // The dialog itself takes the focus first, which is why the first Tab leads to 取消 and the second
  // to 确认.
  await expect(question).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(focused(app)).toHaveText('取消');
  await page.keyboard.press('Tab');
  await expect(focused(app)).toHaveText('确认');
  // A third Tab goes past the last button. It must not reach the opener behind the dialog; where
  // else it lands is left open.
  await page.keyboard.press('Tab');
  await expect(opener).not.toBeFocused();
  await page.keyboard.press('Escape');
  await expect(question).toBeHidden();
  await expect(opener).toBeFocused();
});

/** Moves the focus to a control by pressing Tab or Shift+Tab. */
async function reach({ page }: App, control: Locator) {
  // Waits until a newly opened page has taken the focus.
  await page.waitForFunction(
    () =>
      document.activeElement !== document.body &&
      document.activeElement?.checkVisibility({ visibilityProperty: true }),
  );
  // Picks the shorter way by document order. If the focused element comes after the control, the
  // FOLLOWING bit is set, isAfter is false and Shift+Tab is used. If it comes before, as a field
  // above its submit button does, the bit is 0 and Tab is used.
  const isAfter = await control.evaluate(
    (element) =>
      !!document.activeElement &&
      !(element.compareDocumentPosition(document.activeElement) & Node.DOCUMENT_POSITION_FOLLOWING),
  );
  // The key is pressed before the check, so a control that already has the focus is left first.
  // The limit ends the walk when the control is not in the tab order.
  for (let step = 0; step < 150; step++) {
    await page.keyboard.press(isAfter ? 'Tab' : 'Shift+Tab');
    if (await control.evaluate((element) => element === document.activeElement)) return;
  }
  throw new Error(`${control} can't be reached`);
}

/**
 * Waits for the control before walking, since reach takes its direction once from the document as
 * it is at that moment.
 */
async function press(app: App, control: Locator, key = 'Enter') {
  await expect(control).toBeVisible();
  await reach(app, control);
  await app.page.keyboard.press(key);
}

test('a customer is called, a note written and a report sent with the keyboard alone', async ({
  app,
  page,
  backend,
}) => {
  // Triples the time limit, as a single step may take up to 150 key presses.
  test.slow();
  const { keyboard } = page;
  // Leaves out hidden buttons of the same name, which would otherwise make the locator ambiguous
  // or be taken by first().
  const button = (name: string | RegExp) => app.button(name).locator('visible=true');
  await app.start();
  await expect(button('同意')).toBeVisible();
  const isCovered = () =>
    page.getByPlaceholder('请输入账号/手机号').evaluate((field) => !!field.closest('[inert]'));
  // The login form can't be used beneath the consent dialog.
  expect(await isCovered()).toBe(true);
  await press(app, button('同意'));
  await expect.poll(isCovered).toBe(false);
  // Puts the focus on an element again after the dialog has closed. Without it, reach could wait
  // for a focus that stays on the body.
  await keyboard.press('Tab');
  await reach(app, page.getByPlaceholder('请输入账号/手机号'));
  await keyboard.type('agent');
  await reach(app, page.getByPlaceholder('请输入登录密码'));
  await keyboard.type(PASSWORD);
  await press(app, page.getByRole('checkbox', { name: '已阅读并同意' }), 'Space');
  await press(app, button('登录'));
  await press(app, app.tab('客源'));

  const note = button('写跟进').first();
  await press(app, note);
  await expect(page.getByPlaceholder('请输入跟进详情')).toBeVisible();
  await reach(app, page.getByPlaceholder('请输入跟进详情'));
  await keyboard.type('周六看房');
  await press(app, button('提交'));
  await expect(app.text('跟进信息: 周六看房')).toBeVisible();
  // The locator is resolved again here, so the focus must be on the first customer's button after
  // the form has closed and the list shows the new note.
  await expect(note).toBeFocused();

  // Taken before the form opens, so that count + 1 proves the report was stored once.
  const count = backend.records.reports.length;
  await press(app, app.tab('首页'));
  await press(app, button('新房报备').first());
  await press(app, button('新增报备'));
  await press(app, button(/^添加楼盘/));
  await press(app, page.getByRole('checkbox').first(), 'Space');
  await press(app, button('保存'));
  await press(app, button(/^到访日期/));
  await press(app, button('确定'));
  await expect(button(/^到访日期/)).toBeFocused();
  await press(app, button(/^选择客源/));
  await press(app, button(/新房$/).first());
  await press(app, button('保存'));
  await expect(app.toast()).toHaveText('新增报备单成功');
  expect(backend.records.reports).toHaveLength(count + 1);

  // Calling comes last, as it makes the browser ask for an app that can dial.
  await app.goTo('MainTab');
  await press(app, app.tab('客源'));
  const call = button('打电话').first();
  await press(app, call);
  const question = page.getByRole('dialog', { name: '提示' });
  await expect(question).toContainText('是否拨打');
  await press(app, question.getByRole('button', { name: '确认' }));
  await expect(question).toBeHidden();
  await expect(call).toBeFocused();
});

test('Tab goes through a long list row by row, wherever it was scrolled to', async ({ app, page }) => {
  await app.open('auditor');
  await app.button('报备审核').first().click();
  await expect(app.visibleText(/^报备单号/).first()).toBeVisible();
  // Finds a row in the middle of the screen and returns the tops of it and its siblings in
  // document order. The result is empty when no row lies at that point, hence the check of the
  // length below.
  const tops = () =>
    page.evaluate(() => {
      const rows = document.elementFromPoint(180, 500)?.closest('[data-index]')?.parentElement?.children;
      return [...(rows ?? [])].map((row) => row.getBoundingClientRect().top);
    });
  await page.mouse.move(180, 500);
  // Goes down to 4500 px, back up to 2700 and down to 3400, so that rows have to be added at both
  // ends of the rendered part.
  for (const step of [1500, 1500, 1500, -900, -900, 700]) {
    await page.mouse.wheel(0, step);
    await app.waitForScrollEnd();
    const places = await tops();
    expect(places.length).toBeGreaterThan(2);
    // Tab follows the document order, so that order must match the one on screen. Tops of [-40,
    // 120, 280] pass, while [120, 280, -40] would send the focus from the bottom row to the top
    // one.
    expect(places).toEqual(places.toSorted((a, b) => a - b));
  }
});

test('a control that is replaced by another passes the focus on', async ({ app, page }) => {
  await app.open('manager');
  await app.goTo('DataBoard');
  await app.pageTab('自定义').press('Enter');
  const day = page.getByRole('button', { name: /月10日/ });
  await day.press('Enter');
  // Once picked, the day is announced as the start. The locator matches by date alone, so it also
  // finds the button that took the place of the pressed one.
  await expect(day).toHaveAccessibleName(/开始/);
  await expect(day).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(app.pageTab('自定义')).toBeFocused();

  await page.evaluate(() => zvhm.NavigationService.resetToLoginPage());
  await app.button('客服').press('Enter');
  // 客服 gives way to the opened panel, so the focus moves to a button in it. 收起 reverses this.
  await expect(app.button('二维码')).toBeFocused();
  await app.button('收起').press('Enter');
  await expect(app.button('客服')).toBeFocused();
});
