import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';
import type { MapPoint } from '@/component/map/types';
import { Dialog } from '@/component/zvComponent/overlays/Dialog';
import { AppApi } from '@/core/AppApi';
import { currentCityCode } from '@/core/AppStorage';
import { jumpToSetting } from '@/core/offerSettings';
import { PermissionUtil, permissions } from '@/core/PermissionUtil';
import { currentPosition } from '@/platform/location';

type Coordinate = number | string | null | undefined;

/** Undefined if a coordinate is missing, 0 or not a number. */
export function pointOf(longitude: Coordinate, latitude: Coordinate): MapPoint | undefined {
  const point = { longitude: Number(longitude), latitude: Number(latitude) };
  return point.longitude && point.latitude ? point : undefined;
}

/** The wait before locating, as long as the page's opening animation on Android. */
const START_MS = 200;

/**
 * The device's position; if unavailable, the `known` point or else the city's centre. Undefined until one is
 * found.
 */
export function useOwnPosition(known: MapPoint | undefined) {
  const [position, setPosition] = useState<MapPoint>();

  const takeOther = async () => {
    if (known) return setPosition(known);
    const cities = await AppApi.getAppCity({ code: currentCityCode() }).catch(() => null);
    setPosition(pointOf(cities?.[0]?.gcjLongitude, cities?.[0]?.gcjLatitude));
  };
  const isAsking = useRef(false);
  const locate = useEffectEvent(async () => {
    if (position || isAsking.current) return;
    isAsking.current = true;
    await PermissionUtil.checkMultiplePermission(
      permissions.locationInUse,
      '请开启定位权限',
      () => currentPosition().then(setPosition, takeOther),
      () =>
        Dialog.show({
          type: 'confirm',
          title: '提示',
          content: '请前往设置中打开定位权限',
          onCancel: takeOther,
          onConfirm: jumpToSetting,
        }),
    );
    isAsking.current = false;
  });

  useEffect(() => {
    let timer = setTimeout(locate, START_MS);
    let hasBeenAway = false;
    const subscription = AppState.addEventListener('change', (state) => {
      // The permission dialog itself may put the app in the background.
      if (state === 'background') hasBeenAway = !isAsking.current;
      if (state !== 'active' || !hasBeenAway) return;
      hasBeenAway = false;
      clearTimeout(timer);
      timer = setTimeout(locate, START_MS);
    });
    return () => {
      clearTimeout(timer);
      subscription.remove();
    };
  }, []);
  return position;
}
