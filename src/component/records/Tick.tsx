import { StyleSheet, View } from 'react-native';
import { cardAccessibility } from '@/component/zvComponent/cardAccessibility';
import { AppImages } from '@/component/zvComponent/images';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';

interface TickProps {
  on: boolean;
  /** Makes the tick a checkbox with this name. Omitted if the element around it is the checkbox. */
  label?: string | null;
}

/** Shows whether a row is picked. The element around it handles presses. */
export const Tick = ({ on, label }: TickProps) => (
  <View
    {...(label && {
      ...cardAccessibility.tick,
      accessible: true,
      role: 'checkbox',
      'aria-checked': on,
      'aria-label': label,
    })}
    style={styles.tick}
  >
    <Image
      source={on ? AppImages.commonSelectedImage : AppImages.commonUnselectedImage}
      style={styles.tick}
    />
  </View>
);

const styles = StyleSheet.create({ tick: { width: scaleSize(40), height: scaleSize(40) } });
