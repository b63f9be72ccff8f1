import type { ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';
import { offerSettings } from '@/core/offerSettings';
import { PermissionUtil, permissions } from '@/core/PermissionUtil';
import { savePhoto } from '@/core/savePhoto';
import { saveToAlbum } from '@/platform/album';
import { captureView } from '@/platform/captureView';

type ViewRef = RefObject<ComponentRef<typeof View> | null>;

const saveShown = async (view: ViewRef) => saveToAlbum(await captureView(view, 'png'));

/**
 * Saves a picture to the photo album, after asking for permission. Without an address, or if saving the file
 * fails, a screenshot of `view` is saved.
 */
export const savePicture = (view: ViewRef, address?: string) =>
  PermissionUtil.checkMultiplePermission(
    permissions.savePhotos,
    '请开启相册存储权限',
    () =>
      savePhoto(async (signal) => {
        if (!address) return saveShown(view);
        try {
          return await saveToAlbum(address, signal);
        } catch (failure) {
          if (signal.aborted) throw failure;
          return saveShown(view);
        }
      }),
    () => offerSettings('相册存储', '确认'),
  );
