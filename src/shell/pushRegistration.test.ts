/*
 * Drives the push hook through a login on several phone brands. The login event makes the brand's
 * channel ask for a token, the token then arrives as a native event, and the hook passes it on to
 * the backend. The mocked request and the storage are shared by the cases, so each case clears
 * both before it starts.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { AppStorage } from '@/core/AppStorage';
import { emit } from '@/core/events';
import { AccountApi } from '@/data/login/AccountApi';
import { platformCalls } from '@/platform/calls';
import { deviceInfo } from '@/platform/deviceInfo';
import { usePushRegistration } from './pushRegistration';

const sent = jest.spyOn(AccountApi, 'registerPush').mockResolvedValue(null);

// `stored` lists both token fields, so that a token filed under another vendor's field fails the
// case.
test.each([
  { brand: 'HONOR', call: 'registerHUAWEI', args: [], stored: { hwToken: 'token', oppoRegistId: '' } },
  { brand: 'OPPO', call: 'registerOPPO', args: [], stored: { hwToken: '', oppoRegistId: 'token' } },
  { brand: 'vivo', call: 'registerVIVO', args: ['HM1'], stored: { hwToken: '', oppoRegistId: '' } },
  { brand: 'Meizu', call: 'registerXiaoMi', args: ['HM1'], stored: { hwToken: '', oppoRegistId: '' } },
])('a phone of $brand is registered through its channel', async ({ brand, call, args, stored }) => {
  AppStorage.clear();
  sent.mockClear();
  deviceInfo.brand = brand;
  const hook = await renderHook(usePushRegistration);
  emit('registerAndriodPush', { userId: 'HM1' });
  expect(platformCalls.at(-1)).toEqual({ service: 'AppNativeModule', call, args });

  // Before the login, the backend would refuse the registration.
  DeviceEventEmitter.emit('PushToken', 'early');
  // Without a `userToken`, `sendRegistration` returns before it makes the request.
  expect(sent).not.toHaveBeenCalled();
  AppStorage.save('userToken', 'session');
  DeviceEventEmitter.emit('PushToken', 'token');
  // The request follows asynchronously, so the check repeats until the last call matches.
  await waitFor(() => expect(sent.mock.lastCall?.[0].deviceInfo).toMatchObject({ brand, ...stored }));
  await hook.unmount();
});
