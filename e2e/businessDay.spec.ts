/*
 * Plays a whole sale with several users at once, from a new company, store and estate to the
 * commission that finance has paid, and checks that the figures of the manager rise by the amounts
 * of this sale. The users keep their pages open between turns and come back to them, so each step
 * relies on what the previous users did. The amounts at the top belong together: the statements,
 * the ledger and the data board are all checked against sums of them. A second test changes the
 * agency and the agent after a sale was invoiced, and expects the old names to stay.
 */
import type { Browser, Locator, Page } from '@playwright/test';
import { leaveStore } from '../backend/departures.ts';
import { houseStatus } from '../backend/records/settlements.ts';
import type { Backend } from '../backend/server.ts';
import { callsOn } from '../backend/testBackend.ts';
import { App, expect, test } from './app.ts';
import { addEstate, openWork } from './estateSteps.ts';
import { keepSumsSmall, readBoard } from './figureSteps.ts';
import { chooseFromAlbum, picture, row } from './formSteps.ts';
import * as orders from './orderSteps.ts';
import * as partners from './partnerSteps.ts';
import { goHome, phoneOf, tapUntilVisible } from './people.ts';
import { card, find, open, takeStep } from './settlementSteps.ts';

// Six phones and an office page are open together in the first test, so one action may take up to
// 20 seconds before it fails.
test.use({ actionTimeout: 20_000 });

const COMPANY = '苏州晴川房地产经纪有限公司';
const STORE = '晴川湖西店';
const CUSTOMER = '顾行舟';
const OWNER = '云立群';

/** In yuan. The last three add up to a multiple of 100, since the data board rounds to hundreds. */
const AMOUNTS = { 供应商打款: '60000', 成交佣金: '37800.15', 公司收入: '12600', 成交奖: '7999.85' };
/**
 * The sum of the commission, the company's income and the bonus: 37,800.15 + 12,600 + 7,999.85 =
 * 58,400. It has to change whenever one of those three amounts does.
 */
const FROM_DEVELOPER = '¥58,400.00';
/**
 * The store gets the commission and the bonus but not the company's income: 37,800.15 + 7,999.85 =
 * 45,800.
 */
const TO_STORE = '¥45,800.00';
const COMMISSION = '¥37,800.15';

/** A newcomer verifies their identity, and joins the store whose QR code they scan. */
async function joinStore(browser: Browser, backend: Backend, code: Buffer) {
  // A context of its own keeps the newcomer's stored session apart from those of the other users.
  const context = await browser.newContext();
  const app = new App(await context.newPage(), backend);
  const { page } = app;
  await app.start();
  await app.text('同意').click();
  await app.login('newcomer');
  // Both the dialog and a close button may match. `last` takes the one that comes later in the
  // document, so a button inside the dialog wins, and the dialog itself is clicked if there is
  // none.
  await page
    .getByRole('dialog')
    .or(page.getByRole('button', { name: '关闭' }))
    .last()
    .click();
  await page.getByRole('button', { name: '实名认证' }).click();
  await app.text('去认证').click();
  await page.getByPlaceholder('请输入真实姓名').fill('刘洋');
  await page.getByPlaceholder('请输入身份证号').fill('32050119950301123X');
  for (const side of ['信息面（正面）', '国徽面（反面）']) {
    await page.getByRole('button', { name: side }).click();
    await chooseFromAlbum(app, picture().buffer);
    // The form must be back before the other side is chosen, otherwise the next click could fall
    // on the album.
    await expect(page.getByRole('button', { name: side })).toBeVisible();
  }
  await page.getByRole('button', { name: '提交审核' }).click();
  await app.text('确认').click();
  await app.text('下一步门店认证').click();
  await chooseFromAlbum(app, code);
  await page.getByPlaceholder('请输入法人姓名').fill('沈知秋');
  await app.text('认证门店').click();
  await expect(app.tab('我的')).toBeVisible();
  return app;
}

/** The QR code that was printed for a store. */
async function printedCode(office: Page, { url }: Backend, store: string) {
  // The page has one image for each store, with the store's name as its alternative text. The
  // `src` is a path, so the backend's address goes in front of it.
  await office.goto(`${url}/codes`);
  const address = await office.getByAltText(store).getAttribute('src');
  return (await office.request.get(`${url}${address}`)).body();
}

/** Comes back to the page that was left open, and opens an entry of a list. */
async function takeUp(app: App, list: string, entry: string, content: Locator) {
  await app.comeBack();
  await app.pageTab(list).click();
  await tapUntilVisible(app.visibleText(entry).first(), content);
}

/** The totals of the visible page, each in a button with its caption. */
async function totals({ page }: App, captions: RegExp[]) {
  // Pages lie on top of each other and share captions, such as 报备总数. Of the visible matches, the
  // last one belongs to the page on top.
  const texts = captions.map((name) =>
    page.getByRole('button', { name }).locator('visible=true').last().textContent(),
  );
  // The first run of digits counts, so a button that reads 报备总数 12 gives 12. Without any digits
  // the result is NaN, which `readLoaded` takes as not loaded yet.
  return (await Promise.all(texts)).map((text) => Number(/\d+/.exec(text ?? '')?.[0]));
}

const CHANNEL = [/门店总数/, /报备总数/, /带看总数/, /认购总数/, /草网签总数/, /成销总数/];
/**
 * The list of stores has the same totals except the number of stores, which leaves five.
 */
const LISTED = CHANNEL.slice(1);

/**
 * Here the whole text must be a number: 12 is read as 12, but a text with a unit or a dash becomes
 * NaN.
 */
async function grown({ page }: App) {
  const counts = ['新增公司数（个）', '新增门店数（个）', '新增经纪人（位）', '新增报备（次）'].map((name) =>
    page.getByLabel(new RegExp(`^${name} `)).textContent(),
  );
  return (await Promise.all(counts)).map(Number);
}
const board = (app: App) => readBoard(app, ['报备', '带看', '认购', '总GMV', '应收总额', '留存']);

async function readLoaded(read: () => Promise<number[]>) {
  // `poll` waits but doesn't return what it read, so the figures are read once more afterwards.
  await expect.poll(async () => (await read()).every(Number.isFinite)).toBe(true);
  return read();
}

/**
 * Reads again until every figure has risen by its share; a missing entry in `by` counts as 0.
 * `closeTo` allows for the rounding of decimal fractions, as sums like 3.1 + 5.84 are rarely
 * exact.
 */
const toRise = (read: () => Promise<number[]>, before: number[], by: number[]) =>
  expect.poll(read).toEqual(before.map((figure, index) => expect.closeTo(figure + (by[index] ?? 0), 3)));

/** Opens pages with figures, one on top of the other, and returns what they show. */
async function openFigures(manager: App) {
  await manager.text('数据看板').first().click();
  await manager.text('总GMV').waitFor();
  // A figure can be finite while its page is still loading, so the busy marks must be gone before
  // the first reading.
  await expect(manager.page.locator('[aria-busy="true"]')).toHaveCount(0);
  const whole = await readLoaded(() => board(manager));
  await manager.goTo('Parameter');
  await manager
    .text(/^报备编号/)
    .first()
    .waitFor();
  await manager.goTo('ChannelStore');
  const stores = await readLoaded(() => grown(manager));
  await manager.goTo('DataCenter');
  await manager.page.getByRole('button', { name: /外渠数据/ }).click();
  const channel = await readLoaded(() => totals(manager, CHANNEL));
  await manager.page.getByRole('button', { name: /报备总数/ }).click();
  await expect(manager.heading('门店明细')).toBeVisible();
  const listed = await readLoaded(() => totals(manager, LISTED));
  // The pages stay open, with 门店明细 on top, then 外渠数据, 数据中心, 渠道门店数据, 新房台账 and the data board. The
  // test reads them again from the top down, so a page added here needs a matching `leave` at the
  // end.
  return { board: whole, stores, channel, listed };
}

test('a business day from a new store and a new estate to the paid commission', async ({
  browser,
  backend,
}) => {
  test.setTimeout(300_000);
  const office = await browser.newPage();
  const step = (task: string, name: string) => takeStep(office, backend, task, name);
  const ownerLogin = backend.records.accounts.find(
    ({ name, role }) => name === OWNER && role === 'A1401',
  )?.login;
  const [operator, auditor, manager, finance, owner] = await Promise.all([
    phoneOf(browser, backend, 'operator'),
    phoneOf(browser, backend, 'auditor'),
    phoneOf(browser, backend, 'manager'),
    phoneOf(browser, backend, 'finance'),
    phoneOf(browser, backend, ownerLogin ?? ''),
  ]);
  await operator.page.context().grantPermissions(['geolocation']);
  await operator.page.context().setGeolocation({ longitude: 120.6, latitude: 31.3 });

  // This changes the records, so it has to come before the first reading; otherwise the figures
  // before and after would not rest on the same sums.
  keepSumsSmall(backend.records);
  const before = await openFigures(manager);
  // Finance and the owner open their lists while the new statement doesn't exist. Later they just
  // come back, which proves that a list left open gets new entries.
  await finance.text('楼盘对账').first().click();
  await owner.text('店东对账').first().click();

  await operator.text('门店管理').first().click();
  await auditor.text('门店管理').first().click();
  await partners.submitCompany(operator, COMPANY);
  await auditor.comeBack();
  await partners.pass(auditor, COMPANY, '通过');
  await operator.comeBack();
  await partners.submitStore(operator, STORE);
  await auditor.pageTab('门店管理').click();
  await auditor.comeBack();
  await partners.pass(auditor, STORE, '审核通过');
  await operator.comeBack();
  await tapUntilVisible(operator.text(COMPANY).first(), operator.text(/当前店东/));
  await operator.button('绑定店东').click();
  await partners.choosePerson(operator, OWNER, '确定');
  await expect(operator.text(new RegExp(`当前店东：${OWNER}`))).toBeVisible();

  // The office can't find the code by the store's name until the store exists, so this waits for
  // the submission and approval above.
  const agent = await joinStore(browser, backend, await printedCode(office, backend, STORE));
  await owner.comeBack();

  const { entry: estate } = await addEstate(operator);
  await openWork(auditor, '楼盘管理');
  await tapUntilVisible(auditor.visibleText(estate.name).first(), auditor.heading('楼盘信息'));
  await auditor.button('通过').click();
  await auditor.expectToast('审核通过成功');

  await orders.openOrders(auditor, '报备');
  await orders.openOrders(agent, '报备');
  await agent.page.getByRole('button', { name: '新增报备' }).click();
  await agent.page.getByRole('button', { name: /^添加楼盘/ }).click();
  await agent.page.getByPlaceholder('请输入楼盘名称').fill(estate.name);
  await agent.page.keyboard.press('Enter');
  await agent.page.getByRole('checkbox', { name: estate.name }).click();
  await agent.text('保存').last().click();
  await orders.reportCustomer(agent, CUSTOMER);
  await takeUp(auditor, '报备', estate.name, auditor.text('报备人姓名：'));
  await orders.pass(auditor, '审核完成');
  await takeUp(agent, '报备', '录带看', row(agent, '带看时间'));
  await orders.recordViewing(agent);
  await takeUp(auditor, '带看', estate.name, auditor.text('带看单：'));
  await orders.pass(auditor, '审核完成');
  await takeUp(agent, '带看', '录认购', row(agent, '认购时间'));
  await orders.recordSubscription(agent);
  await takeUp(auditor, '认购', estate.name, auditor.field('供应商打款'));
  await orders.passSubscription(auditor, AMOUNTS);
  await step(CUSTOMER, '草网签');
  await step(CUSTOMER, '成销');

  await goHome(operator);
  await operator.text('楼盘对账').first().click();
  await operator.button('生成对账单').click();
  await find(operator, /^请输入楼盘名称/, estate.name);
  await operator.button('预览对账单').click();
  // The count is taken before the click, so its growth shows that the statement was stored. New
  // statements stand first in the records, which is why index 0 is the new one.
  const statements = backend.records.houseStatements.length;
  await operator.button('保存并生成对账单').click();
  await expect.poll(() => backend.records.houseStatements.length).toBeGreaterThan(statements);
  const { number } = backend.records.houseStatements[0] ?? { number: '' };
  await expect(card(operator, number)).toContainText(FROM_DEVELOPER);
  await finance.comeBack();
  await expect(card(finance, number)).toContainText(FROM_DEVELOPER);
  await open(finance, number);
  await finance.button('审核通过').click();
  await expect(card(finance, number)).toContainText('待开票');
  await step(number, '开票');
  await step(number, '入账');

  // The owner's statement has the number of the developer's statement with -1 appended, and the
  // cards, the payments and the checks below find it by that.
  const single = `${number}-1`;
  await goHome(auditor);
  await auditor.text('店东对账').first().click();
  await tapUntilVisible(card(auditor, single), auditor.button('通过'));
  // The first approval has to fail, since the company lacks its contract and its account. The
  // office adds both, and the auditor passes the statement on the same page without opening it
  // again.
  await auditor.button('通过').click();
  await auditor.confirm();
  await expect(auditor.text(/^请补齐门店合作分销合同/)).toBeVisible();
  await step(COMPANY, '补录合同');
  await step(COMPANY, '补录对公账户');
  await auditor.comeBack();
  await auditor.button('通过').click();
  await auditor.button('确定').click();
  await expect(card(auditor, single)).toContainText('待店东确认');
  await owner.comeBack();
  await expect(card(owner, single)).toContainText(TO_STORE);
  await tapUntilVisible(card(owner, single), owner.button('确认'));
  // The first 确认 doesn't accept the statement yet: it opens the company's details, and 确定 on that
  // page completes the step.
  await tapUntilVisible(owner.button('确认'), owner.heading('公司信息确认'));
  await owner.button('确定').click();
  await expect(card(owner, single)).toContainText('待店东开票');
  await step(single, '店东开票');
  await step(single, '财务确认');

  // The users return to the pages that they left open.
  for (const app of [operator, finance, owner, agent, manager]) await app.comeBack();
  for (const app of [operator, finance]) {
    await expect(card(app, number)).toContainText('已入账');
    await expect(card(app, number)).toContainText(FROM_DEVELOPER);
  }
  await expect(card(owner, single)).toContainText('财务已确认');
  await expect(card(owner, single)).toContainText(TO_STORE);
  for (const app of [owner, agent]) {
    await app.back();
    // The caption and its amount are separate elements, so the check moves up to the parent that
    // holds both.
    await expect(app.text(/认购业绩$/).locator('..')).toContainText(COMMISSION);
  }

  const leave = async (title: string) => {
    await manager.back();
    // The page must be gone before the next reading, because `totals` takes the last visible match
    // and could still find the page that is closing.
    await expect(manager.heading(title)).toBeHidden();
  };
  await toRise(() => totals(manager, LISTED), before.listed, [1, 1, 1, 1, 1]);
  await leave('门店明细');
  await toRise(() => totals(manager, CHANNEL), before.channel, [1, 1, 1, 1, 1, 1]);
  await leave('外渠数据');
  await leave('数据中心');
  await toRise(() => grown(manager), before.stores, [1, 1, 1, 1]);
  await leave('渠道门店数据');
  await tapUntilVisible(manager.text(estate.name).first(), manager.heading('台账详情'));
  // `toBeAttached` asks that the amounts are in the document, not that they can be seen.
  for (const amount of [FROM_DEVELOPER, '¥2,350,000.00', COMMISSION, '¥12,600.00', '¥7,999.85'])
    await expect(manager.text(amount).first()).toBeAttached();
  await leave('台账详情');
  await leave('新房台账');
  // The increases follow the order of the captions in `board`. Money is shown in units of 10,000
  // yuan: the price of 2,350,000 adds 235, the 58,400 from the developer 5.84 and the company's
  // income of 12,600 adds 1.26.
  await toRise(() => board(manager), before.board, [1, 1, 1, 235, 5.84, 1.26]);
});

test('settled orders stay unchanged, even if another agency or agent takes over later', async ({
  app,
  backend,
}) => {
  const { records } = backend;
  const statement = records.houseStatements.find(({ status }) => status === houseStatus.invoiced);
  const [line] = statement?.lines ?? [];
  if (!statement || !line) throw new Error('nothing was invoiced');
  // These are taken from the sale before anything changes, so the second check still compares with
  // the agency and agent of that time.
  const { id, agent, agency, subscription } = line.sale;
  await app.open('manager');
  const expectAsSold = async () => {
    await app.goTo('StateMentDetail', { settlementId: statement.id });
    await expect(app.text(agency.name).first()).toBeVisible();
    await app.goTo('EstateDraftDetail', {
      id,
      type: 1,
      isCheck: true,
      hasReportInfo: true,
      subscribeId: subscription.id,
      reportId: subscription.takeLook.report.id,
    });
    await app.page.getByRole('tab', { name: '认购信息' }).last().click();
    await expect(app.text(agent.name).first()).toBeVisible();
  };
  // The first run shows that the names are there to begin with; without it, a failure after the
  // changes could have another cause.
  await expectAsSold();

  const other = records.agencies.find(({ id: known, isValid }) => isValid && known !== agency.id);
  callsOn(records)('operator')('GET /company/cooperative/bindingCompany', {
    newHouseId: statement.estate.id,
    cooperativeCompanyId: other?.id ?? '',
  });
  // Makes sure that the estate really has a new agency, as the check below would prove nothing if
  // the binding had been refused.
  expect(statement.estate.agency).toBe(other);
  leaveStore(records, agent);
  // Going back to the main tabs closes the detail pages, so the second run has to open them anew.
  await app.page.evaluate(() => zvhm.NavigationService.resetToMainTabPage());
  await expectAsSold();
  await expect(app.text(other?.name ?? '')).toHaveCount(0);
});
