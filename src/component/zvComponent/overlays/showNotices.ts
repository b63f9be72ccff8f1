import { notices } from '@/core/notices';
import { Dialog } from './Dialog';
import { Toast } from './Toast';

/** Shows what the app's core tells its user, and what it asks. */
export function showNotices() {
  notices.toast = Toast;
  notices.dialog = Dialog;
}
