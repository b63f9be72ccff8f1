import { abortOnLogout } from './abortOnLogout';
import { notices } from './notices';
import { SessionEndedError } from './requestErrors';

/** Saves a picture to the phone's album, and shows the outcome. */
export async function savePhoto(save: (signal: AbortSignal) => Promise<unknown>) {
  try {
    await abortOnLogout(save);
    notices.toast.success('保存成功');
  } catch (failure) {
    if (!(failure instanceof SessionEndedError)) notices.toast.fail('保存失败');
  }
}
