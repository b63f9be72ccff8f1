/*
 * Checks that a list no longer shows a handled entry when the user returns to it. Each test notes
 * the first two cards, slows down the list's responses, handles the first card, and expects the
 * second to be on top as soon as the list is back. The delay makes a stale list stay long enough
 * to be noticed. `numbers` reads the cards by their position on the screen, as their order in the
 * document may differ.
 */
import { type App, expect, test } from './app.ts';
import { addPictures, pick, picture } from './formSteps.ts';

/** The texts of the cards in sight, from the top. */
const numbers = (app: App, pattern: RegExp) =>
  app.inSight(pattern).evaluateAll((texts) =>
    texts
      .map((text) => [text.getBoundingClientRect().top, text.textContent] as const)
      .sort(([one], [other]) => one - other)
      .map(([, text]) => text),
  );

// `number` matches the one text that identifies a card in its list, and `question` tells whether
// the audit asks for a confirmation.
for (const { login, list, number, pass, question } of [
  { login: 'auditor', list: '报备审核', number: /^BB\d+$/, pass: '通过', question: true },
  { login: 'finance', list: '楼盘对账', number: /^JS\d+$/, pass: '审核通过', question: false },
  { login: 'auditor', list: '合同审核', number: /^地址：/, pass: '审核通过', question: false },
  { login: 'auditor', list: '门店管理', number: /公司$/, pass: '通过', question: false },
])
  test(`${list}: after each audit the list is up to date before it can be tapped`, async ({
    app,
    page,
    backend,
  }) => {
    await app.open(login);
    await app.text(list).first().click();
    await app.button('筛选').click();
    const choice = { name: '待审核', exact: true };
    // Some lists offer the status as a checkbox and others as a radio button, so this takes
    // whichever exists.
    await page.getByRole('checkbox', choice).or(page.getByRole('radio', choice)).click();
    await app.text('确定').click();
    // Waits for the filtered list. Cards read earlier could include some that have been audited.
    await expect(app.inSight('审核通过')).toHaveCount(0);
    for (const path of [
      '/estateOperation/reportList',
      '/settlement/getList',
      '/buildingManage/buildingList',
      '/management/getCompanyList',
    ])
      backend.disturb(path, { delay: 400, times: Number.POSITIVE_INFINITY });
    let [first, next] = await numbers(app, number);
    // With cards A, B and C, auditing A must leave B on top, then C. If the list runs empty,
    // `next` and `shown[0]` are both undefined, and the loop ends.
    for (let turn = 0; first && turn < 3; turn += 1) {
      await app.tap(app.inSight(first).first());
      await app.button(pass).click();
      if (question) await app.text('确认').click();
      await expect(app.inSight('筛选').last()).toBeVisible();
      // Reads the cards once, without retrying: a retry would give a stale list time to catch up.
      const shown = await numbers(app, number);
      expect(shown[0]).toBe(next);
      [first, next] = shown;
    }
  });

test('contracts are uploaded one after the other, each for the estate that stands first', async ({
  app,
  page,
  backend,
}) => {
  await app.open('operator');
  await app.goTo('Estate');
  const uploads = page.getByRole('tabpanel', { name: '楼盘待办' }).getByRole('button', { name: '上传合同' });
  await expect(uploads.first()).toBeVisible();
  // Comes after the first load, so only the reload that follows the upload is slow.
  backend.disturb('/buildingManage/buildingList', { delay: 700, times: Number.POSITIVE_INFINITY });
  const [first, next] = await numbers(app, /^地址：/);
  await uploads.first().click();
  await page.getByRole('radio', { name: '楼盘进场函' }).click();
  await addPictures(app, 1, picture());
  await app.button('提交').click();
  await expect(uploads.first()).toBeVisible();
  expect(await numbers(app, /^地址：/)).toEqual(expect.not.arrayContaining([first]));
  expect((await numbers(app, /^地址：/))[0]).toBe(next);
});

test('a customer who was given up has left the list before his agent is back', async ({
  app,
  page,
  backend,
}) => {
  const own = backend.records.customers.filter(({ agent }) => agent?.login === 'agent');
  // Customers' names share no pattern, so this builds one from the records, such as `^(A|B)$` for
  // two customers.
  const names = () => numbers(app, new RegExp(`^(${own.map(({ name }) => name).join('|')})$`));
  await app.open('agent');
  await app.tab('客源').click();
  await expect(app.text('写跟进').first()).toBeVisible();
  backend.disturb('/customer/list', { delay: 700, times: Number.POSITIVE_INFINITY });
  const [first = '', next] = await names();
  await app.tap(app.inSight(first).first());
  await app.text('无效客户').click();
  await pick(app, '申请原因', '暂不考虑');
  await page.getByPlaceholder('输入原因').fill('已在外地买房');
  await app.text('提交').click();
  await expect(app.text('写跟进').first()).toBeVisible();
  // Not retried either, so the list must be right at the moment it reappears.
  expect((await names())[0]).toBe(next);
});
