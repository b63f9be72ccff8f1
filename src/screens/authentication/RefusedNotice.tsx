/*
 * Tells a refused user that the certification failed and that another attempt is possible. It
 * takes no props and holds no state: `AutonymAuth` shows it below the form while the status is
 * refused, and drops it once the status changes.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/**
 * The daily limit of five is fixed text; nothing here counts the attempts, so the sentence has to
 * be changed by hand if the limit does.
 */
export const RefusedNotice = () => (
  <View style={styles.box}>
    <Text style={styles.title}>认证进度</Text>
    <View style={styles.line}>
      <Image source={AppImages.redFauilImage} style={styles.icon} />
      <View>
        <Text style={styles.failed}>认证失败</Text>
        <Text style={styles.text}>可提交申请重新认证</Text>
        <Text style={styles.text}>注：每天最多可认证5次</Text>
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  box: {
    marginTop: scaleSize(24),
    padding: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  title: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_VVI_COLOR },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(24), marginTop: scaleSize(24) },
  icon: { width: scaleSize(80), height: scaleSize(80) },
  failed: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_RED_VIII_COLOR },
  text: {
    marginTop: scaleSize(8),
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
});
