import { type ReactNode, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, type ViewStyle } from 'react-native';
import { useMouseDrag } from '@/component/useMouseDrag';

/** A row that scrolls sideways. */
export function Row({ style, children }: { style: ViewStyle; children: ReactNode }) {
  const scroller = useRef<ScrollViewInstance>(null);
  useMouseDrag(scroller);
  return (
    <ScrollView
      ref={scroller}
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={style}
    >
      {children}
    </ScrollView>
  );
}
