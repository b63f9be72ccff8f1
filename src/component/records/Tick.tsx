import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { scaleSize } from '@/utils/ScreenUtil';

/** Shows whether a row is picked. The row around it takes the touches. */
export const Tick = ({ on, label }: { on: boolean; label?: string | null }) => (
  <View role="checkbox" aria-checked={on} aria-label={label ?? undefined} style={styles.tick}>
    <Image
      source={on ? AppImages.commonSelectedImage : AppImages.commonUnselectedImage}
      style={styles.tick}
    />
  </View>
);

const styles = StyleSheet.create({ tick: { width: scaleSize(40), height: scaleSize(40) } });
