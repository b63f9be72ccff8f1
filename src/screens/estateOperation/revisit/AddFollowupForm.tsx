/*
 * Fills the shared visit form with the wording and request for a revisit, and shows the report of
 * the viewing that the revisit belongs to.
 */
import { useParams } from '@/core/hooks';
import { EstateOperationApi } from '@/data/estateOperation/EstateOperationApi';
import { orderCommand } from '@/screens/estateOperation/orderCommand';
import { useRevisitReport } from '@/screens/estateOperation/takeLook/TakeLookReport';
import { VisitForm } from '@/screens/estateOperation/takeLook/VisitForm';

/** Records a customer's revisit to an estate. */
export default function AddFollowupForm() {
  const { id: takeLookId } = useParams('AddFollowupForm');
  const { report, isReady } = useRevisitReport(takeLookId);
  // The key remounts the form when the viewing changes, so that a time or photos chosen for one
  // viewing aren't saved under another.
  return (
    <VisitForm
      key={takeLookId}
      visit="复访"
      isReady={isReady}
      noTimeText="请选择复访时间"
      noPhotosText="请选择复访单"
      save={(takeLookTime, images) =>
        orderCommand({
          isForm: true,
          request: () => EstateOperationApi.submitTakeLookAgain({ takeLookId, takeLookTime, images }),
          success: '保存成功',
        })
      }
    >
      {report}
    </VisitForm>
  );
}
