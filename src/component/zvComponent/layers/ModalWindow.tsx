import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useHardwareBack } from '@/core/hooks';
import { KitTokens } from '../KitTokens';
import { OverlayPortal } from './Overlay';

interface ModalWindowProps {
  visible: boolean;
  /** The hardware back button asks the window to close. Without this it does nothing. */
  onRequestClose?: () => void;
  onPressOutside?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Dims the whole screen and centres its content above it. */
export function ModalWindow({ visible, onRequestClose, onPressOutside, style, children }: ModalWindowProps) {
  useHardwareBack(() => {
    onRequestClose?.();
    return true;
  }, visible);
  if (!visible) return null;
  return (
    <OverlayPortal>
      <View style={[styles.window, style]} role="dialog" aria-modal>
        <Pressable style={StyleSheet.absoluteFill} onPress={onPressOutside} accessible={false} />
        {children}
      </View>
    </OverlayPortal>
  );
}

const styles = StyleSheet.create({
  window: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: KitTokens.MASK[50],
  },
});
