import { useState } from 'react';
import { Animated, Keyboard, StyleSheet, View } from 'react-native';
import { useHardwareBack } from '@/core/hooks';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { LightStatusBar } from '../LightStatusBar';
import { overlaySlot } from '../overlays/Overlay';
import { useEscape } from '../overlays/useEscape';
import { useReveal } from '../overlays/useReveal';
import { GalleryFrame } from './GalleryFrame';

interface ViewerOptions {
  /** Addresses of the pictures; empty ones are left out. */
  sourceImgArr?: (string | null | undefined)[];
  /** The index of the picture shown first, not counting empty addresses. */
  initIndex?: number;
  isHiddenIndicator?: boolean;
}

const slot = overlaySlot({ isModal: true });

/** Shows pictures over the whole window. A tap or the back button closes them. */
export const FullScreenImageViewer = {
  show(options: ViewerOptions = {}) {
    Keyboard.dismiss();
    slot.show(<Viewer {...options} />);
  },
  hide: slot.hide,
};

function Viewer({ sourceImgArr = [], initIndex, isHiddenIndicator }: ViewerOptions) {
  const [isOpen, setOpen] = useState(true);
  const { progress } = useReveal(isOpen, slot.hide);
  useHardwareBack(() => {
    slot.hide();
    return true;
  });
  useEscape(() => setOpen(false), isOpen);
  return (
    <View
      style={[StyleSheet.absoluteFill, globalThis.frameElement && styles.framed]}
      role="dialog"
      aria-modal
    >
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: progress }]}>
        {isOpen && <LightStatusBar />}
        <GalleryFrame
          images={sourceImgArr.filter((address) => !!address) as string[]}
          initialIndex={initIndex}
          isHiddenIndicator={isHiddenIndicator}
          onPress={() => setOpen(false)}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  /** On computers, pictures widen the app's frame: the stretched page beneath must not shine through. */
  framed: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_I_COLOR },
});
