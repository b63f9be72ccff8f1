import { Linking } from 'react-native';

/** Opens the place where the new version can be had. */
export const getNewVersion = (url: string): Promise<unknown> => Linking.openURL(url);
