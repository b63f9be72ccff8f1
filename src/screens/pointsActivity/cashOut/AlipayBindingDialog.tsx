import { useEffect, useRef } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { Dialog, type DialogHandle } from '@/component/zvComponent/overlays/Dialog';
import { overlaySlot } from '@/component/zvComponent/overlays/Overlay';
import { Touchable } from '@/component/zvComponent/Touchable';
import { useHardwareBack } from '@/core/hooks';

const slot = overlaySlot({ isModal: true });

/** Covers the app while a payment account is being bound. A tap offers to cancel the binding. */
export const AlipayBindingDialog = {
  /** `onClosed` runs however the dialog closes: cancelled by the user, or by `hide`. */
  show(onClosed: () => void) {
    Keyboard.dismiss();
    slot.show(<Cover onClosed={onClosed} />);
  },
  hide: slot.hide,
};

function Cover({ onClosed }: { onClosed: () => void }) {
  const question = useRef<DialogHandle>(null);
  const ask = () => {
    question.current?.open();
    return true;
  };
  useHardwareBack(ask);
  useEffect(() => onClosed, [onClosed]);
  return (
    <>
      <Touchable
        style={styles.cover}
        accessibilityLabel="中止绑定"
        accessibilityRole="button"
        onPress={ask}
      />
      <Dialog
        ref={question}
        type="confirm"
        content={'绑定支付宝账户中，是否确认中止\n可以稍后重新尝试'}
        contentStyle={styles.question}
        onConfirm={slot.hide}
      />
    </>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.1)' },
  question: { textAlign: 'center' },
});
