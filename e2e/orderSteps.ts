import { type App, expect } from './app.ts';
import { picture } from './formSteps.ts';
import { goHome, tapFor } from './people.ts';

export const field = ({ page }: App, name: string) => page.getByRole('textbox', { name, exact: true }).last();
export const back = ({ page }: App) => page.getByRole('button', { name: '返回' }).last();
export const listTab = ({ page }: App, name: string) => page.getByRole('tab', { name, exact: true });

/** On the page in sight; its neighbours are there too. */
export const inSight = (app: App, text: string | RegExp) =>
  app.text(text).and(app.page.locator(':not([aria-hidden=true] *)')).filter({ visible: true });

/** Taps twice, as the impatient do, and is back at the lists. */
export async function submit(app: App, text: string, told: string) {
  await app.text(text).last().dblclick();
  await expect(app.toast()).toHaveText(told);
  await app.toast().click();
  await expect(listTab(app, '报备')).toBeVisible();
}

export async function pass(app: App, told: string) {
  await app.page.getByRole('button', { name: '通过' }).click();
  await submit(app, '确认', told);
}

/** Comes from the home page, so that the list is new. */
export async function openOrders(app: App, kind: string) {
  await goHome(app);
  const home = app.page.getByRole('button', { name: /^(新房报备|报备审核)$/ }).first();
  await tapFor(home, listTab(app, kind));
  await listTab(app, kind).click();
}

export const timeRow = ({ page }: App, title: string) =>
  page.getByRole('button', { name: new RegExp(`^${title}`) });

export async function pickTime(app: App, title: string) {
  const row = timeRow(app, title);
  await row.click();
  await app.text('确定').click();
  await expect(row).toContainText(/\d{4}-\d\d-\d\d \d\d:\d\d/);
}

export async function addPhoto(app: App, position = 0) {
  await app.page.getByRole('button', { name: '上传图片' }).nth(position).click();
  const chooser = app.page.waitForEvent('filechooser');
  await app.text('相册').click();
  await (await chooser).setFiles(picture());
  await expect(app.text('上传1/8')).toHaveCount(position + 1);
}

/** On the page of a new report, whose estates are chosen. */
export async function reportCustomer(app: App, customer: string) {
  await app.page.getByRole('radio', { name: '新增客源' }).click();
  await field(app, '客源名称').fill(customer);
  await app.page.getByRole('radio', { name: '男', exact: true }).click();
  await field(app, '客源电话').fill('13877776666');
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
    await field(app, name).fill(value);
  await pickTime(app, '认购时间');
  for (const position of [0, 1, 2]) await addPhoto(app, position);
  await submit(app, '保存', '新增成功');
}

export async function passSubscription(app: App, amounts: Record<string, string>) {
  for (const [name, value] of Object.entries(amounts)) await field(app, name).fill(value);
  await pass(app, '审核通过');
}
