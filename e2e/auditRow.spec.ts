import { type App, expect, test } from './app.ts';

/** The texts of the cards in sight, from the top. */
const numbers = (app: App, pattern: RegExp) =>
  app.inSight(pattern).evaluateAll((texts) =>
    texts
      .map((text) => [text.getBoundingClientRect().top, text.textContent] as const)
      .sort(([one], [other]) => one - other)
      .map(([, text]) => text),
  );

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
    await page.getByRole('checkbox', choice).or(page.getByRole('radio', choice)).click();
    await app.text('确定').click();
    await expect(app.inSight('审核通过')).toHaveCount(0);
    for (const path of [
      '/estateOperation/reportList',
      '/settlement/getList',
      '/buildingManage/buildingList',
      '/management/getCompanyList',
    ])
      backend.disturb(path, { delay: 400, times: Number.POSITIVE_INFINITY });
    let [first, next] = await numbers(app, number);
    for (let turn = 0; first && turn < 3; turn += 1) {
      await app.tap(app.inSight(first).first());
      await app.button(pass).click();
      if (question) await app.text('确认').click();
      await expect(app.inSight('筛选').last()).toBeVisible();
      const shown = await numbers(app, number);
      expect(shown[0]).toBe(next);
      [first, next] = shown;
    }
  });
