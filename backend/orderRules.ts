import { followerOf, isOwnReport } from './access.ts';
import type { Account } from './accounts.ts';
import { dealSubscriptionCodes } from './orderStatus.ts';
import { type Customer, isSamePerson } from './records/customers.ts';
import { postsOf } from './records/estates.ts';
import {
  isSameBuyer,
  type Order,
  type OrderChain,
  type Report,
  type Revisit,
  type Signing,
  type Subscription,
  type TakeLook,
} from './records/orders.ts';
import { DAY, timeOf } from './time.ts';

const HOUR = DAY / 24;

export const isLive = ({ status }: Order) => status === 'pending' || status === 'passed';

/**
 * When the report stops protecting its customer from other agents' reports; null if it hasn't passed its
 * audit or the estate has no protection.
 */
export const reportProtectedUntil = ({ status, checkedAt, estate }: Report) => {
  const hours = estate.customerRule.reportProtectTime;
  return status === 'passed' && hours ? timeOf(checkedAt) + hours * HOUR : null;
};

export const takeLookProtectedUntil = (takeLook: TakeLook) => {
  const { visitedAt, report } = takeLook;
  const days = report.estate.customerRule.takeLookProtectTime;
  return days && isLive(takeLook) ? timeOf(visitedAt) + days * DAY : null;
};

export const isOver = (time: number | null) => time !== null && time < Date.now();

/** Whether the report still blocks a new one for the same customer and estate. */
export const isReported = (report: Report) => isLive(report) && !isOver(reportProtectedUntil(report));

/**
 * Whether the report blocks a new one for the same estate and person, even by another agent or under another
 * name.
 */
export function blocksReport(chain: OrderChain, report: Report, customer: Customer) {
  if (report.customer === customer) return isReported(report);
  // The report blocks the phone number it was made with, and also the customer's current one.
  if (![report.buyer, report.customer].some((person) => isSamePerson(person, customer))) return false;
  const takeLook = takeLookOf(chain, report);
  const ends = [reportProtectedUntil(report), takeLook ? takeLookProtectedUntil(takeLook) : null];
  const isWaiting = report.status === 'pending' && report.estate.customerRule.reportProtectTime > 0;
  return isWaiting || ends.some((end) => end !== null && !isOver(end));
}

/** The report's pending or passed viewing, or else its last one. */
export const takeLookOf = ({ takeLooks }: OrderChain, report: Report) => {
  const own = takeLooks.filter((takeLook) => takeLook.report === report);
  return own.find(isLive) ?? own.at(-1);
};

/** Finds another store's viewing that still reserves the buyer for that store (带看保护期). */
export const rivalOf = ({ takeLooks }: OrderChain, { report }: TakeLook) =>
  takeLooks.find((other) => {
    const end = takeLookProtectedUntil(other);
    return (
      other.status === 'passed' &&
      other.report.estate === report.estate &&
      other.report.store !== report.store &&
      isSameBuyer(other.report, report) &&
      end !== null &&
      !isOver(end)
    );
  });

export const subscriptionsOf = ({ subscriptions }: OrderChain, takeLook: TakeLook) =>
  subscriptions.filter((subscription) => subscription.takeLook === takeLook);

export const revisitsOf = ({ revisits }: OrderChain, takeLook: TakeLook) =>
  revisits.filter((revisit) => revisit.takeLook === takeLook);

export const draftOf = ({ draftSignings }: OrderChain, subscription: Subscription): Signing | undefined =>
  draftSignings.findLast((signing) => signing.subscription === subscription);

export const saleOf = ({ sales }: OrderChain, subscription: Subscription): Signing | undefined =>
  sales.findLast((signing) => signing.subscription === subscription);

/** Whether the deal is on its way to a sale. */
function isOpen(chain: OrderChain, subscription: Subscription) {
  const sale = saleOf(chain, subscription);
  const deal = [subscription, draftOf(chain, subscription), sale];
  return sale?.status !== 'passed' && deal.every((order) => !order || isLive(order));
}

/** Whether the report is on its way to a sale. */
export function isUnderWay(chain: OrderChain, report: Report) {
  const takeLook = takeLookOf(chain, report);
  if (!takeLook) return isReported(report);
  const subscription = subscriptionsOf(chain, takeLook).at(-1);
  if (!subscription) return isLive(takeLook) && !isOver(takeLookProtectedUntil(takeLook));
  return isOpen(chain, subscription);
}

/**
 * An order's agent and estate staff: the current ones while it's in progress, otherwise those at its
 * creation.
 */
export function contactsOf(
  chain: OrderChain,
  order: Report | TakeLook | Revisit | Subscription,
  report: Report,
) {
  const isRunning = 'room' in order ? isOpen(chain, order) : isLive(order) && isUnderWay(chain, report);
  return isRunning ? { agent: followerOf(report), onSite: postsOf(report.estate) } : order;
}

export const mayRecordTakeLook = (chain: OrderChain, account: Account, report: Report) =>
  report.status === 'passed' &&
  isOwnReport(account, report) &&
  !chain.takeLooks.some((takeLook) => takeLook.report === report && isLive(takeLook));

export const mayRevisit = (account: Account, { status, report }: TakeLook) =>
  status === 'passed' && isOwnReport(account, report);

/** Whether the account may add a subscription. A viewing can have only one pending subscription. */
export const mayRecordSubscription = (chain: OrderChain, account: Account, takeLook: TakeLook) =>
  takeLook.status === 'passed' &&
  isOwnReport(account, takeLook.report) &&
  !subscriptionsOf(chain, takeLook).some(({ status }) => status === 'pending');

/** Whether the account may invalidate the order: only its own, and only before the audit. */
export const mayInvalidate = (account: Account, { status }: Order, report: Report) =>
  status === 'pending' && isOwnReport(account, report);

/**
 * Whether the account may change the subscription's amounts: only between its audit and the draft contract.
 */
export const mayChangeAmounts = (chain: OrderChain, account: Account, subscription: Subscription) =>
  subscription.status === 'passed' &&
  account.grants.has('estateOperationCheckSubscribeBtn') &&
  !draftOf(chain, subscription);

export function dealCode(chain: OrderChain, subscription: Subscription) {
  const sale = saleOf(chain, subscription);
  const draft = draftOf(chain, subscription);
  const codes = sale
    ? dealSubscriptionCodes.sale
    : draft
      ? dealSubscriptionCodes.draft
      : dealSubscriptionCodes.subscription;
  return codes[(sale ?? draft ?? subscription).status];
}
