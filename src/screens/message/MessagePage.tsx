/*
 * Builds the message tab from a header with the unread total, a bar about notifications and the
 * list of categories. `isShowTips` drives the bar and `isAsking` the window: the bar opens the
 * window, the window calls `openSettings`, and its outcome hides the bar or shows a toast. The
 * header and the list are joined only through the store and events: a tap on the title emits
 * `ChangeUnreadNum`, on which `MessageNotice` reloads.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Badge } from '@/component/zvComponent/Badge';
import { AppImages } from '@/component/zvComponent/images';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { PressableIcon } from '@/component/zvComponent/PressableIcon';
import { Touchable } from '@/component/zvComponent/Touchable';
import { emit } from '@/core/events';
import { MessageApi } from '@/data/message/MessageApi';
import { useReadAll } from '@/data/message/reading';
import { Image } from '@/platform/Image';
import { areNotificationsOn, hasNotifications } from '@/platform/notifications';
import { permissionService } from '@/platform/permissions';
import { useSlice } from '@/store/appStore';
import { scaleSize, scaleTextHeight } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { MessageNotice } from './MessageNotice';
import { MessageNoticeAlert } from './MessageNoticeAlert';

/** The tab with all messages from the platform. */
export default function MessagePage() {
  // `MessageNotice` watches the same stored total, so one change updates this badge and reloads
  // the list.
  const { unreadCount } = useSlice('messageCategory');
  // Starts as true, so the bar is visible until the check answers. Where `hasNotifications` is
  // false the bar is not drawn, whatever this flag says.
  const [isShowTips, setShowTips] = useState(true);
  // Kept apart from the bar's flag: closing the window without agreeing leaves the bar in place.
  const [isAsking, setAsking] = useState(false);
  useEffect(() => {
    // Asked once per mount. Notifications that are on hide the bar; a failed check leaves the flag
    // as it was.
    areNotificationsOn()
      .then((isOn) => setShowTips(!isOn))
      .catch(() => undefined);
  }, []);

  const openSettings = async () => {
    // The bar goes away once the settings have opened. What the user then chooses there is not
    // read back.
    if (await permissionService.openSettings()) setShowTips(false);
    else Toast.show('打开设置失败，请自行前往打开');
  };

  // `useReadAll` is a hook called inside the JSX, so it must run on each render. Before putting
  // `rightItem` behind a condition, move that call to the top of the component.
  return (
    <View style={styles.page}>
      <PageHeader
        showLeftIcon={false}
        midView={
          <Touchable style={styles.title} accessibilityRole="button" onPress={() => emit('ChangeUnreadNum')}>
            <Text style={styles.titleText}>通知</Text>
            {unreadCount > 0 && <Badge value={unreadCount} />}
          </Touchable>
        }
        rightItem={
          <PressableIcon
            icon={AppImages.messageImReadall}
            label="全部已读"
            size={scaleSize(48)}
            style={styles.readAll}
            onPress={useReadAll(MessageApi.setAllMessageRead)}
          />
        }
      />
      {hasNotifications && isShowTips && (
        <View style={styles.tips}>
          <PressableIcon
            icon={AppImages.messageCancel}
            label="关闭提示"
            size={scaleSize(32)}
            onPress={() => setShowTips(false)}
          />
          <Text style={styles.tipsText} numberOfLines={2}>
            打开推送通知，不再错过重要消息
          </Text>
          <Touchable style={styles.open} accessibilityRole="button" onPress={() => setAsking(true)}>
            <Text style={styles.openText}>去开启</Text>
            <Image source={AppImages.messageArrowRight} style={styles.arrow} />
          </Touchable>
        </View>
      )}
      <MessageNotice />
      <MessageNoticeAlert visible={isAsking} onClose={() => setAsking(false)} pushToOpen={openSettings} />
    </View>
  );
}

/**
 * `open` takes the full height of the bar, so the tap area is larger than its text and arrow.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  title: { height: scaleSize(88), flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  titleText: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: '500', color: TEXT_COLOR.TEXT_VVI_COLOR },
  readAll: { marginRight: scaleSize(24) },
  tips: {
    height: scaleTextHeight(80),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
    paddingLeft: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_FFECE3,
  },
  tipsText: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  open: {
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: scaleSize(24),
  },
  openText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TEXT_ORANGE_COLOR },
  arrow: { width: scaleSize(32), height: scaleSize(32) },
});
