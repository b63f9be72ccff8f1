import { screen } from '@testing-library/react-native';
import { getItemAsync, setItemAsync } from 'expo-secure-store';
import { login, start } from './app';

jest.mock('expo-secure-store', () => {
  const fail = jest.fn().mockRejectedValue(new Error('The key store is locked'));
  return { getItemAsync: jest.fn(), setItemAsync: fail, deleteItemAsync: fail };
});

test('a newly installed app ignores an old password, and the login works without a key store', async () => {
  // An iPhone's keychain remains when the app is deleted.
  jest.mocked(getItemAsync).mockResolvedValue('Former123');
  await start();
  expect(screen.getByPlaceholderText('请输入登录密码')).toHaveProp('value', '');
  await login('agent');
  expect(setItemAsync).toHaveBeenCalledWith('password', expect.anything(), expect.anything());
});
