import { Dialog } from '@/component/zvComponent/overlays/Dialog';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { runAction } from '@/core/runAction';
import { PointsActivityApi } from '@/data/pointsActivity/PointsActivityApi';
import type { PointsExchangeRecord } from '@/data/pointsActivity/types';
import { ExchangeCard } from './modals/ExchangeCard';
import { PointsModal } from './modals/PointsModal';

const verify = ({ exchangeCode }: PointsExchangeRecord) =>
  runAction({
    loading: '核销中...',
    request: () => PointsActivityApi.pointActivityAwardVerify({ code: exchangeCode ?? '' }),
    success: '核销成功',
    failure: '核销失败',
    onApiError: ({ errorMsg }) => {
      if (!errorMsg) return;
      // Replaces the toast with a dialog, which stays until the user closes it.
      Toast.clear();
      Dialog.show({ title: '提示', content: errorMsg, contentStyle: { textAlign: 'center' } });
    },
  });

/** Shows a product that was bought with points. The user can confirm that it was handed out. */
export const openExchange = (record: PointsExchangeRecord) =>
  PointsModal.show(<ExchangeCard record={record} onConfirm={() => verify(record)} />, {
    hasOwnButtons: true,
  });

export const findExchange = (code: string) =>
  runAction({
    checks: [[!code, '请输入兑换号']],
    loading: '查找中...',
    request: () => PointsActivityApi.pointActivityAwardConfirm({ code }),
    changesNothing: true,
    failure: '查找失败',
    next: (record) => {
      if (record) openExchange(record);
    },
  });
