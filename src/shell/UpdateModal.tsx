/*
 * Shows the window that offers a new version, with optional release notes. It holds no state and
 * is visible as long as it is mounted, so the caller must remove it, for example in
 * `cancelBtnClick`. Whether the update is forced decides if there is any way to decline.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/zvComponent/Button';
import { AppImages } from '@/component/zvComponent/images';
import { KitTokens } from '@/component/zvComponent/KitTokens';
import { ModalWindow } from '@/component/zvComponent/overlays/ModalWindow';
import { Touchable } from '@/component/zvComponent/Touchable';
import { Image } from '@/platform/Image';
import { deviceHeight, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';

interface UpdateModalProps {
  title?: string;
  /**
   * Null, undefined and an empty text all leave out the notes area.
   */
  content?: string | null;
  /** Whether the user must update. */
  isForce?: boolean;
  /**
   * Pressing the update button just calls this; the window stays open.
   */
  updateBtnClick: () => void;
  cancelBtnClick: () => void;
}

/**
 * Forced is the default, so a caller that omits `isForce` gets a window without the decline button
 * and without a handler for close requests. Pass false to get both, each calling `cancelBtnClick`.
 */
export const UpdateModal = ({
  title = '发现新版本',
  content,
  isForce = true,
  updateBtnClick,
  cancelBtnClick,
}: UpdateModalProps) => (
  <ModalWindow visible style={styles.backdrop} onRequestClose={isForce ? undefined : cancelBtnClick}>
    <View style={styles.box}>
      <Image source={AppImages.zvhmLogo} style={styles.logo} />
      <Text style={styles.title}>{title}</Text>
      {!!content && (
        <ScrollView style={styles.notes}>
          <Text style={styles.content}>{content}</Text>
        </ScrollView>
      )}
      <Button type="primary" text="立即更新" style={styles.update} onPress={updateBtnClick} />
      {!isForce && (
        <Touchable style={styles.decline} accessibilityRole="button" onPress={cancelBtnClick}>
          <Text style={styles.declineText}>暂不更新</Text>
        </Touchable>
      )}
    </View>
  </ModalWindow>
);

/**
 * This `TEXT_COLOR` belongs to `KitTokens`, not to `ThemeTokens`, from which other shell pages
 * take theirs.
 */
const { FONT_SIZE, RADIOS, TEXT_COLOR } = KitTokens;

/**
 * The notes grow with their text up to 35% of the device height, then scroll: at a height of 800
 * that is 280. So long notes can't push the buttons off the screen. The negative margin of
 * `decline` takes back 24 of the box's 48 bottom padding, both scaled.
 */
const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'rgba(0,0,0,0.7)' },
  box: {
    width: scaleSize(580),
    alignItems: 'center',
    padding: scaleSize(48),
    borderRadius: RADIOS[16],
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  logo: { width: scaleSize(128), height: scaleSize(128) },
  title: {
    marginTop: scaleSize(32),
    fontSize: FONT_SIZE.PX_36,
    fontWeight: '600',
    color: TEXT_COLOR.TITLE,
    textAlign: 'center',
  },
  notes: { flexGrow: 0, maxHeight: deviceHeight * 0.35, alignSelf: 'stretch', marginTop: scaleSize(24) },
  content: { fontSize: FONT_SIZE.PX_28, lineHeight: scaleSize(44), color: TEXT_COLOR.SUBTITLE },
  update: { width: scaleSize(484), marginTop: scaleSize(48), borderRadius: scaleSize(44) },
  decline: {
    alignSelf: 'stretch',
    height: scaleSize(88),
    marginTop: scaleSize(8),
    marginBottom: scaleSize(-24),
    alignItems: 'center',
    justifyContent: 'center',
  },
  declineText: { fontSize: FONT_SIZE.PX_28, color: TEXT_COLOR.T_999 },
});
