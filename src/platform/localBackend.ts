import Constants from 'expo-constants';

const port = process.env.EXPO_PUBLIC_LOCAL_PORT ?? '8080';

/** On a phone the local backend runs on the machine that serves the app's code. */
export const localBackend = () =>
  `http://${Constants.expoConfig?.hostUri?.split(':')[0] ?? 'localhost'}:${port}`;
