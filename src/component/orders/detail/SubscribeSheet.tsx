import type { ComponentProps, ReactNode } from 'react';
import { RecordStatus } from '@/component/records/RecordStatus';
import { Section } from '@/component/records/Section';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import type { OperationViewFlags, SubscribeDetail } from '@/data/estateOperation/types';
import type { OrderState } from '@/utils/orderStatus';
import type { CustomerRowsProps } from './CustomerRows';
import { OrderSheet } from './OrderSheet';
import { AgentRows } from './people';
import { RejectBox } from './RejectBox';
import { ReportInfo } from './ReportInfo';
import { SubscribeInfo } from './SubscribeInfo';

interface SubscribeSheetProps extends Pick<CustomerRowsProps, 'phones' | 'phoneSource'> {
  subscription: Partial<Omit<SubscribeDetail, 'customPhoneAll'>>;
  state?: OrderState;
  isRejected: boolean;
  number: ComponentProps<typeof SubscribeInfo>['number'];
  flags: OperationViewFlags;
  /** Shown beside the title of the subscription section. */
  sectionAction?: ReactNode;
}

/** The content of a subscription's own page. */
export const SubscribeSheet = (props: SubscribeSheetProps) => {
  const { subscription, state, isRejected, number, flags, sectionAction, ...customer } = props;
  return (
    <OrderSheet>
      <RecordStatus state={state} />
      <Section title="报备信息">
        <ReportInfo
          order={subscription}
          times={{ 报备时间: subscription.reportTime }}
          hasCaseInfo={flags.hasCaseInfo}
          {...customer}
        >
          {flags.hasReportInfo && (
            <>
              <SeparatorLine />
              <AgentRows part="成交" agent={subscription} />
            </>
          )}
        </ReportInfo>
      </Section>
      <Section title="认购信息" action={sectionAction}>
        <SubscribeInfo subscription={subscription} number={number} hasReportInfo={flags.hasReportInfo} />
      </Section>
      {isRejected && <RejectBox {...subscription} />}
    </OrderSheet>
  );
};
