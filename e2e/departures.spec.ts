/*
 * Plays through changes of staff on several phones that share one backend: an agent closes an
 * account, a store owner is replaced, a specialist is replaced and an agent changes stores. Each
 * test takes figures beforehand, makes the change through the pages and takes the figures again,
 * since past orders must stay counted where they were. Figures come both from the owner's home
 * page and from direct calls on the backend's records. Those records live in the test's own
 * process, so the tests can also read and compare them without a page.
 */
import type { Backend } from '../backend/server.ts';
import { callsOn } from '../backend/testBackend.ts';
import { type App, expect, test } from './app.ts';
import { addPictures, picture } from './formSteps.ts';
import { phoneOf, tapUntilVisible } from './people.ts';

const COMPANY = '苏州安栖房地产经纪有限公司';

const home = (app: App) => app.page.evaluate(() => zvhm.NavigationService.resetToMainTabPage());

/**
 * Returns the first match and throws if there is none, so callers get a definite entry and a test
 * with unsuitable data stops here.
 */
function find<Entry>(entries: Entry[], fits: (entry: Entry) => boolean): Entry {
  const entry = entries.find(fits);
  if (!entry) throw new Error('not there');
  return entry;
}

const accountOf = ({ records }: Backend, login: string) =>
  find(records.accounts, (account) => account.login === login);

/** Reports one of the agent's customers, and approves the report. */
function runningReport({ records }: Backend, login: string) {
  const customer = find(records.customers, ({ agent }) => agent?.login === login);
  // Takes an estate for which this customer has no report yet, so that the new report can't
  // collide with an earlier one.
  const estate = find(
    records.estates,
    ({ id, isShown, takesReports }) =>
      isShown &&
      takesReports &&
      !records.reports.some((report) => report.customer === customer && report.estate.id === id),
  );
  const by = callsOn(records);
  by(login)('POST /estateOperation/addReport', {
    newHouseIdList: [estate.id],
    customId: customer.id,
    expectArriveTime: '2027-01-01 10:00',
  });
  // The backend appends reports, so the last one is the one just made. It is the live record, not
  // a copy, and the callers use its id and number later.
  const report = records.reports.at(-1);
  if (!report) throw new Error('not reported');
  by('auditor')('POST /estateOperation/checkReport', { id: report.id, status: 1 });
  return { report, customer };
}

/** The month's figures on the owner's home page. */
async function storeFigures(app: App) {
  await home(app);
  await expect(app.text('门店作业')).toBeVisible();
  // The wait starts before the click, or a quick response could slip by unnoticed. The date test
  // picks the request that starts on the first of a month among those sent to the same address.
  const answered = app.page.waitForResponse(
    (response) =>
      response.url().includes('store/manager/kanban') &&
      response.request().postDataJSON().startDate.endsWith('-01'),
  );
  await app.page.getByRole('tab', { name: '本月' }).click();
  const { data } = await (await answered).json();
  const { reportNum, takeLookNum, subscribeNum } = data;
  // Ties the response to the screen: the figures returned are also the ones the owner can read.
  await expect(app.text('店内认购').locator('xpath=../..')).toContainText(
    `店内报备${reportNum}店内带看${takeLookNum}店内认购${subscribeNum}`,
  );
  // Converted to numbers, so that a comparison with `[0, 0, 0]` holds even if the response carries
  // strings.
  return [reportNum, takeLookNum, subscribeNum].map(Number);
}

/** The contact person that auditors see for a report. */
const reporterOf = ({ records }: Backend, reportId: string) =>
  callsOn(records)('auditor')<{ userName: string }>('GET /report/detail/v2', { reportId }).userName;

interface Rows {
  data: Record<string, string | number>[];
}

const STAGES = ['reportCount', 'takeLookCount', 'subscribeCount', 'signCount', 'sellCount'];
/**
 * The range is wide enough that the day on which the tests run makes no difference.
 */
const period = { startTime: '2000-01-01', endTime: '2100-01-01', size: 500 };

/**
 * Returns the order counts of each store, specialist and operator, and the ledger's rows. Also checks that
 * the counts of a store's agents add up to the store's.
 */
function channelFigures({ records }: Backend) {
  const ask = (login: string, path: string, more = {}) =>
    callsOn(records)(login)<Rows>(`POST /${path}`, { ...period, ...more }).data;
  // Gives one total per stage, in the order of `STAGES`. Two rows with a `reportCount` of 2 and
  // "3" begin the result with 5, because `Number` prevents joining them as text. Without rows,
  // each total is 0.
  const sums = (rows: Rows['data']) =>
    STAGES.map((stage) => rows.reduce((sum, row) => sum + Number(row[stage]), 0));
  const stores = ask('outer', 'outerCanal/data/list');
  // Wrapping the store in an array sends its single row through the same conversion as the agents'
  // rows, so the two results can be compared directly.
  for (const store of stores)
    expect(sums(ask('outer', 'outerCanal/data/user', { storeId: store.storeId }))).toEqual(sums([store]));
  const specialists = ask('outer', 'outerCanal/user/list');
  // Counts are keyed by store id or user name, so the order of those rows doesn't matter in a
  // comparison. The ledger stays a list, so there a changed order counts as a difference. In its
  // lines, a null or undefined field leaves an empty place between commas.
  return {
    stores: Object.fromEntries(stores.map((store) => [store.storeId, sums([store])])),
    specialists: Object.fromEntries(specialists.map((row) => [row.userName, sums([row])])),
    operators: Object.fromEntries(
      ask('inner', 'innerCanal/user/list').map((row) => [row.userName, sums([row])]),
    ),
    ledger: ask('manager', 'report/newHouseParameterReport/v3').map(
      ({ subscribeNo, storeName, agentName, externalChannel }) =>
        [subscribeNo, storeName, agentName, externalChannel].join(),
    ),
  };
}

test('an agent who closes the account is told what is lost, and a colleague takes over the open order', async ({
  browser,
  backend,
}) => {
  test.setTimeout(180_000);
  const leaving = accountOf(backend, '13900001001');
  const { report, customer } = runningReport(backend, leaving.login);
  const [agent, owner] = await Promise.all([
    phoneOf(browser, backend, leaving.login),
    phoneOf(browser, backend, 'shopkeeper'),
  ]);
  // Taken after the report was made and approved, so the open order is part of what must survive
  // the closing of the account.
  const before = { owner: await storeFigures(owner), channels: channelFigures(backend) };

  await agent.tab('我的').click();
  for (const name of ['设置中心', '账号注销', '下一步']) await agent.tap(agent.text(name).last());
  await expect(agent.text(/余额18.88元尚未提现/)).toBeVisible();
  await expect(agent.text(/个进行中的报备，注销后将由接手客源的人跟进/)).toBeVisible();
  await agent.tap(agent.button('下一步'));
  await agent.text('获取验证码').click();
  await agent.expectToast('发送成功，请耐心等待！');
  await agent.field('验证码').fill('123456');
  await agent.button('提交注销').click();
  await agent.text('确认').click();
  await expect(agent.toast()).toHaveText('注销成功');

  // Closing the account must take nothing out of the store's month, nor out of the counts by
  // store, specialist and operator.
  expect(await storeFigures(owner)).toEqual(before.owner);
  expect(channelFigures(backend)).toEqual(before.channels);
  await owner.goTo('CustomerPool');
  await owner.button('搜索').click();
  // The customer's phone number narrows the pool to one entry, so the button pressed next can't
  // assign somebody else.
  await owner.page.getByPlaceholder('请输入姓名、联系方式、客户编号、备注').fill(customer.phones[0] ?? '');
  await owner.page.keyboard.press('Enter');
  await expect(owner.text('总数1个')).toBeVisible();
  await owner.tap(owner.button('分配'));
  await owner.text('陈晓明').click();
  await owner.confirm();
  await owner.expectToast('分配成功');

  // The phone of the closed account now serves the colleague who received the customer.
  await agent.login('agent');
  await expect(agent.tab('消息')).toBeVisible();
  // The notice about the assignment is expected at the front of the list, unlike reports and
  // viewings, whose latest entry is at the end.
  expect(backend.records.messages[0]).toMatchObject({ account: { login: 'agent' } });
  expect(backend.records.messages[0]?.content).toContain(report.number);
  await agent.goTo('EstateOperation');
  await tapUntilVisible(
    agent.text(report.number).locator('visible=true').first(),
    agent.text('报备保护期：'),
  );
  // Assigning the customer has also moved the running report: auditors now get the colleague as
  // its contact.
  expect(reporterOf(backend, report.id)).toBe('陈晓明');
  await tapUntilVisible(agent.text('录带看').locator('visible=true').last(), agent.button(/^带看时间/));
  await agent.button(/^带看时间/).click();
  await agent.text('确定').click();
  await addPictures(agent, 0, picture());
  await agent.text('保存').last().click();
  await agent.expectToast('新增成功');
  // The viewing is attached to the report made before the departure, but is credited to the
  // colleague who recorded it.
  expect(backend.records.takeLooks.at(-1)).toMatchObject({
    report: { id: report.id },
    agent: { login: 'agent' },
  });
});

test('a replaced owner no longer sees any store, and the new one sees everything', async ({
  browser,
  backend,
}) => {
  test.setTimeout(180_000);
  const [owner, operator] = await Promise.all([
    phoneOf(browser, backend, 'shopkeeper'),
    phoneOf(browser, backend, 'operator'),
  ]);
  // These figures serve twice: the old owner must drop to zeros, and the new owner must see
  // exactly the same numbers.
  const figures = await storeFigures(owner);
  const channels = channelFigures(backend);
  await owner.tab('客源').click();
  await owner.goTo('CustomerPool');
  await expect(owner.text('总数16个')).toBeVisible();

  await operator.text('门店管理').first().click();
  await operator.tap(operator.text(COMPANY).first());
  await operator.button(/店东$/).click();
  await operator.text('云立群').click();
  await operator.confirm();
  await operator.expectToast('更新成功');

  await owner.comeBack();
  // The same list showed 16 customers before the change, so this proves that it was loaded again.
  await expect(owner.text('总数0个')).toBeVisible();
  expect(await storeFigures(owner)).toEqual([0, 0, 0]);
  await owner.tab('客源').click();
  await expect(owner.text('空空如也，暂无数据').locator('visible=true').first()).toBeVisible();
  await owner.goTo('ContactList');
  await expect(owner.text('空空如也，暂无数据').locator('visible=true').first()).toBeVisible();
  await expect(owner.text(/（\d+人）/)).toHaveCount(0);
  // Kept as a function because `toThrow` has to make the call itself. It goes past the pages, so
  // it shows that the backend refuses the old owner, whatever the app displays.
  const refused = () =>
    callsOn(backend.records)('shopkeeper')('POST /estateOperation/addReport', {
      newHouseIdList: ['estate-1'],
      customId: 'customer-1',
      expectArriveTime: '2027-01-01 10:00',
    });
  expect(refused).toThrow('您还没有绑定门店');

  await owner.page.evaluate(() => zvhm.NavigationService.resetToLoginPage());
  // The operator chose the new owner by name, so the login has to be looked up. The role is
  // compared as well, in case the name occurs in another role.
  const { login } = find(backend.records.accounts, ({ name, role }) => name === '云立群' && role === 'A1401');
  await owner.login(login);
  await expect(owner.tab('我的')).toBeVisible();
  expect(await storeFigures(owner)).toEqual(figures);
  expect(channelFigures(backend)).toEqual(channels);
  await owner.tab('消息').click();
  // The message must mention the 16 customers first and the commission slips after them, with any
  // text between.
  expect(backend.records.messages[0]?.content).toMatch(/16位客源待分配.*结佣单待确认/);
  await owner.goTo('CustomerPool');
  await expect(owner.text('总数16个')).toBeVisible();
});

test('a new specialist takes over no past sales, and an agent who moves leaves them to his store', async ({
  browser,
  backend,
}) => {
  test.setTimeout(180_000);
  const { report } = runningReport(backend, 'agent');
  const [agent, operator] = await Promise.all([
    phoneOf(browser, backend, 'agent'),
    phoneOf(browser, backend, 'operator'),
  ]);
  const before = channelFigures(backend);

  await operator.text('门店管理').first().click();
  await operator.page.getByRole('tab', { name: '门店管理' }).click();
  await operator.tap(operator.text('安栖湖西店').first());
  await operator.button('更换外渠').click();
  await operator.text('窦佩瑶').click();
  await operator.confirm('确认');
  await expect(operator.heading('外渠人员')).toBeHidden();
  // Specialists' counts are keyed by name, so this fails if even one past order moves to the new
  // specialist.
  expect(channelFigures(backend)).toEqual(before);

  await agent.goTo('EstateOperation');
  await expect(agent.text(report.number).locator('visible=true').first()).toBeVisible();
  const office = await browser.newPage();
  await office.goto(`${backend.url}/office`);
  // The office page has several forms; filtering by name makes sure that this agent is the one
  // taken out of the store.
  await office
    .locator('form')
    .filter({ hasText: '陈晓明' })
    .getByRole('button', { name: '解绑门店' })
    .click();
  await agent.comeBack();
  // The agent's phone was still logged in while the office changed the account, and it learns of
  // that on its return.
  await expect(agent.toast()).toHaveText('权限变更，请重新登录');
  await agent.login('agent');
  await agent.text('去认证').click();
  await expect(agent.heading('扫描二维码')).toBeVisible();
  await agent.goTo('StoreInformation', { scanData: { parm: { storeId: 'store-3' } } });
  await agent.page.getByPlaceholder('请输入法人姓名').fill('钱学文');
  await agent.button('认证门店').click();
  await expect(agent.toast()).toHaveText('认证成功');
  await expect(agent.tab('客源')).toBeVisible();
  // Confirms the move in the records, since the empty list below means something only once the
  // agent belongs to the other store.
  await expect.poll(() => accountOf(backend, 'agent').storeId).toBe('store-3');
  await agent.goTo('EstateOperation');
  await expect(agent.text('空空如也，暂无数据').locator('visible=true').first()).toBeVisible();
  // The agent is now in another store, yet the old sales must still count for the store where they
  // were made.
  expect(channelFigures(backend)).toEqual(before);

  const owner = await phoneOf(browser, backend, 'shopkeeper');
  await owner.goTo('EstateOperation');
  await tapUntilVisible(
    owner.text(report.number).locator('visible=true').first(),
    owner.text('报备保护期：'),
  );
  // The report stayed behind with the old store, so its contact is now somebody there and not the
  // agent who moved.
  expect(reporterOf(backend, report.id)).toBe('王建国');
  await expect(owner.text('录带看').locator('visible=true').last()).toBeVisible();
});
