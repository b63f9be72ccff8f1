import type { ComponentRef } from 'react';
import type { View } from 'react-native';

/** A `ref` for what is there but can't be seen: keyboard and screen readers pass it by. */
export const outOfReach = (isOut: boolean) => (view: ComponentRef<typeof View> | null) => {
  if (view) (view as unknown as HTMLElement).inert = isOut;
};
