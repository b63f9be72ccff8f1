import { roleMap } from '../src/utils/authority.ts';
import { worksIn } from './access.ts';
import type { Call } from './endpoint.ts';
import { draftOf, saleOf } from './orderRules.ts';
import { type Partner, partnerStatus } from './records/companies.ts';
import type { Order, OrderChain, Report, Subscription } from './records/orders.ts';
import type { Store } from './records/stores.ts';
import type { Records } from './records.ts';
import type { District, Region } from './regions.ts';
import { isSettled } from './settlementRules.ts';
import { dateTime, isBetween } from './time.ts';

// Common counting rules, so that all screens show the same figures.

/** A range of days, both included. Without `from` or `to`, that side has no limit. */
export interface Days {
  from?: string | null;
  to?: string | null;
}

/** The requested days. `userDefinedStartDate` is sent for days picked in the calendar, not for a preset. */
export const daysOf = ({ body }: Pick<Call, 'body'>) => ({
  from: String(body.userDefinedStartDate ?? body.startDate),
  to: String(body.userDefinedEndDate ?? body.endDate),
});

export type Stage = 'report' | 'takeLook' | 'subscribe' | 'sign' | 'sell';

/** An order with its report and subscription. */
export interface StageOrder {
  order: Order;
  report: Report;
  /** Undefined for reports and viewings. */
  subscription?: Subscription;
}

export type StageOrders = Record<Stage, StageOrder[]>;

/**
 * Orders created on these days, whatever their status, so that the counts match the order lists. Their
 * reports may be older.
 */
export function ordersWithin(chain: OrderChain, { from, to }: Days): StageOrders {
  const within = <Kind extends Order>(orders: Kind[]) =>
    orders.filter(({ createdAt }) => isBetween(createdAt, from, to));
  const ofDeal = (subscription: Subscription, order: Order) => ({
    order,
    report: subscription.takeLook.report,
    subscription,
  });
  return {
    report: within(chain.reports).map((report) => ({ order: report, report })),
    takeLook: within(chain.takeLooks).map((order) => ({ order, report: order.report })),
    subscribe: within(chain.subscriptions).map((order) => ofDeal(order, order)),
    sign: within(chain.draftSignings).map((order) => ofDeal(order.subscription, order)),
    sell: within(chain.sales).map((order) => ofDeal(order.subscription, order)),
  };
}

/** Counts the orders that `includes` accepts, by kind. */
export function countStages(orders: StageOrders, includes: (entry: StageOrder) => boolean = () => true) {
  const count = (stage: Stage) => orders[stage].filter(includes).length;
  return {
    reportCount: count('report'),
    takeLookCount: count('takeLook'),
    subscribeCount: count('subscribe'),
    signCount: count('sign'),
    sellCount: count('sell'),
  };
}

/** City, district and trade area to filter by. Empty means all. */
export interface Place {
  cityId?: string | null;
  areaId?: string | null;
  tradeId?: string | null;
}

/** Whether a store or estate is in the city, district and trade area. */
export const isIn = (
  { cityCode, district, tradeArea }: { cityCode: string; district: District; tradeArea: Region },
  { cityId, areaId, tradeId }: Place,
) =>
  (!cityId || cityCode === cityId) &&
  (!areaId || district.value === areaId) &&
  (!tradeId || tradeArea.value === tradeId);

/** Whether the partner passed its audit on these days. */
export const hasPassedWithin = ({ status, changedAt }: Partner, { from, to }: Days) =>
  status === partnerStatus.passed && isBetween(dateTime(changedAt), from, to);

/** The stores' current agents and owners, and former ones who made some of these orders. */
export function peopleOf({ accounts }: Records, stores: Store[], orders: StageOrders) {
  const present = accounts.filter((account) => stores.some((store) => worksIn(account, store)));
  const made = Object.values(orders)
    .flat()
    .filter(({ report }) => stores.includes(report.store));
  return [...new Set([...present, ...made.map(({ order }) => order.agent)])];
}

export const agentsOf = ({ accounts }: Records, stores: Store[]) =>
  accounts.filter(
    ({ role, storeId }) => role === roleMap.agent && stores.some((store) => store.id === storeId),
  );

/** A deal's latest passed step, or its withdrawal. */
export type DealState = 'subscribed' | 'signed' | 'sold' | 'settled' | 'withdrawing' | 'withdrawn';

/** Null until the subscription has passed. */
export function dealStateOf(records: Records, subscription: Subscription): DealState | null {
  const draft = draftOf(records, subscription);
  const sale = saleOf(records, subscription);
  const statuses = [subscription, draft, sale].map((order) => order?.status);
  if (statuses.includes('withdrawn')) return 'withdrawn';
  if (statuses.includes('withdrawing')) return 'withdrawing';
  if (subscription.status !== 'passed') return null;
  if (sale?.status === 'passed')
    return records.houseStatements.some(
      (statement) => isSettled(statement) && statement.lines.some((line) => line.sale === sale),
    )
      ? 'settled'
      : 'sold';
  return draft?.status === 'passed' ? 'signed' : 'subscribed';
}
