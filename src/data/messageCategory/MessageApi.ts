import { get, postTo } from '@/core/api';
import type { Paging } from '@/core/lists/pagedList';
import type { PageResult } from '@/core/types';

/** The newest message of a kind, and how many of the kind are unread. */
export interface MessageCategory {
  type: string;
  typeId: string;
  count: number;
  createTime?: string | null;
  content?: string | null;
}

export interface MessageItem {
  /** The user's own copy: it is what gets read. */
  id: string;
  messageId: string;
  messageUserId: string;
  title?: string | null;
  content?: string | null;
  createTime?: string | null;
  isRead: boolean;
}

/** The order to which a message leads. */
export interface MessageLink {
  /** 1 report, 2 visit, 3 subscription, 4 draft signing, 5 sale. */
  type: number;
  reportId: string;
  takeLookId: string;
  /** The revisit, if the message is about one of the visit's revisits. */
  takeLookAgainId?: string | null;
  subscribeId: string;
  signId: string;
  sellId: string;
}

export interface MessagePath {
  para?: MessageLink | null;
  /** Where a message leads that is about no order. */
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
  /** With a `queryString` only what contains it. */
  userAllMessageList: postTo<Paging & { typeId: string; queryString?: string }, PageResult<MessageItem>>(
    '/message/getMessageList',
  ),
  setAllMessageRead: () => get<unknown>('/message/getReadAll'),
  setTypeMessageRead: postTo<{ typeId: string }>('/message/getReadType'),
  setOneMessageRead: postTo<{ messageUserIdList: string[] }>('/message/getRead'),
  getMessageDetail: postTo<{ id: string }, MessageDetailRecord | null>('/message/getMessageDetail'),
};
