/*
 * Tests the tabbed lists of orders: their filters, expandable rows, reloading and paging. Small
 * helpers open the lists, set a filter and read the body of the latest request, so that a test can
 * compare the codes sent with the rows shown. Several tests change the backend's records midway,
 * as a colleague would, and then check what the list makes of it. Others hold responses or let
 * them fail. Before a test expects rows to be gone, it often waits for others to be there, as an
 * empty list would pass too.
 */
import { type App, expect, test } from './app.ts';

async function openOrders(app: App, button = '新房报备') {
  await app.text(button).first().click();
  // Waits until the first tab is selected, so that callers start from a known list.
  await expect(app.pageTab('报备')).toHaveAttribute('aria-selected', 'true');
}

/**
 * Returns the latest body, since a list asks again after each change of its filter. Without any
 * such call the result is undefined, which matches no expected object.
 */
const lastCall = (app: App, path: string) =>
  app.backend.calls.findLast((call) => call.path === `/estateOperation/${path}`)?.body;

/** Chooses in the filter of the visible list. */
async function filterBy(app: App, role: 'checkbox' | 'radio', ...choices: string[]) {
  await app.button('筛选').click();
  // Names match as substrings by default, so 待审核 would also find 认购待审核. The exact match prevents
  // that.
  for (const name of choices) await app.page.getByRole(role, { name, exact: true }).click();
  await app.text('确定').click();
}

// Revisits are a tab of their own for the auditor, while the agent gets a switch within the
// viewings instead.
for (const { login, button, captions, hasSwitch } of [
  {
    login: 'agent',
    button: '新房报备',
    captions: ['报备', '带看', '认购', '草网签', '成销', '成交'],
    hasSwitch: true,
  },
  {
    login: 'auditor',
    button: '报备审核',
    captions: ['报备', '带看', '复访', '认购', '草网签', '成销', '成交'],
    hasSwitch: false,
  },
])
  test(`${login} finds the orders in tabs`, async ({ app, page }) => {
    await app.open(login);
    await openOrders(app, button);
    // Picks the strip that contains the reports tab, so that tabs of another strip on the page are
    // not counted.
    const strip = page.getByRole('tablist').filter({ has: app.pageTab('报备') });
    await expect(strip.getByRole('tab')).toHaveText(captions);
    await app.pageTab('带看').click();
    await expect(app.pageTab('首访')).toHaveCount(hasSwitch ? 1 : 0);
  });

test('each kind of order is filtered by its own codes', async ({ app }) => {
  await app.open('auditor');
  await openOrders(app, '报备审核');

  await app.pageTab('草网签').click();
  await expect(app.visibleText('审核通过').first()).toBeVisible();
  await filterBy(app, 'checkbox', '退单中');
  await expect(app.visibleText('审核通过')).toHaveCount(0);
  await expect(app.visibleText('退单中').first()).toBeVisible();
  // The same caption stands for different codes: 退单中 is sent as 4 for draft signings, but as 5 for
  // subscriptions below, where 2 stands for 驳回.
  expect(lastCall(app, 'draftList')).toMatchObject({ status: [4], createTimeStart: null });

  await app.pageTab('认购').click();
  await expect(app.visibleText('审核通过').first()).toBeVisible();
  await filterBy(app, 'checkbox', '驳回', '退单中');
  await expect(app.visibleText('审核通过')).toHaveCount(0);
  expect(lastCall(app, 'subscriptList')).toMatchObject({ status: [2, 5] });

  await app.pageTab('成交').click();
  // The second status replaces the first, as both are radio buttons of one group. That is why a
  // single code is expected below, although two were tapped. The agency belongs to another group
  // and stays chosen along with it.
  await filterBy(app, 'radio', '认购待审核', '成销待审核', '筑见代理');
  await expect(app.visibleText('成销待审核').first()).toBeVisible();
  await expect(app.visibleText('筑见代理').first()).toBeVisible();
  expect(lastCall(app, 'agentList')).toMatchObject({ status: [7] });

  await app.pageTab('复访').click();
  await filterBy(app, 'radio', '审核通过', '复访一次');
  // No row is awaited in this tab, so the request may still be on its way when the check starts.
  // Polling waits for it.
  await expect
    .poll(() => lastCall(app, 'takeLookAgainList'))
    .toMatchObject({ status: 1, takeLookAgainCount: 1, takeLookTimeStart: null, cooperativeCompanyId: '' });
});

test('a rejected order shows its reason, and the list its end', async ({ app, page }) => {
  await app.open('agent');
  await openOrders(app);
  await app.pageTab('认购').click();
  await filterBy(app, 'checkbox', '驳回');
  await expect(app.visibleText(/^驳回原因：/).first()).toBeVisible();
  await expect(app.visibleText('审核通过')).toHaveCount(0);
  // One turn of the wheel may only reach the end of the rows loaded so far. The block is therefore
  // repeated, and the short timeout lets it scroll again soon. The pointer has to be above the
  // list, because the wheel acts on what lies beneath it.
  await expect(async () => {
    await page.mouse.move(180, 600);
    await page.mouse.wheel(0, 5000);
    await expect(app.visibleText('已加载全部数据')).toBeInViewport({ timeout: 500 });
  }).toPass();
});

test('a user who may not record a viewing can still open an existing one', async ({ app, page, backend }) => {
  const [takeLook] = backend.records.takeLooks;
  if (!takeLook) throw new Error('no viewing');
  const row = { id: takeLook.report.id, takeLookId: takeLook.id, status: 1, newHouseName: '晴川府' };
  await page.route('**/estateOperation/reportList', async (route) => {
    const response = await route.fetch({ maxRetries: 2 });
    const json = await response.json();
    // Keeps the rest of the real response and replaces its data with a single page that holds one
    // row. The row carries the ids of an existing viewing, so the page behind its button has
    // something to load.
    json.data = { data: [{ ...row, isTakeLook: true, ableTakeLook: true }], page: 1, totalPages: 1 };
    await route.fulfill({ response, json });
  });
  await app.open('auditor');
  await openOrders(app, '报备审核');
  await app.button('查看带看单').click();
  await expect(app.heading('带看单')).toBeVisible();
});

test('a viewing expands to its subscriptions and revisits', async ({ app }) => {
  await app.open('agent');
  await openOrders(app);
  await app.pageTab('带看').click();
  // Searches for the viewing, since its place in the whole list varies.
  const { records } = app.backend;
  // Looks for a viewing that has both a subscription and a revisit, because the test expands both.
  const viewing = records.subscriptions.find(
    ({ takeLook }) =>
      takeLook.report.agent.login === 'agent' &&
      records.revisits.some((revisit) => revisit.takeLook === takeLook),
  )?.takeLook;
  await app.button('搜索').click();
  await app.page.getByPlaceholder(/^报备单号/).fill(viewing?.report.number ?? '');
  await app.page.keyboard.press('Enter');
  await expect(app.visibleText('报备单号：')).toHaveCount(1);
  const subscriptions = app.visibleText(/^已录认购/);
  await subscriptions.click();
  for (const label of ['认购编号', '认购金额', '认购日期', '认购状态'])
    await expect(app.visibleText(label).first()).toBeVisible();
  // Expanded cards stay expanded when the list reloads.
  const loaded = app.page.waitForResponse(/takeLookList/);
  await app.comeBack();
  await loaded;
  await app.settle();
  await expect(app.visibleText('认购编号').first()).toBeVisible();
  await subscriptions.click();
  await expect(app.visibleText('认购编号')).toHaveCount(0);

  // Revisits that fail to load stay collapsed. Another tap tries again.
  const revisits = app.visibleText(/^已录复访/);
  // The revisits fail twice in different ways: first with a message from the backend, which is
  // shown as it is, then with a bare error status, which leads to the general network message.
  app.backend.intercept('/estateOperation/takeLookAgainList', { code: 1, message: '复访单暂不可查' });
  await revisits.click();
  await expect(app.toast()).toHaveText('复访单暂不可查');
  await expect(app.visibleText('复访状态')).toHaveCount(0);
  // The first toast must be gone before the next failure, so that the two aren't mixed up.
  await expect(app.toast()).toBeHidden();
  app.backend.intercept('/estateOperation/takeLookAgainList', { status: 500 });
  await revisits.click();
  await app.expectToast('网络连接异常');
  const revisit = records.revisits.find(({ takeLook }) => takeLook === viewing);
  // Gives the revisit a status that can be recognized once the third tap loads it. If no revisit
  // was found, this changes nothing, and the check below fails.
  Object.assign(revisit ?? {}, { status: 'pending' });
  await revisits.click();
  await expect(app.visibleText('待审核')).toBeVisible();
  // A colleague has rejected the revisit. A pull-to-refresh shows that.
  Object.assign(revisit ?? {}, { status: 'rejected' });
  await app.drag([180, 300], [180, 560]);
  await app.tap(app.visibleText('驳回'));
  await expect(app.text('复访单').last()).toBeVisible();
  await expect(app.visibleText('驳回')).toBeVisible();
});

test('opening the filter keeps the agencies that are still loading', async ({ app }) => {
  const path = '/company/cooperative/getCompanyInfoList';
  // Set up before the app opens, so that it catches the first request for the agencies.
  const late = app.backend.intercept(path, { isHeld: true });
  await app.open('auditor');
  await openOrders(app, '报备审核');
  await expect.poll(() => app.requestsTo(path)).toHaveLength(1);
  // Should opening the filter ask for the agencies again, that request fails. The name expected
  // below can then come only from the first answer, which is still held at this point.
  app.backend.intercept(path, { status: 500 });
  await app.button('筛选').click();
  await app.releaseResponse(late);
  await expect(app.text('筑见代理')).toBeVisible();
});

test('after a look at an order that a colleague has settled, its row shows that', async ({ app }) => {
  await app.open('auditor');
  await openOrders(app, '报备审核');
  await filterBy(app, 'checkbox', '待审核');
  await expect(app.visibleText('审核通过')).toHaveCount(0);
  const number =
    (await app
      .visibleText(/^BB\d+$/)
      .first()
      .textContent()) ?? '';
  // The row was picked on the screen, so its record is looked up by the number shown there.
  // Changing it now leaves the list outdated until the user returns.
  const report = app.backend.records.reports.find((entry) => entry.number === number);
  Object.assign(report ?? {}, { status: 'rejected', checkRemark: '重复报备' });
  await app.tap(app.visibleText(number));
  await expect(app.entry('驳回原因')).toContainText('重复报备');
  await app.back();
  // Another row has to be visible first. Otherwise the settled report would also seem gone while
  // the list is still empty.
  await expect(app.visibleText(/^BB\d+$/).first()).toBeVisible();
  await expect(app.visibleText(number)).toHaveCount(0);
});

test('the list is unchanged when the user returns from an order', async ({ app }) => {
  await app.open('auditor');
  await openOrders(app, '报备审核');
  await app.pageTab('认购').click();
  await filterBy(app, 'checkbox', '待审核');
  await expect(app.visibleText('审核通过')).toHaveCount(0);
  await app.visibleText('报备单号：').first().click();
  await expect(app.text('认购单').last()).toBeVisible();

  // Goes to the lists while the order is still on top. The chosen tab and the filter must both
  // have survived.
  await app.goTo('EstateOperation');
  await expect(app.pageTab('认购')).toHaveAttribute('aria-selected', 'true');
  await expect(app.pageTab('复访')).toBeVisible();
  await expect(app.visibleText('待审核').first()).toBeVisible();
  await expect(app.visibleText('审核通过')).toHaveCount(0);

  await app.back();
  // Opened anew after leaving, the lists start without the filter, so passed orders appear again.
  await openOrders(app, '报备审核');
  await app.pageTab('认购').click();
  await expect(app.visibleText('审核通过').first()).toBeVisible();
});

test('a tab reacts to taps right after it was chosen', async ({ app, page }) => {
  await app.open('agent');
  await openOrders(app);
  await app.pageTab('成交').click();
  // Lets the first change of tabs finish, so that only the second one is in motion when the button
  // is tapped.
  await app.waitForScrollEnd();
  await app.pageTab('报备').click();
  // After 150 ms, the lists are still sliding.
  await page.waitForTimeout(150);
  await page.getByRole('button', { name: '新增报备' }).click();
  await expect(page.getByRole('heading', { name: /报备/ }).last()).toBeVisible();
});

test('while a colleague passes reports, the list leaves none of the others out and shows none twice', async ({
  app,
  page,
  backend,
}) => {
  const { reports } = backend.records;
  const pattern = reports.find(({ status }) => status === 'pending');
  if (!pattern) throw new Error('no report waits');
  // Adds 40 pending copies of a real report, BB2000 to BB2039. Their times end in the seconds 10
  // to 49, so each is different and has two digits, which keeps them in order when compared as
  // text.
  const waiting = Array.from({ length: 40 }, (_, index) => {
    const number = `BB${2000 + index}`;
    return { ...pattern, id: number, number, createdAt: `2026-12-01 10:00:${10 + index}` };
  });
  reports.push(...waiting);

  await app.open('auditor');
  await openOrders(app, '报备审核');
  await filterBy(app, 'checkbox', '待审核');
  const seen = new Set<string>();
  const numbers = () =>
    page
      .getByText(/^BB20\d\d$/)
      .filter({ visible: true })
      .allTextContents();
  const scroll = async () => {
    await page.mouse.wheel(0, 400);
    await app.waitForScrollEnd();
    const shown = await numbers();
    // A set drops duplicates, so it is smaller than the list as soon as a number is shown twice.
    expect(new Set(shown).size).toBe(shown.length);
    for (const number of shown) seen.add(number);
  };
  await page.mouse.move(180, 600);
  while (seen.size < 8) await scroll();
  // Passes up to eight reports that were already seen, which shortens the filtered list above the
  // current position. If the list simply asked for its next page, reports would be lost: with
  // pages of ten, for example, and the first eight gone, page two would begin at the former 19th
  // entry and skip the 11th to 18th.
  const passed = waiting.filter(({ number }) => seen.has(number)).slice(0, 8);
  for (const report of passed) report.status = 'passed';
  const end = app.visibleText('已加载全部数据');
  // The closing text counts as reached once its top edge lies above the bottom of the window, not
  // as soon as it exists further down.
  const isAtEnd = () =>
    end.evaluateAll((texts) => texts.some((text) => text.getBoundingClientRect().top < innerHeight));
  while (!(await isAtEnd())) await scroll();
  // Compares the numbers instead of a count, so that a failure names the reports left out. Those
  // passed midway had been seen before, so they don't appear here.
  expect(waiting.filter(({ number }) => !seen.has(number)).map(({ number }) => number)).toEqual([]);
});
