/*
 * Draws the button that opens and closes a filter panel. It has no state of its own: the caller
 * decides how it looks and what a tap does.
 */
import { StyleSheet, Text } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';

interface FilterSwitchProps {
  /**
   * Whether filter values are in force: the label then takes the theme color and the icon its
   * selected form. Independent of `isOpen`, which changes nothing but `aria-expanded`.
   */
  isFiltered: boolean;
  isOpen: boolean;
  onPress: () => void;
}

export const FilterSwitch = ({ isFiltered, isOpen, onPress }: FilterSwitchProps) => (
  <Touchable accessibilityRole="button" aria-expanded={isOpen} onPress={onPress} style={styles.button}>
    <Text style={[styles.text, isFiltered && styles.filtered]}>筛选</Text>
    <Image source={isFiltered ? AppImages.filterSelected : AppImages.filter} style={styles.icon} />
  </Touchable>
);

const styles = StyleSheet.create({
  button: { minHeight: scaleSize(84), flexDirection: 'row', alignItems: 'center' },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  filtered: { color: THEME_COLOR },
  icon: { width: scaleSize(32), height: scaleSize(32), marginLeft: scaleSize(4) },
});
