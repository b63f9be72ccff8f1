/*
 * Shows the site plan, if there is one, above a table with each building's name, number of units,
 * presale permit and number of homes. Everything is read from `houseFloorInfo` in the house state.
 * The button below the table opens the full floor information and passes on only the estate's id.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/component/zvComponent/Touchable';
import { config } from '@/core/config';
import { NavigationService } from '@/core/NavigationService';
import type { HouseState } from '@/data/house/reducer';
import { Image } from '@/platform/Image';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { Section } from './Section';

/**
 * The `!!` turns an empty image address into false, which React skips; a bare string must not
 * stand outside a `Text` in React Native. `config.IMAGE_COMMON` is appended directly to the
 * address. The cells of a row follow the order of the captions, so a new column needs a change in
 * both places. Without an `infoList` only the head row remains. The index is enough as a key,
 * because the rows hold no state of their own.
 */
export const Buildings = ({ house: { houseId, houseFloorInfo } }: { house: HouseState }) => (
  <Section title="楼栋信息">
    {!!houseFloorInfo.image && (
      <View style={styles.plan}>
        <Image source={{ uri: houseFloorInfo.image + config.IMAGE_COMMON }} style={styles.picture} />
      </View>
    )}
    <View style={styles.table}>
      <View style={[styles.line, styles.head]}>
        {['楼栋名称', '单元数', '预售证', '户数'].map((caption) => (
          <Text key={caption} style={[styles.cell, styles.caption]}>
            {caption}
          </Text>
        ))}
      </View>
      {houseFloorInfo.infoList?.map(({ buildingName, unitNum, isHasCFT, HouseNum }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: buildings may share a name
        <View key={index} style={styles.line}>
          <Text style={[styles.cell, styles.name]} numberOfLines={1}>
            {buildingName}
          </Text>
          <Text style={styles.cell}>{unitNum}</Text>
          <View style={styles.badgeCell}>
            <Text style={[styles.badge, isHasCFT && styles.permitted]}>{isHasCFT ? '有' : '无'}</Text>
          </View>
          <Text style={styles.cell}>{HouseNum}</Text>
        </View>
      ))}
    </View>
    <Touchable
      onPress={() => NavigationService.goPage({ houseId }, 'FloorInformation')}
      accessibilityRole="button"
      style={styles.more}
    >
      <Text style={styles.moreText}>查看更多</Text>
    </Touchable>
  </Section>
);

/**
 * The columns line up because all four cells of a row, `badgeCell` included, have `flex: 1` and so
 * share the width equally. `badgeCell` wraps the badge so that its background is only as wide as
 * its text. `head` removes the top border, since the table already draws one there, and it must
 * follow `line` in the style array to win. The plan keeps a ratio of 2, so a picture 300 wide is
 * 150 high, which reserves its space before it loads.
 */
const styles = StyleSheet.create({
  plan: { marginHorizontal: scaleSize(24), marginBottom: scaleSize(24) },
  picture: {
    aspectRatio: 2,
    borderRadius: scaleSize(8),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  table: {
    marginHorizontal: scaleSize(24),
    borderWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    borderRadius: scaleSize(8),
    overflow: 'hidden',
  },
  line: {
    height: scaleSize(80),
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  head: { borderTopWidth: 0, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VIII_COLOR },
  cell: {
    flex: 1,
    paddingHorizontal: scaleSize(8),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_13_SIZE,
    fontVariant: ['tabular-nums'],
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  caption: { color: TEXT_COLOR.TEXT_VVIII_COLOR },
  name: { color: TEXT_COLOR.TEXT_BLUE_VII_COLOR },
  badgeCell: { flex: 1, alignItems: 'center' },
  badge: {
    paddingHorizontal: scaleSize(14),
    lineHeight: scaleSize(36),
    fontSize: TEXT_FONTSIZE.TEXT_11_SIZE,
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
    borderRadius: scaleSize(4),
    overflow: 'hidden',
  },
  permitted: { color: TEXT_COLOR.TEXT_VVII_COLOR, backgroundColor: '#E8F7F3' },
  more: {
    height: scaleSize(88),
    margin: scaleSize(24),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(8),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  moreText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
});
