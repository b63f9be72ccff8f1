import { randomUUID } from 'node:crypto';
import type { Account } from '../accounts.ts';
import { dateTime } from '../time.ts';

/** Message types with the ids that requests use. */
export const messageTypes = {
  system: { typeId: '1', type: '系统消息' },
  house: { typeId: '2', type: '房源' },
  customer: { typeId: '3', type: '客源' },
  dictionary: { typeId: '4', type: '楼盘字典' },
  signing: { typeId: '5', type: '签约' },
};

/** The order that a message opens. */
export interface MessageLink {
  /** 1 report, 2 viewing or revisit, 3 subscription, 4 draft contract, 5 sale. */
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
  /** The list that a message without an order opens. */
  list?: 'projectAwards';
  reportNumber?: string;
  isBirthday?: boolean;
  /** Identifies what the message asks for, such as an audit. Once that is done, the message is deleted. */
  task?: string;
}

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

/** Deletes every user's messages about the task. */
export function deleteTaskMessages(mailbox: Mailbox, task: string) {
  mailbox.messages = mailbox.messages.filter((message) => message.task !== task);
}

export function notify({ messages }: Mailbox, to: Account[], news: News, createdAt = dateTime(Date.now())) {
  const messageId = randomUUID();
  messages.unshift(
    ...to.map((account) => ({ ...news, id: randomUUID(), messageId, account, createdAt, isRead: false })),
  );
}
