import type { Transfer } from '@/platform/files';
import { abortOnLogout } from './abortOnLogout';
import { expireSession, SESSION_INVALID } from './httpRequest';
import { fileClient, ImageSaveHelper } from './ImageSaveHelper';
import { notices } from './notices';
import { SessionEndedError } from './requestErrors';
import { sessionKey } from './session';

/** Time to read the toast before the document covers it. */
const PREVIEW_DELAY_MS = 350;

/** Downloads a document, opens it for the user to save or send, and shows the outcome. */
export async function saveDocument(request: Omit<Transfer, 'signal'>) {
  const session = sessionKey();
  try {
    const path = await abortOnLogout((signal) => fileClient.download({ ...request, signal }));
    notices.toast.success('导出成功');
    setTimeout(
      () =>
        fileClient
          .preview(path, ImageSaveHelper.getFileMime(request.name))
          .catch(() => notices.toast.fail('导出失败')),
      PREVIEW_DELAY_MS,
    );
  } catch (error) {
    if (error instanceof SessionEndedError) return;
    const { code, errorMsg } = error as { code?: number; errorMsg?: string };
    if (code === SESSION_INVALID) expireSession(session, errorMsg || '导出失败');
    else if (errorMsg) notices.toast.show(errorMsg);
    else notices.toast.fail('导出失败');
  }
}
