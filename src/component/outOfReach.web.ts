import type { ComponentRef } from 'react';
import type { View } from 'react-native';

/** Returns a `ref` that hides a view from keyboard and screen readers while it is scrolled out of view. */
export const outOfReach = (isOut: boolean) => (view: ComponentRef<typeof View> | null) => {
  if (view) (view as unknown as HTMLElement).inert = isOut;
};
