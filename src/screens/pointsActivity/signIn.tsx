import { runAction } from '@/core/runAction';
import { PointsActivityApi } from '@/state/pointsActivity/PointsActivityApi';
import { PointsModal } from './modals/PointsModal';
import { SignInReward } from './modals/SignInReward';

export const signIn = () =>
  runAction({
    loading: '签到中...',
    request: PointsActivityApi.pointActivitySignIn,
    failure: '签到失败',
    next: (reply) => {
      if (reply) PointsModal.show(<SignInReward point={reply.point ?? 0} />);
    },
  });
