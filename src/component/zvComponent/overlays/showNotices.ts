import { notices } from '@/core/notices';
import { Dialog } from './Dialog';
import { Toast } from './Toast';

/** Lets `src/core` show toasts and dialogs. */
export function showNotices() {
  notices.toast = Toast;
  notices.dialog = Dialog;
}
