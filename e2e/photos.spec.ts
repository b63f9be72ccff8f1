/*
 * Drives the photo fields, the picture viewer and other overlays of a gallery page that
 * `openPhotos` opens through the global `zvhm`, and also the service button and the saving of a
 * picture. Files are built in memory by `picture`, handed to a field by `choose`, and `uploads`
 * then tells what reached the backend. Several tests tap by coordinates or after fixed waits,
 * because they check what a second tap hits at a given moment. Changing such a delay changes what
 * the test proves.
 */
import { readFile } from 'node:fs/promises';
import type { App } from './app.ts';
import { expect, test } from './app.ts';

/** A picture of one pixel, padded with `size` bytes. */
const picture = (name: string, size = 0) => {
  const pixel =
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';
  const image = Buffer.from(pixel, 'base64');
  // The padding follows the complete image, so the file grows while the picture in it stays the
  // same.
  return { name, mimeType: 'image/png', buffer: Buffer.concat([image, Buffer.alloc(size)]) };
};

const openPhotos = async (app: App) => {
  await app.open('agent');
  await app.page.evaluate(() => zvhm.openGallery('photos'));
};

/** Opens the sheet of a photo field and chooses files there. */
async function choose(app: App, source: string, files: ReturnType<typeof picture>[], field = 0) {
  // `field` counts the upload buttons from the top of the page, starting at 0.
  await app.page.getByRole('button', { name: '上传图片' }).nth(field).click();
  // The listener must exist before the source is tapped, since the tap itself opens the file
  // chooser.
  const chooser = app.page.waitForEvent('filechooser');
  await app.text(source).click();
  await (await chooser).setFiles(files);
}

/**
 * Looks at requests and not at the page, so it can prove that a refused file was never sent.
 */
const uploads = (app: App) =>
  app.backend.calls.filter(({ path }) => path.startsWith('/system/static/upload/'));

test('a photo field uploads, shows and deletes pictures', async ({ app, page }) => {
  await openPhotos(app);
  await app.text('上传0/9').click();
  await expect(app.text('拍照')).toBeVisible();
  await app.text('取消').click();
  await expect(app.text('拍照')).toBeHidden();

  await choose(app, '相册', [picture('a.png'), picture('b.png')]);
  await expect(app.text('上传2/9')).toBeVisible();
  const shown = page.getByRole('button', { name: '查看图片2' }).first().locator('img');
  // A broken image has a natural width of 0, so 1 proves that the picture was loaded and decoded.
  // Loading takes time, hence the poll.
  await expect.poll(() => shown.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBe(1);
  expect(uploads(app)).toHaveLength(2);

  await page.getByRole('button', { name: '删除图片1' }).click();
  await expect(app.text('上传1/9')).toBeVisible();
});

test('two quick taps on the cross of a photo delete one photo', async ({ app, page }) => {
  await openPhotos(app);
  await choose(app, '相册', [picture('a.png'), picture('b.png'), picture('c.png')]);
  await expect(app.text('上传3/9')).toBeVisible();
  const { x, y } = (await page.getByRole('button', { name: '删除图片1' }).boundingBox()) ?? { x: 0, y: 0 };
  // Taps a fixed point instead of a button. After a deletion the next photo moves up, and its
  // cross lies under the same point.
  const tap = () => page.mouse.click(x + 16, y + 16);
  await tap();
  await page.waitForTimeout(150);
  await tap();
  // The second tap, 150 ms after the first, must be ignored, so 3 photos become 2 and not 1. After
  // this further wait a tap counts again, and the third one leaves 1.
  await page.waitForTimeout(350);
  await expect(app.text('上传2/9')).toBeVisible();
  await tap();
  await expect(app.text('上传1/9')).toBeVisible();
});

test('a file that cannot be uploaded is reported and leaves the field unchanged', async ({ app }) => {
  await openPhotos(app);
  // 10485760 is 10 × 1024 × 1024. The padding alone reaches the limit, and the image in front of
  // it takes the file over.
  await choose(app, '拍照', [picture('large.png', 10485760)]);
  await expect(app.toast()).toHaveText('图片不超过10M');
  await app.clearToast();
  await choose(app, '相册', [{ ...picture('empty.png'), buffer: Buffer.alloc(0) }]);
  await app.expectToast('图片无法读取');
  expect(uploads(app)).toHaveLength(0);

  // Only one request fails. Of the two pictures below, one is lost and the other stays, which
  // gives 1/9.
  app.backend.intercept('/system/static/upload/ZVHMAppImages', { status: 500 });
  await choose(app, '相册', [picture('a.png'), picture('b.png')]);
  await app.expectToast('上传文件失败,请重新上传');
  await expect(app.text('上传1/9')).toBeVisible();

  await choose(app, '相册', [picture('a.png'), picture('large.png', 10485760), picture('b.png')]);
  // The message counts within the chosen files, not within the field. The pictures before and
  // after the large one are still uploaded, so 1 becomes 3.
  await expect(app.toast()).toHaveText('第2张图片超过10M');
  await expect(app.text('上传3/9')).toBeVisible();
});

test('a cropped picture has the wanted size', async ({ app, page }) => {
  await openPhotos(app);
  await choose(app, '相册', [picture('a.png')], 1);
  await app.text('确定').click();
  const uploaded = page.getByRole('button', { name: '查看图片5' }).first().locator('img');
  const size = () =>
    uploaded.evaluate((image: HTMLImageElement) => [image.naturalWidth, image.naturalHeight]);
  // The source has a single pixel, so 400 × 300 can only come from the cropping and not from the
  // picture.
  await expect.poll(size).toEqual([400, 300]);
});

test('the viewer turns its pages and closes before the page does', async ({ app, page }) => {
  await openPhotos(app);
  await page.getByRole('button', { name: '查看图片2' }).last().click();
  await expect(app.text('2/5')).toBeVisible();
  // For 300 ms, taps in the same place do nothing: a double tap mustn't close the viewer at once.
  await page.waitForTimeout(300);

  const drag = (from: number, to: number) => app.drag([from, 400], [to, 400], 8);
  // The second swipe starts while the pictures are still moving.
  await drag(300, 60);
  // Both swipes go left, one page each: 2 to 3, then 3 to 4. If the moving pictures swallowed the
  // second swipe, the counter would stop at 3.
  await drag(300, 120);
  await expect(app.text('4/5')).toBeVisible();
  await page.keyboard.press('ArrowLeft');
  await expect(app.text('3/5')).toBeVisible();
  await page.keyboard.press('ArrowLeft');
  await expect(app.text('2/5')).toBeVisible();

  // Dragging a zoomed picture moves it first, and turns the page only at the picture's edge.
  const scale = () =>
    page.getByRole('img', { name: '图片 2/5' }).locator('> div').first().getAttribute('style');
  await page.waitForTimeout(300);
  await page.mouse.dblclick(180, 400);
  await expect.poll(scale).toContain('scale(2.5)');
  await drag(250, 150);
  await expect(app.text('2/5')).toBeVisible();

  // Going back must close the viewer only. The upload field checked below shows that the page
  // under it is still open.
  await page.goBack();
  await expect(app.text('2/5')).toBeHidden();
  await expect(app.text('上传0/9')).toBeVisible();

  // This button opens the viewer with three addresses. It leaves out the empty one.
  await app.text('全屏').click();
  await expect(app.text('2/2')).toBeVisible();
  await page.waitForTimeout(300);
  await page.mouse.click(180, 400);
  await expect(app.text('2/2')).toBeHidden();
});

test('the service button saves its QR code, and collapses', async ({ app, page }) => {
  // The fake clock has to be in place before the app starts, or timers set during the start would
  // run on real time.
  await page.clock.install();
  await app.start();
  await app.text('同意').click();
  // The button must work before the pages behind the login are loaded.
  await app.text('客服').click();
  await app.text('二维码').click();
  const download = page.waitForEvent('download');
  // The double tap stands for an impatient user. The check of `platformCalls` below expects one
  // saved picture all the same.
  await app.text('保存二维码图片').dblclick();
  expect((await download).suggestedFilename()).toMatch(/\.jpe?g$/);
  await app.expectToast('保存成功');
  const saved = await page.evaluate(() => zvhm.platformCalls.filter(({ call }) => call === 'saveToAlbum'));
  expect(saved).toHaveLength(1);

  await app.text('客服').click();
  await expect(app.text('电话')).toBeVisible();
  await page.clock.runFor(2000);
  await expect(app.text('二维码')).toBeHidden();

  await app.text('客服').click();
  await app.text('电话').click();
  await expect(app.text(/^电话联系 +400-000-0000$/)).toBeVisible();
});

test('a reject reason needs a text and starts empty each time', async ({ app, page }) => {
  await openPhotos(app);
  await app.text('驳回').click();
  const field = page.getByPlaceholder('请输入驳回原因');
  const submit = page.getByRole('button', { name: '提交' });
  await expect(submit).toBeDisabled();
  await field.fill('价');
  await expect(app.text('1/200')).toBeVisible();
  await app.text('取消').click();

  await app.text('驳回').click();
  // The cancelled text had one character, so a counter at 0 shows that the sheet doesn't keep its
  // old input.
  await expect(app.text('0/200')).toBeVisible();
  await field.pressSequentially('价格不符');
  await submit.click();
  await expect(app.toast()).toHaveText('价格不符');
});

test('a download climbs to 95 per cent and waits there for its end', async ({ app, page }) => {
  await page.clock.install();
  await openPhotos(app);
  await expect(app.text('下载')).toBeVisible();
  // From here on, time passes only when the test advances it, however slow the machine.
  await page.clock.pauseAt(Date.now() + 60_000);
  const progress = async () => Number(await page.getByRole('progressbar').getAttribute('aria-valuenow'));
  await app.text('下载').click();
  let before = 0;
  // Each 600 ms must move the bar forward, so every value is compared with the one before and not
  // with a fixed number.
  for (let tick = 0; tick < 3; tick += 1) {
    await page.clock.runFor(600);
    await expect.poll(progress).toBeGreaterThan(before);
    before = await progress();
  }
  // Another tap restarts the progress and doesn't double its speed.
  await app.text('下载').click();
  await expect.poll(progress).toBeLessThan(before);
  // One step after the restart must end between 10 and 20. The upper bound is what would catch two
  // timers adding to the same bar.
  await page.clock.runFor(600);
  await expect.poll(progress).toBeGreaterThanOrEqual(10);
  expect(await progress()).toBeLessThanOrEqual(20);
  // Each retry advances the clock by another 600 ms, so the loop ends when the bar reaches 95,
  // whatever number of steps that takes.
  await expect(async () => {
    await page.clock.runFor(600);
    expect(await progress()).toBe(95);
  }).toPass();
  // Five more seconds without any change show that time alone never completes the download. Only
  // the tap on 完成 does.
  await page.clock.runFor(5000);
  expect(await progress()).toBe(95);
  await app.text('完成').click();
  await expect(page.getByRole('progressbar')).toBeHidden();
});

test('the second tap on the opener of an overlay does not close it', async ({ app, page }) => {
  await openPhotos(app);
  await page.getByRole('button', { name: '查看图片2' }).last().dblclick();
  // Waits before looking, because a viewer that is about to close would still pass the check right
  // after the double tap.
  await page.waitForTimeout(1000);
  await expect(app.text('2/5')).toBeVisible();
  await page.goBack();

  await app.text('标题').dblclick();
  const content = app.text(/^内容决定高度/);
  await page.waitForTimeout(700);
  await expect(content).toBeVisible();
  // This point lies outside the content. A later single tap there must still close the overlay.
  await page.mouse.click(180, 60);
  await expect(content).toBeHidden();
});

test('a saved photo is the whole picture, without the bands around it', async ({ app, page }) => {
  await app.open('agent');
  // Four times as wide as high, the drawing can't fill a phone screen, so the viewer has to leave
  // bands above and below it.
  const drawing = '<svg xmlns="http://www.w3.org/2000/svg" width="600" height="150"/>';
  await app.goTo('ImageWatch', {
    data: [`data:image/svg+xml,${encodeURIComponent(drawing)}`],
    houseId: '',
    indexI: 0,
    indexII: 0,
    title: '楼盘卖点',
    issale: true,
  });
  // Holding the picture for 900 ms is a long press, which brings up the entry for saving.
  await page.getByRole('img', { name: '图片 1/1' }).click({ delay: 900 });
  const download = page.waitForEvent('download');
  await app.text('保存图片到相册').click();
  const png = await readFile(await (await download).path());
  // A PNG file stores its width at byte 16 and its height at byte 20, both as big-endian 32-bit
  // numbers. 600 and 150 are the drawing's own size, so neither the bands nor the screen's scale
  // got into the file.
  expect([png.readUInt32BE(16), png.readUInt32BE(20)]).toEqual([600, 150]);
});
