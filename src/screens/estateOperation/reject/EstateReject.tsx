/*
 * Translates the route's `rejectType` for `OrderReject`: 0 means a report, and any other number a
 * subscription.
 */
import { useParams } from '@/core/hooks';
import { OrderReject } from './OrderReject';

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
