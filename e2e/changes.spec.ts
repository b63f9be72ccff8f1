/*
 * Drives the pages for changes of sales and of statements in a browser, against a test backend
 * whose records the tests read and edit directly. A test signs in through `app`, works the page as
 * a user would, then checks what is shown and often what `requestsTo` has recorded. The first test
 * takes one change through entry, rejection, correction and three audits; the later ones take
 * single hazards, such as a late response, an edit by a colleague or a sale refused on submission.
 * Records are live objects, so a value needed for comparison has to be read before the step that
 * changes it.
 */
import { callsOn } from '../backend/testBackend.ts';
import { type App, expect, test } from './app.ts';
import { tapUntilVisible } from './people.ts';

const openFromTab = (app: App, name: string, title: string) =>
  tapUntilVisible(app.button(name), app.heading(title));

/** Expects a change's card to show these audit steps. */
const expectSteps = (app: App, number: string, steps: string) =>
  expect(
    app.page
      .locator('[tabindex="-1"]')
      .filter({ has: app.text(number) })
      .last(),
  ).toContainText(steps);

/** Opens a change as its next auditor, from the home page. */
async function openAudit(app: App, account: string, number: string, steps: string) {
  // The account is switched first, because the card is read as that auditor sees it. Checking the
  // steps before opening the card shows that the previous audit has arrived: `运营待审核总监财务` is 运营
  // with 待审核, followed by 总监 and 财务 without a result yet.
  await app.changeUser(account);
  await app.tap(app.text('变更审核').first());
  await expectSteps(app, number, steps);
  await app.text(number).click();
  await expect(app.heading('佣金追加详情')).toBeVisible();
}

/**
 * Fills one amount in the open dialog but doesn't confirm it, so callers can look at the
 * difference first and press 确定 themselves. The exact label keeps longer labels with the same
 * words from matching.
 */
async function enter(app: App, amount: string, value: string) {
  await app.page.getByRole('dialog').getByLabel(amount, { exact: true }).fill(value);
}

test('additions to two sales are entered, rejected, corrected and audited to the end', async ({
  app,
  page,
}) => {
  // A rejection and a second round of audits take many page loads and account switches, hence two
  // minutes for this test.
  test.setTimeout(120_000);
  await app.open('operator');
  await app.goTo('SellingChangeTabList');
  await app.button('新增佣金追加').click();
  await app.button('下一步').click();
  await app.expectToast('请先选中成销单');
  await page.getByRole('checkbox').nth(0).click();
  await page.getByRole('checkbox').nth(1).click();
  await app.text('已选择2个成销单').click();
  await expect(app.heading('成销信息')).toHaveCount(2);

  // The ids come from the request the form sent, not from the checkboxes, so `first` and `second`
  // are the sales the form really asked for, in that order. A sale that isn't found stops the test
  // here instead of failing later on an undefined value.
  const [sales] = app.requestsTo('/selling/change/selectedList') as unknown as string[][];
  const [first, second] = (sales ?? []).map((id) => app.backend.records.sales.find((sale) => sale.id === id));
  if (!first || !second) throw new Error('two sales were picked');
  // Kept as a plain number now, since the last audit writes the new commission into this same
  // record. The later commissions are counted from it: +0.1 when entered, +0.3 when corrected.
  const before = first.subscription.commission;

  await app.button('修改金额').first().click();
  await enter(app, '成交佣金', '1');
  await page.getByRole('dialog').getByText('确定').click();
  await app.expectToast('追加时修改后金额不得小于原金额');
  await enter(app, '成交佣金', String(before + 0.1));
  await expect(app.text('+¥0.10')).toBeVisible();
  await page.getByRole('dialog').getByText('确定').click();
  // The second sale is still unchanged here. One edited sale isn't enough, so the form refuses
  // until the last 修改金额 button has been used too.
  await app.button('提交审核').click();
  await app.expectToast('新增时每个成销中成交佣金、公司收入和成交奖请至少修改一项');
  await app.button('修改金额').last().click();
  await enter(app, '成交奖', '99999');
  await page.getByRole('dialog').getByText('确定').click();
  // While offline, the request can't reach the backend. The form has to keep the amounts, as the
  // next submission goes through without typing them again.
  await page.context().setOffline(true);
  await app.button('提交审核').click();
  await app.expectToast('新增失败');
  await page.context().setOffline(false);
  // The delay keeps the request open for 500 ms, so the second click of the double click comes
  // while it is pending. One recorded request then shows that this click sent nothing. The offline
  // attempt isn't in that count.
  app.backend.intercept('/selling/change/add', { delay: 500 });
  await app.button('提交审核').dblclick({ force: true });
  await app.expectToast('新增成功');
  expect(app.requestsTo('/selling/change/add')).toHaveLength(1);
  await expect(app.button('新增佣金追加')).toBeVisible();

  const { number } = first.subscription;
  await openAudit(app, 'operator', number, '运营待审核总监财务');
  await app.button('审核通过').click();
  await expect(app.text('是否确认通过该变更')).toBeVisible();
  await app.confirm();
  await app.expectToast('通过成功');
  await expectSteps(app, number, '运营通过总监待审核财务');
  // An audit out of turn is refused.
  await app.text(number).click();
  // The operator's own step is done, yet the button is still offered; the refusal comes after
  // confirming and names 总监 as the one whose turn it is.
  await app.button('审核通过').click();
  await app.confirm();
  await app.expectToast('该变更待总监审核');
  await openAudit(app, 'director', number, '运营通过总监待审核财务');
  await app.button('审核驳回').click();
  await app.confirm();
  await app.expectToast('驳回成功');

  await app.changeUser('operator');
  await app.goTo('SellingChangeTabList');
  await expect(page.getByRole('img', { name: '驳回' }).first()).toBeVisible();
  await app.text(number).click();
  await expect(app.text('驳回')).toBeVisible();
  await app.button('修改金额').click();
  // Counted from the old commission again, not from the rejected one: with 100 before, the
  // rejected value was 100.1 and this one is 100.3, not 100.4.
  await enter(app, '成交佣金', String(before + 0.3));
  await page.getByRole('dialog').getByText('确定').click();
  await app.button('重新提交').click();
  await app.expectToast('编辑成功');
  await expect(app.button('无效')).toBeVisible();

  // Resubmitting starts the audits over, so 运营 has to pass again although it did so before the
  // rejection. The accounts must come in the order of the steps, and each opening checks that the
  // pass before it has moved the change on.
  for (const [account, steps] of [
    ['operator', '运营待审核总监财务'],
    ['director', '运营通过总监待审核财务'],
    ['finance', '运营通过总监通过财务待审核'],
  ] as const) {
    await openAudit(app, account, number, steps);
    await app.button('审核通过').click();
    await app.confirm();
    await app.expectToast('通过成功');
  }
  await expectSteps(app, number, '运营通过总监通过财务通过');
  await app.text(number).click();
  // One 通过 for each of the three auditors. The filter leaves out hidden copies of the word
  // elsewhere in the document.
  await expect(app.text('通过').filter({ visible: true })).toHaveCount(3);
  await expect(app.button('审核通过')).toBeHidden();

  // Adding 0.3 in binary floating point can leave a tail: 1.1 + 0.3 gives 1.4000000000000001.
  // Rounding to cents makes it 1.4, which `toBe` can compare exactly.
  const after = Math.round((before + 0.3) * 100) / 100;
  expect(first.subscription.commission).toBe(after);
  await app.changeUser('operator');
  await app.goTo('CreateStateMent');
  await page.getByPlaceholder(/^请输入楼盘名称/).fill(first.subscription.takeLook.report.number);
  await page.keyboard.press('Enter');
  // The page writes amounts with grouped thousands and two decimals, so 12000.3 is looked for as
  // ¥12,000.30.
  await expect(app.text(`¥${after.toLocaleString('en-US', { minimumFractionDigits: 2 })}`)).toBeVisible();
});

test('a home given back sends no amounts, and a change under audit can be withdrawn', async ({
  app,
  page,
}) => {
  await app.open('operator');
  await app.goTo('SellingChangeTabList');
  await page.getByRole('tab', { name: '认购退单' }).click();
  await openFromTab(app, '新增认购退单', '新增认购退单');
  await page.getByRole('checkbox').first().click();
  await app.button('下一步').click();
  await expect(app.button('提交审核')).toBeVisible();
  // Nothing can be typed for this type of change, so the zeros checked in the request below come
  // from the form itself.
  await expect(app.button('修改金额')).toBeHidden();
  await app.button('提交审核').click();
  await app.expectToast('新增成功');
  const [
    {
      commissionChangeDTOS: [item],
    },
  ] = app.requestsTo('/selling/change/add') as [{ commissionChangeDTOS: [{ subscribeNum: string }] }];
  expect(item).toMatchObject({ type: 3, payment: 0, commission: 0, companyIncome: 0, dealPrize: 0 });

  await app.tap(app.text(item.subscribeNum));
  // The form loads the sales when it opens and when it is submitted. The change's page must not load them.
  expect(app.requestsTo('/selling/change/selectedList')).toHaveLength(2);
  await app.button('无效').click();
  await app.confirm();
  await app.expectToast('无效成功');
  // The word 无效 is first the button and afterwards the state, so the text has to be there while
  // the button is gone.
  await expect(app.text('无效')).toBeVisible();
  await expect(app.button('无效')).toBeHidden();
});

test('a late response to an edit does not affect the change opened meanwhile', async ({ app, page }) => {
  // The ids end in a status, so `open(4)` gives a change that can be submitted again and `open(6)`
  // one with three passes.
  const open = (status: number) =>
    app.goTo('SellingChangeDetail', {
      id: `selling-change-1-${status}`,
      tabIndex: 0,
      tabText: '佣金追加',
    });
  await app.open('operator');
  await open(4);
  // Set before the button is pressed, so the response to the edit stays out until the other change
  // is open. A page that applied it to whatever is open would show 无效, the button a resubmitted
  // change has, in place of the three passes.
  const answer = app.backend.intercept('/selling/change/edit', { isHeld: true });
  await app.button('重新提交').click();
  await page.evaluate(() => zvhm.NavigationService.goBack());
  await expect(app.heading('佣金追加详情')).toBeHidden();
  await open(6);
  await app.releaseResponse(answer);
  await app.expectToast('编辑成功');
  await expect(app.text('通过').filter({ visible: true })).toHaveCount(3);
  await expect(app.button('无效')).toBeHidden();
});

test('a change that is submitted again and rejected again can be corrected once more', async ({ app }) => {
  const change = app.backend.records.sellingChanges.find(({ type, status }) => type === 1 && status === 4);
  if (!change) throw new Error('nothing was rejected');
  await app.open('operator');
  await app.goTo('SellingChangeDetail', { id: change.id, tabText: '佣金追加' });
  await app.button('重新提交').click();
  await app.expectToast('编辑成功');
  await expect(app.button('无效')).toBeVisible();
  // Lets the loads that follow the edit finish. Otherwise one of them could pick up the status set
  // next, and the test would no longer show that coming back to the app reloads the change.
  await app.settle();
  change.status = 4;
  await app.comeBack();
  await expect(app.button('重新提交')).toBeVisible();
  await expect(app.text('驳回')).toBeVisible();
});

test('amounts that are being entered overwrite nothing that a colleague has changed meanwhile', async ({
  app,
}) => {
  const change = app.backend.records.sellingChanges.find(({ type, status }) => type === 1 && status === 1);
  if (!change) throw new Error('nothing to audit');
  await app.open('operator');
  await app.goTo('SellingChangeDetail', { id: change.id, isCheck: true, tabText: '佣金追加' });
  await app.button('修改金额').click();
  const prize = app.page.getByRole('dialog').getByLabel('成交奖', { exact: true });
  await prize.fill('99999');
  // The user comes back after looking up the amount in another app.
  const comeBack = async () => {
    // The wait for the response has to be set up together with the return to the app. Awaiting the
    // return first could miss a quick response.
    await Promise.all([app.page.waitForResponse(/selling\/change\/detail/), app.comeBack()]);
    await app.settle();
  };
  // Nothing has changed in the backend at this return, so the reload must leave the typed prize
  // alone.
  await comeBack();
  await expect(prize).toHaveValue('99999');
  // The colleague's commission is 9,000 above the old one, and that difference is what the page
  // must show. The dialog has to close with its typed prize, which was entered against amounts
  // that are now out of date.
  change.after = { ...change.after, commission: change.before.commission + 9000 };
  await comeBack();
  await expect(prize).toHaveCount(0);
  await expect(app.text('¥9,000.00')).toBeVisible();
});

test('long amounts are shown to their last digit', async ({ app }) => {
  const [change] = app.backend.records.reconciliationChanges;
  const [line] = change?.statements[0]?.lines ?? [];
  if (!change || !line) throw new Error('a change of a statement is needed');
  line.commission = 1234567890.12;
  await app.open('finance');
  await app.goTo('ReconciliationChangeDetail', { id: change.id });
  // Width of the content that doesn't fit its box: 140 px of text in a 120 px box gives 20, a full
  // fit gives 0. It runs in the browser, so it can't use variables of the test.
  const cut = (element: HTMLElement) => element.scrollWidth - element.clientWidth;
  expect(await app.text('¥1,234,567,890.12').first().evaluate(cut)).toBe(0);
});

test('a change of statements shows only what it has', async ({ app, backend }) => {
  await app.open('finance');
  // An entry with a phone number and nothing else: the call must still be offered, with the number
  // in place of a name.
  backend.intercept('/settlement/change/getDetail', { data: [{ submitCellPhone: '13800000001' }] });
  await app.goTo('ReconciliationChangeDetail', { id: 'nameless' });
  await app.button('拨打提交人').click();
  await expect(app.text('是否拨打:13800000001')).toBeVisible();
  await app.text('取消').click();
  await app.back();
  // With no entry at all, the submitter reads 暂无数据 and the label of the estate's name is left out,
  // not shown with an empty value.
  backend.intercept('/settlement/change/getDetail', { data: [] });
  await app.goTo('ReconciliationChangeDetail', { id: 'empty' });
  await expect(app.entry('提交人')).toContainText('暂无数据');
  await expect(app.text('楼盘名称：')).toHaveCount(0);
});

test('sales stay selected while others are searched for', async ({ app, page }) => {
  await app.open('operator');
  await app.goTo('SellingChangeSelectList', { tabIndex: 1, tabText: '佣金扣减' });
  await page.getByRole('checkbox').first().click();
  const name = (await page.getByRole('checkbox').first().getAttribute('aria-label')) ?? '';
  const search = page.getByPlaceholder('请输入楼盘名称、地址、客源姓名、经纪人姓名、报备单号');
  // Typing alone leaves the list as it is; Enter starts the search. The row then goes while the
  // count stays at 1, so the selection can't depend on the rows shown.
  await search.fill('没有这个楼盘');
  await expect(app.text(name).first()).toBeVisible();
  await search.press('Enter');
  await expect(app.text(name)).toBeHidden();
  await expect(app.text('已选择1个成销单')).toBeVisible();
  // Emptying the field brings the rows back without Enter, and the box must still be checked.
  await search.fill('');
  await expect(page.getByRole('checkbox').first()).toBeChecked();
  await page.getByRole('checkbox').first().click();
  await expect(app.text('已选择0个成销单')).toBeVisible();
});

test('if a refusal leaves none of the selected sales, the page goes back', async ({ app, page, backend }) => {
  await app.open('operator');
  await app.goTo('SellingChangeSelectList', { tabIndex: 2, tabText: '认购退单' });
  await page.getByRole('checkbox').first().click();
  await app.button('下一步').click();
  await expect(app.text('成销信息')).toBeVisible();
  // Changed after the form has loaded, so the form still offers a sale that the backend now
  // refuses.
  for (const sale of backend.records.sales) sale.status = 'withdrawing';
  await app.button('提交审核').click();
  await expect(app.toast()).toHaveText(/退单中\s.+已被处理，不再选中$/);
  await expect(app.text('已选择0个成销单')).toBeVisible();
});

test('if a refusal leaves one of two sales, its change can be submitted as typed', async ({
  app,
  page,
  backend,
}) => {
  const { sales, sellingChanges } = backend.records;
  await app.open('operator');
  await app.goTo('SellingChangeTabList');
  await app.goTo('SellingChangeSelectList', { tabIndex: 0, tabText: '佣金追加' });
  const boxes = page.getByRole('checkbox');
  await boxes.first().click();
  await boxes.nth(1).click();
  await app.button('下一步').click();
  await expect(app.button('修改金额')).toHaveCount(2);
  // The order of these ids has to match that of the 修改金额 buttons, because the loop below pairs
  // them by index.
  const [ids = []] = app.requestsTo('/selling/change/selectedList') as unknown as string[][];
  const [settled, left] = ids.map((id) => sales.find((sale) => sale.id === id));
  if (!settled || !left) throw new Error('no sales');
  // A backend may also return sales that can't be changed any more.
  backend.intercept('/selling/change/selectedList', {
    times: Number.POSITIVE_INFINITY,
    // Catches requests for both sales and lets a request for one id through to the backend. The
    // answer is worked out here, before one sale is withdrawn, so it goes on listing both.
    when: (asked: string[]) => asked.length === 2,
    data: callsOn(backend.records)('operator')('POST /selling/change/selectedList', ids),
  });
  for (const [index, sale] of [settled, left].entries()) {
    await app.button('修改金额').nth(index).click();
    await enter(app, '成交佣金', String(sale.subscription.commission + 100));
    await page.getByRole('dialog').getByText('确定').click();
  }
  // Withdrawn after both amounts were typed. The other sale is submitted without typing again, so
  // with 500 before, its stored commission must be 600. The newest change is expected first in the
  // records.
  settled.status = 'withdrawing';
  await app.button('提交审核').click();
  await app.expectToast(/已被处理，不再选中$/);
  await expect(app.button('修改金额')).toHaveCount(1);
  await app.button('提交审核').click();
  await expect(app.toast()).toHaveText('新增成功');
  expect(sellingChanges[0]).toMatchObject({
    sale: { id: left.id },
    after: { commission: left.subscription.commission + 100 },
  });
});

test('changes of statements are filtered and read, with every rejection', async ({ app, page }) => {
  await app.open('finance');
  await app.goTo('ReconciliationChangeTabList');
  const path = '/settlement/change/getList';
  // Opening the page sends two requests. Waiting for them makes index 2 the filtered one.
  await expect.poll(() => app.requestsTo(path)).toHaveLength(2);
  await page.getByRole('tab', { name: '所有变更' }).click();
  await app.text('筛选').click();
  await page.getByRole('radio', { name: '驳回' }).click();
  await app.text('确定').click();
  await expect.poll(() => app.requestsTo(path)).toHaveLength(3);
  expect(app.requestsTo(path)[2]).toMatchObject({ isMyChange: false, changeStatus: 3 });
  const all = page.getByRole('tabpanel', { name: '所有变更' });
  await expect(all.getByText('驳回原因').first()).toBeVisible();
  await expect(all.getByText('审核通过', { exact: true })).toHaveCount(0);

  const change = app.backend.records.reconciliationChanges.find(({ statements }) => statements.length > 1);
  if (!change) throw new Error('a change of several statements is needed');
  // Fails the first load of the detail; the tap on 加载失败 asks again and gets the real record.
  app.backend.intercept('/settlement/change/getDetail', { status: 500 });
  await app.tap(all.getByText(change.statements[0]?.statement.number ?? ''));
  await app.text(/加载失败/).click();
  for (const { statement } of change.statements)
    await expect(app.text(statement.number).last()).toBeAttached();
  await page.getByLabel('变更凭证2').click();
  await expect(app.text('2/2')).toBeVisible();
  await page.getByRole('dialog').click();
  await app.tap(app.button('历史驳回'));
  await expect(app.heading('历史驳回原因')).toBeVisible();
  // Goes through the whole history, so a page that shows just one of several rejections fails.
  for (const { text } of change.rejections) await expect(app.text(text).last()).toBeVisible();
});
