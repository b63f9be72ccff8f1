/*
 * Sends a new note about the customer named in the route params. The shared form supplies the
 * text, and this page supplies the request and the step back after success.
 */
import { NoteForm } from '@/component/records/NoteForm';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { CustomerApi } from '@/data/customer/CustomerApi';

/** Writes a note about a customer. */
export default function AddFollow() {
  const { customId } = useParams('AddFollow');
  return (
    <NoteForm
      title="跟进信息"
      placeholder="请输入跟进详情"
      emptyText="请输入详细跟进内容"
      submit={(memo) => ({
        request: () => CustomerApi.getCustomerAddFollow({ memo, customId }),
        success: '跟进成功',
        next: NavigationService.goBack,
      })}
    />
  );
}
