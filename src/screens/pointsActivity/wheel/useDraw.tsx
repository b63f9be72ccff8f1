/*
 * Runs one draw from the press to the result. The checks come first, then the request and the spin
 * run side by side, then the wheel comes to rest and the outcome is shown. The pace, returned with
 * the wheel's style, follows the same phases and goes back to idle at the end, whether the draw
 * worked or not.
 */
import { useState } from 'react';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { AppStorage } from '@/core/AppStorage';
import { isTimeout } from '@/core/requestErrors';
import { runAction } from '@/core/runAction';
import { PointsActivityApi } from '@/data/pointsActivity/PointsActivityApi';
import type { LuckWheelDetail } from '@/data/pointsActivity/types';
import { PointsModal } from '../modals/PointsModal';
import { WheelWin } from '../modals/WheelWin';
import { placeOf } from './geometry';
import { useWheel } from './useWheel';
import type { Pace } from './WheelLightRing';

const LATE_TEXT = '活动太过火爆，您的奖励稍后到账，请留意积分到账信息';

/**
 * Returns the first reason not to draw, or an empty string if there is none. Missing amounts count
 * as 0, so a cost of 20 with no known balance gives '积分不足'.
 */
function obstacle(detail: LuckWheelDetail | undefined) {
  if (!detail) return '活动加载中...';
  if (Number(detail.lotteryIntegral ?? 0) > Number(detail.restPoint ?? 0)) return '积分不足';
  return detail.isTodayTurn ? '今天抽奖机会已用完，请明天再来' : '';
}

/** A draw: the wheel turns until the prize is known, and stops at it. */
export function useDraw(detail: LuckWheelDetail | undefined) {
  const [pace, setPace] = useState<Pace>('idle');
  const { style, spin, restOn, stop } = useWheel();
  const prizes = detail?.list ?? [];

  const turnPlate = async () => {
    setPace('faster');
    const request = PointsActivityApi.pointActivityTurnPlate({ userId: AppStorage.get('userId') ?? '' });
    try {
      // Waits for both, so even a fast response leaves the wheel turning for the spin's minimum
      // time.
      const [won] = await Promise.all([request, spin()]);
      setPace('slower');
      // A response without points is looked up as 0; if no prize has that value, the wheel stops
      // between two slices.
      const index = placeOf(prizes, Number(won?.point ?? 0));
      await (index < 0 ? stop(prizes.length) : restOn(index, prizes.length));
      return won;
    } catch (failure) {
      setPace('slower');
      await stop(prizes.length);
      // After a timeout, the backend may still have drawn a prize.
      if (isTimeout(failure)) return null;
      throw failure;
    } finally {
      setPace('idle');
    }
  };

  const alertText = obstacle(detail);
  return {
    pace,
    style,
    prizes,
    draw: () =>
      runAction({
        checks: [[alertText, alertText]],
        loading: false,
        request: turnPlate,
        failure: '抽奖失败',
        staysOnPage: true,
        // Runs on a result: points open the prize window, while null after a timeout, or zero
        // points, shows the late-payment text.
        next: (won) => {
          if (won?.point) PointsModal.show(<WheelWin point={won.point} />);
          else Toast.show(LATE_TEXT);
        },
      }),
  };
}
