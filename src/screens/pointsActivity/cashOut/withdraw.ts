import { Dialog } from '@/component/zvComponent/overlays/Dialog';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { AppStorage } from '@/core/AppStorage';
import { type ComparedFields, fingerprint } from '@/core/comparedFields';
import { refuse } from '@/core/ifUnchanged';
import { PendingChangeError } from '@/core/requestErrors';
import { runAction } from '@/core/runAction';
import { PointsActivityApi } from '@/data/pointsActivity/PointsActivityApi';
import type { PayAccount } from '@/data/pointsActivity/types';
import { actions } from '@/store/Actions';
import { appStore } from '@/store/appStore';
import { centsOf } from '@/utils/amounts';

const SMALLEST_CENTS = 888;

const payee: ComparedFields<PayAccount> = { accountId: true, accountName: true };

interface Withdrawal {
  /** As typed, in yuan. */
  amount: string;
  /** Called if the balance is insufficient. */
  onShort: () => void;
  onDone: () => void;
}

/** Blocks a second withdrawal, also while the first one still checks the balance. */
let isUnderWay = false;

/** Withdraws the amount to the bound account shown on the page, after checking the current balance. */
export const withdraw = (withdrawal: Withdrawal) =>
  runAction({
    checks: [[centsOf(withdrawal.amount) < SMALLEST_CENTS, '提现金额8.88元起']],
    loading: '提现中',
    request: async () => {
      if (isUnderWay) throw new PendingChangeError();
      isUnderWay = true;
      try {
        return await send(withdrawal);
      } finally {
        isUnderWay = false;
      }
    },
    failure: '提现失败',
    onSuccess: withdrawal.onDone,
    staysOnPage: true,
    next: () =>
      Dialog.show({
        title: '提示',
        content: '您的提现申请已经收到\n稍后请留意支付宝到账通知',
        contentStyle: { textAlign: 'center' },
      }),
  });

async function send({ amount, onShort }: Withdrawal) {
  const userId = AppStorage.get('userId') ?? '';
  const balance = await PointsActivityApi.pointActivityEnvelopesBalance({ userId });
  if (balance === undefined) return undefined;
  if (centsOf(balance) < centsOf(amount)) {
    Toast.show('金额不足');
    onShort();
    return undefined;
  }
  const { accountInfo: shown } = appStore.getState().pointsActivity;
  await actions.getPayAccountInfo();
  const { accountInfo } = appStore.getState().pointsActivity;
  // Without the login right, the account stays unknown, and the request has already shown the reason.
  if (accountInfo === null) Toast.show('请绑定您的支付宝帐号');
  if (!accountInfo) return undefined;
  // `shown` is undefined if the user taps before the page has loaded the account.
  if (shown !== undefined && fingerprint(accountInfo, payee) !== fingerprint(shown, payee)) refuse();
  return PointsActivityApi.pointActivityEnvelopesWithdrawal({
    ...accountInfo,
    title: '注册领红包',
    payeeName: accountInfo.accountName ?? '',
    transAmount: String(Number(amount)),
    userId,
  });
}
