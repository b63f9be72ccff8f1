/*
 * Rebuilds the history of a report from the orders themselves, as no log is kept here. Each order
 * yields its creation and, if it has one, its audit; a subscription adds its changes and returns.
 * `historyOf` gathers these for the whole chain and sorts them by time, and `eventRow` turns one
 * event into the row that is sent. The helpers list later steps first, because the sort leaves
 * events of the same time in that order.
 */
import type { Account } from './accounts.ts';
import { draftOf, revisitsOf, saleOf, subscriptionsOf } from './orderRules.ts';
import { statusTexts } from './orderStatus.ts';
import type { HomeReturn } from './records/homeReturns.ts';
import type { Order, OrderChain, Report, Subscription } from './records/orders.ts';
import { roleName } from './roles.ts';

interface OrderEvent {
  /**
   * Orders give two events, so their ids get the endings `-new` and `-check` to stay distinct.
   */
  id: string;
  time: string;
  /** Null for steps taken outside the app. */
  account: Account | null;
  action: string;
  /**
   * If left out, the event counts as valid, through the default in `eventRow`.
   */
  isValid?: boolean;
  subscription?: Subscription;
}

/** An order's creation and, unless it's pending, its audit or invalidation. */
function lifeOf(
  order: Order,
  name: string,
  account: Account | null,
  subscription?: Subscription,
): OrderEvent[] {
  const { id, createdAt, checkedAt, checkedBy, checkRemark } = order;
  // A withdrawn order has passed its audit. `dealEvents` adds the withdrawal.
  const status = order.status === 'withdrawing' || order.status === 'withdrawn' ? 'passed' : order.status;
  // Marks the creation of an invalidated order as no longer valid. The event of the invalidation
  // itself doesn't carry the flag.
  const isValid = status !== 'invalid';
  const created = { id: `${id}-new`, time: createdAt, account, action: `新增${name}`, isValid, subscription };
  if (status === 'pending') return [created];
  // An empty remark stays empty, so no stray colon is added. With the remark "资料不全" the action
  // ends in "：资料不全".
  const reason = checkRemark && `：${checkRemark}`;
  const action = `${name}${statusTexts[status]}${reason}`;
  return [{ id: `${id}-check`, time: checkedAt, account: checkedBy, action, subscription }, created];
}

const returnTexts: Record<HomeReturn['outcome'], string> = {
  withdrawing: '退单待财务审核',
  withdrawn: '已退单',
  kept: '退单终止',
};

function dealEvents(chain: OrderChain, subscription: Subscription): OrderEvent[] {
  const draft = draftOf(chain, subscription);
  const sale = saleOf(chain, subscription);
  // Runs from the end of a deal back to its start: returns, sale, draft, changes, subscription.
  // Sale and draft are passed null as their creator, since they are made outside the app; their
  // audit still names whoever did it.
  return [
    ...subscription.returns.map(({ id, time, account, outcome }) => ({
      id,
      time,
      account,
      action: returnTexts[outcome],
      subscription,
    })),
    ...(sale ? lifeOf(sale, '成销单', null, subscription) : []),
    ...(draft ? lifeOf(draft, '草网签单', null, subscription) : []),
    ...subscription.changes.map(({ id, time, account }) => ({
      id,
      time,
      account,
      action: '修改认购信息',
      subscription,
    })),
    ...lifeOf(subscription, '认购单', subscription.agent, subscription),
  ];
}

/** All events of a report and of the orders that followed it, newest first. */
export function historyOf(chain: OrderChain, report: Report) {
  // The array is new, so sorting it in place doesn't touch the records. Orders are tied to the
  // report by object identity.
  const events = [
    ...chain.takeLooks
      .filter((takeLook) => takeLook.report === report)
      .flatMap((takeLook) => [
        ...subscriptionsOf(chain, takeLook).flatMap((subscription) => dealEvents(chain, subscription)),
        ...revisitsOf(chain, takeLook).flatMap((revisit) => lifeOf(revisit, '复访单', revisit.agent)),
        ...lifeOf(takeLook, '带看单', takeLook.agent),
      ]),
    ...lifeOf(report, '报备单', report.agent),
  ];
  // Events within the same second keep their order.
  return events.sort((a, b) => b.time.localeCompare(a.time));
}

/**
 * An event without an account is shown as done by "系统" and flagged as `isRobot`, with the other
 * user fields empty or 0.
 */
export const eventRow = ({ id, time, account, action, isValid = true, subscription }: OrderEvent) => ({
  id,
  occurTime: time,
  userId: account?.userId ?? '',
  userName: account?.name ?? '系统',
  userRole: account ? roleName(account.role) : '',
  userPhone: account?.phone ?? '',
  userState: account ? 2 : 0,
  action,
  isRobot: !account,
  status: isValid,
  subscribeNum: subscription?.number ?? '',
});
