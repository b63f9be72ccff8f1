import { launchImageLibraryAsync } from 'expo-image-picker';
import { pickPhotos } from './album';

jest.mock('expo-media-library', () => ({}));
jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn() }));
jest.mock('expo-file-system', () => ({ File: jest.fn((uri) => ({ uri, size: 2_000_000 })) }));

test("a photo is as large as the compressed file, not as the album's", async () => {
  const uri = 'cache/photo.jpg';
  const asset = { uri, mimeType: 'image/jpeg', fileSize: 12_000_000, width: 4000, height: 3000 };
  jest.mocked(launchImageLibraryAsync).mockResolvedValueOnce({ canceled: false, assets: [asset] });
  expect(await pickPhotos({ quality: 0.5, limit: 1 })).toEqual([{ uri, size: 2_000_000 }]);
});
