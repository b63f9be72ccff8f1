/*
 * Shows the estate's district, a small map and the nearby places of one category at a time.
 * `useSurroundings` requests the places for the estate, and `useLoadedSurroundings` supplies what
 * has been loaded, grouped by category code. The tab strip changes the category within the
 * section, while a tap on the map, a place or the section's "more" action goes to the large map
 * with the same position and category.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { RecordRows } from '@/component/records/RecordRows';
import { TabStrip } from '@/component/TabStrip';
import { lazyPart } from '@/component/zvComponent/lazyPart';
import { RetryLine } from '@/component/zvComponent/lists/RetryLine';
import { Touchable } from '@/component/zvComponent/Touchable';
import { AppStorage, defaultCity } from '@/core/AppStorage';
import { NavigationService } from '@/core/NavigationService';
import type { HouseState } from '@/data/house/reducer';
import { Image } from '@/platform/Image';
import { distanceText } from '@/utils/houseTexts';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { PoiCategoryIcons, TRAFFIC } from '../around/poiCategories';
import { useLoadedSurroundings, useSurroundings } from '../around/useSurroundings';
import { Section } from './Section';

/** Loaded lazily, because it is heavy and far down the page. */
const EstateMap = lazyPart(() => import('./EstateMap'));

/** The estate's position and the places nearby. A tap on the map or a place opens the large map. */
export function HouseAroundSection({ house: { houseId, houseData } }: { house: HouseState }) {
  const { houseAroundTab, houseAroundInfo, houseAroundDetail } = useLoadedSurroundings();
  // Holds a category's `typeCode`, not a position in the tab strip. It is the key into both
  // `houseAroundInfo` and `PoiCategoryIcons`.
  const [aroundTabIndex, setAroundTabIndex] = useState(TRAFFIC);
  // Computed once, on mount, so the map keeps its start position while the section re-renders.
  // Later changes to `houseData` do not move it; another estate needs a fresh mount.
  const [location] = useState(() => positionOf(houseData));
  const { hasFailed, reload } = useSurroundings(houseId, 'houseAroundInfo');
  // Categories without places get no tab, so a position in `tabs` can differ from one in
  // `houseAroundTab`.
  const tabs = houseAroundTab.filter(({ typeCode }) => houseAroundInfo[typeCode]?.length);
  // The large map receives the unfiltered categories, together with the code of the one selected
  // here.
  const jumpToDetail = () =>
    NavigationService.goPage(
      {
        houseId,
        title: houseData.name ?? '',
        location,
        tabIndex: aroundTabIndex,
        houseAroundTab,
        houseAroundDetail,
      },
      'HouseAround',
    );

  // The strip works with positions, so the code is translated both ways. If the shown tabs have
  // the codes 1, 3 and 4, code 3 is selected as position 1, and a tap on position 2 stores code 4.
  // The `Pressable` around the map gets the touches because `EstateMap` ignores them. A failed
  // request adds a retry line but leaves the rows and the map in place.
  return (
    <Section title="周边配套" onMore={jumpToDetail}>
      <RecordRows
        rows={[
          [
            { label: '所在城区', value: houseData.countryAreaName },
            { label: '所属商圈', value: houseData.tradeAreaName },
          ],
        ]}
      />
      <View style={styles.mapFrame}>
        <Pressable
          onPress={jumpToDetail}
          accessibilityRole="button"
          accessibilityLabel="地图"
          style={styles.map}
        >
          <EstateMap {...location} />
        </Pressable>
      </View>
      {tabs.length > 0 && (
        <TabStrip
          items={tabs.map(({ typeName }) => ({ title: typeName }))}
          selected={tabs.findIndex(({ typeCode }) => typeCode === aroundTabIndex)}
          onSelect={(index) => setAroundTabIndex(tabs[index]?.typeCode ?? TRAFFIC)}
        />
      )}
      {hasFailed && <RetryLine what="周边信息" onRetry={reload} />}
      <View style={styles.places}>
        {houseAroundInfo[aroundTabIndex]?.map(({ name, distance }, index) => (
          <Touchable
            // biome-ignore lint/suspicious/noArrayIndexKey: places may share a name
            key={index}
            onPress={jumpToDetail}
            accessibilityRole="button"
            style={styles.place}
          >
            <Image source={PoiCategoryIcons[aroundTabIndex]?.icon} style={styles.icon} />
            <Text style={styles.name} numberOfLines={1}>
              {name}
            </Text>
            <Text style={styles.distance}>直线{distanceText(distance)}</Text>
          </Touchable>
        ))}
      </View>
    </Section>
  );
}

/** An estate without a position is shown at the city's centre. */
function positionOf({ gcjLongitude, gcjLatitude }: HouseState['houseData']) {
  // `||` also skips an empty string and 0, which `??` would keep and `Number` would turn into the
  // coordinate 0. The estate comes first, then the stored city, then the default city. Each
  // coordinate falls back on its own: with no position on the estate and a city longitude of
  // "113.6", the result is 113.6. `Number` is needed because the values may be strings.
  const city = AppStorage.get('cityData');
  return {
    longitude: Number(gcjLongitude || city?.gcjLongitude || defaultCity.gcjLongitude),
    latitude: Number(gcjLatitude || city?.gcjLatitude || defaultCity.gcjLatitude),
  };
}

/**
 * The map's height follows from its width by the ratio, so a map 300 wide is 200 high. In a
 * place's row, `name` takes the free width and is cut to one line, so the distance stays readable
 * at the right edge.
 */
const styles = StyleSheet.create({
  // Padding, as a margin on `map` would make the map too narrow on phones.
  mapFrame: { paddingHorizontal: scaleSize(24), paddingBottom: scaleSize(8) },
  map: {
    aspectRatio: 3 / 2,
    borderRadius: scaleSize(8),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
    overflow: 'hidden',
  },
  places: { paddingBottom: scaleSize(16) },
  place: {
    height: scaleSize(88),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(12),
    paddingHorizontal: scaleSize(24),
  },
  icon: { width: scaleSize(36), height: scaleSize(36) },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  distance: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
});
