/*
 * Holds the steps that kinds of orders share: finding one for a caller, adding one and deciding on
 * it. Refusals are thrown as `ApiError` before anything is changed. Adding and deciding both end
 * in `notifyOfOrder`, which reads the order's new state.
 */
import { readsReport } from './access.ts';
import { ApiError, type Call } from './endpoint.ts';
import { type AnyOrder, notifyOfOrder } from './orderNotifications.ts';
import type { OrderStatus } from './orderStatus.ts';
import type { Order, Report } from './records/orders.ts';
import { dateTime } from './time.ts';

/** Finds an order that the caller may read, or throws. */
export function findOrder<Entry extends Order>(
  { account }: Call,
  orders: Entry[],
  id: string | undefined,
  reportOf: (order: Entry) => Report,
): Entry {
  // A missing order and one that the caller may not read give the same error, so the answer
  // doesn't reveal which ids exist.
  const order = orders.find((entry) => entry.id === id);
  if (!order || !readsReport(account, reportOf(order))) throw new ApiError('单据不存在或无权查看');
  return order;
}

/** Adds a new order and notifies its auditors. */
export function addOrder<Entry extends AnyOrder>({ records }: Call, orders: Entry[], order: Entry) {
  // Has to come before the notification, which recognises a sale by finding it in `records.sales`.
  orders.push(order);
  notifyOfOrder(records, order);
}

const decisions: Record<number, OrderStatus> = { 1: 'passed', 2: 'rejected', 3: 'invalid' };

/** Passes, rejects or invalidates a pending order. Invalidating notifies nobody. */
export function decide({ records, account }: Call, order: AnyOrder, code: number, checkRemark = '') {
  // A code outside the table gives undefined and is refused on the next line.
  const status = decisions[code];
  if (!status) throw new ApiError('审核状态有误');
  // Makes a decision final: a second audit of the same order is refused instead of overwriting the
  // first.
  if (order.status !== 'pending') throw new ApiError('该单据已处理，请刷新后查看');
  if (status === 'rejected' && !checkRemark) throw new ApiError('请输入驳回原因');
  Object.assign(order, { status, checkRemark, checkedAt: dateTime(Date.now()), checkedBy: account });
  notifyOfOrder(records, order);
}

export function requirePhotos(photos: unknown, message: string): string[] {
  if (!Array.isArray(photos) || photos.length === 0) throw new ApiError(message);
  return photos;
}
