/*
 * Shows one viewing in two tabs: its details, and the project schedule of the report it belongs
 * to. The route's `id` loads the viewing, and the first tab builds its sections from that record.
 * The schedule needs only `reportId`, so it does not use the loaded record. A tap on a listed
 * subscription goes through `openRecord`, which takes the deal's ids along to the next page.
 */
import { EntrySection } from '@/component/orders/detail/EntrySection';
import { OrderSheet } from '@/component/orders/detail/OrderSheet';
import { SiteRows } from '@/component/orders/detail/people';
import { TakeLookInfo } from '@/component/orders/detail/TakeLookInfo';
import { OperationProjectScheduleTimeline } from '@/component/orders/detail/timelines';
import { SubscribeEntry } from '@/component/orders/SubscribeEntry';
import { RecordPage } from '@/component/records/RecordPage';
import { RecordRows } from '@/component/records/RecordRows';
import { Section } from '@/component/records/Section';
import { useParams } from '@/core/hooks';
import { useRecord } from '@/core/useRecord';
import { OrderKind } from '@/data/estateOperation/codes';
import { EstateOperationApi } from '@/data/estateOperation/EstateOperationApi';
import { auditCodes, auditStates, wordedState } from '@/utils/orderStatus';
import { openRecord } from './openRecord';
import { RecordHead } from './RecordHead';

/** A viewing, as shown to the store's channel staff. */
export default function InnerCanalTakeLookDetail() {
  // `id` is the viewing's own id, so it is handed on as `takeLookId` when a subscription is
  // opened. `reportId` is passed on unchanged and also selects the schedule.
  const { id, reportId } = useParams('InnerCanalTakeLookDetail');
  const result = useRecord({ id, request: EstateOperationApi.getTakeLookDetail });
  return (
    <RecordPage
      title="带看单"
      result={result}
      tabs={[
        {
          title: '带看信息',
          // Subscriptions are listed only once the viewing has passed its audit. For another
          // status the `&&` yields false, and for a passed viewing without a list it yields null
          // or undefined; `|| []` turns these into an empty array, so `map` can run. `{...entry}`
          // comes before `onOpen`, so no field of the entry can replace the handler.
          content: (takeLook) => (
            <OrderSheet>
              <RecordHead state={wordedState(auditStates, takeLook)} order={takeLook} />
              <Section title="报备信息">
                <RecordRows
                  rows={[
                    { label: '报备单号', value: takeLook.reportNum, copy: true },
                    { label: '报备时间', value: takeLook.reportCreateTime },
                    { label: '楼盘名称', value: takeLook.estateName, lines: 2 },
                    { label: '楼盘地址', value: takeLook.estateAddress, lines: 100 },
                  ]}
                />
                <SiteRows contacts={takeLook.contactList} isGroup />
              </Section>
              <Section title="带看信息">
                <TakeLookInfo takeLook={takeLook} hasReportInfo isShort />
              </Section>
              <EntrySection title="已录认购">
                {((takeLook.status === auditCodes.passed && takeLook.newHouseSubscribeListVOS) || []).map(
                  (entry) => (
                    <SubscribeEntry
                      key={entry.subscribeId}
                      {...entry}
                      showTriangle
                      onOpen={() =>
                        openRecord(OrderKind.subscribe, {
                          reportId,
                          takeLookId: id,
                          subscribeId: entry.subscribeId,
                        })
                      }
                    />
                  ),
                )}
              </EntrySection>
            </OrderSheet>
          ),
        },
        { title: '项目进度', standalone: <OperationProjectScheduleTimeline id={reportId} /> },
      ]}
    />
  );
}
