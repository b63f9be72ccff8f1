/*
 * Builds a button by layering styles: the colours of `type`, then the outline if `line` is set,
 * then the measures of `size`, and last the caller's own styles. Each map entry has a `box` part
 * for the surrounding view and a `label` part for the text. `Pressable` supplies the pressed
 * state, which is shown as a veil over the content instead of a second set of colours.
 */
import {
  type GestureResponderEvent,
  type ImageStyle,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Image } from '@/platform/Image';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import type { ImageSource } from './images';
import { KitTokens } from './KitTokens';

const { BORDER_COLOR, FONT_SIZE, RADIOS, TEXT_COLOR, VIEW_COLOR } = KitTokens;

const scheme = (backgroundColor: string, color: string) => ({ box: { backgroundColor }, label: { color } });
/**
 * Sets a background too, because it is laid over the filled scheme. An outlined `primary` first
 * gets the theme background and white text, then a white background with theme border and text.
 */
const outline = (borderColor: string, color: string) => ({
  box: { backgroundColor: VIEW_COLOR.WHITE, borderColor, borderWidth: pixelRatio(1) },
  label: { color },
});

export const typeMap = {
  default: scheme(VIEW_COLOR.WHITE, TEXT_COLOR.TITLE),
  primary: scheme(VIEW_COLOR.THEME, TEXT_COLOR.WHITE),
  danger: scheme(VIEW_COLOR.DANGER, TEXT_COLOR.WHITE),
  warning: scheme(VIEW_COLOR.WARNING, TEXT_COLOR.WHITE),
  success: scheme(VIEW_COLOR.SUCCESS, TEXT_COLOR.WHITE),
  disabled: scheme(VIEW_COLOR.V_CCC, TEXT_COLOR.WHITE),
};

/**
 * Typed like `typeMap` so that both have the same keys, as `Button` looks up one `type` in both.
 */
export const lineMap: typeof typeMap = {
  default: outline(BORDER_COLOR.B_DDD, TEXT_COLOR.TITLE),
  primary: outline(BORDER_COLOR.THEME, TEXT_COLOR.THEME),
  danger: outline(BORDER_COLOR.DANGER, TEXT_COLOR.DANGER),
  warning: outline(BORDER_COLOR.WARNING, TEXT_COLOR.WARNING),
  success: outline(BORDER_COLOR.SUCCESS, TEXT_COLOR.SUCCESS),
  disabled: outline(BORDER_COLOR.B_CCC, TEXT_COLOR.T_CCC),
};

/**
 * Scales width and height, but passes the font size on unchanged.
 */
const size = (width: number, height: number, fontSize: number) => ({
  box: { width: scaleSize(width), height: scaleSize(height) },
  label: { fontSize },
});

export const sizeMap = {
  large: size(180, 96, FONT_SIZE.PX_32),
  normal: size(160, 88, FONT_SIZE.PX_32),
  small: size(120, 60, FONT_SIZE.PX_28),
  mini: size(80, 44, FONT_SIZE.PX_24),
};

/** The `hitSlop` that makes a low button's touch area 44 points high. */
function touchRoom(height: number) {
  // A box 30 high gets (44 - 30) / 2 = 7 above and below; one of 44 or more gets 0 instead of a
  // negative value. The height is the one from `sizeMap`, so a height set through `style` doesn't
  // count here.
  const room = Math.max(0, (44 - height) / 2);
  return { top: room, bottom: room };
}

const iconSize = (side: number, marginRight = 0) => ({
  width: scaleSize(side),
  height: scaleSize(side),
  marginRight: marginRight && scaleSize(marginRight),
});

/**
 * Only `small` and `mini` keep a gap between icon and text; the others need one from `iconStyle`.
 */
export const iconSizeMap = {
  large: iconSize(48),
  normal: iconSize(48),
  small: iconSize(36, 8),
  mini: iconSize(32, 4),
};

export interface ButtonProps {
  type?: keyof typeof typeMap;
  /** Outlined instead of filled. */
  line?: boolean;
  size?: keyof typeof sizeMap;
  text?: string;
  /**
   * Comes last on the box, so it overrides colours and measures.
   */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  onPress?: (event: GestureResponderEvent) => void;
  /**
   * Stops presses and adds a pale veil, except for the type `disabled`, which has its own colours.
   */
  disabled?: boolean;
  icon?: ImageSource;
  /** Address of a picture, used when there is no `icon`. */
  iconPath?: string;
  iconStyle?: StyleProp<ImageStyle>;
}

export function Button(props: ButtonProps) {
  const {
    type = 'default',
    line,
    size = 'normal',
    text = '确定',
    onPress,
    disabled = false,
    icon,
    iconPath,
  } = props;
  // `icon` wins over `iconPath`. An empty path counts as no picture, so no `Image` is rendered for
  // it.
  const picture = icon ?? (iconPath ? { uri: iconPath } : undefined);
  return (
    <Pressable
      onPress={onPress}
      disabled={disabled}
      accessibilityRole="button"
      hitSlop={touchRoom(sizeMap[size].box.height)}
    >
      {({ pressed }) => (
        <View
          style={[styles.box, typeMap[type].box, line && lineMap[type].box, sizeMap[size].box, props.style]}
        >
          {picture && <Image source={picture} style={[iconSizeMap[size], props.iconStyle]} />}
          <Text
            style={[typeMap[type].label, line && lineMap[type].label, sizeMap[size].label, props.textStyle]}
          >
            {text}
          </Text>
          {pressed && <View style={[styles.veil, styles.pressed]} />}
          {disabled && type !== 'disabled' && <View style={[styles.veil, styles.disabled]} />}
        </View>
      )}
    </Pressable>
  );
}

/**
 * `overflow` clips the veils to the rounded corners. They come after the label and so cover it.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIOS[8],
    overflow: 'hidden',
  },
  veil: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  pressed: { backgroundColor: 'rgba(0,0,0,0.1)' },
  disabled: { backgroundColor: 'rgba(255,255,255,0.6)' },
});
