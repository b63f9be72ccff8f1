/*
 * Exercises the forms that add and edit customers: the two-step form for a new one, the separate
 * forms for personal details and demand, and the way in from a visitor. Small helpers fill in a
 * valid person and a valid demand, so that a test only spells out the values it is about. After
 * submitting, the tests compare the backend's record with what was typed, because much of the
 * logic lies in between: masked numbers, swapped ranges, and values that the form couldn't load.
 * Held or failing answers show that nothing is lost or saved twice on the way.
 */
import { type App, expect, test } from './app.ts';
import { pick, row } from './formSteps.ts';

const startAdding = async (app: App) => {
  await app.tab('客源').click();
  await app.page.getByRole('button', { name: '新增客源' }).click();
  await expect(app.heading('客源信息')).toBeVisible();
};

/** Opens a customer's page, and the form that edits one of its cards. */
const edit = async (app: App, id: string, card: number) => {
  await app.goTo('CustomerDetail', { id });
  // The cards share the label 修改 and are told apart by position: 0 is the person, 1 the demand.
  await app.text('修改').nth(card).click();
  await expect(app.heading('客源信息')).toBeVisible();
};

/**
 * Fills in just enough for 下一步 to become available, with a phone number that passes the check.
 */
const fillPerson = async (app: App) => {
  await app.field('姓名').fill('欧阳建国');
  await app.page.getByRole('radio', { name: '男' }).first().click();
  await app.field('手机号码').fill('13812345678');
  await app.page.getByRole('checkbox', { name: '2星' }).click();
};

/**
 * The keys are the names of the fields. Each upper limit lies above its lower one, as the form
 * requires for the budget, and 400.5 makes sure that decimals survive.
 */
const ranges = {
  首付预算最低价格: '100',
  首付预算最高价格: '150',
  总预算最低价格: '300',
  总预算最高价格: '400.5',
  面积最小面积: '90',
  面积最大面积: '120',
};

const fillDemand = async (app: App) => {
  for (const [name, value] of Object.entries(ranges)) await app.field(name).fill(value);
  // A room range takes two choices, from and to. These two are stored as '3' and '6'.
  await pick(app, '居室', '3居', '5居以上');
};

test('a customer is added in two steps, once', async ({ app, page, backend }) => {
  await app.open('agent');
  await startAdding(app);
  const next = page.getByRole('button', { name: '下一步' });
  await expect(next).toBeDisabled();
  await fillPerson(app);
  // These two presses take the rating away again, which must block 下一步. Pressing 2星 afresh gives
  // the `wishes: 2` that the saved record is checked for.
  await page.getByRole('checkbox', { name: '2星' }).click();
  await page.getByRole('checkbox', { name: '1星' }).click();
  await expect(next).toBeDisabled();
  await page.getByRole('checkbox', { name: '2星' }).click();

  const agent = backend.records.accounts.find(({ login }) => login === 'agent');
  // Runs once without a store and once with one. The hint must appear and then vanish when the
  // user comes back to the app, without the form being reopened.
  for (const storeId of [null, 'store-1']) {
    Object.assign(agent ?? {}, { storeId });
    await app.comeBack();
    await expect(app.text(/^您还没有绑定门店/)).toBeVisible({ visible: !storeId });
  }

  // Eleven digits, but a mobile number can't start with 2.
  await app.field('手机号码').fill('23812345678');
  await next.click();
  await app.expectToast('请输入正确的手机号码');
  await app.field('手机号码').fill('13812345678');
  const addPhone = page.getByRole('button', { name: '添加号码' });
  await addPhone.click();
  // Two extra rows are the maximum, so the button disappears. The first of them stays empty for
  // the rest of the test.
  await addPhone.click();
  await expect(addPhone).toBeHidden();
  await app.field('号码').nth(1).fill('139');
  await next.click();
  await app.expectToast('请输入正确的手机号码');
  await app.field('号码').nth(1).fill('13900000009');
  await next.click();

  const finish = page.getByRole('button', { name: '完成' });
  await expect(finish).toBeDisabled();
  await fillDemand(app);
  // Equal limits are refused too: the lower one is 100 as well.
  await app.field('首付预算最高价格').fill('100');
  await finish.click();
  await app.expectToast('首付预算最大值不能小于等于最小值');
  await app.field('首付预算最高价格').fill('150');

  // Going back and forth must keep what was typed in both steps.
  await page.getByRole('button', { name: '上一步' }).click();
  await expect(app.field('姓名')).toHaveValue('欧阳建国');
  await next.click();
  await expect(app.field('总预算最高价格')).toHaveValue('400.5');

  // Taken before the first attempt, so the final count covers the failed submission as well as the
  // repeated presses.
  const count = backend.records.customers.length;
  backend.intercept('/custom/add', { code: 500, message: '客源库正在维护' });
  await finish.click();
  await app.expectToast('客源库正在维护');
  await expect(app.field('总预算最高价格')).toHaveValue('400.5');

  // The answer is held while 完成 is pressed twice more, once at once and once after three seconds,
  // so a lock that merely expires after a moment would fail. `force` skips the checks that would
  // otherwise wait for the button to become clickable.
  const answer = backend.intercept('/custom/add', { isHeld: true });
  await finish.click();
  await finish.click({ force: true });
  await app.wait(3000);
  await finish.click({ force: true });
  await app.releaseResponse(answer);
  await expect(app.toast()).toHaveText('提交成功');
  await expect(app.text('欧阳建国')).toBeVisible();
  await expect(app.heading('客源信息')).toBeHidden();
  expect(backend.records.customers).toHaveLength(count + 1);
  // The empty phone row is left out, so two numbers are saved and not three.
  expect(backend.records.customers.at(-1)).toMatchObject({
    name: '欧阳建国',
    phones: ['13812345678', '13900000009'],
    wishes: 2,
    demand: { firstPayBudgetTo: '150', roomsFrom: '3', roomsTo: '6', tradeId: '' },
  });

  // A new form starts empty.
  await startAdding(app);
  await expect(app.field('姓名')).toHaveValue('');
});

test('a submitted form can only be left for the page that it leads to', async ({ app, page, backend }) => {
  await app.open('agent');
  await startAdding(app);
  await fillPerson(app);
  await page.getByRole('button', { name: '下一步' }).click();
  await fillDemand(app);
  // With the answer held, the user can try to leave while the outcome is still open.
  const answer = backend.intercept('/custom/add', { isHeld: true });
  await page.getByRole('button', { name: '完成' }).click();
  await expect(app.text('加载中...')).toBeVisible();
  // Going back now must not reveal the first step, from which the same customer could be submitted
  // again.
  await page.goBack();
  await expect(page.getByRole('button', { name: '下一步' })).toBeHidden();
  await app.releaseResponse(answer);
  await expect(app.toast()).toHaveText('提交成功');
  // After the success, going back must not return to the form either. Exactly one customer by this
  // name may exist at the end.
  await page.goBack();
  await expect(app.heading('客源信息')).toBeHidden();
  await expect(app.text('欧阳建国')).toBeVisible();
  expect(backend.records.customers.filter(({ name }) => name === '欧阳建国')).toHaveLength(1);
});

test('the places and estates of a demand depend on each other', async ({ app, page, backend }) => {
  await app.open('agent');
  await app.goTo('AddCustomersDemand', { custom: {} });
  const chooseCity = async (name: string) => {
    await row(app, '城市').click();
    await page.getByRole('search').click();
    await page.getByPlaceholder('搜索城市').fill(name);
    await page.keyboard.press('Enter');
    await page
      .getByRole('button', { name: `${name}市` })
      .last()
      .click();
    await expect(row(app, '城市')).toContainText(`${name}市`);
  };
  // The city data keeps failing until `lift` is called, so the reload offer stays for as long as
  // the test needs it.
  const lift = backend.intercept('/city-region/city/all', { status: 500, times: Infinity });
  await chooseCity('苏州');
  await expect(row(app, '商圈')).toContainText('点击重新加载');
  await lift();
  // The same row that reported the failure loads the data again when pressed.
  await row(app, '商圈').click();

  const add = page.getByRole('button', { name: '添加商圈' });
  // A demand takes at most three areas, after which the button goes away.
  for (let rows = 0; rows < 3; rows++) await add.click();
  await expect(add).toBeHidden();
  await expect(row(app, '地址')).toHaveCount(3);

  const place = async (position: number, district: string, tradeArea: string) => {
    await row(app, '地址').nth(position).click();
    await page.getByRole('radio', { name: district }).click();
    await page.getByRole('radio', { name: tradeArea }).click();
    await app.text('确定').click();
    await expect(row(app, '地址').nth(position)).toContainText(`${district},${tradeArea}`);
  };
  await place(0, '吴中区', '木渎');

  // The estate has to lie in 木渎, the area just chosen for the first address.
  const [wanted] = backend.records.estates.filter(({ tradeArea }) => tradeArea.label === '木渎');
  if (!wanted) throw new Error('no estate');
  await row(app, '意向楼盘').click();
  await page.getByPlaceholder('请输入楼盘名称').fill('没有的楼盘');
  await expect(app.text('没有的楼盘')).toBeVisible();
  // Two characters of the name must be enough to find the estate.
  await page.getByPlaceholder('请输入楼盘名称').fill(wanted.name.slice(0, 2));
  await page.getByRole('button', { name: wanted.name }).click();
  await expect(row(app, '意向楼盘')).toContainText(wanted.name);

  // The second address row starts empty, not with the first one's choice.
  await row(app, '地址').nth(1).click();
  // Confirming without a choice and then pressing outside must leave the row empty. It must also
  // leave the chosen estate alone, because the areas haven't really changed.
  await app.text('确定').click();
  // A tap right after opening the sheet would count as a double tap.
  await page.waitForTimeout(300);
  await page.mouse.click(187, 100);
  await expect(row(app, '地址').nth(1)).toContainText('请选择');
  await expect(row(app, '意向楼盘')).toContainText(wanted.name);

  // A second area is a real change of place, so the estate chosen for the old places is dropped.
  await place(1, '姑苏区', '观前');
  await expect(row(app, '意向楼盘')).toContainText('请选择');
  // Another city makes the addresses meaningless. All rows go, and the button that had disappeared
  // at three rows is back.
  await chooseCity('南京');
  await expect(add).toBeVisible();
  await expect(row(app, '地址')).toHaveCount(0);
});

test('several entries are chosen in their order', async ({ app, page }) => {
  await app.open('agent');
  await app.goTo('AddCustomersDemand', { custom: {} });
  await row(app, '装修').click();
  // Saving with nothing ticked is refused, and the page stays open for the choices below.
  await app.text('保存').click();
  await app.expectToast('请选择装修');
  await page.getByRole('checkbox', { name: '毛坯' }).click();
  await page.getByRole('checkbox', { name: '豪华' }).click();
  await app.back();
  await expect(app.text('确认退出当前页面吗？')).toBeVisible();
  await app.text('取消').click();
  // The button can't be pressed until the dialog has closed.
  await expect(async () => {
    // The short timeouts let an attempt fail quickly, so that `toPass` can repeat press and check
    // together. With the usual ones, a single attempt could take up the whole time.
    await app.text('保存').click({ timeout: 500 });
    await expect(row(app, '装修')).toContainText('毛坯,豪华', { timeout: 500 });
  }).toPass();
});

test('an edited customer keeps the numbers that the user only sees masked', async ({
  app,
  page,
  backend,
}) => {
  await app.open('agent');
  const customer = backend.records.customers[0];
  if (!customer) throw new Error('no customer');
  // Five numbers: the first has its own field, which leaves four 号码 rows. Row index 3 is therefore
  // the fifth number.
  const phones = ['13600000001', '13600010002', '13600020003', '13600030004', '13600040005'];
  customer.phones = phones;
  await edit(app, customer.id, 0);
  await expect(app.field('号码')).toHaveCount(4);

  const save = page.getByRole('button', { name: '保存' });
  // An altered mask is neither the number it stood for nor a complete new one, so it must be
  // refused and not saved with its asterisks.
  await app.field('号码').nth(3).fill('136****0006');
  await save.click();
  await app.expectToast('请输入正确的手机号码');
  await app.field('号码').nth(3).fill('13700000006');
  await app.field('姓名').fill('欧阳新名');
  await save.click();
  await expect(app.toast()).toHaveText('提交成功');
  await expect(app.text('欧阳新名')).toBeVisible();
  // The first four were left masked on screen and must be saved in full. Only the fifth is
  // replaced.
  expect(customer).toMatchObject({ name: '欧阳新名', phones: [...phones.slice(0, 4), '13700000006'] });
});

test('an edited demand loses nothing that could not be loaded', async ({ app, page, backend }) => {
  await app.open('agent');
  const customer = backend.records.customers[0];
  if (!customer) throw new Error('no customer');
  Object.assign(customer.demand, { wantBuilding: '星湖公馆', estateId: 'estate-7' });
  // A copy, because the save may change the record's own demand, and comparing that with itself
  // would prove nothing.
  const before = { ...customer.demand };
  expect(before.tradeId).not.toBe('');
  // This failure is never lifted, so the whole edit takes place without the names of cities and
  // areas. The form can't display the saved area and must send it back unchanged.
  backend.intercept('/city-region/city/all', { status: 500, times: Infinity });
  await edit(app, customer.id, 1);
  await expect(row(app, '商圈')).toContainText('点击重新加载');
  await app.field('面积最大面积').fill('500');
  // The changed area size makes leaving ask first. Cancelling returns to the form with the change
  // intact.
  await page.goBack();
  await expect(app.text('信息没有保存，确认退出吗？')).toBeVisible();
  await app.text('取消').click();
  await page.getByRole('button', { name: '保存' }).click();
  await expect(app.toast()).toHaveText('提交成功');
  await expect(app.heading('客源详情')).toBeVisible();
  expect(customer.demand).toMatchObject({
    squareTo: '500',
    tradeId: before.tradeId,
    tradeInfo: before.tradeInfo,
    wantBuilding: before.wantBuilding,
    estateId: before.estateId,
    propertyType: before.propertyType,
  });
});

test('confirming 请选择 on a wheel changes no choice', async ({ app, backend }) => {
  await app.open('agent');
  const [customer] = backend.records.customers;
  if (!customer) throw new Error('no customer');
  const none = { houseCheckoutType: null, propertyType: null, propertyPurpose: null };
  // Three choices start out unset, while the payment mode has a value, shown as 公积金贷款. 请选择 must
  // neither set the first three nor clear the fourth.
  Object.assign(customer.demand, { ...none, paymentMode: 2 });
  await edit(app, customer.id, 1);
  for (const title of ['交房类型', '物业类型', '置业目的', '付款方式']) await pick(app, title, '请选择');
  await expect(row(app, '付款方式')).toContainText('公积金贷款');
  // A real choice on the same wheel must still count: 改善 is stored as 2.
  await pick(app, '置业目的', '改善');
  await app.button('保存').click();
  await expect(app.toast()).toHaveText('提交成功');
  expect(customer.demand).toMatchObject({ ...none, propertyPurpose: 2, paymentMode: 2 });
});

test('a range typed in the wrong order is saved in the right order, however fast', async ({
  app,
  backend,
}) => {
  await app.open('agent');
  const [customer] = backend.records.customers;
  if (!customer) throw new Error('no customer');
  await edit(app, customer.id, 1);
  await app.field('面积最小面积').fill('120');
  await app.field('面积最大面积').fill('90');
  // Pressed straight after typing, without waiting for the fields to show swapped values. The
  // order must be right in the data sent: 120 to 90 becomes 90 to 120.
  await app.button('保存').click();
  await expect(app.toast()).toHaveText('提交成功');
  expect(customer.demand).toMatchObject({ squareFrom: '90', squareTo: '120' });
});

test("a visitor's page stays as it was when its customer is edited", async ({ app, page, backend }) => {
  await app.open('agent');
  // Needs a visitor of this agent who already has a customer. Otherwise there would be nothing to
  // edit.
  const id = backend.records.visitors.find(({ agent, customer }) => agent.login === 'agent' && customer)?.id;
  await app.goTo('CustomerDetail', { id: id ?? '', isVisitor: true });
  await app.text('角色人').click();
  await app.text('修改').click();
  await app.field('姓名').fill('欧阳新名');
  await page.getByRole('button', { name: '保存' }).click();
  await expect(app.heading('客源详情')).toBeVisible();
  await expect(app.text('欧阳新名')).toBeVisible();
  // 角色人 was opened before the edit. Its content must still be showing afterwards, together with
  // the new name.
  await expect(app.text('维护人')).toBeVisible();
});

test('a visitor becomes a customer', async ({ app, page, backend }) => {
  await app.open('agent');
  const visitor = backend.records.visitors.find(
    ({ agent, customer }) => agent.login === 'agent' && !customer,
  );
  if (!visitor) throw new Error('no visitor');
  // Opened first so that it lies beneath the form, because finishing is expected to lead back to
  // it.
  await app.goTo('VisitorManager');
  await app.goTo('AddCustomer', {
    isEnterFromVisitor: true,
    sourceId: visitor.id,
    scene: visitor.scene,
  });
  await fillPerson(app);
  await page.getByRole('button', { name: '下一步' }).click();
  await fillDemand(app);
  await page.getByRole('button', { name: '完成' }).click();
  await expect(app.toast()).toHaveText('提交成功');
  await expect(app.heading('访客管理')).toBeVisible();
  // The new customer must be linked to the visitor that the form was opened for, and not merely be
  // added to the agent's customers.
  expect(visitor.customer).toMatchObject({ name: '欧阳建国' });
});
