import { preparePhoto } from './album';

const mockPhoto = 'cache/photo.jpg';
const mockDelete = jest.fn();
jest.mock('expo-media-library', () => ({}));
jest.mock('expo-image-picker', () => ({}));
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg' },
  ImageManipulator: {
    manipulate: () => ({ renderAsync: async () => ({ saveAsync: async () => ({ uri: mockPhoto }) }) }),
  },
}));
jest.mock('expo-file-system', () => ({
  File: jest.fn((uri) => ({ size: uri === mockPhoto ? 900_000 : 12_000_000, delete: () => mockDelete(uri) })),
}));

test('a photo is as large as what is sent, and its original copy goes', async () => {
  const photo = await preparePhoto({ uri: 'cache/album.heic', size: 12_000_000 }, 0.8);
  expect(photo).toEqual({ uri: mockPhoto, size: 900_000 });
  expect(mockDelete.mock.calls).toEqual([['cache/album.heic']]);
});
