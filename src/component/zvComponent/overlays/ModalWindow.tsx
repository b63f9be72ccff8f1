import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useHardwareBack } from '@/core/hooks';
import { KitTokens } from '../KitTokens';
import { OverlayPortal } from './Overlay';
import { useEscape } from './useEscape';
import { useIsVisible } from './useIsVisible';

interface ModalWindowProps {
  visible: boolean;
  /** Runs on the hardware back button. Without this, the button does nothing. */
  onRequestClose?: () => void;
  onPressOutside?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Dims the screen and shows its children in the middle, above the keyboard if that is open. */
export function ModalWindow({ visible, onRequestClose, onPressOutside, style, children }: ModalWindowProps) {
  const isVisible = useIsVisible();
  useHardwareBack(() => {
    onRequestClose?.();
    return true;
  }, visible && isVisible);
  useEscape(onPressOutside, visible && isVisible);
  if (!visible) return null;
  return (
    <OverlayPortal>
      <KeyboardAvoidingView behavior="padding" style={[styles.window, style]} role="dialog" aria-modal>
        <Pressable
          style={StyleSheet.absoluteFill}
          onPress={onPressOutside}
          accessible={false}
          tabIndex={-1}
        />
        {children}
      </KeyboardAvoidingView>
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
