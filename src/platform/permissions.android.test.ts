// biome-ignore lint/correctness/useReactNativePlatformComponents: the test is of an Android file
import { PermissionsAndroid, Platform } from 'react-native';
import { PermissionUtil, permissions } from '@/core/PermissionUtil';
import { Device } from '@/utils/Device';
import { permissionService } from './permissions.android';

// Jest lifts this above the imports, so code that imports `./permissions` gets the Android
// implementation here.
jest.mock('./permissions', () => jest.requireActual('./permissions.android'));

const COARSE = 'android.permission.ACCESS_COARSE_LOCATION';
const FINE = 'android.permission.ACCESS_FINE_LOCATION';
const CAMERA = 'android.permission.CAMERA';

/**
 * Names that the mocked system check reports as granted. It is read at the time of each call, so a
 * test can add names after `beforeEach` has run.
 */
const held = new Set<string>();
const request = jest.spyOn(PermissionsAndroid, 'requestMultiple');

beforeEach(() => {
  held.clear();
  request.mockReset();
  Device.isAndroid = true;
  // API level 34 is above both limits in `goneSince`, but the location and camera permissions have
  // no limit there, so they still reach the system.
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(34);
  jest.spyOn(PermissionsAndroid, 'check').mockImplementation(async (name) => held.has(name));
});

// In the second and third rows, the exact position becomes `limited` because the approximate one
// is granted, and that must count as success. In the fourth row neither is granted, so both become
// `blocked`.
test.each([
  ['locationInUse', { [COARSE]: 'granted', [FINE]: 'granted' }, 'granted'],
  ['locationInUse', { [COARSE]: 'granted', [FINE]: 'denied' }, 'granted'],
  ['locationInUse', { [COARSE]: 'granted', [FINE]: 'never_ask_again' }, 'granted'],
  ['locationInUse', { [COARSE]: 'never_ask_again', [FINE]: 'never_ask_again' }, 'blocked'],
  ['useCamera', { [CAMERA]: 'granted' }, 'granted'],
  ['useCamera', { [CAMERA]: 'never_ask_again' }, 'blocked'],
] as const)('%s, never asked for and answered with %p, ends as "%s"', async (need, answers, outcome) => {
  request.mockResolvedValue(answers as never);
  const granted = jest.fn();
  const blocked = jest.fn();
  await PermissionUtil.checkMultiplePermission(permissions[need], '', granted, blocked);
  // The keys of the answers double as the expected request, so their order matters: approximate
  // before exact.
  expect(request).toHaveBeenCalledWith(Object.keys(answers));
  expect([granted, blocked].map((call) => call.mock.calls.length)).toEqual(
    outcome === 'granted' ? [1, 0] : [0, 1],
  );
});

// The exact position isn't held, so it is first read as `denied`. The granted approximate one then
// turns it into `limited`.
test('an approximate position that was given is not asked for again', async () => {
  held.add(COARSE);
  expect(await permissionService.check(['ACCESS_COARSE_LOCATION', 'ACCESS_FINE_LOCATION'])).toEqual([
    'granted',
    'limited',
  ]);
});
