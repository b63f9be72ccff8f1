import { createSlice } from '@/store/createSlice';

export const messageCategoryReducer = createSlice(
  { tabViewIndex: 1, unreadCount: 0 },
  {
    MESSAG_LIST_SWITCH_TAB: ({ tabViewIndex }) => ({ tabViewIndex }),
    MESSAG_LIST_UNREAD_COUNT: ({ unreadCount }) => ({ unreadCount }),
  },
);
