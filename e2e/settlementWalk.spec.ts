/*
 * Follows one settlement through all its stages, with a browser page for each of five users and
 * one for the office. The operator's statement is rejected by finance, extended by a second sale,
 * approved and invoiced, and then yields one store statement per sale. These are combined and
 * separated again, after which the first passes auditor, director, store owner and finance. The
 * stages build on each other, so the steps can't be reordered. The backend's records supply the
 * deals and the numbers of new statements.
 */
import type { Backend } from '../backend/server.ts';
import { canBeSettled } from '../backend/settlementRules.ts';
import { type App, expect, test } from './app.ts';
import { person, tapUntilVisible } from './people.ts';
import { card, find, open, takeStep } from './settlementSteps.ts';

const HOUSE = '楼盘对账';
const SHOP = '店东对账';

/** Leaves the list and opens it again, so that it reloads. */
async function reopen(app: App, list: string) {
  // The pages of other users don't show a change by themselves here; the walk calls this after
  // someone else has acted.
  await app.back();
  await tapUntilVisible(app.text(list).first(), app.heading(list));
}

async function typeAmounts(app: App, amounts: Record<string, string>) {
  const dialog = app.page.getByRole('dialog');
  // The keys are the accessible names of the dialog's fields, and the amounts are typed as
  // strings, such as "1000.5".
  for (const [name, amount] of Object.entries(amounts))
    await dialog.getByRole('textbox', { name }).fill(amount);
  await dialog.getByText('确定').click();
  await expect(dialog).toBeHidden();
}

/** A home that the first store is about to sell, and a sale of the same estate and store. */
function dealsOf({ records }: Backend) {
  const { subscriptions, draftSignings, sales } = records;
  const facts = (subscription: (typeof subscriptions)[number]) => subscription.takeLook.report;
  for (const coming of subscriptions) {
    // A home is about to be sold if its draft signing has passed and no sale refers to its
    // subscription yet.
    const isComing =
      facts(coming).store.id === 'store-1' &&
      draftSignings.some(({ subscription, status }) => subscription === coming && status === 'passed') &&
      !sales.some(({ subscription }) => subscription === coming);
    // Estates and stores are compared by identity, which works as long as the reports share the
    // same record objects.
    const sold = sales.find(
      (sale) =>
        facts(sale.subscription).estate === facts(coming).estate &&
        facts(sale.subscription).store === facts(coming).store &&
        canBeSettled(records, sale),
    );
    // Both must exist for the same candidate. If not, the loop tries the next subscription.
    if (isComing && sold) return { coming, sold: sold.subscription };
  }
  throw new Error('no deals');
}

test('a sale is settled with the developer and paid to the store', async ({ browser, backend }) => {
  // Five users log in.
  test.setTimeout(240_000);
  // Has to be chosen before the office records the sale, as `dealsOf` accepts only a subscription
  // without one.
  const { coming, sold } = dealsOf(backend);

  const operator = await person(browser, backend, 'operator', HOUSE);
  const office = await browser.newPage();
  const takeOfficeStep = (task: string, name: string) => takeStep(office, backend, task, name);

  // A new sale can be settled at once.
  await takeOfficeStep(coming.number, '成销');
  await operator.button('生成对账单').click();
  await find(operator, /^请输入楼盘名称/, coming.takeLook.report.number);
  await operator.button('预览对账单').click();
  await operator.button('编辑对账单').click();
  await operator.button('修改金额').click();
  await typeAmounts(operator, { 本次成交佣金: '1000.5', 本次公司收入: '200', 本次成交奖: '0' });
  await operator.button('保存并生成对账单').click();
  await expect(operator.heading(HOUSE)).toBeVisible();
  // Takes the first record as the statement just created, so the backend has to put new ones in
  // front.
  const { number } = backend.records.houseStatements[0] ?? { number: '' };
  await expect(card(operator, number)).toContainText('待审核');
  // The total of the typed amounts: 1000.5 + 200 + 0 = 1200.50.
  await expect(card(operator, number)).toContainText('¥1,200.50');

  const finance = await person(browser, backend, 'finance', HOUSE);
  await expect(card(finance, number)).toContainText('待审核');
  await open(finance, number);
  await expect(finance.text('¥1,000.50')).toBeVisible();
  await finance.button('驳回').click();
  await finance.page.getByRole('textbox', { name: '驳回原因' }).fill('少了一套房');
  await finance.button('提交').click();
  await expect(card(finance, number)).toContainText('驳回原因：少了一套房');

  await reopen(operator, HOUSE);
  await expect(card(operator, number)).toContainText('驳回原因：少了一套房');
  await open(operator, number);
  await tapUntilVisible(operator.button('编辑'), operator.heading('编辑对账单'));
  await operator.button('新增成销单').click();
  await find(operator, /^请输入楼盘名称/, sold.takeLook.report.number);
  await operator.button('保存').click();
  // One link for each sale: the one from the start and the one just added.
  await expect(operator.text('修改金额')).toHaveCount(2);
  await operator.button('保存并生成对账单').click();
  await expect(card(operator, number)).toContainText('待审核');

  await reopen(finance, HOUSE);
  await open(finance, number);
  await expect(finance.text('少了一套房')).toBeVisible();
  await expect(finance.text(sold.number)).toBeVisible();
  await finance.button('审核通过').click();
  await expect(card(finance, number)).toContainText('待开票');
  await takeOfficeStep(number, '开票');
  await reopen(finance, HOUSE);
  await expect(card(finance, number)).toContainText('未入账');

  // Now the store is owed money for both sales.
  const [first, second] = [`${number}-1`, `${number}-2`];
  const auditor = await person(browser, backend, 'auditor', SHOP);
  for (const single of [first, second]) await expect(card(auditor, single)).toContainText('待内审确认');
  await expect(card(auditor, first)).toContainText('¥1,000.50');
  await auditor.button('组合抵扣').click();
  // The search field shows one statement at a time, so each is found and ticked before the next
  // search.
  for (const single of [first, second]) await find(auditor, /^请输入楼盘名称/, single);
  await auditor.button('下一步').click();
  await auditor.button('生成').click();
  await expect(auditor.heading(SHOP)).toBeVisible();
  const combination = backend.records.shopStatements[0]?.number ?? '';
  await expect(card(auditor, combination)).toContainText('组合单');
  // While they are combined, the single statements are missing from the list.
  await expect(auditor.text(first)).toHaveCount(0);

  const owner = await person(browser, backend, 'shopkeeper', SHOP);
  await expect(card(owner, combination)).toContainText('待内审确认');
  await expect(owner.text('取消组合')).toHaveCount(0);
  // Separating them brings both back, so that the first can go on alone. The owner's list still
  // dates from before and is reopened later.
  await card(auditor, combination).getByText('取消组合').click();
  await expect(auditor.text(combination)).toHaveCount(0);

  await tapUntilVisible(card(auditor, first), auditor.button('通过'));
  await auditor.button('通过').click();
  await auditor.button('确定').click();
  await expect(card(auditor, first)).toContainText('待总监确认');
  // The second statement stays where it was, which shows that approving one doesn't move the
  // other.
  await expect(card(auditor, second)).toContainText('待内审确认');

  const director = await person(browser, backend, 'director', SHOP);
  await expect(card(director, first)).toContainText('待总监确认');
  await tapUntilVisible(card(director, first), director.button('确认'));
  await director.button('确认').click();
  await director.button('确定').click();
  await expect(card(director, first)).toContainText('待店东确认');

  await reopen(owner, SHOP);
  await expect(owner.text(combination)).toHaveCount(0);
  await expect(card(owner, first)).toContainText('待店东确认');
  await tapUntilVisible(card(owner, first), owner.button('确认'));
  // The first tap may come before the page reacts, so it is repeated until the company's details
  // appear.
  await tapUntilVisible(owner.button('确认'), owner.heading('公司信息确认'));
  await owner.button('确定').click();
  await expect(card(owner, first)).toContainText('待店东开票');
  await takeOfficeStep(first, '店东开票');

  // Finance has been on the developer's list until now and has to leave it to reach the store's.
  await finance.back();
  await tapUntilVisible(finance.text(SHOP).first(), finance.heading(SHOP));
  await expect(card(finance, first)).toContainText('待财务确认');
  await takeOfficeStep(first, '财务确认');
  await reopen(finance, SHOP);
  await expect(card(finance, first)).toContainText('财务已确认');
  await open(finance, first);
  for (const step of ['内审', '总监', '店东', '财务']) await expect(finance.text(step)).toBeVisible();
  // Three of the four steps end as confirmed. The store's own step ends as invoiced instead.
  await expect(finance.text('已确认')).toHaveCount(3);
  await expect(finance.text('已开票')).toBeVisible();
});
