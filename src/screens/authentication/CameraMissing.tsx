import { permissionService } from '@/platform/permissions';
import { NoCameraView } from './NoCameraView';

export interface CameraMissingProps {
  /** Takes the camera's place where the user can't make it available. */
  onPickPhoto: () => void;
}

/** Without the user's permission there is no camera. */
export const CameraMissing = (_props: CameraMissingProps) => (
  <NoCameraView text="未打开相机权限" action="去设置打开" onPress={permissionService.openSettings} />
);
