/*
 * Tests the pages on which an estate's policies are edited and its facts and contract are audited.
 * Each test takes an estate from app.backend.records, acts on the page, and then checks the page,
 * the requests sent or the record itself. The records are live: a decision made on the page
 * changes the object that the test holds. Intercepted responses stand for slow, failing or
 * incomplete answers.
 */
import { type App, expect, test } from './app.ts';
import { row } from './formSteps.ts';

const openEstate = (app: App, id: string) => app.goTo('HouseDetail', { id });

test('a new commission policy appears in the catalogue and in the log', async ({ app, page }) => {
  await app.open('operator');
  const estate = app.backend.records.estates[0];
  if (!estate) throw new Error('no estate');
  await openEstate(app, estate.id);
  await app.button('更多').click();
  await app.text('编辑佣金政策').click();
  const policy = page.getByRole('textbox', { name: '佣金政策' });
  await expect(policy).toHaveValue(estate.commission.text);
  await expect(app.text(estate.commission.effectiveDate.slice(0, 10)).last()).toBeVisible();
  await policy.fill('成交后全额结佣');
  // The delay keeps the first request under way while the second click of the double click
  // arrives. The list compared below has one element, so a second request would fail the test.
  app.backend.intercept('/house/editCommissionPolicy', { delay: 300 });
  await app.text('发布').dblclick();
  await expect(app.toast()).toHaveText('编辑成功');
  await expect(policy).toBeHidden();
  // Only the text was edited. The disclaimer and the date must be sent along unchanged.
  expect(app.requestsTo('/house/editCommissionPolicy')).toEqual([
    {
      commissionPolicy: '成交后全额结佣',
      commissionPolicyDisclaimers: estate.commission.disclaimer,
      commissionPolicyEffectiveTime: estate.commission.effectiveDate,
      newHouseId: estate.id,
    },
  ]);
  await app.clearToast();
  // Attached is enough here, since the text may lie outside the visible part of the page.
  await expect(app.text('成交后全额结佣')).toBeAttached();

  await app.button('更多').click();
  await app.text('操作日志').click();
  await expect(app.text('【佣金政策】').first()).toHaveCSS('color', 'rgb(51, 125, 224)');
  // Today's entries stand under one common heading, which must not be repeated.
  await expect(app.text('今天')).toHaveCount(1);
});

test('a policy that is too long can be shortened, not lengthened', async ({ app, page }) => {
  await app.open('operator');
  // The page opens with 520 characters, more than it lets a user type. Backspace leaves 519, and
  // the 金 typed next is refused because the text is still not below the limit.
  await app.goTo('HousePolicyEdit', {
    newHouseId: 'estate-1',
    content: '佣'.repeat(520),
    isCommissionPolicy: true,
  });
  const policy = page.getByRole('textbox', { name: '佣金政策' });
  await policy.press('End');
  await policy.press('Backspace');
  // Typed key by key, as a user would, because fill would replace the whole text.
  await policy.pressSequentially('金');
  await expect(policy).toHaveValue('佣'.repeat(519));
});

test('an incentive policy needs a text and a date', async ({ app, page }) => {
  await app.open('operator');
  const newHouseId = app.backend.records.estates[0]?.id ?? '';
  const open = (content: string) =>
    app.goTo('HousePolicyEdit', { newHouseId, content, isCommissionPolicy: false });
  // The first case lacks the text, the second only the date. The text is asked for first, as both
  // are missing in the first case. The defaults merely satisfy the types.
  for (const [content = '', told = ''] of [
    ['', '请填写激励政策'],
    ['每套奖励一千元', '请选择生效日期'],
  ]) {
    await open(content);
    await expect(app.heading('激励政策 *')).toBeVisible();
    await expect(app.text('免责申明')).toBeHidden();
    await app.text('发布').click();
    await app.expectToast(told);
    // Leaves the page and waits until it is gone, so that the next case starts on a new one.
    await page.goBack();
    await expect(app.text('发布')).toBeHidden();
  }
  // Both refusals happen on the page: no request may have reached the backend.
  expect(app.backend.calls.some(({ path }) => path === '/house/editIncentivePolicy')).toBe(false);
});

test('once the missing facts are filled in, an estate can be published at once', async ({ app }) => {
  await app.open('operator');
  const [estate] = app.backend.records.estates;
  if (!estate) throw new Error('no estate');
  // Changes the record itself, so that the backend too knows a text but no date.
  estate.incentive = { ...estate.incentive, text: '每套奖励一千元', effectiveDate: '' };
  const policy = { content: estate.incentive.text, isCommissionPolicy: false };
  await app.goTo('HousePolicyEdit', { newHouseId: estate.id, ...policy });
  await app.text('发布').click();
  await app.expectToast('请选择生效日期');
  await row(app, '生效日期').click();
  await app.text('确定').click();
  // The first press was refused. The same button has to work right after the date is confirmed, so
  // there is deliberately no wait before this press.
  await app.text('发布').click();
  await app.expectToast('编辑成功');
});

const CHECK = '/buildingManage/check';
const openReview = (app: App, id: string) => app.goTo('EstateDetailFullInfoRevision', { id, type: 2 });
/**
 * Finds the first estate in a given state: 1 waits for its audit, 2 has passed and 3 is rejected.
 * It returns the record itself, not a copy, so its status can be read again after an audit.
 */
const withRelease = ({ backend }: App, wanted: number) => {
  const estate = backend.records.estates.find(({ release }) => release.status === wanted);
  if (!estate) throw new Error('no such estate');
  return estate;
};

test('an auditor reads what is known about an estate and passes it', async ({ app, page }) => {
  await app.open('auditor');
  const estate = withRelease(app, 1);
  await app.tab('房源').click();
  // Matches only a total that doesn't start with 0, so the count is not read before the catalogue
  // has loaded.
  const total = app.text(/^项目共[1-9]/).first();
  await expect(total).toBeVisible();
  const inCatalogue = Number((await total.textContent())?.replace(/\D/g, ''));
  await app.goTo('EstateRevision');
  // Counts the requests for page 1 only. Loading further pages of the list is not a refresh.
  const refreshes = () =>
    app.requestsTo('/house/new/manage/page').filter(({ page: number }) => number === 1).length;
  await app.tap(app.text(estate.name).first());
  await expect(app.text('待审核').last()).toBeVisible();

  const section = page.getByRole('tab', { name: '角色信息' });
  await section.click();
  await expect(app.heading('角色信息')).toBeInViewport();
  // For half a second after a tap, scrolling doesn't select tabs. Wait until that is over.
  await page.waitForTimeout(700);
  await expect(section).toHaveAttribute('aria-selected', 'true');
  // The other direction: scrolling to a section selects its tab.
  await app.heading('楼盘基本信息').scrollIntoViewIfNeeded();
  await expect(page.getByRole('tab', { name: '楼盘基本信息' })).toHaveAttribute('aria-selected', 'true');

  // A pass that fails for lack of a network must leave the page usable, so that the same button
  // works once the network is back.
  await page.context().setOffline(true);
  await app.text('通过').click();
  await expect(app.toast()).toHaveText('审核失败');
  await page.context().setOffline(false);
  await app.clearToast();
  // Counted after the failed attempt, so that the one refresh expected below comes from the
  // successful pass.
  const before = refreshes();
  await app.text('通过').click();
  await expect(app.toast()).toHaveText('审核通过成功');
  await expect(app.heading('楼盘信息')).toBeHidden();
  await expect.poll(refreshes).toBe(before + 1);
  expect(app.requestsTo(CHECK).at(-1)).toEqual({ houseId: estate.id, status: 2, type: 0 });
  expect(estate.release.status).toBe(2);
  await app.goTo('MainTab');
  // Polled, because the catalogue may still show its old total on return. The estate that passed
  // adds exactly one.
  await expect
    .poll(async () => Number((await total.textContent())?.replace(/\D/g, '')))
    .toBe(inCatalogue + 1);
});

test("a contract stays on the page while the estate's name is loaded again", async ({ app }) => {
  const BASE = '/buildingManage/detailInfo/base';
  await app.open('auditor');
  const estate = app.backend.records.estates.find(({ contract }) => contract.status === 1);
  if (!estate) throw new Error('no pending contract');
  app.backend.intercept(BASE, { status: 500 });
  await app.goTo('EstateDetail', { id: estate.id, type: 1 });
  await expect(app.entry('楼盘名称')).toContainText('加载失败');
  // Held back before the reload is tapped, so that the page can be examined while the name is on
  // its way. The audit button must stay visible in that time.
  const lift = app.backend.intercept(BASE, { isHeld: true });
  await app.text('重新加载').click();
  await expect(app.text('加载失败')).toBeHidden();
  await expect(app.button('审核通过')).toBeVisible();
  await app.releaseResponse(lift);
  await expect(app.entry('楼盘名称')).toContainText(estate.name);
});

test('a rejection says why, and who may edit the estate sees it', async ({ app, page }) => {
  await app.open('manager');
  const estate = withRelease(app, 1);
  // For a pending estate, users who may both edit and audit see "编辑" here, but not "通过".
  await openReview(app, estate.id);
  await expect(app.text('编辑')).toBeVisible();
  await expect(app.text('通过')).toBeHidden();
  await page.goBack();
  await openReview(app, withRelease(app, 2).id);
  await expect(app.text('审核通过').last()).toBeVisible();
  await expect(app.text('编辑')).toBeHidden();

  // Clears what the manager's session stored in the browser before the auditor opens the app.
  await page.evaluate(() => localStorage.clear());
  await app.open('auditor');
  await openReview(app, estate.id);
  await app.text('驳回').click();
  await page.getByPlaceholder('请输入驳回原因').fill('户型图不清晰');
  await app.text('提交').click();
  await app.expectToast('驳回成功');
  await expect(app.tab('首页')).toBeVisible();

  // The first load fails. The reload offered by the page then gets the real answer, with the
  // reason for the rejection.
  app.backend.intercept('/newHouse/detail', { status: 500 });
  await openReview(app, estate.id);
  await app.text('加载失败，点击重新加载').click();
  await expect(app.text('户型图不清晰')).toBeVisible();
  await expect(app.text('通过')).toBeHidden();
  await app.text('历史驳回').click();
  await expect(app.heading('历史驳回原因')).toBeVisible();
  // The reason is already on the page behind, so the last match is the one in the history.
  await expect(app.text('户型图不清晰').last()).toBeVisible();
});

test('facts, contract and notes of an estate are shown in tabs', async ({ app, page }) => {
  await app.open('auditor');
  await app.goTo('EstateDetailRevision', { id: withRelease(app, 1).id, type: 2 });
  await expect(app.text('通过')).toBeVisible();
  const contract = page.getByRole('tab', { name: '合同信息' });
  await contract.click();
  await expect(contract).toHaveAttribute('aria-selected', 'true');
  await expect(app.heading('合同信息')).toBeInViewport();
  // Swiping 270 pixels to the right goes back from the contract to the tab before it.
  await app.drag([60, 400], [330, 400]);
  await expect(page.getByRole('tab', { name: '楼盘信息' })).toHaveAttribute('aria-selected', 'true');
  await app.text('通过').click();
  await expect(app.toast()).toHaveText('审核通过成功');
  await expect(contract).toBeHidden();
});

test('a rejected estate is corrected and waits for its audit again', async ({ app }) => {
  await app.open('operator');
  const estate = withRelease(app, 3);
  await openReview(app, estate.id);
  await expect(app.text('历史驳回')).toBeVisible();
  await app.text('编辑').click();
  // Saved without a change: saving alone moves the estate from 3, rejected, back to 1, waiting.
  await app.text('保存').click();
  await expect(app.toast()).toHaveText('保存成功');
  await expect(app.text('待审核').last()).toBeVisible();
  await expect(app.text('历史驳回')).toBeHidden();
  expect(estate.release.status).toBe(1);
});

test('an estate and a log with gaps can be read all the same', async ({ app, page }) => {
  await app.open('auditor');
  // The only role has neither a title nor a list. The page must show a placeholder instead of
  // failing on null.
  app.backend.intercept('/newHouse/detail', {
    data: { houseInfo: { releaseAuditStatusCode: '3' }, roleInfo: [{ title: null, list: null }] },
  });
  await openReview(app, 'estate-with-gaps');
  await expect(app.text('（暂无）')).toBeVisible();
  await page.goBack();
  // An empty action stands before a real one, which must be shown all the same.
  app.backend.intercept('/house/log', {
    data: { page: 1, totalPages: 1, totalRecords: 1, data: [{ id: '1', actionLogs: [null, '新增楼盘'] }] },
  });
  await app.goTo('HouseOperationLogList', { id: 'estate' });
  await expect(app.text('新增楼盘')).toBeVisible();
});
