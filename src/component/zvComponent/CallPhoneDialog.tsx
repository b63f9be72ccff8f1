/*
 * Confirms with the user before handing a number to the phone app. `callPhoneClick` stores the
 * number and opens the dialog, and confirming passes that stored number to `dial`; closing only
 * hides the dialog.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { Linking } from 'react-native';
import { AlertDialog } from './AlertDialog';
import { Toast } from './Toast';

export interface CallPhoneHandle {
  /** Asks before it dials; does nothing without a number. */
  callPhoneClick(phone?: string | null): void;
}

async function dial(phone: string) {
  const link = `tel:${phone}`;
  try {
    if (!(await Linking.canOpenURL(link))) Toast.show(`您的设备不支持该功能，请手动拨打 ${phone}`);
    await Linking.openURL(link);
  } catch (error) {
    // A rejection from either `Linking` call ends here as a message, so callers need no catch of
    // their own.
    Toast.show(`出错了：${error}`);
  }
}

export function CallPhoneDialog({ ref }: { ref: Ref<CallPhoneHandle> }) {
  const [phone, setPhone] = useState('');
  const [visible, setVisible] = useState(false);
  useImperativeHandle(
    ref,
    () => ({
      callPhoneClick(number) {
        if (!number) return;
        setPhone(number);
        setVisible(true);
      },
    }),
    [],
  );
  return (
    <AlertDialog
      type="confirm"
      modalVisible={visible}
      content={`是否拨打:${phone}`}
      rightBtnClick={() => dial(phone)}
      onClose={() => setVisible(false)}
    />
  );
}
