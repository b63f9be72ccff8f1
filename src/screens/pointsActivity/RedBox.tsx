/*
 * Draws the floating red envelope and runs the claim behind it. For new users a press shows a
 * closed envelope, whose opening sends the request, and the reply is then shown as an open
 * envelope; others just get a notice.
 */
import { StyleSheet } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { Dialog } from '@/component/zvComponent/overlays/Dialog';
import { PressableThrottle } from '@/component/zvComponent/PressableThrottle';
import { AppStorage } from '@/core/AppStorage';
import { runAction } from '@/core/runAction';
import { PointsActivityApi } from '@/data/pointsActivity/PointsActivityApi';
import { Image } from '@/platform/Image';
import { windowInsets } from '@/platform/windowInsets';
import { scaleSize } from '@/utils/ScreenUtil';
import { PointsModal } from './modals/PointsModal';
import { ClosedEnvelope, OpenEnvelope } from './modals/RegisterEnvelope';

/**
 * Passed to `ClosedEnvelope` as a callback, so nothing is claimed until the user opens the
 * envelope.
 */
const receiveRegisterReward = () =>
  runAction({
    loading: '领取中...',
    request: () =>
      PointsActivityApi.pointActivityEnvelopesRegisterTrans({ userId: AppStorage.get('userId') ?? '' }),
    failure: '领取失败',
    staysOnPage: true,
    // The reward's fields become the props of `OpenEnvelope`. With an empty reply no open envelope
    // is shown.
    next: (reward) => {
      if (reward) PointsModal.show(<OpenEnvelope {...reward} />);
    },
  });

/** A floating button for the reward that new users get for registering. */
export const RedBox = ({ isNew }: { isNew: boolean }) => (
  <PressableThrottle
    accessibilityLabel="领红包"
    style={styles.box}
    onPress={() =>
      isNew
        ? PointsModal.show(<ClosedEnvelope onOpen={receiveRegisterReward} />)
        : Dialog.show({ title: '提示', content: '老用户暂时无法领取该好礼', contentStyle: styles.notice })
    }
  >
    <Image source={AppImages.registerRedBox} style={styles.picture} />
  </PressableThrottle>
);

/** The page's bottom padding, so that `RedBox` doesn't cover the last row. */
export const RED_BOX_ROOM = scaleSize(190);

/**
 * In scaled units the picture ends 24 + 150 = 174 above the bottom inset. `RED_BOX_ROOM` is 190,
 * which leaves 16 between the last row and the box, so adapt it when the size or offset changes.
 */
const styles = StyleSheet.create({
  box: { position: 'absolute', right: scaleSize(16), bottom: scaleSize(24) + windowInsets.bottom },
  picture: { width: scaleSize(140), height: scaleSize(150) },
  notice: { textAlign: 'center' },
});
