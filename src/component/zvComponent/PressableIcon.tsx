import { type ImageStyle, type StyleProp, View, type ViewStyle } from 'react-native';
import { Icon } from './Icon';
import type { ImageSource } from './images';
import { keepFocus } from './keepFocus';
import { Touchable } from './Touchable';

const TOUCH_SIZE = 44;

interface PressableIconProps {
  icon?: ImageSource;
  /** Names the action for screen readers. */
  label?: string;
  size: number;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ImageStyle>;
  /** Leaves the focus in the text field that the icon belongs to. */
  keepsFocus?: boolean;
  onPress?: () => void;
}

/** An icon with a touch area of at least 44 points that takes up no extra room. */
export function PressableIcon(props: PressableIconProps) {
  const { icon, label, size, style, iconStyle, keepsFocus, onPress } = props;
  const around = Math.max(0, (TOUCH_SIZE - size) / 2);
  return (
    <View style={style}>
      <Touchable
        onPress={() => onPress?.()}
        accessibilityRole="button"
        accessibilityLabel={label}
        {...(keepsFocus && keepFocus)}
        style={{ padding: around, margin: -around }}
      >
        <Icon source={icon} size={size} style={iconStyle} />
      </Touchable>
    </View>
  );
}
