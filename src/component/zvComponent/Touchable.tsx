import type { ComponentProps } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

export interface TouchableProps extends Omit<ComponentProps<typeof Pressable>, 'style'> {
  style?: StyleProp<ViewStyle>;
}

/** The kit's pressable, which fades while pressed. Without `onPress` it is a plain view. */
export const Touchable = ({ style, ...others }: TouchableProps) => (
  <Pressable
    {...(!others.onPress && { accessible: false, tabIndex: -1 })}
    {...others}
    style={({ pressed }) => [
      !others.onPress && styles.plain,
      style,
      pressed && !!others.onPress && styles.pressed,
    ]}
  />
);

const styles = StyleSheet.create({
  plain: { cursor: 'auto' },
  pressed: { opacity: 0.5 },
});
