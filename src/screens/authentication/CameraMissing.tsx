import { permissionService } from '@/platform/permissions';
import { NoCameraView } from './NoCameraView';

export interface CameraMissingProps {
  /** Replaces the camera where the user can't enable it. */
  onPickPhoto: () => void;
}

/** Shown when the user hasn't allowed the camera. */
export const CameraMissing = (_props: CameraMissingProps) => (
  <NoCameraView text="未打开相机权限" action="去设置打开" onPress={permissionService.openSettings} />
);
