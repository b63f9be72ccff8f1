import { NoteForm, type NoteFormProps } from './NoteForm';

/** The page on which a checker says why he rejects a record. */
export const RejectReason = <Result,>(props: Omit<NoteFormProps<Result>, 'title' | 'placeholder'>) => (
  <NoteForm {...props} title="驳回原因" placeholder="请输入驳回原因" />
);
