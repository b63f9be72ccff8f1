/*
 * Gives `NoteForm` a function that turns the typed memo into a request for the subscription in the
 * route's parameters, together with the message after a success and the step back that follows it.
 */
import { NoteForm } from '@/component/records/NoteForm';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { EstateOperationApi } from '@/data/estateOperation/EstateOperationApi';

/** Writes a note about a subscription. */
export default function AddEstateFollowInfo() {
  const { subscribeId } = useParams('AddEstateFollowInfo');
  return (
    <NoteForm
      title="跟进信息"
      placeholder="请输入跟进详情"
      emptyText="请输入详细跟进内容"
      maxLength={100}
      alwaysAsks
      submit={(memo) => ({
        request: () => EstateOperationApi.addFollow({ memo, sourceId: subscribeId, sourceType: 3 }),
        success: '跟进成功',
        delay: 1000,
        next: NavigationService.goBack,
      })}
    />
  );
}
