import { randomUUID } from 'node:crypto';
import type { Account } from '../accounts.ts';
import { dateTime } from '../time.ts';

/** The kinds of messages, by the ids under which they are asked for. */
export const messageTypes = {
  system: { typeId: '1', type: '系统消息' },
  house: { typeId: '2', type: '房源' },
  customer: { typeId: '3', type: '客源' },
  dictionary: { typeId: '4', type: '楼盘字典' },
  signing: { typeId: '5', type: '签约' },
};

/** The order to which a message leads: 1 report, 2 visit or revisit, 3 subscription, 4 draft signing, 5 sale. */
export interface MessageLink {
  type: 1 | 2 | 3 | 4 | 5;
  reportId: string;
  takeLookId?: string;
  takeLookAgainId?: string;
  subscribeId?: string;
  signId?: string;
  sellId?: string;
}

export interface News {
  about: keyof typeof messageTypes;
  title: string;
  content: string;
  link?: MessageLink;
  /** The list to which a message leads that is about no order. */
  list?: 'projectAwards';
  reportNumber?: string;
  isBirthday?: boolean;
  /** Names what waits for the reader, so that the message can be taken back with it. */
  task?: string;
}

/** What somebody has been told. */
export interface Message extends News {
  id: string;
  messageId: string;
  account: Account;
  createdAt: string;
  isRead: boolean;
}

interface Mailbox {
  /** Newest first. */
  messages: Message[];
}

/** Nobody is asked any more for what no longer waits for him. */
export function deleteTaskMessages(mailbox: Mailbox, task: string) {
  mailbox.messages = mailbox.messages.filter((message) => message.task !== task);
}

export function notify({ messages }: Mailbox, to: Account[], news: News, createdAt = dateTime(Date.now())) {
  const messageId = randomUUID();
  messages.unshift(
    ...to.map((account) => ({ ...news, id: randomUUID(), messageId, account, createdAt, isRead: false })),
  );
}
