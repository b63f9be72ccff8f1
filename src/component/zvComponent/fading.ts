import type { PressableStateCallbackType, StyleProp, ViewStyle } from 'react-native';

/** The look of a control that fades while it is pressed. */
export const fading =
  (style?: StyleProp<ViewStyle>) =>
  ({ pressed }: PressableStateCallbackType): StyleProp<ViewStyle> => [style, pressed && { opacity: 0.5 }];
