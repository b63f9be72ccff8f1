/*
 * Draws the picture that stands in for a chart without data, with a label for screen readers.
 */
import { StyleSheet } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';

export const EmptyChart = () => (
  <Image
    source={AppImages.dataBoardFullScreenEmpty}
    accessible
    accessibilityLabel="暂无数据"
    contentFit="contain"
    style={styles.picture}
  />
);

/**
 * Takes the full width up to 714 units and is centred beyond that.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', maxWidth: scaleSize(714), height: scaleSize(308), alignSelf: 'center' },
});
