/*
 * Fills in the two estate forms, EditHouseDetail and the shorter EditEstateDetail, and compares
 * the saved estates with the backend's records. Saving an incomplete form brings up a message
 * about one missing field, so the tests save repeatedly and supply what is asked for, which also
 * pins the order of the checks. Replies that are refused, fail or are held back until a chosen
 * moment show how the forms reload and what they do with late answers. The steps shared by the
 * tests come from formSteps.ts.
 */
import { type App, expect, test } from './app.ts';
import { addPictures, choosePdf, pdf, pick, picture, row, save } from './formSteps.ts';

/**
 * Looks the estate up by name, because the tests don't know the id that a newly added one gets.
 * The result is undefined until the estate exists.
 */
const estateOf = (app: App, name: string) =>
  app.backend.records.estates.find((estate) => estate.name === name);

test('an estate from the dictionary is filled in and saved', async ({ app, page }) => {
  await app.open('operator');
  const { estates, estateDictionary } = app.backend.records;
  // The name must not be in use yet, or estateOf would find the older estate after saving.
  const entry = estateDictionary.find(
    ({ cityCode, name }) => cityCode === '320500' && !estates.some((estate) => estate.name === name),
  );
  if (!entry) throw new Error('no entry');
  await app.goTo('EditHouseDetail', { isEdit: false, dictionaryId: entry.id });
  await expect(app.field('楼盘名称')).toHaveValue(entry.name);
  await expect(app.field('楼盘名称')).not.toBeEditable();

  await save(app);
  await app.expectToast('请填写合同图片');
  await app.text('合同图片').first().click();
  await app.text('合同PDF').click();
  // The same file with another declared type: the refusal depends on that type, not on the name or
  // the content.
  await choosePdf(app, { ...pdf, mimeType: 'text/plain' });
  await app.expectToast('文件类型错误，应为pdf');
  await choosePdf(app, pdf);
  await app.expectToast('上传成功');
  await expect(app.text('合作协议.pdf')).toBeVisible();
  // One PDF is the limit, so the upload button is disabled until that file is deleted.
  await expect(page.getByRole('button', { name: /^点击上传合同pdf/ })).toBeDisabled();

  await save(app);
  await app.expectToast('请填写区位图');
  // Photo field 1 is 区位图. Field 0 is for the permits.
  await addPictures(app, 1, picture());
  await addPictures(app, 1, picture(), picture('watermark'));
  await expect(app.text(/【楼盘图片-区位图】包含水印/)).toBeVisible();
  // One picture and then two more make three. 重新上传 drops the watermarked one, which leaves 2 of 5.
  await app.text('重新上传').click();
  await expect(app.text('上传2/5')).toBeVisible();
  await addPictures(app, 2, picture('watermark'));
  // Here the watermarked picture is kept, so this field ends with one picture.
  await app.text('继续上传').click();
  await addPictures(app, 3, picture());

  for (const [role, title] of [
    ['A240', 'R新房案场'],
    ['A231', 'S新房经理'],
    ['A232', 'D新房总监'],
  ] as const) {
    const person = app.backend.records.accounts.find(({ roles }) => roles.includes(role));
    await page.getByRole('button', { name: `添加${title}` }).click();
    await page.getByRole('checkbox', { name: person?.name, exact: true }).click();
    await save(app);
    // The next round needs the form's own buttons, so it waits until this picker has closed.
    await expect(app.text(`新增${title}`)).toBeHidden();
  }

  await row(app, '楼盘经纬度').click();
  await page.getByPlaceholder('搜索', { exact: true }).fill('独墅湖');
  await page.getByPlaceholder('搜索', { exact: true }).press('Enter');
  await page.getByRole('button', { name: /^独墅湖/ }).click();
  await app.text('确定').click();
  await expect(app.text('独墅湖')).toBeVisible();

  await save(app);
  await app.expectToast('请填写激励政策');
  await app.field('激励政策').fill('每套奖励一万元');
  await row(app, '生效日期').click();
  await app.text('确定').click();
  await save(app);
  await expect(app.toast()).toHaveText('保存成功');
  await expect(app.text('楼盘管理').locator('visible=true')).toBeVisible();
  const saved = estateOf(app, entry.name);
  expect(saved).toMatchObject({ placeName: '独墅湖', developer: entry.developer, release: { status: 1 } });
  expect(saved?.contract.files).toMatchObject([{ imgType: 4, name: '合作协议.pdf' }]);
  const counts = ['区位图', '总规图', '户型图'].map(
    (kind) => saved?.album.find(({ title }) => title === kind)?.images.length,
  );
  // A missing album gives undefined rather than 0, and fails as well.
  expect(counts).toEqual([2, 1, 1]);
});

test('an existing estate keeps what the user does not change', async ({ app, page }) => {
  await app.open('operator');
  // The estate needs contract files, or keeping them would prove nothing, and a district other
  // than 姑苏区, so that picking that one is a real change.
  const estate = app.backend.records.estates.find(
    ({ release, contract, district }) =>
      release.status === 3 && contract.files.length > 0 && district.label !== '姑苏区',
  );
  if (!estate) throw new Error('no estate');
  // A deep copy is needed because saving changes this same estate object, which the assertions
  // below read. Without it, the record would be compared with itself.
  const before = structuredClone({ contract: estate.contract.files, album: estate.album });
  await app.goTo('EditHouseDetail', { id: estate.id });

  await app.field('楼盘价格').fill('12.34');
  // Moves the cursor to the end, so that the 5 would make 12.345. The third decimal is refused and
  // 12.34 stays.
  await app.field('楼盘价格').press('End');
  await app.field('楼盘价格').pressSequentially('5');
  await expect(app.field('楼盘价格')).toHaveValue('12.34');

  // If the new district's trade areas fail to load, the old district's aren't offered.
  app.backend.intercept('/management/getHouseTradeAreaList', { status: 500 });
  await pick(app, '行政区域', '姑苏区');
  await expect(row(app, '行政商圈')).toContainText('加载失败，点击重新加载');
  await row(app, '行政商圈').click();
  // The retry has loaded the areas, but nothing is selected: the trade area of the old district
  // was dropped, and saving asks for a new one.
  await expect(row(app, '行政商圈')).toContainText('请选择');
  await save(app);
  await app.expectToast('请选择行政商圈');
  await pick(app, '行政商圈', '观前');

  await app.field('物业费最大值').fill('5');
  await app.field('物业费最小值').fill('20');
  // Leaving the field corrects the range: a minimum of 20 above the maximum of 5 becomes 5.
  await app.field('物业公司').click();
  await expect(app.field('物业费最小值')).toHaveValue('5');
  // 暂无 empties both limits, so the record ends with two empty strings despite the numbers typed
  // above.
  await page.getByRole('checkbox', { name: '暂无' }).last().click();

  app.backend.intercept('/house/new/update', { code: 500, message: '系统繁忙' });
  await save(app);
  await app.expectToast('系统繁忙');
  // Saves again without touching the form, which must have kept its input after the refusal.
  await save(app);
  await expect(app.toast()).toHaveText('保存成功');
  await expect(app.field('楼盘价格')).toBeHidden();
  expect(estate).toMatchObject({
    unitPrice: 12.34,
    district: { label: '姑苏区' },
    tradeArea: { label: '观前' },
    propertyFee: { from: '', to: '' },
    release: { status: 1 },
  });
  // Files are compared by path and remaining fields. The host given here serves for addresses
  // without one and is then thrown away.
  const files = (contract: typeof before.contract) =>
    contract.map(({ imgUrl, ...file }) => ({ ...file, path: new URL(imgUrl, 'http://any').pathname }));
  expect(files(estate.contract.files)).toEqual(files(before.contract));
  const pictures = (album: typeof before.album) => album.flatMap(({ images }) => images).map(({ id }) => id);
  expect(pictures(estate.album).sort()).toEqual(pictures(before.album).sort());
});

test('late responses reach neither another estate nor another page', async ({ app, page }) => {
  await app.open('operator');
  const [first, second] = app.backend.records.estates.filter(({ release }) => release.status === 3);
  if (!first || !second) throw new Error('too few estates');
  // Waits for the name, so that a test goes on only when this estate's data has arrived.
  const open = async ({ id, name }: typeof first) => {
    await app.goTo('EditHouseDetail', { id });
    await expect(app.field('楼盘名称')).toHaveValue(name);
  };
  await open(first);
  // Makes room for another PDF, as a form takes just one.
  await page.getByRole('button', { name: '删除合作协议.pdf' }).click();
  const paper = app.backend.intercept('/system/static/protocol/upload', { isHeld: true });
  await choosePdf(app, { ...pdf, name: '迟到.pdf' });
  // The upload must have reached the backend before the page is left. Otherwise there would be no
  // late response to release.
  await expect
    .poll(() => app.backend.calls.some(({ path }) => path === '/system/static/protocol/upload'))
    .toBe(true);
  await page.goBack();
  await expect(app.field('楼盘名称')).toBeHidden();
  await open(second);
  await app.releaseResponse(paper);
  await expect(app.text('合作协议.pdf')).toBeVisible();
  await expect(app.text('迟到.pdf')).toBeHidden();

  const check = app.backend.intercept('/house/new/water/mark/log/img/isContains/text', { isHeld: true });
  await addPictures(app, 1, picture('watermark'));
  await row(app, '楼盘经纬度').click();
  await app.releaseResponse(check);
  await expect(app.text('地图选点')).toBeVisible();
  // The question must not appear over the map. It waits for the form, where it is answered after
  // going back.
  await expect(app.text(/包含水印/)).toBeHidden();
  await page.goBack();
  await app.text('继续上传').click();

  // Spaces alone count as an empty field.
  await app.field('激励政策').fill('  ');
  await save(app);
  await app.expectToast('请填写激励政策');
});

test('the user is not asked about a picture that is already deleted', async ({ app, page }) => {
  await app.open('operator');
  await app.goTo('EditHouseDetail', { isEdit: false });
  const path = '/house/new/water/mark/log/img/isContains/text';
  const question = app.text(/包含水印/);
  const check = app.backend.intercept(path, { isHeld: true });
  await addPictures(app, 2, picture('watermark'));
  await page.getByRole('button', { name: /^删除/ }).last().click();
  await app.releaseResponse(check);
  await expect(question).toBeHidden();
  // The same picture without a held reply does raise the question. This shows that its absence
  // above was due to the deletion and not to a check that never asks.
  await addPictures(app, 2, picture('watermark'));
  await expect(question).toBeVisible();
});

test('refused districts and trade areas can be loaded again, and do not count as none', async ({ app }) => {
  const refused = { code: -29001 };
  await app.open('operator');
  for (const form of ['EditHouseDetail', 'EditEstateDetail'] as const) {
    app.backend.intercept('/management/getAddressInfo', refused);
    await app.goTo(form, { isEdit: false });
    // This code brings up a dialog, which has to be closed before the form can be used.
    await app.confirm();
    await app.text('加载失败，点击重新加载').click();
    // Set after the districts have loaded and before one is picked, since picking is what requests
    // the trade areas.
    app.backend.intercept('/management/getHouseTradeAreaList', refused);
    await pick(app, '行政区域', '姑苏区');
    await app.confirm();
    await expect(row(app, '行政商圈')).toContainText('加载失败，点击重新加载');
  }
});

test('a form whose estate fails to load can be reloaded', async ({ app, page }) => {
  await app.open('operator');
  // The path that fails below serves estates that aren't shown, so the test has to open one of
  // those.
  const id = app.backend.records.estates.find(({ isShown }) => !isShown)?.id;
  app.backend.intercept('/houseManage/unRelease/detail', { status: 500 });
  await app.goTo('EditHouseDetail', { id });
  await app.text('加载失败，点击重新加载').click();
  await expect(app.field('楼盘名称')).not.toHaveValue('');

  // The next form starts empty.
  await page.goBack();
  await app.goTo('EditHouseDetail', { isEdit: false });
  await expect(app.field('楼盘名称')).toHaveValue('');
  await save(app);
  await app.expectToast('请填写楼盘名称');
});

test('a short record is added, and corrected', async ({ app, page }) => {
  await app.open('operator');
  await app.goTo('EditEstateDetail');
  await save(app);
  await app.expectToast('请输入楼盘名称');
  await app.field('楼盘名称').fill('测试名邸');
  await pick(app, '楼盘状态', '在售');
  // Takes the choice back. Saving must then ask for the status as if none had ever been picked.
  await pick(app, '楼盘状态', '请选择');
  // Typing works only once the wheel has closed.
  await app.field('楼盘价格').click();
  // Typed key by key: the leading zero and the third decimal go, so 012.345 becomes 12.34.
  await app.field('楼盘价格').pressSequentially('012.345');
  await app.field('楼盘价格').blur();
  await expect(app.field('楼盘价格')).toHaveValue('12.34');
  await app.field('楼盘价格').fill('26000');
  await page.getByRole('checkbox', { name: '暂无' }).first().click();
  await page.getByRole('checkbox', { name: '暂无' }).last().click();
  await row(app, '交房时间').click();
  await app.text('确定').click();
  // Picking a date clears the last 暂无, while the first stays ticked and leaves opensAt empty in
  // the record.
  await expect(page.getByRole('checkbox', { name: '暂无' }).last()).not.toBeChecked();
  await pick(app, '物业类型', '住宅');
  await app.field('开发商').fill('测试置业');
  await pick(app, '行政区域', '吴中区');
  await app.field('楼盘地址').fill('越溪大道1号');
  await app.field('售楼处地址').fill('越溪大道3号');
  await save(app);
  await app.expectToast('请选择楼盘状态');
  await pick(app, '楼盘状态', '在售');
  await save(app);
  await app.expectToast('请选择行政商圈');
  await pick(app, '行政商圈', '越溪');
  await save(app);
  await app.expectToast('请选择楼盘经纬度');
  await row(app, '楼盘经纬度').click();
  await page.getByPlaceholder('搜索', { exact: true }).fill('独墅湖');
  await page.getByPlaceholder('搜索', { exact: true }).press('Enter');
  await page.getByRole('button', { name: /^独墅湖/ }).click();
  await app.text('确定').click();
  await save(app);
  await expect(app.toast()).toHaveText('新增成功');
  await expect(app.text('楼盘信息')).toBeHidden();
  const added = estateOf(app, '测试名邸');
  expect(added).toMatchObject({ opensAt: '', unitPrice: 26_000, tradeArea: { label: '越溪' } });

  await app.goTo('EditEstateDetail', { id: added?.id, isEdit: true });
  // The stored area shows that the record has loaded, so the edit below starts from a filled form.
  await expect(row(app, '行政商圈')).toContainText('越溪');
  await app.field('开发商').fill('新置业');
  await save(app);
  await expect(app.toast()).toHaveText('修改成功');
  // The backend updates the same object, so it can be read again without another lookup. The
  // fields that were not edited must have survived.
  expect(added).toMatchObject({ developer: '新置业', opensAt: '', placeName: '独墅湖' });
});
