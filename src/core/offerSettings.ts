import { Dialog } from '@/component/zvComponent/layers/Dialog';
import { permissionService } from '@/platform/permissions';

export function jumpToSetting() {
  Dialog.hide();
  permissionService.openSettings();
}

/** Names the permission that only the phone's settings can still give, and opens them. */
export const offerSettings = (permission: string, rightText?: string) =>
  Dialog.show({
    type: 'confirm',
    title: '提示',
    content: `请前往设置中打开${permission}权限`,
    rightText,
    onConfirm: jumpToSetting,
  });
