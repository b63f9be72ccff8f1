export type MessageCategoryTypes = 'MESSAG_LIST_UNREAD_COUNT';
