import { Toast } from '@/component/zvComponent/layers/Toast';
import { duringSession } from './duringSession';
import { SessionOver } from './failures';

/** Puts a picture into the phone's album, and tells the user how it went. */
export async function savePhoto(save: (signal: AbortSignal) => Promise<unknown>) {
  try {
    await duringSession(save);
    Toast.success('保存成功');
  } catch (failure) {
    if (!(failure instanceof SessionOver)) Toast.fail('保存失败');
  }
}
