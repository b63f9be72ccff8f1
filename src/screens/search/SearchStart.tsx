/*
 * Draws the body of the search page for an empty search text. The lists come from the `search`
 * slice, while navigation, loading and failure come in as props, so this code starts no request
 * itself. `Chips` draws both the history and the featured estates and vanishes when it has nothing
 * to show; `Ranking` draws the first three ranked estates. The skeleton and the failure notice
 * step in only when neither kind of suggested estate is there.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { LoadingFailed } from '@/component/LoadingFailed';
import { AppImages } from '@/component/zvComponent/images';
import { ScrollPage } from '@/component/zvComponent/lists/ScrollPage';
import { SkeletonLoader } from '@/component/zvComponent/lists/SkeletonLoader';
import { PressableIcon } from '@/component/zvComponent/PressableIcon';
import { Touchable } from '@/component/zvComponent/Touchable';
import { useEnum } from '@/core/useEnum';
import type { RankedHouse } from '@/data/house/HouseApi';
import { Image } from '@/platform/Image';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { scaleSize, scaleTextHeight } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface SearchStartProps {
  /**
   * Gets the text of a history chip exactly as it was stored.
   */
  onSearch: (text: string) => void;
  /**
   * Called by the featured chips and by the ranking, in both cases with `newHouseId`.
   */
  onOpenHouse: (id: string) => void;
  /** Whether the suggested estates are loading. */
  isLoading: boolean;
  /** Set if the suggested estates failed to load. */
  onRetry?: () => void;
}

/** Shown before the user types: the search history, featured estates and a ranking. */
export function SearchStart({ onSearch, onOpenHouse, isLoading, onRetry }: SearchStartProps) {
  const { searchHistory, newHouseHotLists, rankHouseList } = useSlice('search');
  // The skeleton and the failure notice both require the two estate lists to be empty, so a reload
  // that is running or has failed leaves older estates on screen. The history isn't part of that
  // test: its chips can stand above either of them. The caller passes `isLoading` as false
  // whenever it passes `onRetry`, so the two don't appear together.
  return (
    <ScrollPage
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
    >
      <Chips
        title="搜索历史"
        action={
          <PressableIcon
            icon={AppImages.searchHistoryDeleteIcon}
            label="清空搜索历史"
            size={scaleSize(40)}
            onPress={actions.searchPageClearSearchHistory}
          />
        }
        chips={searchHistory.map((text) => ({ key: text, text, onPress: () => onSearch(text) }))}
      />
      <Chips
        title="精选热盘"
        chips={newHouseHotLists.map(({ newHouseId, newHouseName }) => ({
          key: newHouseId,
          text: newHouseName,
          // Opens the estate at once, leaving the search text and the history as they are.
          onPress: () => onOpenHouse(newHouseId),
        }))}
      />
      {rankHouseList.length > 0 && <Ranking houses={rankHouseList.slice(0, 3)} onOpenHouse={onOpenHouse} />}
      {onRetry && newHouseHotLists.length === 0 && rankHouseList.length === 0 && (
        <LoadingFailed onRetry={onRetry} />
      )}
      {isLoading && newHouseHotLists.length === 0 && rankHouseList.length === 0 && (
        <SkeletonLoader _Type="search" />
      )}
    </ScrollPage>
  );
}

/**
 * What one titled group of chips needs, whatever tapping a chip does.
 */
interface ChipsProps {
  title: string;
  /**
   * Stands opposite the title and disappears with it, so the button that clears the history is
   * gone once the history is empty.
   */
  action?: ReactNode;
  /**
   * The keys must be unique within a group. For the history the text itself is the key, so two
   * equal entries would clash.
   */
  chips: { key: string; text: string; onPress: () => void }[];
}

/**
 * An empty list makes this `false`, which React draws as nothing, so no heading is left without
 * chips. Two limits apply to longer lists: `slice` creates at most 20 chips, and the `chips` style
 * then cuts off whatever falls below the third row. With 30 short entries, 10 are never created
 * and some of the other 20 may be hidden.
 */
const Chips = ({ title, action, chips }: ChipsProps) =>
  chips.length > 0 && (
    <View>
      <View style={styles.heading}>
        <Text style={styles.title} role="heading">
          {title}
        </Text>
        {action}
      </View>
      <View style={styles.chips}>
        {chips.slice(0, 20).map(({ key, text, onPress }) => (
          <Touchable key={key} onPress={onPress} accessibilityRole="button" style={styles.touch}>
            <Text style={styles.chip} numberOfLines={1}>
              {text}
            </Text>
          </Touchable>
        ))}
      </View>
    </View>
  );

/**
 * Indexed by the position in the ranking, so the order matters. The length must keep up with the
 * `slice(0, 3)` in `SearchStart`: a fourth estate would get an undefined image source.
 */
const badges = [AppImages.searchRankOne, AppImages.searchRankTwo, AppImages.searchRankThree];

/**
 * Takes the estates in the order given and doesn't sort them; the position alone decides the
 * badge.
 */
function Ranking({ houses, onOpenHouse }: { houses: RankedHouse[]; onOpenHouse: (id: string) => void }) {
  // May find no entry for a type. The optional chaining then gives undefined, and
  // `filter(Boolean)` drops it before the join: without a type, the areas "A" and "B" read "A |
  // B", with no leading separator.
  const typeOf = useEnum('houseKeeperType');
  // A sale price that is missing, 0 or "0" becomes 0 through `Number` and reads 价格待定. A price of
  // 25000 reads "25000元/m²".
  return (
    <View style={styles.ranking}>
      <Image source={AppImages.searchRankBg} style={StyleSheet.absoluteFill} contentFit="fill" />
      <Image
        source={AppImages.searchRankHot}
        style={styles.rankingTitle}
        accessible
        accessibilityLabel="热门楼盘榜"
      />
      {houses.map((house, index) => (
        <Touchable
          key={house.newHouseId}
          onPress={() => onOpenHouse(house.newHouseId)}
          accessibilityRole="button"
          style={styles.house}
        >
          <Image source={badges[index]} style={styles.badge} />
          <View style={styles.about}>
            <Text style={styles.name} numberOfLines={1}>
              {house.newHouseName}
            </Text>
            <Text style={styles.place} numberOfLines={1}>
              {[typeOf(house.houseKeeperType)?.value, house.countryAreaName, house.tradeAreaName]
                .filter(Boolean)
                .join(' | ')}
            </Text>
          </View>
          <Text style={styles.price}>
            {Number(house.salePrice ?? 0) === 0 ? '价格待定' : `${house.salePrice}元/m²`}
          </Text>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * The height counted for one chip when limiting the rows. It has to agree with the `lineHeight` of
 * the `chip` style, or the cut would run through a row.
 */
const CHIP = scaleTextHeight(72);
/**
 * Each chip carries half of this on its left and right, so two neighbours are one full gap apart.
 * The container's padding is smaller by the same half: in unscaled numbers 24 - 8 + 8 = 24, which
 * lines the first chip up with the title. Below a chip the gap is whole, so a row takes `CHIP +
 * GAP`.
 */
const GAP = scaleSize(16);

/**
 * `flexGrow` stretches short content to the full height of the scroll view, which leaves room for
 * the skeleton or the failure notice.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: scaleSize(48) },
  heading: {
    height: scaleSize(88),
    marginTop: scaleSize(8),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: scaleSize(24),
  },
  title: {
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  /** Three rows; further ones are hidden. */
  chips: {
    maxHeight: 3 * (CHIP + GAP),
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingHorizontal: scaleSize(24) - GAP / 2,
    overflow: 'hidden',
  },
  touch: { maxWidth: '100%', paddingHorizontal: GAP / 2, paddingBottom: GAP },
  chip: {
    lineHeight: scaleSize(72),
    paddingHorizontal: scaleSize(24),
    borderRadius: scaleSize(8),
    fontSize: TEXT_FONTSIZE.TEXT_13_SIZE,
    color: TEXT_COLOR.TEXT_VVV_COLOR,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
    overflow: 'hidden',
  },
  ranking: {
    marginTop: scaleSize(32),
    marginHorizontal: scaleSize(24),
    paddingTop: scaleSize(32),
    paddingBottom: scaleSize(16),
    borderRadius: scaleSize(16),
    overflow: 'hidden',
  },
  rankingTitle: {
    width: scaleSize(260),
    height: scaleSize(56),
    marginLeft: scaleSize(24),
    marginBottom: scaleSize(8),
  },
  house: {
    height: scaleSize(120),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: scaleSize(24),
  },
  badge: { width: scaleSize(48), height: scaleSize(48) },
  about: { flex: 1, marginHorizontal: scaleSize(16), gap: scaleSize(8) },
  name: {
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  place: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  price: {
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    fontVariant: ['tabular-nums'],
    color: TEXT_COLOR.TEXT_PRICE_COLOR,
  },
});
