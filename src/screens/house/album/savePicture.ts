import type { ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';
import { Toast } from '@/component/zvComponent/layers/Toast';
import { offerSettings } from '@/core/offerSettings';
import { PermissionUtil, permissions } from '@/core/PermissionUtil';
import { saveToAlbum } from '@/platform/album';
import { captureView } from '@/platform/captureView';

/** Puts a picture, or what a view shows, into the photo album, once the phone allows it. */
export const savePicture = (picture: string | RefObject<ComponentRef<typeof View> | null>) =>
  PermissionUtil.checkMultiplePermission(
    permissions.savePhotos,
    '请开启相册存储权限',
    async () => {
      try {
        await saveToAlbum(typeof picture === 'string' ? picture : await captureView(picture, 'png'));
        Toast.success('保存成功');
      } catch {
        Toast.fail('保存失败');
      }
    },
    () => offerSettings('相册存储', '确认'),
  );
