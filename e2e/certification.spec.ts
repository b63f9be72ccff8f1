/*
 * Follows a newcomer through the two certifications, first of the identity and then of the store,
 * and through the login that comes after them. Store and company codes reach the app as pictures
 * from the album, or through a simulated camera that `addCamera` installs. Many tests set the
 * newcomer's certification status to 2 in the records to begin at the store, and intercept single
 * responses to make them late, lost or wrong. They then check which page or dialog the user ends
 * up with.
 */
import type { Page } from '@playwright/test';
import QRCode from 'qrcode';
import { codeAddress } from '../backend/codes.ts';
import { type App, expect, test } from './app.ts';
import { chooseFromAlbum } from './formSteps.ts';

declare global {
  // Declared for the type checker alone; the function exists in the page once the script of
  // `addCamera` has run there.
  var showToCamera: (address: string) => Promise<void>;
}

/** Gives the browser a camera that sees the picture given to `showToCamera`. */
const addCamera = (page: Page) =>
  page.addInitScript(() => {
    // Playwright sends this function to the page as text, so it can use what it defines itself and
    // what the browser offers, but nothing from this module.
    const canvas = document.createElement('canvas');
    canvas.width = 640;
    canvas.height = 480;
    const context = canvas.getContext('2d') as CanvasRenderingContext2D;
    let shown: HTMLImageElement | undefined;
    // Drawing every 50 ms matches the 20 frames per second of the stream, and keeps frames coming
    // while the picture stays the same. The code sits in the middle: 170 + 300 / 2 = 320 and 90 +
    // 300 / 2 = 240, half of 640 by 480.
    setInterval(() => {
      context.fillStyle = '#88aa99';
      context.fillRect(0, 0, 640, 480);
      if (shown) context.drawImage(shown, 170, 90, 300, 300);
    }, 50);
    // The requested constraints are ignored: whatever camera the app asks for, it gets a stream of
    // this canvas.
    navigator.mediaDevices.getUserMedia = async () => canvas.captureStream(20);
    globalThis.showToCamera = async (address) => {
      const image = new Image();
      image.src = address;
      // The picture is decoded before it becomes `shown`, so the timer doesn't draw one that is
      // still loading.
      await image.decode();
      shown = image;
    };
  });

/**
 * Works on pages that were loaded after `addCamera`, since the script is installed when a page
 * loads.
 */
const show = ({ page }: App, codeId: string) =>
  page.evaluate((address) => showToCamera(address), codeAddress(codeId));

/**
 * The method is compared as well, because a new certification is sent with POST and a corrected
 * one with PUT.
 */
const sentTo = ({ backend }: App, method: string, path: string) =>
  backend.calls
    .filter((call) => call.path === path && call.method === method)
    .map(({ body }) => body as Record<string, string>);

/**
 * A small piece of the page's top left corner. It is a valid picture without a QR code, so it
 * serves as a side of the ID card and also as a picture in which the scanner must find nothing.
 */
const emptyPicture = async (page: Page) => page.screenshot({ clip: { x: 0, y: 0, width: 200, height: 20 } });

test('a newcomer proves who they are, joins a store and works', async ({ app, page }) => {
  await addCamera(page);
  const record = '/login/getCertificationDetail';
  // The app gets no record, however often it asks, until `showRecord` is called. The first
  // submission is therefore sent by an app that knows of no earlier one.
  const showRecord = app.backend.intercept(record, { data: null, times: Infinity });
  await app.start();
  await app.text('同意').click();
  await app.login('newcomer');
  await expect(app.heading('待认证')).toBeVisible();
  await page
    .getByRole('dialog')
    .or(page.getByRole('button', { name: '关闭' }))
    .last()
    .click();
  // The store is tried first on purpose: it must be refused as long as the identity isn't
  // verified.
  await page.getByRole('button', { name: '门店认证' }).click();
  await app.expectToast('未进行实名认证，请先实名');
  await page.getByRole('button', { name: '实名认证' }).click();
  await app.text('去认证').click();

  const submit = page.getByRole('button', { name: '提交审核' });
  await page.getByPlaceholder('请输入真实姓名').fill('刘洋');
  await page.getByPlaceholder('请输入身份证号').fill('3205011995');
  await page.getByRole('button', { name: '信息面（正面）' }).click();
  // The front comes from the camera and the back from the album, so both ways are used and the two
  // uploads can be told apart below.
  await app.text('相机').click();
  await page.getByRole('button', { name: '拍照' }).click();
  await expect(app.heading('实名认证')).toBeVisible();
  await expect(submit).toBeDisabled();
  await page.getByRole('button', { name: '国徽面（反面）' }).click();
  await chooseFromAlbum(app, await emptyPicture(page));
  await expect(submit).toBeEnabled();

  // The ID number is too short: the backend refuses it, and the user corrects it. The new record loads late.
  await showRecord();
  app.backend.intercept(record, { delay: 2000, times: 3 });
  await submit.click();
  await app.text('确认').click();
  await app.expectToast('认证失败');
  await expect(app.text('可提交申请重新认证')).toBeVisible();
  await page.getByPlaceholder('请输入身份证号').fill('32050119950301123X');
  // The response gets lost, so the app looks up whether the certification was accepted.
  app.backend.intercept('/login/updateCertification', { isLost: true });
  await submit.click();
  await app.text('确认').click();
  await expect(app.text('认证成功')).toBeVisible();
  // The refused attempt has no ID, as no record was known. The correction must send the same
  // fields with the longer number and the ID of the record that has been loaded since, and it must
  // be sent once, although its response got lost.
  const [first = {}] = sentTo(app, 'POST', '/login/saveCertification');
  expect(first.id).toBeUndefined();
  expect(first.identityFront).not.toBe(first.identityBack);
  expect(sentTo(app, 'PUT', '/login/updateCertification')).toEqual([
    { ...first, identityNum: '32050119950301123X', id: expect.any(String) },
  ]);

  await app.text('下一步门店认证').click();
  // This code is read by the camera, whereas the other tests choose a picture from the album.
  await show(app, 'store-3');
  await expect(app.text('苏州禾邻房地产经纪有限公司')).toBeVisible();
  await page.getByPlaceholder('请输入法人姓名').fill('钱学文');
  // The store accepts the newcomer but the app doesn't hear of it, so it has to find out by itself
  // before it opens the tabs.
  app.backend.intercept('/management/certifiedStore', { isLost: true });
  await app.text('认证门店').click();
  await expect(app.tab('我的')).toBeVisible();
  await expect(page.getByRole('heading', { name: '门店认证' })).toBeHidden();

  const checks = () => app.requestsTo('/login/authority').length;
  // Counted just before the return, so that the one further request can be put down to coming back
  // to the app.
  const before = checks();
  await app.comeBack();
  await expect.poll(checks).toBe(before + 1);
});

for (const [name, interception] of [
  ['late', { delay: 2000 }],
  ['empty, since there is no record yet', { data: null }],
] as const)
  test(`the first login waits for the certification response: ${name}`, async ({ app, page, backend }) => {
    await app.start();
    await app.text('同意').click();
    backend.intercept('/login/getCertificationDetail', interception);
    await app.login('newcomer');
    // While the response is on its way, the loading text is accepted too. The next line then
    // insists on the page itself, and the count of 1 shows that waiting didn't cause a second
    // login.
    await expect(app.heading('待认证').or(page.getByText('加载中...'))).toBeVisible();
    await expect(app.heading('待认证')).toBeVisible();
    expect(app.requestsTo('/login/password/v108')).toHaveLength(1);
  });

test('if the certification fails to load, the first login fails, and the next one works', async ({
  app,
  backend,
}) => {
  await app.start();
  await app.text('同意').click();
  // Without `times` the interception is used up by one request, so the second login gets the real
  // response. The form keeps the account and password, so pressing the button is enough.
  backend.intercept('/login/getCertificationDetail', { status: 500 });
  await app.login('newcomer');
  await app.expectToast('登录失败');
  await app.button('登录').click();
  await expect(app.heading('待认证')).toBeVisible();
});

test('a refused store certification stays on its page', async ({ app, page }) => {
  const newcomer = app.backend.records.accounts.find(({ login }) => login === 'newcomer');
  // With status 2 the identity counts as verified, and the app goes straight on to the store.
  if (newcomer) newcomer.certification.status = 2;
  await app.open('newcomer');
  await app.text('去认证').click();
  await chooseFromAlbum(
    app,
    await QRCode.toBuffer('route:StoreInformation&parm:{"storeId":"store-1"}&action:certification'),
  );
  await page.getByPlaceholder('请输入法人姓名').fill('王建');
  const submit = page.getByRole('button', { name: '认证门店' });
  await submit.click();
  await app.expectToast('法人姓名与门店登记信息不符');

  await page.getByPlaceholder('请输入法人姓名').fill('王建国');
  // The name is right this time, but the response carries an error code. The app must show its
  // dialog and not report success.
  app.backend.intercept('/management/certifiedStore', { code: -29001 });
  await submit.click();
  await expect(page.getByRole('alertdialog')).toContainText('账号暂无系统登录权限');
  await expect(app.text('认证成功')).toBeHidden();
  await app.confirm();

  // Simulates a start from a stored session, where no password was typed.
  await page.evaluate(() => {
    zvhm.appStore.dispatch({ type: 'UPDATE_LOGIN_ACCOUNT', account: '' });
    zvhm.appStore.dispatch({ type: 'UPDATE_LOGIN_PWD', password: '' });
  });
  // The wait is set up before the click, as the request could otherwise be sent before anyone
  // listens for it. It is awaited further down.
  const login = page.waitForRequest(/login\/password/);
  // Holding the login leaves time to see that the success message is shown while the login is
  // still running, and that no loading text covers it.
  const answer = app.backend.intercept('/login/password/v108', { isHeld: true });
  await submit.click();
  await expect(app.toast()).toHaveText('认证成功');
  await login;
  await expect(app.text('加载中...')).toHaveCount(0);
  await answer();
  await expect(app.tab('我的')).toBeVisible();
});

/** Scans the code of a store and enters the name of its legal person, with a blank too many. */
async function certifyStore(app: App) {
  await app.text('去认证').click();
  await chooseFromAlbum(
    app,
    await QRCode.toBuffer('route:StoreInformation&parm:{"storeId":"store-1"}&action:certification'),
  );
  await app.page.getByPlaceholder('请输入法人姓名').fill('王建国 ');
  await app.page.getByRole('button', { name: '认证门店' }).click();
}

test('a user who comes back to the app while it logs in again reads of no changed grants', async ({
  app,
  page,
  backend,
}) => {
  const newcomer = backend.records.accounts.find(({ login }) => login === 'newcomer');
  if (newcomer) newcomer.certification.status = 2;
  await app.open('newcomer');
  const login = backend.intercept('/login/password/v108', { isHeld: true });
  await certifyStore(app);
  await app.expectToast('认证成功');
  await expect(page.getByRole('button', { name: '重新登录中...' })).toBeDisabled();
  // Coming back makes the app ask for the grants again, and these have just changed through the
  // certification. The notice about it must not appear while the held login is about to renew them
  // anyway.
  await app.comeBack();
  await app.settle();
  await expect(app.toast()).toBeHidden();
  await app.releaseResponse(login);
  await expect(app.tab('我的')).toBeVisible();
});

test('if the login after a certification fails, the login page opens', async ({ app, page, backend }) => {
  const newcomer = backend.records.accounts.find(({ login }) => login === 'newcomer');
  if (newcomer) newcomer.certification.status = 2;
  await app.open('newcomer');
  backend.intercept('/login/password/v108', { status: 500 });
  await certifyStore(app);
  await expect(app.toast()).toHaveText('登录失败');
  // The store is certified although the login failed, so the user lands on the login page with the
  // account already filled in.
  await expect(page.getByPlaceholder('请输入账号/手机号')).toHaveValue('newcomer');
});

test('a scanned code opens only the page it is meant for', async ({ app, page }) => {
  await app.open('agent');
  const scan = (text: string) => QRCode.toBuffer(text).then((picture) => chooseFromAlbum(app, picture));
  const noCode = '未识别到二维码，请重新选择图片';

  await app.goTo('StoreAuth');
  await expect(app.text('没有可用的相机')).toBeVisible();
  await chooseFromAlbum(app, await emptyPicture(page));
  await app.expectToast(noCode);
  // A code with foreign text gets the same message as a picture without any code.
  await scan('https://example.com/');
  await app.expectToast(noCode);
  // These codes have the app's own format but lead to other pages, so the message differs: it asks
  // for the code of a store.
  for (const code of ['route:Setting&parm:{}', 'route:CityCompanyInformation&parm:{"cityCode":"320200"}']) {
    await scan(code);
    await app.expectToast('请扫描门店二维码');
  }
  // After four refused pictures the scanner is still open and ready for the next one.
  await expect(app.heading('扫描二维码')).toBeVisible();
  await app.back();

  await app.goTo('CompanyAuth');
  await scan('route:StoreInformation&parm:{"storeId":"store-1"}');
  await app.expectToast('请扫描公司二维码');
  // The picture comes from the backend, as a printed code would, instead of being built here like
  // the others.
  const company = await page.request.get(app.backend.url + codeAddress('company-wuxi'));
  await chooseFromAlbum(app, await company.body());
  await expect(app.heading('平台账号注册')).toBeVisible();
  await expect(app.text('无锡公司')).toBeVisible();
});

test('after a restart the user is asked for what is still missing', async ({ app, page }) => {
  const newcomer = app.backend.records.accounts.find(({ login }) => login === 'newcomer');
  if (!newcomer) throw new Error('no newcomer');
  await app.start();
  await app.text('同意').click();
  await app.login('newcomer');
  await expect(app.heading('待认证')).toBeVisible();
  // Starting again before anything is verified leads to the identity page. Once the record has
  // status 2, the next start leads to the store instead.
  await app.start();
  await expect(app.heading('实名认证')).toBeVisible();

  newcomer.certification.status = 2;
  await app.start();
  await expect(app.heading('门店认证')).toBeVisible();
  await app.text('去认证').click();
  await chooseFromAlbum(
    app,
    await QRCode.toBuffer('route:StoreInformation&parm:{"storeId":"store-1"}&action:certification'),
  );
  await page.getByPlaceholder('请输入法人姓名').fill('王建国');
  await page.getByRole('button', { name: '认证门店' }).click();
  // In a browser, the app forgets the password on a restart, so the user must log in again.
  await expect(page.getByPlaceholder('请输入账号/手机号')).toHaveValue('newcomer');
});

test('a late answer does not cover the scanner', async ({ app, page }) => {
  const newcomer = app.backend.records.accounts.find(({ login }) => login === 'newcomer');
  if (newcomer) newcomer.certification.status = 2;
  await app.open('newcomer');
  await expect(app.heading('门店认证')).toBeVisible();
  const late = '/login/getCertificationDetail';
  // Set up before the return to the tabs, so that the lookup made there is held until the scanner
  // is open. Its answer must not put the dialog on top of the scanner.
  const answer = app.backend.intercept(late, { isHeld: true });
  await page.evaluate(() => zvhm.NavigationService.resetToMainTabPage());
  await app.text('去认证').click();
  await expect(app.heading('扫描二维码')).toBeVisible();
  await app.releaseResponse(answer);
  await expect(app.text('去认证')).toBeHidden();
});

test('the user is asked for the store once, when the tabs are there', async ({ app, backend }) => {
  const newcomer = backend.records.accounts.find(({ login }) => login === 'newcomer');
  if (newcomer) newcomer.certification.status = 2;
  await app.start();
  await app.text('同意').click();
  // The grants fail to load during the login. The tabs request them again, and get a late response.
  const answer = backend.intercept('/login/authority', { isHeld: true });
  // The newer of two interceptions for one path is used first: the login gets this error, and the
  // request from the tabs gets the held response.
  backend.intercept('/login/authority', { status: 500 });
  await app.login('newcomer');
  await expect(app.text('系统异常，正在维护中')).toBeVisible();
  await app.settle();
  await expect(app.heading('门店认证')).toBeHidden();
  await app.releaseResponse(answer);
  await expect(app.heading('门店认证')).toBeVisible();
});

test('a user who has left the certification is not asked for it again, however late the dialog loads', async ({
  app,
  page,
}) => {
  const late = Promise.withResolvers<void>();
  let isPageThere = false;
  await page.route('**/*.js', async (route) => {
    if (isPageThere) await late.promise;
    // The flag is set after the wait above, so the script of the loading page itself passes, and
    // those requested after it wait for `late`.
    isPageThere ||= route.request().url().includes('LoadingApp');
    await route.continue();
  });
  await app.start();
  await app.text('同意').click();
  await app.login('newcomer');
  await expect(app.heading('待认证')).toBeVisible();
  // The user leaves while the held scripts are still missing. They arrive afterwards, and
  // `unrouteAll` waits for the running handlers, so a dialog that still wanted to open would have
  // had its chance before the last check.
  await app.back();
  late.resolve();
  await page.unrouteAll({ behavior: 'wait' });
  await app.settle();
  await expect(app.text('去认证')).toBeHidden();
});
