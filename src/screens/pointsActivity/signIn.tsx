/*
 * Sends the sign-in through runAction, marks it in the store and shows the points gained. The mark
 * matters to usePointsActivity, which works out from it whether a sign-in is still due.
 */
import { runAction } from '@/core/runAction';
import { PointsActivityApi } from '@/data/pointsActivity/PointsActivityApi';
import { actions } from '@/store/Actions';
import { appStore } from '@/store/appStore';
import { PointsModal } from './modals/PointsModal';
import { SignInReward } from './modals/SignInReward';

/** Marks today's sign-in (签到) as done, so that reopening the page doesn't repeat it. */
function keepSignIn() {
  const { pointsActivityDetail: detail } = appStore.getState().pointsActivity;
  if (!detail.signInVO) return;
  const signInVO = { ...detail.signInVO, isTodaySignIn: true };
  actions.updatePointsActivityParam('pointsActivityDetail', { ...detail, signInVO });
}

export const signIn = () =>
  runAction({
    loading: '签到中...',
    request: PointsActivityApi.pointActivitySignIn,
    failure: '签到失败',
    onSuccess: keepSignIn,
    staysOnPage: true,
    // Without a reply no modal appears; a reply without points shows "+0 积分".
    next: (reply) => {
      if (reply) PointsModal.show(<SignInReward point={reply.point ?? 0} />);
    },
  });
