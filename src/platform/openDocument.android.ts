import { shareAsync } from 'expo-sharing';

/** With an app of the user's choice: the phone has no viewer of its own. */
export const openDocument = (path: string, mimeType?: string) => shareAsync(path, { mimeType });
