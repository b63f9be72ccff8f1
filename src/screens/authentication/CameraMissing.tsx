import { permissionService } from '@/platform/permissions';
import { NoCameraView } from './NoCameraView';

export interface CameraMissingProps {
  /** Browsers only: phones offer to open the settings instead. */
  onPickPhoto: () => void;
}

/** Shown when the user hasn't allowed the camera. */
export const CameraMissing = (_props: CameraMissingProps) => (
  <NoCameraView text="未打开相机权限" action="去设置打开" onPress={permissionService.openSettings} />
);
