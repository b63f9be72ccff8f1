import type { ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { KitTokens } from '@/component/zvComponent/KitTokens';
import { overlaySlot } from '@/component/zvComponent/overlays/Overlay';
import { Touchable } from '@/component/zvComponent/Touchable';
import { useHardwareBack } from '@/core/hooks';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';

interface FrameProps {
  /** Omits the close icon: the content has its own buttons. */
  hasOwnButtons?: boolean;
}

const slot = overlaySlot({ isModal: true });

/** The activity's modal, above any page. Only one is shown at a time. */
export const PointsModal = {
  show(content: ReactNode, frame?: FrameProps) {
    Keyboard.dismiss();
    slot.show(<Frame {...frame}>{content}</Frame>);
  },
  hide: slot.hide,
};

function Frame({ hasOwnButtons, children }: FrameProps & { children: ReactNode }) {
  useHardwareBack(() => {
    slot.hide();
    return true;
  });
  return (
    <View style={styles.window} role="dialog" aria-modal>
      {children}
      {!hasOwnButtons && (
        <Touchable
          onPress={slot.hide}
          accessibilityRole="button"
          accessibilityLabel="关闭"
          style={styles.close}
        >
          <Image source={AppImages.commonCloseModalIcon} style={styles.closeIcon} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  window: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: KitTokens.MASK[50],
    // In a browser, a double tap would otherwise select the pictures.
    userSelect: 'none',
  },
  close: { marginTop: scaleSize(24), padding: scaleSize(16) },
  closeIcon: { width: scaleSize(64), height: scaleSize(64) },
});
