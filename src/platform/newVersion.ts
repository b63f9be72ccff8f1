import { Linking } from 'react-native';

/** Opens the new version's download page or store. */
export const getNewVersion = (url: string): Promise<unknown> => Linking.openURL(url);
