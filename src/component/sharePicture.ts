import { type ChatScene, chatShare } from '@/platform/chatShare';
import { Toast } from './zvComponent/overlays/Toast';

/**
 * Shares a picture with the chat app, which shows the outcome. Shows a message if a browser can only download
 * it.
 */
export const sharePicture = (imageUrl: string, scene: ChatScene) =>
  chatShare.shareImage({ imageUrl, scene }).then(
    (isShared) => {
      if (!isShared) Toast.show(chatShare.missingText);
    },
    () => undefined,
  );
