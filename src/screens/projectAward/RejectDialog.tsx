import type { RefObject } from 'react';
import { AskText } from '@/component/AskText';
import type { DialogHandle } from '@/component/zvComponent/overlays/Dialog';
import { type Awards, rejection } from './decideAwards';

interface RejectDialogProps {
  ref: RefObject<DialogHandle | null>;
  awards: Awards;
  onApiError?: () => void;
}

/** Rejects applications. If one has changed, the dialog closes, but keeps the reason for the next try. */
export const RejectDialog = ({ ref, awards, onApiError }: RejectDialogProps) => (
  <AskText
    ref={ref}
    title="请输入驳回原因"
    placeholder="限50字"
    maxNumber={50}
    commitText="确认"
    takesEmpty
    isWanted={awards.length > 0}
    submit={(text) => {
      const reason = text.trim();
      if (!reason) ref.current?.close();
      return rejection({ awards, onApiError }, reason);
    }}
  />
);
