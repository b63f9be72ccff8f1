import type { RefObject } from 'react';
import type { DialogHandle } from '@/component/zvComponent/overlays/Dialog';
import { TextInputModal } from '@/component/zvComponent/overlays/TextInputModal';
import { runAction } from '@/core/runAction';
import { EstateApi } from '@/data/estate/EstateApi';

interface FollowUpDialogProps {
  ref: RefObject<DialogHandle | null>;
  estateId: string;
}

/** Closes when the follow-up is submitted, and doesn't keep its text, even if the backend refuses it. */
export const FollowUpDialog = ({ ref, estateId }: FollowUpDialogProps) => (
  <TextInputModal
    ref={ref}
    title="写跟进"
    placeholder="此跟进信息不会对经纪人展示"
    maxNumber={200}
    commitFunc={(content) => {
      ref.current?.close();
      runAction({
        request: () => EstateApi.addEstateFollow({ id: estateId, content }),
        success: '提交成功',
      });
    }}
  />
);
