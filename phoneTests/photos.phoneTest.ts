import { act, fireEvent, screen } from '@testing-library/react-native';
import { login, settle, start } from './app';

let endReading: (() => void) | undefined;
jest.mock('expo-image-picker', () => ({
  ...jest.requireActual('expo-image-picker'),
  // Until `endReading` is called, the phone is still reading the chosen photo.
  launchImageLibraryAsync: () =>
    new Promise((resolve) => {
      endReading = () => resolve({ canceled: false, assets: [{ uri: 'file:///photo.heic', fileSize: 10 }] });
    }),
}));
jest.mock('@/platform/permissions', () => ({
  permissionService: { check: async (names: string[]) => names.map(() => 'granted') },
}));

test('no form can be submitted while the phone still reads its photos', async () => {
  await start();
  await login('agent');
  const { NavigationService } = require('@/core/NavigationService');
  await act(async () => NavigationService.goPage({}, 'Feedback'));
  await settle();
  await fireEvent.press(screen.getByLabelText('上传图片'));
  await settle();
  await fireEvent.press(screen.getByText('相册'));
  await settle();
  expect(screen.getByText('处理中，请稍后...')).toBeTruthy();
  await act(async () => endReading?.());
  await settle();
  expect(screen.queryByText('处理中，请稍后...')).toBeNull();
  // The photo doesn't exist here, so it can't be read.
  expect(screen.getByText('图片无法读取')).toBeTruthy();
});
