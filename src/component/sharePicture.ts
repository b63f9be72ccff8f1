import { type ChatScene, chatShare } from '@/platform/chatShare';
import { shieldTaps } from './zvComponent/overlays/Overlay';
import { Toast } from './zvComponent/overlays/Toast';

/** Shares a picture to the chat app. Tells the user if the browser can only download it. */
export function sharePicture(imageUrl: string, scene: ChatScene) {
  // While a slow phone makes the picture, a double tap's second tap waits, and would share it again.
  shieldTaps();
  chatShare.shareImage({ imageUrl, scene }).then(
    (isShared) => {
      if (!isShared) Toast.show(chatShare.missingText);
    },
    () => undefined,
  );
}
