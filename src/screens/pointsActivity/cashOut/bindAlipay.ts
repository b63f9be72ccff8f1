import { Toast } from '@/component/zvComponent/overlays/Toast';
import { AppStorage } from '@/core/AppStorage';
import { reloadedAfterChange } from '@/core/reloads';
import { runAction } from '@/core/runAction';
import { authCodeIn } from '@/data/pointsActivity/authCode';
import { PointsActivityApi } from '@/data/pointsActivity/PointsActivityApi';
import { payConsent } from '@/platform/payConsent';
import { actions } from '@/store/Actions';
import { appStore } from '@/store/appStore';
import { AlipayBindingDialog } from './AlipayBindingDialog';

const FAILED = '绑定失败';

/**
 * Gets the user's account from the payment service and binds it. Once the user cancels, nothing more is sent.
 */
async function bind() {
  let isGivenUp = false;
  const givingUp = new Promise<void>((resolve) => {
    AlipayBindingDialog.show(() => {
      isGivenUp = true;
      resolve();
    });
  });
  let hideProgress: (() => void) | undefined;
  const fail = () => {
    Toast.fail(FAILED);
    return undefined;
  };
  try {
    const consent = await Promise.race([payConsent.ask(), givingUp]);
    if (isGivenUp) return undefined;
    const authCode = authCodeIn(consent);
    if (!authCode) return fail();
    hideProgress = Toast.zvLoading('处理中...');
    const user = await PointsActivityApi.getAlipayAccountInfo({ authCode });
    if (isGivenUp) return undefined;
    if (!user?.externalUserId) return fail();
    hideProgress = Toast.zvLoading('上传中');
    const answer = await PointsActivityApi.pointActivityEnvelopesBindAgentAccount({
      ...user,
      accountName: user.nickName ?? '',
      accountId: user.externalUserId,
      accountType: 1,
      userId: AppStorage.get('userId') ?? '',
    });
    // The page shows the account before the success message.
    await reloadedAfterChange();
    return answer;
  } finally {
    hideProgress?.();
    AlipayBindingDialog.hide();
  }
}

export const bindAlipay = () =>
  runAction({
    checks: [[!payConsent.isAvailable(), '当前版本暂不支持绑定支付宝']],
    loading: '绑定中...',
    request: bind,
    success: '绑定成功',
    failure: FAILED,
    onSuccess() {
      // If the reload has failed or is still pending, the account is unknown, not unbound.
      if (appStore.getState().pointsActivity.accountInfo === null)
        actions.updatePointsActivityParam('accountInfo', undefined);
    },
  });
