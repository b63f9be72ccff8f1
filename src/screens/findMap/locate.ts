import type { MapPoint } from '@/component/map/types';
import { Dialog } from '@/component/zvComponent/Dialog';
import { PermissionUtil, permissions } from '@/core/PermissionUtil';
import { currentPosition } from '@/platform/location';
import { permissionService } from '@/platform/permissions';

const askForSettings = () =>
  Dialog.show({
    type: 'confirm',
    title: '提示',
    content: '请前往设置中打开定位权限',
    onConfirm() {
      Dialog.hide();
      permissionService.openSettings();
    },
  });

/** Hands over the device's position if it can be had. Only a user who has asked for it hears why not. */
export const locate = (isAskedFor: boolean, onPosition: (position: MapPoint) => void) =>
  PermissionUtil.checkMultiplePermission(
    permissions.locationInUse,
    isAskedFor ? '请开启定位权限' : '',
    () => currentPosition().then(onPosition, () => undefined),
    () => isAskedFor && askForSettings(),
  );
