/*
 * Takes the forms for companies and stores through their steps, including wrong input, failed and
 * late answers, and going back. `fillCompany` and `fillAccount` fill single steps and provoke
 * their error messages on the way; the tests join them with the shared partner steps. What was
 * sent is checked in the recorded requests, what was stored in the backend's records. Several
 * tests start from a rejected company, because submitting it again fills the form with stored
 * data.
 */
import { type App, expect, test } from './app.ts';
import { addPictures, choosePictures, mapRests, pick, picture, row } from './formSteps.ts';
import { next, reject } from './partnerSteps.ts';
import { person, tapUntilVisible } from './people.ts';

const NAME = '苏州晴川房地产经纪有限公司';
/**
 * Gives one entry per request, so comparing the whole array also checks how often the path was
 * called.
 */
const params = (app: App, path: string) => app.requestsTo(path).map(({ param }) => param);

async function openStoreMain(app: App) {
  await app.goTo('StoreMain');
  // Waits for a known company, so that the steps after this find a loaded list.
  await expect(app.text('苏州安栖房地产经纪有限公司')).toBeVisible();
}

async function fillCompany(app: App) {
  await row(app, '商圈').click();
  await app.expectToast('请先选择运营城市');
  // This company is already in the list, so the name will be refused once the other fields are
  // right.
  await app.field('公司名称').fill('苏州安栖房地产经纪有限公司');
  await app.field('公司法人').fill('沈知秋');
  await app.field('发票抬头').fill('晴川');
  await app.field('纳税人识别号').fill('91320500MA1X00017K');
  // One digit short on purpose, to provoke the message about the phone number.
  await app.field('联系电话').fill('1371234567');
  await app.field('身份证号').fill('32050219850101123X');
  await app.field('具体地址').fill('星湖街1号');
  // The areas of the city fail to load. Until they have loaded, "下一步" stays disabled, and a tap on
  // the row loads them again instead of opening a wheel.
  app.backend.intercept('/management/getSubordinateList', { status: 500 });
  await pick(app, '运营城市', '苏州市');
  await expect(app.button('下一步')).toBeDisabled();
  await expect(row(app, '区')).toContainText('加载失败');
  await row(app, '区').click();
  await app.expectToast('正在加载，请稍候');
  await pick(app, '区', '工业园区');
  await pick(app, '商圈', '湖西');
  await next(app);
  await app.expectToast('请输入正确的联系电话');
  // With the phone number complete, the form gets as far as the check of the name.
  await app.field('联系电话').fill('13712345678');
  await next(app);
  await app.expectToast('公司名称已存在');
  await app.field('公司名称').fill(NAME);
  await next(app);
}

async function fillAccount(app: App) {
  await pick(app, '类型', '对公账户');
  await pick(app, '银行地址', '江苏省');
  await app.field('开户行').fill('苏州银行');
  await app.field('开户名').fill('晴川');
  await app.field('开户账号').fill('62280001');
  // Tried without a default account first, which the form must refuse.
  await next(app);
  await app.expectToast('至少选中一个默认账户');
  await app.page.getByRole('radio', { name: '是', exact: true }).click();
  await next(app);
}

test('a company is submitted, rejected, and submitted again with all of its data', async ({
  app,
  browser,
}) => {
  test.slow();
  await app.open('operator');
  await openStoreMain(app);
  await app.button('新增公司').click();
  await fillCompany(app);
  await app.field('姓名').fill('李文');
  await next(app);
  await fillAccount(app);
  await addPictures(app, 1, picture());
  await addPictures(app, 1, picture());
  // Only the start of the period is set, and a half-filled contract can't be submitted. With the
  // period cleared, the form goes through without one.
  await app.button('开始时间').click();
  await app.text('确定').click();
  await app.button('提交').click();
  await app.expectToast('请补充完成合作分销合同信息');
  await app.button('清空合作周期').click();
  await app.button('提交').dblclick();
  await expect(app.toast()).toHaveText('提交成功');
  await expect(app.text(NAME)).toBeVisible();
  // The array must have exactly one entry, so the double tap on "提交" has sent the company once.
  // The id is null because the company is new.
  expect(params(app, '/management/saveCompany/v2')).toMatchObject([
    { id: null, userList: [{ userName: '李文' }] },
  ]);

  // The auditor works in a session of their own on the same backend, so the rejection shows up in
  // the operator's list.
  const auditor = await person(browser, app.backend, 'auditor', '门店管理');
  await reject(auditor, NAME, '法人电话打不通');

  await tapUntilVisible(app.text(NAME), app.button('重新提交'));
  await expect(app.text('法人电话打不通')).toBeVisible();
  await app.button('重新提交').click();
  await expect(row(app, '运营城市')).toHaveCount(0);
  await app.field('联系电话').fill('13787654321');
  await next(app);
  // This step and the next are passed without typing, so what they hold must come from the first
  // submission.
  await expect(app.field('姓名')).toHaveValue('李文');
  await next(app);
  await expect(app.field('开户账号')).toHaveValue('62280001');
  await next(app);
  // Holding the answer back makes sure that the user has left the last step before it arrives. The
  // success must still be announced and the list opened.
  const answer = app.backend.intercept('/management/updateCompany/v2', { isHeld: true });
  await app.button('提交').click();
  // The response arrives after the user has gone back a step.
  await app.page.goBack();
  await expect(app.field('开户账号')).toBeVisible();
  await app.releaseResponse(answer);
  await expect(app.toast()).toHaveText('提交成功');
  await expect(app.button('新增公司')).toBeVisible();
  const company = app.backend.records.companies.find(({ name }) => name === NAME);
  // The trade area was not entered again, so it must have survived the second submission.
  expect(company).toMatchObject({ status: 0, legalPersonPhone: '13787654321', tradeArea: { label: '湖西' } });
});

test('a company gets another store, which takes over its address', async ({ app }) => {
  test.slow();
  // The permission and the position are set before the app opens, so that the map can ask for them
  // at once.
  await app.page.context().grantPermissions(['geolocation']);
  await app.page.context().setGeolocation({ longitude: 120.6, latitude: 31.3 });
  await app.open('operator');
  await openStoreMain(app);
  await app.button('上传门店信息').first().click();
  await expect(app.text('王建国').last()).toBeVisible();
  await next(app);
  // Two spaces are enough to fill the field, so it is the tap on "下一步" that brings the message
  // about them.
  await app.field('门店名称').fill('  ');
  await app.text('同步公司地址').click();
  await expect(row(app, '商圈')).toContainText('湖西');
  // The address has been taken over, but the store's coordinates are still missing.
  await expect(app.button('下一步')).toBeDisabled();
  await row(app, '门店经纬度').click();
  await mapRests(app);
  await app.button('确定').click();
  await expect(row(app, '门店经纬度')).toContainText('经度');
  await next(app);
  await app.expectToast('门店名称不能是空格');
  await app.field('门店名称').fill('安栖东湖店');
  await next(app);
  await addPictures(app, 0, picture());
  await addPictures(app, 0, picture());
  // Two pictures in the first place are not enough; the one at position 2 is needed as well.
  await expect(app.button('提交')).toBeDisabled();
  await addPictures(app, 2, picture());
  await app.button('提交').click();
  await expect(app.toast()).toHaveText('提交信息成功');
  await app.page.getByRole('tab', { name: '门店管理' }).click();
  await expect(app.text('安栖东湖店')).toBeVisible();
});

test('a store needs no area if it takes over the address of a company without one', async ({ app }) => {
  // Has a city but no area or trade area, which the store's form must then not demand.
  const companyInfo = { id: 'company-1', cityCode: '320500', cityName: '苏州市', address: '望湖街1号' };
  app.backend.intercept('/management/getCompanyDetail', { data: { companyInfo } });
  await app.open('operator');
  await app.goTo('AddStoreCompany', { companyId: 'company-1' });
  await next(app);
  await expect(row(app, '区')).toBeVisible();
  // Waiting starts before the tap that causes the request, or its answer could be missed.
  const areas = app.page.waitForResponse(/getSubordinateList/);
  await app.text('同步公司地址').click();
  await areas;
  await app.settle();
  await expect(row(app, '运营城市')).toContainText('苏州市');
  // The row was visible before the address was taken over, so its absence now is a real change and
  // not a page that is still loading.
  await expect(row(app, '区')).toHaveCount(0);
  await expect(row(app, '商圈')).toHaveCount(0);
});

test('a company submitted again sends no area that its city has lost', async ({ app, backend }) => {
  const company = backend.records.companies.find(
    ({ status, cityCode }) => status === -1 && cityCode === '320500',
  );
  // The city now answers with no areas at all, while the company's record may still name one.
  backend.intercept('/management/getSubordinateList', { data: { show: true, list: null } });
  await app.open('operator');
  await app.goTo('CompanyDetail', { companyId: company?.id ?? '' });
  await app.button('重新提交').click();
  await expect(app.field('公司名称')).toBeVisible();
  await expect(row(app, '区')).toHaveCount(0);
  for (const step of ['公司名称', '姓名', '开户账号']) {
    // Each step is recognised by one of its fields before "下一步" is tapped; otherwise two taps
    // could land on the same step.
    await expect(app.field(step).first()).toBeVisible();
    await next(app);
  }
  await app.button('提交').click();
  const sent = () => params(app, '/management/updateCompany/v2');
  // The fields must be sent as empty strings, and in a single request. Polling is needed because
  // the request may follow the tap with some delay.
  await expect.poll(sent).toMatchObject([{ areaCode: '', tradeAreaId: '' }]);
});

test('the contract period survives a step back in the form, and is then submitted', async ({
  app,
  page,
  backend,
}) => {
  const { companies, invoiceCompanies } = backend.records;
  const company = companies.find(({ status, cityCode }) => status === -1 && cityCode === '320500');
  const invoice = invoiceCompanies.find((entry) => entry.company === company);
  if (!company || !invoice) throw new Error('no rejected company');
  // Changes the stored record before the app loads it, so the form opens with a photo and a full
  // period.
  Object.assign(invoice, {
    agreementPhotos: [company.licencePhoto],
    contractFrom: '2020-01-01',
    contractTo: '2020-12-31',
  });
  await app.open('operator');
  await app.goTo('CompanyDetail', { companyId: company.id });
  await app.button('重新提交').click();
  for (const step of ['公司名称', '姓名', '开户账号']) {
    await expect(app.field(step).first()).toBeVisible();
    await next(app);
  }
  // Clearing the period brings back the two buttons named "开始时间" and "结束时间".
  await app.button('清空合作周期').click();
  // Another photo of the contract is uploaded while a day is being chosen.
  const upload = backend.intercept('/system/static/upload/ZVHMAppImages', { isHeld: true });
  await choosePictures(app, -1, picture());
  const lastYear = String(new Date().getFullYear() - 1);
  for (const side of ['开始时间', '结束时间']) {
    await app.button(side).click();
    // The upload ends while the wheel for the end is open. Neither the start chosen before nor the
    // open choice may be lost by it.
    if (side === '结束时间') await app.releaseResponse(upload);
    else {
      // Chooses last year: a contract may start in the past.
      const year = page.getByRole('option', { name: lastYear, exact: true });
      // Sends the click directly to the option, which may be out of sight in the wheel. The
      // selection is then awaited, since confirming too early would take the old year.
      await year.dispatchEvent('click');
      await expect(year).toHaveAttribute('aria-selected', 'true');
    }
    await app.text('确定').click();
    // A chosen day replaces the button's label, so the label must be gone.
    await expect(app.button(side)).toHaveCount(0);
  }
  await page.goBack();
  await next(app);
  // Read after going back and forward again, so these are the days that the form has kept.
  const [from = '', to = ''] = await app.button(/^\d{4}-\d\d-\d\d$/).allTextContents();
  expect(from.slice(0, 4)).toBe(lastYear);
  // The contract's end was confirmed as the wheel proposed it: a year after the start.
  const days = (Date.parse(to) - Date.parse(from)) / 86_400_000;
  // Up to the day before the anniversary there are 364 days, or 365 with a leap day in between.
  // Dates without a time are parsed as UTC, so the division leaves no fraction through summer
  // time.
  expect([364, 365]).toContain(days);
  await app.button('提交').click();
  await expect(app.toast()).toHaveText('提交成功');
  expect(invoice).toMatchObject({ contractFrom: from, contractTo: to });
  // The photo stored before and the one uploaded during the choice must both be there.
  expect(invoice.agreementPhotos).toHaveLength(2);
});
