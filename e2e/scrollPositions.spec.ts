/*
 * Drives lists, forms and fields with raw gestures: wheel turns, slightly slipping clicks, swipes
 * and quick taps. Every test opens the app as some user, goes to a page, gestures at screen
 * coordinates, and then checks the viewport, the requests sent or the state of a control. As the
 * gestures aim at points and not at elements, a result depends on what lies there at that moment,
 * which is why scrolling has to end before a click.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './app.ts';
import { row } from './formSteps.ts';

/** Turns the mouse wheel step by step, as the list renders its rows while it scrolls. */
async function turnWheel(page: Page, notches: number) {
  // Wheel events go to whatever is under the pointer, so it has to rest over the list first.
  await page.mouse.move(180, 400);
  for (let notch = 0; notch < Math.abs(notches); notch++) {
    // The sign gives the direction and the absolute value the number of steps: -35 turns 35 times
    // by -120, which is 4200 pixels up.
    await page.mouse.wheel(0, Math.sign(notches) * 120);
    await page.waitForTimeout(50);
  }
}

test('a list scrolls back to its start after one of its rows was opened', async ({ app, page }) => {
  await app.open('agent');
  await app.tab('房源').click();
  const estates = page.getByRole('button', { name: /元\/m²/ });
  // Pins the row by its text. `estates.first()` alone is looked up anew at each use and would mean
  // whichever row comes first by then.
  const first = estates.filter({ hasText: (await estates.first().textContent()) ?? '' });
  await turnWheel(page, 30);
  await expect(first).not.toBeInViewport();
  await app.waitForScrollEnd();
  await page.mouse.click(180, 400);
  await expect(app.heading('房源详情')).toBeVisible();
  await app.back();
  // Five notches more than were turned down, so the way back is surely long enough.
  await turnWheel(page, -35);
  await expect(first).toBeInViewport();
});

test('a new period shows the list from its start, and loads one page', async ({ app, page }) => {
  await page.setViewportSize({ width: 375, height: 560 });
  await app.open('inner');
  await app.goTo('InnerCanalStoreDetailList');
  const pages = () => app.requestsTo('/innerCanal/data/list').map((query) => query.page);
  await expect.poll(pages).toEqual([1]);
  await app.settle();
  await turnWheel(page, 30);
  await app.waitForScrollEnd();
  const before = pages().length;
  await app.text('本周').click();
  await expect.poll(() => pages().length).toBeGreaterThan(before);
  await app.waitForScrollEnd();
  // Only the requests since the choice count. A list that kept its scroll position could ask for
  // page 2 as well.
  expect(pages().slice(before)).toEqual([1]);
});

test('a click counts even if the mouse slips by a pixel', async ({ app, page }) => {
  const clickSlipping = async (target: Locator) => {
    // The trial waits until the target rests.
    await target.click({ trial: true });
    const { x, y, width, height } = (await target.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
    const [centreX, centreY] = [x + width / 2, y + height / 2];
    // Pressed at the centre and released one pixel to the right and two below it.
    await app.drag([centreX, centreY], [centreX + 1, centreY + 2], 1);
  };
  await app.open('agent');
  await app.tab('房源').click();
  await app.button('筛选').last().click();
  // The middle of its second letter, where a browser starts to select text.
  const choice = page.getByRole('radio', { name: '近地铁' });
  await clickSlipping(choice.getByText('近地铁'));
  await expect(choice).toBeChecked();
  await app.text('确定').click();
  await expect(app.text('确定')).toBeHidden();
  await clickSlipping(page.getByRole('button', { name: /元\/m²/ }).first());
  await expect(app.heading('房源详情')).toBeVisible();
});

test('a form scrolls by its deletable rows', async ({ app, page }) => {
  await app.open('agent');
  await app.goTo('EstateAddReport');
  await row(app, '添加楼盘').click();
  for (let index = 0; index < 5; index++) await page.getByRole('checkbox').nth(index).click();
  await app.text('保存').last().click();
  await page.setViewportSize({ width: 375, height: 560 });
  await expect(row(app, '到访日期')).not.toBeInViewport();
  const { x, y } = (await app.text('楼盘：').nth(3).boundingBox()) ?? { x: 0, y: 0 };
  // The finger starts on the fourth estate's row and moves 250 pixels up, which scrolls the form
  // down.
  await app.swipe([x, y], [x, y - 250]);
  await expect(row(app, '到访日期')).toBeInViewport();
});

test('two taps at the end of an amount keep it', async ({ app, page }) => {
  await app.open('operator');
  await app.goTo('EditStateMent', {
    editType: 2,
    selectedData: [{ sellId: 'any', currentCommission: 1234 }],
  });
  await app.text('修改金额').click();
  const amount = page.getByRole('dialog').getByRole('textbox').first();
  const { x, y, width, height } = (await amount.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  // The second tap follows 150 ms after the first, and 300 ms more pass before the value is read.
  for (const pause of [150, 300]) {
    await page.touchscreen.tap(x + width - 8, y + height / 2);
    await page.waitForTimeout(pause);
  }
  await expect(amount).toHaveValue('1234');
  await app.button(/^清空/).click();
  await expect(amount).toHaveValue('');
});
