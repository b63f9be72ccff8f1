import { useLayoutEffect, useRef } from 'react';
import { Text, type TextProps } from 'react-native';

/** Smallest legible font size in pixels. Text too long for it is cut. */
const SMALLEST = 9;

/** The text's width and the room for it, unrounded: browsers cut a text that is a fraction too wide. */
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

/** One line of text that shrinks to fit. Browsers have no `adjustsFontSizeToFit`. */
export function FittedText(props: TextProps) {
  const line = useRef<HTMLElement>(null);
  const fit = () => {
    const { current: element } = line;
    if (!element) return;
    element.style.fontSize = '';
    let size = Number.parseFloat(getComputedStyle(element).fontSize);
    let { room, needed } = widthsOf(element);
    // A page under another one has no width. When it's shown again, `onLayout` fits the text.
    while (room > 0 && needed > room && size > SMALLEST) {
      // The calculated size may still be too large, so each step takes off at least 0.25.
      size = Math.max(SMALLEST, Math.min(size - 0.25, (size * room) / needed));
      element.style.fontSize = `${size}px`;
      ({ room, needed } = widthsOf(element));
    }
  };
  useLayoutEffect(fit);
  return <Text {...props} ref={line as never} numberOfLines={1} onLayout={fit} />;
}
