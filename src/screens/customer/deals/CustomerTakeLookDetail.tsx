/*
 * Requests one viewing by the route's `id` and lays it out in two tabs. The fetched record feeds
 * the first tab, from the status banner down to the subscriptions; the second tab takes the
 * route's `reportId` and needs nothing from that record. Grants act at two levels: `flags` tell
 * the report and viewing sections what they may show, while the subscriptions section checks its
 * own grant and can vanish altogether.
 */
import { EntrySection } from '@/component/orders/detail/EntrySection';
import { OrderSheet } from '@/component/orders/detail/OrderSheet';
import { ReportInfo } from '@/component/orders/detail/ReportInfo';
import { TakeLookInfo } from '@/component/orders/detail/TakeLookInfo';
import { OperationProjectScheduleTimeline } from '@/component/orders/detail/timelines';
import { grantedFlags } from '@/component/orders/detail/viewFlags';
import { RecordPage } from '@/component/records/RecordPage';
import { RecordStatus } from '@/component/records/RecordStatus';
import { Section } from '@/component/records/Section';
import { useGrants } from '@/core/grants';
import { useParams } from '@/core/hooks';
import { useRecord } from '@/core/useRecord';
import { CustomerPoolApi } from '@/data/customer/pool/CustomerPoolApi';
import type { DealTakeLookDetail } from '@/data/customer/pool/types';
import { DealSubscription } from '@/screens/customer/record/DealSubscription';
import { auditCodes, showTakeLookStatus, subscribeTag, takeLookStatusColor } from '@/utils/orderStatus';

/** A customer's viewing of an estate, read-only. */
export default function CustomerTakeLookDetail() {
  const { id, reportId } = useParams('CustomerTakeLookDetail');
  const result = useRecord({ id, request: () => CustomerPoolApi.customerPoolTakeLook({ id }) });
  const flags = grantedFlags(useGrants());
  return (
    <RecordPage
      title="带看单"
      result={result}
      tabs={[
        {
          title: '带看信息',
          // `customPhone` can hold several numbers joined by commas, and the part before the first
          // comma is the one passed on: 'a,b' gives 'a'. Without a phone the result is undefined.
          content: (takeLook) => (
            <OrderSheet>
              <RecordStatus state={stateOf(takeLook)} tag={subscribeTag(takeLook)} />
              <Section title="报备信息">
                <ReportInfo
                  order={takeLook}
                  times={{ 报备时间: takeLook.reportCreateTime, 预计到访时间: takeLook.expectArriveTime }}
                  phones={takeLook.customPhone?.split(',')[0]}
                  hasCaseInfo={flags.hasCaseInfo}
                />
              </Section>
              <Section title="带看信息">
                <TakeLookInfo takeLook={takeLook} hasReportInfo={flags.hasReportInfo} />
              </Section>
              <Subscriptions takeLook={takeLook} />
            </OrderSheet>
          ),
        },
        { title: '项目进度', standalone: <OperationProjectScheduleTimeline id={reportId} /> },
      ]}
    />
  );
}

/**
 * Text and colour come from the same `status`, so the banner's two halves can't disagree.
 */
const stateOf = ({ status }: Partial<DealTakeLookDetail>) => ({
  text: showTakeLookStatus(status),
  color: takeLookStatusColor(status),
});

/**
 * Needs both a passed viewing and the read grant; otherwise not even the heading appears. When
 * both hold but the record has no `subscribeLists`, the section is drawn without entries.
 */
function Subscriptions({ takeLook }: { takeLook: Partial<DealTakeLookDetail> }) {
  const granted = useGrants();
  const { status, subscribeLists } = takeLook;
  if (status !== auditCodes.passed || !granted('estateOperationReadSubscribeBtn')) return null;
  return (
    <EntrySection title="已录认购">
      {(subscribeLists ?? []).map((entry) => (
        <DealSubscription key={entry.subscribeId} entry={entry} takeLook={takeLook} showTriangle />
      ))}
    </EntrySection>
  );
}
