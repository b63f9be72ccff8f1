/*
 * Tests how pages behave while pictures and PDFs are still uploading: progress, stopping, blocked
 * forms, leaving the page and answers that come late. Apart from the first test, which throttles
 * the connection, the tests have the backend hold a response, act on the page while the upload is
 * pending, and then let the answer go. An interception has to be set up before the file is chosen,
 * or the upload would finish unheld. Two tests release a pair of responses through `busyDuring`,
 * so that the page gets both before it can render.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './app.ts';
import { addPictures, choosePdf, choosePictures, pdf, picture, row, save } from './formSteps.ts';

test('an upload shows its progress, blocks its form, and can be stopped', async ({ app, page }) => {
  await app.open('operator');
  const estate = app.backend.records.estates.find(({ release }) => release.status === 3);
  await app.goTo('EditHouseDetail', { id: estate?.id ?? '' });
  // The estate has to come with a contract of this name. It is deleted first because the new
  // upload has the same name, and the check at the end would otherwise find the old one.
  await page.getByRole('button', { name: '删除合作协议.pdf' }).click();

  // A slow connection: uploading a megabyte takes ten seconds.
  const line = await page.context().newCDPSession(page);
  // Throughput is in bytes per second, and -1 means no limit. Only uploads are slowed, so the
  // page's other requests get their answers at full speed. DevTools sessions exist only in
  // Chromium.
  const speed = (uploadThroughput: number) =>
    line.send('Network.emulateNetworkConditions', {
      offline: false,
      latency: 0,
      downloadThroughput: -1,
      uploadThroughput,
    });
  await speed(100_000);
  // The zeros come after the real PDF's bytes, so the file still starts like a PDF. Only the
  // content is replaced; the other properties are those of `pdf`.
  const large = { ...pdf, buffer: Buffer.concat([pdf.buffer, Buffer.alloc(1_000_000)]) };
  await choosePdf(app, large);
  const progress = page.getByRole('progressbar');
  // Accepts 1% to 99%: "上传中 7%" matches, while 0% and 100% don't. The check therefore waits until
  // part of the file has been sent, and fails if the number jumps straight to the end.
  await expect(progress).toHaveText(/^上传中 [1-9]\d?%$/);

  await save(app);
  await app.expectToast('文件上传中，请稍候再提交');
  // Editing another field renders the form again, which must not end the upload.
  await app.field('楼盘名称').fill('改名期间');
  await expect(progress).toBeVisible();
  await page.getByRole('button', { name: '停止上传' }).click();
  await expect(progress).toBeHidden();
  // Stopping is the user's own choice, so no message about a failure may appear.
  await expect(app.toast()).toBeHidden();
  await expect(page.getByRole('button', { name: /^点击上传合同pdf/ })).toBeEnabled();

  // Without lifting the limit, the next upload would be slow too.
  await speed(-1);
  await choosePdf(app, pdf);
  await app.expectToast('上传成功');
  await expect(app.text('合作协议.pdf')).toBeVisible();
});

test('a photo that arrives later is added to the current ones', async ({ app, page }) => {
  await app.open('agent');
  await page.evaluate(() => zvhm.openGallery('photos'));
  await addPictures(app, 0, picture(), picture());
  await expect(app.text('上传2/9')).toBeVisible();
  // Set up only now, so that the first two photos arrive normally and just the third one is held.
  const photo = app.backend.intercept('/system/static/upload/ZVHMAppImages', { isHeld: true });
  await choosePictures(app, 0, picture());
  await expect(page.getByRole('progressbar')).toBeVisible();
  // Goes from two photos to one while the third is pending. Its arrival must then give 2/9. If the
  // page added it to the list as it was when the upload started, the deleted photo would return
  // and the count would be 3/9.
  await page.getByRole('button', { name: '删除图片1' }).first().click();
  await expect(app.text('上传1/9')).toBeVisible();
  await app.releaseResponse(photo);
  await expect(app.text('上传2/9')).toBeVisible();
});

const PHOTOS = '/system/static/upload/ZVHMAppImages';

/** Keeps the page busy while responses arrive, so that it handles them without a render between them. */
async function busyDuring(page: Page, arrival: () => Promise<void>) {
  // Not awaited here: the loop has to be running while the responses come in. It blocks the page's
  // only script thread for 500 ms, so answers that arrive within that time queue up and are
  // handled one right after the other.
  const busy = page.evaluate(() => {
    const end = performance.now() + 500;
    while (performance.now() < end);
  });
  await arrival();
  await busy;
}

test('two photos that arrive at the same moment are both added', async ({ app, page }) => {
  await app.open('agent');
  await page.evaluate(() => zvhm.openGallery('photos'));
  // `times: 2` holds both uploads, and the single call in `busyDuring` lets both go.
  const photos = app.backend.intercept(PHOTOS, { isHeld: true, times: 2 });
  await choosePictures(app, 0, picture());
  await choosePictures(app, 0, picture());
  // Makes sure that both uploads are under way before their responses are released.
  await expect(page.getByRole('progressbar')).toHaveCount(2);
  await busyDuring(page, photos);
  // If both handlers added to the same old list, the second would overwrite the first, and the
  // count would be 1/9.
  await expect(app.text('上传2/9')).toBeVisible();
});

test('a photo that is stopped after its arrival is not added', async ({ app, page }) => {
  await app.open('agent');
  await page.evaluate(() => zvhm.openGallery('photos'));
  const first = app.backend.intercept(PHOTOS, { isHeld: true });
  // Starts waiting before the photos are chosen, since the response could otherwise come before
  // anyone listens. One photo's response is held, so the one that arrives belongs to the other.
  const arrival = page.waitForResponse(`**${PHOTOS}`);
  await choosePictures(app, 0, picture(), picture());
  await arrival;
  await app.settle();
  // The photo that has arrived still has a stop button, because it isn't added while the other one
  // is pending. After the stop and the release, only the held photo may count: 1/9 instead of 2/9.
  await app.button('停止上传').last().click();
  await app.releaseResponse(first);
  await expect(app.text('上传1/9')).toBeVisible();
});

test('two PDFs that arrive at the same moment are both added', async ({ app, page }) => {
  await app.open('operator');
  const estate = app.backend.records.estates[0];
  await app.goTo('EstateUploadContract', { id: estate?.id ?? '', isEdit: false });
  await app.text('上传合同pdf').click();
  const choosers = [];
  // Opens both file choosers before either gets a file, so that the first upload can't affect the
  // button that the second one needs.
  for (const _ of [1, 2]) {
    const chooser = page.waitForEvent('filechooser');
    await app.text(/^点击上传合同pdf/).click();
    choosers.push(await chooser);
  }
  const documents = app.backend.intercept('/system/static/protocol/upload', { isHeld: true, times: 2 });
  // Both uploads use the same file, so this also shows that two documents with equal names are
  // kept apart.
  for (const chooser of choosers) await chooser.setFiles(pdf);
  await expect(page.getByRole('progressbar')).toHaveCount(2);
  await busyDuring(page, documents);
  await expect(app.button('删除合作协议.pdf')).toHaveCount(2);
});

test('a part that is collapsed during an upload shows its photo when it is expanded', async ({
  app,
  page,
}) => {
  await app.open('agent');
  const estate = app.backend.records.estates[0];
  await app.goTo('AddErrorCorrection', { houseId: estate?.id ?? '', houseName: '', buildingAdress: '' });
  await page.getByRole('checkbox', { name: '佣金政策' }).click();
  await app.text('展开').click();
  const photo = app.backend.intercept(PHOTOS, { isHeld: true });
  await choosePictures(app, 0, picture());
  await app.text('收起').click();
  // The collapsed part still belongs to the form, so its pending photo must block submitting
  // although its progress is out of sight.
  await app.text('提交').click();
  await app.expectToast('文件上传中，请稍候再提交');
  await app.releaseResponse(photo);
  await app.text('展开').click();
  await expect(page.getByRole('button', { name: '查看图片1' })).toBeVisible();
});

test('a pending upload blocks a form only while the form has its field', async ({ app, page }) => {
  await app.open('operator');
  const estate = app.backend.records.estates[0];
  await app.goTo('EstateUploadContract', { id: estate?.id ?? '', isEdit: false });
  const photo = app.backend.intercept(PHOTOS, { isHeld: true });
  await choosePictures(app, 1, picture());
  await app.text('上传合同pdf').click();
  // Switching to the PDF removes the picture field from the form, and its progress with it. The
  // photo's response is still held.
  await expect(page.getByRole('progressbar')).toBeHidden();
  await choosePdf(app, pdf);
  await app.expectToast('上传成功');
  await app.releaseResponse(photo);
  // The photo arrived while its field was gone, and must be there when the field returns.
  await app.text('上传合同图片').click();
  await expect(page.getByRole('button', { name: '查看图片1' })).toBeVisible();
});

test('a user who leaves the avatar page during the upload can continue', async ({ app, page }) => {
  await app.open('agent');
  await app.goTo('PersonalEdit');
  await row(app, '设置头像').click();
  await app.text('重新上传').last().click();
  const photo = app.backend.intercept(PHOTOS, { isHeld: true });
  const chooser = page.waitForEvent('filechooser');
  await app.text('从相册上传').click();
  await (await chooser).setFiles(picture());
  await app.text('确定').click();
  await expect(app.toast()).toHaveText('上传中...');
  // Waits until the backend has received the upload. Going back earlier could test a page that
  // never sent one.
  await expect.poll(() => app.backend.calls.some(({ path }) => path === PHOTOS)).toBe(true);
  await page.evaluate(() => zvhm.NavigationService.goBack());
  // The response is still held, so it is leaving the page that must close the message, and within
  // a second.
  await expect(app.toast()).toBeHidden({ timeout: 1000 });
  await app.tab('我的').click();
  await expect(app.text('设置中心')).toBeVisible();
  await app.releaseResponse(photo);
  // The late answer must not bring a message to a page that has nothing to do with the avatar.
  await expect(app.toast()).toBeHidden();
});

test('a user who steps back in a wizard learns that a photo did not arrive', async ({
  app,
  page,
  backend,
}) => {
  await app.open('operator');
  // Opens both steps in turn, so that going back from the second leads to the first.
  await app.goTo('AddCompanyInfo');
  await app.goTo('AddCompanyCertificates');
  // The response is never released, so the upload is certain to be unfinished when the user steps
  // back.
  backend.intercept(PHOTOS, { isHeld: true });
  await choosePictures(app, 0, picture());
  await expect(page.getByRole('progressbar')).toBeVisible();
  await page.goBack();
  await expect(app.toast()).toHaveText('文件未传完，已停止上传');
});
