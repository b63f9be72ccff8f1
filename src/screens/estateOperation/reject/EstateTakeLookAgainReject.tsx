import { OrderReject } from '@/component/orders/detail/OrderReject';
import { useParams } from '@/core/hooks';

export default function EstateTakeLookAgainReject() {
  const { id } = useParams('EstateTakeLookAgainReject');
  return <OrderReject kind="takeLookAgain" id={id} />;
}
