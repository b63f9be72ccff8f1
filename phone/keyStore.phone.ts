import { login, start } from './app';

jest.mock('expo-secure-store', () => {
  const fail = jest.fn().mockRejectedValue(new Error('The key store is locked'));
  return { getItemAsync: fail, setItemAsync: fail, deleteItemAsync: fail };
});

test('a phone whose key store fails lets its user in', async () => {
  await start();
  await login('agent');
  expect(require('expo-secure-store').setItemAsync).toHaveBeenCalledWith(
    'password',
    expect.anything(),
    expect.anything(),
  );
});
