import { setStringAsync } from 'expo-clipboard';
import { Toast } from './Toast';

/** Puts the text on the clipboard and says so. */
export async function copyText(text: string) {
  const copied = await setStringAsync(text).catch(() => false);
  Toast.show(copied ? '复制成功' : '复制失败');
}
