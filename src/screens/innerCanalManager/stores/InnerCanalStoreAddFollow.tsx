/*
 * Shows a form for a note of up to 100 characters and sends it with the store's id. `NoteForm`
 * gets the request and its messages as a description from `submit`, and returning to the previous
 * page is the next step.
 */
import { NoteForm } from '@/component/records/NoteForm';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { InnerCanalStoreApi } from '@/data/innerCanalManager/stores/InnerCanalStoreApi';

/** Writes a note about a store. */
export default function InnerCanalStoreAddFollow() {
  const { id: storeId } = useParams('InnerCanalStoreAddFollow');
  return (
    <NoteForm
      title="跟进信息"
      placeholder="请输入内容"
      emptyText="请输入详细跟进内容"
      maxLength={100}
      submit={(message) => ({
        loading: '跟进中...',
        // Deferred in a function, so building the description sends nothing yet.
        request: () => InnerCanalStoreApi.addFollowUp({ message, storeId }),
        success: '跟进成功',
        failure: '跟进失败',
        next: NavigationService.goBack,
      })}
    />
  );
}
