import * as SecureStore from 'expo-secure-store';

const PASSWORD = 'password';

/** Keeps the password of the login form in the phone's credential store. */
export const secureStore = {
  getPassword: () => SecureStore.getItemAsync(PASSWORD),
  savePassword: (password: string) => SecureStore.setItemAsync(PASSWORD, password),
  removePassword: () => SecureStore.deleteItemAsync(PASSWORD),
};
