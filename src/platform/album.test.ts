/*
 * Checks how photos are prepared and how pickers behave while they are open. The mocked pickers
 * stay open until a test calls a function from `mockAnswers`, so the state before and after the
 * answer can be compared.
 */
import { pickPhotos, preparePhoto } from './album';
import { pickPdf } from './documents';
import { pickerSession } from './pickerSession';

const mockPhoto = 'cache/photo.jpg';
const mockDelete = jest.fn();
jest.mock('expo-media-library', () => ({}));
/**
 * Holds one resolver for each picker opened. Its length shows how many were opened, as long as
 * none is removed.
 */
const mockAnswers: ((result: object) => void)[] = [];
jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: () => new Promise((answer) => mockAnswers.push(answer)),
  UIImagePickerPreferredAssetRepresentationMode: {},
}));
jest.mock('expo-document-picker', () => ({
  getDocumentAsync: () => new Promise((answer) => mockAnswers.push(answer)),
}));
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg' },
  ImageManipulator: {
    manipulate: () => ({ renderAsync: async () => ({ saveAsync: async () => ({ uri: mockPhoto }) }) }),
  },
}));
/**
 * Any `File` made with a name is this one object, so a mark that is set in one call is seen by the
 * next.
 */
const mockMark = {
  exists: false,
  create: () => (mockMark.exists = true),
  delete: () => (mockMark.exists = false),
};
// Sizes depend on the address: 900,000 bytes for the converted JPEG and 12,000,000 for other
// files.
jest.mock('expo-file-system', () => ({
  Paths: { cache: 'cache' },
  File: jest.fn((uri, name) =>
    name ? mockMark : { size: uri === mockPhoto ? 900_000 : 12_000_000, delete: () => mockDelete(uri) },
  ),
}));

test('a photo has the size of the JPEG that is sent, and its original copy is deleted', async () => {
  const photo = await preparePhoto({ uri: 'cache/album.heic', size: 12_000_000 }, 0.8);
  // The size is read from the new file, not copied from the photo passed in.
  expect(photo).toEqual({ uri: mockPhoto, size: 900_000 });
  expect(mockDelete.mock.calls).toEqual([['cache/album.heic']]);
});

test('if the app ends while a PDF is chosen, the next start can tell', async () => {
  const choice = pickPdf();
  // The mark must be set before the picker answers, since the app may end while it is open.
  expect(pickerSession.isSet()).toBe(true);
  // `pop` also empties the list, so the next test counts its pickers from zero.
  mockAnswers.pop()?.({ canceled: true, assets: null });
  expect(await choice).toBeUndefined();
  expect(pickerSession.isSet()).toBe(false);
});

test('while the album is open, another tap opens no second one', async () => {
  const first = pickPhotos({ limit: 1 });
  // Resolves at once, as if cancelled, while the first picker is still open.
  expect(await pickPhotos({ limit: 1 })).toEqual([]);
  expect(mockAnswers).toHaveLength(1);
  mockAnswers[0]?.({ assets: [{ uri: 'a', fileSize: 1 }] });
  expect(await first).toEqual([{ uri: 'a', size: 1 }]);
  // After the first choice has ended, a tap opens the album again. The answered resolver is still
  // in the list, so the count is 2.
  pickPhotos({ limit: 1 });
  expect(mockAnswers).toHaveLength(2);
});
