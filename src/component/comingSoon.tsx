import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/** Stands in for a page that is still to be built. */
export const comingSoon = (title: string) => async () => ({
  default: () => (
    <View style={styles.page}>
      <PageHeader title={title} />
      <UnderConstruction />
    </View>
  ),
});

export const UnderConstruction = () => (
  <View style={styles.content}>
    <Image source={AppImages.emptyUnderDevelopment} style={styles.picture} />
    <Text style={styles.text}>建设中</Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: scaleSize(200) },
  picture: { width: scaleSize(350), height: scaleSize(350) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
});
