import { copyText } from '@/component/zvComponent/layers/copyText';
import { Toast } from '@/component/zvComponent/layers/Toast';

export const copyExchangeCode = (code: string | null | undefined) =>
  code ? copyText(code) : Toast.show('兑换码为空');
