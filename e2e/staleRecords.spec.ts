/*
 * Changes records behind the back of an open page and checks that the next submit is refused. Each
 * test looks up a record in `backend.records`, opens its page, alters the record in memory, then
 * taps the button and expects the `OUT_OF_DATE` toast. Several tests then submit once more,
 * because a second tap on the refreshed page has to succeed. The order matters: the page has to
 * hold the old data before the record changes, or there is no conflict to detect. Page and test
 * share the backend's records as their state, so the final checks read the status directly from
 * them.
 */
import { partnerStatus } from '../backend/records/companies.ts';
import { auditStatus } from '../backend/records/estateAudits.ts';
import { houseStatus, shopStatus } from '../backend/records/settlements.ts';
import { type App, expect, test } from './app.ts';
import { tapUntilVisible } from './people.ts';

/**
 * `toHaveText` compares the whole text when it is given a string, so this has to equal the app's
 * message to the last character.
 */
const OUT_OF_DATE = '数据已更新，请确认后再提交';

/**
 * Returns the record itself and not a copy, so that assigning to a field later changes what the
 * backend holds. It throws when nothing is pending, which makes lacking test data fail here and
 * not at a puzzling point further on.
 */
const waiting = <Order extends { status: string }>(orders: Order[]) => {
  const order = orders.find(({ status }) => status === 'pending');
  if (!order) throw new Error('nothing to audit');
  return order;
};

test('a company that has changed since it was shown cannot be passed', async ({ app, page, backend }) => {
  const company = backend.records.companies.find(({ status }) => status === partnerStatus.pending);
  if (!company) throw new Error('nothing to audit');
  await app.open('manager');

  await app.goTo('CompanyDetail', { companyId: company.id });
  // The button shows that the page has loaded the old account. Without this wait, the page could
  // load the changed number and the first tap would pass the company.
  await app.button('通过').waitFor();
  const [account] = company.accounts;
  if (account) account.account = '6228480000000000999';
  await app.button('通过').click();
  await expect(app.toast()).toHaveText(OUT_OF_DATE);
  // The toast alone doesn't prove that nothing was written, so the record is checked too.
  expect(company.status).toBe(partnerStatus.pending);
  // The new number is on another tab. Seeing it there proves that the refusal has also refreshed
  // the page, which is what makes the second tap acceptable.
  await tapUntilVisible(page.getByRole('tab', { name: '账户信息' }), app.text('6228480000000000999'));
  await app.button('通过').click();
  // The click returns before the backend has handled the request, so the status is polled.
  await expect.poll(() => company.status).toBe(partnerStatus.passed);
});

test('an estate or a contract that has changed since it was shown cannot be passed', async ({
  app,
  page,
  backend,
}) => {
  const { estates } = backend.records;
  // The release and the contract of an estate have separate audit states. Each is looked up by its
  // own status and opened with its own `type`: 2 for the release, 1 for the contract.
  const release = estates.find((estate) => estate.release.status === auditStatus.pending);
  const contract = estates.find((estate) => estate.contract.status === auditStatus.pending);
  if (!release || !contract) throw new Error('nothing to audit');
  await app.open('auditor');
  // The tab is clicked just when a name is given. `last()` takes the last match in the document,
  // as a plain locator with several matches would make Playwright's click fail.
  const shown = async (id: string, type: number, tab?: string) => {
    await app.goTo('EstateDetailRevision', { id, type });
    if (tab) await page.getByRole('tab', { name: tab }).last().click();
  };
  await shown(release.id, 2);
  await app.button('通过').last().waitFor();
  release.address = '工业园区晴川路8号';
  await app.button('通过').last().click();
  await expect(app.toast()).toHaveText(OUT_OF_DATE);
  await expect(app.text('工业园区晴川路8号').last()).toBeVisible();
  // Changes that the page doesn't show don't prevent the audit.
  Object.assign(release, { updatedAt: '2026-01-01 10:00:00', takesReports: !release.takesReports });
  // This tap comes after two more fields have changed and without another refresh in between, yet
  // it has to succeed.
  await app.button('通过').last().click();
  await expect.poll(() => release.release.status).toBe(auditStatus.passed);
  // Waits until the page has closed itself. Otherwise, it would close the next page instead.
  await expect(app.tab('首页')).toBeVisible();

  await shown(contract.id, 1, '合同信息');
  await app.button('审核通过').waitFor();
  // Drops the first file. The contract needs at least one file for this, since an empty list would
  // stay empty and the audit would go through.
  contract.contract.files = contract.contract.files.slice(1);
  await app.button('审核通过').click();
  await expect(app.toast()).toHaveText(OUT_OF_DATE);
  expect(contract.contract.status).toBe(auditStatus.pending);
});

test('an order that has changed since it was shown cannot be passed, rejected or given up', async ({
  app,
  page,
  backend,
}) => {
  const { reports, takeLooks, revisits, subscriptions } = backend.records;
  // The four records are picked up front and kept by reference, so that the check at the end of
  // the test can read the status of each after all the refusals.
  const [report, takeLook, revisit, subscription] = [
    waiting(reports),
    waiting(takeLooks),
    waiting(revisits),
    waiting(subscriptions),
  ];
  // Covers the tap, the confirmation and the refusal in one go. The caller has to change the
  // record first, otherwise the confirmed action would be carried out.
  const isRefused = async (name: string) => {
    await app.button(name).last().click();
    await app.text('确认').last().click();
    await app.expectToast(OUT_OF_DATE);
  };
  await app.open('auditor');

  await app.goTo('EstateReportDetail', { reportId: report.id });
  await app.button('通过').last().waitFor();
  report.remark = '客户改为周日到访';
  await isRefused('通过');
  // The remark was set after the page had loaded, so it can be visible only if the refusal has
  // fetched the order again.
  await expect(app.text('客户改为周日到访')).toBeVisible();

  await app.goTo('EstateTakeLookPage', { id: takeLook.id });
  await app.button('通过').last().waitFor();
  takeLook.visitedAt = '2026-12-20 09:30:00';
  await isRefused('通过');

  // Nothing in the backend is changed here. This page receives the time and the photos of the
  // visit as parameters, so a `takeLookTime` that differs from the record's `visitedAt` plays the
  // part of the old view.
  await app.goTo('EstateTakeLookAgainPage', {
    id: revisit.takeLook.id,
    takeLookAgainInfo: {
      id: revisit.id,
      status: 0,
      accessCheck: true,
      takeLookTime: '2026-12-01 10:00:00',
      fileList: revisit.photos,
    },
  });
  await isRefused('通过');

  await app.goTo('EstateSubscribeDetail', {
    id: subscription.id,
    takeLookId: subscription.takeLook.id,
    reportId: subscription.takeLook.report.id,
  });
  await app.button('驳回').last().waitFor();
  // A sale of 1,000,000 becomes 1,010,000, for example. After the refusal the text box has to hold
  // the new sum, so a value filled in from the old order must be replaced.
  subscription.money += 10_000;
  await isRefused('无效认购单');
  await expect(page.getByRole('textbox', { name: '成交GMV' })).toHaveValue(String(subscription.money));
  // Checks all four at once: a refused pass, rejection or cancellation must leave each order
  // pending.
  expect([report, takeLook, revisit, subscription].map(({ status }) => status)).toEqual(
    Array(4).fill('pending'),
  );
});

test('a step that was taken since the statement was shown cannot be undone', async ({ app, backend }) => {
  const { shopStatements, houseStatements } = backend.records;
  const toStore = shopStatements.find(({ status }) => status === shopStatus.director);
  const fromDeveloper = houseStatements.find(({ status }) => status === houseStatus.rejected);
  if (!toStore || !fromDeveloper) throw new Error('no statements');
  await app.open('auditor');
  await app.goTo('StateMentShopDetail', { combinationId: toStore.id });
  await app.button('撤回').waitFor();
  // Someone else's step is simulated: the statement moves from `director` to `store` while the
  // page still offers to undo the earlier step. The first tap must leave it at `store`. The second
  // one, made with the new state in view, takes it back to `audit`.
  toStore.status = shopStatus.store;
  await app.button('撤回').click();
  await app.expectToast(OUT_OF_DATE);
  expect(toStore.status).toBe(shopStatus.store);
  await app.button('撤回').click();
  await expect(app.toast()).toHaveText('撤回成功');
  // The success toast has been awaited, so the status can be read without polling.
  expect(toStore.status).toBe(shopStatus.audit);

  await app.changeUser('operator');
  await app.goTo('StateMentDetail', { settlementId: fromDeveloper.id });
  await app.button('无效对账单').waitFor();
  // The page shows a rejected statement that may be declared invalid. Once it is pending again,
  // the confirmed tap must not touch it.
  fromDeveloper.status = houseStatus.pending;
  await app.button('无效对账单').click();
  await app.confirm('确认');
  await expect(app.toast()).toHaveText(OUT_OF_DATE);
  expect(fromDeveloper.status).toBe(houseStatus.pending);
});

test('money is paid only to the account that the page shows', async ({ app, page, backend }) => {
  const account = backend.records.accounts.find(({ login }) => login === 'agent');
  if (!account) throw new Error('no agent');
  // The balance has to cover the withdrawal: 5000 cents are 50, and the test asks for 10. With too
  // little money, the request could fail for another reason than the changed account.
  backend.records.envelopes.push({ id: 'e', account, time: '2026-12-01 10:00:00', cents: 5000, point: 0 });
  // Both calls use the same `userId` and the same `id`, so the second replaces the first, and just
  // the name and the account number tell the two apart.
  const bind = (accountName: string, accountId: string) =>
    backend.records.payAccounts.set(account.userId, { id: 'pay', accountName, accountId, accountType: 1 });
  bind('晴川', '2088');
  await app.open('agent');
  await app.goTo('CashoutDetail');
  // The old name has to be on the page before the account is replaced, as the test is about the
  // difference between the two.
  await expect(app.text('晴川')).toBeVisible();
  await page.getByRole('textbox', { name: '提现金额' }).fill('10');
  bind('别人的账户', '2099');
  await app.button('确认提现').click();
  await expect(app.toast()).toHaveText(OUT_OF_DATE);
  await expect(app.text('别人的账户')).toBeVisible();
  // Withdrawals are matched by the identity of the account object. None may exist, not even one to
  // the old account.
  expect(backend.records.withdrawals.filter((entry) => entry.account === account)).toHaveLength(0);
});

test('an award is passed only with the pictures that its auditor has seen', async ({ app, backend }) => {
  const award = backend.records.awardApplications.find(({ status }) => status === 20);
  if (!award) throw new Error('nothing to audit');
  // The agent's pay account is set before the page opens, so that the pictures are the one thing
  // that changes between the view and the tap.
  backend.records.payAccounts.set(award.takeLook.report.agent.userId, {
    id: 'pay',
    accountName: '晴川',
    accountId: '2088',
    accountType: 1,
  });
  await app.open('finance');
  await app.goTo('ProjectAwardDetail', { takeLookId: award.takeLook.id, tabIndex: 2, isCheck: true });
  await app.button('通过').waitFor();
  // Assigns a new array in place of pushing to the old one, so whatever still holds the old list
  // keeps its contents.
  award.photos = [...award.photos, '/pictures/estates/1/0.svg'];
  // Used twice with the same steps: the first run is refused and leaves the status at 20, the
  // second one follows the refresh and takes it to 40.
  const pass = async () => {
    await tapUntilVisible(app.button('通过'), app.text('是否确认通过该项目奖申请'));
    await app.text('确定').click();
  };
  await pass();
  await expect(app.toast()).toHaveText(OUT_OF_DATE);
  expect(award.status).toBe(20);
  await pass();
  await expect.poll(() => award.status).toBe(40);
});

test('when a colleague settles one of two sales, the change of the other one is saved', async ({
  app,
  page,
  backend,
}) => {
  const { sales, sellingChanges } = backend.records;
  // A sale is free if it has passed and has no change with a status below 4. A sale with a change
  // in status 1 is left out, while one whose changes are all at 4 or above can be used.
  const isFree = (sale: (typeof sales)[number]) =>
    sale.status === 'passed' && !sellingChanges.some((change) => change.sale === sale && change.status < 4);
  const [one, two] = sales.filter(isFree);
  if (!one || !two) throw new Error('no sales');
  await app.open('operator');
  // Opens the list first and the detail page on top of it. The ids are handed over as an argument
  // because the function runs in the browser, where the test's variables don't exist.
  await page.evaluate(
    (selectedIdList) => {
      const { goPage } = zvhm.NavigationService;
      goPage({}, 'SellingChangeTabList');
      goPage({ tabIndex: 0, tabText: '佣金追加', selectedIdList }, 'SellingChangeDetail');
    },
    [one.id, two.id],
  );
  // The n-th button is taken to belong to the n-th selected id. Each commission is raised by 100,
  // so both rows hold input that could get lost.
  for (const [index, sale] of [one, two].entries()) {
    await app.button('修改金额').nth(index).click();
    const amount = String(sale.subscription.commission + 100);
    await page.getByRole('dialog').getByLabel('成交佣金', { exact: true }).fill(amount);
    await page.getByRole('dialog').getByText('确定').click();
  }
  // The first sale is no longer `passed`, so it can't be part of the change any more.
  one.status = 'withdrawing';
  await app.button('提交审核').click();
  await expect(app.toast()).toHaveText(OUT_OF_DATE);
  // One button is left: the settled sale has gone from the page, and the other can be submitted
  // without selecting it again.
  await expect(app.button('修改金额')).toHaveCount(1);
  await app.button('提交审核').click();
  await expect(app.toast()).toHaveText('新增成功');
  // The new change is expected at the front of the list and has to belong to the second sale.
  expect(sellingChanges[0]).toMatchObject({ sale: { id: two.id }, status: 1 });
});

test('a rejection waits until the user has seen what has changed, and keeps its reason', async ({
  app,
  page,
  backend,
}) => {
  const statement = backend.records.houseStatements.find(({ status }) => status === houseStatus.pending);
  const company = backend.records.companies.find(({ status }) => status === partnerStatus.pending);
  // With no statement found, `line` is undefined as well, so one check below covers both.
  const [line] = statement?.lines ?? [];
  if (!statement || !line || !company) throw new Error('nothing to audit');
  await app.open('manager');
  await app.goTo('StateMentDetail', { settlementId: statement.id });
  const reason = page.getByRole('textbox', { name: '驳回原因' });
  await tapUntilVisible(app.button('驳回'), reason);
  await reason.fill('金额不符');
  // The amount changes after the reason has been typed, so the refusal meets a form that is
  // already filled in.
  line.commission -= 100;
  await app.text('提交').click();
  await expect(app.toast()).toHaveText(OUT_OF_DATE);
  // The form has to close on a refusal, so that the user sees the new amounts. Opened again, it
  // must still hold the text.
  await expect(reason).toHaveCount(0);
  await tapUntilVisible(app.button('驳回'), reason);
  await expect(reason).toHaveValue('金额不符');
  await app.text('提交').click();
  await expect.poll(() => statement.status).toBe(houseStatus.rejected);
  await expect(reason).toHaveCount(0);

  await app.goTo('CompanyDetail', { companyId: company.id });
  const companyReason = page.getByRole('textbox', { name: '请输入驳回原因' });
  await tapUntilVisible(app.button('驳回').last(), companyReason);
  await companyReason.fill('账户不符');
  const [account] = company.accounts;
  if (account) account.account = '6228480000000000999';
  await app.button('提交').click();
  // No toast is checked for the company. The closed form is the sign of the refusal, and the wait
  // keeps the next step from finding the old field still open.
  await expect(companyReason).toHaveCount(0);
  await tapUntilVisible(app.button('驳回').last(), companyReason);
  await expect(companyReason).toHaveValue('账户不符');
});

/**
 * Maps the word used in the test's title to a function that opens the page of a pending order.
 * `change` is returned and not run at once, because the test has to load the page and type the
 * reason before the order changes.
 */
const rejections: Record<
  string,
  (app: App) => Promise<{ order: { status: string }; change: () => unknown }>
> = {
  async report(app) {
    const order = waiting(app.backend.records.reports);
    await app.goTo('EstateReportDetail', { reportId: order.id });
    // Replaces the first phone number in place and keeps any further ones.
    return { order, change: () => order.buyer.phones.splice(0, 1, '13900001234') };
  },
  async viewing(app) {
    const order = waiting(app.backend.records.takeLooks);
    await app.goTo('EstateTakeLookPage', { id: order.id });
    return { order, change: () => Object.assign(order, { visitedAt: '2026-12-20 09:30:00' }) };
  },
  async revisit(app) {
    const order = waiting(app.backend.records.revisits);
    // The page takes these values from its parameters, so they are copied from the record. Other
    // values would make the view outdated before `change` has run.
    const { id, visitedAt: takeLookTime, photos: fileList } = order;
    await app.goTo('EstateTakeLookAgainPage', {
      id: order.takeLook.id,
      takeLookAgainInfo: { id, status: 0, accessCheck: true, takeLookTime, fileList },
    });
    return { order, change: () => Object.assign(order, { visitedAt: '2026-12-20 09:30:00' }) };
  },
  async subscription(app) {
    const order = waiting(app.backend.records.subscriptions);
    const { id, takeLook } = order;
    const ids = { id, takeLookId: takeLook.id, reportId: takeLook.report.id };
    await app.goTo('EstateSubscribeDetail', ids);
    return { order, change: () => Object.assign(order, { money: order.money + 10_000 }) };
  },
};

// Registers one test per entry, so a new kind of order needs just another function in
// `rejections`.
for (const [kind, open] of Object.entries(rejections))
  test(`rejecting a ${kind} that has changed shows its present state and keeps the typed reason`, async ({
    app,
  }) => {
    await app.open('auditor');
    const { order, change } = await open(app);
    const reason = app.field('驳回原因');
    await tapUntilVisible(app.button('驳回').last(), reason);
    await reason.fill('信息不符');
    // From here on the typed reason belongs to an outdated view. The first submit must be refused,
    // and the second one sends the kept text without typing it again.
    change();
    await app.text('提交').click();
    await app.expectToast(OUT_OF_DATE);
    await expect(reason).toHaveCount(0);
    await tapUntilVisible(app.button('驳回').last(), reason);
    await expect(reason).toHaveValue('信息不符');
    await app.text('提交').click();
    await expect.poll(() => order.status).toBe('rejected');
  });

test('a statement that was picked under another search doesn’t block the others', async ({
  app,
  page,
  backend,
}) => {
  // Both statements share the store and the `way` and aren't combined yet, so that they can go
  // into one combination.
  const [one, two] = backend.records.shopStatements.filter(
    ({ status, terms, isCombination }) =>
      status === shopStatus.audit && terms.store.id === 'store-1' && terms.way === 3 && !isCombination,
  );
  if (!one || !two) throw new Error('nothing to combine');
  await app.open('auditor');
  await page.evaluate(() => {
    const { goPage } = zvhm.NavigationService;
    goPage({ isShop: true }, 'StateMent');
    goPage({}, 'StateMentSelectList');
  });
  const search = page.getByPlaceholder('请输入楼盘名称、地址、结佣单号、认购编号');
  for (const { number } of [one, two]) {
    await search.fill(number);
    await search.press('Enter');
    // Waits for the search to narrow the list to one row. Otherwise the click could hit a row of
    // the previous result. The second search hides the first statement, whose selection has to
    // survive that.
    await expect(page.getByRole('checkbox')).toHaveCount(1);
    await page.getByRole('checkbox').click();
  }
  await tapUntilVisible(app.button('下一步'), app.text('结佣单明细(2)'));
  // The first statement leaves `audit` after both were picked, so it can't be combined any more.
  one.status = shopStatus.store;
  await app.button('生成').click();
  // The toast names the statement that was dropped. The next tap generates the combination from
  // what is left, without a new selection.
  await expect(app.toast()).toContainText(`${one.number}已被处理，不再选中`);
  await expect(app.text('结佣单明细(2)')).toHaveCount(0);
  await app.button('生成').click();
  await expect(app.toast()).toHaveText('生成成功');
});
