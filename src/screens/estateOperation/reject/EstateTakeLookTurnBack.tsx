import { OrderReject } from '@/component/orders/detail/OrderReject';
import { useParams } from '@/core/hooks';

export default function EstateTakeLookTurnBack() {
  const { id, onlyAsShown } = useParams('EstateTakeLookTurnBack');
  return <OrderReject kind="takeLook" id={id} onlyAsShown={onlyAsShown} />;
}
