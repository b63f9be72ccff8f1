import { RejectReason } from '@/component/records/RejectReason';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { actions } from '@/store/Actions';
import { stateMentCodes } from '@/utils/statusFlow';

/** The page on which a developer's statement is rejected. */
export default function AddRejectReason() {
  const { settlementId, settlementNo, onlyAsShown, draft } = useParams('AddRejectReason');
  return (
    <RejectReason
      draft={draft}
      submit={(message) => ({
        request: onlyAsShown(() =>
          actions.updateSettlementStatus({
            message,
            operateType: 1,
            settlementId,
            settlementNo,
            settlementStatus: stateMentCodes.rejected,
          }),
        ),
        next: () => NavigationService.goPage({}, 'StateMent'),
      })}
    />
  );
}
