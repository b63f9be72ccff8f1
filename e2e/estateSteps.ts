/*
 * Steps that bring an estate into the backend by way of the pages, as an operator would. addEstate
 * starts from the home page through openWork, fills in the whole form and saves it. It returns the
 * dictionary entry and the staff names, by which a caller finds the estate again.
 */
import { type App, expect } from './app.ts';
import { addPictures, choosePdf, pdf, picture, row, save } from './formSteps.ts';
import { goHome, tapUntilVisible } from './people.ts';

/** Opens a list from the home page, so that it loads again. */
export async function openWork(app: App, name: string) {
  await goHome(app);
  await tapUntilVisible(app.visibleText(name).first(), app.heading(name));
}

/** Adds an estate from an unused entry of `estateDictionary`, with its contract and staff. */
export async function addEstate(app: App) {
  await openWork(app, '楼盘管理');
  await app.button('新增楼盘').click();
  await row(app, '新增楼盘').last().click();
  // A saved estate bears its entry's name, so a later call takes another entry.
  const started = new Set(app.backend.records.estates.map(({ name }) => name));
  const entry = app.backend.records.estateDictionary.find(({ name }) => !started.has(name));
  if (!entry) throw new Error('no entry');
  await app.text(entry.name).click();
  await app.button('下一步').click();

  await expect(app.field('楼盘名称')).toHaveValue(entry.name);
  await app.text('合同图片').first().click();
  await app.text('合同PDF').click();
  await choosePdf(app, pdf);
  await app.expectToast('上传成功');
  // Skips photo field 0: the pre-sale permits (预售许可证) are optional.
  for (const index of [1, 2, 3]) await addPictures(app, index, picture());
  // The first account of each role. The order must match the titles below, as the index pairs
  // them: A240 goes with R新房案场, A231 with S新房经理, A232 with D新房总监.
  const staff = ['A240', 'A231', 'A232'].map(
    (role) => app.backend.records.accounts.find(({ roles }) => roles.includes(role))?.name ?? '',
  );
  for (const [index, title] of ['R新房案场', 'S新房经理', 'D新房总监'].entries()) {
    await app.button(`添加${title}`).click();
    await app.page.getByRole('checkbox', { name: staff[index], exact: true }).click();
    await save(app);
    // The next button is on the form, so the picker has to be closed first.
    await expect(app.text(`新增${title}`)).toBeHidden();
  }
  await row(app, '楼盘经纬度').click();
  await app.page.getByPlaceholder('搜索', { exact: true }).fill('独墅湖');
  await app.page.getByPlaceholder('搜索', { exact: true }).press('Enter');
  await row(app, '独墅湖').click();
  await app.text('确定').click();
  for (const [name, value] of Object.entries({
    提前报备时间: '30',
    报备保护时间: '24',
    带看保护时间: '15',
    激励政策: '每套奖励一万元',
  }))
    await app.field(name).fill(value);
  await row(app, '生效日期').click();
  await app.text('确定').click();
  await save(app);
  await app.expectToast('保存成功');
  return { entry, staff };
}
