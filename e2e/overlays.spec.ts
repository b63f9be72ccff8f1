/*
 * Checks how quick taps, presses and drags behave while dialogs, sheets, wheels and toasts open or
 * close. Most tests measure where an element is and then use the mouse at bare coordinates,
 * because a locator's click would wait until its target is ready and so hide the very timing in
 * question. The fixed pauses set the moment of the next tap, or give an unwanted effect time to
 * appear.
 */
import { expect, test } from './app.ts';

test('the second tap of a double tap presses no button of a dialog', async ({ app, page }) => {
  // The screen must be short, or the page couldn't scroll.
  await page.setViewportSize({ width: 375, height: 560 });
  await app.openGallery('basics');
  const opener = app.button('提示');
  // Opens the dialog once just to measure where its answer appears, then closes it again.
  await opener.click();
  const answer = page.getByRole('alertdialog').getByRole('button', { name: '确定' });
  const box = await answer.boundingBox();
  if (!box) throw new Error('The answer is out of sight.');
  await answer.click();
  await expect(answer).toBeHidden();

  // Scrolls the button "提示" to where its dialog will show "确定".
  await opener.evaluate((node, top) => {
    // Finds the nearest ancestor whose content overflows and scrolls it by the difference in
    // height: with the button at 300 and the answer at 200, it scrolls by 100.
    let scroller = node.parentElement;
    while (scroller && scroller.scrollHeight <= scroller.clientHeight) scroller = scroller.parentElement;
    scroller?.scrollBy(0, node.getBoundingClientRect().top - top);
  }, box.y);
  await app.waitForScrollEnd();
  // Measured again, as the page may not have scrolled the whole distance.
  const below = (await opener.boundingBox()) ?? box;
  // A point that lies on both buttons if they overlap. With the answer from 200 to 240 and the
  // opener starting at 210, the height is (240 + 210) / 2 = 225.
  const tap = () => page.mouse.click((box.x + below.x + below.width) / 2, (box.y + box.height + below.y) / 2);
  await tap();
  await tap();
  await page.waitForTimeout(400);
  await expect(answer).toBeVisible();
  // After the pause, a tap on the same point does press the answer. This proves that the second
  // tap had hit it too and was ignored.
  await tap();
  await expect(answer).toBeHidden();
});

test('the second tap of a double tap does nothing on the page that it has led to', async ({ app, page }) => {
  await app.open('agent');
  const openDemand = () => app.goTo('AddCustomersDemand', { custom: {} });
  await openDemand();
  const estates = page.getByRole('button', { name: '意向楼盘' });
  await estates.scrollIntoViewIfNeeded();
  await app.waitForScrollEnd();
  const { x, y, height } = (await estates.boundingBox()) ?? { x: 0, y: 0, height: 0 };
  await page.mouse.click(x + 100, y + height / 2);
  await page.waitForTimeout(200);
  // A click count of 2 marks this press as the second of a double click, though the page beneath
  // has changed since the first.
  await page.mouse.down({ clickCount: 2 });
  await page.mouse.up({ clickCount: 2 });
  await page.waitForTimeout(600);
  await expect(page.getByPlaceholder('请输入楼盘名称')).toBeVisible();
});

test('the second tap of a double tap that closes a dialog opens nothing beneath', async ({ app, page }) => {
  await app.open('agent');
  await app.tab('客源').click();
  await app.text('打电话').first().click();
  const question = page.getByRole('dialog');
  const cancel = question.getByRole('button', { name: '取消' });
  // A trial click waits until the button is stable and can be tapped, but doesn't press it.
  // Measured earlier, the box could be that of a moving dialog.
  await cancel.click({ trial: true });
  const { x, y, width, height } = (await cancel.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  const tap = () => page.mouse.click(x + width / 2, y + height / 2);
  await tap();
  await page.waitForTimeout(150);
  await tap();
  await page.waitForTimeout(350);
  await expect(question).toBeHidden();
  await expect(app.tab('客源')).toBeVisible();
  // The third tap comes late enough to count and leaves the page. So there is something to open at
  // this point, and the second tap had really been ignored.
  await tap();
  await expect(app.tab('客源')).toBeHidden();
});

test('a sheet over the map is pulled from height to height', async ({ app, page }) => {
  await app.openGallery('photos');
  await app.text('地图').click();
  await app.text('中间').click();
  await expect(app.text('开始打开')).toBeVisible();
  await page.waitForTimeout(300);
  // Upwards by 250 pixels takes the sheet to the top; the next drag, 350 pixels down, closes it.
  // The text gathers the events, so their order is checked as well.
  await app.drag([180, 780], [180, 530], 25);
  await expect(app.text('开始打开 到顶')).toBeVisible();
  await app.drag([180, 450], [180, 800], 25);
  await expect(app.text('开始打开 到顶 离开顶部 已关闭')).toBeVisible();
});

test('the second tap of a double tap does not close the toast of the first one', async ({ app, page }) => {
  await app.open('agent');
  await app.tab('客源').click();
  await app.text('写跟进').first().click();
  const { x, y } = (await app.text('提交').boundingBox()) ?? { x: 0, y: 0 };
  await page.mouse.click(x + 5, y + 5);
  await page.mouse.click(x + 5, y + 5);
  await page.waitForTimeout(100);
  // The short timeout demands that the toast is there right after the second tap.
  await expect(app.toast()).toHaveText('请输入详细跟进内容', { timeout: 500 });
});

test('while a wheel closes, the rows above it can be tapped', async ({ app, page }) => {
  await app.openGallery('regions');
  const row = (title: string) => page.getByRole('button', { name: new RegExp(`^${title} `) });
  // The row's place is measured before the wheel opens, for the tap that comes while the wheel is
  // closing.
  const area = await row('区').boundingBox();
  if (!area) throw new Error('The row is out of sight.');
  await row('运营城市').click();
  await app.text('苏州市').last().click();
  await app.waitForScrollEnd();
  const confirm = await app.text('确定').last().boundingBox();
  if (!confirm) throw new Error('The button is out of sight.');
  await page.mouse.click(confirm.x + 5, confirm.y + 5);
  await page.waitForTimeout(100);
  await page.mouse.click(area.x + 100, area.y + 10);
  // Either result shows that the tap reached the row: its list opened, or a toast answered.
  await expect(app.toast().or(app.text('吴中区'))).toBeVisible();
});

test('a press that began while a panel was closing counts', async ({ app, page }) => {
  await app.openGallery('regions');
  const area = await page.getByRole('button', { name: /^区 / }).boundingBox();
  if (!area) throw new Error('The row is out of sight.');
  await page.getByRole('button', { name: /^运营城市 / }).click();
  await app.waitForScrollEnd();
  await app.text('确定').click();
  await page.waitForTimeout(100);
  await page.mouse.move(area.x + 100, area.y + 10);
  await page.mouse.down();
  // The mouse button stays down until the panel has left the document, so the press begins during
  // the closing and ends after it.
  await page.waitForFunction(() => !document.body.textContent?.includes('确定'));
  await page.mouse.up();
  await expect(app.toast().or(app.text('确定'))).toBeVisible();
});
