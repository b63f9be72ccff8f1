import type { UserPosition } from '@/component/map/types';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { offerSettings } from '@/core/offerSettings';
import { PermissionUtil, permissions } from '@/core/PermissionUtil';
import { currentPosition } from '@/platform/location';

/** Passes on the device's position, if available. Failures show only if the user asked to be located. */
export function locate(isAskedFor: boolean, onPosition: (position: UserPosition) => void) {
  const askedAt = Date.now();
  PermissionUtil.checkMultiplePermission(
    permissions.locationInUse,
    isAskedFor ? '请开启定位权限' : '',
    () =>
      currentPosition().then(
        (position) => onPosition({ ...position, askedAt }),
        () => {
          if (isAskedFor) Toast.show('定位失败，请稍后重试');
        },
      ),
    () => isAskedFor && offerSettings('定位'),
  );
}
