import type { Browser } from '@playwright/test';
import type { Backend } from '../backend/server.ts';
import { App, expect, test } from './app.ts';
import { addPictures, choosePdf, field, pdf, picture, row, save, told } from './formSteps.ts';
import { tapFor } from './people.ts';

/** Everybody has a phone of his own. */
async function phoneOf(browser: Browser, backend: Backend, login: string) {
  const context = await browser.newContext();
  const app = new App(await context.newPage(), backend);
  await app.open(login);
  return app;
}

const heading = ({ page }: App, name: string) => page.getByRole('heading', { name, exact: true });
const button = ({ page }: App, name: string) => page.getByRole('button', { name, exact: true }).last();

const inSight = (app: App, text: string) => app.text(text).filter({ visible: true }).first();

/** Comes from the home page, so that the list is new. */
async function openWork(app: App, name: string) {
  while (!(await app.tab('首页').isVisible())) {
    await button(app, '返回').click();
    await app.page.waitForTimeout(500);
  }
  await app.tab('首页').click();
  await tapFor(inSight(app, name), heading(app, name));
}

async function openReview(app: App, estate: string) {
  await openWork(app, '楼盘管理');
  await tapFor(inSight(app, estate), heading(app, '楼盘信息'));
}

test('an estate comes into the catalogue, and what is wrong in it is settled', async ({
  browser,
  backend,
}) => {
  test.setTimeout(180_000);
  const [operator, auditor, agent] = await Promise.all([
    phoneOf(browser, backend, 'operator'),
    phoneOf(browser, backend, 'auditor'),
    phoneOf(browser, backend, 'agent'),
  ]);

  await openWork(operator, '楼盘管理');
  await button(operator, '新增楼盘').click();
  await row(operator, '新增楼盘').last().click();
  const started = new Set(backend.records.estates.map(({ name }) => name));
  const entry = backend.records.estateDictionary.find(({ name }) => !started.has(name));
  if (!entry) throw new Error('no entry');
  await operator.text(entry.name).click();
  await button(operator, '下一步').click();

  await expect(field(operator, '楼盘名称')).toHaveValue(entry.name);
  await operator.text('合同图片').first().click();
  await operator.text('合同PDF').click();
  await choosePdf(operator, pdf);
  await told(operator, '上传成功');
  // The first photo field is that of the permits.
  for (const place of [1, 2, 3]) await addPictures(operator, place, picture());
  const staff = ['A240', 'A231', 'A232'].map(
    (role) => backend.records.accounts.find(({ roles }) => roles.includes(role))?.name ?? '',
  );
  for (const [place, title] of ['R新房案场', 'S新房经理', 'D新房总监'].entries()) {
    await button(operator, `添加${title}`).click();
    await operator.page.getByRole('checkbox', { name: staff[place], exact: true }).click();
    await save(operator);
    await expect(operator.text(`新增${title}`)).toBeHidden();
  }
  await row(operator, '楼盘经纬度').click();
  await operator.page.getByPlaceholder('搜索', { exact: true }).fill('独墅湖');
  await operator.page.getByPlaceholder('搜索', { exact: true }).press('Enter');
  await row(operator, '独墅湖').click();
  await operator.text('确定').click();
  for (const [name, value] of Object.entries({
    提前报备时间: '30',
    报备保护时间: '24',
    带看保护时间: '15',
    激励政策: '每套奖励一万元',
  }))
    await field(operator, name).fill(value);
  await row(operator, '生效日期').click();
  await operator.text('确定').click();
  await save(operator);
  await told(operator, '保存成功');

  await openReview(auditor, entry.name);
  await button(auditor, '驳回').click();
  await auditor.page.getByPlaceholder('请输入驳回原因').fill('奖励金额与合同不符');
  await button(auditor, '提交').click();
  await told(auditor, '驳回成功');

  await openReview(operator, entry.name);
  await expect(operator.text('奖励金额与合同不符')).toBeVisible();
  await button(operator, '编辑').click();
  await field(operator, '激励政策').fill('每套奖励两万元');
  await save(operator);
  await told(operator, '保存成功');
  await expect(operator.text('待审核').last()).toBeVisible();

  await openReview(auditor, entry.name);
  await expect(auditor.text('每套奖励两万元')).toBeAttached();
  await button(auditor, '通过').click();
  await told(auditor, '审核通过成功');

  await agent.tab('房源').click();
  await button(agent, '搜索').click();
  await agent.page.getByPlaceholder('请输入楼盘名称、区域').fill(entry.name);
  await agent.page.keyboard.press('Enter');
  await tapFor(agent.page.getByRole('button', { name: entry.name }).last(), button(agent, '更多'));
  for (const text of ['每套奖励两万元', /楼盘相册\(3\)/, ...staff])
    await expect(agent.text(text).last()).toBeAttached();

  await button(agent, '更多').click();
  await agent.text('项目纠错').click();
  await agent.page.getByRole('checkbox', { name: '激励政策' }).click();
  await agent.text('展开').click();
  await field(agent, '激励政策').fill('奖励已停止');
  await agent.text('提交').click();
  await expect(heading(agent, '项目纠错')).toBeHidden();

  await openWork(operator, '项目纠错');
  await tapFor(inSight(operator, entry.name), heading(operator, '纠错详情'));
  await expect(operator.text(/奖励已停止/)).toBeVisible();
  await operator.text('处理纠纷').click();
  await field(operator, '处理结果').fill('已更正');
  await operator.text('完成').click();
  await expect(operator.text('处理完成')).toBeVisible();

  await openWork(agent, '我的纠错');
  await tapFor(inSight(agent, entry.name), heading(agent, '纠错详情'));
  await expect(agent.text('已更正')).toBeVisible();
});
