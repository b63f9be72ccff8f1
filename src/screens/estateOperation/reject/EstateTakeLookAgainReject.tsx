/*
 * Passes the route's parameters on to `OrderReject`, for a revisit.
 */
import { useParams } from '@/core/hooks';
import { OrderReject } from './OrderReject';

export default function EstateTakeLookAgainReject() {
  return <OrderReject kind="takeLookAgain" {...useParams('EstateTakeLookAgainReject')} />;
}
