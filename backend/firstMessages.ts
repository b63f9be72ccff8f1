/*
 * Fills the message list from records that exist already, reusing the notifiers for orders,
 * statements and sale changes with past times in place of the current one. Orders and returns
 * count only if they are recent, while statements, sale changes and birthdays have no age limit
 * here. Once all messages exist, they are sorted and their read state is set by age.
 */
import { type AnyOrder, notifyOfOrder } from './orderNotifications.ts';
import { draftOf, saleOf } from './orderRules.ts';
import { notify } from './records/messages.ts';
import type { Records } from './records.ts';
import {
  notifyOfHouseStatement,
  notifyOfSellingChange,
  notifyOfShopStatement,
} from './settlementNotifications.ts';
import { DAY, dateTime, day } from './time.ts';

const REACHES_BACK = 45 * DAY;
const NEW = 2 * DAY;

/** The latest birthday up to today. */
function lastBirthday(birthday: string, now: number) {
  const today = day(now);
  const year = Number(today.slice(0, 4));
  // On 2024-05-15, a birthday of 1990-08-20 gives 2024-08-20, which is still ahead, so the result
  // is 2023-08-20. Comparing text works because year, month and day have fixed widths.
  const ofYear = `${year}${birthday.slice(4)}`;
  return ofYear <= today ? ofYear : `${year - 1}${birthday.slice(4)}`;
}

/** Creates messages for seeded orders, statements, sale changes and birthdays. Marks older ones as read. */
export function createFirstMessages(records: Records, now: number) {
  const since = dateTime(now - REACHES_BACK);
  const orders: AnyOrder[] = [
    ...records.reports,
    ...records.takeLooks,
    ...records.revisits,
    ...records.subscriptions,
    ...records.draftSignings,
    ...records.sales,
  ];
  for (const order of orders) {
    // An order that hasn't been checked has an empty `checkedAt` and counts from its creation.
    const time = order.checkedAt || order.createdAt;
    if (order.status !== 'withdrawn' && time > since) notifyOfOrder(records, order, time);
  }
  for (const subscription of records.subscriptions) {
    // Without a return the time is empty, which sorts before `since` and skips the subscription.
    const time = subscription.returns[0]?.time ?? '';
    if (time > since)
      notifyOfOrder(
        records,
        saleOf(records, subscription) ?? draftOf(records, subscription) ?? subscription,
        time,
      );
  }
  for (const statement of records.houseStatements)
    notifyOfHouseStatement(records, statement, statement.createdAt);
  for (const statement of records.shopStatements)
    notifyOfShopStatement(records, statement, statement.createdAt);
  for (const change of records.sellingChanges) notifyOfSellingChange(records, change, change.createdAt);

  for (const account of records.accounts) {
    const { birthday } = account.personal;
    if (!birthday) continue;
    const greeting = {
      about: 'system',
      title: '生日快乐',
      content: `${account.name}，祝您生日快乐，工作顺利，万事如意！`,
      isBirthday: true,
    } as const;
    notify(records, [account], greeting, `${lastBirthday(birthday, now)} 09:00:00`);
  }

  // Newest first. This must follow all the notifications above, as they are created by kind and
  // not by time.
  records.messages.sort((a, b) => b.createdAt.localeCompare(a.createdAt));
  const isOld = dateTime(now - NEW);
  // Overwrites the read state of every message, so a later run would undo what users have read.
  for (const message of records.messages) message.isRead = message.createdAt < isOld;
}
