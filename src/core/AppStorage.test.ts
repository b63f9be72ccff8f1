/*
 * Makes the mocked device storage fail and checks that `AppStorage.init` still finishes and keeps
 * what could be read.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { AppStorage } from './AppStorage';

const device = jest.mocked(AsyncStorage);
/**
 * Taken before a test replaces it, so that readable keys can still be answered.
 */
const readAll = device.multiGet.getMockImplementation();

test("an unreadable value doesn't affect the others", async () => {
  // Stored values are JSON, hence the inner quotes.
  await device.setItem('name', '"王建"');
  await device.setItem('enumsJson', '{}');
  // As on phones, one unreadable value fails the whole call.
  device.multiGet.mockImplementation(async (keys) => {
    if (keys.includes('enumsJson')) throw new Error('Row too big to fit into CursorWindow');
    return readAll?.(keys) ?? [];
  });
  await AppStorage.init();
  expect(AppStorage.get('name')).toBe('王建');
  expect(AppStorage.get('enumsJson')).toBeNull();
});

test('the app starts without a storage', async () => {
  // A rejection from `init` would fail this test.
  device.getAllKeys.mockRejectedValueOnce(new Error('Database Error'));
  await AppStorage.init();
});
