import { File } from 'expo-file-system';

/** In the phone's viewer, which also sends documents and saves them among the user's files. */
export const openDocument = (path: string, mimeType?: string) => File.preview(new File(path), { mimeType });
