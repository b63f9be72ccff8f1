import { offerSettings } from '@/core/offerSettings';
import { PermissionUtil, permissions } from '@/core/PermissionUtil';

/** Runs `action` once the permission is granted; if it is blocked, offers to open the settings. */
export const withPhotoAccess = (need: 'useCamera' | 'savePhotos', action: () => void) =>
  PermissionUtil.checkMultiplePermission(permissions[need], '请您开启相机和相册权限', action, () =>
    offerSettings('相机和相册'),
  );
