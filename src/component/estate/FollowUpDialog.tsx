/*
 * Asks for a follow-up note on one estate and sends it; AskText holds the draft, runs the request
 * and closes the dialog on success.
 */
import type { Ref } from 'react';
import type { DialogHandle } from '@/component/zvComponent/overlays/Dialog';
import { EstateApi } from '@/data/estate/EstateApi';
import { AskText } from './AskText';

interface FollowUpDialogProps {
  ref: Ref<DialogHandle>;
  estateId: string;
}

export const FollowUpDialog = ({ ref, estateId }: FollowUpDialogProps) => (
  <AskText
    ref={ref}
    title="写跟进"
    placeholder="此跟进信息不会对经纪人展示"
    submit={(content) => ({
      request: () => EstateApi.addEstateFollow({ id: estateId, content }),
      success: '提交成功',
    })}
  />
);
