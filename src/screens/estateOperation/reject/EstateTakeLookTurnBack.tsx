import { OrderReject } from '@/component/orders/detail/OrderReject';
import { useParams } from '@/core/hooks';

export default function EstateTakeLookTurnBack() {
  const { id } = useParams('EstateTakeLookTurnBack');
  return <OrderReject kind="takeLook" id={id} />;
}
