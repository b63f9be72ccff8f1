import { getDocumentAsync } from 'expo-document-picker';
import { logPlatformCall } from './calls';
import { pickerSession } from './pickerSession';

export interface PickedDocument {
  uri: string;
  name: string;
  type?: string;
  /** In bytes. */
  size: number;
}

/** Lets the user choose a PDF file. Resolves with undefined if they cancel. */
export async function pickPdf(): Promise<PickedDocument | undefined> {
  logPlatformCall('documents', 'pickPdf');
  const options = { type: 'application/pdf', base64: false };
  const result = await pickerSession.during(() => getDocumentAsync(options));
  const [file] = result?.assets ?? [];
  return file && { uri: file.uri, name: file.name, type: file.mimeType, size: file.size ?? 0 };
}
