/*
 * Draws a search row that can't be typed in. The wide field and the clear button are siblings, not
 * nested, so a press on the button runs `onClear` and leaves `onPress` alone. The component holds
 * no state: after either press, the row changes only if the parent passes a new `keyword`.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/component/zvComponent/Touchable';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { AppImages } from './zvComponent/images';

interface SearchBoxProps {
  /**
   * Null, undefined and '' count alike: the row shows the placeholder in its own colour and has no
   * clear button.
   */
  keyword?: string | null;
  placeholder?: string;
  onPress: () => void;
  /**
   * Without it, the clear button is left out even while a keyword is shown.
   */
  onClear?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Looks like a search field, but a press leads to the real one. */
export const SearchBox = ({ keyword, placeholder = '搜索', onPress, onClear, style }: SearchBoxProps) => (
  <View style={[styles.box, style]}>
    <Touchable style={styles.field} onPress={onPress} accessibilityRole="search">
      <Image source={AppImages.commonSearchImg} style={styles.icon} />
      <Text style={[styles.text, !keyword && styles.placeholder]} numberOfLines={1}>
        {keyword || placeholder}
      </Text>
    </Touchable>
    {!!keyword && onClear && (
      <Touchable style={styles.clear} onPress={onClear} accessibilityRole="button" accessibilityLabel="清空">
        <Image source={AppImages.clearIcon} style={styles.icon} />
      </Touchable>
    )}
  </View>
);

const HEIGHT = scaleSize(72);

const styles = StyleSheet.create({
  box: {
    height: HEIGHT,
    flexDirection: 'row',
    borderRadius: scaleSize(8),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  field: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingLeft: scaleSize(16) },
  icon: { width: scaleSize(36), height: scaleSize(36) },
  text: {
    flex: 1,
    marginHorizontal: scaleSize(16),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  placeholder: { color: TEXT_COLOR.TEXT_VVIII_COLOR },
  clear: { width: scaleSize(88), alignItems: 'center', justifyContent: 'center' },
});
