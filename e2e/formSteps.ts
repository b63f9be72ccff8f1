import { type App, expect } from './app.ts';
import { tapUntilVisible } from './people.ts';

interface File {
  name: string;
  mimeType: string;
  buffer: Buffer;
}

const pixel = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
);
/** With the `mark` "watermark", the local backend finds a watermark in the picture. */
export const picture = (mark = ''): File => ({
  name: 'plan.png',
  mimeType: 'image/png',
  buffer: Buffer.concat([pixel, Buffer.from(mark)]),
});
export const pdf: File = {
  name: '合作协议.pdf',
  mimeType: 'application/pdf',
  buffer: Buffer.from('%PDF-1.4'),
};

export const row = ({ page }: App, title: string) =>
  page.getByRole('button', { name: new RegExp(`^${title}`) });
export const save = (app: App) => app.text('保存').locator('visible=true').click();

/** Chooses one text per column from a wheel, which opens once its choices have loaded. */
export const pick = async (app: App, title: string, ...texts: string[]) => {
  const wheel = app.page.getByRole('listbox').first();
  await tapUntilVisible(row(app, title), wheel.getByRole('option', { name: texts[0], exact: true }));
  for (const [index, name] of texts.entries()) {
    const entry = app.page.getByRole('listbox').nth(index).getByRole('option', { name, exact: true });
    await entry.dispatchEvent('click');
    await expect(entry).toHaveAttribute('aria-selected', 'true');
  }
  await app.text('确定').click();
  // A wheel that is still closing would be mistaken for the next one.
  await expect(wheel).toBeHidden();
};

/** Chooses pictures for the form's photo field at this index. */
export async function choosePictures(app: App, index: number, ...files: File[]) {
  await app.page.getByRole('button', { name: '上传图片' }).nth(index).click();
  const chooser = app.page.waitForEvent('filechooser');
  await app.text('相册').click();
  await (await chooser).setFiles(files);
}

/** Like `choosePictures`, but waits for the upload. */
export async function addPictures(app: App, index: number, ...files: File[]) {
  const answered = app.page.waitForResponse(/\/system\/static\/upload/);
  await choosePictures(app, index, ...files);
  await answered;
  await expect(app.page.getByRole('progressbar')).toHaveCount(0);
}

/** On a camera page, chooses a picture from the album. */
export async function chooseFromAlbum({ page }: App, buffer: Buffer) {
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: '相册' }).click();
  await (await chooser).setFiles({ name: 'picture.png', mimeType: 'image/png', buffer });
}

export async function choosePdf(app: App, file: File) {
  const chooser = app.page.waitForEvent('filechooser');
  await app.text(/^点击上传合同pdf/).click();
  await (await chooser).setFiles(file);
}

/** Replaces the user's square photo in the open photo sheet. */
export async function uploadAvatar(app: App) {
  const chooser = app.page.waitForEvent('filechooser');
  await app.text('从相册上传').click();
  await (await chooser).setFiles(picture());
  await app.text('确定').click();
  await app.expectToast('1:1头像上传成功');
  await app.button('关闭').last().click();
}

/** Waits until the map is there and has stopped moving: only then can its point be confirmed. */
export const mapRests = (app: App) =>
  app.page
    .locator('.map .leaflet-proxy')
    .last()
    .evaluate(async (proxy) => {
      const place = () => proxy.parentElement?.style.transform + (proxy as HTMLElement).style.transform;
      let last = '';
      let since = performance.now();
      while (!(proxy as HTMLElement).style.transform || performance.now() - since < 150) {
        if (place() !== last) since = performance.now();
        last = place();
        await new Promise(requestAnimationFrame);
      }
    });
