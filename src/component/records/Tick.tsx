import { StyleSheet, View } from 'react-native';
import { cardAccessibility } from '@/component/zvComponent/cardAccessibility';
import { AppImages } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';

interface TickProps {
  on: boolean;
  /** Makes the tick a checkbox with this name. Omitted if the element around it is the checkbox. */
  label?: string | null;
  /** Picks the row. Omitted if the element around the tick handles presses. */
  onPress?: () => void;
}

/** Shows whether a row is picked. */
export const Tick = ({ on, label, onPress }: TickProps) => {
  const Box = onPress ? Touchable : View;
  return (
    <Box
      {...(label && {
        ...cardAccessibility.tick,
        accessible: true,
        role: 'checkbox',
        'aria-checked': on,
        'aria-label': label,
      })}
      {...(onPress && { onPress, style: styles.target })}
    >
      <Image
        source={on ? AppImages.commonSelectedImage : AppImages.commonUnselectedImage}
        style={styles.tick}
      />
    </Box>
  );
};

const styles = StyleSheet.create({
  tick: { width: scaleSize(40), height: scaleSize(40) },
  /** Large enough for a finger. It ends where the title begins, which would cover it. */
  target: { padding: scaleSize(24), margin: -scaleSize(24), marginRight: -scaleSize(16) },
});
