import { type ChatScene, chatShare } from '@/platform/chatShare';
import { Toast } from './zvComponent/overlays/Toast';

/** Sends a picture to the chat app, which shows the outcome. Where a browser can only download it, the user is told. */
export const sharePicture = (imageUrl: string, scene: ChatScene) =>
  chatShare.shareImage({ imageUrl, scene }).then(
    (isShared) => {
      if (!isShared) Toast.show(chatShare.missingText);
    },
    () => undefined,
  );
