/*
 * Shows a card with three reasons to turn on notifications, a button to go on and a closing icon
 * below the card. It keeps no state: the parent sets `visible` and must clear it in `onClose`,
 * otherwise the window stays. The button reports through `pushToOpen` before it closes.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/zvComponent/Button';
import { AppImages } from '@/component/zvComponent/images';
import { ModalWindow } from '@/component/zvComponent/overlays/ModalWindow';
import { PressableIcon } from '@/component/zvComponent/PressableIcon';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface MessageNoticeAlertProps {
  visible: boolean;
  /**
   * Called by the closing icon, by the window's own close request and after `pushToOpen`, so it
   * cannot tell whether the user agreed.
   */
  onClose: () => void;
  pushToOpen: () => void;
}

/**
 * `as const` keeps the first entries as literal names, which lets TypeScript check
 * `AppImages[icon]`. The name is also the React key, so each may appear only once.
 */
const reasons = [
  ['messageImNoticeClient', '客源消息'],
  ['messageImNoticePrice', '房源价格变动'],
  ['messageImNoticePlatform', '平台政策'],
] as const;

/** Explains the use of notifications before opening the phone's settings. */
export const MessageNoticeAlert = ({ visible, onClose, pushToOpen }: MessageNoticeAlertProps) => (
  <ModalWindow visible={visible} onRequestClose={onClose}>
    <View style={styles.card}>
      <Text style={styles.title}>开启消息通知</Text>
      <Text style={styles.text}>以下重要消息不要再错过啦</Text>
      <View style={styles.reasons}>
        {reasons.map(([icon, caption]) => (
          <View key={icon} style={styles.reason}>
            <Image source={AppImages[icon]} style={styles.icon} />
            <Text style={styles.caption}>{caption}</Text>
          </View>
        ))}
      </View>
      <Button
        type="primary"
        size="large"
        text="去开启"
        style={styles.button}
        onPress={() => {
          // Nothing is awaited here: the window closes while the settings may still be opening,
          // and the parent has to report a failure itself.
          pushToOpen();
          onClose();
        }}
      />
    </View>
    <PressableIcon
      icon={AppImages.messageImNoticeClose}
      label="关闭"
      size={scaleSize(64)}
      style={styles.close}
      onPress={onClose}
    />
  </ModalWindow>
);

/**
 * The button fills the card between its paddings: 600 less twice 40 leaves 520. Change these three
 * numbers together.
 */
const styles = StyleSheet.create({
  card: {
    width: scaleSize(600),
    padding: scaleSize(40),
    alignItems: 'center',
    borderRadius: scaleSize(16),
    backgroundColor: '#FFFFFF',
  },
  title: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: '500', color: TEXT_COLOR.TEXT_VVI_COLOR },
  text: {
    marginTop: scaleSize(16),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  reasons: { width: '100%', flexDirection: 'row', marginVertical: scaleSize(48) },
  reason: { flex: 1, alignItems: 'center', gap: scaleSize(16) },
  icon: { width: scaleSize(88), height: scaleSize(88) },
  caption: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  button: { width: scaleSize(520) },
  close: { marginTop: scaleSize(48) },
});
