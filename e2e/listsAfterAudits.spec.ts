/*
 * Checks that a list is up to date when the user comes back from a record, whether the user or a
 * colleague has changed it. In the first tests the list responses are slowed down and the rows are
 * read once on return, so a list shown too early still has its old first row. In the last ones a
 * backend record is altered directly, and its row must follow after the record has been opened.
 * Rows are compared by their position on screen.
 */
import type { Records } from '../backend/records.ts';
import { type App, expect, test } from './app.ts';
import { cardOf } from './awardSteps.ts';
import { addPictures, pick, picture } from './formSteps.ts';
import { tapUntilVisible } from './people.ts';

/** The matching texts that are visible, from top to bottom. */
const numbers = (app: App, pattern: RegExp) =>
  app.visibleText(pattern).evaluateAll((texts) =>
    texts
      .map((text) => [text.getBoundingClientRect().top, text.textContent] as const)
      .sort(([one], [other]) => one - other)
      .map(([, text]) => text),
  );

// The pattern in number finds the text that identifies a row, pass is the label of the approving
// button, and question tells whether a confirmation follows it.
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
    // The filter may offer the state as a checkbox or as a radio button, so the locator below
    // accepts either.
    const choice = { name: '待审核', exact: true };
    await page.getByRole('checkbox', choice).or(page.getByRole('radio', choice)).click();
    await app.text('确定').click();
    // Waits until the filtered rows have replaced the approved ones. Reading earlier would take
    // the wrong first row.
    await expect(app.visibleText('审核通过')).toHaveCount(0);
    for (const path of [
      '/estateOperation/reportList',
      '/settlement/getList',
      '/buildingManage/buildingList',
      '/management/getCompanyList',
    ])
      backend.intercept(path, { delay: 400, times: Number.POSITIVE_INFINITY });
    // Approving the first row must bring the second to the top. From A, B, C the list goes to B,
    // C, and the next turn then starts with B and expects C.
    let [first, next] = await numbers(app, number);
    // Ends early if the list runs out, because first is then undefined.
    for (let turn = 0; first && turn < 3; turn += 1) {
      await app.tap(app.visibleText(first).first());
      await app.button(pass).click();
      if (question) await app.text('确认').click();
      await expect(app.visibleText('筛选').last()).toBeVisible();
      // Read once and without retrying, while the responses take 400 ms. Polling here would hide a
      // list that is still being reloaded.
      const shown = await numbers(app, number);
      expect(shown[0]).toBe(next);
      [first, next] = shown;
    }
  });

test('contracts are uploaded one after the other, each for the first estate in the list', async ({
  app,
  page,
  backend,
}) => {
  await app.open('operator');
  await app.goTo('Estate');
  const uploads = page.getByRole('tabpanel', { name: '楼盘待办' }).getByRole('button', { name: '上传合同' });
  await expect(uploads.first()).toBeVisible();
  // Slows the list down after its first load, so the delay affects the reload that follows the
  // upload.
  backend.intercept('/buildingManage/buildingList', { delay: 700, times: Number.POSITIVE_INFINITY });
  const [first, next] = await numbers(app, /^地址：/);
  await uploads.first().click();
  await page.getByRole('radio', { name: '楼盘进场函' }).click();
  await addPictures(app, 1, picture());
  await app.button('提交').click();
  await expect(uploads.first()).toBeVisible();
  // arrayContaining is negated, so this passes when the first address is no longer among the
  // visible ones.
  expect(await numbers(app, /^地址：/)).toEqual(expect.not.arrayContaining([first]));
  expect((await numbers(app, /^地址：/))[0]).toBe(next);
});

test('a customer who was given up is gone from the list before the agent returns to it', async ({
  app,
  page,
  backend,
}) => {
  const own = backend.records.customers.filter(({ agent }) => agent?.login === 'agent');
  // Joins the agent's customers into one pattern such as ^(A|B)$, so that a text counts only if it
  // is a customer's name and nothing more.
  const names = () => numbers(app, new RegExp(`^(${own.map(({ name }) => name).join('|')})$`));
  await app.open('agent');
  await app.tab('客源').click();
  await expect(app.text('写跟进').first()).toBeVisible();
  backend.intercept('/customer/list', { delay: 700, times: Number.POSITIVE_INFINITY });
  const [first = '', next] = await names();
  await app.tap(app.visibleText(first).first());
  await app.text('无效客户').click();
  await pick(app, '申请原因', '暂不考虑');
  await page.getByPlaceholder('输入原因').fill('已在外地买房');
  await app.text('提交').click();
  await expect(app.text('写跟进').first()).toBeVisible();
  // Here too the names are read once, so the reload must be over before the list is back in view.
  expect((await names())[0]).toBe(next);
});

/**
 * Describes one list for the tests below. The record returned by first is the backend's own
 * object, and the fields in states are written onto it, while texts holds what its row must then
 * read.
 */
interface ListedRecord {
  list: string;
  /**
   * Serves to count the list's requests. A path under /management also means that the list is a
   * tab of 门店管理.
   */
  path: string;
  /** The list's first record, and a text that identifies its row. */
  first: (records: Records) => [record: object | undefined, text: string | undefined];
  /** The record's fields before and after a colleague's decision. */
  states: [object, object];
  /** The status texts in the record's row, before and after the decision. */
  texts: [string, string];
}

const listedRecords: ListedRecord[] = [
  {
    list: '楼盘对账',
    path: '/settlement/getList',
    // Takes the first statement, or undefined if there is none, so the optional chaining is
    // needed.
    first: ({ houseStatements: [statement] }) => [statement, statement?.number],
    states: [{ status: 3 }, { status: 4 }],
    texts: ['待审核', '审核通过'],
  },
  {
    list: '店东对账',
    path: '/settlement/orderCombination/findPageListApp',
    first: ({ shopStatements: [statement] }) => [statement, statement?.number],
    states: [{ status: 11 }, { status: 13 }],
    texts: ['待店东确认', '待店东开票'],
  },
  {
    list: '变更审核',
    path: '/selling/change/list',
    // Looks for a change of type 1 instead of taking the first one. The row is identified by the
    // number of the subscription behind the sale.
    first({ sellingChanges }) {
      const addition = sellingChanges.find(({ type }) => type === 1);
      return [addition, addition?.sale.subscription.number];
    },
    states: [{ status: 3 }, { status: 6 }],
    texts: ['财务待审核', '财务通过'],
  },
  {
    list: '项目奖审核',
    path: '/projectAward/getApplicationCheckList',
    // Takes the award applied for last. toSorted works on a copy, so the order of the backend's
    // records stays as it was.
    first({ awardApplications }) {
      const [award] = awardApplications.toSorted((a, b) => b.appliedAt.localeCompare(a.appliedAt));
      return [award, award?.takeLook.report.number];
    },
    states: [{ status: 20 }, { status: 40 }],
    texts: ['待审核', '审核通过'],
  },
  {
    list: '公司管理',
    path: '/management/getCompanyList',
    // The highest changedAt comes first, so this is the company that was changed last.
    first({ companies }) {
      const [company] = companies.toSorted((a, b) => b.changedAt - a.changedAt);
      return [company, company?.name];
    },
    states: [{ status: 0 }, { status: 1 }],
    texts: ['待审核', '审核通过'],
  },
  {
    list: '门店管理',
    path: '/management/getStoreList',
    first({ stores }) {
      const [store] = stores.toSorted((a, b) => b.changedAt - a.changedAt);
      return [store, store?.name];
    },
    states: [{ status: 0 }, { status: 1 }],
    texts: ['待审核', '审核通过'],
  },
  {
    list: '合作公司',
    path: '/company/cooperative/getCompanyList',
    first: ({ agencies: [agency] }) => [agency, agency?.name],
    states: [{ isValid: true }, { isValid: false }],
    texts: ['有效', '无效'],
  },
  {
    list: '项目纠错',
    path: '/correct/getCorrectListByPage',
    first: ({ corrections: [correction] }) => [correction, correction?.number],
    states: [{ result: null }, { result: { text: '已更正', attachments: [], time: '2026-01-05 10:00:00' } }],
    texts: ['待处理', '处理完成'],
  },
  {
    list: '合同审核',
    path: '/buildingManage/buildingList',
    // The state belongs to the contract inside the estate, so that object is returned, while the
    // row is found by the estate's name.
    first({ estates }) {
      const estate = estates.find(({ contract }) => contract.status === 1);
      return [estate?.contract, estate?.name];
    },
    states: [{ status: 1 }, { status: 2 }],
    texts: ['待审核', '审核通过'],
  },
  {
    list: '楼盘管理',
    path: '/house/new/manage/page',
    // As with contracts, but the state lies in the release.
    first({ estates }) {
      const estate = estates.find(({ release }) => release.status === 1);
      return [estate?.release, estate?.name];
    },
    states: [{ status: 1 }, { status: 2 }],
    texts: ['待审核', '审核通过'],
  },
];

for (const { list, path, first, states, texts } of listedRecords)
  test(`${list}: a row shows a colleague's decision once its record was opened`, async ({ app, backend }) => {
    const [record, text = ''] = first(backend.records);
    // Written before the app opens, so the list's first response already has the earlier state,
    // whatever the record held.
    Object.assign(record ?? {}, states[0]);
    await app.open('manager');
    const isPartner = path.startsWith('/management');
    await app
      .text(isPartner ? '门店管理' : list)
      .first()
      .click();
    if (isPartner) await app.pageTab(list).click();
    // With 全部 chosen, the company can stay in the list after it has become invalid.
    if (list === '合作公司') {
      await app.button('筛选').click();
      await app.page.getByRole('radio', { name: '全部' }).first().click();
      await app.text('确定').click();
    }
    const row = cardOf(app, text);
    // The state may be shown as text or as an image with that alternative text.
    const reads = (state: string) => expect(row.getByText(state).or(row.getByAltText(state))).toBeVisible();
    await reads(texts[0]);
    // Opens the record and returns. Waiting for the requests to settle matters, because the row is
    // to follow what was loaded there.
    const look = async () => {
      await tapUntilVisible(row, app.text('状态').or(app.entry('楼盘名称').getByText(text)).last());
      await app.settle();
      await app.back();
    };
    await look();
    await reads(texts[0]);
    const queries = app.requestsTo(path).map((query) => JSON.stringify(query));
    // The Set drops repeated queries, so the arrays differ as soon as one was sent twice: [p1, p2,
    // p1] against [p1, p2]. Loading further pages is allowed, as their queries differ.
    expect(queries, 'a look alone loads no list again').toEqual([...new Set(queries)]);

    // Changes the same object without any event in the page, so the row can learn of it through
    // the second look.
    Object.assign(record ?? {}, states[1]);
    await look();
    await reads(texts[1]);
  });
