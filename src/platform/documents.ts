import { getDocumentAsync } from 'expo-document-picker';
import { remember } from './calls';
import { filesAwaited } from './pickerSession';

export interface PickedDocument {
  uri: string;
  name: string;
  type?: string;
  /** In bytes. */
  size: number;
}

/** Lets the user choose a PDF file. Resolves with nothing when the choice is cancelled. */
export async function pickPdf(): Promise<PickedDocument | undefined> {
  remember('documents', 'pickPdf');
  const options = { type: 'application/pdf', base64: false };
  const result = await filesAwaited.during(() => getDocumentAsync(options));
  const [file] = result?.assets ?? [];
  return file && { uri: file.uri, name: file.name, type: file.mimeType, size: file.size ?? 0 };
}
