import { RejectReason } from '@/component/records/RejectReason';
import { whileHere } from '@/core/currentPage';
import { useParams } from '@/core/hooks';
import { READ_BY_CALLER } from '@/core/httpRequest';
import { NavigationService } from '@/core/NavigationService';
import { StateMentApi } from '@/state/stateMent/StateMentApi';
import { stateMentCodes } from '@/utils/statusFlow';

/** The page on which a developer's statement is rejected. */
export default function AddRejectReason() {
  const { settlementId, settlementNo, onlyAsShown, draft } = useParams('AddRejectReason');
  return (
    <RejectReason
      draft={draft?.current}
      submit={(message) => ({
        request: onlyAsShown(() =>
          StateMentApi.updateSettlementStatus({
            message,
            operateType: 1,
            settlementId,
            settlementNo,
            settlementStatus: stateMentCodes.rejected,
          }),
        ),
        success: '驳回成功',
        next: () => NavigationService.goPage({}, 'StateMent'),
        onRefused: whileHere(({ code }) => {
          if (code !== READ_BY_CALLER) return;
          // He looks at the statement as it is now before he goes on.
          if (draft) draft.current = message;
          NavigationService.goBack();
        }),
      })}
    />
  );
}
