import { useEffect } from 'react';
import { runAction } from '@/core/runAction';
import { type CallOptions, CallPhoneDialog } from './zvComponent/overlays/CallPhoneDialog';
import { Toast } from './zvComponent/overlays/Toast';
import { namedPicker } from './zvComponent/pickers/WheelPicker';

type Phones = string | null | undefined;

/** Splits displayed numbers at their commas, and drops masked ones, which can't be called. */
export const callablePhones = (shown: Phones) =>
  (shown ?? '')
    .split(',')
    .map((phone) => phone.trim())
    .filter((phone) => phone && !phone.includes('*'));

/** Offers to call a displayed number; with several, the user chooses one. */
export function offerCall(shown: Phones, options?: CallOptions) {
  const phones = callablePhones(shown);
  if (phones.length === 0) Toast.show(shown ? '号码已隐藏，无法拨打' : '号码不存在');
  else if (phones.length === 1) CallPhoneDialog.callPhoneClick(phones[0], options);
  else
    namedPicker('电话')(phones, 'phone', [], (_, [phone]) => CallPhoneDialog.callPhoneClick(phone, options));
}

/**
 * Returns a function that runs `offerCall` with the displayed numbers, or with those that a request loads.
 * Closing the page closes the `CallPhoneDialog`.
 */
export function useCall(options?: CallOptions) {
  const offer = (shown: Phones) => offerCall(shown, options);
  useEffect(() => CallPhoneDialog.hide, []);
  return (phones: Phones | (() => Promise<Phones>)) => {
    if (typeof phones !== 'function') return offer(phones);
    runAction({ request: phones, changesNothing: true, failure: '获取手机号码失败！', next: offer });
  };
}
