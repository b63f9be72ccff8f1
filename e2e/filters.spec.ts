/*
 * Opens the gallery page `filters` in each test and works its panels, calendar and search overlay
 * as a user would. The outcome is read from what the page prints about itself: a running count of
 * queries or loads, and the query as JSON. These counts go on from step to step within a test, so
 * a step added early shifts the numbers expected later. Checks that a panel is hidden also serve
 * as waits, so that the next tap doesn't meet an overlay that is still closing.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './app.ts';

/**
 * Steps back in the history from inside the page. Nothing here waits for the effect, so callers
 * must check what has closed.
 */
const back = (page: Page) => page.evaluate(() => history.back());
/** Taps the dimmed part below an open panel. */
const tapOutside = (page: Page) => page.getByLabel('关闭').click({ position: { x: 180, y: 400 } });

test('a filter panel applies its choices by "确定" alone, and once', async ({ app, page }) => {
  await app.openGallery('filters');
  // A confirmed choice renames the button, so the pattern accepts both captions and the locator
  // keeps finding it.
  const price = page.getByRole('button', { name: /^(价格|100-150万)$/ });
  const band = page.getByRole('radio', { name: '100-150万' });

  await price.click();
  await band.click();
  await tapOutside(page);
  await expect(band).toBeHidden();
  await expect(app.text('查询0次')).toBeVisible();
  await expect(price).toHaveText('价格');

  await price.click();
  await expect(band).not.toBeChecked();
  await band.click();
  // Two quick clicks must still make one query: the count goes from 0 to 1, not to 2.
  await app.text('确定').dblclick();
  await expect(app.text('查询1次')).toBeVisible();
  await expect(price).toHaveText('100-150万');
  await expect(page.getByTestId('query')).toContainText('"price_S": 100');

  await price.click();
  await app.text('重置').click();
  // "重置" clears the choice inside the panel, while the button keeps the applied range until "确定".
  await expect(band).not.toBeChecked();
  await expect(price).toHaveText('100-150万');
  await tapOutside(page);
  await expect(band).toBeHidden();
  await expect(app.text('查询1次')).toBeVisible();

  await price.click();
  // The reset was dropped when the panel was left, so the applied choice is back.
  await expect(band).toBeChecked();
  await app.text('重置').click();
  await app.text('确定').click();
  await expect(app.text('查询2次')).toBeVisible();
  await expect(page.getByTestId('query')).toContainText('"price_S": null');
});

test('each choice has a chip that removes it', async ({ app, page }) => {
  await app.openGallery('filters');
  // The accessible name of a chip begins with 取消筛选, while its text is the bare choice that the
  // checks below compare.
  const chips = page.getByRole('button', { name: /^取消筛选/ });
  const query = page.getByTestId('query');

  await app.text('区域').click();
  // Waits for the panel, since the page below it also has a 吴中区.
  await expect(app.text('确定')).toBeVisible();
  await page.getByRole('radio', { name: '吴中区' }).first().click();
  await page.getByRole('radio', { name: '甪直' }).first().click();
  await app.text('确定').click();
  await app.text('更多').click();
  await page.getByRole('checkbox', { name: '近地铁' }).click();
  await page.getByRole('checkbox', { name: '现房' }).click();
  await page.getByRole('radio', { name: '下架楼盘' }).click();
  await app.text('确定').click();
  // A list of texts checks number and order too: 下架楼盘 stands before the two tags, although it was
  // chosen after them.
  await expect(chips).toHaveText(['吴中区', '甪直', '下架楼盘', '近地铁', '现房']);

  // Removing a district also removes its trade area.
  await chips.filter({ hasText: '吴中区' }).first().click();
  await chips.filter({ hasText: '近地铁' }).click();
  await chips.filter({ hasText: '下架楼盘' }).click();
  await expect(chips).toHaveText(['现房']);
  // This reads the text once, without retrying, so it relies on the chips having settled in the
  // check above. Without its chip the state falls back to 1 rather than null, and T1 is what
  // remains for 现房.
  expect(JSON.parse((await query.textContent()) ?? '')).toMatchObject({
    countryAreaId: null,
    tradeAreaId: null,
    showState: 1,
    tags: ['T1'],
  });
});

test('the days chosen in the calendar become the text of the button', async ({ app, page }) => {
  // The date has to be set before the page opens: the days tapped below, and the range 2024-01-01
  // 至 2024-01-31 at the end, belong to this January.
  await page.clock.install({ time: new Date('2024-01-10T12:00:00+08:00') });
  await app.openGallery('filters');
  const periods = page.getByRole('tablist').filter({ hasText: '今日' }).first();
  // Found by its position, since its text changes from 自定义 to the chosen days.
  const custom = periods.getByRole('tab').last();
  const day = (date: string) => page.getByTestId(`calendar.day_${date}`);
  const confirm = app.text('确定');

  await custom.click();
  await day('2024-01-05').click();
  // The later day was tapped first; the 5th and then the 3rd must still give 2024-01-03 ~
  // 2024-01-05.
  await day('2024-01-03').click();
  await confirm.click();
  await expect(custom).toHaveText('2024-01-03 ~ 2024-01-05');
  await expect(custom).toHaveAttribute('aria-selected', 'true');
  await expect(app.text('2024-01-03 至 2024-01-05，加载1次')).toBeVisible();
  await expect(day('2024-01-03')).toBeHidden();

  // If "重置" isn't confirmed, the calendar opens with the applied range again.
  await custom.click();
  await app.text('重置').click();
  await custom.click();
  await expect(day('2024-01-03')).toBeHidden();
  await custom.click();
  await expect(day('2024-01-03')).toHaveAccessibleName(/开始/);
  await confirm.click();
  await expect(custom).toHaveText('2024-01-03 ~ 2024-01-05');
  await expect(day('2024-01-03')).toBeHidden();

  await custom.click();
  await app.text('重置').click();
  await confirm.click();
  await expect(custom).toHaveText('自定义');
  // Without chosen days the whole month applies. The count is 3 after three confirmations, so
  // confirming the unchanged range loaded again as well.
  await expect(app.text('2024-01-01 至 2024-01-31，加载3次')).toBeVisible();
});

test('the search overlay keeps its text, and searches only on the search key', async ({ app, page }) => {
  await app.openGallery('filters');
  const field = page.getByPlaceholder('请输入姓名、联系方式、客户编号、备注');
  const open = app.button('搜索');
  await open.click();
  await expect(field).toBeFocused();
  await page.keyboard.type('陈晓');
  // Types in the middle of the text, where a late re-render would move the caret.
  await page.keyboard.press('ArrowLeft');
  await page.keyboard.type('ab');
  await app.text('取消').click();
  await expect(field).toBeHidden();
  await expect(app.text('已搜索：')).toBeVisible();

  // The cancelled text stays on the page, though nothing was searched, and a tap on it reopens the
  // field. 陈晓, one step left and then ab make 陈ab晓; a moved caret would give another order.
  await app.text('陈ab晓').click();
  await expect(field).toHaveValue('陈ab晓');
  await field.press('Enter');
  await expect(field).toBeHidden();
  await expect(app.text('已搜索：“陈ab晓”')).toBeVisible();
});

test('the back button closes one overlay at a time before the page', async ({ app, page }) => {
  await app.openGallery('filters');
  const panel = page.getByRole('radio', { name: '100-150万' });
  const search = page.getByPlaceholder('请输入姓名、联系方式、客户编号、备注');
  await app.text('价格').click();
  await expect(panel).toBeInViewport();
  // Opens the search above the panel that is still open, so that there are two overlays to close
  // in turn.
  await app.button('搜索').click();
  await expect(search).toBeVisible();

  await back(page);
  await expect(search).toBeHidden();
  await expect(panel).toBeVisible();
  await back(page);
  await expect(panel).toBeHidden();
  await expect(app.text('筛选菜单')).toBeVisible();
  // With both overlays gone, the third step back leaves the page itself.
  await back(page);
  await expect(app.text('筛选菜单')).toBeHidden();
});
