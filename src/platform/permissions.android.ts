import { Linking, PermissionsAndroid, Platform, type Permission as SystemPermission } from 'react-native';
import { remember } from './calls';
import type { Permission, PermissionStatus } from './permissions';

export type { Permission, PermissionStatus };

/** From these system versions on, apps need no permission for it and can't be granted one. */
const goneSince: Partial<Record<Permission, number>> = {
  WRITE_EXTERNAL_STORAGE: 30,
  READ_EXTERNAL_STORAGE: 33,
};

const isGone = (name: Permission) =>
  Number(Platform.Version) >= (goneSince[name] ?? Number.POSITIVE_INFINITY);

const systemName = (name: Permission) => `android.permission.${name}` as SystemPermission;

export const permissionService = {
  /** The system doesn't tell whether a missing permission can still be asked for. */
  check: (names: Permission[]) =>
    Promise.all(
      names.map(async (name): Promise<PermissionStatus> => {
        const isGranted = isGone(name) || (await PermissionsAndroid.check(systemName(name)));
        return isGranted ? 'granted' : 'denied';
      }),
    ),

  async request(names: Permission[]) {
    remember('permissions', 'request', names);
    const answers = await PermissionsAndroid.requestMultiple(
      names.filter((name) => !isGone(name)).map(systemName),
    );
    return names.map((name): PermissionStatus => {
      if (isGone(name)) return 'granted';
      const answer = answers[systemName(name)];
      return answer === 'never_ask_again' ? 'blocked' : answer;
    });
  },

  openSettings() {
    remember('permissions', 'openSettings');
    Linking.openSettings();
  },
};
