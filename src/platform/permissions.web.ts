import { logPlatformCall } from './calls';
import type { Permission, PermissionStatus } from './permissions';

export type { Permission, PermissionStatus };

const isLocation = (name: Permission) => /location/i.test(name);

/** Only the position's permission is checked: the browser itself asks for the camera, and files need none. */
async function readOne(name: Permission): Promise<PermissionStatus> {
  if (!isLocation(name)) return 'granted';
  // Safari before 16 can't report the state without asking.
  if (!navigator.permissions) return 'denied';
  const { state } = await navigator.permissions.query({ name: 'geolocation' });
  return state === 'granted' ? 'granted' : state === 'prompt' ? 'denied' : 'blocked';
}

/** Reading the position makes the browser ask. */
const askForLocation = () =>
  new Promise<PermissionStatus>((resolve) =>
    navigator.geolocation.getCurrentPosition(
      () => resolve('granted'),
      ({ code, PERMISSION_DENIED }) => resolve(code === PERMISSION_DENIED ? 'blocked' : 'granted'),
    ),
  );

export const permissionService = {
  check: (names: Permission[]) => Promise.all(names.map(readOne)),

  async request(names: Permission[]): Promise<PermissionStatus[]> {
    logPlatformCall('permissions', 'request', names);
    const location = names.some(isLocation) ? await askForLocation() : 'granted';
    return names.map((name) => (isLocation(name) ? location : 'granted'));
  },

  /** No page can open the browser's settings. */
  async openSettings() {
    logPlatformCall('permissions', 'openSettings');
    return false;
  },
};
