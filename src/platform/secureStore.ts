import * as SecureStore from 'expo-secure-store';

const PASSWORD = 'password';

/** Keeps the password of the login form in the phone's credential store. */
export const secureStore = {
  getPassword: () => SecureStore.getItemAsync(PASSWORD),
  /** If saving fails, a previously saved password is deleted. */
  savePassword: (password: string) =>
    SecureStore.setItemAsync(PASSWORD, password, {
      keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY,
    }).catch(() => SecureStore.deleteItemAsync(PASSWORD).catch(() => undefined)),
  removePassword: () => SecureStore.deleteItemAsync(PASSWORD),
};
