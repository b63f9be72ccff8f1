/*
 * Draws a full-page map whose markers stand for areas or single estates, and queries the visible
 * area again each time the map settles. The answer sets the markers, the total in the filter bar
 * and a short notice. Tapping an area moves the camera closer, so the map settles again and the
 * next level loads; tapping an estate loads its details into the bottom sheet. The filters live in
 * the store's `findMap` slice, and each query reads them from there through `actions`.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FilterBar } from '@/component/filterMenu/FilterBar';
import { FilterChips } from '@/component/filterMenu/FilterChips';
import { FilterPanels } from '@/component/filterMenu/FilterPanels';
import { useFilterMenu } from '@/component/filterMenu/useFilterMenu';
import { type MapHandle, type MapMarker, MapView } from '@/component/map/MapView';
import type { MapPoint, MarkerLook, VisibleArea } from '@/component/map/types';
import type { SnapSheetHandle } from '@/component/SnapSheet';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { AppStorage, currentCityCode, type EnumEntry } from '@/core/AppStorage';
import { useLatestRequest } from '@/core/useLatestRequest';
import { usePageView } from '@/core/usePageView';
import { useReloadOnChange } from '@/core/visibility';
import { mapFilters, screenPanel } from '@/data/findMap/filters';
import { type FindMapMarker, HouseApi } from '@/data/house/HouseApi';
import { regionPanel, type ScreenFilterState } from '@/data/house/screenFilters';
import { AccountApi } from '@/data/login/AccountApi';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { abbreviateText } from '@/utils/format';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { CityMap } from './CityMap';
import { areaCamera, CITY_ZOOM, levelAt, lookAtEstate, lookInto, MapAggregationLevel } from './camera';
import { EstateCard } from './EstateCard';
import { locate } from './locate';
import { ESTATE_FAILED, MapFailure, MapNotice, useMapNotice } from './MapNotice';
import { CARD_SHEET_HEIGHT, MapSheet } from './MapSheet';
import { type Placed, placeMarkers, positionOf, startingPrice } from './markers';
import { useChosenEstate } from './useChosenEstate';
import { visibleAreaQuery } from './visibleAreaQuery';

/**
 * Indices into the snap points of `MapSheet`, which appends 0 to the heights it gets. With the
 * single height used here, 0 is the card's height and 1 is closed; a second height would move the
 * closed state to 2.
 */
const OPEN = 0;
const CLOSED = 1;

/** This map switches to trade areas and estates at lower zooms than `HouseMapTab`. */
const levelOf = (zoom: number) => levelAt(zoom, 12.8, 14.6);

/** A map search for the estates in the visible area, with filters. */
export default function FindMap() {
  return <CityMap>{(city) => <VisibleAreaMap city={city} />}</CityMap>;
}

function VisibleAreaMap({ city }: { city: MapPoint }) {
  const map = useRef<MapHandle>(null);
  const sheet = useRef<SnapSheetHandle>(null);
  // State without a setter keeps the first camera for the component's whole life. A later change
  // of `city` doesn't alter it.
  const [start] = useState({ ...city, zoom: CITY_ZOOM });
  /** Where the page last moved the map; the user's own moves don't count. */
  const centre = useRef<MapPoint>(positionOf(start));
  // Undefined until the map first settles. Until then `start.zoom` stands in for the zoom, and
  // there is no area for which a query could be repeated.
  const [view, setView] = useState<VisibleArea>();
  const search = useLatestRequest();
  // Only the first entry of the list is used. An empty list gives undefined, the case for which
  // `chooseEstate` has its failure notice.
  const estate = useChosenEstate(async (houseId) => {
    const { data } = await HouseApi.getFindMapHouseList({ houseId });
    return data?.[0];
  });

  // Placed for the level at the time of the query, whereas rendering takes the level from `view`.
  // The list must therefore be emptied when the level changes, or areas would be drawn and tapped
  // as estates.
  const [markers, setMarkers] = useState<Placed<FindMapMarker>[]>([]);
  /** Undefined until the count for the applied filters has loaded. */
  const [count, setCount] = useState<number>();
  const [houseTagsEnums, setTags] = useState<EnumEntry[]>();
  const notice = useMapNotice();
  const findMap = useSlice('findMap');
  const areaTradeData = useSlice('common').areaTradeData;

  usePageView({ pageName: 'FindMap', pageUrl: './findMap/findMap' });
  // The open panel is kept in the store, which outlives this page. The empty dependency list ties
  // the cleanup to unmounting instead of to each render.
  useEffect(
    () => () => {
      actions.closeFindMapAllModal();
    },
    [],
  );

  const closeSheet = () => sheet.current?.snapTo(CLOSED);
  // Drops the estate at once, even one that is still loading, whereas the sheet's `onClosed`
  // leaves a loading one alone.
  const forgetEstate = () => {
    closeSheet();
    estate.forget();
  };

  // Takes the area as an argument because the `view` state isn't updated yet when `settle` calls
  // this. The same `level` goes into the request and into placing its answer, so the two agree
  // even if the map is zoomed in between.
  const query = (area: VisibleArea) => {
    const level = levelOf(area.zoom);
    const params = visibleAreaQuery(
      area,
      centre.current,
      level,
      currentCityCode(),
      actions.returnFindMapParams(),
    );
    search.ask(
      (source) => HouseApi.getFindMapList(params, source),
      (answer) => {
        // Undefined leaves the current markers and total as they are, while null counts as an
        // empty result and leads to a total of 0.
        if (answer === undefined) return;
        const found = answer ?? [];
        // `Number` keeps this an addition even if counts arrive as strings: '3' and '4' give 7,
        // where a plain `+` starting from 0 would give '034'.
        const sum = found.reduce((total, { num }) => total + Number(num), 0);
        setCount(sum);
        // Districts stay on the map even with a count of 0. At the other levels, entries without a
        // positive count are left out.
        const shown =
          level === MapAggregationLevel.district ? found : found.filter(({ num }) => Number(num) > 0);
        setMarkers(placeMarkers(shown, positionOf, level, area.zoom));
        notice.show(`可视范围内${sum}个楼盘`);
      },
    );
  };

  useReloadOnChange(['estates'], () => view && query(view));

  // Records the target as the new `centre`, which is sent with each query. It starts no query
  // itself; that follows from `settle` when the map has come to rest.
  const moveTo = (target: MapPoint & { zoom?: number }) => {
    centre.current = positionOf(target);
    map.current?.moveTo(target);
  };

  // Compares levels, not zooms. With the limits 12.8 and 14.6, going from 13 to 14 keeps the
  // markers and the chosen estate until the answer arrives, while going from 14 to 15 clears both
  // first.
  const settle = (area: VisibleArea) => {
    if (levelOf(area.zoom) !== levelOf(view?.zoom ?? start.zoom)) {
      forgetEstate();
      setMarkers([]);
    }
    setView(area);
    query(area);
  };

  const enterArea = (marker: FindMapMarker, level: number) => {
    // Longitude and latitude each fall back to the marker's own position. Because of `||`, an
    // empty string or 0 counts as missing too.
    const next = {
      longitude: marker.nextLongitude || marker.longitude,
      latitude: marker.nextLatitude || marker.latitude,
    };
    moveTo(lookInto(positionOf(next), level));
    notice.hide();
    // A late answer for the area being left would put back the markers that are cleared next.
    search.drop();
    setMarkers([]);
  };

  const chooseEstate = (marker: FindMapMarker) => {
    moveTo(lookAtEstate(positionOf(marker)));
    notice.hide();
    estate.choose(marker.id, (house) => {
      // The sheet opens only when a house has arrived. On failure it is closed, since the card of
      // an estate tapped earlier may still be open.
      sheet.current?.snapTo(house ? OPEN : CLOSED);
      if (!house) notice.show(ESTATE_FAILED);
    });
  };

  const menu = useFilterMenu<ScreenFilterState>(mapFilters, {
    state: { ...findMap, areaTradeData, houseTagsEnums },
    change: actions.findMapChangePara,
    open: findMap.openPanel,
    // The store holds the name of the open panel, and undefined stands for none. The sheet closes
    // in both cases, so it doesn't come back when a panel is closed.
    onOpenChange(panel, isOpen) {
      closeSheet();
      actions.findMapChangePara('openPanel', isOpen ? panel : undefined);
    },
    // Picks what to load for the panel about to open: the tags for `screenPanel`, otherwise the
    // regions that are still missing.
    beforeOpen: (panel) =>
      panel === screenPanel.name ? loadTags().then(setTags) : actions.getMissingRegions(),
    reset: actions.findMapResetFilter,
    // `findMap` is the slice as of the last render. Comparing it with the applied values also
    // catches a region change that didn't come from the region panel.
    onApply({ cityAreaFilter, tradeAreaFilter }) {
      const isRegion =
        findMap.openPanel === regionPanel.name ||
        cityAreaFilter !== findMap.cityAreaFilter ||
        tradeAreaFilter !== findMap.tradeAreaFilter;
      setMarkers([]);
      setCount(undefined);
      // A new region only moves the camera and leaves the query to `settle`. Other filters keep
      // the camera where it is, so the query has to be sent from here.
      if (isRegion) moveTo(areaCamera(city, cityAreaFilter, tradeAreaFilter));
      else if (view) query(view);
    },
  });

  const level = levelOf(view?.zoom ?? start.zoom);
  return (
    <View style={styles.page}>
      <PageHeader title="地图找房" />
      <FilterBar menu={menu}>
        <Text style={styles.count}>
          {count !== undefined && (
            <>
              项目共<Text style={styles.number}>{count}</Text>个
            </>
          )}
        </Text>
      </FilterBar>
      <SeparatorLine />
      <View style={styles.page}>
        <MapView
          ref={map}
          start={start}
          markers={markers.map(({ item: marker, position }): MapMarker => {
            const isEstate = level === MapAggregationLevel.estate;
            // An area is never marked as selected, even if its id equals that of the chosen
            // estate.
            const isSelected = isEstate && marker.id === estate.id;
            return {
              id: marker.id,
              position,
              look: isEstate ? estateLabel(marker, isSelected) : areaDisc(marker),
              isSelected,
              onPress: () => (isEstate ? chooseEstate(marker) : enterArea(marker, level)),
            };
          })}
          onIdle={settle}
          onPress={forgetEstate}
        />
        <FilterChips
          chips={menu.chips}
          onRemove={(chip) => {
            closeSheet();
            menu.removeChip(chip);
          }}
        />
        <MapFailure onRetry={search.retry} />
        <MapNotice text={notice.text} />
        <MapSheet
          ref={sheet}
          heights={[CARD_SHEET_HEIGHT]}
          onClosed={() => {
            // Keeps an estate that is still loading: the user has just tapped it.
            if (estate.house) estate.forget();
          }}
          handleLabel="收起"
          onHandlePress={closeSheet}
          onLocate={() =>
            locate(true, (position) => {
              // `centre` follows only if `showUser` returns a truthy result; otherwise queries go
              // on sending the previous place.
              if (map.current?.showUser(position)) centre.current = positionOf(position);
            })
          }
        >
          <EstateCard house={estate.house} />
        </MapSheet>
        <FilterPanels menu={menu} />
      </View>
    </View>
  );
}

/** Loads the tags by which estates can be filtered. `returnFindMapParams` reads them from `AppStorage`. */
async function loadTags() {
  // A null answer becomes an empty list. An empty list is returned but not saved, so tags stored
  // earlier aren't overwritten.
  const tags = (await AccountApi.getHouseTag(2)) ?? [];
  if (tags.length > 0) AppStorage.save('houseTagList', tags);
  return tags;
}

const areaDisc = ({ name, num }: FindMapMarker): MarkerLook => ({
  shape: 'disc',
  title: name,
  subtitle: `${num}个`,
});

/**
 * Name and price are joined before shortening, so the limit of 18 applies to both together. The
 * chosen estate is orange, the others are blue.
 */
const estateLabel = ({ name, price }: FindMapMarker, isSelected: boolean): MarkerLook => ({
  shape: 'pill',
  ground: isSelected ? 'rgba(255, 96, 16, 0.9)' : 'rgba(22, 119, 255, 0.9)',
  parts: [
    { text: abbreviateText(`${name}  ${startingPrice(price)}`, 18), colour: TEXT_COLOR.TEXT_WHITE_VII_COLOR },
  ],
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  count: { marginLeft: scaleSize(8), fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  number: { color: TEXT_COLOR.TEXT_ORANGE_COLOR },
});
