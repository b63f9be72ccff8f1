/*
 * Follows one agent through the rewards part of the app, from signing in for the day to
 * withdrawing the money, with a shopkeeper, the case site and finance acting in windows of their
 * own. The steps depend on each other and can't be reordered: points pay for the product, and an
 * award must be applied for, confirmed and passed in turn. `code` and the report numbers carry the
 * state from step to step.
 */
import { expect, test } from './app.ts';
import { cardOf, openReports } from './awardSteps.ts';
import { decide, person, tapUntilVisible } from './people.ts';

test('an agent earns points, a prize and awards, and withdraws the money', async ({
  app: agent,
  page,
  context,
  backend,
  browser,
}) => {
  // A single walk with four users takes longer than an ordinary test.
  test.setTimeout(150_000);
  // The first open report goes through each stage by itself, the others together, so both ways are
  // covered.
  const [alone, ...batch] = openReports(backend);

  await test.step('the agent signs in for today and opens the envelope', async () => {
    await agent.open('agent');
    await agent.tab('我的').click();
    await agent.button('注册领红包 积分兑黄金').click();
    await expect(agent.text('+5 积分')).toBeVisible();
    await agent.button('确认').click();
    await agent.button('领红包').click();
    // A normal click would wait forever, since the envelope keeps swaying.
    await agent.button('打开红包').click({ force: true });
    await expect(agent.text('¥8.88元')).toBeVisible();
    await agent.button('关闭').click();
    await expect(agent.text('¥ 8.88')).toBeVisible();
  });

  await test.step('he spins the wheel', async () => {
    await agent.tap(agent.button('幸运大转盘'));
    await agent.button('抽奖').click();
    // The prize appears only after the wheel has stopped, hence the longer timeout.
    await agent.button('开心收下').click({ timeout: 15_000 });
    await agent.text('中奖记录').click();
    // The test doesn't fix which prize is won, so the expected points are read from the record of
    // the draw.
    await expect(agent.text(`${backend.records.draws[0]?.point}积分`)).toBeVisible();
    await page.goBack();
  });

  // The step returns the exchange code, which the shopkeeper types in the next one.
  const code = await test.step('he exchanges points for a product', async () => {
    await agent.tap(agent.text('316不锈钢保温杯'));
    await agent.button('立即兑换').click();
    await agent.confirm();
    await expect(agent.text('您的兑换码为')).toBeVisible();
    // Anchored at both ends, so only a text of exactly eight digits counts as the code.
    const text = await agent.text(/^\d{8}$/).innerText();
    await agent.button('关闭').click();
    await page.goBack();
    return text;
  });

  await test.step('the store hands it out, and the agent sees that', async () => {
    const staff = await person(browser, backend, 'shopkeeper', '我的');
    await staff.text('奖品核销').click();
    await staff.page.getByPlaceholder('请输入兑换码进行核销').fill(code);
    await staff.button('核销').click();
    await staff.button('确认核销').click();
    await staff.expectToast('核销成功');
    await staff.page.context().close();
    await agent.tap(agent.button('兑奖记录'));
    await expect(agent.text(code)).toBeVisible();
    await expect(agent.text('已兑换')).toBeVisible();
    await page.goBack();
  });

  // Limited to this tab's panel, because a report that has been applied for may still appear in
  // the other list.
  const applicable = page.getByRole('tabpanel', { name: '可申请列表' });
  await test.step('an award needs an account, which he binds on the way', async () => {
    await page.goBack();
    await agent.tab('首页').click();
    await agent.text('项目奖申请').first().click();
    // This first attempt ends at the missing account. After the binding, the same application is
    // made again from the list.
    await cardOf(agent, alone).getByText('申请', { exact: true }).click();
    await agent.confirm();
    await agent.text('去完善').click();
    await expect(agent.heading('帐号管理')).toBeVisible();
    // Consent is given in a new browser page, so the wait for it starts before the tap that opens
    // it.
    const consent = context.waitForEvent('page');
    await agent.text('绑定支付宝账号').click();
    await decide(await consent, '同意授权');
    await agent.expectToast('绑定成功');
    await expect(agent.text('已绑定')).toBeVisible();
    await page.goBack();
    await cardOf(agent, alone).getByText('申请', { exact: true }).click();
    await agent.confirm();
    await agent.expectToast('申请成功');
    await expect(applicable.getByText(alone)).toHaveCount(0);
  });

  await test.step('he applies for the others at once', async () => {
    await agent.button('批量申请').click();
    for (const report of batch) await cardOf(agent, report).click();
    await agent.button('申请').last().click();
    await agent.expectToast('申请成功');
    for (const report of batch) await expect(applicable.getByText(report)).toHaveCount(0);
  });

  // Both users stay open for the rest of the walk, since the reports pass between them more than
  // once.
  const site = await person(browser, backend, 'operator', '项目奖审核');
  const finance = await person(browser, backend, 'finance', '项目奖审核');
  // Used for the first confirmation and for the correction, which differ only in the button's
  // name. It ends on the list, ready for the next report.
  const submit = async (report: string, name: string) => {
    await tapUntilVisible(cardOf(site, report), site.heading('项目奖详情'));
    await site.button(name).click();
    await site.expectToast('提交成功');
    await expect(cardOf(site, report)).toContainText('待审核');
  };
  const openBatch = async () => {
    await finance.button('批量审核').click();
    await expect(finance.heading('批量审核')).toBeVisible();
    for (const report of batch) await cardOf(finance, report).click();
  };

  await test.step('the case site confirms', async () => {
    await submit(alone, '确认提交');
    await site.button('批量审批').click();
    for (const report of batch) await cardOf(site, report).click();
    await site.button('确认').click();
    await site.confirm();
    await site.expectToast('提交成功');
  });

  await test.step('finance rejects', async () => {
    // Works from a single report's page and from the batch page alike, because both offer the same
    // buttons.
    const reject = async () => {
      await finance.button('驳回').click();
      await finance.page.getByPlaceholder('限50字').fill('带看单不清晰');
      await finance.text('确认').click();
      await finance.expectToast('驳回成功');
    };
    await tapUntilVisible(cardOf(finance, alone), finance.heading('项目奖详情'));
    await reject();
    await openBatch();
    await reject();
    for (const report of [alone, ...batch]) await expect(cardOf(finance, report)).toContainText('审核驳回');
  });

  await test.step('the case site corrects, and finance passes', async () => {
    // Rejected reports are sent again one at a time, including those first confirmed as a batch.
    for (const report of [alone, ...batch]) await submit(report, '重新提交');
    const pass = async () => {
      await finance.button('通过').click();
      await finance.confirm();
      await finance.expectToast('通过成功');
    };
    await tapUntilVisible(cardOf(finance, alone), finance.heading('项目奖详情'));
    await pass();
    await openBatch();
    await pass();
    await page.getByRole('tab', { name: '已申请列表' }).click();
    // Waits until at least half of the card is in view, so the drag doesn't begin while the tab is
    // still changing.
    await expect(cardOf(agent, alone)).toBeInViewport({ ratio: 0.5 });
    // Pulls the list down by 260 pixels before the statuses that finance has changed are read.
    await agent.drag([180, 300], [180, 560]);
    for (const report of [alone, ...batch]) await expect(cardOf(agent, report)).toContainText('待打款');
  });

  await test.step('the agent takes his money out', async () => {
    await page.goBack();
    await agent.tab('我的').click();
    // Opening the envelope brought 8.88, and withdrawing everything must leave 0.00.
    await tapUntilVisible(agent.button('注册领红包 积分兑黄金'), agent.button('红包提现'));
    await agent.button('红包提现').click();
    await agent.text('全部提现').click();
    await agent.button('确认提现').click();
    await expect(agent.text(/您的提现申请已经收到/)).toBeVisible();
    await agent.confirm();
    await expect(agent.text('当前可提现0.00元')).toBeVisible();
  });
});
