/*
 * Drives the component gallery in a browser and checks how dependent pickers, a wide table, a
 * chart, a searchable list and a statistics view react to clicks, scrolling and typing. Each test
 * opens its own gallery page through openGallery and works through it in one session, so later
 * steps build on what earlier ones left selected. Expected names and numbers are written out here
 * and must change together with the data the gallery shows.
 */
import { expect, test } from './app.ts';

test('the rows below a city depend on what the city has', async ({ app, page }) => {
  await app.openGallery('regions');
  const row = (title: string) => page.getByRole('button', { name: new RegExp(`^${title} `) });
  // A name can already stand in the row, as 昆山市 does on the second turn, so last() takes the later
  // match. The picker has to come to rest before 确定 confirms it.
  const choose = async (title: string, name: string) => {
    await row(title).click();
    await app.text(name).last().click();
    await app.waitForScrollEnd();
    await app.text('确定').last().click();
    await expect(row(title)).toContainText(name);
  };
  await row('商圈').click();
  await expect(app.toast()).toHaveText('请先选择运营城市');
  await choose('运营城市', '苏州市');
  await choose('区', '吴中区');
  await choose('商圈', '木渎');
  // The second turn chooses the same city again, which must change nothing.
  for (let turn = 0; turn < 2; turn += 1) {
    await choose('运营城市', '昆山市');
    // The earlier choices 吴中区 and 木渎 must not survive the change of city: one row goes, the other
    // returns to its prompt.
    await expect(row('区')).toBeHidden();
    await expect(row('商圈')).toContainText('请选择');
  }
  await choose('运营城市', '太仓市');
  await expect(row('商圈')).toBeHidden();
});

test('head and first column of a wide table stay while it scrolls both ways', async ({ app, page }) => {
  await page.setViewportSize({ width: 812, height: 375 });
  await app.openGallery('landscape');
  const head = page.getByRole('columnheader', { name: '楼盘名称' });
  // Measured before any scrolling and compared exactly at the end, so a shift in either direction
  // fails the test.
  const place = await head.boundingBox();
  await page.mouse.move(400, 250);
  // On a busy machine, the table may ignore the first wheel events.
  await expect(async () => {
    await page.mouse.wheel(5000, 0);
    const last = page.getByRole('columnheader', { name: '实收佣金' });
    await expect(last).toBeInViewport({ ratio: 1, timeout: 1000 });
  }).toPass();
  await page.mouse.wheel(0, 3000);
  const row = page.getByRole('row', { name: /独墅湖科教创新区80号院/ });
  // The table is still at its far right here, so a visible first cell shows that the column is
  // pinned.
  await expect(row.getByRole('cell').first()).toBeInViewport({ ratio: 1 });
  await expect(row.getByText('实收80')).toBeInViewport({ ratio: 1 });
  expect(await head.boundingBox()).toEqual(place);
});

test('a chart reveals its values to a tap and to screen readers', async ({ app, page }) => {
  await app.openGallery('charts');
  const chart = page.getByRole('img', { name: /^区域项目成交情况。报备：苏州工业园区独墅湖科教创新区 49/ });
  await expect(chart.locator('svg')).toBeVisible();
  await expect(chart.getByText('苏州工业园区独墅湖科教创新区')).toBeVisible();
  // The position counts from the chart's top left corner and has to fall on the entry whose value
  // is 49.
  await chart.click({ position: { x: 60, y: 120 } });
  await expect(chart.getByText('报备 : 49')).toBeVisible();
});

test('a long list is searched while typing, with the current entry first', async ({ app, page }) => {
  await app.openGallery('pickOne');
  const field = page.getByPlaceholder('请输入外渠姓名、电话、系统号');
  const rows = page.getByRole('button', { name: /WQ1/ });
  await expect(rows.first()).toContainText('WQ10021');
  await field.fill('WQ10033');
  // The current entry WQ10021 keeps the first place beside the match, which is why nth(1) is
  // clicked below.
  await expect(rows).toHaveCount(2);
  // Unlike fill, this appends to the text, and the field has to drop the comma.
  await field.pressSequentially(',');
  await expect(field).toHaveValue('WQ10033');
  await rows.nth(1).click();
  await expect(page.getByRole('button', { name: /WQ10033\s*已选/ })).toBeVisible();
});

test('statistics follow period, order and search', async ({ app, page }) => {
  await app.openGallery('statistics');
  const total = page.getByRole('button', { name: /^报备总数/ });
  const month = await total.innerText();
  await app.text('今日').click();
  await expect(total).not.toHaveText(month);
  await app.text('今日').click();
  // A second click on 今日 removes that period again. Stripping the non-digits leaves just the
  // number, so "报备总数 96" would be compared as "96".
  await expect(total).toContainText(month.replace(/\D/g, ''));
  await app.text('报备倒序').click();
  await app.text('报备正序').click();
  await expect(app.text('独墅湖1店')).toBeInViewport();
  await total.click();
  await expect(app.text('报备倒序')).toBeVisible();
  await expect(app.text('独墅湖1店')).not.toBeInViewport();
});
