import { File } from 'expo-file-system';

/** Opens the phone's viewer, which can also share documents and save them to the user's files. */
export const openDocument = (path: string, mimeType?: string) => File.preview(new File(path), { mimeType });
