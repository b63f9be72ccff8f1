/*
 * Draws the applied choices as wrapping chips and reports the one that was tapped. It holds no
 * state, so a chip disappears only when the owner passes a list without it. An empty list draws
 * nothing, not even the separator line.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/component/zvComponent/Touchable';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { AppImages } from '../zvComponent/images';
import { shieldTaps } from '../zvComponent/overlays/Overlay';
import { SeparatorLine } from '../zvComponent/SeparatorLine';

/**
 * Generic so that onRemove gets the caller's own chip back, with whatever fields it has beyond key
 * and text.
 */
interface FilterChipsProps<Chip> {
  chips: readonly Chip[];
  onRemove: (chip: Chip) => void;
}

/** The applied choices. A tap removes one. */
export const FilterChips = <Chip extends { key: string; text: string }>(props: FilterChipsProps<Chip>) =>
  props.chips.length > 0 && (
    <View>
      <View style={styles.chips}>
        {props.chips.map((chip) => (
          <Touchable
            key={chip.key}
            onPress={() => {
              // Comes before the removal: the remaining chips move into the freed place, where the
              // second half of a double tap would hit the next one.
              shieldTaps();
              props.onRemove(chip);
            }}
            accessibilityRole="button"
            accessibilityLabel={`取消筛选：${chip.text}`}
            style={styles.touch}
          >
            <View style={styles.chip}>
              <Text style={styles.text} numberOfLines={1}>
                {chip.text}
              </Text>
              <Image source={AppImages.blackCloseIcon} style={styles.cross} />
            </View>
          </Touchable>
        ))}
      </View>
      <SeparatorLine />
    </View>
  );

/**
 * The touch area is at least 80 high around a chip of 52, so taps up to 14 above or below it still
 * count.
 */
const styles = StyleSheet.create({
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingHorizontal: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  touch: {
    minHeight: scaleSize(80),
    maxWidth: '100%',
    justifyContent: 'center',
    paddingHorizontal: scaleSize(8),
  },
  chip: {
    height: scaleSize(52),
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: scaleSize(16),
    paddingRight: scaleSize(12),
    borderRadius: scaleSize(4),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  text: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  cross: { width: scaleSize(28), height: scaleSize(28), marginLeft: scaleSize(8) },
});
