/*
 * Turns an audit decision into a `verifyContract` request and supplies the buttons and dialog that
 * trigger it. Both decisions are built by `audit`, which wraps the request in `ifUnchanged`.
 * Approval runs as soon as its button is pressed, whereas rejection only opens the dialog through
 * the `reason` ref and sends its request once a text is submitted.
 */
import { useRef } from 'react';
import { AskText } from '@/component/AskText';
import type { BarAction } from '@/component/records/ActionBar';
import { AppImages } from '@/component/zvComponent/images';
import type { DialogHandle } from '@/component/zvComponent/overlays/Dialog';
import type { IfUnchanged } from '@/core/ifUnchanged';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { EstateApi } from '@/data/estate/EstateApi';
import { estateAudit } from '@/data/estate/estateStatuses';
import type { EstateAudit } from '@/data/estate/types';
import type { AuthorityKey } from '@/utils/authority';

interface AuditOptions {
  subject: Pick<EstateAudit, 'houseId' | 'type' | 'contractType'>;
  grant: AuthorityKey;
  passText: string;
  /**
   * Reaches only the dialog, as `isWanted`; neither button reads it.
   */
  isPending: boolean;
  /** Prevents auditing outdated data. */
  ifUnchanged: IfUnchanged;
  failure?: string;
}

/**
 * Returns buttons that reject or approve an estate's facts or its contract, then close the page. The page
 * must render `dialog`, in which the user enters the reason for a rejection.
 */
export function useEstateAudit({ subject, grant, passText, isPending, ifUnchanged, failure }: AuditOptions) {
  const reason = useRef<DialogHandle>(null);
  // Describes the request without starting it, so that `runAction` and the dialog's `submit` can
  // both use it. The decision is spread over `subject`, which names what is audited. An approval
  // carries no `remark`.
  const audit = (result: Pick<EstateAudit, 'status' | 'remark'>, success: string) => ({
    request: ifUnchanged(() => EstateApi.verifyContract({ ...subject, ...result })),
    success,
    failure,
    next: NavigationService.goBack,
  });
  const actions: BarAction[] = [
    {
      text: '驳回',
      type: 'danger',
      icon: AppImages.estateRejectIcon,
      grant,
      // The ref is null until `dialog` is mounted, and pressing the button then does nothing.
      onPress: () => reason.current?.open(),
    },
    {
      text: passText,
      type: 'success',
      icon: AppImages.estatePassIcon,
      grant,
      onPress: () => runAction(audit({ status: estateAudit.passed }, '审核通过成功')),
    },
  ];
  const dialog = (
    <AskText
      ref={reason}
      title="驳回原因"
      isWanted={isPending}
      placeholder="请输入驳回原因"
      submit={(remark) => audit({ status: estateAudit.rejected, remark }, '驳回成功')}
    />
  );
  return { actions, dialog };
}
