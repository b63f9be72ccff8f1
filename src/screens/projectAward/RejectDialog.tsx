import { type Ref, useImperativeHandle, useRef } from 'react';
import type { DialogHandle } from '@/component/zvComponent/layers/Dialog';
import { TextInputModal } from '@/component/zvComponent/layers/TextInputModal';

interface RejectDialogProps {
  ref: Ref<DialogHandle>;
  onReject: (reason: string) => void;
}

/** Asks why applications are rejected. */
export function RejectDialog({ ref, onReject }: RejectDialogProps) {
  const modal = useRef<DialogHandle>(null);
  const close = () => modal.current?.close();
  useImperativeHandle(ref, () => ({ open: () => modal.current?.open(), close }));
  return (
    <TextInputModal
      ref={modal}
      title="请输入驳回原因"
      placeholder="限50字"
      maxNumber={50}
      commitText="确认"
      takesEmpty
      commitFunc={(reason) => {
        close();
        onReject(reason.trim());
      }}
    />
  );
}
