/*
 * Starts `unreadCount` at 0 and replaces it on MESSAG_LIST_UNREAD_COUNT.
 */
import { createSlice } from '@/store/createSlice';

export const messageCategoryReducer = createSlice(
  { unreadCount: 0 },
  { MESSAG_LIST_UNREAD_COUNT: ['unreadCount'] },
);
