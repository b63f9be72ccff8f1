/*
 * Checks the name that a download gets in the cache, with mocks for the file system and the
 * network.
 */
import { files } from './files';

// Joins the path's parts with slashes, so the returned `uri` reveals the name that
// `files.download` chose.
jest.mock('expo-file-system', () => ({
  Paths: { cache: 'cache' },
  File: jest.fn((...path: string[]) => ({ uri: path.join('/'), create: jest.fn(), write: jest.fn() })),
}));

test.each([
  ['../a.pdf', 'application/pdf', '.._a.pdf'],
  ['..', 'application/octet-stream', 'download'],
  ['photo.v2.jpg', 'image/png', 'photo.v2.jpg'],
  // Android's album accepts no picture without an extension.
  ['avatar', 'image/jpeg', 'avatar.jpeg'],
  ['3.5期说辞', 'application/pdf; x=1', '3.5期说辞.pdf'],
])('%s of the type %s is saved as %s in the cache', async (name, type, file) => {
  globalThis.fetch = jest.fn(async () => new Response('x', { headers: { 'content-type': type } }));
  expect(await files.download({ url: 'https://img.example/1', name })).toBe(`cache/${file}`);
});
