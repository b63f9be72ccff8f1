import { OrderReject } from '@/component/orders/detail/OrderReject';
import { useParams } from '@/core/hooks';

export default function EstateTakeLookTurnBack() {
  return <OrderReject kind="takeLook" {...useParams('EstateTakeLookTurnBack')} />;
}
