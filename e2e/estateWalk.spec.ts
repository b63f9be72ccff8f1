/*
 * Follows one estate through the hands of three users, each on a phone of their own but with the
 * same backend. The operator adds it, the auditor rejects it and later passes the correction, and
 * the agent finds it and reports an error, which the operator settles. Each step needs the one
 * before it, so the order can't be changed.
 */
import { type App, expect, test } from './app.ts';
import { addEstate, openWork } from './estateSteps.ts';
import { save } from './formSteps.ts';
import { phoneOf, tapUntilVisible } from './people.ts';

/**
 * Goes through the home page each time, so that the list shows what another phone has just
 * changed.
 */
async function openReview(app: App, estate: string) {
  await openWork(app, '楼盘管理');
  await tapUntilVisible(app.visibleText(estate).first(), app.heading('楼盘信息'));
}

test('an estate enters the catalogue, and an error in it is reported and settled', async ({
  browser,
  backend,
}) => {
  // Three minutes, as three apps are opened and driven one after the other.
  test.setTimeout(180_000);
  const [operator, auditor, agent] = await Promise.all([
    phoneOf(browser, backend, 'operator'),
    phoneOf(browser, backend, 'auditor'),
    phoneOf(browser, backend, 'agent'),
  ]);

  const { entry, staff } = await addEstate(operator);

  await openReview(auditor, entry.name);
  await auditor.button('驳回').click();
  await auditor.page.getByPlaceholder('请输入驳回原因').fill('奖励金额与合同不符');
  await auditor.button('提交').click();
  await auditor.expectToast('驳回成功');

  await openReview(operator, entry.name);
  await expect(operator.text('奖励金额与合同不符')).toBeVisible();
  await operator.button('编辑').click();
  await operator.field('激励政策').fill('每套奖励两万元');
  await save(operator);
  await operator.expectToast('保存成功');
  await expect(operator.text('待审核').last()).toBeVisible();

  await openReview(auditor, entry.name);
  // The auditor must see the corrected amount, not the one rejected before.
  await expect(auditor.text('每套奖励两万元')).toBeAttached();
  await auditor.button('通过').click();
  await auditor.expectToast('审核通过成功');

  await agent.tab('房源').click();
  await agent.button('搜索').click();
  await agent.page.getByPlaceholder('请输入楼盘名称、区域').fill(entry.name);
  await agent.page.keyboard.press('Enter');
  await tapUntilVisible(agent.page.getByRole('button', { name: entry.name }).last(), agent.button('更多'));
  // The album counts 3 because addEstate fills three photo fields with a picture each.
  for (const text of ['每套奖励两万元', /楼盘相册\(3\)/, ...staff])
    await expect(agent.text(text).last()).toBeAttached();

  await agent.button('更多').click();
  await agent.text('项目纠错').click();
  await agent.page.getByRole('checkbox', { name: '激励政策' }).click();
  await agent.text('展开').click();
  await agent.field('激励政策').fill('奖励已停止');
  await agent.text('提交').click();
  await expect(agent.heading('项目纠错')).toBeHidden();

  await openWork(operator, '项目纠错');
  await tapUntilVisible(operator.visibleText(entry.name).first(), operator.heading('纠错详情'));
  await expect(operator.text(/奖励已停止/)).toBeVisible();
  await operator.text('处理纠纷').click();
  await operator.field('处理结果').fill('已更正');
  await operator.text('完成').click();
  await expect(operator.text('处理完成')).toBeVisible();

  // The circle closes: the agent who reported the error reads the operator's answer.
  await openWork(agent, '我的纠错');
  await tapUntilVisible(agent.visibleText(entry.name).first(), agent.heading('纠错详情'));
  await expect(agent.text('已更正')).toBeVisible();
});
