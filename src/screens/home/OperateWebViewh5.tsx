/*
 * Fills the screen with the web page whose address comes from the navigation parameters, and puts
 * a floating back button on it.
 */
import { StyleSheet, View } from 'react-native';
import { FloatingBackButton } from '@/component/FloatingBackButton';
import { WebPage } from '@/component/WebPage';
import { AppImages } from '@/component/zvComponent/images';
import { useParams } from '@/core/hooks';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';

/** The web page of a promoted topic. */
export default function OperateWebViewh5() {
  const { url } = useParams('OperateWebViewh5');
  return (
    <View style={styles.page}>
      <WebPage url={url} title="活动详情" />
      <FloatingBackButton icon={AppImages.leftArrow} ground="rgba(238,238,238,0.8)" />
    </View>
  );
}

/**
 * `flex: 1` gives the web page the full height; the white ground shows where nothing is drawn over
 * it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
});
