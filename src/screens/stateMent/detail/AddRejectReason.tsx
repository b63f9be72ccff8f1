/*
 * Lets the user enter a reason and sends it along with the rejected status. The page only
 * describes the request; `RejectReason` receives it from `submit`, once there is a message.
 */
import { RejectReason } from '@/component/records/RejectReason';
import { useParams } from '@/core/hooks';
import { StateMentApi } from '@/data/stateMent/StateMentApi';
import { stateMentCodes } from '@/utils/statusFlow';

/** Rejects a developer's statement, with a reason. */
export default function AddRejectReason() {
  // `ifUnchanged` is called without a fallback, so whoever opens this page must pass it.
  const { settlementId, settlementNo, ifUnchanged, draft } = useParams('AddRejectReason');
  return (
    <RejectReason
      draft={draft}
      submit={(message) => ({
        request: ifUnchanged(() =>
          StateMentApi.updateSettlementStatus({
            message,
            operateType: 1,
            settlementId,
            settlementNo,
            settlementStatus: stateMentCodes.rejected,
          }),
        ),
        returnsTo: 'StateMent',
      })}
    />
  );
}
