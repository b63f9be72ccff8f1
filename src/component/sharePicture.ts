import { captureView } from '@/platform/captureView';
import { type ChatScene, chatShare } from '@/platform/chatShare';
import { shieldTaps } from './zvComponent/overlays/Overlay';
import { Toast } from './zvComponent/overlays/Toast';

interface PictureSharing {
  /** The view that becomes the picture. */
  view: Parameters<typeof captureView>[0];
  format: 'jpg' | 'png';
  scene: ChatScene;
  /** Runs once the picture is made, before it is shared. */
  onCaptured?: () => void;
  onFailed?: () => void;
}

/**
 * Shares a view as a picture to the chat app. Tells the user if the app is missing, or if the browser can only
 * download the picture.
 */
export async function sharePicture({ view, format, scene, onCaptured, onFailed }: PictureSharing) {
  // A fast phone shares the picture before a double tap ends, and would share it again.
  shieldTaps();
  if (!(await chatShare.isInstalled('image'))) return Toast.show(chatShare.missingText);
  const imageUrl = await captureView(view, format).catch(() => undefined);
  if (!imageUrl) return onFailed?.();
  onCaptured?.();
  // While a slow phone makes the picture, a double tap's second tap waits, and would share it again.
  shieldTaps();
  chatShare.shareImage({ imageUrl, scene }).then(
    (isShared) => {
      if (!isShared) Toast.show(chatShare.missingText);
    },
    () => undefined,
  );
}
