/*
 * Plays out two conflicts between stores: a buyer whom another store's agent has already reported,
 * and one home subscribed for two customers. The preparation calls the backend directly through
 * callsOn; after that the browser acts first as the agent and then as the auditor. Both parts rest
 * on the same records, so the subscriptions must exist before the app opens.
 */
import { callsOn } from '../backend/testBackend.ts';
import { type App, expect, test } from './app.ts';
import { row } from './formSteps.ts';
import { openOrders, passSubscription, pickTime, submit } from './orderSteps.ts';
import { tapUntilVisible } from './people.ts';

/**
 * The keys are the labels of the form's fields, which the loop at the end uses to find them.
 */
const AMOUNTS = { 供应商打款: '60000', 成交佣金: '37800', 公司收入: '12600', 成交奖: '0' };

/** An agent shows a customer an estate, and reserves a home there for them. */
function subscribeHome({ backend: { records } }: App, login: string, customId: string, estateId: string) {
  // The steps build on each other: report, approval, showing, approval, subscription. Each id is
  // read from the last record in its list, so no other call may add a record in between.
  const by = callsOn(records);
  const time = '2026-01-01 10:00';
  const newHouseIdList = [estateId];
  by(login)('POST /estateOperation/addReport', { newHouseIdList, customId, expectArriveTime: time });
  const reportId = records.reports.at(-1)?.id;
  by('auditor')('POST /estateOperation/checkReport', { id: reportId, status: 1 });
  by(login)('POST /custom/takelook/save', { reportId, takeLookTime: time, fileList: ['/img/a.png'] });
  const takeLookId = records.takeLooks.at(-1)?.id;
  by('auditor')('POST /custom/takelook/check', { id: takeLookId, status: 1 });
  // Both subscriptions name this same room. Its parts return in the refusal as 3幢2单元1102室, with
  // floor 11 and number 02 joined to 1102.
  const room = { block: '3', blockCell: '2', floor: '11', roomNumber: '02' };
  const attachmentList = [0, 1, 2].map((type) => ({ path: '/img/a.png', type }));
  const home = { ...room, buildingArea: '89', money: '2350000', subscribeTime: time, attachmentList };
  by(login)('POST /subscribe/save', { ...home, takeLookId });
  return records.subscriptions.at(-1)?.number ?? '';
}

test('a buyer whom another store has reported is left alone, and a home is sold to one of two', async ({
  app,
  page,
}) => {
  test.setTimeout(120_000);
  const { records } = app.backend;
  const estate = records.estates.find(({ isShown, takesReports }) => isShown && takesReports);
  const rival = records.accounts.find(
    ({ login, role, storeId }) => login !== 'agent' && role === 'A1101' && storeId === 'store-3',
  );
  // Customers who already have a report for this estate are left out, as an earlier report would
  // disturb the scenario. With exactly one phone, comparing the first is enough.
  const [buyer, other] = records.customers.filter(
    ({ agent, phones }) =>
      agent?.login === 'agent' &&
      phones.length === 1 &&
      !records.reports.some((report) => report.customer.phones[0] === phones[0] && report.estate === estate),
  );
  if (!estate || !rival || !buyer || !other) throw new Error('there are some');
  const [tel = ''] = buyer.phones;
  // The rival enters the buyer's phone under another name, so two agents now have a customer with
  // the same number.
  const customId = callsOn(records)(rival.login)<string>('POST /custom/add', {
    custom: { name: '程先生', sex: '男', customerWishes: 1, customerTels: [{ tel }] },
  });
  const first = subscribeHome(app, rival.login, customId, estate.id);
  const second = subscribeHome(app, 'agent', other.id, estate.id);

  await app.open('agent');
  const newHouseData = { name: estate.name, buildingAdress: '' } as never;
  await app.goTo('EstateAddReport', { newHouseId: estate.id, newHouseData });
  await row(app, '选择客源').click();
  await page.getByPlaceholder('请输入客源姓名、电话').fill(tel);
  await page.getByPlaceholder('请输入客源姓名、电话').press('Enter');
  await expect(app.text(/在报备保护期内的客源不在此显示/)).toBeVisible();
  await app.back();
  await page.getByRole('radio', { name: '新增客源' }).click();
  await app.field('客源名称').fill('程先生');
  await page.getByRole('radio', { name: '男', exact: true }).click();
  await app.field('客源电话').fill(tel);
  await page.getByRole('checkbox', { name: '2星' }).click();
  await pickTime(app, '到访日期');
  await app.text('保存').last().click();
  // The message names the agent's own customer with this phone, not the 程先生 just typed.
  await app.expectToast(`该客源已存在（${buyer.name}），可去【客源列表】查看详情`);

  await app.changeUser('auditor');
  await openOrders(app, '认购');
  const openSubscription = (number: string) =>
    tapUntilVisible(app.visibleText(number).first(), app.field('供应商打款'));
  await openSubscription(first);
  await passSubscription(app, AMOUNTS);
  // The first subscription has been passed by now, so the home is taken and approving this one
  // must fail. Rejecting it has to remain possible afterwards.
  await openSubscription(second);
  for (const [name, value] of Object.entries(AMOUNTS)) await app.field(name).fill(value);
  await app.button('通过').click();
  await app.text('确认').last().click();
  await app.expectToast('3幢2单元1102室已被认购');
  await app.button('驳回').click();
  await app.field('驳回原因').fill('房源已被认购');
  await submit(app, '提交', '驳回成功');
});
