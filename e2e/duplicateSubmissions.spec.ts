/*
 * Checks that failed, lost or repeated requests neither duplicate records nor change the wrong
 * ones. `intercept` prepares the trouble for a path: a refusal, a lost response, a cut connection
 * or a response held back. The test then submits through the form and compares what the user is
 * told with what the backend has stored. After a lost response the change has been made although
 * the app can't know it, so the app must ask before it sends again.
 */
import { auditStatus } from '../backend/records/estateAudits.ts';
import type { Backend } from '../backend/server.ts';
import { type App, expect, test } from './app.ts';

import { addPictures, picture } from './formSteps.ts';
import { openAmounts, pickTime } from './orderSteps.ts';

import { tapUntilVisible } from './people.ts';

const UNSURE = '网络异常，请先确认是否已提交';

const ownCustomer = ({ records }: Backend) => {
  const customer = records.customers.find(({ agent }) => agent?.login === 'agent');
  if (!customer) throw new Error('no customer');
  return customer;
};

async function openReport(app: App) {
  // The estate must have passed its audit, since reports are to be made for it.
  const estate = app.backend.records.estates.find(({ release }) => release.status === auditStatus.passed);
  await app.goTo('EstateAddReport', {
    newHouseId: estate?.id ?? '',
    newHouseData: { name: estate?.name, buildingAdress: '' } as never,
  });
  // With this choice, saving first adds a customer and then reports it. These are two requests,
  // and either can fail alone.
  await app.page.getByRole('radio', { name: '新增客源' }).click();
  await app.page.getByRole('radio', { name: '男', exact: true }).click();
  await app.page.getByRole('checkbox', { name: '2星' }).click();
  await pickTime(app, '到访日期');
}

async function report(app: App, name: string, phone: string) {
  await app.field('客源名称').fill(name);
  await app.field('客源电话').fill(phone);
  await app.text('保存').last().click();
}

test('customers with one name but two numbers are two, even if the first report fails', async ({
  app,
  page,
  backend,
}) => {
  // This is the backend's live list, to which customers are appended, so `slice(count)` later
  // gives those added during the test.
  const { customers } = backend.records;
  const count = customers.length;
  await app.open('agent');
  await openReport(app);
  backend.intercept('/estateOperation/addReport', { code: 1, message: '该客源已被其他门店报备' });
  await report(app, '王先生', '13811112222');
  await app.expectToast('该客源已被其他门店报备');
  // Leaves the form, so the second report starts in a new one that can't know the customer added
  // by the first.
  await page.evaluate(() => zvhm.NavigationService.goBack());
  await openReport(app);
  await report(app, '王先生', '13933334444');
  await app.expectToast('新增报备单成功');
  // The refused report still left its customer behind. Matching by name alone would have merged
  // the second customer into it.
  expect(customers.slice(count).map(({ phones }) => phones)).toEqual([['13811112222'], ['13933334444']]);
});

test('in an open report, another number makes another customer, and the previous one stays', async ({
  app,
  backend,
}) => {
  const { customers, reports } = backend.records;
  const count = customers.length;
  await app.open('agent');
  await openReport(app);
  backend.intercept('/estateOperation/addReport', { code: 1, message: '该客源已由其他经纪人报备' });
  await report(app, '赵先生', '13811112222');
  await app.expectToast('该客源已由其他经纪人报备');
  // The form is still open and has already added a customer. The new number must lead to another
  // one instead of renaming the first.
  await report(app, '钱女士', '13933334444');
  await app.expectToast('新增报备单成功');
  expect(customers.slice(count).map(({ name, phones }) => [name, ...phones])).toEqual([
    ['赵先生', '13811112222'],
    ['钱女士', '13933334444'],
  ]);
  expect(reports.at(-1)?.customer.name).toBe('钱女士');
});

test('after a lost response, only the customer with that number is reported, unchanged', async ({
  app,
  backend,
}) => {
  const { customers, reports } = backend.records;
  const other = ownCustomer(backend);
  // Puts the same number into another customer's remark, so that a search by number finds this
  // customer too. The app must not report that one.
  other.profile.remark = '介绍人 13877776666';
  // The records are live, so a copy is needed; otherwise the final comparison would hold the
  // customer against itself.
  const before = structuredClone({ name: other.name, phones: other.phones });
  const count = customers.length;
  await app.open('agent');
  await openReport(app);
  // The customer is added, but the app doesn't get its id and has to find it by number. The
  // refused report then forces a second attempt.
  backend.intercept('/custom/add', { isLost: true });
  backend.intercept('/estateOperation/addReport', { code: 1, message: '该楼盘暂停报备' });
  await report(app, '章书桓', '13877776666');
  await app.expectToast('该楼盘暂停报备');
  await report(app, '张书恒', '13877776666');
  await app.expectToast('新增报备单成功');
  // Both attempts share one added customer, which keeps its first name although the second attempt
  // used another.
  expect(customers.slice(count).map(({ name }) => name)).toEqual(['章书桓']);
  expect(reports.at(-1)?.customer).toBe(customers.at(-1));
  expect({ name: other.name, phones: other.phones }).toEqual(before);
});

test('a customer whose new name got no response can be given the first name again', async ({
  app,
  backend,
}) => {
  await app.open('agent');
  await openReport(app);
  backend.intercept('/estateOperation/addReport', { code: 1, message: '该楼盘暂停报备' });
  await report(app, '张书恒', '13877776666');
  await app.expectToast('该楼盘暂停报备');
  const customer = backend.records.customers.at(-1);
  backend.intercept('/custom/edit/base', { isLost: true });
  await report(app, '章书桓', '13877776666');
  await app.expectToast(UNSURE);
  // The new name has been stored although the app reported uncertainty. Typing the old name again
  // is therefore a real change and must be sent.
  expect(customer?.name).toBe('章书桓');
  await app.field('客源名称').fill('张书恒');
  // The app can't tell whether the last change was stored, so it asks before it sends the next
  // one.
  await tapUntilVisible(app.text('保存').last(), app.text(/^上次操作未收到回复/));
  await app.confirm();
  await app.expectToast('新增报备单成功');
  expect(customer?.name).toBe('张书恒');
});

test('a request that is repeated after a broken connection takes effect once', async ({ app, backend }) => {
  const path = '/custom/follow/add';
  const customer = ownCustomer(backend);
  const count = customer.notes.length;
  await app.open('agent');
  await app.goTo('AddFollow', { customId: customer.id });
  backend.intercept(path, { isCut: true });
  await app.page.getByRole('textbox', { name: '跟进信息' }).last().fill('周末再来看房');
  await app.text('提交').last().click();
  await app.expectToast('跟进成功');
  // Two requests but one more note: the backend recognises the repetition, and the user just sees
  // a success.
  expect(app.requestsTo(path)).toHaveLength(2);
  expect(customer.notes).toHaveLength(count + 1);
});

test('an amount can be changed back after a lost response', async ({ app, backend }) => {
  const subscription = await openAmounts(app);
  // Keeps the amount itself, because the record changes during the test.
  const { dealPrize } = subscription;
  await app.field('成交奖').fill('99999');
  backend.intercept('/estateOperation/addSubscribeLog', { isLost: true });
  await app.text('确认').click();
  await app.expectToast(UNSURE);
  expect(subscription.dealPrize).toBe(99999);
  // The original amount must not pass for unchanged: the backend already holds 99999, so skipping
  // the request would leave that in place.
  await app.field('成交奖').fill(String(dealPrize));
  await tapUntilVisible(app.text('确认'), app.text(/^上次操作未收到回复/));
  await app.confirm();
  await expect(app.field('成交奖')).toBeHidden();
  expect(subscription.dealPrize).toBe(dealPrize);
});

test('a second note needs no confirmation while the first one is still pending', async ({
  app,
  page,
  backend,
}) => {
  const path = '/custom/follow/add';
  const customer = ownCustomer(backend);
  await app.open('agent');
  const write = async (memo: string) => {
    await app.goTo('AddFollow', { customId: customer.id });
    await page.getByRole('textbox', { name: '跟进信息' }).last().fill(memo);
    await app.text('提交').last().click();
    // Waits for the request and not for its answer, so a note whose response is held back doesn't
    // stop the test.
    await expect.poll(() => app.requestsTo(path).at(-1)?.memo).toBe(memo);
  };
  const answer = backend.intercept(path, { isHeld: true });
  await write('周末再来看房');
  await page.evaluate(() => zvhm.NavigationService.goBack());
  await write('想看三楼');
  // The first answer is still held, so this success belongs to the second note, which went through
  // without a question.
  await expect(app.toast()).toHaveText('跟进成功');
  await app.releaseResponse(answer);
  expect(customer.notes.slice(0, 2).map(({ memo }) => memo)).toEqual(['周末再来看房', '想看三楼']);
});

test('an estate that was saved without a response is saved again only after a confirmation', async ({
  app,
  backend,
}) => {
  const path = '/house/new/update';
  const estate = backend.records.estates.find(({ release }) => release.status === 3);
  if (!estate) throw new Error('no estate');
  await app.open('operator');
  await app.goTo('EditHouseDetail', { id: estate.id });
  // The saved estate differs from the form: the backend reformats the amount and gives the picture an id.
  await app.field('楼盘价格').fill('26000.50');
  await addPictures(app, 1, picture());
  backend.intercept(path, { isLost: true });
  await app.text('保存').click();
  await app.expectToast(UNSURE);
  await tapUntilVisible(app.text('保存'), app.text(/^上次操作未收到回复/));
  // Still one request: the second press brought up the question and sent nothing, although the
  // stored estate no longer equals the form.
  expect(app.requestsTo(path)).toHaveLength(1);
});
