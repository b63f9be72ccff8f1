/*
 * Lays a back button, a title and the album's entry over the camera preview or the picked photo.
 * `QrScanner` uses it once the preview is ready or a photo is shown, and an ordinary `PageHeader`
 * before that. The white text relies on the dark picture or shade behind it, as the bar has no
 * background of its own.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { LightStatusBar } from '@/component/zvComponent/LightStatusBar';
import { PressableIcon } from '@/component/zvComponent/PressableIcon';
import { StatusBarSpacer } from '@/component/zvComponent/StatusBarSpacer';
import { Touchable } from '@/component/zvComponent/Touchable';
import { NavigationService } from '@/core/NavigationService';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/** The scanner's header, over the camera preview. */
export const ScannerBar = ({ onOpenAlbum }: { onOpenAlbum: () => void }) => (
  <View>
    <StatusBarSpacer containStyle={styles.spacer} />
    <LightStatusBar />
    <View style={styles.bar}>
      <View style={styles.side}>
        <PressableIcon
          icon={AppImages.leftIconImage}
          label="返回"
          size={scaleSize(48)}
          onPress={NavigationService.goBack}
        />
      </View>
      <Text style={styles.title} role="heading">
        扫一扫
      </Text>
      <Touchable style={[styles.side, styles.album]} accessibilityRole="button" onPress={onOpenAlbum}>
        <Text style={styles.albumText}>相册</Text>
      </Touchable>
    </View>
  </View>
);

/**
 * Both sides have the same fixed width, so the title, which takes the rest, stays centred on the
 * screen although the back icon and the album's text differ in width.
 */
const styles = StyleSheet.create({
  spacer: { backgroundColor: 'transparent' },
  bar: { height: scaleSize(88), flexDirection: 'row', alignItems: 'center' },
  side: {
    width: scaleSize(140),
    height: '100%',
    paddingHorizontal: scaleSize(24),
    justifyContent: 'center',
  },
  album: { alignItems: 'flex-end' },
  title: {
    flex: 1,
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_18_SIZE,
    color: TEXT_COLOR.TEXT_WHITE_VII_COLOR,
  },
  albumText: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TEXT_WHITE_VII_COLOR },
});
