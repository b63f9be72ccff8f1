/*
 * Follows a sale whose home is given back while it stands on a settlement statement, from the
 * request through the audits to what store and agent see in the end. The first test is one long
 * chain: `saleUnderSettlement` prepares the statement in the backend, and each user then needs the
 * state that the previous one left, so the steps can't change places. The second test notes a
 * return directly in the records and checks that the office refuses the payment.
 */
import { noteReturn } from '../backend/records/homeReturns.ts';
import { shopStatus } from '../backend/records/settlements.ts';
import { canBeSettled } from '../backend/settlementRules.ts';
import { callsOn } from '../backend/testBackend.ts';
import { type App, expect, test } from './app.ts';
import { tapUntilVisible } from './people.ts';

/** An order's card on the visible tab. */
const card = (app: App, number: string) =>
  app.page
    .locator('[tabindex="-1"]:not([aria-hidden=true] *)')
    .filter({ has: app.text(number) })
    .last();

/** Puts a sale of the first store on a statement that waits for its audit. */
function saleUnderSettlement({ backend: { records } }: App) {
  // Takes the first sale that the settlement rules accept and that was reported from this store.
  // If the records hold none, the test stops here with a clear error.
  const sale = records.sales.find(
    (each) => canBeSettled(records, each) && each.subscription.takeLook.report.store.id === 'store-1',
  );
  if (!sale) throw new Error('there is always one');
  const operator = callsOn(records)('operator');
  const { subscription, id: sellId } = sale;
  const { commission, companyIncome, dealPrize } = subscription;
  const line = {
    sellId,
    currentCommission: commission,
    currentCompanyCommission: companyIncome,
    currentDealPrize: dealPrize,
    totalCommission: commission + companyIncome + dealPrize,
  };
  operator('POST /settlement/addSettlement', { param: [{ list: [line] }] });
  // Reads the number of the new statement from the front of the list. The status check further
  // down looks at the same place, so no other statement may be put before it in the meantime.
  return { sale, subscription, statement: records.houseStatements[0]?.number ?? '' };
}

test('a home is given back while its sale is being settled: all involved see it and can continue', async ({
  app,
  page,
}) => {
  test.setTimeout(180_000);
  const { subscription, statement } = saleUnderSettlement(app);
  const { number, takeLook } = subscription;
  await app.open('operator');
  await app.goTo('SellingChangeTabList');
  await page.getByRole('tab', { name: '认购退单' }).click();
  await app.button('新增认购退单').click();
  await page.getByPlaceholder(/^请输入楼盘名称/).fill(takeLook.report.number);
  await page.keyboard.press('Enter');
  // Searching by the report's number must leave a single home; otherwise the click on the checkbox
  // would be ambiguous.
  await expect(page.getByRole('checkbox')).toHaveCount(1);
  await page.getByRole('checkbox').click();
  await app.button('下一步').click();
  await app.button('提交审核').click();
  await app.expectToast('新增成功');

  // Tries to approve the statement and expects the refusal given by `text`. It ends with two steps
  // back, one for the statement and one for the list, so that the caller is where it started.
  const settle = async (text: RegExp) => {
    await app.goTo('StateMent');
    await tapUntilVisible(card(app, statement), app.button('审核通过'));
    await app.button('审核通过').click();
    await app.expectToast(text);
    await app.back();
    await app.back();
  };
  // The return passes these audits in this order, each under its own account.
  for (const auditor of ['operator', 'director', 'finance']) {
    await app.changeUser(auditor);
    // Two audits are done and the last is open, so the statement is refused with 退单中, not yet with
    // 已退单.
    if (auditor === 'finance') await settle(new RegExp(`^成销单${number}退单中`));
    await app.text('变更审核').first().click();
    await page.getByRole('tab', { name: '认购退单' }).click();
    await tapUntilVisible(card(app, number), app.button('审核通过'));
    await app.button('审核通过').click();
    await app.confirm();
    await app.expectToast('通过成功');
    await app.back();
  }

  // Finance is still signed in and has just given the last approval, so the same attempt is now
  // refused with 已退单.
  await settle(new RegExp(`^成销单${number}已退单`));
  await app.goTo('StateMent');
  await tapUntilVisible(card(app, statement), app.button('驳回'));
  await app.button('驳回').click();
  await page.getByRole('textbox', { name: '驳回原因' }).fill('房源已退');
  await app.button('提交').click();
  await expect(card(app, statement)).toContainText('房源已退');

  await app.changeUser('operator');
  await app.goTo('StateMent');
  // The rejected statement is back with the operator, who can now declare it void.
  await tapUntilVisible(card(app, statement), app.button('无效对账单'));
  await app.button('无效对账单').click();
  await page.getByText('确认', { exact: true }).click();
  await expect(app.heading('楼盘对账')).toBeVisible();
  // Polled, since the page may show the list again before the backend has the new status, -1.
  await expect.poll(() => app.backend.records.houseStatements[0]?.status).toBe(-1);

  await app.goTo('EstateSubscribeDetail', {
    id: subscription.id,
    reportId: takeLook.report.id,
    takeLookId: takeLook.id,
  });
  await page.getByRole('tab', { name: '项目进度' }).click();
  // The return is added to the history, and the earlier approvals remain visible beside it.
  for (const event of ['已退单', '成销单审核通过', '草网签单审核通过', '认购单审核通过'])
    await expect(app.text(new RegExp(`^${event}\\s认购编号`))).toBeVisible();

  await app.changeUser('manager');
  await app.goTo('ParameterDetail', { subscribeId: subscription.id, type: 1 });
  // The caption and its amount share an element two levels up. For the returned home nothing is
  // left to be paid to the store.
  await expect(app.text('总计可结').locator('xpath=../..')).toContainText('¥0.00');

  // The login comes from the record, because the sale was chosen by its properties and its agent
  // isn't known beforehand.
  await app.changeUser(takeLook.report.agent.login);
  await app.text('新房报备').first().click();
  for (const name of ['草网签', '成销']) {
    await page.getByRole('tab', { name, exact: true }).click();
    // The second argument names the tab in the message if the check fails.
    await expect(card(app, number), name).toContainText('已退单');
  }
});

test('the office pays no store for a home given back, and says which', async ({ app, page }) => {
  const { records, url } = app.backend;
  // Looks for a store's statement that has come as far as finance, so that paying is the next
  // step.
  const statement = records.shopStatements.find(({ status }) => status === shopStatus.finance);
  const sale = statement?.parts[0]?.line.sale;
  if (!statement || !sale) throw new Error('one waits to be paid');
  // Written to the records without any audit, after the statement was made, so the office meets a
  // sale that has changed since.
  noteReturn(records, sale.subscription, { outcome: 'withdrawn', account: null, time: '' });
  await page.goto(`${url}/office`);
  const task = page.locator('form').filter({ hasText: statement.number });
  await expect(task).toContainText('【已退单】');
  await task.getByRole('button').click();
  await expect(page.getByRole('alert')).toContainText(`成销单${sale.subscription.number}已退单`);
  // `statement` is the backend's own record, so this shows that the refused payment left its
  // status as it was.
  expect(statement.status).toBe(shopStatus.finance);
});
