import type { CameraMissingProps } from './CameraMissing';
import { NoCameraView } from './NoCameraView';

/** Shown if the browser can't use a camera. */
export const CameraMissing = ({ onPickPhoto }: CameraMissingProps) => (
  <NoCameraView text="没有可用的相机" action="选择图片" onPress={onPickPhoto} />
);
