/*
 * Shows a draft contract or a sale in three tabs: the order itself, its subscription and the
 * project's progress. The order drives the page's own loading through `result`, while the
 * subscription is loaded separately and handles its own waiting and failure inside its tab.
 */
import { LoadingFailed } from '@/component/LoadingFailed';
import { OperationProjectScheduleTimeline } from '@/component/orders/detail/timelines';
import { RecordPage } from '@/component/records/RecordPage';
import { SkeletonLoader } from '@/component/zvComponent/lists/SkeletonLoader';
import { useParams } from '@/core/hooks';
import { useSignSaleDetail, useSubscribeDetail } from '@/data/estateOperation/useOrderRecords';
import { OperationSubscribeInfoView } from '../subscribe/OperationSubscribeInfoView';
import { OperationSignSaleInfoView } from './OperationSignSaleInfoView';

/** A draft contract (草网签) or a sale, with its subscription. */
export default function EstateDraftDetail() {
  const { id, status, type, reportId, subscribeId, hasReportInfo, hasCaseInfo } =
    useParams('EstateDraftDetail');
  // Only type 0 is a draft contract; any other value, even a missing one, is treated as a sale.
  // The choice also sets the titles: type 0 gives '草网签' for the page and '草网签信息' for the first
  // tab.
  const isSale = type !== 0;
  const title = isSale ? '成销' : '草网签';
  const result = useSignSaleDetail(id, isSale, status);
  // The record is tested before `hasFailed`, so a subscription that is present is shown even if a
  // failure is reported too.
  const { record: subscription, hasFailed, reload } = useSubscribeDetail(subscribeId);
  return (
    <RecordPage
      title={title}
      result={result}
      tabs={[
        {
          title: `${title}信息`,
          content: (order) => <OperationSignSaleInfoView order={order} isSale={isSale} />,
        },
        {
          title: '认购信息',
          standalone: subscription ? (
            <OperationSubscribeInfoView
              id={subscribeId}
              subscription={subscription}
              flags={{ hasReportInfo, hasCaseInfo }}
              isSigned
            />
          ) : hasFailed ? (
            <LoadingFailed onRetry={reload} />
          ) : (
            <SkeletonLoader _Type="estateOperationDetail" />
          ),
        },
        { title: '项目进度', standalone: <OperationProjectScheduleTimeline id={reportId} /> },
      ]}
    />
  );
}
