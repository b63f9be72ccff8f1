/*
 * Checks that typed words and picked entries follow what the user does and what the backend holds.
 * The first test reads the keywords of the requests sent; the second changes backend records
 * behind an open page. Both drag the list downwards to refresh it.
 */
import { callsOn } from '../backend/testBackend.ts';
import { expect, test } from './app.ts';
import { cardOf, openLooks } from './awardSteps.ts';

test('a word that was typed but not searched for narrows the list only when the user asks again', async ({
  app,
  page,
}) => {
  // Collects the keywords in the order sent. Slicing at count later leaves the requests made after
  // that point.
  const words = () => app.sent('/management/getCompanyList').map(({ keyword }) => keyword);
  await app.open('manager');
  await app.goTo('StoreMain');
  await expect.poll(words).toEqual(['']);
  await app.button('搜索').click();
  await page.getByPlaceholder(/^公司名称/).fill('禾邻');
  await app.text('取消').click();
  const count = words().length;
  await page.evaluate(() => zvhm.emit('recordsChanged', ['partners']));
  // The reload caused by the event still uses the empty keyword, although 禾邻 was typed; the pull
  // is what sends it.
  await expect.poll(() => words().slice(count)).toEqual(['']);
  await app.drag([180, 300], [180, 560]);
  await expect.poll(() => words().slice(count)).toEqual(['', '禾邻']);
});

test('a pick that a colleague has settled leaves the batch when the list is pulled', async ({
  app,
  backend,
}) => {
  const looks = openLooks(backend);
  const agent = backend.records.accounts.find(({ login }) => login === 'agent');
  if (!agent) throw new Error('no agent');
  backend.records.payAccounts.set(agent.userId, {
    id: 'pay',
    accountName: '晴川',
    accountId: '2088',
    accountType: 1,
  });
  const as = callsOn(backend.records);
  const ids = looks.map(({ id }) => id);
  as('agent')('POST /projectAward/applyApplication', ids);
  await app.open('operator');
  await app.goTo('ProjectAwardBatchList', { type: 0 });
  for (const { report } of looks) await cardOf(app, report.number).click();
  await expect(app.text('已选3个申请单')).toBeVisible();
  // This call bypasses the page, which goes on showing three picks until the list is pulled.
  as('operator')('POST /projectAward/confirmApplication', { fileList: null, lookIds: [ids[1]] });
  // Back to the top first, so that the drag pulls the list instead of scrolling it.
  await app.page.mouse.wheel(0, -2000);
  await app.rest();
  await app.drag([180, 300], [180, 560]);
  await expect(app.text('已选2个申请单')).toBeVisible();
  await app.button('确认').click();
  await app.confirm();
  await expect(app.toast()).toHaveText('提交成功');
});
