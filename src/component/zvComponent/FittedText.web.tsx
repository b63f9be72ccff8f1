import { useLayoutEffect, useRef } from 'react';
import { Text, type TextProps } from 'react-native';

/** A browser shrinks no text by itself. */
export function FittedText(props: TextProps) {
  const line = useRef<HTMLElement>(null);
  const fit = () => {
    const { current: element } = line;
    if (!element) return;
    element.style.fontSize = '';
    const { clientWidth, scrollWidth } = element;
    // Under another page it has no width, and is measured again when it comes back.
    if (clientWidth === 0 || scrollWidth <= clientWidth) return;
    const size = Number.parseFloat(getComputedStyle(element).fontSize);
    element.style.fontSize = `${(size * (clientWidth - 1)) / scrollWidth}px`;
  };
  useLayoutEffect(fit);
  return <Text {...props} ref={line as never} numberOfLines={1} onLayout={fit} />;
}
