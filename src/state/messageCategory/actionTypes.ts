export type MessageCategoryTypes = 'MESSAG_LIST_SWITCH_TAB' | 'MESSAG_LIST_UNREAD_COUNT';
