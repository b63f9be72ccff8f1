import { type ChatScene, chatShare } from '@/platform/chatShare';
import { Toast } from './zvComponent/overlays/Toast';

/** Shares a picture to the chat app. Tells the user if the browser can only download it. */
export const sharePicture = (imageUrl: string, scene: ChatScene) =>
  chatShare.shareImage({ imageUrl, scene }).then(
    (isShared) => {
      if (!isShared) Toast.show(chatShare.missingText);
    },
    () => undefined,
  );
