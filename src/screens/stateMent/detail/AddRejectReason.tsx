import { RejectReason } from '@/component/records/RejectReason';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { actions } from '@/store/Actions';

/** The page on which a developer's statement is rejected. */
export default function AddRejectReason() {
  const { settlementId, settlementNo, onlyAsShown } = useParams('AddRejectReason');
  return (
    <RejectReason
      submit={(message) => ({
        request: onlyAsShown(() =>
          actions.updateSettlementStatus({
            message,
            operateType: 1,
            settlementId,
            settlementNo,
            settlementStatus: 2,
          }),
        ),
        next: () => NavigationService.goPage({}, 'StateMent'),
      })}
    />
  );
}
