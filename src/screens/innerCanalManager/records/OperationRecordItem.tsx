/*
 * Renders one row of an agent's order list as a card. The `kinds` table holds what differs between
 * the order kinds: the status wording, the extra rows and the link to the next order. The
 * component looks up the entry for `type` and adds the parts that the cards share. Taps go through
 * `openRecord`, which gets the whole row and picks the ids that its target page needs.
 */
import { Collapsible } from '@/component/orders/Collapsible';
import { stamps } from '@/component/orders/OrderCard';
import { SubscribeEntry } from '@/component/orders/SubscribeEntry';
import type { Expanded } from '@/component/orders/useExpanded';
import { RecordCard } from '@/component/records/RecordCard';
import type { RecordRowsProps } from '@/component/records/RecordRows';
import { OrderKind } from '@/data/estateOperation/codes';
import type { OperationRecordRow } from '@/data/innerCanalManager/statistics/types';
import { auditCodes, auditStates, signSaleStates, subscribeStates, wordedState } from '@/utils/orderStatus';
import { openRecord } from './openRecord';
import { sentYuan } from './sentYuan';

interface OperationRecordItemProps {
  itemData: OperationRecordRow;
  /**
   * Must match the kind of `itemData`, since it selects the wording, the rows and the page that a
   * tap opens.
   */
  type: OrderKind;
  /** Which viewings show their subscriptions. */
  subscriptions: Expanded;
}

const dealRows = ({ commission, dealPrize }: OperationRecordRow) => [
  { label: '成交佣金', value: sentYuan(commission) },
  { label: '成交奖', value: sentYuan(dealPrize) },
];

/**
 * What sets one order kind apart. `next.id` names the field of the row that holds the next order's
 * id; if that field is empty, the card shows no link.
 */
interface Kind {
  states: Parameters<typeof wordedState>[0];
  rows: (row: OperationRecordRow) => RecordRowsProps['rows'];
  /** A link to the deal's next order, shown if that exists and this order has passed its audit. */
  next?: { text: string; kind: OrderKind; id: 'takeLookId' | 'signId' | 'sellId' };
}

/**
 * Typed as a `Record` over `OrderKind`, so a new kind does not compile until it has an entry here.
 * A viewing has no `next` because it can lead to several subscriptions, which the card lists
 * instead.
 */
const kinds: Record<OrderKind, Kind> = {
  [OrderKind.report]: {
    states: auditStates,
    // The protection period is shown only for a passed report; otherwise the last element is false
    // instead of a row.
    rows: ({ createTime, expectArriveTime, protectEndTime, status }) => [
      { label: '报备单创建时间', value: createTime },
      { label: '预计到访时间', value: expectArriveTime },
      status === auditCodes.passed && { label: '报备保护期', value: protectEndTime },
    ],
    next: { text: '查看带看单', kind: OrderKind.takeLook, id: 'takeLookId' },
  },
  [OrderKind.takeLook]: {
    states: auditStates,
    rows: ({ takeLookTime }) => [{ label: '带看时间', value: takeLookTime }],
  },
  [OrderKind.subscribe]: {
    states: subscribeStates,
    rows: (row) => [{ label: '认购时间', value: row.subscribeTime }, ...dealRows(row)],
    next: { text: '查看草网签', kind: OrderKind.draft, id: 'signId' },
  },
  [OrderKind.draft]: {
    states: signSaleStates,
    rows: dealRows,
    next: { text: '查看成销单', kind: OrderKind.finishedSale, id: 'sellId' },
  },
  [OrderKind.finishedSale]: { states: signSaleStates, rows: dealRows },
};

/** An agent's order, with a link to the next step. A report links to its viewing, for example. */
export function OperationRecordItem({ itemData: order, type, subscriptions }: OperationRecordItemProps) {
  const { states, rows, next } = kinds[type];
  // `end` is unset while the order has no final state to stamp. A rejected order is stamped but
  // not muted; any other `end` does both.
  const state = wordedState(states, order);
  const { end } = state;
  // Needed for both the link and the subscription list. A passed report with a `takeLookId` gets
  // its link, but a rejected one with the same id does not.
  const isPassed = order.status === auditCodes.passed;
  // Stays empty unless this is a passed viewing, which also hides the collapsible part. When an
  // entry is opened, its `subscribeId` is spread after `order`, so it replaces any id that the row
  // itself carries.
  const entries = (type === OrderKind.takeLook && isPassed && order.newHouseSubscribeListVOS) || [];
  return (
    <RecordCard
      title={order.houseName}
      tag={state}
      muted={!!end && end !== 'rejected'}
      stamp={end && stamps[end]}
      rows={[
        { label: '报备单号', value: order.reportNum, copy: true },
        type >= OrderKind.subscribe && { label: '认购编号', value: order.subscribeNum, copy: true },
        { label: '楼盘地址', value: order.houseAddress },
        ...rows(order),
      ]}
      onPress={() => openRecord(type, order)}
      actions={[
        next &&
          isPassed &&
          !!order[next.id] && { text: next.text, onPress: () => openRecord(next.kind, order) },
      ]}
    >
      {entries.length > 0 && (
        <Collapsible
          title={`已录认购(${entries.length})`}
          isOpen={subscriptions.has(order.id)}
          onToggle={() => subscriptions.toggle(order.id)}
        >
          {entries.map((entry) => (
            <SubscribeEntry
              key={entry.subscribeId}
              {...entry}
              onOpen={() => openRecord(OrderKind.subscribe, { ...order, subscribeId: entry.subscribeId })}
            />
          ))}
        </Collapsible>
      )}
    </RecordCard>
  );
}
