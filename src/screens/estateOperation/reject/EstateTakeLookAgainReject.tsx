import { OrderReject } from '@/component/orders/detail/OrderReject';
import { useParams } from '@/core/hooks';

export default function EstateTakeLookAgainReject() {
  return <OrderReject kind="takeLookAgain" {...useParams('EstateTakeLookAgainReject')} />;
}
