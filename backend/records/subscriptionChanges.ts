/*
 * Records an edit of a subscription as one entry at the front of its history, with one text per
 * changed field; an empty list adds nothing.
 */
import { randomUUID } from 'node:crypto';
import type { Account } from '../accounts.ts';
import { dateTime } from '../time.ts';
import type { Subscription } from './orders.ts';

interface Changed {
  label: string;
  old: string | number;
  value: string | number;
}

export function noteChange(subscription: Subscription, account: Account, changed: Changed[]) {
  if (changed.length === 0) return;
  subscription.changes.unshift({
    id: randomUUID(),
    time: dateTime(Date.now()),
    account,
    texts: changed.map(({ label, old, value }) => `${label}：${old} 改为 ${value}`),
  });
}
