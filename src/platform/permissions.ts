/*
 * Reads and requests permissions through Expo's image picker and location modules, and turns their
 * differing answers into one set of statuses. Checking and requesting both look a name up in the
 * same table and translate the answer in the same way, so they can't disagree about its meaning.
 * Results come in the order of the names given. Names without an entry in the table, such as the
 * Android ones, end as `unavailable` and ask the user nothing.
 */
import {
  getCameraPermissionsAsync,
  getMediaLibraryPermissionsAsync,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
} from 'expo-image-picker';
import {
  getBackgroundPermissionsAsync,
  getForegroundPermissionsAsync,
  requestBackgroundPermissionsAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { Linking } from 'react-native';
import { logPlatformCall } from './calls';

export type PermissionStatus =
  | 'granted'
  /** Access to only some photos, or to an approximate position. */
  | 'limited'
  /** Not granted, but asking the user may help. */
  | 'denied'
  /** Can be granted only in the settings. */
  | 'blocked'
  | 'unavailable';

export type IosPermission =
  'camera' | 'photoLibrary' | 'photoLibraryAddOnly' | 'locationWhenInUse' | 'locationAlways';

export type AndroidPermission =
  | 'CAMERA'
  | 'READ_EXTERNAL_STORAGE'
  | 'WRITE_EXTERNAL_STORAGE'
  | 'ACCESS_COARSE_LOCATION'
  | 'ACCESS_FINE_LOCATION'
  | 'ACCESS_BACKGROUND_LOCATION';

export type Permission = IosPermission | AndroidPermission;

/**
 * The part of Expo's answers that decides the status. `accessPrivileges` is optional because only
 * answers about photos carry it.
 */
interface Answer {
  granted: boolean;
  canAskAgain: boolean;
  accessPrivileges?: string;
}

const services: Partial<Record<Permission, Record<'read' | 'ask', () => Promise<Answer>>>> = {
  camera: { read: getCameraPermissionsAsync, ask: requestCameraPermissionsAsync },
  photoLibrary: {
    read: () => getMediaLibraryPermissionsAsync(),
    ask: () => requestMediaLibraryPermissionsAsync(),
  },
  photoLibraryAddOnly: {
    // `true` limits the permission to adding photos, without reading the library.
    read: () => getMediaLibraryPermissionsAsync(true),
    ask: () => requestMediaLibraryPermissionsAsync(true),
  },
  locationWhenInUse: { read: getForegroundPermissionsAsync, ask: requestForegroundPermissionsAsync },
  locationAlways: { read: getBackgroundPermissionsAsync, ask: requestBackgroundPermissionsAsync },
};

function statusOf(answer?: Answer): PermissionStatus {
  if (!answer) return 'unavailable';
  // Has to come before the test of `granted`: an answer can be both granted and limited, and would
  // otherwise pass as full access.
  if (answer.accessPrivileges === 'limited') return 'limited';
  if (answer.granted) return 'granted';
  // For example, a refusal with `canAskAgain: false` gives `blocked`, so only the settings can
  // help.
  return answer.canAskAgain ? 'denied' : 'blocked';
}

export const permissionService = {
  /** Reads the states without asking the user. */
  check: (names: Permission[]) =>
    Promise.all(names.map(async (name) => statusOf(await services[name]?.read()))),

  /** Asks for one permission after the other. */
  async request(names: Permission[]) {
    logPlatformCall('permissions', 'request', names);
    const statuses: PermissionStatus[] = [];
    // Waits for each answer before the next question, so that two system dialogs don't compete.
    // The order of the names is therefore the order of the dialogs.
    for (const name of names) statuses.push(statusOf(await services[name]?.ask()));
    return statuses;
  },

  /** Opens the app's system settings. Resolves with false if that fails. */
  openSettings() {
    logPlatformCall('permissions', 'openSettings');
    // A failure becomes a value, so callers need no `catch` for it.
    return Linking.openSettings().then(
      () => true,
      () => false,
    );
  },
};
