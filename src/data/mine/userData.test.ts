/*
 * Checks that keepUser lays new data over the stored record, so `storeId` survives while `name` is
 * replaced.
 */
import { AppStorage } from '@/core/AppStorage';
import { keepUser } from './userData';

test('the store id from the login stays when the user record is updated', () => {
  AppStorage.save('userData', { id: '1', name: '陈晓明', storeId: 'store-1' });
  keepUser({ id: '1', name: '陈小明', onePhotoUrl: null });
  expect(AppStorage.get('userData')).toMatchObject({ name: '陈小明', storeId: 'store-1' });
});
