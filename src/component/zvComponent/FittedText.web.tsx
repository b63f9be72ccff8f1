import { useLayoutEffect, useRef } from 'react';
import { Text, type TextProps } from 'react-native';

/** In pixels. A longer text is cut: nobody could read it any more. */
const SMALLEST = 9;

/** In parts of pixels, by which a browser decides whether it cuts a text. */
function widthsOf(element: HTMLElement) {
  const { paddingLeft, paddingRight } = getComputedStyle(element);
  const padding = Number.parseFloat(paddingLeft) + Number.parseFloat(paddingRight);
  const text = document.createRange();
  text.selectNodeContents(element);
  return {
    room: element.getBoundingClientRect().width - padding,
    needed: text.getBoundingClientRect().width,
  };
}

/** A browser shrinks no text by itself. */
export function FittedText(props: TextProps) {
  const line = useRef<HTMLElement>(null);
  const fit = () => {
    const { current: element } = line;
    if (!element) return;
    element.style.fontSize = '';
    let size = Number.parseFloat(getComputedStyle(element).fontSize);
    let { room, needed } = widthsOf(element);
    // Under another page it has no width, and is measured again when it comes back.
    while (room > 0 && needed > room && size > SMALLEST) {
      // Digits may shrink less than their size.
      size = Math.max(SMALLEST, Math.min(size - 0.25, (size * room) / needed));
      element.style.fontSize = `${size}px`;
      ({ room, needed } = widthsOf(element));
    }
  };
  useLayoutEffect(fit);
  return <Text {...props} ref={line as never} numberOfLines={1} onLayout={fit} />;
}
