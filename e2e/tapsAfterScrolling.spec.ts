/*
 * Checks that a tap just after a scroll is ignored, since it may only be meant to stop the list,
 * and that the same tap works a moment later. `tapCases` describes the places as data, and one
 * loop turns each entry into a test: prepare, scroll, tap too early, expect nothing, tap again,
 * expect the effect. The page's clock is stopped meanwhile, so the distances between the taps are
 * exact. Two further tests cover the opposite: scrolls that the app makes by itself must not block
 * the next tap.
 */
import type { Locator, Page } from '@playwright/test';
import { type App, expect, test } from './app.ts';
import { row } from './formSteps.ts';

/** A tap that must be ignored just after a scroll, but work a moment later. */
interface TapCase {
  /**
   * Login of the account that the app is opened with.
   */
  as: string;
  /** Opens the page that will be scrolled, and prepares it for the tap. */
  prepare: (app: App) => Promise<unknown>;
  /** A button that is tapped before `target`, such as "筛选". */
  opener?: (app: App) => Locator;
  /**
   * Tapped twice, first too early and then in time. It is a function because the table is built
   * before any test has an `app`.
   */
  target: (app: App) => Locator;
  /** Expects that the tap has done nothing. */
  untouched: (app: App) => Promise<unknown>;
  /**
   * Expects the effect of the second tap, often also that the search, filter or sheet behind it
   * has closed.
   */
  done: (app: App) => Promise<unknown>;
}

const houseSearch = ({ page }: App) => page.getByPlaceholder('请输入楼盘名称、区域');
const search = ({ page }: App) => page.getByPlaceholder('搜索楼盘');

const tapCases: Record<string, TapCase> = {
  'an estate found in the house tab closes the search': {
    as: 'agent',
    async prepare(app) {
      await app.tab('房源').click();
      await app.button('搜索').click();
      await houseSearch(app).fill('园');
    },
    target: (app) => app.button('晴川花园'),
    untouched: (app) => expect(houseSearch(app)).toBeVisible(),
    async done(app) {
      await expect(app.button(/^楼盘笔记/)).toBeVisible();
      // Going back must lead to the house tab itself, not to the search that the estate was picked
      // from.
      await app.back();
      await expect(app.tab('房源')).toBeVisible();
      await expect(houseSearch(app)).toBeHidden();
    },
  },
  'a city found for a demand is taken': {
    as: 'agent',
    async prepare(app) {
      await app.goTo('AddCustomersDemand', { custom: {} });
      await row(app, '城市').click();
      await app.page.getByRole('search').click();
      await app.page.getByPlaceholder('搜索城市').fill('市');
      await app.page.keyboard.press('Enter');
    },
    target: (app) => app.button('南京市'),
    // The row matches only as long as its value is still 请选择, so a taken city would bring the
    // count to 0.
    untouched: (app) => expect(app.page.getByText(/^城市.*请选择$/)).toHaveCount(1),
    done: (app) => expect(row(app, '城市')).toContainText('南京市'),
  },
  'a sale that is picked joins its statement': {
    as: 'operator',
    async prepare(app) {
      const statement = app.backend.records.houseStatements.find(({ status }) => status === 3);
      if (!statement) throw new Error('no statement waits');
      const { number, estate, lines } = statement;
      await app.goTo('EditStateMent', {
        editType: 3,
        selectedData: [
          { sellId: lines[0]?.sale.id, settlementNo: number, cooperativeCompanyId: estate.agency.id },
        ],
        selectedHouseId: estate.id,
      } as never);
      await app.button('新增成销单').click();
      await expect(app.heading('新增成销单')).toBeVisible();
      await app.page.getByRole('checkbox').first().click();
    },
    target: (app) => app.button('保存'),
    // The statement starts with one 修改金额, and the sale that joins it brings a second.
    untouched: (app) => expect(app.page.getByText('修改金额')).toHaveCount(1),
    done: (app) => expect(app.text('修改金额')).toHaveCount(2),
  },
  'customers of the pool go on to their agent, and the picking ends': {
    as: 'shopkeeper',
    async prepare(app) {
      await app.goTo('CustomerPool');
      await app.button('批量分配').click();
      await app.page.getByRole('checkbox').nth(1).click();
    },
    target: (app) => app.button('分配').last(),
    untouched: (app) => expect(app.text('已选择1个客源')).toBeVisible(),
    async done(app) {
      await expect(app.heading('客源分配')).toBeVisible();
      await app.back();
      await expect(app.button('批量分配')).toBeVisible();
    },
  },
  'a word searched for before fills the field': {
    as: 'agent',
    async prepare(app) {
      await app.button('搜索楼盘').click();
      await search(app).fill('花园');
      // Opening an estate and coming back leaves its name behind as a word searched for; the field
      // is then emptied, so that this word is offered as the target.
      await app
        .button(/^\S+花园$/)
        .first()
        .click();
      await app.back();
      await search(app).fill('');
    },
    target: (app) => app.button(/^\S+花园$/).first(),
    untouched: (app) => expect(search(app)).toHaveValue(''),
    done: (app) => expect(app.button('户型')).toBeVisible(),
  },
  'a new customer is added, and the filter closes': {
    as: 'agent',
    prepare: (app) => app.tab('客源').click(),
    opener: (app) => app.button('筛选'),
    target: (app) => app.button('新增客源'),
    untouched: (app) => expect(app.text('重置')).toBeVisible(),
    done: (app) => expect(app.heading('客源信息')).toBeVisible(),
  },
  'the ledger is searched, and its filter closes': {
    as: 'manager',
    prepare: (app) => app.goTo('Parameter'),
    opener: (app) => app.button('筛选'),
    target: (app) => app.button('搜索'),
    untouched: (app) => expect(app.button('重置')).toBeVisible(),
    done: (app) => expect(app.page.getByPlaceholder(/^搜索/)).toBeVisible(),
  },
  'a message is read': {
    as: 'agent',
    async prepare(app) {
      await app.tab('消息').click();
      await app.text('签约消息').click();
    },
    target: (app) => app.button(/\[未读\]/).nth(1),
    untouched: async (app) => expect(app.requestsTo('/message/getRead')).toHaveLength(0),
    done: (app) => expect.poll(() => app.requestsTo('/message/getRead').length).toBe(1),
  },
  'an operation on an estate closes the sheet of them': {
    as: 'operator',
    prepare: (app) => app.goTo('HouseDetail', { id: 'estate-1' }),
    opener: (app) => app.button('更多'),
    target: (app) => app.text('更换代理商'),
    untouched: (app) => expect(app.text('更换代理商')).toBeVisible(),
    done: (app) => expect(app.page.getByPlaceholder('请输入代理商名称')).toBeVisible(),
  },
  'an estate’s poster closes the sheet of ways to share': {
    as: 'agent',
    prepare: (app) => app.goTo('HouseDetail', { id: 'estate-1' }),
    opener: (app) => app.button('分享'),
    target: (app) => app.text('分享海报'),
    untouched: (app) => expect(app.text('分享海报')).toBeVisible(),
    done: (app) => expect(app.text('分享海报')).toBeHidden(),
  },
};

async function scroll(page: Page) {
  await page.evaluate(() => {
    const note = () => Object.assign(globalThis, { scrolls: (globalThis as never as Noted).scrolls + 1 });
    Object.assign(globalThis, { scrolls: 0 });
    // Scroll events of elements don't bubble, so only a capturing listener hears every list.
    addEventListener('scroll', note, true);
  });
  await page.mouse.move(180, 250);
  await page.mouse.wheel(0, 40);
  let last = 0;
  const isOver = async () => {
    const before = last;
    last = await page.evaluate(() => (globalThis as never as Noted).scrolls);
    // The scroll is over when two reads 150 ms apart agree: counts of 3, 7, 7 end it at the third
    // read. Without `last > 0`, two zeros before the first event would pass for the end.
    return last > 0 && last === before;
  };
  await expect.poll(isOver, { intervals: [150] }).toBe(true);
  // Lists are notified of the last scroll 100 ms later.
  await page.clock.runFor(100);
}

interface Noted {
  scrolls: number;
}

/** Taps by position: the runner's own taps don't work with a stopped clock. */
async function tap(target: Locator) {
  // Gives null for an element that isn't visible, which must stop the test instead of clicking
  // elsewhere.
  const box = await target.boundingBox();
  if (!box) throw new Error('nothing to tap');
  await target.page().mouse.click(box.x + box.width / 2, box.y + box.height / 2);
}

for (const [name, { as, prepare, opener, target, untouched, done }] of Object.entries(tapCases))
  test(`a tap has no effect 300 ms after a scroll, but 600 ms after it: ${name}`, async ({ app, page }) => {
    await app.open(as);
    await prepare(app);
    // Waits for whatever is tapped first: the opener if there is one, else the target.
    await expect((opener ?? target)(app)).toBeVisible();
    // Shortens the window, so that every list can scroll.
    await page.setViewportSize({ width: 375, height: 400 });
    await app.settle();
    // Stopped only after the page has settled, since its timers stand still from here until
    // `runFor` or `resume`.
    await app.stopClock();
    await scroll(page);
    // Tapped without any delay and expected to work, as the target appears only through it. The
    // opener is thus exempt from the waiting time.
    if (opener) await tap(opener(app));
    // Counted from the end of `scroll`: the first tap on the target comes at 300 ms and the second
    // at 600 ms, so the limit must lie between them.
    await page.clock.runFor(300);
    await tap(target(app));
    await page.clock.runFor(300);
    await untouched(app);
    await tap(target(app));
    // The effects may need timers and loading, so the clock has to run again before `done`.
    await page.clock.resume();
    await done(app);
  });

test('a page that scrolls to a section by itself accepts the next tap', async ({ app, page }) => {
  await app.open('agent');
  await app.goTo('HouseDetail', { id: 'estate-1' });
  await expect(app.button('周边配套，查看更多')).toBeAttached();
  await page.mouse.move(180, 400);
  await page.mouse.wheel(0, 500);
  await app.waitForScrollEnd();
  await tap(app.pageTab('户型介绍'));
  await page.waitForTimeout(400);
  // `pushPage` tells whether it accepted the navigation; a block left over from the page's own
  // scrolling would make it refuse.
  const mayOpen = await page.evaluate(() => zvhm.NavigationService.pushPage({}, 'Feedback'));
  expect(mayOpen).toBe(true);
});

test('two quick taps on the titles of tabs block no later tap', async ({ app, page }) => {
  await app.openGallery('pages');
  await expect(app.text('住宅1号')).toBeVisible();
  // Taps 别墅 only once the pages have scrolled to 公寓. A slow phone may deliver a quick tap that late.
  await page.getByRole('tab', { name: '别墅' }).evaluate((second) => {
    addEventListener(
      'scroll',
      function reached({ target }) {
        const { scrollLeft, clientWidth } = target as Element;
        // One page width to the left is exactly the second page, 公寓; positions on the way there
        // are passed over.
        if (scrollLeft !== clientWidth) return;
        removeEventListener('scroll', reached, true);
        setTimeout(() => {
          (second as HTMLElement).click();
          const end = performance.now() + 100;
          // Keeps the page's thread busy for 100 ms after the click, so that events and timers due
          // in that time come late, as on a slow phone.
          while (performance.now() < end);
        }, 20);
      },
      true,
    );
  });
  await app.pageTab('公寓').click();
  await expect(app.text('别墅1号')).toBeInViewport({ ratio: 1 });
  const mayOpen = await page.evaluate(() => zvhm.NavigationService.pushPage({}, 'Login'));
  expect(mayOpen).toBe(true);
});
