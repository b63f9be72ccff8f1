import { OrderSheet } from '@/component/orders/detail/OrderSheet';
import { OrderStatus } from '@/component/orders/detail/OrderStatus';
import { AgentRows } from '@/component/orders/detail/people';
import { RejectBox } from '@/component/orders/detail/RejectBox';
import { ReportInfo } from '@/component/orders/detail/ReportInfo';
import { Section } from '@/component/orders/detail/Section';
import { SubscribeInfo } from '@/component/orders/detail/SubscribeInfo';
import {
  OperationFollowInfoList,
  OperationProjectScheduleTimeline,
} from '@/component/orders/detail/timelines';
import { grantedFlags } from '@/component/orders/detail/viewFlags';
import { RecordPage } from '@/component/records/RecordPage';
import { Line } from '@/component/zvComponent/Line';
import { useGrants } from '@/core/grants';
import { useParams } from '@/core/hooks';
import { subscribeStates } from '@/utils/orderStatus';
import { useSubscribeDeal } from './useDeal';

const REJECTED = 2;

/** A home for which a customer has put his name down, for reading only. */
export default function CustomeSubscribeDetail() {
  const { id, reportId } = useParams('CustomeSubscribeDetail');
  const view = useSubscribeDeal(id);
  const { hasReportInfo, hasCaseInfo } = grantedFlags(useGrants());
  return (
    <RecordPage
      title="认购单"
      view={view}
      tabs={[
        {
          title: '认购信息',
          content: (subscription) => (
            <OrderSheet>
              <OrderStatus state={subscribeStates[subscription.status ?? -1]} />
              <Section title="报备信息">
                <ReportInfo
                  order={subscription}
                  times={{ 报备时间: subscription.reportTime }}
                  phones={subscription.customPhone}
                  hasCaseInfo={hasCaseInfo}
                >
                  {hasReportInfo && (
                    <>
                      <Line />
                      <AgentRows part="成交" agent={subscription} />
                    </>
                  )}
                </ReportInfo>
              </Section>
              <Section title="认购信息">
                <SubscribeInfo
                  subscription={subscription}
                  number={subscription.subscribeNo}
                  hasReportInfo={hasReportInfo}
                />
              </Section>
              {subscription.status === REJECTED && <RejectBox {...subscription} />}
            </OrderSheet>
          ),
        },
        { title: '项目进度', content: () => <OperationProjectScheduleTimeline id={reportId} /> },
        { title: '跟进信息', content: () => <OperationFollowInfoList id={id} /> },
      ]}
    />
  );
}
