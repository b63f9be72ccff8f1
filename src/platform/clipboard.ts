import { setStringAsync } from 'expo-clipboard';

/** Copies a text that may still be loading. Resolves with whether that worked; rejects if `text` does. */
export async function toClipboard(text: Promise<string>) {
  const known = await text;
  return setStringAsync(known).catch(() => false);
}
