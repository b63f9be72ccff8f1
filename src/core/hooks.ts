import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { onHardwareBack } from '@/platform/hardwareBack';
import { type AppEvents, listen } from './events';
import type { RouteName, RouteParams } from './routes';

/** Runs the newest `handler` for every event of that name while the component is mounted. */
export function useAppEvent<Name extends keyof AppEvents>(
  name: Name,
  handler: (payload: AppEvents[Name]) => void,
) {
  const onEvent = useEffectEvent(handler);
  useEffect(() => listen(name, (payload) => onEvent(payload)), [name]);
}

/** Handles the hardware back button while `active`. Return true to stop further handling. */
export function useHardwareBack(handler: () => boolean, active = true) {
  const onPress = useEffectEvent(handler);
  useEffect(() => (active ? onHardwareBack(() => onPress()) : undefined), [active]);
}

/** Like `useHardwareBack`, but only while the screen has the focus. */
export function useScreenBack(handler: () => boolean) {
  const navigation = useNavigation();
  useHardwareBack(() => navigation.isFocused() && handler());
}

export const useParams = <Name extends RouteName>(_route: Name) => useRoute().params as RouteParams[Name];
