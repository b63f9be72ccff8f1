import { useRef } from 'react';
import { emit } from '@/core/events';
import { useAppEvent } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { MessageApi, type MessageItem } from './MessageApi';

const REST_MS = 5000;

/** Marks many messages as read. For a while after a success further taps don't count. */
export function useReadAll(request: () => Promise<unknown>, onRead?: () => void) {
  const readAt = useRef(Number.NEGATIVE_INFINITY);
  return () => {
    if (Math.abs(Date.now() - readAt.current) < REST_MS) return;
    runAction({
      request,
      changesNothing: true,
      onSuccess: () => {
        readAt.current = Date.now();
        onRead?.();
        emit('ChangeUnreadNum');
      },
    });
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
