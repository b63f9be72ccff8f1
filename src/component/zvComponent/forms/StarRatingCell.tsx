import { Image } from 'expo-image';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { scaleSize } from '@/utils/ScreenUtil';
import { AppImages, type ImageSource, KitImages } from '../images';
import { FormRow, type WarningProps } from './FormRow';

interface StarRatingCellProps extends WarningProps {
  title?: string;
  isRequire?: boolean;
  titleStyle?: StyleProp<ViewStyle>;
  /** The index of the last lit star; -1 lights none. */
  defultValue?: number;
  onChange?: (lastLit: number) => void;
  showRightIcon?: boolean;
  icon?: ImageSource;
}

/** A row that rates with up to three stars. Pressing the last lit star takes it away. */
export const StarRatingCell = ({
  title = '标题',
  defultValue = -1,
  onChange,
  showRightIcon,
  icon,
  ...frame
}: StarRatingCellProps) => (
  <FormRow {...frame} title={title} titleWidth={220}>
    <View style={styles.stars}>
      {[0, 1, 2].map((star) => (
        <Pressable
          key={star}
          style={styles.press}
          role="checkbox"
          aria-checked={star <= defultValue}
          aria-label={`${star + 1}星`}
          onPress={() => onChange?.(star === defultValue ? star - 1 : star)}
        >
          <Image
            source={
              star <= defultValue ? AppImages.customerSelectedStarImg : AppImages.customerDefaultStarImg
            }
            style={styles.star}
          />
        </Pressable>
      ))}
    </View>
    {showRightIcon && <Image source={icon ?? KitImages.iconRight} style={styles.icon} />}
  </FormRow>
);

const styles = StyleSheet.create({
  // The first star stands where the texts of other rows begin.
  stars: { flex: 1, flexDirection: 'row', marginLeft: scaleSize(-22) },
  press: { width: scaleSize(88), height: scaleSize(88), alignItems: 'center', justifyContent: 'center' },
  star: { width: scaleSize(44), height: scaleSize(44) },
  icon: { width: scaleSize(36), height: scaleSize(36) },
});
