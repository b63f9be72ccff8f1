import { setStringAsync } from 'expo-clipboard';

/** Copies a text that may still be on its way, and answers whether the clipboard took it. Fails as the text does. */
export async function toClipboard(text: Promise<string>) {
  const known = await text;
  return setStringAsync(known).catch(() => false);
}
