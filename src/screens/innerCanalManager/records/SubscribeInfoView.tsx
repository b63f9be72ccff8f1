/*
 * Lays out a subscription both on its own page and within the page of a later order. Which of the
 * two applies follows from `statusString` alone: `InnerCanalSubscriptionDetail` leaves it out. It
 * affects the status wording and the link to the draft contract; the report and subscription
 * sections are the same in both places.
 */
import { OrderSheet } from '@/component/orders/detail/OrderSheet';
import { AgentRows } from '@/component/orders/detail/people';
import { ReportInfo } from '@/component/orders/detail/ReportInfo';
import { SubscribeInfo } from '@/component/orders/detail/SubscribeInfo';
import { Section } from '@/component/records/Section';
import { Line } from '@/component/zvComponent/Line';
import { OrderKind } from '@/data/estateOperation/codes';
import type { SubscribeDetail } from '@/data/estateOperation/types';
import { subscribeCodes, subscribeStates, wordedState } from '@/utils/orderStatus';
import { openRecord } from './openRecord';
import { RecordHead } from './RecordHead';

interface SubscribeInfoViewProps {
  subscription: SubscribeDetail;
  /** The status text of the draft contract (草网签) or sale whose page includes this subscription. */
  statusString?: string;
}

/** A subscription, as shown to the store's channel staff. */
export function SubscribeInfoView({ subscription, statusString }: SubscribeInfoViewProps) {
  const { id, reportId, signId, status } = subscription;
  // Tests for undefined rather than for a falsy value, so an empty text still counts as another
  // order's page.
  const isOwnPage = statusString === undefined;
  // On its own page, `subscription` is spread after the undefined `statusString`, so a text of its
  // own takes effect. Elsewhere only `status` is added, which leaves the given text in place.
  // `RecordHead` gets the whole subscription either way, so a rejection reason is always the
  // subscription's.
  return (
    <OrderSheet
      actions={[
        isOwnPage &&
          status === subscribeCodes.passed &&
          !!signId && {
            text: '查看草网签',
            // The subscription's `id` becomes `subscribeId` here, because `id` will mean the draft
            // contract on the next page.
            onPress: () => openRecord(OrderKind.draft, { reportId, subscribeId: id, signId }),
          },
      ]}
    >
      <RecordHead
        state={wordedState(subscribeStates, { statusString, ...(isOwnPage ? subscription : { status }) })}
        order={subscription}
      />
      <Section title="报备信息">
        <ReportInfo
          order={subscription}
          times={{ 报备时间: subscription.reportTime }}
          phones={subscription.customPhone}
          ignoresGrants
          hidesAgency
        >
          <Line />
          <AgentRows part="成交" agent={subscription} />
        </ReportInfo>
      </Section>
      <Section title="认购信息">
        <SubscribeInfo
          subscription={subscription}
          number={subscription.subscribeNum}
          hasReportInfo
          shownAmounts={['成交佣金', '成交奖']}
          isRemarkFirst
        />
      </Section>
    </OrderSheet>
  );
}
