/*
 * Walks through the form that reports a customer for one or more estates, and compares what it
 * sends with the backend's records. `openForm` brings an agent to the empty form, `pickEstates`
 * and `enterCustomer` fill its parts, and `pickTime` adds the visit. The tests cover refusals,
 * repeated taps, failures of the server, and ways in and out of the form. An estate has to be
 * picked before a customer can be.
 */
import { type App, expect, test } from './app.ts';
import { row } from './formSteps.ts';
import { pickTime } from './orderSteps.ts';

const openForm = async (app: App) => {
  await app.open('agent');
  await app.text('新房报备').first().click();
  await app.page.getByRole('button', { name: '新增报备' }).click();
  await expect(row(app, '添加楼盘')).toBeVisible();
};

const pickEstates = async (app: App, count: number) => {
  await row(app, '添加楼盘').click();
  for (let index = 0; index < count; index++) await app.page.getByRole('checkbox').nth(index).click();
  await app.text('保存').last().click();
  // Waits for one row per picked estate, which shows that the form is back with the selection.
  await expect(app.text('楼盘：')).toHaveCount(count);
};

/**
 * Serves both the form itself and the separate page for a new customer, since the fields have the
 * same names in both.
 */
const enterCustomer = async (app: App) => {
  await app.field('客源名称').fill('欧阳建国');
  await app.page.getByRole('radio', { name: '男', exact: true }).click();
  await app.field('客源电话').fill('13812345678');
  await app.page.getByRole('checkbox', { name: '2星' }).click();
};

test('one customer is reported for several estates, once', async ({ app, page, backend }) => {
  await openForm(app);
  await page.clock.install();
  // Saves, expects the given refusal, then runs the page's timers three seconds on, so the next
  // toast is checked on its own. The calls below follow the order in which the form asks: estate,
  // customer, time.
  const refusedFor = async (text: string) => {
    await app.text('保存').last().click();
    await app.expectToast(text);
    await page.clock.runFor(3000);
  };
  await refusedFor('请至少选择一个新房');
  await row(app, '选择客源').click();
  await app.expectToast('请先选择报备楼盘');

  await row(app, '添加楼盘').click();
  const estate = (index: number) => page.getByRole('checkbox').nth(index);
  for (const index of [0, 1, 2, 3, 4]) await estate(index).click();
  await estate(5).click();
  await app.expectToast('最多选择5项');
  await expect(estate(5)).not.toBeChecked();
  // Unpicks three of the five, which leaves two. The estate found by search makes three, and
  // deleting the first row later leaves two, with the searched one last.
  for (const index of [0, 1, 2]) await estate(index).click();
  // A search finds estates in every city. Those picked before it remain picked.
  const far = backend.records.estates.find(
    (entry) => entry.cityCode === '320200' && entry.isShown && entry.takesReports,
  );
  if (!far) throw new Error('no estate in another city');
  await page.getByPlaceholder('请输入楼盘名称').fill(far.name);
  await page.getByPlaceholder('请输入楼盘名称').press('Enter');
  await page.getByRole('checkbox', { name: far.name }).first().click();
  await expect(app.text('已选择3套房')).toBeVisible();
  await app.text('保存').last().click();
  await expect(app.text('楼盘：')).toHaveCount(3);
  await page.getByRole('button', { name: '删除此行' }).first().click();
  await expect(app.text('楼盘：')).toHaveCount(2);

  await refusedFor('请选择客源');
  await row(app, '选择客源').click();
  await page.getByPlaceholder('请输入客源姓名、电话').fill('13600000060');
  await page.getByPlaceholder('请输入客源姓名、电话').press('Enter');
  await expect(page.getByRole('button', { name: /新房$/ })).toHaveCount(1);
  await page.getByRole('button', { name: /新房$/ }).click();
  await expect(app.text('13600000060')).toBeVisible();
  await refusedFor('请选择到访时间');
  await pickTime(app, '到访日期');

  const count = backend.records.reports.length;
  // The delay keeps the first request open while the second tap of the double-click arrives.
  backend.intercept('/estateOperation/addReport', { delay: 500 });
  await app.text('保存').last().dblclick();
  await page.clock.runFor(3100);
  // Taps a third time after the response is due; `force` skips the checks that would otherwise
  // wait for the button to be clickable.
  await app.text('保存').last().click({ force: true });
  await expect(app.toast()).toHaveText('新增报备单成功');
  await page.clock.runFor(3000);
  await expect(app.text('待审核').nth(1)).toBeVisible();
  await expect(app.text(far.name).last()).toBeVisible();
  expect(app.requestsTo('/estateOperation/addReport')).toHaveLength(1);
  // The single request creates one report for each of the two remaining estates.
  expect(backend.records.reports).toHaveLength(count + 2);
  expect(backend.records.reports.at(-1)).toMatchObject({ estate: { id: far.id }, status: 'pending' });
});

test('a refused report keeps what was typed, and its new customer', async ({ app, page, backend }) => {
  await openForm(app);
  await pickEstates(app, 1);
  await page.getByRole('radio', { name: '新增客源' }).click();
  await enterCustomer(app);
  await pickTime(app, '到访日期');
  await app.field('备注').fill('下午到访');
  const count = backend.records.customers.length;
  const total = page.getByText('总客源', { exact: true }).locator('..');
  // The parent's text is the label followed by the number: 总客源12 gives 12, and the page must show
  // 总客源13 at the end.
  const before = Number((await total.textContent())?.replace('总客源', ''));
  await page.clock.install();

  // The first round fails before a customer exists. In the second the customer is added and only
  // the report fails. The save after the loop must use that customer again, so the records grow by
  // one and not by two.
  for (const [path, text] of [
    ['/custom/add', '客源库正在维护'],
    ['/estateOperation/addReport', '报备系统正在维护'],
  ] as const) {
    backend.intercept(path, { code: 500, message: text });
    await app.text('保存').last().click();
    await app.expectToast(text);
    await page.clock.runFor(3000);
    await expect(app.field('客源电话')).toHaveValue('13812345678');
    await expect(app.field('备注')).toHaveValue('下午到访');
  }

  await app.text('保存').last().click();
  await expect(app.toast()).toHaveText('新增报备单成功');
  expect(backend.records.customers).toHaveLength(count + 1);
  expect(backend.records.reports.at(-1)).toMatchObject({
    customer: { name: '欧阳建国', phones: ['13812345678'], wishes: 2 },
    remark: '下午到访',
  });
  // The form closes by itself, a second after the toast.
  await page.clock.runFor(2000);
  // Returns to the main page, where the total must include the new customer without a reload by
  // hand.
  await app.goTo('MainTab');
  await expect(total).toHaveText(`总客源${before + 1}`);
});

test('a customer added on the way is picked; only the form asks before it is left', async ({ app, page }) => {
  await openForm(app);
  await pickEstates(app, 1);
  await row(app, '选择客源').click();
  await page.getByRole('button', { name: '新增客源' }).last().click();
  await app.text('确定').click();
  await app.expectToast('请输入客源名称');
  await enterCustomer(app);
  await app.wait(3000);
  // Taps twice, while the check below allows a single request, so the customer can't be added
  // twice.
  await app.text('确定').dblclick();
  await expect(row(app, '选择客源')).toContainText('欧阳建国');
  await expect(app.text('13812345678')).toBeVisible();
  expect(app.requestsTo('/custom/add')).toHaveLength(1);

  await row(app, '选择客源').click();
  // Leaving the list of customers loses nothing that was typed, so no dialog may appear.
  await page.goBack();
  await expect(page.getByPlaceholder('请输入客源姓名、电话')).toBeHidden();
  await expect(page.getByRole('dialog')).toBeHidden();
  // The browser's own way back and the app's button must both ask. Cancelling keeps the form open,
  // which lets the loop try the second way.
  for (const leave of [() => page.goBack(), () => app.back()]) {
    await leave();
    await expect(app.text('确认退出当前页面吗？')).toBeVisible();
    await app.text('取消').click();
  }
  await expect(row(app, '选择客源')).toContainText('欧阳建国');
});

test("an estate's page reports for that estate", async ({ app, backend }) => {
  await app.open('agent');
  const estate = backend.records.estates.find(({ isShown, takesReports }) => isShown && takesReports);
  if (!estate) throw new Error('no estate');
  await app.goTo('HouseDetail', { id: estate.id });
  await app.button('报备').click();
  await expect(app.text('楼盘：').locator('xpath=..')).toContainText(estate.name);
  // The label occurs more than once on the page, and the last one is taken to be compared with the
  // estate's address.
  await expect(app.text('地址：').last().locator('xpath=..')).toContainText(estate.address);
});
