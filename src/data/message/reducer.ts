/*
 * Holds the number of unread messages, 0 until MESSAG_LIST_UNREAD_COUNT sets it.
 */
import { sliceReducer } from '@/store/sliceReducer';

export const messageCategoryReducer = sliceReducer(
  { unreadCount: 0 },
  { MESSAG_LIST_UNREAD_COUNT: ['unreadCount'] },
);
