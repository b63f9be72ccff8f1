import { type ReactNode, useState } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useHardwareBack } from '@/core/hooks';
import { Image } from '@/platform/Image';
import { scaleSize, setSpText } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { Button } from '../Button';
import { KitImages } from '../images';
import { KitTokens } from '../KitTokens';
import { Divider } from '../Line';
import { Touchable } from '../Touchable';
import { DoubleTapGuard } from './DoubleTapGuard';
import { OverlayPortal } from './Overlay';
import { useEscape } from './useEscape';
import { useIsVisible } from './useIsVisible';
import { useLayerFocus } from './useLayerFocus';
import { useReveal } from './useReveal';

export type PanelContent = (close: () => void) => ReactNode;

interface ZVModalBoxProps {
  isOpen: boolean;
  /** Runs after closing, and must set `isOpen` to false. */
  onClosed: () => void;
  /** A function receives `close`, which closes the panel. */
  contentView: ReactNode | PanelContent;
  /** The panel's name for screen readers. By default, browsers use its title or first text. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  /** The edge where the panel slides in and stays. */
  entry?: 'top' | 'bottom';
  /** Covers the whole app, not only the view that contains the panel. */
  coverScreen?: boolean;
  hasFooter?: boolean;
  /** Shown instead of the buttons "重置" and "确定". */
  footerView?: ReactNode;
  onReset?: () => void;
  onConfirm?: () => void;
  backdropPressToClose?: boolean;
  /** The panel's distance from the top of the surrounding view, in points. */
  modalPosition?: number;
  /** Animation time in milliseconds. */
  duration?: number;
}

/** A full-width panel that slides in over a dimmed background. */
export function ZVModalBox(props: ZVModalBoxProps) {
  const {
    isOpen,
    entry = 'top',
    coverScreen = false,
    backdropPressToClose = true,
    modalPosition = 0,
  } = props;
  const [dismissed, setDismissed] = useState(false);
  if (!isOpen && dismissed) setDismissed(false);
  const open = isOpen && !dismissed;
  const { mounted, progress } = useReveal(open, props.onClosed, props.duration);

  const close = () => setDismissed(true);
  const window = useWindowDimensions();
  // While another page covers the open panel, the back button and Escape must not close it.
  const isReachable = useIsVisible() && open;
  useHardwareBack(() => {
    close();
    return true;
  }, isReachable);
  useEscape(backdropPressToClose ? close : undefined, isReachable);
  const content = useLayerFocus(!coverScreen && mounted && isReachable);

  if (!mounted) return null;
  const { contentView } = props;
  const hiddenAt = entry === 'top' ? -window.height : window.height;
  const panel = (
    <KeyboardAvoidingView
      behavior={entry === 'bottom' ? 'padding' : undefined}
      style={[
        styles.area,
        !coverScreen && styles.above,
        { top: modalPosition },
        entry === 'bottom' && styles.fromBottom,
      ]}
      role="dialog"
      aria-label={props.label}
      aria-modal={coverScreen}
    >
      <Animated.View style={[styles.backdrop, { opacity: progress }]}>
        <Pressable
          style={StyleSheet.absoluteFill}
          accessibilityLabel="关闭"
          tabIndex={-1}
          onPress={() => backdropPressToClose && close()}
        />
      </Animated.View>
      <Animated.View
        style={[
          styles.panel,
          entry === 'top' && styles.roundBelow,
          props.style,
          // A closing panel takes no more presses.
          !open && styles.leaving,
          {
            transform: [
              { translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [hiddenAt, 0] }) },
            ],
          },
        ]}
      >
        <View ref={content} style={styles.fitted}>
          {typeof contentView === 'function' ? contentView(close) : contentView}
        </View>
        {props.hasFooter && (props.footerView ?? <Footer {...props} />)}
      </Animated.View>
      {/* A new guard starts each time the panel opens. */}
      {!coverScreen && open && <DoubleTapGuard />}
    </KeyboardAvoidingView>
  );
  return coverScreen ? <OverlayPortal>{panel}</OverlayPortal> : panel;
}

const Footer = ({ onReset, onConfirm }: ZVModalBoxProps) => (
  <>
    <Divider />
    <View style={styles.footer}>
      <Touchable style={styles.reset} onPress={onReset} accessibilityRole="button">
        <Image source={KitImages.resetIcon} style={styles.resetIcon} />
        <Text style={styles.resetText}>重置</Text>
      </Touchable>
      <View style={styles.content}>
        <Button type="primary" style={styles.confirm} onPress={onConfirm} />
      </View>
    </View>
  </>
);

const styles = StyleSheet.create({
  area: { position: 'absolute', left: 0, right: 0, bottom: 0, overflow: 'hidden' },
  /** Keeps the panel above elements rendered later. With `coverScreen`, it is above the whole app anyway. */
  above: { zIndex: 2 },
  fromBottom: { justifyContent: 'flex-end' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: KitTokens.MASK[50] },
  panel: { width: '100%', flexShrink: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  roundBelow: {
    borderBottomLeftRadius: scaleSize(20),
    borderBottomRightRadius: scaleSize(20),
    overflow: 'hidden',
  },
  leaving: { pointerEvents: 'none' },
  content: { flex: 1 },
  /** Fills the panel's height if that is set, else fits its content. */
  fitted: { flexGrow: 1, flexShrink: 1 },
  footer: {
    height: scaleSize(120),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: scaleSize(24),
  },
  reset: { width: scaleSize(100), marginRight: scaleSize(24), alignItems: 'center' },
  resetIcon: { width: scaleSize(48), height: scaleSize(48) },
  resetText: { fontSize: setSpText(24), color: KitTokens.TEXT_COLOR.TITLE },
  confirm: { width: '100%' },
});
