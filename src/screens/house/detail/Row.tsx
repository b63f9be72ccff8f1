/*
 * Wraps a horizontal `ScrollView` that can also be dragged with the mouse, both working through
 * the same ref.
 */
import { type ReactNode, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, type ViewStyle } from 'react-native';
import { useMouseDrag } from '@/component/useMouseDrag';

interface RowProps {
  style: ViewStyle;
  /** The initial scroll position, in points from the left end. */
  start?: number;
  children: ReactNode;
}

/** A horizontally scrolling row. */
export function Row({ style, start, children }: RowProps) {
  const scroller = useRef<ScrollViewInstance>(null);
  useMouseDrag(scroller);
  return (
    <ScrollView
      ref={scroller}
      horizontal
      showsHorizontalScrollIndicator={false}
      onContentSizeChange={() => {
        // Scrolling waits for the content's size, since there's nothing to scroll before. It's
        // repeated whenever that size changes, which returns the row to `start`.
        if (start !== undefined) scroller.current?.scrollTo({ x: start, animated: false });
      }}
      contentContainerStyle={style}
    >
      {children}
    </ScrollView>
  );
}
