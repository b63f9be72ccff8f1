import { act } from '@testing-library/react-native';
import type { DevicePushToken } from 'expo-notifications';
import { AppState, Platform } from 'react-native';
import { login, settle, start } from './app';

const mockService = {
  addNotificationResponseReceivedListener: jest.fn(),
  getLastNotificationResponse: () => null,
  getPermissionsAsync: async () => ({ granted: false }),
  requestPermissionsAsync: async () => ({ granted: false }),
  addPushTokenListener: jest.fn<void, [(token: DevicePushToken) => void]>(),
  getDevicePushTokenAsync: jest.fn().mockRejectedValue(new Error('no connection')),
};
jest.mock('expo-notifications', () => mockService);

const testOfIphone = Platform.OS === 'ios' ? test : test.skip;

testOfIphone('a phone that gets its token late is registered with it', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const comeBack = () =>
    act(async () => {
      for (const [event, tell] of listen.mock.calls) if (event === 'change') tell('active');
    });
  const { addPushTokenListener, getDevicePushTokenAsync } = mockService;
  await start();
  await login('agent');
  expect(getDevicePushTokenAsync).toHaveBeenCalledTimes(1);
  await comeBack();
  expect(getDevicePushTokenAsync).toHaveBeenCalledTimes(2);

  addPushTokenListener.mock.lastCall?.[0]({ type: 'ios', data: 'late' });
  await settle();
  expect(backend.calls.filter(({ path }) => path.endsWith('/getDeviceInfo')).at(-1)?.body).toMatchObject({
    deviceInfo: { iosToken: 'late' },
  });
  await comeBack();
  expect(getDevicePushTokenAsync).toHaveBeenCalledTimes(2);
});
