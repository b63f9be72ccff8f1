/*
 * Steps for adding companies and stores and for having them checked, shared by tests that don't
 * examine the forms themselves. `submitCompany` and `submitStore` go through every step with valid
 * input and end in `submit`. `submit`, `pass` and `reject` return only when the list's tab "公司管理"
 * is visible again, so they can be chained. `submitStore` expects the new company at the top of
 * the list and therefore has to follow `submitCompany`.
 */
import { type App, expect } from './app.ts';
import { addPictures, mapRests, pick, picture, row } from './formSteps.ts';
import { tapUntilVisible } from './people.ts';

export const next = (app: App) => app.button('下一步').click();

export async function submit(app: App, success: string) {
  await app.button('提交').click();
  // The toast is checked before the tab, since it may be gone once the list has loaded.
  await expect(app.toast()).toHaveText(success);
  await expect(app.pageTab('公司管理')).toBeVisible();
}

export async function pass(auditor: App, name: string, text: string) {
  // The button exists only on the company's own page, so seeing it means that the tap on the name
  // has worked.
  await tapUntilVisible(auditor.text(name).first(), auditor.button(text));
  await auditor.button(text).click();
  await expect(auditor.pageTab('公司管理')).toBeVisible();
}

export async function reject(auditor: App, name: string, reason: string) {
  // Unlike `pass`, this takes no first match, so the name must occur once on the page.
  await tapUntilVisible(auditor.text(name), auditor.button('驳回'));
  await auditor.button('驳回').click();
  await auditor.page.getByPlaceholder('请输入驳回原因').fill(reason);
  await auditor.text('提交').click();
  await expect(auditor.pageTab('公司管理')).toBeVisible();
}

export async function choosePerson(app: App, name: string, answer: string) {
  await app.text(name).click();
  await app.confirm(answer);
}

/** Adds a company, starting from the list of companies. */
export async function submitCompany(app: App, company: string) {
  await app.button('新增公司').click();
  for (const [name, text] of Object.entries({
    公司名称: company,
    公司法人: '沈知秋',
    发票抬头: '晴川',
    纳税人识别号: '91320500MA1X00017K',
    联系电话: '13712345678',
    身份证号: '32050219850101123X',
    具体地址: '星湖街1号',
  }))
    await app.field(name).fill(text);
  // City, area and trade area must be picked in this order, because each choice depends on the one
  // before.
  await pick(app, '运营城市', '苏州市');
  await pick(app, '区', '工业园区');
  await pick(app, '商圈', '湖西');
  await next(app);
  await app.field('姓名').fill('李文');
  await next(app);
  // For this type of account the form is completed without a bank or its address.
  await pick(app, '类型', '支付宝');
  await app.field('开户名').fill('晴川');
  await app.field('开户账号').fill('62280001');
  await next(app);
  await addPictures(app, 1, picture());
  await addPictures(app, 1, picture());
  await submit(app, '提交成功');
}

/** Adds the newest company's first store, starting from the list of companies. */
export async function submitStore(app: App, store: string) {
  // Waits until the list begins with the new company, which has no owner yet.
  await expect(app.button(/^(绑定|更新)店东$/).first()).toHaveText('绑定店东');
  await app.tap(app.button('上传门店信息').first());
  // The legal person entered in `submitCompany` confirms that the form belongs to the new company.
  await expect(app.text('沈知秋').last()).toBeVisible();
  await next(app);
  await app.field('门店名称').fill(store);
  // The address comes from the company, but the coordinates still have to be set on the map.
  await app.text('同步公司地址').click();
  await row(app, '门店经纬度').click();
  await mapRests(app);
  await app.button('确定').click();
  await next(app);
  // Two pictures go to the first place and one to position 2, which is enough to enable "提交".
  await addPictures(app, 0, picture());
  await addPictures(app, 0, picture());
  await addPictures(app, 2, picture());
  await submit(app, '提交信息成功');
}
