/*
 * Checks what happens when the user leaves the app and comes back: fresh data must load without
 * harming what is on the page. Each test opens a page, calls `comeBack` and then looks at the
 * result.
 */
import { notify } from '../backend/records/messages.ts';
import { expect, test } from './app.ts';
import { openOrders } from './orderSteps.ts';
import { tapUntilVisible } from './people.ts';

test('the app shows new messages when the user returns to it', async ({ app, backend: { records } }) => {
  await app.open('agent');

  await app.tab('消息').click();
  await app.text('系统消息').click();
  await expect(app.text('全部已读').last()).toBeVisible();
  const agent = records.accounts.filter(({ login }) => login === 'agent');
  // Written straight to the records after the list has loaded, so the app can only show it by
  // loading again.
  notify(records, agent, { about: 'system', title: '门店搬迁', content: '门店已迁至新址。' });
  await app.comeBack();
  await expect(app.text(/门店搬迁/).first()).toBeVisible();
});

test('typed amounts remain when the user leaves the app for a while', async ({ app, page }) => {
  await app.open('auditor');
  await openOrders(app, '认购');
  await tapUntilVisible(app.visibleText('待审核').first(), app.field('供应商打款'));
  await app.field('供应商打款').fill('60000');
  // Listens before the return, so a quick response isn't missed. Checking the field before the
  // reload has settled would pass even if the reload then overwrote the amount.
  const loaded = page.waitForResponse((response) => /subscribe/i.test(response.url()));
  await app.comeBack();
  await loaded;
  await app.settle();
  await expect(app.field('供应商打款')).toHaveValue('60000');
});

test('customers selected for an agent are not loaded one by one', async ({ app, page, backend }) => {
  const customers = backend.records.customers
    .filter(({ agent, store }) => !agent && store.id === 'store-1')
    .map(({ id, name }) => ({ id, name }));
  await app.open('manager');
  await app.goTo('CustomerAgent', { storeId: 'store-1', customers });
  await expect(app.text('陈晓明')).toBeVisible();
  const loaded = page.waitForResponse('**/agent/page/list');
  await app.comeBack();
  await loaded;
  await app.settle();
  // Only meaningful once everything has settled, since a request could still follow.
  expect(app.requestsTo('/customPool/list')).toEqual([]);
});
