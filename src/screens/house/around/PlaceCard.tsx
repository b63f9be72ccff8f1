/*
 * Draws the card at the bottom of the map for one place, with its icon, name, address and a close
 * button. It keeps no state: the parent shows it while a place is selected, and `onClose` clears
 * that selection. The note on the data's source is shared with the sheet's list.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppImages, type ImageSource } from '@/component/zvComponent/images';
import { PressableIcon } from '@/component/zvComponent/PressableIcon';
import type { SurroundingsPoi } from '@/data/house/types';
import { Image } from '@/platform/Image';
import { windowInsets } from '@/platform/windowInsets';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface PlaceCardProps {
  place: SurroundingsPoi;
  /**
   * Undefined for a category without an entry in the icon table.
   */
  icon?: ImageSource;
  /**
   * Also used by the parent for a press on the map, so both ways of closing do the same.
   */
  onClose: () => void;
}

/** The place that was tapped, on the map or in the list. */
export const PlaceCard = ({ place, icon, onClose }: PlaceCardProps) => (
  <View style={styles.card}>
    <View style={styles.line}>
      <Image source={icon} style={styles.icon} />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1}>
          {place.name}
        </Text>
        <Text style={styles.address} numberOfLines={1}>
          {place.address}
        </Text>
      </View>
      <PressableIcon
        icon={AppImages.commonShadowClearImage}
        label="关闭"
        size={scaleSize(50)}
        onPress={onClose}
      />
    </View>
    <DataSource />
  </View>
);

/**
 * Ends the card as well as the scrolling list, so it brings the bottom inset itself; neither
 * caller adds one below it.
 */
export const DataSource = () => <Text style={styles.source}>以上数据来源于第三方</Text>;

/**
 * The card is placed absolutely and covers the lower part of the map. In `source`, `paddingBottom`
 * takes precedence over `paddingVertical`, which leaves the latter to set the top.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: scaleSize(346),
    padding: scaleSize(24),
    paddingTop: scaleSize(40),
    justifyContent: 'space-between',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    borderTopLeftRadius: scaleSize(16),
    borderTopRightRadius: scaleSize(16),
  },
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: scaleSize(16) },
  icon: { width: scaleSize(36), height: scaleSize(36), marginTop: scaleSize(4) },
  texts: { flex: 1, gap: scaleSize(12) },
  name: {
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(44),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  address: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  source: {
    paddingVertical: scaleSize(24),
    paddingBottom: scaleSize(24) + windowInsets.bottom,
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.TEXT_X_COLOR,
  },
});
