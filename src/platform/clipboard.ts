import { setStringAsync } from 'expo-clipboard';

/** Copies a text once it has loaded. Resolves with false if copying fails, rejects if loading fails. */
export async function toClipboard(text: Promise<string>) {
  const known = await text;
  return setStringAsync(known).catch(() => false);
}
