import { Linking, PermissionsAndroid, Platform, type Permission as SystemPermission } from 'react-native';
import { logPlatformCall } from './calls';
import type { Permission, PermissionStatus } from './permissions';

export type { Permission, PermissionStatus };

/** From these API levels on, the permission is neither needed nor available. */
const goneSince: Partial<Record<Permission, number>> = {
  WRITE_EXTERNAL_STORAGE: 30,
  READ_EXTERNAL_STORAGE: 33,
};

const isGone = (name: Permission) =>
  Number(Platform.Version) >= (goneSince[name] ?? Number.POSITIVE_INFINITY);

const systemName = (name: Permission) => `android.permission.${name}` as SystemPermission;

/** If only the approximate position is allowed, the exact one counts as `limited`. */
function acceptApproximate(names: Permission[], statuses: PermissionStatus[]) {
  const approximate = statuses[names.indexOf('ACCESS_COARSE_LOCATION')];
  return statuses.map((status, index) =>
    names[index] === 'ACCESS_FINE_LOCATION' && status !== 'granted' && approximate === 'granted'
      ? 'limited'
      : status,
  );
}

export const permissionService = {
  /** Never returns `blocked`: Android doesn't reveal whether the app may still ask. */
  async check(names: Permission[]) {
    const statuses = names.map(async (name): Promise<PermissionStatus> => {
      const isGranted = isGone(name) || (await PermissionsAndroid.check(systemName(name)));
      return isGranted ? 'granted' : 'denied';
    });
    return acceptApproximate(names, await Promise.all(statuses));
  },

  async request(names: Permission[]) {
    logPlatformCall('permissions', 'request', names);
    const answers = await PermissionsAndroid.requestMultiple(
      names.filter((name) => !isGone(name)).map(systemName),
    );
    const statuses = names.map((name): PermissionStatus => {
      if (isGone(name)) return 'granted';
      const answer = answers[systemName(name)];
      return answer === 'never_ask_again' ? 'blocked' : answer;
    });
    return acceptApproximate(names, statuses);
  },

  /** Opens the app's system settings. Resolves with false if that fails. */
  openSettings() {
    logPlatformCall('permissions', 'openSettings');
    return Linking.openSettings().then(
      () => true,
      () => false,
    );
  },
};
