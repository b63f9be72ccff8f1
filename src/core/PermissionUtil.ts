import {
  type AndroidPermission,
  type IosPermission,
  type Permission,
  type PermissionStatus,
  permissionService,
} from '@/platform/permissions';
import { Device } from '@/utils/Device';
import { limitConcurrency } from '@/utils/limitConcurrency';
import { notices } from './notices';

interface PermissionSet {
  ios: IosPermission[];
  android: AndroidPermission[];
}

export const permissions = {
  savePhotos: { ios: ['photoLibrary'], android: ['WRITE_EXTERNAL_STORAGE', 'READ_EXTERNAL_STORAGE'] },
  useCamera: { ios: ['camera'], android: ['CAMERA', 'WRITE_EXTERNAL_STORAGE'] },
  useAlbum: {
    ios: ['photoLibrary', 'photoLibraryAddOnly'],
    android: ['WRITE_EXTERNAL_STORAGE', 'READ_EXTERNAL_STORAGE'],
  },
  locationInUse: {
    ios: ['locationWhenInUse'],
    android: ['ACCESS_COARSE_LOCATION', 'ACCESS_FINE_LOCATION'],
  },
  locationAlways: {
    ios: ['locationAlways'],
    android: ['ACCESS_BACKGROUND_LOCATION', 'ACCESS_FINE_LOCATION'],
  },
} satisfies Record<string, PermissionSet>;

const listOf = (set: PermissionSet): Permission[] => (Device.isAndroid ? set.android : set.ios);

/** Limited photo access counts as granted. */
const isGranted = (status: PermissionStatus) => status === 'granted' || status === 'limited';

/** Whether enough is granted: on Android every permission, on iOS any one. */
const isAllowed = (statuses: PermissionStatus[]) =>
  Device.isAndroid ? statuses.every(isGranted) : statuses.some(isGranted);

const takeTurn = limitConcurrency(1);
const running = new Map<string, Promise<PermissionStatus[]>>();

/** Runs one permission request at a time. Identical pending requests share their result. */
function ask(names: Permission[]) {
  const key = names.join();
  const shared = running.get(key);
  if (shared) return shared;
  const answer = takeTurn(() => permissionService.request(names)).finally(() => running.delete(key));
  running.set(key, answer);
  return answer;
}

type Callback = () => void;

/**
 * Checks and requests the phone's permissions. Each method runs at most one of its callbacks, and none if the
 * system call fails.
 */
export const PermissionUtil = {
  /** Checks a feature's permissions. Requests them if necessary, unless one is blocked. */
  async checkMultiplePermission(
    set: PermissionSet,
    deniedToast: string,
    onGranted?: Callback,
    onBlocked?: Callback,
  ) {
    const names = listOf(set);
    const statuses = await permissionService.check(names).catch(() => undefined);
    if (!statuses) return;
    if (statuses.includes('blocked')) return onBlocked?.();
    if (isAllowed(statuses)) return onGranted?.();
    await PermissionUtil.requestMultiplePermission(names, deniedToast, onGranted, onBlocked);
  },

  async requestMultiplePermission(
    names: Permission[],
    deniedToast: string,
    onGranted?: Callback,
    onBlocked?: Callback,
  ) {
    const statuses = await ask(names).catch(() => undefined);
    if (statuses?.every(isGranted)) return onGranted?.();
    // Android reports a blocked permission only after a request.
    if (Device.isAndroid && statuses?.includes('blocked')) return onBlocked?.();
    if (deniedToast) notices.toast.show(deniedToast);
  },

  /** Checks whether every permission is granted, without asking the user. */
  async checkAPPMultiplePermission(
    set: PermissionSet,
    onGranted?: Callback,
    onNotGranted?: Callback,
    onBlocked?: Callback,
  ) {
    const statuses = await permissionService.check(listOf(set)).catch(() => undefined);
    if (!statuses) return;
    if (statuses.some((status) => status === 'blocked' || status === 'unavailable')) return onBlocked?.();
    if (statuses.every(isGranted)) return onGranted?.();
    onNotGranted?.();
  },

  async requestAPPMultiplePermission(set: PermissionSet, onGranted?: Callback, onDenied?: Callback) {
    const statuses = await ask(listOf(set)).catch(() => undefined);
    if (!statuses) return;
    if (statuses.every(isGranted)) return onGranted?.();
    onDenied?.();
  },
};
