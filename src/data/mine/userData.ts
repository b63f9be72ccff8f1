import { AppStorage } from '@/core/AppStorage';
import { emit } from '@/core/events';
import { MineApi, type UserData } from './MineApi';

/** What was last known about the user. A login leaves it, too. */
export const storedUser = () => (AppStorage.get('userData') ?? {}) as Partial<UserData>;

/** Keeps it for every page that names the user. What only the login tells stays. */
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
  // Open pages show what there is in the new store, or nothing if there is none.
  if (user.storeId !== undefined && user.storeId !== storeId)
    emit('recordsChanged', ['customers', 'orders', 'statements']);
  return user;
}
