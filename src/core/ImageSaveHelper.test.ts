/*
 * Checks how a picture gets into the photo album on Android and which MIME type a file name gets,
 * with album and file storage mocked. The tests share state: the second relies on the Android flag
 * and file client that the first sets.
 */
import { saveToAlbum } from '@/platform/album';
import { files } from '@/platform/files';
import { Device } from '@/utils/Device';
import { ImageSaveHelper, loadFileClient } from './ImageSaveHelper';

jest.mock('@/platform/album', () => ({ saveToAlbum: jest.fn() }));
jest.mock('@/platform/files', () => ({
  files: {
    download: jest.fn(async ({ name }) => `/phone/cache/${name}`),
    delete: jest.fn(async () => undefined),
  },
}));

/**
 * The name is cut at `?` before the last `/` is sought, which leaves `photo.jpg`.
 */
const url = 'https://img.example/a/photo.jpg?x=1.png';

test('Android saves a copy and removes it, even if the album refuses it', async () => {
  Device.isAndroid = true;
  loadFileClient();
  jest.mocked(saveToAlbum).mockRejectedValueOnce(new Error('full'));
  await expect(ImageSaveHelper.save(url)).rejects.toThrow('full');
  expect(saveToAlbum).toHaveBeenCalledWith('/phone/cache/photo.jpg');
  expect(files.delete).toHaveBeenCalledWith('/phone/cache/photo.jpg');
});

test('a failed download saves nothing', async () => {
  // Forgets the call from the test above, which would break the last expectation.
  jest.mocked(saveToAlbum).mockClear();
  jest.mocked(files.download).mockRejectedValueOnce(new Error('HTTP 404'));
  await expect(ImageSaveHelper.save(url)).rejects.toThrow('HTTP 404');
  expect(saveToAlbum).not.toHaveBeenCalled();
});

test.each([
  ['photo.jpe', 'image/jpeg'],
  ['photo.JPG', ''],
  ['notes.v2.xls', 'application/vnd.ms-excel'],
  ['notes', ''],
])('the type of %s is "%s"', (name, type) => expect(ImageSaveHelper.getFileMime(name)).toBe(type));
