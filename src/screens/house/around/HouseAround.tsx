/*
 * Shows an estate on a map with the places of one category, above which lies either the sheet with
 * lists or the card of a tapped place. The category and its group pick the places, which feed both
 * the markers and the sheet's rows. A tap on either goes through `showPlace`, which moves the map
 * and swaps the sheet for the card; closing the card brings the sheet back. The selection lives
 * here because the sheet unmounts while the card is shown.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type MapHandle, type MapMarker, MapView } from '@/component/map/MapView';
import type { MapPoint } from '@/component/map/types';
import type { ImageSource } from '@/component/zvComponent/images';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { useParams } from '@/core/hooks';
import type { SurroundingsGroup, SurroundingsPoi } from '@/data/house/types';
import { BACKGROUND_COLOR, TEXT_COLOR, THEME_COLOR } from '@/utils/ThemeTokens';
import { AroundSheet } from './AroundSheet';
import { estateMarker } from './estateMarker';
import { PlaceCard } from './PlaceCard';
import { PoiCategoryIcons, TRAFFIC } from './poiCategories';
import { useLoadedSurroundings, useSurroundings } from './useSurroundings';

const ZOOM = 16;
const PLACE_ZOOM = 18.5;

/** In degrees: keeps the estate above the centre, where the sheet doesn't cover it. */
const SHEET_OFFSET = 0.0028;

/** After a tap on a place, more taps are ignored for this long: one tap may reach both marker and row. */
const TAP_REST_MS = 400;

/** The group that the user chose in each category, such as 地铁 in 交通. Kept after the page closes. */
const chosenGroups = new WeakMap<object, Record<string, number>>();

/** A map of the places around an estate. */
export default function HouseAround() {
  // `location` must be present, as the map's centre is computed from it on each render.
  const params = useParams('HouseAround');
  const { houseId, title, location, tabIndex } = params;
  const house = useLoadedSurroundings();
  // Unlike the params, the store has what was loaded after the page opened.
  const { houseAroundTab, houseAroundDetail } = house.houseId === houseId ? house : params;
  // Spread into the sheet below, so its field names must match the sheet's props.
  const loading = useSurroundings(houseId, 'houseAroundDetail');
  const groupsByCategory = houseAroundDetail as Record<string, SurroundingsGroup[] | undefined>;
  const map = useRef<MapHandle>(null);
  // A ref, so that a second tap sees the new time at once, without waiting for a render.
  const lastPressTime = useRef(0);
  // An empty or missing `tabIndex` opens the traffic category.
  const [aroundTabIndex, setAroundTabIndex] = useState(tabIndex || TRAFFIC);
  // Choices are keyed by the identity of the detail object: the same object brings them back on
  // the next visit, a new one starts with none. This is read on mount only.
  const [groups, setGroups] = useState(() => chosenGroups.get(houseAroundDetail) ?? {});
  const [currentDetailItem, setCurrentDetailItem] = useState<SurroundingsPoi>();
  // True means the lower height. Kept here so that the sheet returns at its former height after a
  // card was closed.
  const [isTabArrowUp, setTabArrowUp] = useState(true);

  // A smaller latitude moves the centre south, which puts the estate higher on the screen: 30.25
  // becomes 30.2472.
  const center = { ...location, latitude: location.latitude - SHEET_OFFSET };
  const returnToEstate = () => map.current?.moveTo({ ...center, zoom: ZOOM });
  // A category without a recorded choice shows its first group.
  const groupIndex = groups[aroundTabIndex] ?? 0;
  const places = groupsByCategory[aroundTabIndex]?.[groupIndex]?.roundList ?? [];

  const selectGroup = (index: number) => {
    if (index === groupIndex) return;
    const next = { ...groups, [aroundTabIndex]: index };
    chosenGroups.set(houseAroundDetail, next);
    setGroups(next);
    returnToEstate();
  };
  // Times are compared with the last accepted tap, and ignored taps don't extend the pause: after
  // one at 1000 ms, a tap at 1399 is dropped and one at 1400 counts.
  const showPlace = (place: SurroundingsPoi) => {
    const now = Date.now();
    if (now - lastPressTime.current < TAP_REST_MS) return;
    lastPressTime.current = now;
    const position = positionOf(place);
    // A place without a usable position still gets its card; the map just stays where it is.
    if (position) map.current?.moveTo({ ...position, zoom: PLACE_ZOOM });
    setCurrentDetailItem(place);
  };
  const closePlace = () => setCurrentDetailItem(undefined);

  const icons = PoiCategoryIcons[aroundTabIndex];
  return (
    <View style={styles.page}>
      <PageHeader title={title} />
      <View style={styles.body}>
        <MapView
          ref={map}
          start={{ ...center, zoom: ZOOM }}
          markers={[
            estateMarker(location),
            ...places.flatMap((place, index) =>
              placeMarker(place, {
                id: `${index}`,
                icon: icons?.marker,
                isSelected: place === currentDetailItem,
                onPress: () => showPlace(place),
              }),
            ),
          ]}
          onPress={closePlace}
        />
        {currentDetailItem ? (
          <PlaceCard place={currentDetailItem} icon={icons?.icon} onClose={closePlace} />
        ) : (
          <AroundSheet
            {...loading}
            categories={houseAroundTab.filter(({ typeCode }) => groupsByCategory[typeCode]?.length)}
            hasCategories={houseAroundTab.length > 0}
            selectedCategory={aroundTabIndex}
            onSelectCategory={(code) => {
              setAroundTabIndex(code);
              returnToEstate();
            }}
            groups={groupsByCategory[aroundTabIndex]}
            selectedGroup={groupIndex}
            onSelectGroup={selectGroup}
            places={places}
            icon={icons?.icon}
            onPressPlace={showPlace}
            isLow={isTabArrowUp}
            onLowChange={setTabArrowUp}
          />
        )}
      </View>
    </View>
  );
}

/**
 * Reads "longitude,latitude", in that order: "120.15,30.28" gives longitude 120.15. Missing text,
 * a missing half or a non-number gives undefined, and so does a coordinate of exactly 0.
 */
function positionOf({ location }: SurroundingsPoi): MapPoint | undefined {
  const [longitude, latitude] = (location ?? '').split(',').map(Number);
  return longitude && latitude ? { longitude, latitude } : undefined;
}

const addressOf = (image?: ImageSource) => (image as { uri: string } | undefined)?.uri;

/**
 * Returns a list of one marker, or an empty one for a place without a position, so that `flatMap`
 * drops it. The selected marker takes layer 1 and the theme colour, which lifts it over its
 * neighbours at 0.
 */
function placeMarker(
  place: SurroundingsPoi,
  { icon, ...marker }: Pick<MapMarker, 'id' | 'isSelected' | 'onPress'> & { icon?: ImageSource },
): MapMarker[] {
  const position = positionOf(place);
  if (!position) return [];
  const ground = marker.isSelected ? THEME_COLOR : 'rgba(22,119,255,0.9)';
  return [
    {
      ...marker,
      position,
      layer: marker.isSelected ? 1 : 0,
      look: {
        shape: 'pill',
        ground,
        icon: addressOf(icon),
        parts: [{ text: place.name, colour: TEXT_COLOR.TEXT_WHITE_VII_COLOR }],
      },
    },
  ];
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  body: { flex: 1 },
});
