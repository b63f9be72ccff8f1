/*
 * Submits and deletes award applications through `runAction`, which receives the checks, the texts
 * and the request. Applying has one special outcome: if the agent has no account for the payment,
 * a dialog offers the page where accounts are managed.
 */
import { Dialog } from '@/component/zvComponent/overlays/Dialog';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { NavigationService } from '@/core/NavigationService';
import { type Action, runAction } from '@/core/runAction';
import { ProjectAwardApi } from '@/data/projectAward/ProjectAwardApi';

/** Response code: the agent has no account to which the award could be paid. */
const NO_PAY_ACCOUNT = -501;

const offerPayAccount = (reason?: string | null) => {
  // Clears the toast, since the dialog shows the same text.
  Toast.clear();
  Dialog.show({
    type: 'confirm',
    title: '提示',
    content: reason ?? '',
    rightText: '去完善',
    // The dialog is hidden only if `goPage` reports success, so it stays open when the navigation
    // doesn't take place.
    onConfirm: () => {
      if (NavigationService.goPage({}, 'CashoutAccountManage')) Dialog.hide();
    },
  });
};

export const APPLY_QUESTION = '是否确认提交项目奖申请';

/**
 * `onApiError` is taken out of the options so that it can be wrapped below; the others pass
 * through unchanged. An empty selection is caught by `checks`.
 */
export const applyForAwards = (
  takeLookIds: string[],
  { onApiError, ...more }: Pick<Action<unknown>, 'question' | 'onSuccess' | 'next' | 'onApiError'>,
) =>
  runAction({
    ...more,
    checks: [[takeLookIds.length === 0, '请选择带看单']],
    loading: '申请中...',
    request: () => ProjectAwardApi.applyApplication(takeLookIds),
    success: '申请成功',
    failure: '申请失败',
    // The missing account is handled here and the caller's `onApiError` is not called for it.
    // Every other code goes to the caller, if it gave a handler.
    onApiError: (answer) => {
      if (answer.code === NO_PAY_ACCOUNT) offerPayAccount(answer.errorMsg);
      else onApiError?.(answer);
    },
  });

export const deleteAward = (takeLookId: string, next?: () => void) =>
  runAction({
    question: '是否确认删除',
    loading: '删除中...',
    request: () => ProjectAwardApi.deleteApplication({ takeLookId }),
    success: '删除成功',
    failure: '删除失败',
    next,
  });
