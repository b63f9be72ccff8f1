import { notices } from './notices';
import { currentRouteKey } from './openPages';

interface Upload {
  page: string | undefined;
  /** Whether submitting the page would send the file. */
  isSent: () => boolean;
}

const running = new Set<Upload>();

/** Tracks an upload until the returned function is called. */
export function trackUpload(upload: Upload) {
  running.add(upload);
  return () => running.delete(upload);
}

/**
 * Returns true, and tells the user to wait, if the page in front would submit a file that is still uploading.
 */
export function warnOfPendingUpload() {
  const front = currentRouteKey();
  if (![...running].some(({ page, isSent }) => page === front && isSent())) return false;
  notices.toast.show('文件上传中，请稍候再提交');
  return true;
}
