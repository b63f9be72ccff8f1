/*
 * Copies an exchange code, or shows a toast if it is missing or empty.
 */
import { copyText } from '@/component/zvComponent/overlays/copyText';
import { Toast } from '@/component/zvComponent/overlays/Toast';

export const copyExchangeCode = (code: string | null | undefined) =>
  code ? copyText(code) : Toast.show('兑换码为空');
