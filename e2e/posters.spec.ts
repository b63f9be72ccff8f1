/*
 * Drives the poster and share screens in a browser and judges them by the downloaded picture as
 * well as by the page. `openSheet` goes from an estate in the backend's records to its open share
 * sheet, `pictureFrom` turns a button into the bytes of its download, and `scan` and `difference`
 * decode those bytes inside the page, which has a canvas. Tests then compare the recorded shares
 * with what the user was told. Where the order of arrival matters, responses are held, aborted or
 * cut off, and released one at a time.
 */
import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import type { Page } from '@playwright/test';
import { type App, expect, test } from './app.ts';

/**
 * An ES module has no `require` of its own, so one is made to find the script file that `scan`
 * injects into the page.
 */
const scanner = createRequire(import.meta.url).resolve('jsqr');

/**
 * Names match by substring unless `exact` is set, so 照片1 would also find 照片10.
 */
const photo = (page: Page, number: number) =>
  page.getByRole('checkbox', { name: `照片${number}`, exact: true });

const estateOf = ({ backend }: App, isShown: boolean) => {
  // An estate with an empty album is passed over, because the tests need photos to pick.
  const estate = backend.records.estates.find((entry) => entry.isShown === isShown && entry.album.length > 0);
  if (!estate) throw new Error('no such estate');
  return estate;
};

/** Replaces an estate's SVGs by photos, which browsers need time to decode. */
async function photograph({ page, backend }: App, { album }: ReturnType<typeof estateOf>) {
  // This leaves the page on `/codes`, whose screenshot becomes the photo, so the app has to be
  // opened afterwards.
  await page.goto(`${backend.url}/codes`);
  backend.records.files.set('photo', { id: 'photo', type: 'image/png', bytes: await page.screenshot() });
  // The records are changed in place, so `openSheet` finds the same estate with its new addresses.
  // This must happen before the app loads the album.
  for (const image of album.flatMap(({ images }) => images)) image.url = '/img/files/photo';
}

async function openSheet(app: App, isShown = true) {
  const estate = estateOf(app, isShown);
  await app.open('agent');
  await app.goTo('HouseDetail', { id: estate.id });
  await expect(app.heading(estate.name)).toBeVisible();
  await app.button('分享').click();
  await expect(app.button('分享海报')).toBeInViewport();
  return estate;
}

/** Double-taps a button that downloads a picture, and returns the first download. */
async function pictureFrom(app: App, name: string) {
  // The wait starts before the tap and is awaited after it, or a quick download could be missed.
  // `path()` then waits until the file is complete.
  const download = app.page.waitForEvent('download');
  await app.button(name).dblclick();
  return readFile(await (await download).path());
}

/** The width of a picture, and the text of its QR code. */
async function scan(page: Page, picture: Buffer) {
  // The script defines a global `jsQR`, which is lost when the page loads another document, so
  // each scan adds it again.
  await page.addScriptTag({ path: scanner });
  return page.evaluate(async (bytes) => {
    const blob = await (await fetch(`data:image/*;base64,${bytes}`)).blob();
    const bitmap = await createImageBitmap(blob);
    const { width, height } = bitmap;
    const context = new OffscreenCanvas(width, height).getContext('2d');
    context?.drawImage(bitmap, 0, 0);
    const { jsQR } = globalThis as unknown as { jsQR: typeof import('jsqr').default };
    // `jsQR` returns null when it finds no code, which makes `text` undefined instead of failing
    // here.
    const text = context && jsQR(context.getImageData(0, 0, width, height).data, width, height)?.data;
    return { width, text };
  }, picture.toString('base64'));
}

/** How far a picture differs from a part of the screen, from 0 (identical) to 255. */
async function difference(
  page: Page,
  picture: Buffer,
  place: { x: number; y: number; width: number; height: number },
) {
  // The clip is in CSS pixels, while the saved picture may be several times larger, so both are
  // drawn at the clip's size before they are compared.
  const screen = await page.screenshot({ clip: place });
  return page.evaluate(
    async ([shown, saved, { width, height }]) => {
      const pixels = async (bytes: string) => {
        const bitmap = await createImageBitmap(await (await fetch(`data:image/*;base64,${bytes}`)).blob());
        const context = new OffscreenCanvas(width, height).getContext('2d');
        if (!context) throw new Error('no canvas');
        context.imageSmoothingQuality = 'high';
        // The picture is fitted by width and keeps its proportions; what is too tall falls off the
        // canvas. At 900 by 1800 on a canvas of 300 by 500 it is drawn 600 high, and the lowest
        // 100 pixels are ignored.
        context.drawImage(bitmap, 0, 0, width, (bitmap.height * width) / bitmap.width);
        return context.getImageData(0, 0, width, height).data;
      };
      const [one, other] = [await pixels(shown), await pixels(saved)];
      // This is the mean over all channels, alpha included. If every pixel is off by 12 in red,
      // green and blue but equal in alpha, the result is 36 / 4 = 9.
      return one.reduce((sum, value, index) => sum + Math.abs(value - (other[index] ?? 0)), 0) / one.length;
    },
    [screen.toString('base64'), picture.toString('base64'), place] as const,
  );
}

test('an agent makes a poster and saves what the screen shows', async ({ app, page }) => {
  await photograph(app, estateOf(app, true));
  const estate = await openSheet(app);
  await app.button('分享海报').click();

  // Five photos fill the limit, so the sixth tap must be refused with a toast.
  for (const number of [1, 2, 3, 4, 5]) await photo(page, number).click();
  await photo(page, 6).click();
  await app.expectToast('最多选择5张图片');
  // Dropping photo 1 moves the others up: 2, 3, 4 and 5 become numbers 1 to 4, and photo 6 then
  // takes number 5.
  await photo(page, 1).click();
  await expect(photo(page, 2)).toHaveText('1');
  await photo(page, 6).click();
  await expect(photo(page, 6)).toHaveText('5');

  await app.button('收起图片').click();
  await app.drag([300, 400], [60, 400]);
  await expect(page.getByLabel('第2张海报')).toBeVisible();
  const poster = page.getByTestId('poster').nth(1);
  // Waits for the swipe to come to rest, within half a pixel of 47. A box measured while the
  // poster still moves would clip the wrong part of the screen.
  await expect.poll(async () => (await poster.boundingBox())?.x).toBeCloseTo(47, 0);

  const picture = await pictureFrom(app, '本地保存');
  await app.expectToast('保存成功');
  const box = await poster.boundingBox();
  if (!box) throw new Error('no poster');
  // The height is overridden, so only the top 500 pixels take part in the comparison.
  expect(await difference(page, picture, { ...box, height: 500 })).toBeLessThan(12);

  const { width, text } = await scan(page, picture);
  // The saved picture needs at least three pixels for each CSS pixel of the poster on screen.
  expect(width).toBeGreaterThanOrEqual(3 * box.width);
  // `pictureFrom` taps twice, yet only one share may be recorded.
  expect(app.backend.records.shares).toHaveLength(1);
  // Follows the code as a customer would, and expects the estate's name and a phone number on the
  // page it leads to.
  await page.goto(text ?? '');
  await expect(page.getByRole('heading')).toHaveText(estate.name);
  await expect(app.text('13800000001')).toBeVisible();
});

test('photos that arrive after their poster was left do not replace another estate’s', async ({ app }) => {
  await openSheet(app);
  const photos = app.backend.intercept('/newHouse/buildingPhoto', { isHeld: true });
  await app.button('分享海报').click();
  // Going back before the request has left would leave no late response to test.
  await expect.poll(() => app.requestsTo('/newHouse/buildingPhoto')).toHaveLength(1);
  await app.back();
  await app.back();
  const late = app.backend.intercept('/newHouse/detail', { isHeld: true });
  await app.goTo('HouseDetail', { id: 'estate-3' });
  // The first request came from `openSheet`, the second belongs to `estate-3`.
  await expect.poll(() => app.requestsTo('/newHouse/detail')).toHaveLength(2);
  // The old photos are let go while the new estate is still waiting for its details, which are
  // released after them.
  await app.releaseResponse(photos);
  await app.releaseResponse(late);
  await expect(app.text('客户规则').first()).toBeVisible();
});

test('customers are not led to an offline estate', async ({ app, page }) => {
  await openSheet(app, false);
  await expect(app.button('微信好友')).toBeHidden();
  await app.button('分享海报').click();
  await photo(page, 1).click();
  await pictureFrom(app, '本地保存');
  await expect(app.toast()).toHaveText('保存成功');
  await expect(app.text('长按识别详情')).toHaveCount(0);
  // The picture is saved without a code, so neither an access nor a share may be recorded for it.
  expect(app.backend.records.shareAccesses).toHaveLength(0);
  expect(app.backend.records.shares).toHaveLength(0);
});

test('a poster that cannot be rendered or seen is not sent', async ({ app, page }) => {
  await openSheet(app);
  await app.button('分享海报').click();
  await photo(page, 1).click();
  // Every canvas in the loaded page now throws when it is exported, so rendering fails after the
  // photo has been picked normally.
  await page.evaluate(() => {
    HTMLCanvasElement.prototype.toDataURL = () => {
      throw new Error('too large');
    };
  });
  await app.button('分享给微信好友').click();
  await expect(app.toast()).toHaveText('生成海报失败');
  expect(app.backend.records.shares).toHaveLength(0);

  const lost = `${app.backend.url}/lost.png`;
  // Aborting the request makes the image fail at once, without relying on a real server's answer.
  await page.route(lost, (request) => request.abort());
  await app.goTo('PublicityPosterPreview', { imgUrl: lost });
  await expect(app.text('图片加载失败，点击重新加载')).toBeVisible();
  await expect(app.button('下载海报')).toBeHidden();
});

for (const { kind, save, open } of [
  {
    kind: 'an own',
    save: '本地保存',
    async open(app: App) {
      await openSheet(app);
      await app.button('分享海报').click();
    },
  },
  {
    kind: 'a ready-made',
    save: '下载海报',
    async open(app: App) {
      await app.open('agent');
      await app.goTo('PublicityPosterList');
      await app.button('海报1').click();
    },
  },
])
  test(`${kind} poster waits for its code, and reports a code that fails to load`, async ({ app, page }) => {
    // Two things are held back in turn: the response that gives the code's address, and the
    // picture at that address.
    const giveAddress = app.backend.intercept('/house/share/qr', { isHeld: true });
    const picture = Promise.withResolvers<void>();
    let isLost = true;
    // Once `picture` is resolved it stays so. Later requests pass straight through the wait, and
    // `isLost` as it is at that moment decides their fate.
    await page.route('**/img/files/**', async (route) => {
      await picture.promise;
      await (isLost ? route.abort() : route.continue());
    });
    await open(app);
    await expect(app.button(save)).toBeDisabled();
    const request = page.waitForRequest('**/img/files/**');
    await giveAddress();
    await request;
    // The address has arrived but its picture has not, so saving must still be impossible.
    await expect(app.button(save)).toBeDisabled();

    picture.resolve();
    const retry = app.button('图片加载失败，点击重新加载');
    await expect(retry).toBeVisible();
    // Flipped only after the error is visible, so the first load has surely failed and the retry
    // alone succeeds.
    isLost = false;
    await retry.click();
    const { text } = await scan(page, await pictureFrom(app, save));
    expect(text).toContain('shareAccessInfoId');
  });

test('posters that are loaded again have their code', async ({ app, context }) => {
  // Two estates are needed: one to open while online, the other to open without a network.
  const [seen, estate] = app.backend.records.estates.filter(({ isShown, album }) => isShown && album.length);
  const locationId = app.backend.records.recommendPosters[0]?.id;
  const openOwn = (cardId = '') => app.goTo('ShareNewHouse', { cardId, cardData: { isShowOutSide: true } });
  const openReady = (newHouseId = '') => app.goTo('RecommendPosterDetail', { newHouseId, locationId });
  const code = app.visibleText('长按识别详情').first();
  await app.open('agent');
  for (const openPoster of [openOwn, openReady]) {
    // Loads the page's script before the network is cut.
    await openPoster(seen?.id);
    await expect(code).toBeVisible();
    await app.back();
    await context.setOffline(true);
    await openPoster(estate?.id);
    await expect(app.text('重新加载')).toBeVisible();
    await context.setOffline(false);
    await app.text('重新加载').click();
    await expect(code).toBeVisible();
    await app.back();
  }
});

test('an estate goes to a chat as a card', async ({ app, page }) => {
  const estate = await openSheet(app);
  await app.button('微信好友').click();
  await app.expectToast('当前浏览器不支持分享到微信');
  expect(app.backend.records.shares).toHaveLength(0);

  await page.evaluate(() => {
    navigator.share = async (content) => {
      document.title = content?.url ?? '';
    };
  });
  await page.clock.install();
  // Jumps the page's timers four seconds ahead, so those due by then have fired before the sheet
  // is opened again.
  await page.clock.fastForward(4000);
  await app.button('分享').click();
  await app.button('微信好友').click();
  await expect(page).toHaveTitle(/shareAccessInfoId/);
  await expect.poll(() => app.backend.records.shares).toHaveLength(1);
  await expect(app.button('微信好友')).toBeVisible();

  const address = await page.title();
  await page.evaluate(() => {
    navigator.share = () => Promise.reject(new Error('refused'));
  });
  await app.button('微信好友').click();
  await expect(app.toast()).toHaveText('分享失败');
  await page.goto(address);
  await expect(page.getByRole('heading')).toHaveText(estate.name);
});

test('ready-made posters carry the agent and lead to their estate', async ({ app, page }) => {
  await app.open('agent');
  await app.button('宣传海报').click();
  await page.getByRole('tab', { name: '早安问候' }).click();
  await app.button('海报2').click();
  await expect(app.text('13800000001')).toBeHidden();
  await page.getByRole('checkbox', { name: '是否展示人员信息' }).click();
  await expect(app.text('13800000001')).toBeVisible();
  await pictureFrom(app, '下载海报');
  await app.expectToast('保存成功');
  // A greeting is saved without leading to an estate, and must not count as a share.
  expect(app.backend.records.shares).toHaveLength(0);

  await app.back();
  await page.getByRole('tab', { name: '热销楼盘' }).click();
  await app.button('海报1').click();
  await expect(app.text('长按识别详情')).toBeVisible();
  // This button also downloads the picture, even though the browser can't pass it on to a chat.
  const picture = await pictureFrom(app, '分享到微信');
  await app.expectToast('当前浏览器不支持分享到微信');
  const { text } = await scan(page, picture);
  expect(app.backend.records.shares).toHaveLength(1);
  const category = app.backend.records.posterCategories.find(({ cityCode }) => cityCode === '320500');
  await page.goto(text ?? '');
  await expect(page.getByRole('heading')).toHaveText(category?.posters[0]?.estate?.name ?? '');
});
