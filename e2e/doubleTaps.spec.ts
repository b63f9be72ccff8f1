/*
 * Checks how the app treats presses that follow each other or a swipe closely: a hasty second tap
 * must do nothing, while a deliberate press must count. The table of cases feeds one shared test,
 * which opens a page, taps the same point twice and then looks for the effect of a single tap. The
 * later tests stop the page's clock and move it by hand, so that the gaps between presses are
 * exact. They then count the requests that reached the backend.
 */
import type { Locator } from '@playwright/test';
import { type App, expect, test } from './app.ts';

interface DoubleTapCase {
  as: string;
  /** Opens the page, and returns what is tapped twice. */
  open: (app: App) => Promise<Locator>;
  /** Expects that only the first tap had an effect. */
  done: (app: App) => Promise<unknown>;
}

/** Lets the browser share texts and pictures without a window of its own. */
const allowSharing = ({ page }: App) =>
  page.evaluate(() => Object.assign(navigator, { share: async () => undefined, canShare: () => true }));

async function sharedOnce({ page }: App) {
  // A second call would come a little later, so the count is taken after a pause. Counting at once
  // could miss it.
  await page.waitForTimeout(1000);
  const calls = await page.evaluate(() => zvhm.platformCalls.map(({ call }) => call));
  expect(calls.filter((call) => call.startsWith('share'))).toHaveLength(1);
}

const cases: Record<string, DoubleTapCase> = {
  'picking companies begins with none picked': {
    as: 'operator',
    async open(app) {
      await app.goTo('StoreMain');
      await expect(app.text('苏州安栖房地产经纪有限公司')).toBeVisible();
      return app.button('批量更换外渠').first();
    },
    // The zero shows both halves: the first tap started the picking, and the second picked no
    // company.
    done: (app) => expect(app.text('已选择0公司')).toBeVisible(),
  },
  'an amount is edited, not cleared': {
    as: 'operator',
    async open(app) {
      await app.goTo('SubscribeEditView', { id: 'any', subscribeDetail: { commission: 1234 } });
      return app.button('编辑成交佣金');
    },
    async done(app) {
      await app.page.keyboard.type('5');
      // The typed 5 lands behind 1234, so the first tap has put the cursor into the field, and the
      // second has not emptied it.
      await expect(app.field('成交佣金')).toHaveValue('12345');
    },
  },
  'a new row that shows its delete button stays': {
    as: 'agent',
    async open(app) {
      await app.goTo('AddCustomer');
      await app.button('添加号码').click();
      // Sets the press that added the row apart from the pair that follows. Without the pause, the
      // first tap of the pair could itself pass for a second tap.
      await app.page.waitForTimeout(600);
      return app.button('删除');
    },
    done: (app) => expect(app.field('号码')).toHaveCount(1),
  },
  'the code of a store is shared once': {
    as: 'operator',
    async open(app) {
      await allowSharing(app);
      const qrUrl = `${app.backend.url}/img/codes/store-1.png`;
      await app.goTo('StoreQRcode', { storeDetailData: { name: '安栖湖西店', qrUrl } });
      await expect(app.button('转发到微信')).toBeEnabled();
      await app.page.waitForTimeout(600);
      return app.button('转发到微信');
    },
    done: sharedOnce,
  },
  'the notes of an estate are shared once': {
    as: 'agent',
    async open(app) {
      await allowSharing(app);
      await app.goTo('EstateNotesDetail', { noteOutputVO: {}, name: '澄砚雅苑' });
      return app.button('分享');
    },
    done: sharedOnce,
  },
  'a tab in the middle of an estate opens nothing from the section that scrolls there': {
    as: 'agent',
    async open(app) {
      await app.goTo('HouseDetail', { id: 'estate-1' });
      const tab = app.pageTab('户型介绍');
      await app.text(/^直线/).first().waitFor({ state: 'attached' });
      const { y } = (await tab.boundingBox()) ?? { y: 0 };
      await app.page.mouse.move(180, 400);
      // Scrolls until the tab is about 290 pixels below the top. A tab at 900 needs 610, which
      // leaves the page in the middle of its sections.
      await app.page.mouse.wheel(0, Math.round(y - 290));
      await app.waitForScrollEnd();
      return tab;
    },
    async done(app) {
      // One step back must reach the home page. If the second tap had opened something, this step
      // would end on the estate instead.
      await app.back();
      await expect(app.tab('首页')).toBeVisible();
    },
  },
};

for (const [title, { as, open, done }] of Object.entries(cases))
  test(`a double tap presses once: ${title}`, async ({ app, page }) => {
    await app.open(as);
    const target = await open(app);
    // The position is measured once, before the first tap. The second tap therefore hits the same
    // point even if the target has moved or something else has taken its place.
    const { x, y, width, height } = (await target.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
    const tap = () => page.touchscreen.tap(x + width / 2, y + height / 2);
    await tap();
    await page.waitForTimeout(150);
    await tap();
    await page.waitForTimeout(300);
    await done(app);
  });

test('taps that go on after an audit decide no other record', async ({ app, page, backend }) => {
  const audits = () => app.requestsTo('/buildingManage/check').length;
  // Puts all contracts up for audit, so that another record can follow the one just decided.
  for (const { contract } of backend.records.estates) contract.status = 1;
  await app.open('auditor');
  await app.text('合同审核').first().click();
  await app.tap(app.visibleText(/^地址：/).first());
  const pass = app.button('审核通过');
  // A trial click presses nothing, but waits until the button is ready to be pressed, so the
  // position read next is reliable.
  await pass.click({ trial: true });
  const { x, y } = (await pass.boundingBox()) ?? { x: 0, y: 0 };
  const tap = () => page.mouse.click(x + 60, y + 20);
  await app.stopClock();
  // Eight taps with 450 ms after each: every tap comes too soon after the last one to count,
  // although 3.6 seconds pass in all.
  for (let taps = 0; taps < 8; taps += 1) {
    await tap();
    await app.runClock(450);
  }
  expect(audits()).toBe(1);
  // The taps have opened the next record. After a pause, they count there, too.
  await expect(pass).toBeVisible();
  // Together with the 450 ms after the last tap, this makes a pause of 750 ms, which is long
  // enough for the next tap to count.
  await app.runClock(300);
  await tap();
  await expect.poll(audits).toBe(2);
});

test('a press soon after a swipe counts on a page that has just opened', async ({ app, page, backend }) => {
  for (const { release } of backend.records.estates) release.status = 1;
  await app.open('auditor');
  await app.text('楼盘管理').first().click();
  await expect(app.text('待审核').first()).toBeVisible();
  await app.stopClock();
  // Just above the buttons of the page that opens.
  await page.mouse.click(300, 730);
  await app.runClock(500);
  await expect(app.button('通过')).toBeVisible();
  await app.drag([300, 730], [300, 400]);
  await app.runClock(500);
  // The swipe began just above this button and ended 500 ms ago, so the press must be taken as a
  // new one and not as part of the swipe.
  await page.mouse.click(300, 763);
  await expect.poll(() => app.requestsTo('/buildingManage/check').length).toBe(1);
});

test('a press right after a swipe between tabs counts', async ({ app, page, backend }) => {
  const report = backend.records.reports.find(({ status }) => status === 'pending');
  await app.open('auditor');
  await app.goTo('EstateReportDetail', { reportId: report?.id ?? '', isCheck: true });
  await expect(app.button('通过')).toBeVisible();
  await app.pageTab('项目进度').click();
  // The panel's left edge tells which tab is in view: -375 is one screen width to the left, and 0
  // is fully back.
  const left = async () => (await page.locator('[aria-label=报备信息]').boundingBox())?.x;
  await expect.poll(left).toBe(-375);
  await app.stopClock();
  await app.swipe([60, 400], [320, 400]);
  await expect.poll(left).toBe(0);
  // The press begins while the tabs still count as moving and ends after they have settled. The
  // update in between must not swallow it.
  await page.mouse.move(280, 780);
  await page.mouse.down();
  // Only now does the page notice that the swipe has ended.
  await app.runClock(200);
  await expect(app.pageTab('报备信息')).toHaveAttribute('aria-selected', 'true');
  await page.mouse.up();
  await expect(app.text('确认审核通过该报备单吗？')).toBeVisible();
});

test('a hasty second tap on 编辑对账单 saves nothing, however late the buttons change', async ({
  app,
  page,
}) => {
  const saved = () => app.requestsTo('/settlement/addSettlement').length;
  await app.open('operator');
  await app.goTo('EditStateMent', { editType: 1, selectedData: [{ sellId: 'sale' }] });
  const edit = app.button('编辑对账单');
  await edit.click({ trial: true });
  const { x, y } = (await edit.boundingBox()) ?? { x: 0, y: 0 };
  await app.stopClock();
  await page.mouse.move(x + 60, y + 20);
  await page.mouse.down();
  // The buttons change when the press ends.
  await app.runClock(300);
  await page.mouse.up();
  await app.runClock(450);
  // This comes 450 ms after the release but 750 ms after the press began. It must still be
  // ignored, so the time has to be measured from the moment the buttons change.
  await page.mouse.click(x + 60, y + 20);
  await app.runClock(700);
  expect(saved()).toBe(0);
  // Another 700 ms later, the same point does save, so the button was not simply dead.
  await page.mouse.click(x + 60, y + 20);
  await expect.poll(saved).toBe(1);
});
