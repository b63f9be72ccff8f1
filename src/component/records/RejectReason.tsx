import { READ_BY_CALLER } from '@/core/httpRequest';
import { NavigationService } from '@/core/NavigationService';
import { ifStillOnPage } from '@/core/openPages';
import { NoteForm, type NoteFormProps } from './NoteForm';

interface RejectReasonProps<Result> extends Omit<NoteFormProps<Result>, 'title' | 'placeholder' | 'draft'> {
  /** The reason that was typed for a version that is no longer in force. The record's page keeps it. */
  draft?: { current: string };
}

/** The page on which a checker says why he rejects a record. */
export const RejectReason = <Result,>({ draft, submit, ...props }: RejectReasonProps<Result>) => (
  <NoteForm
    {...props}
    title="驳回原因"
    placeholder="请输入驳回原因"
    draft={draft?.current}
    submit={(reason) => ({
      ...submit(reason),
      onApiError: ifStillOnPage(({ code }) => {
        if (code !== READ_BY_CALLER) return;
        // He looks at the record as it is now before he goes on.
        if (draft) draft.current = reason;
        NavigationService.goBack();
      }),
    })}
  />
);
