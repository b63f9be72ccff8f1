/*
 * Lists the individual orders of one agent in one store, at five stages from report to sale. After
 * ofChannel's grant check, ordersOf takes the stage's entries for the period from ordersWithin and
 * narrows them by agent, store and text. chainOf then joins each entry to its related orders, and
 * both the status filter and rowOf read that joined chain, so a row shows the same viewing, draft
 * and sale that the filter tested.
 */
import type { OperationRecordRow } from '../../src/data/innerCanalManager/statistics/types.ts';
import type { Channel } from '../channelStatistics.ts';
import { type Call, type EndpointTable, paginate } from '../endpoint.ts';
import { subscriptionEntries, wordingOf } from '../orderResponses.ts';
import { draftOf, reportProtectedUntil, saleOf, takeLookOf } from '../orderRules.ts';
import {
  auditCodes,
  channelWithdrawalCodes,
  signingCodes,
  viewingSubscriptionCodes,
} from '../orderStatus.ts';
import type { TakeLook } from '../records/orders.ts';
import { ordersWithin, type Stage, type StageOrder } from '../statistics.ts';
import { dateTime, newestFirst } from '../time.ts';
import { ofChannel } from './innerCanal.ts';

/** Codes in the status filter for orders that already have a viewing, a draft contract or a sale. */
const HAS_TAKE_LOOK = 4;
const HAS_DRAFT = 6;
const HAS_SALE = 7;

/** Returns an order together with its report, viewing, subscription, draft contract and sale. */
function chainOf({ records }: Call, { order, report, subscription }: StageOrder, stage: Stage) {
  // At the takeLook stage the order is itself the viewing. Otherwise the subscription's own
  // viewing wins, and the report is searched only if that gives none.
  const takeLook =
    stage === 'takeLook' ? (order as TakeLook) : (subscription?.takeLook ?? takeLookOf(records, report));
  const draft = subscription && draftOf(records, subscription);
  return {
    order,
    report,
    takeLook,
    subscription,
    draft,
    sale: subscription && saleOf(records, subscription),
  };
}

type Chain = ReturnType<typeof chainOf>;

/** If the status filter has one of these codes, the list of `stage` shows the order. */
function filterCodes({ order, takeLook, draft, sale }: Chain, stage: Stage) {
  // The withdrawal codes are spread last, so they win if a status occurs in both tables.
  const codes = {
    ...(stage === 'subscribe' ? viewingSubscriptionCodes : auditCodes),
    ...channelWithdrawalCodes,
  };
  // An order can match through several codes. A subscribe order with a draft and a sale gives [its
  // own code, false, 6, 7], so filtering by 6 or by 7 finds it. The false and undefined entries
  // match no number in the filter.
  return [
    codes[order.status],
    stage === 'report' && takeLook && HAS_TAKE_LOOK,
    stage === 'subscribe' && draft && HAS_DRAFT,
    (stage === 'subscribe' || stage === 'sign') && sale && HAS_SALE,
  ];
}

function rowOf(
  call: Call,
  { order, report, takeLook, subscription, draft, sale }: Chain,
  stage: Stage,
): OperationRecordRow {
  const protectedUntil = reportProtectedUntil(report);
  // The sign and sell stages read their status from a different code table than the other three.
  const isSigning = stage === 'sign' || stage === 'sell';
  return {
    id: order.id,
    reportId: report.id,
    takeLookId: takeLook?.id ?? '',
    subscribeId: subscription?.id ?? '',
    signId: draft?.id ?? '',
    sellId: sale?.id ?? '',
    status: (isSigning ? signingCodes : auditCodes)[order.status],
    statusString: wordingOf(call, order, stage === 'report' ? report : undefined),
    reportNum: report.number,
    subscribeNum: subscription?.number ?? '',
    houseName: report.estate.name,
    houseAddress: report.estate.address,
    createTime: report.createdAt,
    expectArriveTime: report.expectedAt,
    protectEndTime: protectedUntil ? dateTime(protectedUntil) : '',
    takeLookTime: takeLook?.visitedAt ?? '',
    subscribeTime: subscription?.subscribedAt ?? '',
    commission: subscription?.commission,
    dealPrize: subscription?.dealPrize,
    newHouseSubscribeListVOS: stage === 'takeLook' && takeLook ? subscriptionEntries(call, takeLook) : [],
  };
}

/** Lists an agent's orders in a store. They match the channel's statistics. */
const ordersOf = (stage: Stage) => (call: Call) => {
  const { agentId, storeId, startTime, endTime, searchText, statusList } = call.body;
  // An empty word is contained in any text, so a blank search keeps all the agent's orders.
  const word = (searchText ?? '').trim();
  // An empty list means no status filter. The filter has to run after chainOf because it needs the
  // viewing, draft and sale.
  const codes: number[] = statusList ?? [];
  const found = ordersWithin(call.records, { from: startTime, to: endTime })
    [stage].filter(
      ({ order, report }) =>
        order.agent.userId === agentId &&
        report.store.id === storeId &&
        [report.estate.name, report.estate.address].some((text) => text.includes(word)),
    )
    .map((entry) => chainOf(call, entry, stage))
    .filter(
      (chain) =>
        codes.length === 0 || filterCodes(chain, stage).some((code) => codes.includes(code as number)),
    )
    .sort((a, b) => newestFirst(a.order, b.order));
  return paginate(found, call.body, (chain) => rowOf(call, chain, stage));
};

const ordersIn = (channel: Channel): EndpointTable => ({
  [`POST /${channel}Canal/data/report`]: ofChannel(channel, ordersOf('report')),
  [`POST /${channel}Canal/data/takelook`]: ofChannel(channel, ordersOf('takeLook')),
  [`POST /${channel}Canal/data/subscribe`]: ofChannel(channel, ordersOf('subscribe')),
  [`POST /${channel}Canal/data/sign`]: ofChannel(channel, ordersOf('sign')),
  [`POST /${channel}Canal/data/sell`]: ofChannel(channel, ordersOf('sell')),
});

/** The individual orders behind a channel's figures. */
export const innerCanalOrderEndpoints: EndpointTable = { ...ordersIn('inner'), ...ordersIn('outer') };
