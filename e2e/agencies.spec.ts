/*
 * Takes an operator through the agency form, the agency list with its filter and search, and the
 * choice of an estate's agency. The tests drive the pages as a user would, but also reach into
 * `app.backend.records`, to plant states that the open page can't know of and to check what was
 * stored. Within a test, each step builds on the one before, down to the filter that is still set
 * while the search runs.
 */
import { expect, test } from './app.ts';
import { tapUntilVisible } from './people.ts';

test('an agency is added, changed and made invalid', async ({ app }) => {
  await app.open('operator');
  await app.goTo('CooperativeCompany');
  await expect(app.text('拾光营销策划')).toBeVisible();
  await expect(app.text('知行代理')).toHaveCount(0);

  await app.button('新增代理商').click();
  // Blanks don't count as a name. The phone number is wrong as well, so the toast also shows that
  // the name is checked first.
  await app.field('代理名称').fill('  ');
  await app.field('联系电话').fill('1234');
  await app.button('保存').click();
  await expect(app.toast()).toHaveText('请填写代理名称');
  // The blanks around the name must go: the record is looked up below as exactly 晴川代理.
  await app.field('代理名称').fill(' 晴川代理 ');
  await app.button('保存').click();
  await expect(app.toast()).toHaveText('请输入正确的联系电话');
  await app.field('联系电话').fill('13712345678');
  await app.field('开户名').fill('晴川');
  await app.text('增加其他账户').click();
  await expect(app.text('2/5')).toBeVisible();
  await app.button('保存').click();
  await expect(app.toast()).toHaveText('请选择一个默认账户');
  const isDefault = app.page.getByRole('radiogroup', { name: '默认账户' }).getByRole('radio', { name: '是' });
  // Choosing 是 for the last account must clear it for the first, since only one can be the
  // default.
  await isDefault.first().click();
  await isDefault.last().click();
  await expect(isDefault.first()).not.toBeChecked();
  // The second click comes while the first may still be saving. Only one request may go out, or
  // the agency would be added twice.
  await app.button('保存').dblclick();
  await expect(app.toast()).toHaveText('保存成功');
  expect(app.requestsTo('/company/cooperative/addCooperativeCompany').length).toBe(1);

  const agency = app.backend.records.agencies.find(({ name }) => name === '晴川代理');
  // Plants a field that was never entered in the form, to see whether an edit drops it.
  Object.assign(agency?.accounts[0] ?? {}, { rank: 7 });
  await tapUntilVisible(app.text('晴川代理'), app.page.getByLabel('默认账户'));
  await app.button('编辑').click();
  await app.field('代理名称').fill('晴川新房');
  await app.button('保存').click();
  await expect(app.text('晴川新房').last()).toBeVisible();
  // An account is sent back with all fields it came with.
  expect(agency?.accounts[0]).toMatchObject({ bankName: '晴川', rank: 7 });
  await app.button('无效').click();
  await expect(app.toast()).toHaveText('无效成功');
  await expect(app.button('有效')).toBeVisible();
  await app.back();
  await expect(app.text('拾光营销策划')).toBeVisible();
  await expect(app.text('晴川新房')).toHaveCount(0);

  await app.button('筛选').click();
  await app.page.getByRole('radio', { name: '无效' }).click();
  await app.text('确定').click();
  await expect(app.text('晴川新房')).toBeVisible();
  await app.button('搜索').click();
  await app.page.getByPlaceholder(/请输入代理商名称/).fill('知行');
  await app.page.keyboard.press('Enter');
  await expect(app.text('晴川新房')).toHaveCount(0);
  await app.button('搜索').click();
  // Leaving the search brings back the filtered list, not the unfiltered one: the agency found
  // here is invalid.
  await app.text('取消').click();
  await expect(app.text('晴川新房')).toBeVisible();

  // "全部" removes the filter again.
  await app.button('筛选').click();
  await app.page.getByRole('radio', { name: '无效' }).click();
  await app.page.getByRole('radio', { name: '全部' }).last().click();
  await app.text('确定').click();
  await expect(app.text('拾光营销策划')).toBeVisible();
  // Compares the names of all fields, so a filter field left over with an empty value would fail,
  // too.
  expect(Object.keys(app.requestsTo('/company/cooperative/getCompanyList').at(-1) ?? {}).sort()).toEqual([
    'companyNameList',
    'page',
    'size',
  ]);
});

test('an estate gets another agency, or none, and its page says so', async ({ app }) => {
  const estate = app.backend.records.estates.find(({ id }) => id === 'estate-1');
  const present = estate?.agency.name ?? '';
  await app.open('operator');
  await app.goTo('HouseDetail', { id: 'estate-1' });
  const openChoice = async () => {
    await app.button('更多').click();
    await app.text('更换代理商').click();
    await expect(app.text('暂无').last()).toBeVisible();
  };
  await openChoice();
  await expect(app.text(present)).toHaveCount(1);
  // The agency becomes invalid only after the choice has been loaded, so the page still offers it
  // and learns of the change from the refusal.
  const gone = app.backend.records.agencies.find(({ name }) => name === '同屿地产顾问');
  if (gone) gone.isValid = false;
  await app.text('同屿地产顾问').click();
  await expect(app.toast()).toHaveText('该代理商已无效');
  await expect(app.text('同屿地产顾问')).toHaveCount(0);
  await app.clearToast();
  const search = app.page.getByPlaceholder('请输入代理商名称');
  await search.fill('望野');
  // The search also hides 暂无, while the estate's present agency stays in sight.
  await expect(app.text('暂无')).toHaveCount(0);
  await expect(app.text(present)).toBeVisible();
  await app.text('望野').click();
  await expect(app.toast()).toHaveText('更换成功');
  await expect(app.text('代理商：望野营销')).toBeAttached();

  await openChoice();
  await app.text('暂无').last().click();
  await expect(app.text('代理商：暂无')).toBeAttached();
  expect(estate?.agency.id).toBe('');
});
