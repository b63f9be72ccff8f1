import { notices } from '@/core/notices';
import { Dialog } from './Dialog';
import { Toast } from './Toast';

/** Shows the toasts and dialogs of the app's core. */
export function showNotices() {
  notices.toast = Toast;
  notices.dialog = Dialog;
}
