import type { ComponentRef } from 'react';
import type { View } from 'react-native';

/** A `ref` that hides a view outside the visible area from keyboard and screen readers. */
export const outOfReach = (isOut: boolean) => (view: ComponentRef<typeof View> | null) => {
  if (view) (view as unknown as HTMLElement).inert = isOut;
};
