import { useRef, useState } from 'react';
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

/**
 * Returns a list's messages, marked as read if they were opened since the list was, even from another one. A
 * response requested earlier may still contain them as unread.
 */
export function useReadMarks(messages: MessageItem[]) {
  const [readIds, setReadIds] = useState<string[]>([]);
  useAppEvent('messageRead', ({ id }) => setReadIds((ids) => [...ids, id]));
  return messages.map((message) => (readIds.includes(message.id) ? { ...message, isRead: true } : message));
}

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
