/*
 * Writes the messages that follow an order through its audit. `notifyOfOrder` first clears the
 * requests made for the order, then picks the recipients and the text by status. `factsOf` works
 * out what kind of order it is and supplies the name, the link and the grant that lets somebody
 * audit it. `tell` adds the customer and estate to the text and passes the message on to `notify`.
 */
import type { AuthorityKey } from '../src/utils/authority.ts';
import { followerOf } from './access.ts';
import type { Account } from './accounts.ts';
import { holdersOf } from './grants.ts';
import { type OrderStatus, statusTexts } from './orderStatus.ts';
import { deleteTaskMessages, type MessageLink, type News, notify } from './records/messages.ts';
import type { OrderChain, Report, Revisit, Signing, Subscription, TakeLook } from './records/orders.ts';
import type { Records } from './records.ts';

/**
 * `sales` is needed besides the mailboxes because it is what tells a sale from a draft.
 */
type Mailboxes = Pick<Records, 'accounts' | 'messages' | 'sales'>;

export type AnyOrder = Report | TakeLook | Revisit | Subscription | Signing;

interface OrderFacts {
  name: string;
  about: News['about'];
  report: Report;
  link: Omit<MessageLink, 'reportId'>;
  /** Allows auditing the order. */
  grant: AuthorityKey;
}

function factsOf({ sales }: Pick<OrderChain, 'sales'>, order: AnyOrder): OrderFacts {
  // Kinds are told apart by their properties, and the order of the tests matters. A subscription
  // also has a `takeLook`, so `room` must be tested before that property is taken as the sign of a
  // revisit.
  if ('subscription' in order) {
    const { id, subscription } = order;
    const facts = {
      about: 'signing',
      report: subscription.takeLook.report,
      grant: 'estateOperationCheckSubscribeBtn',
    } as const;
    const subscribeId = subscription.id;
    // Drafts and sales have the same type, so membership in `sales` decides. A sale that isn't in
    // the list yet would be announced as a draft.
    return sales.includes(order)
      ? { ...facts, name: '成销单', link: { type: 5, subscribeId, sellId: id } }
      : { ...facts, name: '草网签单', link: { type: 4, subscribeId, signId: id } };
  }
  if ('room' in order) {
    const { id, takeLook } = order;
    return {
      name: '认购单',
      about: 'signing',
      report: takeLook.report,
      link: { type: 3, subscribeId: id, takeLookId: takeLook.id },
      grant: 'estateOperationCheckSubscribeBtn',
    };
  }
  if ('estate' in order)
    return {
      name: '报备单',
      about: 'customer',
      report: order,
      link: { type: 1 },
      grant: 'estateOperationCheckReportBtn',
    };
  // Only take-looks and revisits are left. Both link to the take-look, and a revisit adds its own
  // id.
  const isRevisit = 'takeLook' in order;
  const takeLook = isRevisit ? order.takeLook : order;
  return {
    name: isRevisit ? '复访单' : '带看单',
    about: 'customer',
    report: takeLook.report,
    link: { type: 2, takeLookId: takeLook.id, takeLookAgainId: isRevisit ? order.id : undefined },
    grant: 'estateOperationCheckTookLookBtn',
  };
}

/** The order's agent isn't told of these: `invalid` isn't an audit result, and `withdrawing` isn't final. */
const statusesWithoutMessage: OrderStatus[] = ['invalid', 'withdrawing'];

/**
 * A report that nobody follows gives an empty list, so no one is told.
 */
const followersOf = (report: Report) => [followerOf(report)].filter((person) => person !== null);

/** Notifies auditors of a pending order, or its current agent of the decision. */
export function notifyOfOrder(records: Mailboxes, order: AnyOrder, createdAt?: string) {
  const { id, status, checkRemark } = order;
  // Runs before the early return, so an invalidated order also disappears from the auditors'
  // requests. For an order that is pending again, the old requests make way for the new ones.
  deleteTaskMessages(records, id);
  if (statusesWithoutMessage.includes(status)) return;
  const { name, report, grant } = factsOf(records, order);
  const isPending = status === 'pending';
  const to = isPending ? holdersOf(records, grant) : followersOf(report);
  // An empty remark adds nothing after the status; otherwise it follows as "，原因：" and the remark.
  const outcome = isPending
    ? `${order.agent.name}提交了${name}，请及时审核。`
    : `${name}${statusTexts[status]}${checkRemark && `，原因：${checkRemark}`}。`;
  // Only requests carry the order's id as their task. It is the same id that the next call hands
  // to `deleteTaskMessages`; the news of a decision has none and is meant to stay.
  const task = isPending ? id : undefined;
  tell(records, order, to, { title: `${name}${statusTexts[status]}`, content: outcome, task }, createdAt);
}

/** Notifies a sale's agent of changed amounts. */
export const notifyOfNewAmounts = (records: Mailboxes, sale: Signing) =>
  tell(records, sale, followersOf(sale.subscription.takeLook.report), {
    title: '成销单金额变更',
    content: '成销单金额已变更。',
  });

function tell(
  records: Mailboxes,
  order: AnyOrder,
  to: Account[],
  news: Pick<News, 'title' | 'content' | 'task'>,
  createdAt?: string,
) {
  // The link from `factsOf` lacks the report's id, which is added below for every kind of order.
  const { about, report, link } = factsOf(records, order);
  const { buyer, estate, number } = report;
  // `content` comes after the spread of `news`, so the extended text replaces the short one.
  notify(
    records,
    to,
    {
      ...news,
      about,
      content: `${news.content}客户${buyer.name}，楼盘${estate.name}，报备编号${number}。`,
      link: { ...link, reportId: report.id },
      reportNumber: number,
    },
    createdAt,
  );
}
