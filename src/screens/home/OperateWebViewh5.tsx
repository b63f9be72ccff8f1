import { Image } from 'expo-image';
import { Pressable, StyleSheet, View } from 'react-native';
import { WebPage } from '@/component/WebPage';
import { AppImages } from '@/component/zvComponent/images';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { Device } from '@/utils/Device';
import { scaleSize } from '@/utils/ScreenUtil';

/** The web page of an operate position. */
export default function OperateWebViewh5() {
  const { url } = useParams('OperateWebViewh5');
  return (
    <View style={styles.page}>
      <WebPage url={url} title="活动详情" />
      <Pressable
        style={({ pressed }) => [styles.back, pressed && styles.pressed]}
        onPress={NavigationService.goBack}
        accessibilityRole="button"
        accessibilityLabel="返回"
      >
        <View style={styles.disc}>
          <Image source={AppImages.leftArrow} style={styles.arrow} />
        </View>
      </Pressable>
    </View>
  );
}

/** Around the disc, for the finger. */
const REACH = scaleSize(20);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  back: {
    position: 'absolute',
    left: scaleSize(24) - REACH,
    top: scaleSize(Device.isiOS ? 64 : 72) - REACH,
    padding: REACH,
  },
  pressed: { opacity: 0.6 },
  disc: {
    width: scaleSize(48),
    height: scaleSize(48),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(24),
    backgroundColor: 'rgba(238,238,238,0.8)',
  },
  arrow: { width: scaleSize(36), height: scaleSize(36) },
});
