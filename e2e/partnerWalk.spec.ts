/*
 * Takes a company and then its first store through submission, rejection, resubmission and
 * approval, with the operator in `app` and the auditor in a browser context of their own. Both use
 * the same backend, so a list has to be reloaded before it shows what the other one did. The steps
 * build on each other: the store is entered after the company has passed, and the people, the bulk
 * change and the QR code need the approved records.
 */
import { type App, expect, test } from './app.ts';
import { choosePerson, next, pass, reject, submit, submitCompany, submitStore } from './partnerSteps.ts';
import { person, tapUntilVisible } from './people.ts';

const COMPANY = '苏州晴川房地产经纪有限公司';
const STORE = '晴川湖西店';

/** Reloads the list to show other users' changes. */
async function reload(app: App) {
  await app.button('筛选').click();
  await app.text('确定').click();
}

test('a company and its first store join, get their people, and an estate another agency', async ({
  app,
  browser,
}) => {
  test.slow();
  await app.page.context().grantPermissions(['geolocation']);
  await app.page.context().setGeolocation({ longitude: 120.6, latitude: 31.3 });
  await app.open('operator');
  await app.text('门店管理').first().click();
  await submitCompany(app, COMPANY);

  const auditor = await person(browser, app.backend, 'auditor', '门店管理');
  await reject(auditor, COMPANY, '法人电话打不通');
  await tapUntilVisible(app.text(COMPANY), app.button('重新提交'));
  await expect(app.text('法人电话打不通')).toBeVisible();
  await app.button('重新提交').click();
  // Nothing is typed during the resubmission. The form must bring back the values of the rejected
  // attempt, and one field per step is checked as a sample.
  await expect(app.field('公司名称')).toHaveValue(COMPANY);
  await next(app);
  await expect(app.field('姓名')).toHaveValue('李文');
  await next(app);
  await expect(app.field('开户账号')).toHaveValue('62280001');
  await next(app);
  await submit(app, '提交成功');
  await pass(auditor, COMPANY, '通过');

  await reload(app);
  await submitStore(app, STORE);

  await auditor.pageTab('门店管理').click();
  await reload(auditor);
  await reject(auditor, STORE, '合照不清楚');
  await app.pageTab('门店管理').click();
  await tapUntilVisible(app.text(STORE), app.button('重新提交'));
  await expect(app.text('合照不清楚')).toBeVisible();
  await app.button('重新提交').click();
  await next(app);
  await expect(app.field('门店名称')).toHaveValue(STORE);
  await next(app);
  await submit(app, '提交信息成功');
  await pass(auditor, STORE, '审核通过');

  await app.pageTab('公司管理').click();
  await tapUntilVisible(app.text(COMPANY).first(), app.text(/当前店东/));
  await app.button('绑定店东').click();
  await choosePerson(app, '云立群', '确定');
  await expect(app.text(/当前店东：云立群/)).toBeVisible();
  await app.button('更换外渠').click();
  await choosePerson(app, '窦佩瑶', '确认');
  await expect(app.text('联系专员')).toBeVisible();
  await app.back();

  await app.text('批量更换外渠').first().click();
  await app.page.getByRole('checkbox', { name: COMPANY }).click();
  await app.button('更换外渠').click();
  await choosePerson(app, '卫雅琴', '确认');
  await expect(app.text('批量更换外渠').first()).toBeVisible();
  await tapUntilVisible(app.text(COMPANY).first(), app.text(/当前店东/));
  await app.button('更换外渠').click();
  await app.text('查看日志').click();
  // The log holds two changes. The first person is named twice, once on coming in and once on
  // being replaced, and the second person only on coming in.
  await expect(app.text('【窦佩瑶】')).toHaveCount(2);
  await expect(app.text('【卫雅琴】')).toHaveCount(1);
  for (let pages = 0; pages < 3; pages += 1) await app.back();

  await tapUntilVisible(app.button('查看门店信息').first(), app.button('下载门店二维码'));
  await app.button('下载门店二维码').click();
  // The wait starts before the tap, because a download that begins during the tap would otherwise
  // be missed.
  const download = app.page.waitForEvent('download');
  await app.button('保存到相册').click();
  expect((await download).suggestedFilename()).toMatch(/jpe?g$/);

  await app.goTo('HouseDetail', { id: 'estate-1' });
  await app.button('更多').click();
  await app.text('更换代理商').click();
  await app.text('望野营销').click();
  // Being in the DOM is enough here. The line need not be visible.
  await expect(app.text('代理商：望野营销')).toBeAttached();
});
