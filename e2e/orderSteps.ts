/*
 * Steps that drive one phone through the stages of an order, for tests to combine. Those that
 * record or check a stage fill in its form and end in `submit`, which waits for the toast and then
 * for the order lists, so the next step can start there. `openOrders` gets to a list from any page
 * via the home page. `openAmounts` works differently: it picks a subscription from the backend's
 * records and goes straight to its page.
 */
import { type App, expect } from './app.ts';
import { choosePictures, picture, row } from './formSteps.ts';
import { goHome, tapUntilVisible } from './people.ts';

/** Submits with a double tap, as impatient users do, and expects the order lists to open. */
export async function submit(app: App, text: string, told: string) {
  // Of several matches the last one in the document gets the taps, so the same words earlier in
  // the page don't make the locator ambiguous.
  await app.text(text).last().dblclick();
  await app.expectToast(told);
  await expect(app.pageTab('报备')).toBeVisible();
}

/**
 * One tap asks for the confirmation; the double tap and the waiting are left to `submit`. The
 * toast differs between stages, so the caller names it.
 */
export async function pass(app: App, told: string) {
  await app.page.getByRole('button', { name: '通过' }).click();
  await submit(app, '确认', told);
}

/** Opens the orders from the home page, so that the list loads again. */
export async function openOrders(app: App, kind: string) {
  await goHome(app);
  // The entry has one of two names, and both agents and auditors come through here.
  const home = app.page.getByRole('button', { name: /^(新房报备|报备审核)$/ }).first();
  await tapUntilVisible(home, app.pageTab(kind));
  await app.pageTab(kind).click();
}

export async function pickTime(app: App, title: string) {
  await row(app, title).click();
  await app.text('确定').click();
  // Confirms whatever time the wheel proposes, so only the format of the result can be checked.
  await expect(row(app, title)).toContainText(/\d{4}-\d\d-\d\d \d\d:\d\d/);
}

export async function addPhoto(app: App, position = 0) {
  await choosePictures(app, position, picture());
  // Photos must be added in the order of their positions: each filled place shows one "上传1/8", so
  // position 2 expects three of them.
  await expect(app.text('上传1/8')).toHaveCount(position + 1);
}

/** Adds a new customer to an open report form whose estates are chosen, and submits the form. */
export async function reportCustomer(app: App, customer: string) {
  await app.page.getByRole('radio', { name: '新增客源' }).click();
  await app.field('客源名称').fill(customer);
  await app.page.getByRole('radio', { name: '男', exact: true }).click();
  await app.field('客源电话').fill('13877776666');
  await app.page.getByRole('checkbox', { name: '2星' }).click();
  await pickTime(app, '到访日期');
  await submit(app, '保存', '新增报备单成功');
}

export async function recordViewing(app: App) {
  await pickTime(app, '带看时间');
  await addPhoto(app);
  await submit(app, '保存', '新增成功');
}

export async function recordSubscription(app: App) {
  for (const [name, value] of Object.entries({
    楼栋: '3',
    单元: '2',
    楼层: '11',
    房间号: '02',
    建筑面积: '89.5',
    成交GMV: '2350000',
  }))
    await app.field(name).fill(value);
  await pickTime(app, '认购时间');
  // One photo goes to each of the three places, in turn, because `addPhoto` counts the places
  // filled so far.
  for (const position of [0, 1, 2]) await addPhoto(app, position);
  await submit(app, '保存', '新增成功');
}

/**
 * The keys of `amounts` are the labels of the fields, which must be filled before "通过" is tapped.
 */
export async function passSubscription(app: App, amounts: Record<string, string>) {
  for (const [name, value] of Object.entries(amounts)) await app.field(name).fill(value);
  await pass(app, '审核通过');
}

/** Opens the form that changes the amounts of a subscription. */
export async function openAmounts(app: App) {
  const { subscriptions, draftSignings } = app.backend.records;
  // Takes a passed subscription that no draft signing refers to. The comparison is by identity, so
  // both lists must hold the same objects.
  const subscription = subscriptions.find(
    (each) => each.status === 'passed' && !draftSignings.some((signing) => signing.subscription === each),
  );
  if (!subscription) throw new Error('no subscription');
  await app.open('auditor');
  await app.goTo('EstateSubscribeDetail', {
    id: subscription.id,
    takeLookId: subscription.takeLook.id,
    reportId: subscription.takeLook.report.id,
    isCheck: true,
    hasReportInfo: true,
  });
  await app.text('修改金额').click();
  return subscription;
}
