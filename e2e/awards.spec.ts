/*
 * Drives applications for a project award through the browser, and checks what the pages show
 * against the backend's records and its list of calls. The first two tests pass applications from
 * the agent to the operator and on to finance, once singly with a rejection and once as a batch.
 * Several later ones pick a record that already has status 10 or 20 and edit it directly before or
 * while a page shows it. Pages and tests work on the same `records`, so such an edit reaches a
 * page with its next request.
 */
import { notify } from '../backend/records/messages.ts';
import type { Backend } from '../backend/server.ts';
import { expect, test } from './app.ts';
import { cardOf, openLooks, openReports } from './awardSteps.ts';
import { choosePictures, picture } from './formSteps.ts';
import { person, tapUntilVisible } from './people.ts';

/**
 * The bodies come in the order in which the calls were recorded, so the length tells how many
 * requests a step took and `at(-1)` gives the latest one.
 */
const sent = ({ calls }: Backend, path: string) =>
  calls.filter((call) => call.path.endsWith(`/projectAward/${path}`)).map(({ body }) => body);

const agentOf = ({ records }: Backend) => records.accounts.find(({ login }) => login === 'agent');

/**
 * The entry is keyed by the agent's user ID, so binding again replaces the account instead of
 * adding a second one. The tests call this while pages are open, to change what the next attempt
 * finds.
 */
const bindPayAccount = (backend: Backend) =>
  backend.records.payAccounts.set(agentOf(backend)?.userId ?? '', {
    id: 'pay-agent',
    accountName: '陈**',
    accountId: '2088',
    accountType: 1,
  });

test('an award is applied for, confirmed, rejected, corrected and passed, each step by the one whose turn it is', async ({
  browser,
  backend,
}) => {
  // Three people take turns on pages of their own within this one test, hence the two minutes.
  test.setTimeout(120_000);
  const [report] = openReports(backend);
  const agent = await person(browser, backend, 'agent', '项目奖申请');

  // The first attempt is made without a payment account on purpose: it must be refused and lead to
  // the account page. The account is bound while that page is open, and the agent then goes back
  // and applies again.
  await cardOf(agent, report).getByText('申请', { exact: true }).click();
  await agent.confirm();
  await expect(agent.text('您还未绑定支付宝账户，请完善后再申请')).toBeVisible();
  await agent.text('去完善').click();
  await expect(agent.heading('帐号管理')).toBeVisible();
  bindPayAccount(backend);
  await agent.page.goBack();
  await tapUntilVisible(cardOf(agent, report), agent.heading('项目奖详情'));
  await agent.button('申请').last().click();
  await agent.confirm();
  await agent.expectToast('申请成功');
  await expect(agent.heading('项目奖详情')).toBeHidden();
  // The search is limited to this tab's panel because the report doesn't vanish: it moves to the
  // other list, where the next lines look for it.
  await expect(agent.page.getByRole('tabpanel', { name: '可申请列表' }).getByText(report)).toHaveCount(0);
  await agent.page.getByRole('tab', { name: '已申请列表' }).click();
  await expect(cardOf(agent, report)).toContainText('待确认');

  const site = await person(browser, backend, 'operator', '首页');
  await site.tab('消息').click();
  await site.text('客源消息').click();
  await site.text('项目奖待确认').first().click();
  await site.page.getByRole('link').click();
  await tapUntilVisible(cardOf(site, report), site.heading('项目奖详情'));
  await site.button('查看').click();
  // The number is read from the records, so the page has to show the phone of this report's own
  // customer.
  const [phone = ''] = agentCustomerPhones(backend, report);
  await expect(site.text(phone)).toBeVisible();
  await site.button('确认提交').click();
  await site.expectToast('提交成功');
  await expect(cardOf(site, report)).toContainText('已确认');

  const finance = await person(browser, backend, 'finance', '项目奖审核');
  await tapUntilVisible(cardOf(finance, report), finance.heading('项目奖详情'));
  // A rejection without a reason is refused, so 驳回 is clicked again before the reason is filled
  // in.
  await finance.button('驳回').click();
  await finance.text('确认').click();
  await finance.expectToast('请填写驳回原因');
  await finance.button('驳回').click();
  await finance.page.getByPlaceholder('限50字').fill('带看单不清晰');
  await finance.text('确认').click();
  await finance.expectToast('驳回成功');
  await expect(cardOf(finance, report)).toContainText('审核驳回');

  // `find` takes the first message that belongs to the agent, so this holds as long as a new
  // message stands before the agent's older ones.
  const news = backend.records.messages.find(({ account }) => account.login === 'agent');
  expect(news?.content).toContain('被驳回，原因：带看单不清晰');

  await tapUntilVisible(cardOf(site, report), site.heading('项目奖详情'));
  await expect(site.text('带看单不清晰')).toBeVisible();
  await site.button('重新提交').click();
  await site.expectToast('提交成功');
  // One call comes from the first confirmation and one from 重新提交, which uses the same endpoint.
  expect(sent(backend, 'confirmApplication')).toHaveLength(2);

  await tapUntilVisible(cardOf(finance, report), finance.heading('项目奖详情'));
  await finance.button('通过').click();
  await finance.confirm();
  await finance.expectToast('通过成功');
  await expect(cardOf(finance, report)).toContainText('待打款');
});

/**
 * The test above may use this constant although it is declared later, because the bodies of tests
 * run after the whole module has been evaluated.
 */
const agentCustomerPhones = ({ records }: Backend, number: string) =>
  records.reports.find((report) => report.number === number)?.customer.phones ?? [];

test('several awards at once take one request for each step', async ({ browser, backend }) => {
  test.setTimeout(120_000);
  bindPayAccount(backend);
  // Both lists are read before anyone applies. `openLooks` leaves out viewings that have an
  // application, so a call after the first step would return other viewings.
  const looks = openLooks(backend);
  const reports = openReports(backend);
  const agent = await person(browser, backend, 'agent', '项目奖申请');
  await agent.button('批量申请').click();
  for (const report of reports) await cardOf(agent, report).click();
  await agent.text('已选择3个带看').click();
  const sheet = agent.page.locator('[aria-modal="true"]');
  // Tapping the third report in the sheet deselects it, which takes the selection from 3 to 2. The
  // sheet says 已选择2带看 and the page 已选择2个带看, so the two checks can't be mistaken for each other.
  await sheet.getByText(reports[2]).click();
  await expect(agent.text('已选择2带看')).toBeVisible();
  await sheet.getByText('确定').click();
  await expect(agent.text('已选择2个带看')).toBeVisible();
  await agent.button('申请').last().click();
  await agent.expectToast('申请成功');
  // The outer list has one entry, so there was one request; its body is the list of both IDs, in
  // the order in which the cards were tapped.
  expect(sent(backend, 'applyApplication')).toEqual([looks.slice(0, 2).map(({ id }) => id)]);

  const site = await person(browser, backend, 'operator', '项目奖审核');
  await site.button('批量审批').click();
  await site.button('确认').click();
  await site.expectToast('请先选中需要确认的申请单');
  for (const report of reports.slice(0, 2)) await cardOf(site, report).click();
  await site.button('确认').click();
  await site.confirm();
  await site.expectToast('提交成功');

  const finance = await person(browser, backend, 'finance', '项目奖审核');
  await finance.button('批量审核').click();
  await expect(finance.heading('批量审核')).toBeVisible();
  for (const report of reports.slice(0, 2)) await cardOf(finance, report).click();
  await expect(finance.text('已选2个申请单')).toBeVisible();
  // Meanwhile the agent unbinds the payment account.
  backend.records.payAccounts.clear();
  await finance.button('通过').click();
  await finance.confirm();
  await finance.expectToast(`经纪人未绑定支付宝帐号：${reports[0]}、${reports[1]}`);
  // The refusal has to come before this endpoint is called. That is also why the count of 1 at the
  // end stands for the successful attempt alone.
  expect(sent(backend, 'checkApplication')).toHaveLength(0);
  await finance.settle();
  bindPayAccount(backend);
  await finance.button('通过').click();
  await finance.confirm();
  await finance.expectToast('通过成功');
  await expect(cardOf(finance, reports[0])).toContainText('待打款');
  expect(sent(backend, 'checkApplication')).toHaveLength(1);
});

test('finance passes a large batch however long its details take, and learns who can’t be paid', async ({
  app,
  backend,
}) => {
  const details = '/projectAward/getApplicationCheckDetail';
  const { awardApplications, payAccounts } = backend.records;
  // `filter` makes a list of its own, so it keeps these awards even when their status changes
  // later.
  const awards = awardApplications.filter(({ status }) => status === 20);
  payAccounts.clear();
  await app.open('finance');
  const pass = async () => {
    await app.button('通过').click();
    await app.confirm();
  };
  await app.goTo('ProjectAwardBatchList', { type: 1 });
  await expect(app.text('报备单号：').first()).toBeVisible();
  await app.button('全选').click();
  await pass();
  // The message names three reports, two followed by 、 and a last one, and then gives the total of
  // 10. The pattern therefore depends on ten selected applications whose agents have no account.
  await app.expectToast(/^经纪人未绑定支付宝帐号：(BB\d+、){2}BB\d+等10单$/);
  for (const { takeLook } of awards)
    payAccounts.set(takeLook.agent.userId, { id: '', accountName: '', accountId: '', accountType: 1 });
  // After the refusal, the page reloads the selected applications.
  await expect.poll(() => app.requestsTo(details)).toHaveLength(20);

  await app.wait(3000);
  // Passing loads the details once more. Any count above 21 means that at least two requests of
  // this new round are out, and their responses are held.
  const first = backend.intercept(details, { isHeld: true, times: Infinity });
  await pass();
  await expect.poll(() => app.requestsTo(details).length).toBeGreaterThan(21);
  await app.wait(8000);
  // The newer interception takes the requests that start from now on. Releasing `first` thus
  // answers those that have waited for eight seconds, while later ones wait until `others` is
  // released, so the loading as a whole takes over twelve seconds.
  const others = backend.intercept(details, { isHeld: true, times: Infinity });
  await app.releaseResponse(first);
  await app.wait(4000);
  await app.releaseResponse(others);
  await app.expectToast('通过成功');
});

test('approvers filter and search the applications', async ({ app }) => {
  await app.open('finance');
  await app.text('项目奖审核').first().click();
  await app.text('筛选').click();
  await app.page.getByRole('radio', { name: '新房财务待审核' }).click();
  await app.text('确定').last().click();
  await expect(app.text('待审核').first()).toBeVisible();
  await expect(app.text('待确认')).toHaveCount(0);
  // Earlier calls loaded the list without this filter, so the check looks at the last one, which
  // must carry the status in both fields.
  expect(sent(app.backend, 'getApplicationCheckList').at(-1)).toMatchObject({ status: 20, isStatus: 20 });
  await app.page.getByRole('button', { name: '搜索' }).click();
  await app.page.getByPlaceholder(/^楼盘名称、报备编号/).fill('不存在的楼盘');
  await app.page.keyboard.press('Enter');
  await expect(app.text(/没有找到/)).toBeVisible();
});

test('the last picture of an award can be deleted, too', async ({ app, page, backend }) => {
  const award = backend.records.awardApplications.find(({ status }) => status === 10);
  if (!award) throw new Error('nothing to confirm');
  // The photos are set before the page opens, so the loop below starts from two crosses and goes
  // through 1 to 0. Waiting for the count keeps the next click from hitting a cross that is about
  // to disappear.
  award.photos = ['/pictures/estates/1/0.svg', '/pictures/estates/1/1.svg'];
  await app.open('operator');
  await app.goTo('ProjectAwardDetail', { takeLookId: award.takeLook.id, tabIndex: 2, isCheck: true });
  const crosses = page.getByRole('button', { name: /^删除图片/ });
  for (const left of [1, 0]) {
    await crosses.last().click();
    await expect(crosses).toHaveCount(left);
  }
  await app.button('确认提交').click();
  await expect(app.toast()).toHaveText('提交成功');
  // The empty list must reach the record: if the app left out `photos` when none remain, the old
  // pictures could survive the confirmation.
  expect(award).toMatchObject({ status: 20, photos: [] });
});

test('a deleted picture can be added again, even at the same address', async ({ app, page, backend }) => {
  const award = backend.records.awardApplications.find(({ status }) => status === 10);
  if (!award) throw new Error('nothing to confirm');
  const path = '/pictures/estates/1/0.svg';
  award.photos = [path];
  await app.open('operator');
  await app.goTo('ProjectAwardDetail', { takeLookId: award.takeLook.id, tabIndex: 2, isCheck: true });
  const crosses = page.getByRole('button', { name: /^删除图片/ });
  await crosses.click();
  await expect(crosses).toHaveCount(0);
  // The upload answers with the address of the picture that was just deleted, so a page that
  // remembers deletions by address alone would hide the new one.
  backend.intercept('/system/static/upload/ZVHMAppImages', { data: { path, httpPath: path } });
  await choosePictures(app, 0, picture());
  await expect(crosses).toHaveCount(1);
});

test('pictures that were deleted on an old page are there again once a colleague has confirmed them', async ({
  app,
  page,
  backend,
}) => {
  const award = backend.records.awardApplications.find(({ status }) => status === 10);
  if (!award) throw new Error('nothing to confirm');
  award.photos = ['/pictures/estates/1/0.svg'];
  await app.open('operator');
  await app.goTo('ProjectAwardDetail', { takeLookId: award.takeLook.id, tabIndex: 2, isCheck: true });
  const pictures = page.getByRole('button', { name: /^查看图片/ });
  await page.getByRole('button', { name: /^删除图片/ }).click();
  // The award's one photo is gone, and the picture that remains comes from elsewhere on the page.
  await expect(pictures).toHaveCount(1);
  // Setting the status stands for the colleague's confirmation; the open page doesn't know of it
  // yet. Submitting then has to bring the page up to date, which raises the pictures from 1 to 2,
  // as the deletion was not saved.
  award.status = 20;
  await app.button('确认提交').click();
  await expect(app.button('确认提交')).toBeHidden();
  await expect(pictures).toHaveCount(2);
});

test('a message about an award leads its agent to the application', async ({ app, backend }) => {
  notify(
    backend.records,
    backend.records.accounts.filter(({ login }) => login === 'agent'),
    { about: 'customer', title: '项目奖已打款', content: '您的项目奖已打款。', list: 'projectAwards' },
  );
  await app.open('agent');
  await app.tab('消息').click();
  await app.text('客源消息').click();
  await app.text('项目奖已打款').first().click();
  await app.page.getByRole('link').click();
  // The link has to select the tab with the applications, as the award is no longer among those
  // that can be applied for.
  await expect(app.pageTab('已申请列表')).toHaveAttribute('aria-selected', 'true');
  await expect(app.visibleText('已打款').first()).toBeVisible();
});

test('the banner of an estate leads to the rules of its award', async ({ app }) => {
  await app.open('agent');
  await app.goTo('HouseDetail', { id: 'estate-1' });
  await app.text('查看详情').first().click();
  await expect(app.heading('带看奖详情')).toBeVisible();
  await expect(app.text('内渠奖金').last()).toBeVisible();
});
