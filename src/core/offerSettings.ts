import { permissionService } from '@/platform/permissions';
import { notices } from './notices';

export function jumpToSetting() {
  notices.dialog.hide();
  permissionService.openSettings();
}

/** Offers to open the phone's settings, where a blocked permission can still be granted. */
export const offerSettings = (permission: string, rightText?: string) =>
  notices.dialog.show({
    type: 'confirm',
    title: '提示',
    content: `请前往设置中打开${permission}权限`,
    rightText,
    onConfirm: jumpToSetting,
  });
