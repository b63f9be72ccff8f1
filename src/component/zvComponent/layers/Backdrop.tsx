import { useState } from 'react';
import { Pressable, type PressableProps } from 'react-native';

export const DOUBLE_TAP_MS = 300;

interface BackdropProps extends Omit<PressableProps, 'onPress'> {
  onPress?: () => void;
}

/** What lies behind a layer and closes it, but not by the second tap on the button that has opened it. */
export function Backdrop({ onPress, ...props }: BackdropProps) {
  const [shownAt] = useState(Date.now);
  return <Pressable {...props} onPress={() => Date.now() - shownAt >= DOUBLE_TAP_MS && onPress?.()} />;
}
