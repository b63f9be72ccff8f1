import { useEffect, useRef } from 'react';
import { Text, type TextInstance, type TextProps } from 'react-native';
import { readFrom } from '@/platform/screenReader';

/** The text that screen readers read first when a layer opens: its title, or else its message. */
export function InitialFocusText(props: TextProps) {
  const text = useRef<TextInstance>(null);
  useEffect(() => {
    if (text.current) readFrom(text.current);
  }, []);
  return <Text {...props} ref={text} />;
}
