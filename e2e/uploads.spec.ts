import { expect, test } from './app.ts';
import { addPictures, choosePdf, choosePictures, field, pdf, picture, save, told } from './formSteps.ts';

test('an upload shows its progress, can be stopped, and keeps only its own form', async ({ app, page }) => {
  await app.open('operator');
  const estate = app.backend.records.estates.find(({ release }) => release.status === 3);
  await page.evaluate((id) => zvhm.NavigationService.goPage({ id }, 'EditHouseDetail'), estate?.id ?? '');
  await page.getByRole('button', { name: '删除合作协议.pdf' }).click();

  // A slow line, on which a megabyte takes ten seconds.
  const line = await page.context().newCDPSession(page);
  const speed = (uploadThroughput: number) =>
    line.send('Network.emulateNetworkConditions', {
      offline: false,
      latency: 0,
      downloadThroughput: -1,
      uploadThroughput,
    });
  await speed(100_000);
  const large = { ...pdf, buffer: Buffer.concat([pdf.buffer, Buffer.alloc(1_000_000)]) };
  await choosePdf(app, large);
  const progress = page.getByRole('progressbar');
  await expect(progress).toHaveText(/^上传中 [1-9]\d?%$/);
  await page.screenshot({ path: 'test-results/upload-pdf.png' });

  await save(app);
  await told(app, '文件上传中，请稍候再提交');
  await field(app, '楼盘名称').fill('改名期间');
  await expect(progress).toBeVisible();
  await page.getByRole('button', { name: '停止上传' }).click();
  await expect(progress).toBeHidden();
  await expect(app.toast()).toBeHidden();
  await expect(page.getByRole('button', { name: /^点击上传合同pdf/ })).toBeEnabled();

  await speed(-1);
  await choosePdf(app, pdf);
  await told(app, '上传成功');
  await expect(app.text('合作协议.pdf')).toBeVisible();
});

test('a photo that arrives later joins those that are there by then', async ({ app, page }) => {
  await app.open('agent');
  await page.evaluate(() => zvhm.openGallery('photos'));
  await addPictures(app, 0, picture(), picture());
  await expect(app.text('上传2/9')).toBeVisible();
  app.backend.disturb('/system/static/upload/ZVHMAppImages', { delay: 2000 });
  await choosePictures(app, 0, picture());
  await expect(page.getByRole('progressbar')).toBeVisible();
  await page.screenshot({ path: 'test-results/upload-photo.png' });
  await page.getByRole('button', { name: '删除图片1' }).first().click();
  await expect(app.text('上传1/9')).toBeVisible();
  await expect(app.text('上传2/9')).toBeVisible();
});
