/*
 * Draws a page's top bar: a back or cancel button on the left, a title or custom view in the
 * middle, and actions on the right. `PageHeader` hands all its props to `Left` and `Right`, which
 * decide what to show from the props that are set. The built-in buttons go through `IconAction` or
 * `TextAction`, each with its own `PressableThrottle`, so a press on one doesn't pause its
 * neighbour.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { NavigationService } from '@/core/NavigationService';
import { Image } from '@/platform/Image';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { AppImages, type ImageSource } from './images';
import { PressableThrottle } from './PressableThrottle';
import { StatusBarSpacer } from './StatusBarSpacer';

interface PageHeaderProps {
  title?: string;
  /** Replaces the title. */
  midView?: ReactNode;
  showLeftIcon?: boolean;
  LeftIcon?: ImageSource;
  /** Any text adds the button "取消" if `showLeftIcon` is false. */
  leftTitle?: string;
  /**
   * Stands after the back or cancel button, or alone if neither is shown.
   */
  leftItem?: ReactNode;
  backClick?: () => void;
  rightTitle?: string;
  /**
   * Has no effect together with `rightTitleStyle`, which replaces the usual text style as well as
   * the colour.
   */
  rightTitleColor?: string;
  rightTitleStyle?: StyleProp<TextStyle>;
  rightIcon?: ImageSource;
  rightIconExtro?: ImageSource;
  rightView?: ReactNode;
  /** Replaces everything else on the right, and handles its own presses. */
  rightItem?: ReactNode;
  /** The right icon's name for screen readers. */
  rightLabel?: string;
  rightExtroLabel?: string;
  /** Shows both `rightIcon` and `rightTitle`. Pressing `rightTitle` runs `rightExtroClick`. */
  graphicMixed?: boolean;
  rightClick?: () => void;
  rightExtroClick?: () => void;
  hideUnderLine?: boolean;
  containStyle?: StyleProp<ViewStyle>;
}

/**
 * `containStyle` goes to the outer view as well as the bar, so a background colour in it also
 * fills the strip behind `StatusBarSpacer`.
 */
export const PageHeader = (props: PageHeaderProps) => (
  <View style={props.containStyle}>
    <StatusBarSpacer />
    <View style={[styles.bar, props.containStyle]}>
      <Left {...props} />
      <View style={[styles.middle, !!props.midView && styles.widened]}>
        {props.midView ?? (
          <Text style={styles.title} numberOfLines={1} role="heading">
            {props.title}
          </Text>
        )}
      </View>
      <View style={styles.right}>
        <Right {...props} />
      </View>
    </View>
    {!props.hideUnderLine && <View style={styles.underLine} />}
  </View>
);

function Left({ showLeftIcon = true, LeftIcon, leftTitle, leftItem, backClick }: PageHeaderProps) {
  // `backClick` replaces the navigation rather than running before it: a page that passes one has
  // to leave by itself.
  const back = backClick ?? NavigationService.goBack;
  return (
    <View style={styles.left}>
      {showLeftIcon ? (
        <IconAction icon={LeftIcon ?? AppImages.leftArrow} label="返回" onPress={back} />
      ) : (
        !!leftTitle && <TextAction text="取消" onPress={back} />
      )}
      {leftItem}
    </View>
  );
}

/**
 * The first match wins: `rightItem`, `graphicMixed`, `rightTitle`, `rightIcon`, `rightView`. With
 * both a title and an icon but no `graphicMixed`, for example, only the title appears.
 */
function Right(props: PageHeaderProps) {
  const { rightTitle, rightTitleColor, rightTitleStyle, rightIcon, rightIconExtro, rightView } = props;
  const { graphicMixed, rightClick, rightExtroClick, rightLabel, rightExtroLabel } = props;
  // The handler is a parameter because the title runs `rightClick` when it stands alone and
  // `rightExtroClick` beside an icon. `!!` turns an empty title into `false`, so no bare string
  // ends up outside a `Text`.
  const text = (onPress?: () => void) =>
    !!rightTitle && (
      // With this `key`, a new title resets the throttling of presses.
      <TextAction
        key={rightTitle}
        text={rightTitle}
        style={rightTitleStyle ?? { color: rightTitleColor ?? TEXT_COLOR.TEXT_BLUE_VIII_COLOR }}
        plain={!!rightTitleStyle}
        onPress={onPress}
      />
    );

  if (props.rightItem) return props.rightItem;
  if (graphicMixed) {
    return (
      <>
        {rightIcon && <IconAction icon={rightIcon} label={rightLabel} onPress={rightClick} />}
        {text(rightExtroClick)}
      </>
    );
  }
  if (rightTitle) return text(rightClick);
  // `rightIconExtro` appears only together with `rightIcon`, and to the left of it.
  if (rightIcon) {
    return (
      <>
        {rightIconExtro && (
          <IconAction icon={rightIconExtro} label={rightExtroLabel} onPress={rightExtroClick} />
        )}
        <IconAction icon={rightIcon} label={rightLabel} onPress={rightClick} />
      </>
    );
  }
  if (rightView) return <PressableThrottle onPress={() => rightClick?.()}>{rightView}</PressableThrottle>;
  return null;
}

/**
 * The handler is called without the press event, so callbacks with optional parameters don't
 * receive it by accident. Its result is passed on, because `PressableThrottle` starts no pause
 * after `false`.
 */
const IconAction = (props: { icon: ImageSource; label?: string; onPress?: () => void }) => (
  <PressableThrottle
    onPress={() => props.onPress?.()}
    accessibilityLabel={props.label}
    hitSlop={8}
    style={styles.action}
  >
    <Image source={props.icon} style={styles.icon} />
  </PressableThrottle>
);

interface TextActionProps {
  text: string;
  style?: StyleProp<TextStyle>;
  /** Uses only `style`, without the usual text style. */
  plain?: boolean;
  onPress?: () => void;
}

const TextAction = ({ text, style, plain, onPress }: TextActionProps) => (
  <PressableThrottle onPress={() => onPress?.()} hitSlop={8} style={styles.action}>
    <Text style={[!plain && styles.actionText, style]} maxFontSizeMultiplier={1.2}>
      {text}
    </Text>
  </PressableThrottle>
);

const BAR = scaleSize(88);
/**
 * Both sides keep this width even when empty; otherwise the title would move off the centre of the
 * bar.
 */
const SIDE = scaleSize(192);
const side = { width: SIDE, height: BAR, flexDirection: 'row', alignItems: 'center' } as const;

/**
 * `widened` lets the middle overlap each side by 48 units. On a bar 750 units wide, it grows from
 * 750 - 2 * 192 = 366 to 462.
 */
const styles = StyleSheet.create({
  bar: {
    height: BAR + pixelRatio(1.5),
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    zIndex: 1,
  },
  left: side,
  right: { ...side, justifyContent: 'flex-end' },
  middle: { flex: 1, height: BAR, alignItems: 'center', justifyContent: 'center' },
  /** Makes `midView` wide enough for three tabs. */
  widened: { marginHorizontal: -scaleSize(48) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR, fontWeight: '500' },
  action: { height: BAR, paddingHorizontal: scaleSize(24), justifyContent: 'center' },
  actionText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  icon: { width: scaleSize(48), height: scaleSize(48) },
  underLine: { height: pixelRatio(1), backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_II_COLOR },
});
