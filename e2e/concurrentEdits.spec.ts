/*
 * Plays two users working on the same record. The app fills in a form as one user, while the test
 * itself acts as the colleague by assigning to objects in `backend.records`. Those objects are
 * also what the backend saves into, so the same reference serves to cause a conflict and to check
 * its outcome. Timing carries the meaning: a value assigned before the form opens is its starting
 * point, and one assigned afterwards is a colleague's change. An untouched field must keep the
 * colleague's value, and a field that both changed must be shown to the user before a second save
 * goes through.
 */
import type { Locator } from '@playwright/test';
import { type App, expect, test } from './app.ts';
import { openAmounts } from './orderSteps.ts';

import { tapUntilVisible } from './people.ts';

const OUT_OF_DATE = '数据已更新，请确认后再提交';

test('two users change an agency: each saves only their own changes, and sees the other’s', async ({
  app,
  backend,
}) => {
  // This is the backend's own record, not a copy, so later assignments to it reach the server and
  // later saves show up in it.
  const agency = backend.records.agencies.find(({ isValid }) => isValid);
  if (!agency) throw new Error('no agency');
  await app.open('operator');
  await app.goTo('CooperativeCompanyDetail', { id: agency.id });
  await app.button('编辑').click();
  await app.field('备注').fill('年底前结清');

  // The colleague's edit comes after the form has loaded and touches only fields that the user
  // leaves alone. If the save sent the whole form as it was loaded, it would undo both the
  // accounts and the contact name.
  const accounts = [{ bankCode: '农业银行', bankName: '晴川', bankNumber: '6228', isDefault: true }];
  Object.assign(agency, { accounts, contactName: '周静' });
  await app.button('保存').click();
  await expect(app.text('年底前结清')).toBeVisible();
  await expect.poll(() => agency).toMatchObject({ remarks: '年底前结清', contactName: '周静', accounts });

  // The form closes once the pages beneath have reloaded.
  await expect(app.field('备注')).toHaveCount(0);
  await tapUntilVisible(app.button('编辑'), app.field('备注'));
  await app.field('备注').fill('已结清');
  // Both sides now start from 年底前结清 and change the same field: the user to 已结清, the colleague to
  // 尚欠一期. That can't be merged, so the save has to stop and show the colleague's value.
  agency.remarks = '尚欠一期';
  await app.button('保存').click();
  await expect(app.text('数据已更新，请确认后再提交')).toBeVisible();
  await expect(app.text('他人已改为：尚欠一期')).toBeVisible();
  await app.text('确定').click();
  // Check this before the second save, which overwrites the value. It proves that the refused save
  // wrote nothing.
  expect(agency.remarks).toBe('尚欠一期');
  await app.button('保存').click();
  await expect(app.text('已结清')).toBeVisible();
});

test('when two users change the same bank account, the second one sees both versions', async ({
  app,
  backend,
}) => {
  // With exactly one account, both edits are sure to hit the same one, and the form has a single
  // row to fill in.
  const agency = backend.records.agencies.find(({ isValid, accounts }) => isValid && accounts.length === 1);
  const [account] = agency?.accounts ?? [];
  if (!agency || !account) throw new Error('an agency with an account is needed');
  await app.open('operator');
  await app.goTo('CooperativeCompanyDetail', { id: agency.id });
  await app.button('编辑').click();
  await app.field('开户行/支行').fill('农业银行');
  // The spread keeps the account's other values, so the colleague's version differs in `bankName`
  // alone.
  agency.accounts = [{ ...account, bankName: '湖畔置业' }];
  await app.button('保存').click();
  // Only the beginning of each message is fixed, because further details of the account may follow
  // the bank.
  await expect(app.text(/^他人已改为：.*湖畔置业/)).toBeVisible();
  await expect(app.text(/^您填写的是：农业银行/)).toBeVisible();
});

test('a value that is restored after a refusal does not count as a change', async ({ app, backend }) => {
  const agency = backend.records.agencies.find(({ isValid }) => isValid);
  if (!agency) throw new Error('no agency');
  // Set before the page opens, so 半年一结 is the value that the form starts from and that the user
  // later types again.
  agency.remarks = '半年一结';
  await app.open('operator');
  await app.goTo('CooperativeCompanyDetail', { id: agency.id });
  await tapUntilVisible(app.button('编辑'), app.field('备注'));
  await app.field('备注').fill('年底前结清');
  // The first save is refused, so 年底前结清 was sent but isn't in the record. The next save is
  // answered normally.
  backend.intercept('/company/cooperative/addCooperativeCompany', { code: -1, message: '系统繁忙' });
  await app.button('保存').click();
  await app.expectToast('系统繁忙');
  await app.field('备注').fill('半年一结');
  // The user's field is back at 半年一结, so nothing of theirs is left to save. If the app compared
  // with the value it last sent, it would report a conflict here or overwrite 尚欠一期.
  agency.remarks = '尚欠一期';
  await app.button('保存').click();
  await expect(app.toast()).toHaveText('保存成功');
  expect(agency.remarks).toBe('尚欠一期');
});

test('an estate’s long form keeps what others have changed, and shows what both did', async ({
  app,
  backend,
}) => {
  const estate = backend.records.estates.find(
    ({ release, contract }) => release.status === 3 && contract.files.length > 0,
  );
  if (!estate) throw new Error('no estate');
  await app.open('operator');
  await app.goTo('EditHouseDetail', { id: estate.id });
  await app.field('开发商').fill('晴川置业');
  // One colleague, two cases: the incentive is untouched by the user and must survive without a
  // question, whereas the developer clashes with what the user typed.
  estate.incentive.text = '每套奖励三千元';
  estate.developer = '湖畔置业';
  await app.text('保存').click();
  await expect(app.text('他人已改为：湖畔置业')).toBeVisible();
  await expect(app.text('您填写的是：晴川置业')).toBeVisible();
  await app.text('确定').click();
  await app.text('保存').click();
  // Polling waits until the save has arrived. Only then does the check of the incentive below say
  // anything about what that save did to it.
  await expect.poll(() => estate.developer).toBe('晴川置业');
  expect(estate.incentive.text).toBe('每套奖励三千元');
});

test('an approval keeps an amount that a colleague has corrected, even after a reload showed a wrong one', async ({
  app,
  backend,
}) => {
  const subscription = backend.records.subscriptions.find(({ status }) => status === 'pending');
  if (!subscription) throw new Error('no subscription');
  // `money` keeps the original amount, which the test needs again after overwriting it in the
  // record.
  const { id, takeLook, money } = subscription;
  await app.open('auditor');
  await app.goTo('EstateSubscribeDetail', { id, takeLookId: takeLook.id, reportId: takeLook.report.id });
  await app.field('成交奖').fill('777');
  // A colleague enters a wrong amount while the page still shows the old one. The first decision
  // is refused and the page reloads, so it now shows 90600, a number that this user never typed.
  subscription.money = 90600;
  await app.button('无效认购单').click();
  await app.confirm('确认');
  await app.expectToast(OUT_OF_DATE);
  await expect(app.field('成交GMV')).toHaveValue('90600');

  // The colleague corrects the amount. The page still holds 90600 from the reload, and approving
  // must not write that back as if it were the auditor's own change.
  subscription.money = money;
  await app.button('通过').click();
  await app.confirm('确认');
  await expect(app.text(`他人已改为：${money}`)).toBeVisible();
  await app.confirm();
  await expect(app.field('成交GMV')).toHaveValue(`${money}`);
  await app.button('通过').click();
  await app.confirm('确认');
  await expect(app.toast()).toHaveText('审核通过');
  // The prize of 777 was typed before both refusals and has to outlast them, next to the corrected
  // amount.
  expect(subscription).toMatchObject({ money, dealPrize: 777 });
});

test('only the amount that a user has changed is logged under their name', async ({ app }) => {
  const subscription = await openAmounts(app);
  await app.field('成交奖').fill('777');
  // Changed behind the open form. The save must neither put the old income back nor log this
  // change as the user's.
  subscription.companyIncome = 4321;
  await app.text('确认').click();
  await expect(app.field('成交奖')).toBeHidden();
  expect(subscription).toMatchObject({ companyIncome: 4321, dealPrize: 777 });
  // `toEqual` demands exactly one text, so a second entry, such as one for the income, would fail
  // the test.
  expect(subscription.changes[0]?.texts).toEqual([expect.stringMatching(/^成交奖：.* 改为 777$/)]);
});

test('a company that is submitted again keeps a colleague’s correction', async ({ app, backend }) => {
  const company = backend.records.companies.find(
    ({ status, cityCode }) => status === -1 && cityCode === '320500',
  );
  if (!company) throw new Error('no rejected company');
  await app.open('operator');
  await app.goTo('CompanyDetail', { companyId: company.id });
  await app.button('重新提交').click();
  await app.field('具体地址').fill('星湖街 8 号');
  // The colleague's correction falls between opening the form and submitting it, in a field that
  // the user passes by without changing.
  company.legalPerson = '周静';
  // New ids alone are no change.
  company.accounts = company.accounts.map((account) => ({ ...account, id: `${account.id}-new` }));
  // Waiting for a field of the page that 下一步 leads to keeps the next press from landing on the
  // page before.
  for (const step of ['姓名', '开户账号', '']) {
    await app.button('下一步').click();
    if (step) await expect(app.field(step).first()).toBeVisible();
    if (step === '开户账号') await app.field(step).first().fill('6228');
  }
  await app.button('提交').click();
  await expect(app.toast()).toHaveText('提交成功');
  expect(company).toMatchObject({ address: '星湖街 8 号', legalPerson: '周静', status: 0 });
  // The new number has to reach the first account although that account's id has changed since the
  // form loaded.
  expect(company.accounts[0]?.account).toBe('6228');
});

test('only an operator whom the page has shown can be replaced', async ({ app, backend }) => {
  // The first is the operator that the page shows, the second the one a colleague puts in their
  // place, and the third the one the user picks.
  const [first, second, third] = backend.records.accounts.filter(({ role }) => role === 'A282');
  const care = backend.records.storeCare.get('store-2');
  if (!care || !first || !second || !third) throw new Error('a store and three operators are needed');
  care.operator = first;
  await app.open('inner');
  await app.goTo('InnerCanalStoreChangeOperate', {
    id: 'store-2',
    operateItem: { operateUserId: first.userId, operateUserName: first.name },
  });
  const choose = async () => {
    await app.text(third.name).click();
    await app.confirm();
  };
  // Finds the tick inside the second operator's button, which shows that the refusal has made the
  // page display the current operator.
  const ticked = app.page.getByRole('button', { name: second.name }).getByRole('img', { name: '已选' });
  await expect(app.text(third.name)).toBeVisible();
  // The page still believes that it replaces `first`. The same choice is therefore refused once,
  // and accepted when repeated after the page has shown `second`.
  care.operator = second;
  await choose();
  await expect(app.toast()).toHaveText(OUT_OF_DATE);
  await expect(ticked).toBeVisible();
  expect(care.operator).toBe(second);
  // Without this, the next toast check could meet the message of the refused attempt.
  await app.clearToast();
  await choose();
  await expect(app.toast()).toHaveText('更换成功');
  expect(care.operator).toBe(third);
});

const UNSURE = '网络异常，请先确认是否已提交';

/** Saves a new value, but the response is lost. Then saves the old value again. */
async function putBack(
  app: App,
  path: string,
  [sent, former]: [string, string],
  field: Locator,
  save: Locator,
) {
  // After the loss the app can't know whether the record holds `sent` or `former`. Typing `former`
  // again must therefore still be saved, even though it equals what the form was opened with.
  await field.fill(sent);
  app.backend.intercept(path, { isLost: true });
  await save.click();
  await app.expectToast(UNSURE);
  await field.fill(former);
  // The second save first warns that the previous one got no reply, and goes on only once the user
  // confirms. The form closing afterwards shows that no conflict was raised.
  await tapUntilVisible(save, app.text(/^上次操作未收到回复/));
  await app.confirm();
  await expect(field).toBeHidden();
}

test('restoring a value after a lost response causes no conflict, however the record formats it', async ({
  app,
  backend,
}) => {
  const customer = backend.records.customers.find(({ agent }) => agent?.login === 'agent');
  const agency = backend.records.agencies.find(({ isValid }) => isValid);
  if (!customer || !agency) throw new Error('a customer and an agency are needed');
  await app.open('agent');

  // The first number has a field of its own, so two 号码 rows appear. Deleting the first of them
  // leaves 13600020003, which is changed to 13700000006 and back. The record ends with the first
  // and third numbers.
  customer.phones = ['13600000001', '13600010002', '13600020003'];
  await app.goTo('CustomerDetail', { id: customer.id });
  await app.text('修改').first().click();
  // A reload gives the remaining phone row a new `key`. The app must not take this for a change.
  await app.button('删除此行').first().click();
  const phone = app.field('号码');
  await putBack(app, '/custom/edit/base', ['13700000006', '13600020003'], phone, app.button('保存'));
  expect(customer.phones).toEqual(['13600000001', '13600020003']);

  await app.changeUser('operator');
  agency.remarks = '年底前结清';
  await app.goTo('CooperativeCompanyDetail', { id: agency.id });
  await app.button('编辑').click();
  const path = '/company/cooperative/addCooperativeCompany';
  // The trailing space makes the typed text differ from a record that stores it trimmed. The app
  // must still recognise its own earlier edit there and not take it for a colleague's.
  await putBack(app, path, ['已结清 ', '年底前结清'], app.field('备注'), app.button('保存'));
  expect(agency.remarks).toBe('年底前结清');
});
