/*
 * Checks that one sale raises the figures it should and leaves the others alone. The manager's
 * pages are read before and after; in between, sell takes a home through its steps directly on the
 * records, without pages. Each reading covers three periods on the data board, the store report
 * and the ledger, and the board once more for another city. Both readings must take the same way
 * through the app, so that they can be compared number by number.
 */
import { sellSubscription, signSubscription } from '../backend/records/orders.ts';
import type { Records } from '../backend/records.ts';
import { callsOn } from '../backend/testBackend.ts';
import { type App, expect, test } from './app.ts';
import { keepSumsSmall, readBoard } from './figureSteps.ts';
import { goHome } from './people.ts';

const time = '2024-05-01 10:00';
const photo = 'https://files.test/1.jpg';
const MONEY = 2_100_000;

/** Sells a home, with all steps of the agent, the auditor and the office. */
function sell(records: Records) {
  const [agent, auditor] = ['agent', 'auditor'].map(callsOn(records));
  const estate = records.estates.find(({ isShown, takesReports }) => isShown && takesReports);
  if (!agent || !auditor || !estate) throw new Error('nothing to sell');
  const customId = agent<string>('POST /custom/add', {
    custom: { name: '顾行舟', sex: '男', customerWishes: 2, customerTels: [{ tel: '13877776666' }] },
    customNewHouseDetail: {},
  });
  agent('POST /estateOperation/addReport', {
    newHouseIdList: [estate.id],
    customId,
    expectArriveTime: time,
  });
  const report = records.reports.at(-1);
  auditor('POST /estateOperation/checkReport', { id: report?.id, status: 1, checkRemark: '' });
  agent('POST /custom/takelook/save', { takeLookTime: time, reportId: report?.id, fileList: [photo] });
  const takeLookId = records.takeLooks.at(-1)?.id;
  auditor('POST /custom/takelook/check', { id: takeLookId, status: 1 });
  // Sent twice: the agent subscribes with these facts, and the auditor confirms the same ones with
  // the payments added.
  const home = {
    takeLookId,
    block: '3',
    blockCell: '1',
    floor: '12',
    roomNumber: '1202',
    buildingArea: '98.5',
    money: String(MONEY),
    subscribeTime: time,
    attachmentList: [0, 1, 2].map((type) => ({ path: photo, type })),
  };
  agent('POST /subscribe/save', home);
  const subscription = records.subscriptions.at(-1);
  if (!subscription) throw new Error('not subscribed');
  auditor('POST /subscribe/checkSuccess', {
    ...home,
    id: subscription.id,
    payment: '50000',
    commission: '37800',
    companyIncome: '12600',
    dealPrize: '0',
  });
  // Signing comes before selling. Both work on the record itself rather than through a call.
  signSubscription(records, subscription);
  sellSubscription(records, subscription);
  return subscription;
}

const periods = {
  today: (app: App) => app.pageTab('今日').last().click(),
  month: (app: App) => app.pageTab('本月').last().click(),
  // Picks the 15th of the previous month, a day that each month has. The sale doesn't fall into
  // this period, so its figures must stay as they are.
  earlier: async (app: App) => {
    await app.pageTab('自定义').last().click();
    await app.button('上个月').last().click();
    await app.page
      .getByRole('button', { name: /月15日/ })
      .last()
      .click();
    await app.button('确定').click();
  },
};

async function open(app: App, way: string[]) {
  for (const name of way) await app.tap(app.text(name).last());
}

/** Opens a page from the home page, and returns its figures for each period. */
async function eachPeriod(app: App, way: string[], path: string, read: () => Promise<number[]>) {
  // Starts waiting before it acts, since a quick response could otherwise arrive unnoticed.
  const answerTo = async (act: () => Promise<void>) => {
    const answered = app.page.waitForResponse((response) => response.url().endsWith(path));
    await act();
    await answered;
  };
  const ask = async (choose: (app: App) => Promise<void>) => {
    await answerTo(() => choose(app));
    // The response is there, but the page may still be showing the old figures. Read only when
    // nothing is marked busy.
    await expect(app.page.locator('[aria-busy="true"]')).toHaveCount(0);
    return read();
  };
  // Opening the page already loads figures. Unless that response is awaited here, the wait for
  // today's could take it for its own.
  await answerTo(() => open(app, way));
  // The three readings run one after the other, because they switch the same page.
  const figures = {
    today: await ask(periods.today),
    month: await ask(periods.month),
    earlier: await ask(periods.earlier),
  };
  await goHome(app);
  return figures;
}

/** The numbers of reports, viewings and subscriptions, and the sum of sales in units of 10,000 yuan. */
const boardFigures = (app: App) => readBoard(app, ['报备', '带看', '认购', '总GMV']);

/** Returns two numbers of reports: the total of all stores, and the one in this store's table row. */
async function storeFigures(app: App, store: string) {
  const total = Number(await app.page.getByLabel(/^新增报备（次） \d/).textContent());
  await app.text('点击查看详细数据>>').click();
  const row = app.page.getByRole('row').filter({ hasText: store });
  // nth counts from 0, so this is the eighth cell of the row.
  const own = Number(await row.getByRole('cell').nth(7).textContent());
  await app.button('关闭').click();
  return [total, own];
}

const LEDGER = '/report/newHouseParameterReport/v3';

/** The number of deals in the ledger. */
async function ledgerFigures({ backend, requestsTo }: App) {
  const ask = callsOn(backend.records)('manager');
  // Repeats the page's latest request as the manager and reads its total, so deals that the page
  // hasn't loaded yet are counted too.
  return [ask<{ totalRecords: number }>(`POST ${LEDGER}`, requestsTo(LEDGER).at(-1)).totalRecords];
}

async function chooseCity(app: App, from: string, to: string) {
  await app.button(`城市：${from}`).click();
  await app.button(to).click();
  await expect(app.button(`城市：${to}`)).toBeVisible();
}

async function allFigures(app: App, store: string) {
  const board = () => eachPeriod(app, ['数据看板'], '/dataBoard/indicators', () => boardFigures(app));
  const figures = {
    board: await board(),
    stores: await eachPeriod(app, ['数据中心', '渠道门店数据'], '/report/getChannelStoreDetail', () =>
      storeFigures(app, store),
    ),
    ledger: await eachPeriod(app, ['数据中心', '新房台账'], LEDGER, () => ledgerFigures(app)),
  };
  await chooseCity(app, '苏州市', '无锡市');
  const elsewhere = await board();
  // Back to the first city, so that the second reading starts where the first one did.
  await chooseCity(app, '无锡市', '苏州市');
  return { ...figures, elsewhere };
}

test('a home that is reported, viewed and sold counts exactly once in every figure of its days and region', async ({
  app,
  backend: { records },
}) => {
  test.setTimeout(180_000);
  const store = records.accounts.find(({ login }) => login === 'agent')?.storeId;
  const name = records.stores.find(({ id }) => id === store)?.name ?? '';
  // Done before the first reading and before the sale. Both readings thus share the same small
  // sums, while the new home keeps its full price.
  keepSumsSmall(records);
  await app.open('manager');
  const before = await allFigures(app, name);
  const { number } = sell(records);

  // Adds the expected rise to today and this month only. Sums are compared to within 0.005,
  // because they are rounded decimals.
  const raised = ({ today, month, earlier }: typeof before.board, by: number[]) => {
    const raise = (figures: number[]) =>
      figures.map((figure, index) => expect.closeTo(figure + (by[index] ?? 0), 2));
    return { today: raise(today), month: raise(month), earlier };
  };
  // One report, one viewing, one subscription, and 2,100,000 / 10,000 = 210 for the sum. A home
  // counted twice would give 2 or 420. The other city must not change at all.
  expect(await allFigures(app, name)).toEqual({
    board: raised(before.board, [1, 1, 1, MONEY / 10_000]),
    stores: raised(before.stores, [1, 1]),
    ledger: raised(before.ledger, [1]),
    elsewhere: before.elsewhere,
  });
  await open(app, ['数据中心', '新房台账']);
  await expect(app.text(number)).toBeVisible();
  await expect(app.text('成销审核通过').first()).toBeVisible();
});
