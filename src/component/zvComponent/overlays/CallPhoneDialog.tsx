import { Linking } from 'react-native';
import { AlertDialog } from './AlertDialog';
import { Dialog } from './Dialog';
import { overlaySlot } from './Overlay';
import { Toast } from './Toast';

export interface CallOptions {
  /** The text before the number. */
  question?: string;
  confirmText?: string;
  /** Shows the number in a dialog instead of a toast if the device can't call it. */
  alerts?: boolean;
}

export async function dial(phone: string, { alerts }: CallOptions = {}) {
  const link = `tel:${phone}`;
  const content = `您的设备不支持该功能，请手动拨打 ${phone}`;
  try {
    if (await Linking.canOpenURL(link)) await Linking.openURL(link);
    else if (alerts) Dialog.show({ title: '提示', content });
    else Toast.show(content);
  } catch (error) {
    Toast.show(`出错了：${error}`);
  }
}

const slot = overlaySlot();

export const CallPhoneDialog = {
  /** Asks the user to confirm the call, then dials. Does nothing without a number. */
  callPhoneClick(phone?: string | null, { question = '是否拨打:', confirmText, alerts }: CallOptions = {}) {
    if (!phone) return;
    slot.show(
      <AlertDialog
        type="confirm"
        modalVisible
        content={`${question}${phone}`}
        rightBtnText={confirmText}
        rightBtnClick={() => dial(phone, { alerts })}
        onClose={slot.hide}
      />,
    );
  },
  hide: slot.hide,
};
