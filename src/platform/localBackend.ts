import Constants from 'expo-constants';

const port = process.env.EXPO_PUBLIC_LOCAL_PORT ?? '8080';

/** Phones find the local backend on the computer that serves the app's code. */
export const localBackend = () =>
  `http://${Constants.expoConfig?.hostUri?.split(':')[0] ?? 'localhost'}:${port}`;
