import type { Ref } from 'react';
import { ScrollView, type ScrollViewInstance, type ScrollViewProps } from 'react-native';
import { useScrollGuard } from './useScrollGuard';

interface ScrollPageProps extends ScrollViewProps {
  ref?: Ref<ScrollViewInstance>;
}

/** A scrolling page. As in a list, a tap that stops the scrolling opens no page. */
export function ScrollPage({ onScroll, ...page }: ScrollPageProps) {
  const { onScrolled } = useScrollGuard();
  return (
    <ScrollView
      scrollEventThrottle={100}
      {...page}
      onScroll={(event) => {
        onScrolled(event.nativeEvent.contentOffset.y);
        onScroll?.(event);
      }}
    />
  );
}
