/*
 * Checks that approving, confirming or editing a statement acts on what the user has seen, and
 * that a hasty second tap does no harm. The first kind of test loads a page, changes the record in
 * the backend and expects a refusal with the new values in view. The second kind stops the page's
 * clock and holds a response back, so that a tap can be placed at a chosen moment after a page
 * change. Some tests also count requests, to show that the app itself noticed the difference
 * before it sent anything.
 */
import { houseStatus, shopStatus } from '../backend/records/settlements.ts';
import { expect, test } from './app.ts';

const OUT_OF_DATE = '数据已更新，请确认后再提交';

test('finance passes a statement only with the amounts that the page shows', async ({ app, backend }) => {
  const statement = backend.records.houseStatements.find(({ status }) => status === houseStatus.pending);
  // An absent statement gives an empty list here, so the check below deals with both values.
  const [line] = statement?.lines ?? [];
  if (!statement || !line) throw new Error('a statement that waits is needed');
  await app.open('finance');
  await app.goTo('StateMentDetail', { settlementId: statement.id, reportNo: '' });
  await expect(app.button('审核通过')).toBeVisible();
  // Changed once the button is visible, that is, after the page has loaded the old amount. The
  // page has to show 12.3 as ¥12.30 before the second tap may pass the statement.
  Object.assign(line, { commission: 12.3 });
  await app.button('审核通过').click();
  await app.expectToast(OUT_OF_DATE);
  await expect(app.text('¥12.30')).toBeVisible();
  expect(statement.status).toBe(houseStatus.pending);
  await app.tap(app.button('审核通过'));
  await expect.poll(() => statement.status).toBe(houseStatus.passed);
});

test('the director’s old page doesn’t undo what operations have corrected', async ({ app, backend }) => {
  const change = backend.records.sellingChanges.find(({ id }) => id === 'selling-change-1-2');
  if (!change) throw new Error('a change that waits for the director is needed');
  const params = { id: change.id, tabIndex: 0, tabText: '佣金追加', isCheck: true };
  await app.open('director');
  await app.goTo('SellingChangeDetail', params);
  await expect(app.button('审核通过')).toBeVisible();
  // The page shows the difference and not the new commission: with 1000 before, `corrected` is
  // 1077.7 and the page reads ¥77.70.
  const corrected = change.before.commission + 77.7;
  change.after = { ...change.after, commission: corrected };
  const pass = async () => {
    await app.tap(app.button('审核通过'));
    await app.confirm();
  };
  await pass();
  await app.expectToast(OUT_OF_DATE);
  await expect(app.text('¥77.70')).toBeVisible();
  // No request has gone out, so the page compares its data before it sends the approval.
  expect(app.requestsTo('/selling/change/check').length).toBe(0);
  await pass();
  await app.expectToast('通过成功');
  // The approval must keep the corrected commission and not write back the one that the page had
  // loaded first.
  expect(change).toMatchObject({ status: 3, after: { commission: corrected } });
});

test('what was entered for other sales stays when one of them has changed', async ({ app, backend }) => {
  await app.open('operator');
  // Takes sales without any change, whatever its status, so that no earlier one gets in the way.
  const [one, two] = backend.records.sales.filter(
    (sale) =>
      sale.status === 'passed' && !backend.records.sellingChanges.some((change) => change.sale === sale),
  );
  if (!one || !two) throw new Error('two sales are needed');
  await app.goTo('SellingChangeDetail', {
    tabIndex: 0,
    tabText: '佣金追加',
    selectedIdList: [one.id, two.id],
  });
  for (const [index, sale] of [one, two].entries()) {
    await app.button('修改金额').nth(index).click();
    // With a commission of 1000, 1005.5 is entered and the row shows ¥5.50. Both rows show the
    // same difference, which is why they are counted.
    const more = sale.subscription.commission + 5.5;
    await app.page.getByRole('dialog').getByLabel('成交佣金', { exact: true }).fill(String(more));
    await app.page.getByRole('dialog').getByText('确定').click();
  }
  await expect(app.text('¥5.50')).toHaveCount(2);
  // The second sale's commission is no longer the one that its input was based on. That input has
  // to go, while the first sale's stays.
  two.subscription.commission += 100;
  await app.button('提交审核').click();
  await app.expectToast(OUT_OF_DATE);
  await expect(app.text('¥5.50')).toHaveCount(1);
  expect(app.requestsTo('/selling/change/add').length).toBe(0);
});

test('a store owner confirms what was shown, also after checking the company’s data', async ({
  app,
  backend,
}) => {
  const statement = backend.records.shopStatements.find(
    ({ status, terms }) => status === shopStatus.store && terms.store.id === 'store-1',
  );
  const [part] = statement?.parts ?? [];
  if (!statement || !part) throw new Error('a statement that waits for its store is needed');
  await app.open('shopkeeper');
  await app.goTo('StateMent', { isShop: true });
  await app.goTo('StateMentShopDetail', { combinationId: statement.id });
  await app.button('确认').click();
  await expect(app.text('公司信息确认')).toBeVisible();
  // After a refusal the user stays on the page.
  backend.intercept('/settlement/orderCombination/updateSettlementStatusV2', {
    code: 7,
    message: '系统维护中',
  });
  await app.button('确定').click();
  await app.expectToast('系统维护中');
  await expect(app.text('公司信息确认')).toBeVisible();
  await app.wait(3000);
  // The company's data is on screen by now, but the amounts that the owner agreed to are from the
  // page before. A change to them has to be noticed even at this late step.
  part.line = { ...part.line, commission: 45.6, dealPrize: 0 };
  await app.button('确定').click();
  await app.expectToast(OUT_OF_DATE);
  await expect(app.text('¥45.60').first()).toBeVisible();
  expect(statement.status).toBe(shopStatus.store);
  // The refusal leads back to the statement, so both buttons have to be tapped again.
  await app.tap(app.button('确认'));
  await app.button('确定').click();
  await app.expectToast('确认成功');
  expect(statement.status).toBe(shopStatus.invoice);
  // The page has reloaded, but has logged the view of the customer's number only once.
  expect(app.requestsTo('/settlement/savePhoneRecord')).toHaveLength(1);
});

test('the second tap of a double tap confirms no statement on a page that has just opened', async ({
  app,
  page,
  backend,
}) => {
  const path = '/settlement/getCompanyInfoByStoreId';
  const statement = backend.records.shopStatements.find(
    ({ status, terms }) => status === shopStatus.store && terms.store.id === 'store-1',
  );
  await app.open('shopkeeper');
  await app.goTo('StateMentShopDetail', { combinationId: statement?.id });
  // A trial click waits until the button can be clicked but doesn't click it. The button has come
  // to rest by then, so the position measured next is valid.
  await app.button('确认').click({ trial: true });
  const { x, y } = (await app.button('确认').boundingBox()) ?? { x: 0, y: 0 };
  // Clicks a fixed point on the screen, as a finger would. A locator would look for its own button
  // and miss what has appeared in the same place.
  const tap = () => page.mouse.click(x + 100, y + 20);
  await app.stopClock();
  // The response waits until `answer` is called, which separates the first tap from the opening of
  // the next page.
  const answer = backend.intercept(path, { isHeld: true });
  await tap();
  await expect.poll(() => app.requestsTo(path).length).toBe(1);
  await page.clock.runFor(300);
  await answer();
  await expect(app.button('确定')).toBeVisible();
  // By the page's clock, the second tap comes 450 ms after the first: 300 before the answer and
  // 150 after the new page has opened.
  await page.clock.runFor(150);
  await tap();
  await page.clock.resume();
  await app.settle();
  // A second request would mean that the tap had reached the button again. The deliberate click
  // afterwards has to work, so the page may ignore taps for a short time but not for good.
  expect(app.requestsTo(path)).toHaveLength(1);
  await app.button('确定').click();
  await app.expectToast('确认成功');
});

test('a store owner confirms the current bank account', async ({ app, backend }) => {
  const statement = backend.records.shopStatements.find(
    ({ status, terms }) => status === shopStatus.store && terms.store.id === 'store-1',
  );
  // The invoice data is found by the identity of the store's company, so this is the same object
  // that the test corrects later.
  const company = backend.records.invoiceCompanies.find(
    (entry) => entry.company === statement?.terms.store.company,
  );
  if (!statement || !company) throw new Error('a statement that waits for its store is needed');
  await app.open('shopkeeper');
  await app.goTo('StateMentShopDetail', { combinationId: statement.id });
  await app.button('确认').click();
  await expect(app.text(company.bankAccount)).toBeVisible();
  // Meanwhile the channel staff correct the account number.
  company.bankAccount = '6228999999999999999';
  await app.button('确定').click();
  // The message names the new number, so the owner can compare it before confirming again. Until
  // then, the statement stays with the store.
  await expect(app.text('他人已改为：6228999999999999999')).toBeVisible();
  await app.confirm();
  await expect(app.text('6228999999999999999')).toBeVisible();
  expect(statement.status).toBe(shopStatus.store);
  await app.tap(app.button('确定'));
  await expect.poll(() => statement.status).toBe(shopStatus.invoice);
});

test('an impatient tap opens nothing in the list that a late response returns to', async ({
  app,
  page,
  backend,
}) => {
  const statement = backend.records.houseStatements.find(({ status }) => status === houseStatus.pending);
  await app.open('finance');
  // The list is opened first, because the detail page has to have it underneath to return to.
  await app.goTo('StateMent', { isShop: false });
  await expect(app.text('待审核').first()).toBeVisible();
  await app.goTo('StateMentDetail', { settlementId: statement?.id ?? '', reportNo: '' });
  const pass = app.button('审核通过');
  await pass.click({ trial: true });
  const { x, y } = (await pass.boundingBox()) ?? { x: 0, y: 0 };
  const tap = () => page.mouse.click(x + 60, y + 20);
  await app.stopClock();
  const path = '/settlement/examine/updateSettlementStatus';
  const answer = backend.intercept(path, { isHeld: true });
  // Starts the approval, whose answer is held for 1.5 seconds of page time. This is long enough
  // for a user to lose patience and tap again.
  await tap();
  await expect.poll(() => app.requestsTo(path).length).toBe(1);
  await page.clock.runFor(1500);
  await answer();
  // Advances the stopped clock in steps of 50 ms until the list is back, so the moment of its
  // return is known closely enough to place the next tap 200 ms later.
  await expect(async () => {
    await page.clock.runFor(50);
    expect(await app.heading('楼盘对账').isVisible()).toBe(true);
  }).toPass({ intervals: [50] });
  await page.clock.runFor(200);
  await tap();
  await page.clock.resume();
  await app.settle();
  // The tap landed where the button used to be, which is now part of the list. The heading would
  // be gone if it had opened an entry.
  await expect(app.heading('楼盘对账')).toBeVisible();
});

test('editing a statement does not undo what another user has saved in the meantime', async ({
  app,
  backend,
}) => {
  const statement = backend.records.houseStatements.find(({ status }) => status === houseStatus.rejected);
  const [line] = statement?.lines ?? [];
  if (!statement || !line) throw new Error('a rejected statement is needed');
  await app.open('operator');
  await app.goTo('StateMentDetail', { settlementId: statement.id, reportNo: '' });
  await app.button('编辑').click();
  await expect(app.button('保存并生成对账单')).toBeVisible();
  // Another user's change arrives while the form is open and still holds the old commission.
  line.commission = 12.3;
  await app.button('保存并生成对账单').click();
  await app.expectToast(OUT_OF_DATE);
  await expect(app.text('¥12.30')).toBeVisible();
  await expect(app.button('编辑')).toBeVisible();
  // The edit must be given up before anything is sent. The page goes back to its normal view, with
  // the new amount and the edit button.
  expect(app.requestsTo('/settlement/addSettlement').length).toBe(0);
});

test('a statement without an id says that it can’t be loaded', async ({ app }) => {
  await app.open('finance');
  // Without parameters there is nothing to request, and the page has to say so instead of loading
  // forever.
  await app.goTo('StateMentDetail');
  await expect(app.text(/加载失败/)).toBeVisible();
});
