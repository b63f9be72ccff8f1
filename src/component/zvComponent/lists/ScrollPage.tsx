import type { Ref } from 'react';
import { ScrollView, type ScrollViewInstance, type ScrollViewProps } from 'react-native';
import { NavigationService } from '@/core/NavigationService';

interface ScrollPageProps extends ScrollViewProps {
  ref?: Ref<ScrollViewInstance>;
}

/** A long page that scrolls. As in a list, the tap that stops it opens nothing. */
export const ScrollPage = ({ onScroll, ...page }: ScrollPageProps) => (
  <ScrollView
    scrollEventThrottle={100}
    {...page}
    onScroll={(event) => {
      NavigationService.changeDisablePushAction();
      onScroll?.(event);
    }}
  />
);
