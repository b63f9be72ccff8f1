/*
 * Covers the lists of statements and the way from selected sales to a saved statement. The tests
 * enter through a list or directly on the edit page, pick sales by their number, change amounts
 * and save, then compare `backend.records` or the recorded calls with what was entered.
 * `salesToPick` supplies sales that are still free, and `settle` puts one of them on another
 * statement behind the page's back, so that the next save is refused. The sales are compared as
 * objects, which works because the records share them. Further tests cover search, filters, roles
 * and the legibility of the lists.
 */
import type { Page } from '@playwright/test';
import type { Backend } from '../backend/server.ts';
import { type App, expect, test } from './app.ts';

/**
 * `isShop` chooses between the stores' and the developers' statements. The wait for the first
 * total makes sure that rows are there before a test taps anything.
 */
async function openList(app: App, account: string, isShop = false) {
  await app.open(account);
  await app.goTo('StateMent', { isShop });
  await expect(app.text('本次总计可结：').first()).toBeVisible();
}

const ticks = (page: Page) => page.getByRole('checkbox');

async function search(page: Page, placeholder: string, word: string) {
  await page.getByPlaceholder(placeholder).fill(word);
  await page.getByPlaceholder(placeholder).press('Enter');
}

/** Sales that a statement can include: two of one agency, and one of another. */
function salesToPick({ records }: Backend) {
  // Holds the sale objects themselves, so `has` finds a sale by identity and needs no id.
  const taken = new Set(records.houseStatements.flatMap(({ lines }) => lines.map(({ sale }) => sale)));
  const free = records.sales.filter(
    (sale) => sale.status === 'passed' && sale.subscription.companyIncome > 0 && !taken.has(sale),
  );
  const agencyOf = (sale: (typeof free)[number]) => sale.subscription.takeLook.report.estate.agency;
  const first = free[0];
  // Starts from the first free sale and looks for a partner within its agency and a counterpart
  // outside it. The test for `first` only matters when no sale is free; the check below then
  // throws.
  const second = free.find((sale) => first && sale !== first && agencyOf(sale) === agencyOf(first));
  const foreign = free.find((sale) => first && agencyOf(sale) !== agencyOf(first));
  if (!first || !second || !foreign) throw new Error('too few sales');
  return { first, second, foreign };
}

async function pickSale(page: Page, number: string) {
  await search(page, '请输入楼盘名称、地址、客源姓名、经纪人姓名、报备单号、代理商', number);
  // Waits for the search to leave one row, otherwise the click could meet several checkboxes. The
  // click toggles, so picking the same sale twice would deselect it.
  await expect(page.getByText('报备单号：')).toHaveCount(1);
  await ticks(page).click();
}

test('selected sales become a statement with the entered amounts', async ({ app, page, backend }) => {
  const { first, second, foreign } = salesToPick(backend);
  const numberOf = ({ subscription }: typeof first) => subscription.takeLook.report.number;
  await openList(app, 'operator');
  await app.button('生成对账单').click();
  await expect(app.text('报备单号：').first()).toBeVisible();
  // Nothing is selected yet, so the same button that opened this page now only reminds the user.
  await app.button('生成对账单').click();
  await expect(app.toast()).toHaveText('至少选中一个成销单');

  await pickSale(page, numberOf(first));
  await pickSale(page, numberOf(foreign));
  await expect(app.toast()).toHaveText('请选中同一代理商渠道下的成销单');
  // The search still shows the foreign sale, so this is its checkbox: a refused pick must not stay
  // ticked.
  await expect(ticks(page)).not.toBeChecked();
  await pickSale(page, numberOf(second));
  await app.button('预览对账单').click();
  await expect(app.heading('预览对账单')).toBeVisible();
  // The preview is for reading. Amounts can be changed only after going on to the edit page.
  await expect(app.text('修改金额')).toHaveCount(0);
  await app.button('编辑对账单').dblclick();
  await expect(app.heading('已选2个成销')).toBeVisible();

  const { commission } = first.subscription;
  // Locators are evaluated when they are used, so the dialog can be described before it is open
  // and serves for each later dialog as well.
  const card = page.getByRole('dialog');
  const amount = (name: string) => card.getByRole('textbox', { name });
  await page.getByRole('button', { name: '修改金额' }).first().click();
  // The clear button is absent until a field has the focus, which the click on the commission
  // gives it.
  await expect(card.getByRole('button', { name: /^清空/ })).toHaveCount(0);
  await amount('本次成交佣金').click();
  await card.getByRole('button', { name: '清空本次成交佣金' }).click();
  await expect(amount('本次成交佣金')).toHaveValue('');
  await amount('本次成交佣金').fill('1050');
  // Home and ArrowRight put the caret behind the 1, and Backspace leaves 050. Typing 2 and 3 at
  // the front then gives 23050. A caret that jumps to the end, or a field that drops the leading
  // zero while typing, would give another number.
  for (const key of ['Home', 'ArrowRight', 'Backspace', '2', '3']) await amount('本次成交佣金').press(key);
  await expect(amount('本次成交佣金')).toHaveValue('23050');
  await amount('本次成交佣金').fill(String(commission + 0.01));
  // A third decimal is not accepted, so the field keeps the value entered before it.
  await amount('本次成交佣金').fill('1.234');
  await expect(amount('本次成交佣金')).toHaveValue(String(commission + 0.01));
  // One cent above the remaining commission can be typed, but not confirmed. The dialog stays open
  // with the refusal.
  await card.getByText('确定').click();
  await expect(app.toast()).toHaveText('本次成交佣金应处于 0 至 剩余成交佣金 之间');
  // A lone minus sign is allowed as the beginning of a number, but is not yet an amount, so it
  // blocks the button.
  await amount('本次成交佣金').fill('-');
  await expect(app.button('确定')).toBeDisabled();
  await amount('本次成交佣金').fill('0.1');
  await amount('本次公司收入').fill('0.2');
  await amount('本次成交奖').fill('0');
  await card.getByText('确定').click();
  await expect(card).toBeHidden();

  // 0.1 + 0.2 must count as 0.3, not as 0.30000000000000004.
  await page.getByRole('button', { name: '修改本次总计可结' }).first().click();
  // The total may not fall below the sum of the parts: 0.29 is refused, while 0.3 equals 0.1 + 0.2
  // + 0 and must be accepted.
  await amount('本次总计可结').fill('0.29');
  await card.getByText('确定').click();
  await expect(app.toast()).toHaveText(/^本次总计可结不能小于/);
  await amount('本次总计可结').fill('0.3');
  await card.getByText('确定').click();
  await expect(app.text('¥0.30')).toBeVisible();

  // Unticks the second sale, so the statement is saved with the first one alone.
  await ticks(page).nth(1).click();
  await expect(app.heading('已选1个成销')).toBeVisible();
  await app.button('保存并生成对账单').dblclick();
  await expect(app.heading('楼盘对账')).toBeVisible();
  await expect(app.text('¥0.30')).toBeVisible();
  await expect(app.text('待审核').first()).toBeVisible();
  // The newest statement stands first in the records. Had the double click saved twice, the entry
  // after it would contain the same sale, which the last check rules out.
  const [made, older] = backend.records.houseStatements;
  expect(made?.lines).toEqual([
    { sale: first, commission: 0.1, companyIncome: 0.2, dealPrize: 0, total: 0.3 },
  ]);
  expect(older?.lines.map(({ sale }) => sale)).not.toContain(first);
});

test('each sale is submitted with the number that it was loaded with', async ({ app, backend }) => {
  const { first, second } = salesToPick(backend);
  await app.open('operator');
  // Opens the edit page without the list, with a different number for each sale, so that a mix-up
  // between them would show.
  await app.goTo('EditStateMent', {
    editType: 2,
    selectedData: [
      { sellId: first.id, settlementNo: 'JS1' },
      { sellId: second.id, settlementNo: 'JS2' },
    ],
  });
  await app.button('保存并生成对账单').click();
  // Polls the recorded calls because the click returns before the request has arrived. `findLast`
  // takes the latest save, and the array fixes both the number of sales and their order.
  await expect
    .poll(() => backend.calls.findLast(({ path }) => path === '/settlement/addSettlement')?.body)
    .toMatchObject({ param: [{ settlementNo: 'JS1' }, { settlementNo: 'JS2' }] });
});

/** A colleague puts the sale on a statement. */
const settle = ({ records }: Backend, sale: Backend['records']['sales'][number]) =>
  records.houseStatements
    .find(({ status }) => status === 3)
    ?.lines.push({ sale, commission: 1, companyIncome: 0, dealPrize: 0, total: 1 });

test('a sale that a colleague has settled meanwhile is removed from the selection', async ({
  app,
  page,
  backend,
}) => {
  const { first } = salesToPick(backend);
  await openList(app, 'operator');
  await app.button('生成对账单').click();
  await pickSale(page, first.subscription.takeLook.report.number);
  await app.button('预览对账单').click();
  // Being offline must not cost the user anything: the preview stays open and the same selection
  // can be saved later.
  await page.context().setOffline(true);
  await app.button('保存并生成对账单').click();
  await expect(app.toast()).toHaveText('网络连接异常');
  await page.context().setOffline(false);
  await expect(app.heading('预览对账单')).toBeVisible();

  // From now on the sale stands on another statement, so the save that only lacked a connection
  // before is refused for good.
  settle(backend, first);
  await app.button('保存并生成对账单').click();
  await expect(app.toast()).toHaveText(/已被处理，不再选中$/);
  // With its only sale gone the preview has nothing to show, so the app returns to the selection
  // with a count of 0.
  await expect(app.heading('生成对账单')).toBeVisible();
  await expect(app.text('已选择0个成销')).toBeVisible();
});

test('a sale that is deselected while the refused ones are loading stays deselected', async ({
  app,
  page,
  backend,
}) => {
  const { first, second } = salesToPick(backend);
  const [settled, dropped] = [first, second].map((sale) => sale.subscription.takeLook.report.number);
  await openList(app, 'operator');
  await app.button('生成对账单').click();
  await pickSale(page, String(settled));
  await pickSale(page, String(dropped));
  settle(backend, first);
  // Holds only the lookup that searches for the settled sale. Other loads of the same path are
  // answered as usual, so the list stays usable meanwhile.
  const answer = backend.intercept('/settlement/getSell', {
    isHeld: true,
    when: ({ search }) => search === settled,
  });
  await app.button('生成对账单').last().click();
  await app.expectToast(/请重新选择$/);
  // The search still shows the sale that was picked last, so this click deselects `dropped`. The
  // one that remains counted is the settled sale, whose lookup is still held.
  await ticks(page).click();
  await expect(app.text('已选择1个成销')).toBeVisible();
  await app.releaseResponse(answer);
  // The late answer removes the settled sale from the selection as it is now. Restoring the
  // selection from before the lookup would bring `dropped` back and give 1.
  await expect(app.text('已选择0个成销')).toBeVisible();
});

test('a selected sale is settled with the commission that the list currently shows', async ({
  app,
  page,
  backend,
}) => {
  const { first } = salesToPick(backend);
  await openList(app, 'operator');
  await app.button('生成对账单').click();
  await pickSale(page, first.subscription.takeLook.report.number);
  // The commission rises after the sale has been picked, so the selection was made with an older
  // amount.
  first.subscription.commission = 98_765.4;
  await app.comeBack();
  // Saving before the list has loaded again would prove nothing, so the new amount has to be
  // visible first.
  await expect(app.text('¥98,765.40')).toBeVisible();
  await app.button('生成对账单').last().click();
  await expect(app.heading('楼盘对账')).toBeVisible();
  expect(backend.records.houseStatements[0]?.lines).toMatchObject([{ commission: 98_765.4 }]);
});

test('when one of three picked sales is settled by somebody else, the others keep their amounts', async ({
  app,
  page,
  backend,
}) => {
  const { first, second } = salesToPick(backend);
  const agencyOf = (sale: typeof first) => sale.subscription.takeLook.report.estate.agency;
  const taken = backend.records.houseStatements.flatMap(({ lines }) => lines.map(({ sale }) => sale));
  // Repeats the conditions for a free sale of the same agency and leaves out the two that are
  // already chosen.
  const third = backend.records.sales.find(
    (sale) =>
      ![first, second, ...taken].includes(sale) &&
      sale.status === 'passed' &&
      agencyOf(sale) === agencyOf(first),
  );
  if (!third) throw new Error('too few sales');
  await openList(app, 'operator');
  await app.button('生成对账单').click();
  // The order of picking decides the order on the edit page, so the second button to change an
  // amount belongs to `second`.
  for (const { subscription } of [first, second, third])
    await pickSale(page, subscription.takeLook.report.number);
  await app.text('已选择3个成销').click();
  await page.getByRole('button', { name: '修改金额' }).nth(1).click();
  const card = page.getByRole('dialog');
  await card.getByRole('textbox', { name: '本次成交佣金' }).fill('12.34');
  await card.getByText('确定').click();
  // Removing the first sale moves the others up: `second` goes from position 1 to 0 and `third`
  // from 2 to 1. An amount remembered by position would end up on `third`.
  settle(backend, first);
  await app.button('保存并生成对账单').click();
  await app.expectToast(/已被处理，不再选中$/);
  await expect(app.heading('已选2个成销')).toBeVisible();
  await app.button('保存并生成对账单').click();
  await expect(app.heading('楼盘对账')).toBeVisible();
  const lineOf = (sale: typeof first) =>
    backend.records.houseStatements.flatMap(({ lines }) => lines).find((line) => line.sale === sale);
  // The changed sale keeps its 12.34, and the untouched one is settled with its full commission.
  expect(lineOf(second)).toMatchObject({ commission: 12.34 });
  expect(lineOf(third)).toMatchObject({ commission: third.subscription.commission });
});

test('the search of the list opens again as soon as it is closed', async ({ app, page }) => {
  await openList(app, 'operator');
  const field = page.getByPlaceholder(/^请输入结佣单号/);
  // The second round is the actual test: closing the search must leave it in a state from which it
  // opens again.
  for (let time = 0; time < 2; time += 1) {
    await app.button('搜索').click();
    await expect(field).toBeVisible();
    await app.text('取消').click();
    await expect(field).toBeHidden();
  }
});

test('the list keeps its filters until it is left', async ({ app, page, backend }) => {
  await openList(app, 'operator');
  await app.button('筛选').click();
  await app.text('审核驳回').click();
  await app.button('确定').click();
  await expect(app.text('驳回').first()).toBeVisible();
  await expect(app.text('审核通过')).toHaveCount(0);
  // The records hold two rejected statements, and each must show its reason.
  await expect(app.text(/^驳回原因：/)).toHaveCount(2);

  // The later day is tapped first.
  await app.button('日期筛选').click();
  // The Swedish locale writes dates as year-month-day in local time, so the first seven characters
  // are the current month, for example 2026-03. A UTC date could name the neighbouring month
  // around midnight.
  const month = new Date().toLocaleDateString('sv').slice(0, 7);
  for (const day of [15, 10]) await page.getByTestId(`calendar.day_${month}-${day}`).click();
  await app.button('确定').click();
  // Although 15 was tapped before 10, the range must run from the earlier day to the later one.
  await expect(app.button(`${month}-10 ~ ${month}-15`)).toBeVisible();
  // The latest request has to carry both filters: setting the dates must not drop the status
  // chosen before.
  const asked = backend.calls.findLast(({ path }) => path === '/settlement/getList');
  expect(asked?.body).toMatchObject({
    settlementStatus: '2',
    startCreateTime: `${month}-10`,
    endCreateTime: `${month}-15`,
  });

  // Leaving the list ends its filters. On the next visit passed statements are back and the date
  // button has its plain label again.
  await app.back();
  await app.goTo('StateMent', { isShop: false });
  await expect(app.text('审核通过').first()).toBeVisible();
  await expect(app.button('日期筛选')).toBeVisible();
});

test('a combination is taken apart from the list, unless the backend refuses', async ({ app, backend }) => {
  await openList(app, 'auditor', true);
  const path = '/settlement/orderCombination/combinationRevocation';
  // The refusal applies to one request. The combination has to stay in the list, so that the
  // second tap can take it apart.
  backend.intercept(path, { code: 1, message: '该组合单已确认' });
  await app.button('取消组合').click();
  await expect(app.toast()).toHaveText('该组合单已确认');
  await expect(app.text('组合单')).toBeVisible();
  await app.button('取消组合').click();
  await expect(app.toast()).toHaveText('取消成功');
  await expect(app.text('组合单')).toHaveCount(0);
});

test('a store owner sees what his store is paid, and no channels', async ({ app }) => {
  await openList(app, 'shopkeeper', true);
  // A store owner gets neither the label of advance payments in the list nor the channels among
  // the filters.
  await expect(app.text('回款垫佣单')).toHaveCount(0);
  await app.button('筛选').click();
  await expect(app.text('店东待确认')).toBeVisible();
  await expect(app.text('渠道')).toHaveCount(0);
});

test('a statement under edit gets another sale of its estate and keeps its number', async ({
  app,
  page,
  backend,
}) => {
  await openList(app, 'operator');
  const statement = backend.records.houseStatements.find(({ status }) => status === 3);
  const [line] = statement?.lines ?? [];
  if (!statement || !line) throw new Error('no statement waits');
  const { id, number, estate } = statement;
  // Passes the order the way the list would, with the statement's own number and its estate, and
  // opens the edit page directly. The values go in as an argument because the function runs in the
  // browser and cannot see the test's variables.
  await page.evaluate(
    ({ order, selectedHouseId }) =>
      zvhm.NavigationService.goPage({ editType: 3, selectedData: [order], selectedHouseId }, 'EditStateMent'),
    {
      order: {
        sellId: line.sale.id,
        settlementNo: number,
        cooperativeCompanyId: estate.agency.id,
        houseId: estate.id,
        houseName: estate.name,
      },
      selectedHouseId: estate.id,
    },
  );
  // Goes to the selection page and back once. `position` counts the rows that are offered there.
  const addSale = async (position: number) => {
    await app.button('新增成销单').click();
    await expect(app.heading('新增成销单')).toBeVisible();
    await ticks(page).nth(position).click();
    await app.button('保存').click();
    await expect(app.heading('编辑对账单')).toBeVisible();
  };
  await addSale(0);
  await expect(ticks(page)).toHaveCount(2);
  // The added sale stands last, so its amount is the one that is changed.
  await app.button('修改金额').last().click();
  const card = page.getByRole('dialog');
  await card.getByRole('textbox', { name: '本次成交佣金' }).fill('12.34');
  await card.getByText('确定').click();
  // A refusal reloads all sales, but keeps the entered amounts and a sale added meanwhile.
  backend.intercept('/settlement/addSettlement', { code: 1, message: '系统维护中' });
  // Holds the reload that follows the refusal. The next sale is added before it ends, so its
  // answer knows nothing of that sale and must not overwrite the list.
  const answer = backend.intercept('/settlement/getSell', { isHeld: true });
  await app.button('保存并生成对账单').click();
  await app.expectToast('系统维护中');
  await addSale(1);
  await app.releaseResponse(answer);
  // Takes the original sale off, so the statement is left with the two added ones.
  await ticks(page).first().click();
  await app.button('保存并生成对账单').click();
  await expect(app.heading('楼盘对账')).toBeVisible();
  const saved = backend.records.houseStatements.filter((other) => other.number === number);
  const [added, addedLater] = [{ sale: { status: 'passed' }, commission: 12.34 }, {}];
  // One match with the old id means that the statement was changed and not saved a second time
  // under the same number. The empty object matches any line and only demands that the second one
  // exists.
  expect(saved).toMatchObject([{ id, lines: [added, addedLater] }]);
  expect(saved[0]?.lines[0]?.sale).not.toBe(line.sale);
});

test('wherever money is checked, two phases of an estate can be told apart, on rejected records too', async ({
  app,
  backend,
}) => {
  // The two names differ in a single character just before the end, so a name that is cut off
  // would hide which phase is meant.
  const [phase, other] = ['一', '二'].map((number) => `姑苏湖畔云栖国际生态花园洋房（东区）${number}期`);
  // Alternates the names over the estates, whatever their number.
  for (const [index, estate] of backend.records.estates.entries())
    estate.name = (index % 2 ? phase : other) as string;
  await app.open('manager');
  for (const [route, params] of [
    ['StateMent', { isShop: false }],
    ['StateMent', { isShop: true }],
    ['StateMentSelectList', undefined],
    ['CreateStateMent', undefined],
    ['SellingChangeSelectList', { tabIndex: 0, tabText: '加佣' }],
    ['Parameter', undefined],
    ['SellingChangeTabList', undefined],
  ] as const) {
    await app.goTo(route, params);
    const name = app.visibleText(/^姑苏湖畔.+期$/).first();
    await expect(name).toBeVisible();
    // An element whose content is larger than its box is cut off. The 2 pixels allowed in height
    // keep small differences in line height from counting.
    const isCut = await name.evaluate(
      (text) => text.scrollWidth > text.clientWidth || text.scrollHeight > text.clientHeight + 2,
    );
    // The route is the message, so a failure tells which of the pages in the loop cuts the name.
    expect(isCut, route).toBe(false);
  }

  await app.page.setViewportSize({ width: 375, height: 1600 });
  const rejected = app.page
    .locator('[tabindex="-1"]')
    .filter({ has: app.page.getByRole('img', { name: '驳回' }) })
    .last();
  await expect(rejected).toBeVisible();
  const contrasts = await rejected.getByText(/./).evaluateAll((texts) =>
    texts.map((text) => {
      // Opacity multiplies through all ancestors: a text at 0.5 inside a row at 0.5 is seen at
      // 0.25. The text's own style would not reveal a faded row.
      let opacity = 1;
      for (let at: Element | null = text; at; at = at.parentElement)
        opacity *= Number(getComputedStyle(at).opacity);
      // Blends each channel with white by the opacity and then converts it to linear light, as the
      // WCAG formula for luminance demands. Black at opacity 0.6 becomes 102 of 255, or 0.4, which
      // is about 0.133 in linear light.
      const [red = 0, green = 0, blue = 0] = (getComputedStyle(text).color.match(/\d+/g) ?? [])
        .map((channel) => (Number(channel) * opacity + 255 * (1 - opacity)) / 255)
        .map((share) => (share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4));
      // 1.05 is the luminance of a white background plus 0.05. For the black text at opacity 0.6
      // this gives 1.05 / 0.183, a contrast of about 5.7.
      return 1.05 / (0.2126 * red + 0.7152 * green + 0.0722 * blue + 0.05);
    }),
  );
  // Guards the next line: `Math.min` of an empty list is Infinity and would pass without a single
  // text being measured.
  expect(contrasts.length).toBeGreaterThan(4);
  // The faintest text decides. 4.5 is the WCAG AA limit for text of normal size.
  expect(Math.min(...contrasts)).toBeGreaterThan(4.5);
});
