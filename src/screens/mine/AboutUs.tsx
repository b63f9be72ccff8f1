/*
 * Shows the logo and version, two rows that lead to the privacy policy and the user agreement, and
 * the brand's notices at the bottom. The page keeps no state and makes no request.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { ScrollPage } from '@/component/zvComponent/lists/ScrollPage';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { brand } from '@/core/brand';
import { NavigationService } from '@/core/NavigationService';
import { deviceInfo } from '@/platform/deviceInfo';
import { Image } from '@/platform/Image';
import { windowInsets } from '@/platform/windowInsets';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { MineCell } from './MineCell';

/**
 * The text of a notice is its React key, so the entries of `brand.notices` must differ from each
 * other.
 */
export default function AboutUs() {
  return (
    <View style={styles.page}>
      <PageHeader title="关于我们" />
      <ScrollPage contentContainerStyle={styles.content}>
        <View style={styles.app}>
          <Image source={AppImages.zvhmLogo} style={styles.logo} />
          <Text style={styles.version}>{`V${deviceInfo.appVersion}`}</Text>
        </View>
        <MineCell leftText="隐私政策" onPress={() => NavigationService.goPage({}, 'Privacy')} />
        <MineCell leftText="用户协议" onPress={() => NavigationService.goPage({}, 'Contract')} />
        <View style={styles.notices}>
          {brand.notices.map((notice) => (
            <Text key={notice} style={styles.notice}>
              {notice}
            </Text>
          ))}
        </View>
      </ScrollPage>
    </View>
  );
}

/**
 * The two `flexGrow` values work together: `content` fills at least the height of the screen,
 * `notices` takes what the rows leave, and `flex-end` moves its texts to the bottom. Without the
 * first, the notices would follow right after the rows. Their bottom padding adds the window's
 * inset to the margin: with an inset of 34 and a scaled margin of 24 it is 58.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  content: { flexGrow: 1 },
  app: { alignItems: 'center', paddingVertical: scaleSize(96), gap: scaleSize(24) },
  logo: { width: scaleSize(144), height: scaleSize(144) },
  version: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  notices: {
    flexGrow: 1,
    justifyContent: 'flex-end',
    alignItems: 'center',
    gap: scaleSize(8),
    paddingBottom: windowInsets.bottom + scaleSize(48),
  },
  notice: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
});
