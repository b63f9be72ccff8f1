import { useRef } from 'react';
import { emit } from '@/core/events';
import { useAppEvent } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { notices } from '@/core/notices';
import { NETWORK_ERROR_TEXT, NoResponseError } from '@/core/requestErrors';
import { MessageApi, type MessageItem } from './MessageApi';

const REST_MS = 5000;

/**
 * Returns a tap handler that marks many messages as read in the background. It ignores further taps while its
 * request runs, and for 5 seconds after a success.
 */
export function useReadAll(request: () => Promise<unknown>, onRead?: () => void, onUnconfirmed?: () => void) {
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
      // The backend refused the request, and the user has already seen why.
      if (!(failure instanceof NoResponseError)) return;
      notices.toast.show(NETWORK_ERROR_TEXT);
      if (!failure.mayHaveArrived) return;
      // The messages may have been marked as read, although the response was lost.
      onUnconfirmed?.();
      emit('ChangeUnreadNum');
    } finally {
      isRunning.current = false;
    }
  };
}

type ChangeRows = (edit: (rows: MessageItem[]) => MessageItem[]) => void;

/** Shows the messages of a list as read once they have been opened, even from another list. */
export const useReadMarks = (changeRows: ChangeRows) =>
  useAppEvent('messageRead', ({ id }) =>
    changeRows((rows) => rows.map((row) => (row.id === id ? { ...row, isRead: true } : row))),
  );

/** Opens a message from a list and marks it as read. */
export async function openMessage({ id, messageId }: MessageItem, title: string) {
  if (!NavigationService.goPage({ title, id: messageId }, 'MessageDetail')) return;
  try {
    if ((await MessageApi.setOneMessageRead({ messageUserIdList: [id] })) === undefined) return;
    emit('messageRead', { id });
    emit('ChangeUnreadNum');
  } catch {
    // Needs no error text: the list still shows the message as unread.
  }
}
