/*
 * Checks where `files.download` puts files meant for the user: with the native download manager,
 * or in a folder picked by the user. The native module, the folder picker and `fetch` are
 * replaced, so each test decides which of them respond.
 */
import { Directory } from 'expo-file-system';
import { NativeModules } from 'react-native';
import { files } from './files';

jest.mock('expo-file-system', () => ({
  Paths: { document: { uri: 'file:///app/' }, cache: { uri: 'file:///cache/' } },
  Directory: { pickDirectoryAsync: jest.fn() },
}));

const pick = jest.mocked(Directory.pickDirectoryAsync);
/**
 * The slash in the name must become an underscore, or the file could end up outside its folder.
 */
const transfer = {
  url: 'https://img.example/notes',
  folder: `${files.downloadFolder}/notes/`,
  name: '../a.pdf',
};

test('the download manager takes a plain request, the user a folder for the others', async () => {
  const download = jest.fn(async () => 'content://downloads/1');
  NativeModules.DownloadManagerModule = { download };
  expect(await files.download(transfer)).toBe('content://downloads/1');
  expect(download).toHaveBeenCalledWith(
    expect.objectContaining({ url: transfer.url, subfolder: 'notes', name: '.._a.pdf' }),
  );

  const write = jest.fn();
  const createFile = jest.fn(() => ({ uri: 'content://chosen/a.pdf', write }));
  pick.mockResolvedValueOnce({ createFile } as unknown as Directory);
  globalThis.fetch = jest.fn(
    async () => new Response('pdf', { headers: { 'content-type': 'application/pdf; x=1' } }),
  );
  // The download manager is still installed here; the method `POST` alone leads to the folder
  // picker.
  expect(await files.download({ ...transfer, method: 'POST' })).toBe('content://chosen/a.pdf');
  // The parameter `x=1` must be cut off the content type.
  expect(createFile).toHaveBeenCalledWith('.._a.pdf', 'application/pdf');
  // The character codes of `pdf`.
  expect(write).toHaveBeenCalledWith(new Uint8Array([112, 100, 102]));
});

test('without a folder nothing is transferred, and the user learns why', async () => {
  delete NativeModules.DownloadManagerModule;
  globalThis.fetch = jest.fn();
  pick.mockRejectedValueOnce(new Error('cancelled'));
  await expect(files.download(transfer)).rejects.toMatchObject({ errorMsg: '未选择保存位置' });
  // The folder is chosen before the transfer starts, so cancelling costs no data.
  expect(fetch).not.toHaveBeenCalled();
});
