/*
 * Puts text on the clipboard, then shows a toast that tells whether the copying succeeded.
 */
import { toClipboard } from '@/platform/clipboard';
import { Toast } from './Toast';

export const tellCopied = (isCopied: boolean) => Toast.show(isCopied ? '复制成功' : '复制失败');

export const copyText = (text: string) => toClipboard(Promise.resolve(text)).then(tellCopied);
