import { Dialog } from '@/component/zvComponent/Dialog';
import { ImagePickerSheet } from '@/component/zvComponent/ImagePickerSheet';
import { PermissionUtil, permissions } from '@/core/PermissionUtil';

/** Runs `action` once the phone allows it; where only its settings can, offers to open them. */
export const withPhotoAccess = (need: 'useCamera' | 'savePhotos', action: () => void) =>
  PermissionUtil.checkMultiplePermission(permissions[need], '请您开启相机和相册权限', action, () =>
    Dialog.show({
      type: 'confirm',
      title: '提示',
      content: '请前往设置中打开相机和相册权限',
      onConfirm: ImagePickerSheet.jumpToSetting,
    }),
  );
