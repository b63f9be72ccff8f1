/*
 * Shows a subscription in three tabs, of which the first is drawn from the loaded record. The
 * other two are standalone and get just an id, so they don't depend on that record. The grants are
 * turned into flags that tell the sheet what to show.
 */
import { SubscribeSheet } from '@/component/orders/detail/SubscribeSheet';
import {
  OperationFollowInfoList,
  OperationProjectScheduleTimeline,
} from '@/component/orders/detail/timelines';
import { grantedFlags } from '@/component/orders/detail/viewFlags';
import { RecordPage } from '@/component/records/RecordPage';
import { useGrants } from '@/core/grants';
import { useParams } from '@/core/hooks';
import { useRecord } from '@/core/useRecord';
import { CustomerPoolApi } from '@/data/customer/pool/CustomerPoolApi';
import { subscribeCodes, subscribeStates } from '@/utils/orderStatus';

/** A customer's subscription (认购单), read-only. */
export default function CustomeSubscribeDetail() {
  // The two ids aren't interchangeable: the progress tab needs the report's, while the record and
  // the follow-ups use the subscription's.
  const { id, reportId } = useParams('CustomeSubscribeDetail');
  // The wrapper is needed because this API method takes an object with the id.
  const result = useRecord({ id, request: () => CustomerPoolApi.customerPoolSubscribe({ id }) });
  const flags = grantedFlags(useGrants());
  return (
    <RecordPage
      title="认购单"
      result={result}
      tabs={[
        {
          title: '认购信息',
          // A missing status becomes -1, so that the state lookup always has a number as its key.
          // The rejection test compares the status as it came.
          content: (subscription) => (
            <SubscribeSheet
              subscription={subscription}
              state={subscribeStates[subscription.status ?? -1]}
              isRejected={subscription.status === subscribeCodes.rejected}
              number={subscription.subscribeNo}
              phones={subscription.customPhone}
              flags={flags}
            />
          ),
        },
        { title: '项目进度', standalone: <OperationProjectScheduleTimeline id={reportId} /> },
        { title: '跟进信息', standalone: <OperationFollowInfoList id={id} /> },
      ]}
    />
  );
}
