import { get, postTo } from '@/core/api';
import type { Paging } from '@/core/lists/pagedList';
import type { PageResult } from '@/core/types';

/** The newest message of a category, and how many messages of the category are unread. */
export interface MessageCategory {
  type: string;
  typeId: string;
  count: number;
  createTime?: string | null;
  content?: string | null;
}

export interface MessageItem {
  /** The id of the user's copy of the message; sent to mark it as read. */
  id: string;
  messageId: string;
  messageUserId: string;
  title?: string | null;
  content?: string | null;
  createTime?: string | null;
  isRead: boolean;
}

/** The order that a message links to. */
export interface MessageLink {
  /** 1 report, 2 viewing, 3 subscription, 4 draft contract, 5 sale. */
  type: number;
  reportId: string;
  takeLookId: string;
  /** The revisit, if the message is about one. */
  takeLookAgainId?: string | null;
  subscribeId: string;
  signId: string;
  sellId: string;
}

export interface MessagePath {
  para?: MessageLink | null;
  /** A message without an order opens this list. */
  list?: 'projectAwards' | null;
}

export interface MessageDetailRecord {
  title?: string | null;
  createTime?: string | null;
  content?: string | null;
  /** The kind of message. 146 and 147 wish a happy birthday. */
  messageNumber?: number | string | null;
  userPhotoUrl?: string | null;
  canJump?: boolean;
  path?: MessagePath | null;
  params?: { reportNum?: string | number | null } | null;
}

export const MessageApi = {
  getMessageAllUnreadCount: (silent = false) =>
    get<{ number: number } | null>('/message/getUnreadCountAll', undefined, { silent }),
  getMessageCategoryAndUnreadCount: () =>
    get<MessageCategory[]>('/message/getUnreadTypeList', null, { isList: true }),
  /** With `queryString`, returns only messages that contain it. */
  userAllMessageList: postTo<Paging & { typeId: string; queryString?: string }, PageResult<MessageItem>>(
    '/message/getMessageList',
  ),
  setAllMessageRead: () => get<unknown>('/message/getReadAll'),
  setTypeMessageRead: postTo<{ typeId: string }>('/message/getReadType'),
  setOneMessageRead: postTo<{ messageUserIdList: string[] }>('/message/getRead'),
  getMessageDetail: postTo<{ id: string }, MessageDetailRecord | null>('/message/getMessageDetail'),
};
