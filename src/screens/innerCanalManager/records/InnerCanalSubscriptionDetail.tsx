/*
 * Shows one subscription in three tabs. The route's `id` loads the record through `useRecord` and
 * also selects the follow-up list, while `reportId` selects the project schedule. The first tab
 * renders from the loaded record; the other two need only the route's ids.
 */
import {
  OperationFollowInfoList,
  OperationProjectScheduleTimeline,
} from '@/component/orders/detail/timelines';
import { RecordPage } from '@/component/records/RecordPage';
import { useParams } from '@/core/hooks';
import { useRecord } from '@/core/useRecord';
import { EstateOperationApi } from '@/data/estateOperation/EstateOperationApi';
import { SubscribeInfoView } from './SubscribeInfoView';

/** A subscription (认购单): the home that a customer has reserved. */
export default function InnerCanalSubscriptionDetail() {
  // The schedule is looked up by the report that the deal began with, not by this subscription.
  const { id, reportId } = useParams('InnerCanalSubscriptionDetail');
  const result = useRecord({ id, request: EstateOperationApi.subscribeDetail });
  return (
    <RecordPage
      title="认购单"
      result={result}
      tabs={[
        { title: '认购信息', content: (subscription) => <SubscribeInfoView subscription={subscription} /> },
        { title: '项目进度', standalone: <OperationProjectScheduleTimeline id={reportId} /> },
        { title: '跟进信息', standalone: <OperationFollowInfoList id={id} /> },
      ]}
    />
  );
}
