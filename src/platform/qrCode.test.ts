/*
 * Checks both ways of reading a QR code from a photo: the phone's scanner and, when that fails,
 * the app's own decoding of pixels. The scanner, file access and scaling are mocked, while the
 * JPEG and QR decoders really run on the bytes in `mockPicture`.
 */
import { readFileSync } from 'node:fs';
import { Camera } from 'expo-camera';
import { ImageManipulator } from 'expo-image-manipulator';
import { encode } from 'jpeg-js';
import { readCodeOfPhoto } from './qrCode';

/**
 * Jest lets the lifted mock factories use outer variables only if their names start with `mock`.
 */
let mockPicture: Uint8Array;
jest.mock('expo-camera', () => ({ Camera: { scanFromURLAsync: jest.fn() } }));
jest.mock('expo-file-system', () => ({
  File: jest.fn(() => ({ bytes: async () => mockPicture, delete: jest.fn() })),
}));
jest.mock('expo-image-manipulator', () => {
  const image = { saveAsync: async () => ({ uri: 'small.jpg' }) };
  return { ImageManipulator: { manipulate: jest.fn(() => ({ renderAsync: async () => image })) } };
});

const scan = jest.mocked(Camera.scanFromURLAsync);

test.each(['screenshot', 'wall', 'slanted'])(
  'where the phone reads no codes, the app reads the one in %s.jpg',
  async (name) => {
    scan.mockRejectedValueOnce(new Error('ML Kit is not available'));
    mockPicture = readFileSync(`${__dirname}/codePhotos/${name}.jpg`);
    expect(await readCodeOfPhoto('photo.jpg')).toBe(
      'route:StoreInformation&parm:{"storeId":"1b92e5ca-e29b-4454-8726-55c73c696eb2"}&action:certification',
    );
    // The mocked scaling leaves the picture as it is, so the requested size is checked instead.
    const size = { maxWidth: 1000, maxHeight: 1000 };
    expect(ImageManipulator.manipulate).toHaveBeenLastCalledWith('photo.jpg', size);
  },
);

test('a photo without a code has no text, whichever reader is used', async () => {
  // An empty list is a valid answer, so the pixels aren't read.
  scan.mockResolvedValueOnce([]);
  expect(await readCodeOfPhoto('photo.jpg')).toBeUndefined();
  scan.mockRejectedValueOnce(new Error('ML Kit is not available'));
  // An evenly grey picture with four bytes per pixel, thus 40,000 bytes.
  mockPicture = encode({ data: new Uint8Array(100 * 100 * 4).fill(200), width: 100, height: 100 }).data;
  expect(await readCodeOfPhoto('photo.jpg')).toBeUndefined();
});
