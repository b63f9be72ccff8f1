import { shareAsync } from 'expo-sharing';

/** Opens an app of the user's choice: Android has no document viewer. */
export const openDocument = (path: string, mimeType?: string) => shareAsync(path, { mimeType });
