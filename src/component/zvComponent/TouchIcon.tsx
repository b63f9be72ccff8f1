import { Image } from 'expo-image';
import { type ImageStyle, Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import type { ImageSource } from './images';

const TOUCH_SIZE = 44;

interface TouchIconProps {
  icon?: ImageSource;
  /** Names the action for screen readers. */
  label?: string;
  size: number;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ImageStyle>;
  onPress?: () => void;
}

/** An icon inside a line of text: it takes the room of its picture and the touches around it. */
export function TouchIcon({ icon, label, size, style, iconStyle, onPress }: TouchIconProps) {
  const around = Math.max(0, (TOUCH_SIZE - size) / 2);
  return (
    <View style={style}>
      <Pressable
        onPress={() => onPress?.()}
        accessibilityRole="button"
        accessibilityLabel={label}
        style={({ pressed }) => [{ padding: around, margin: -around }, pressed && { opacity: 0.5 }]}
      >
        <Image source={icon} style={[{ width: size, height: size }, iconStyle]} />
      </Pressable>
    </View>
  );
}
