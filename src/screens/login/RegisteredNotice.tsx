/*
 * Shows a modal card after a platform registration. It holds no state: the back gesture, a tap
 * outside, the card and the button all call onClose, and the parent must then set isOpen to false.
 * The card is pressable but not accessible, so screen readers find the text and the button
 * separately instead of one large element.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { Button } from '@/component/zvComponent/Button';
import { AppImages } from '@/component/zvComponent/images';
import { ModalWindow } from '@/component/zvComponent/overlays/ModalWindow';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/** Says that a new platform account must wait until it is granted rights. Any tap closes the notice. */
export const RegisteredNotice = ({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) => (
  <ModalWindow visible={isOpen} onRequestClose={onClose} onPressOutside={onClose}>
    <Pressable style={styles.card} onPress={onClose} accessible={false} tabIndex={-1}>
      <Image source={AppImages.registerSuccessImage} style={styles.picture} contentFit="contain" />
      <Text style={styles.text}>请等待平台人事分配账号权限</Text>
      <Button type="primary" line text="知道了" style={styles.button} onPress={onClose} />
    </Pressable>
  </ModalWindow>
);

/**
 * Before scaling, the padding leaves 580 - 2 × 48 = 484 for the content, enough for the 280
 * picture and the 360 button.
 */
const styles = StyleSheet.create({
  card: {
    width: scaleSize(580),
    alignItems: 'center',
    padding: scaleSize(48),
    borderRadius: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  picture: { width: scaleSize(280), height: scaleSize(280) },
  text: {
    marginVertical: scaleSize(32),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  button: { width: scaleSize(360), borderRadius: scaleSize(44) },
});
