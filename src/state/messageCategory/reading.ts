import { useRef } from 'react';
import { emit } from '@/core/events';
import { NETWORK_ERROR_TEXT, NoAnswer } from '@/core/failures';
import { useAppEvent } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { notices } from '@/core/notices';
import { MessageApi, type MessageItem } from './MessageApi';

const REST_MS = 5000;

/**
 * Marks many messages as read, while the user goes on with whatever he likes. Further taps don't count meanwhile, and
 * for a while after a success.
 */
export function useReadAll(request: () => Promise<unknown>, onRead?: () => void, onUnsure?: () => void) {
  const isRunning = useRef(false);
  const readAt = useRef(Number.NEGATIVE_INFINITY);
  return async () => {
    if (isRunning.current || Math.abs(Date.now() - readAt.current) < REST_MS) return;
    isRunning.current = true;
    try {
      if ((await request()) === undefined) return;
      readAt.current = Date.now();
      onRead?.();
      emit('ChangeUnreadNum');
    } catch (failure) {
      // Of a refusal the request has told the user.
      if (!(failure instanceof NoAnswer)) return;
      notices.toast.show(NETWORK_ERROR_TEXT);
      // They may have been read all the same.
      if (!failure.mayHaveArrived) return;
      onUnsure?.();
      emit('ChangeUnreadNum');
    } finally {
      isRunning.current = false;
    }
  };
}

type ChangeRows = (edit: (rows: MessageItem[]) => MessageItem[]) => void;

/** A list shows as read what was opened from it, or from the search above it. */
export const useReadMarks = (changeRows: ChangeRows) =>
  useAppEvent('messageRead', ({ id }) =>
    changeRows((rows) => rows.map((row) => (row.id === id ? { ...row, isRead: true } : row))),
  );

/** Opens a message from a list. From then on it counts as read. */
export async function openMessage({ id, messageId }: MessageItem, title: string) {
  if (!NavigationService.goPage({ title, id: messageId }, 'MessageDetail')) return;
  try {
    if ((await MessageApi.setOneMessageRead({ messageUserIdList: [id] })) === undefined) return;
    emit('messageRead', { id });
    emit('ChangeUnreadNum');
  } catch {
    // It stays unread, and shows so.
  }
}
