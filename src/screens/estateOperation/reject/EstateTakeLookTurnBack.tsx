/*
 * Passes the route's parameters on to `OrderReject`, for a viewing.
 */
import { useParams } from '@/core/hooks';
import { OrderReject } from './OrderReject';

export default function EstateTakeLookTurnBack() {
  return <OrderReject kind="takeLook" {...useParams('EstateTakeLookTurnBack')} />;
}
