import Constants from 'expo-constants';

/** On a phone the local backend runs on the machine that serves the app's code. */
export const localBackend = () =>
  `http://${Constants.expoConfig?.hostUri?.split(':')[0] ?? 'localhost'}:8080`;
