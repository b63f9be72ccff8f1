/*
 * Opens the lists of an agent's orders with the parameters a tap on the figures would pass, and
 * follows orders from there. `soldHome` picks one finished sale from the backend's records and
 * hands out the orders linked to it, so the tests know which numbers and names each page must
 * show. `openOrders` uses the same home to choose agent and store, and `front` limits the checks
 * to the page on top. The tests need a signed-in account before they call `openOrders`.
 */
import { type App, expect, test } from './app.ts';
import { tapUntilVisible } from './people.ts';

/** The visible tab of the top page. Covered pages remain in the document. */
const front = (app: App) =>
  app.page.locator('[role=tabpanel][aria-hidden=false], [role=tabpanel]:not([aria-hidden])').last();

/** A home sold by `agent`, with all its orders. */
function soldHome({ backend: { records } }: App) {
  // Starts from a passed sale because its earlier orders can be reached through its subscription.
  // The draft signing is found by identity: both records must hold the very same subscription
  // object, an equal copy wouldn't match.
  const sale = records.sales.find(
    ({ status, subscription }) => status === 'passed' && subscription.takeLook.report.agent.login === 'agent',
  );
  const draft = records.draftSignings.find(({ subscription }) => subscription === sale?.subscription);
  if (!sale || !draft) throw new Error('no sale');
  const { takeLook } = sale.subscription;
  return { sale, draft, subscription: sale.subscription, takeLook, report: takeLook.report };
}

/** Opens the list of an agent's orders, as a tap on the agent's figures does. */
function openOrders(app: App, showType: number, timeInfo = {}) {
  const { agent, store } = soldHome(app).report;
  return app.goTo('InnerCanalOperationList', {
    agentId: agent.userId,
    storeInfo: { storeId: store.id, storeName: store.name, managerName: agent.name },
    showType,
    timeInfo,
  });
}

test('an order leads to its later steps, and each page keeps its own data', async ({ app, page }) => {
  // Channel staff see a subscription's phone number without this grant.
  app.backend.records.accounts
    .find(({ login }) => login === 'inner')
    ?.grants.delete('showCustomerPhoneDetail');
  await app.open('inner');
  await openOrders(app, 0);
  const { report, subscription, draft } = soldHome(app);
  await page.getByRole('button', { name: '搜索' }).click();
  await page.getByPlaceholder('楼盘名称、楼盘地址').fill(report.estate.name);
  await page.keyboard.press('Enter');
  await tapUntilVisible(front(app).getByText(report.number), app.heading('报备单'));
  await expect(front(app)).toContainText(report.store.name);
  // The customer's name must stay off the report for this account, while the store's name is
  // shown.
  await expect(front(app)).not.toContainText(report.customer.name);

  await tapUntilVisible(page.getByRole('button', { name: '查看带看单' }).last(), app.heading('带看单'));
  await app.tap(page.getByRole('button', { name: /认购状态.*审核通过/ }).last());
  await expect(app.heading('认购单')).toBeVisible();
  await expect(front(app)).toContainText(subscription.number);
  await expect(front(app)).toContainText('客源电话');
  await tapUntilVisible(page.getByRole('button', { name: '查看草网签' }).last(), app.heading('草网签'));
  await expect(front(app)).toContainText(draft.contracts[0]?.contractNo ?? '');
  await tapUntilVisible(page.getByRole('button', { name: '查看成销单' }).last(), app.heading('成销'));
  await expect(front(app)).toContainText('楼盘信息');

  // Goes back through the pages in reverse order and checks each one's own number or label. If the
  // pages shared one store for the loaded order, the sale opened last would show up in the earlier
  // ones.
  for (const [title, text] of [
    ['草网签', draft.contracts[0]?.contractNo],
    ['认购单', subscription.number],
    ['带看单', '带看时间'],
    ['报备单', report.number],
  ] as const) {
    await app.back();
    await expect(app.heading(title)).toBeVisible();
    await expect(front(app)).toContainText(text ?? '');
  }
});

test('the lists use the period of the figures until another is chosen', async ({ app, page }) => {
  await app.open('outer');
  // The lists choose their backend path by this flag, so it has to be set before they open; the
  // check below expects the outer channel's path.
  await page.evaluate(() =>
    zvhm.appStore.dispatch({ type: 'CANAL_DATA_CHANGE_TYPE', isInnerCanal: false } as never),
  );
  await openOrders(app, 2, { startTime: '2026-01-01', endTime: '2026-01-31' });
  await expect(page.getByRole('tab', { name: '认购' })).toHaveAttribute('aria-selected', 'true');
  await expect(front(app)).toContainText('外渠');
  await expect(app.text('空空如也，暂无数据').first()).toBeVisible();
  const path = '/outerCanal/data/subscribe';
  // An array in `toMatchObject` must match in length too, so this also shows that a single request
  // was sent, with the given period and no status filter.
  expect(app.requestsTo(path)).toMatchObject([
    { startTime: '2026-01-01', endTime: '2026-01-31', statusList: [] },
  ]);

  await app.text('2026-01-01 ~ 2026-01-31').click();
  await app.text('重置').last().click();
  await app.text('确定').last().click();
  await expect(app.text('认购时间')).toBeVisible();
  await app.button('筛选').click();
  await page.getByRole('checkbox', { name: '审核通过' }).click();
  await app.text('确定').last().click();
  await expect(front(app).getByText('审核通过').first()).toBeVisible();
  await expect(front(app).getByText('退单中')).toHaveCount(0);
  // After the reset the period is sent as null, not as the dates the page was opened with.
  expect(app.requestsTo(path).at(-1)).toMatchObject({ startTime: null, endTime: null, statusList: [2] });
});

test('a count of an agent opens just those orders', async ({ app, page }) => {
  await app.open('inner');
  const { store, agent } = soldHome(app).report;
  await app.goTo('InnerCanalStoreData', { storeInfo: { storeId: store.id } });
  // Two levels up from the name is the block that also holds this agent's counts; other agents
  // have buttons with the same label.
  const counts = app.text(`经纪人：${agent.name}`).locator('xpath=../..');
  const count = counts.getByRole('button', { name: /^成销/ });
  // Takes the digits from the label, so 成销3 leads to 总数3个 in the list that opens.
  const number = /\d+/.exec(await count.innerText())?.[0];
  await app.tap(count);
  await expect(page.getByRole('tab', { name: '成销' })).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByText(`总数${number}个`).locator('visible=true')).toBeVisible();
});
