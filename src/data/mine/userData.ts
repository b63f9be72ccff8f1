import { AppStorage } from '@/core/AppStorage';
import { emit } from '@/core/events';
import { MineApi, type UserData } from './MineApi';

/** The user's data as last loaded or saved. */
export const storedUser = () => (AppStorage.get('userData') ?? {}) as Partial<UserData>;

/** Stores the user's data for all pages. Fields that only the login returns are kept. */
export function keepUser(user: Partial<UserData>) {
  AppStorage.save('userData', { ...storedUser(), ...user });
  AppStorage.save('name', user.name ?? '');
  AppStorage.save('cellPhone', user.cellPhone ?? '');
  AppStorage.save('photoId', user.onePhotoId ?? user.photoId ?? '');
  AppStorage.save('photoUrl', user.onePhotoUrl || user.photoUrl || '');
}

export async function loadUserData() {
  const token = AppStorage.get('userToken');
  const user = await MineApi.getSomeMyData({ id: AppStorage.get('id') });
  if (!user || token !== AppStorage.get('userToken')) return undefined;
  const { storeId = null } = storedUser();
  keepUser(user);
  // The user has changed stores, so open pages reload the records that depend on the store.
  if (user.storeId !== undefined && user.storeId !== storeId)
    emit('recordsChanged', ['customers', 'orders', 'statements']);
  return user;
}
