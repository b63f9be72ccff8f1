import { Linking } from 'react-native';
import { AlertDialog } from './AlertDialog';
import { overlaySlot } from './Overlay';
import { Toast } from './Toast';

export async function dial(phone: string) {
  const link = `tel:${phone}`;
  try {
    if (await Linking.canOpenURL(link)) await Linking.openURL(link);
    else Toast.show(`您的设备不支持该功能，请手动拨打 ${phone}`);
  } catch (error) {
    Toast.show(`出错了：${error}`);
  }
}

const slot = overlaySlot();

export const CallPhoneDialog = {
  /** Asks the user to confirm the call, then dials. Does nothing without a number. */
  callPhoneClick(phone?: string | null) {
    if (!phone) return;
    slot.show(
      <AlertDialog
        type="confirm"
        modalVisible
        content={`是否拨打:${phone}`}
        rightBtnClick={() => dial(phone)}
        onClose={slot.hide}
      />,
    );
  },
  hide: slot.hide,
};
