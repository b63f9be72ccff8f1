import { HANDLED_BY_CALLER } from '@/core/httpRequest';
import { NavigationService } from '@/core/NavigationService';
import { ifStillOnPage } from '@/core/openPages';
import { NoteForm, type NoteFormProps } from './NoteForm';

interface RejectReasonProps<Result> extends Omit<NoteFormProps<Result>, 'title' | 'placeholder' | 'draft'> {
  /** Keeps the typed reason while the user returns to the record's page to see what has changed. */
  draft?: { current: string };
}

/** A page for entering why a record is rejected. */
export const RejectReason = <Result,>({ draft, submit, ...props }: RejectReasonProps<Result>) => (
  <NoteForm
    {...props}
    title="驳回原因"
    placeholder="请输入驳回原因"
    draft={draft?.current}
    submit={(reason) => ({
      ...submit(reason),
      onApiError: ifStillOnPage(({ code }) => {
        if (code !== HANDLED_BY_CALLER) return;
        if (draft) draft.current = reason;
        // Back to the record's page: the user must see what has changed before rejecting it.
        NavigationService.goBack();
      }),
    })}
  />
);
