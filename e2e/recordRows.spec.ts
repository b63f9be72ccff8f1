/*
 * Checks the component gallery's page of records, one tab at a time: rows, cards, selection,
 * timeline and rejection. `openRecords` brings a test to its tab, with or without a login, and
 * `section` finds tabs for later switches. Some tests first change what the page has stored and
 * then move between tabs, so that the rows are shown with the new values.
 */
import type { Page } from '@playwright/test';
import { type App, expect, test } from './app.ts';

const section = (app: App, name: string) => app.page.getByRole('tab', { name });

/** Opens a tab on the component gallery's page of records, logged in as `account` if given. */
async function openRecords(app: App, page: Page, tab: string, account?: string) {
  if (account) {
    // The gallery is opened from inside the page that has just logged in, so it shows the
    // account's data.
    await app.open(account);
    await page.evaluate(() => zvhm.openGallery('records'));
  } else {
    await app.openGallery('records');
  }
  await section(app, tab).click();
}

test('a row copies its value, and asks before it calls', async ({ app, page }) => {
  await openRecords(app, page, '信息行');
  // The locator finds the label, and `..` steps up to its row, so that label and value are checked
  // together. A missing value must show as 暂无数据.
  await expect(app.text('备注：').locator('xpath=..')).toHaveText('备注：暂无数据');
  await expect(app.text('楼盘价格：').locator('xpath=..')).toHaveText('楼盘价格：暂无数据');

  await page.getByRole('button', { name: '复制报备单号' }).click();
  await expect(app.toast()).toHaveText('复制成功');
  expect(await app.pasted()).toBe('BB20260801000001');
  await app.clearToast();

  // The row shows a masked number, but calls the full one.
  await page.getByRole('button', { name: '拨打客源电话' }).click();
  const dialog = page.getByRole('dialog');
  // The dialog's text runs its title, question and two buttons together without separators.
  await expect(dialog).toHaveText('提示是否拨打:13900000002取消确认');
  await dialog.getByText('取消').click();
  await expect(dialog).toBeHidden();

  // Without a number there is nothing to copy or to call.
  await expect(page.getByRole('button', { name: /案场电话/ })).toHaveCount(0);
});

test('long names stay inside the page', async ({ app, page }) => {
  await openRecords(app, page, '信息行');
  for (const tab of ['信息行', '卡片', '时间线']) {
    await section(app, tab).click();
    // Returns the offending texts instead of a count, so a failure names them. In a window 375
    // wide, a right edge at 376 is reported and one at 375 is not. Text under `aria-hidden` may
    // stick out.
    const tooWide = await page.evaluate(() =>
      [...document.querySelectorAll('[dir="auto"]')]
        .filter((text) => text.getBoundingClientRect().right > innerWidth && !text.closest('[aria-hidden]'))
        .map((text) => text.textContent),
    );
    expect(tooWide).toEqual([]);
  }
});

test('grants decide which rows show and whether a store must be certified first', async ({ app, page }) => {
  // Starts on another tab, so the rows are opened only after the grants have been saved.
  await openRecords(app, page, '卡片');
  await page.evaluate(() => zvhm.AppStorage.save('authority', { openStoreCertificationModal: true }));
  await section(app, '信息行').click();
  await expect(app.text('渠道公司：')).toHaveCount(0);
  await page.getByRole('button', { name: '分享' }).click();
  await expect(app.text('尚未完成门店认证，请先认证')).toBeVisible();
  await page.getByRole('button', { name: '关闭' }).last().click();

  // Saves a different grant under the same key, without the one that asked for certification.
  // Leaving the tab and coming back shows the rows under the new grants.
  await page.evaluate(() => zvhm.AppStorage.save('authority', { stateMentShowCompanyName: true }));
  await section(app, '卡片').click();
  await section(app, '信息行').click();
  await expect(app.text('渠道公司：')).toBeVisible();
  await page.getByRole('button', { name: '分享' }).click();
  await expect(app.toast()).toHaveText('分享楼盘');
});

test("the watermark repeats the user's number under every touch", async ({ app, page }) => {
  await openRecords(app, page, '卡片', 'agent');
  const tiles = page.locator('[aria-hidden]').getByText('AGENT', { exact: true }).filter({ visible: true });
  await expect(tiles).toHaveCount(18);
  const box = await tiles.first().boundingBox();
  if (!box) throw new Error('The first tile has no place');
  // Clicks at bare coordinates, because a locator's click would insist that the tile itself
  // receives it. Here the touch has to reach the card underneath.
  await page.mouse.click(box.x + box.width / 2, box.y + box.height / 2);
  await expect(app.toast()).toHaveText('详情');
  // Selecting the whole page must not pick up the watermark's text.
  await page.keyboard.press('ControlOrMeta+a');
  expect(await page.evaluate(() => String(getSelection()))).not.toContain('AGENT');
});

test('rows are picked, counted and dropped again', async ({ app, page }) => {
  await openRecords(app, page, '多选');
  const row = (name: string) => page.getByRole('checkbox', { name, exact: true });
  await row('星湖公馆3期').click();
  await row('星湖公馆4期').click();
  // The page's `canPick` refuses this row, so it isn't counted.
  await row('星湖公馆2期').click();
  await expect(app.text('已选择2个带看')).toBeVisible();

  // Expects two picked rows at the start. While the list of picked rows is open, a row exists
  // twice, and `last()` takes the copy in that list. A count of one afterwards shows that the list
  // has closed.
  const dropOne = async (way: '取消' | '确定') => {
    await app.text('已选择2个带看').click();
    await row('星湖公馆3期').last().click();
    await expect(app.text('已选择1个带看')).toBeVisible();
    await app.text(way).last().click();
    await expect(row('星湖公馆3期')).toHaveCount(1);
  };
  // Cancelling has to restore the dropped row, which also gives the second call the two picked
  // rows it needs.
  await dropOne('取消');
  await expect(row('星湖公馆3期')).toBeChecked();
  await dropOne('确定');
  await expect(row('星湖公馆3期')).not.toBeChecked();

  // Row 4 was the only one left, so this empties the selection before all rows are picked.
  await row('星湖公馆4期').click();
  await page.getByRole('checkbox', { name: '全选' }).click();
  await expect(app.text('已选择9个带看')).toBeVisible();
});

test('events are headed by their day', async ({ app, page }) => {
  await openRecords(app, page, '时间线');
  // Events of the same day share one heading, so each name may appear only once.
  await expect(app.text('今天')).toHaveCount(1);
  await expect(app.text('昨天')).toHaveCount(1);
  await expect(app.text('2026-01-03')).toBeVisible();
  await expect(app.text('10:30:05')).toBeVisible();
});

test('a rejection needs a reason, and leaving with unsent text a confirmation', async ({ app, page }) => {
  await openRecords(app, page, '驳回');
  const submit = app.text('提交');
  await submit.click();
  await app.expectToast('请输入驳回原因');
  await page.getByPlaceholder('请输入驳回原因').fill('客户电话有误');
  // The reason typed above has six characters, out of the 20 allowed.
  await expect(app.text('6/20')).toBeVisible();

  await app.back();
  await expect(page.getByRole('dialog')).toContainText('确认退出当前页面吗？');
  await page.getByRole('dialog').getByText('取消').click();
  await app.wait(3000);
  await submit.click();
  // The two toasts follow each other in the same place. Each check repeats until its own text
  // appears, so they must stay in this order.
  await expect(app.toast()).toHaveText('驳回成功');
  await expect(app.toast()).toHaveText('已发送：客户电话有误');
});
