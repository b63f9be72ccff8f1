/*
 * Shows a panorama in a web page over the whole screen, with a floating button as the way back.
 */
import { StyleSheet, View } from 'react-native';
import { FloatingBackButton } from '@/component/FloatingBackButton';
import { WebPage } from '@/component/WebPage';
import { AppImages } from '@/component/zvComponent/images';
import { useParams } from '@/core/hooks';
import { isWebAddress } from '@/utils/isWebAddress';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';

/** The full-screen panorama of an estate or a house type. */
export default function VrLink() {
  // The page is rendered only if the param passes the web address check. Otherwise the screen
  // stays blank, but the back button is still there.
  const { vrUrl } = useParams('VrLink');
  return (
    <View style={styles.page}>
      {isWebAddress(vrUrl) && <WebPage url={vrUrl} title="VR看房" />}
      <FloatingBackButton icon={AppImages.vrBack} ground="rgba(178,178,178,0.2)" />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
});
