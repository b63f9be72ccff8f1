/*
 * Serves two kinds of order with one page: the type param picks the request and the titles, while
 * the layout stays the same. The order and its subscription are loaded side by side, each for its
 * own tab, and a third tab shows the project's progress by report id.
 */
import { OperationProjectScheduleTimeline } from '@/component/orders/detail/timelines';
import { LoadedTab } from '@/component/records/LoadedTab';
import { RecordPage } from '@/component/records/RecordPage';
import { useParams } from '@/core/hooks';
import { useRecord } from '@/core/useRecord';
import { EstateOperationApi } from '@/data/estateOperation/EstateOperationApi';
import { SignSaleInfoView } from './SignSaleInfoView';
import { SubscribeInfoView } from './SubscribeInfoView';

/**
 * Taken off the object once, so these functions run without EstateOperationApi as their "this".
 */
const { getEstateDraftDetailInfo, getFinishedSaleDetailInfo, subscribeDetail } = EstateOperationApi;

/** A draft contract (草网签) or a sale, with its subscription. */
export default function InnerCanalSigningDetail() {
  const { id, reportId, subscribeId, type } = useParams('InnerCanalSignDetail');
  // Type 0 is a draft contract; any other value counts as a sale.
  const isSale = type !== 0;
  const title = isSale ? '成销' : '草网签';
  const result = useRecord({ id, request: isSale ? getFinishedSaleDetailInfo : getEstateDraftDetailInfo });
  // Requested when the page opens, not when its tab is chosen.
  const subscription = useRecord({ id: subscribeId, request: subscribeDetail });
  return (
    <RecordPage
      title={title}
      result={result}
      tabs={[
        {
          title: `${title}信息`,
          content: (order) => (
            <SignSaleInfoView order={order} isSale={isSale} reportId={reportId} subscribeId={subscribeId} />
          ),
        },
        {
          title: '认购信息',
          standalone: (
            <LoadedTab result={subscription}>
              {(record) => (
                <SubscribeInfoView subscription={record} statusString={result.record?.statusString ?? ''} />
              )}
            </LoadedTab>
          ),
        },
        { title: '项目进度', standalone: <OperationProjectScheduleTimeline id={reportId} /> },
      ]}
    />
  );
}
