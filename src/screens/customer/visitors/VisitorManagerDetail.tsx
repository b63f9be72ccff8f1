/*
 * Loads one visitor by the id from the route and shows their summary above their visit history.
 * RecordPage receives the result and hands the visitor to both the actions and the content. The
 * second action depends on isCustomer: it opens the existing customer or starts a new one.
 */
import { RecordPage } from '@/component/records/RecordPage';
import { AppImages } from '@/component/zvComponent/images';
import { useParams } from '@/core/hooks';
import { useRecord } from '@/core/useRecord';
import { VisitorApi } from '@/data/customer/VisitorApi';
import { enterVisitor, isCustomer, openCustomer, useVisitorCall } from './useVisitor';
import { VisitHistory } from './VisitHistory';
import { VisitorSummary } from './VisitorSummary';

/** A visitor, and the estate pages that they have opened. */
export default function VisitorManagerDetail() {
  // The history is queried with this id too, so it belongs to the same visitor as the record.
  const { id } = useParams('VisitorManagerDetail');
  const result = useRecord({ id, request: () => VisitorApi.visitorManagerDetail({ id }) });
  const call = useVisitorCall();
  return (
    <RecordPage
      title="访客详情"
      skeleton="page"
      result={result}
      actions={(visitor) => [
        { text: '打电话', plain: true, icon: AppImages.customerOrangePhoneImg, onPress: () => call(visitor) },
        isCustomer(visitor)
          ? {
              text: '查看客源详情',
              icon: AppImages.visitorManagerDetail,
              onPress: () => openCustomer(visitor),
            }
          : { text: '录入客源', icon: AppImages.visitorManagerAdd, onPress: () => enterVisitor(visitor) },
      ]}
    >
      {(visitor) => (
        <>
          <VisitorSummary visitor={visitor} />
          <VisitHistory visitorId={id} />
        </>
      )}
    </RecordPage>
  );
}
