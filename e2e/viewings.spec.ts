/*
 * Tests viewings (带看) and their revisits (复访), from recording by an agent to the decision of a
 * checker. `takeLooks` picks suitable records straight from the backend, the tests act on them
 * through the page, and then compare both the page and the same record objects. Interceptions make
 * a request fail or come late, and the next request to that path gets the normal answer. Saving
 * and approving are often done with a double click, which must have the effect of one.
 */
import type { TakeLook } from '../backend/records/orders.ts';
import { type App, expect, test } from './app.ts';
import { addPhoto, pickTime } from './orderSteps.ts';
import { tapUntilVisible } from './people.ts';

/** Viewings with this status, newest first. Without `login`, those of all agents. */
function takeLooks({ backend }: App, status: string, login?: string) {
  // `filter` makes a new array, so sorting leaves the backend's own order alone. The entries are
  // still the backend's objects, which is why a test can read a changed `status` from them later.
  // The dates are compared as text.
  const found = backend.records.takeLooks
    .filter(
      ({ report, ...takeLook }) => takeLook.status === status && (!login || report.agent.login === login),
    )
    .sort((a, b) => b.createdAt.localeCompare(a.createdAt));
  // The type says that there are at least two matches, so that callers can destructure them
  // without checks. Nothing verifies this at run time: the sample records have to provide them.
  return found as [TakeLook, TakeLook, ...TakeLook[]];
}

test('an agent records a viewing, once', async ({ app, page, backend }) => {
  await app.open('agent');
  await app.text('新房报备').first().click();
  await app.text('录带看').first().click();
  await expect(page.getByRole('heading', { name: '带看信息' })).toBeVisible();
  // Before the viewing is saved, the customer's numbers can be called, but not shown in full.
  await expect(app.text('查看')).toHaveCount(0);
  await page.getByRole('button', { name: '拨打客源电话' }).click();
  await expect(page.getByRole('dialog')).toContainText('是否要拨打电话');
  await app.text('关闭').click();
  // From here on the page's timers can be moved forward by the test, which `runFor` does after the
  // save.
  await page.clock.install();

  // Going back asks for confirmation even though nothing has been entered yet. Cancelling must
  // keep the form open for the following steps.
  await app.back();
  await expect(app.text('确认退出当前页面吗？')).toBeVisible();
  await app.text('取消').click();
  // Saves at three stages to check the order of the demands: first the date, then the photo, and
  // only then is a request sent.
  await app.text('保存').last().click();
  await app.expectToast('请选择带看日期');
  await pickTime(app, '带看时间');
  await app.text('保存').last().click();
  await app.expectToast('请上传带看单');
  await addPhoto(app);

  // Fails only the first save. The form must keep its photo (1/8), so that the user can simply
  // save again.
  backend.intercept('/custom/takelook/save', { code: 500, message: '系统维护中' });
  await app.text('保存').last().click();
  await app.expectToast('系统维护中');
  await expect(app.text('上传1/8')).toBeVisible();
  // Counted after the failed save and before the double click, so exactly one new record is
  // allowed: with 5 before, 6 after.
  const count = backend.records.takeLooks.length;
  await app.text('保存').last().dblclick();
  await expect(app.toast()).toHaveText('新增成功');
  // Fires the timers of the next three seconds at once, so that the page moves on from the message
  // without a real wait.
  await page.clock.runFor(3000);
  await expect(app.text('查看带看单').first()).toBeVisible();
  expect(backend.records.takeLooks).toHaveLength(count + 1);
  expect(backend.records.takeLooks.at(-1)).toMatchObject({ status: 'pending', photos: [/./] });
});

test('a decision on a page opened from a message affects only its own viewing', async ({
  app,
  page,
  backend,
}) => {
  await app.open('auditor');
  const [first, second] = takeLooks(app, 'pending');
  const open = ({ id, report }: TakeLook) =>
    app.goTo('EstateTakeLookPage', { id, reportId: report.id, isCheck: true, hasReportInfo: true });
  const DETAIL = '/custom/takelook/detail/v3';
  // Holds the details of the first viewing only. The second one's arrive at once, and the first
  // one's come when the page already shows the second.
  const late = backend.intercept(DETAIL, { isHeld: true });
  await open(first);
  // The first page must have sent its request before the second opens. Otherwise the held response
  // could go to the second viewing.
  await expect.poll(() => backend.calls.some(({ path }) => path === DETAIL)).toBe(true);
  await open(second);
  // Takes the label's parent element, which contains the number too. `last()` picks the page
  // opened last, as earlier pages can remain in the document.
  const number = app.text('报备单号：').last().locator('xpath=..');
  await expect(number).toContainText(second.report.number);
  await app.releaseResponse(late);
  // The same check as before the release: the late answer must not replace the number of the
  // viewing on screen.
  await expect(number).toContainText(second.report.number);
  await page.getByRole('button', { name: '通过' }).click();
  await expect(app.text('确认审核通过该带看单信息吗？')).toBeVisible();
  await app.text('确认').dblclick();
  await expect(app.toast()).toHaveText('审核完成');
  await expect(page.getByRole('tab', { name: '报备', exact: true })).toBeVisible();
  expect([first.status, second.status]).toEqual(['pending', 'passed']);
  // Compares the whole list of requests, so a second one from the double click, or one with the
  // first viewing's id, would fail here.
  expect(app.requestsTo('/custom/takelook/check')).toEqual([{ id: second.id, status: 1 }]);

  await open(second);
  await expect(app.text('审核通过').last()).toBeVisible();
  await expect(page.getByRole('button', { name: '通过' })).toHaveCount(0);

  // The first viewing is still pending, so the same page can now show the other decision, a
  // rejection with its reason.
  await open(first);
  await page.getByRole('button', { name: '驳回' }).click();
  await page.getByRole('textbox', { name: '驳回原因' }).fill('照片看不清');
  await app.text('提交').click();
  await expect(app.toast()).toHaveText('驳回成功');
  await expect.poll(() => first.status).toBe('rejected');
  await expect(page.getByRole('tab', { name: '报备', exact: true })).toBeVisible();
  await open(first);
  await expect(app.text('照片看不清').last()).toBeVisible();
});

test('an agent marks a viewing as invalid', async ({ app, page }) => {
  await app.open('agent');
  // Limited to the agent's own viewings. Opened without `isCheck`, the page must not offer
  // approval.
  const [takeLook] = takeLooks(app, 'pending', 'agent');
  await app.goTo('EstateTakeLookPage', { id: takeLook.id, reportId: takeLook.report.id });
  await expect(page.getByRole('button', { name: '通过' })).toHaveCount(0);
  await app.text('无效带看单').click();
  await app.text('确认').click();
  await expect(app.toast()).toHaveText('无效成功');
  expect(takeLook.status).toBe('invalid');
});

test('a revisit is recorded, and shows on the page of its viewing', async ({ app, page, backend }) => {
  await app.open('agent');
  // Looks for a viewing without revisits, so that the count of 1 at the end can only come from
  // this test. Viewings are compared as objects, since a revisit refers to the viewing's record
  // itself.
  const takeLook = takeLooks(app, 'passed', 'agent').find(
    (entry) => !backend.records.revisits.some((revisit) => revisit.takeLook === entry),
  );
  if (!takeLook) throw new Error('no viewing without revisits');
  const open = () =>
    app.goTo('EstateTakeLookPage', { id: takeLook.id, reportId: takeLook.report.id, takeLookAgain: 1 });
  await open();
  await app.text('录复访').click();
  await expect(app.text('复访信息')).toBeVisible();
  // An untouched revisit form closes without a question. Below, once a time has been picked, going
  // back has to ask first.
  await app.back();
  await expect(app.text('复访信息')).toHaveCount(0);

  await page.clock.install();
  await app.text('录复访').click();
  await app.text('保存').last().click();
  await app.expectToast('请选择复访时间');
  await pickTime(app, '复访时间');
  await app.text('保存').last().click();
  await app.expectToast('请选择复访单');
  await app.back();
  await expect(app.text('确认退出当前页面吗？')).toBeVisible();
  await app.text('取消').click();
  await addPhoto(app);
  await app.text('保存').last().dblclick();
  await expect(app.toast()).toHaveText('保存成功');
  await page.clock.runFor(3000);
  await expect(page.getByRole('tab', { name: '报备', exact: true })).toBeVisible();
  // The double click on saving must leave a single revisit for this viewing.
  expect(backend.records.revisits.filter((revisit) => revisit.takeLook === takeLook)).toHaveLength(1);

  await open();
  await expect(app.text('复访信息(1)')).toBeVisible();
});

test('a revisit’s form appears together with the report above it, so that it doesn’t move', async ({
  app,
  backend,
}) => {
  await app.open('agent');
  const [takeLook] = takeLooks(app, 'passed', 'agent');
  // Keeps the report's details back, to see the page in between: the heading is there, but the
  // form has to wait. Calling `report` lets the answer go.
  const report = backend.intercept('/custom/takelook/detail/v3', { isHeld: true });
  await app.goTo('AddFollowupForm', { id: takeLook.id });
  await expect(app.text('报备信息')).toBeVisible();
  await expect(app.text('复访信息')).toHaveCount(0);
  await report();
  await expect(app.text('复访信息')).toBeVisible();
  await expect(app.entry('报备单号')).toContainText(takeLook.report.number);
});

test('a checker passes a revisit', async ({ app, page, backend }) => {
  await app.open('auditor');
  const revisit = backend.records.revisits.find(({ status }) => status === 'pending');
  if (!revisit) throw new Error('no pending revisit');
  await app.text('报备审核').first().click();
  await page.getByRole('tab', { name: '复访', exact: true }).click();
  await app.button('筛选').last().click();
  // Accepts the filter option as a radio button or as a checkbox.
  await page
    .getByRole('radio', { name: '待审核' })
    .or(page.getByRole('checkbox', { name: '待审核' }))
    .click();
  await app.text('确定').click();

  await tapUntilVisible(app.text(revisit.takeLook.report.number).last(), app.text('复访单：'));
  // Cuts the connection so that the approval fails before it reaches the backend. The revisit
  // stays pending, the page stays open, and the same button can be used again once the connection
  // is back.
  await page.context().setOffline(true);
  await page.getByRole('button', { name: '通过' }).click();
  await app.text('确认').click();
  await expect(app.toast()).toHaveText('通过失败');
  await page.context().setOffline(false);
  await app.wait(3000);
  await page.getByRole('button', { name: '通过' }).click();
  await app.text('确认').click();
  await expect(app.toast()).toHaveText('通过成功');
  await expect(app.text('复访单：')).toHaveCount(0);
  expect(revisit.status).toBe('passed');
});

test('revisits that could not be loaded can be reloaded', async ({ app, backend }) => {
  await app.open('auditor');
  const [revisit] = backend.records.revisits;
  if (!revisit) throw new Error('no revisit');
  const { id, report } = revisit.takeLook;
  const path = '/estateOperation/takeLookAgainList';
  // The first load fails with an HTTP error, the second with a code in the response, and the third
  // gets the real list. After both failures the text for reloading has to be there, so it is
  // tapped twice.
  backend.intercept(path, { status: 500 });
  await app.goTo('EstateTakeLookPage', { id, reportId: report.id });
  const retry = app.text('加载失败，点击重新加载');
  await retry.waitFor();
  // Without a login right, the response has no payload. That doesn't mean that there are no revisits.
  backend.intercept(path, { code: -29001 });
  await app.tap(retry);
  await app.confirm();
  await app.tap(retry);
  await expect(app.text(/^复访信息\(\d\)$/)).toBeVisible();
});

test('a viewing opened from a report leads back to the report, not to the viewing opened before', async ({
  app,
}) => {
  await app.open('auditor');
  // Uses two different viewings, A (`beneath`) and B. The pages stack up as viewing A, report of
  // B, viewing B, so going back must show the report of B and then viewing A with its own number.
  const [beneath, { report }] = takeLooks(app, 'passed');
  await app.goTo('EstateTakeLookPage', { id: beneath.id, reportId: beneath.report.id });
  await expect(app.heading('带看单')).toBeVisible();
  await app.goTo('EstateReportDetail', { reportId: report.id });
  // A double click may open only one page. With two, the first step back would show the viewing
  // again instead of the report.
  await app.button('查看带看单').dblclick();
  await expect(app.heading('带看单').last()).toBeVisible();
  await app.back();
  await expect(app.heading('报备单')).toBeVisible();
  await app.back();
  await expect(app.entry('报备单号')).toContainText(beneath.report.number);
});

test('a rejected revisit is shown as rejected on the way back', async ({ app, page, backend }) => {
  await app.open('auditor');
  const revisit = backend.records.revisits.find(({ status }) => status === 'pending');
  if (!revisit) throw new Error('no pending revisit');
  const { takeLook } = revisit;
  await app.goTo('EstateTakeLookPage', { id: takeLook.id, reportId: takeLook.report.id });
  // Starts from the heading, goes up two elements and taps the button in there. The heading
  // contains the count, so the viewing must have exactly one revisit.
  const open = () => app.tap(app.text('复访信息(1)').locator('xpath=../..').getByRole('button'));
  await open();
  const reason = page.getByRole('textbox', { name: '驳回原因' });
  await tapUntilVisible(page.getByRole('button', { name: '驳回' }), reason);
  await reason.fill('时间有误');
  await app.text('提交').click();
  await expect(app.toast()).toHaveText('驳回成功');
  // A viewing opened from the list leads back to the list, not to the viewing opened before.
  const viewings = page.getByRole('tab', { name: '带看', exact: true });
  await viewings.click();
  await app.tap(app.visibleText('报备单号：').first());
  await expect(app.heading('带看单').last()).toBeVisible();
  // Goes back twice: first to the list, where the tab must still be selected, then to the viewing
  // that the test began with.
  await app.back();
  await expect(viewings).toHaveAttribute('aria-selected', 'true');
  await app.back();
  // Opens the revisit again from the older page, which must show the new reason and no longer
  // offer a rejection.
  await open();
  await expect(app.text('时间有误')).toBeVisible();
  await expect(page.getByRole('button', { name: '驳回' })).toHaveCount(0);
});
