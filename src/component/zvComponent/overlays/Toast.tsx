import { Pressable, StyleSheet, Text, View } from 'react-native';
import { listen } from '@/core/events';
import { Image } from '@/platform/Image';
import { readOut } from '@/platform/screenReader';
import { scaleSize } from '@/utils/ScreenUtil';
import { type ImageSource, KitImages } from '../images';
import { KitTokens } from '../KitTokens';
import { LoadingAnimation } from '../LoadingAnimation';
import { DoubleTapGuard } from './DoubleTapGuard';
import { overlaySlot } from './Overlay';

interface ToastOptions {
  icon?: ImageSource;
  /** Shows a `LoadingAnimation` above the text. */
  animated?: boolean;
  /** Milliseconds until the toast hides itself; 0 leaves it until it is cleared. */
  duration?: number;
  hideOnPress?: boolean;
}

const DEFAULT_DURATION = 2000;
const slot = overlaySlot({ outlivesSession: true });
let timer: ReturnType<typeof setTimeout> | undefined;
let turn = 0;
/** Whether the toast shows that something is loading, rather than a message. */
let isLoading = false;
let message: string | null | undefined;

/**
 * Shows short messages in the middle of the window, one at a time. Nothing behind a message can be pressed.
 * Showing a message returns a function that removes only that message.
 */
export const Toast = {
  show(text?: string | null, options: ToastOptions = {}) {
    const { icon, animated, duration = DEFAULT_DURATION, hideOnPress = true } = options;
    Toast.clear();
    turn += 1;
    const own = turn;
    message = text;
    if (text) readOut(text);
    slot.show(
      <>
        <Pressable style={styles.area} onPress={hideOnPress ? Toast.clear : undefined}>
          <View style={[styles.box, !!(icon || animated) && styles.pictureBox]} role="alert">
            {icon && <Image source={icon} style={styles.icon} />}
            {animated && <LoadingAnimation style={styles.animation} />}
            {!!text && <Text style={styles.text}>{text}</Text>}
          </View>
        </Pressable>
        <DoubleTapGuard />
      </>,
    );
    isLoading = !duration;
    if (duration) timer = setTimeout(Toast.clear, duration);
    return () => {
      if (own === turn) Toast.clear();
    };
  },

  /** Adds the text to the shown message as a new line, unless it is there already. */
  add(text: string) {
    const lines = slot.isShown() && !isLoading ? (message?.split('\n') ?? []) : [];
    return Toast.show([...new Set([...lines, text])].join('\n'));
  },

  success: (text: string | null = '操作成功') => Toast.show(text, { icon: KitImages.toastSuccess }),
  fail: (text: string | null = '操作失败') => Toast.show(text, { icon: KitImages.toastFail }),

  loading: (text: string | null = '加载中...') =>
    Toast.show(text, { icon: KitImages.loading, duration: 0, hideOnPress: false }),
  zvLoading: (text: string | null = '加载中...') =>
    Toast.show(text, { animated: true, duration: 0, hideOnPress: false }),

  isShown: slot.isShown,
  clear() {
    clearTimeout(timer);
    slot.hide();
  },
};

// Messages outlive the session, loading toasts don't.
listen('sessionEnd', () => {
  if (isLoading) Toast.clear();
});

const { FONT_SIZE, MASK, RADIOS, SPACE, TEXT_COLOR } = KitTokens;

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  box: {
    maxWidth: '90%',
    paddingVertical: scaleSize(20),
    paddingHorizontal: scaleSize(28),
    borderRadius: RADIOS[12],
    backgroundColor: MASK[75],
    alignItems: 'center',
  },
  pictureBox: { minWidth: scaleSize(216), paddingVertical: scaleSize(32) },
  icon: { width: scaleSize(48), height: scaleSize(48), marginBottom: SPACE[16] },
  animation: { marginBottom: SPACE[16] },
  text: {
    lineHeight: scaleSize(42),
    textAlign: 'center',
    fontSize: FONT_SIZE.PX_28,
    color: TEXT_COLOR.WHITE,
  },
});
