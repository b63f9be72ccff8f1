import { OrderReject } from '@/component/orders/detail/OrderReject';
import { useParams } from '@/core/hooks';

export default function EstateTakeLookAgainReject() {
  const { id, onlyAsShown } = useParams('EstateTakeLookAgainReject');
  return <OrderReject kind="takeLookAgain" id={id} onlyAsShown={onlyAsShown} />;
}
