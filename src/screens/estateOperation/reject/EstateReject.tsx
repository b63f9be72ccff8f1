import { OrderReject } from '@/component/orders/detail/OrderReject';
import { useParams } from '@/core/hooks';

/** Rejects a report or a subscription. */
export default function EstateReject() {
  const { houseVerifyId, rejectType, ifUnchanged, draft } = useParams('EstateReject');
  return (
    <OrderReject
      kind={rejectType === 0 ? 'report' : 'subscribe'}
      id={houseVerifyId}
      ifUnchanged={ifUnchanged}
      draft={draft}
    />
  );
}
