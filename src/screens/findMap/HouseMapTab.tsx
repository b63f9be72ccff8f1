/*
 * Shows a city's estates as count markers per area or as price markers, along with the schools of
 * the tapped estate and their catchments. A settled map starts a search, and the answer's own
 * `type` decides how its markers look and what a tap on them does. Tapping an area only moves the
 * camera, and the next search follows when the map settles; tapping an estate loads its details
 * and then opens the sheet to its middle height. The zoom and area of the last search are kept in
 * refs, as they serve later searches and not the rendering.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type MapHandle, type MapMarker, MapView } from '@/component/map/MapView';
import type { MapCamera, MapPoint, UserPosition, VisibleArea } from '@/component/map/types';
import { type SnapSheetHandle, SnapSheetScrollView } from '@/component/SnapSheet';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { statusBarHeight } from '@/component/zvComponent/StatusBarSpacer';
import { currentCityCode } from '@/core/AppStorage';
import { useLatestRequest } from '@/core/useLatestRequest';
import { useReloadOnChange } from '@/core/visibility';
import {
  HouseApi,
  type HouseMapDetail,
  type HouseMapMarker,
  type MapSchool,
  type SchoolType,
} from '@/data/house/HouseApi';
import { actions } from '@/store/Actions';
import { deviceHeight, scaleSize } from '@/utils/ScreenUtil';
import { areaCamera, CITY_ZOOM, levelAt, lookAtEstate, lookInto, MapAggregationLevel } from './camera';
import { EstateCard } from './EstateCard';
import { AREA_BAR, MapAreaFilter } from './MapAreaFilter';
import { ESTATE_FAILED, MapFailure, MapNotice, useMapNotice } from './MapNotice';
import { CARD_SHEET_HEIGHT, MapSheet } from './MapSheet';
import {
  areaCountMarker,
  catchmentOf,
  estatePriceMarker,
  gcjPositionOf,
  type Placed,
  placed,
  placeMarkers,
  positionOf,
  schoolMarker,
} from './markers';
import { SchoolInfoCard } from './SchoolInfoCard';
import { SchoolTypeSwitch } from './SchoolTypeSwitch';
import { useChosenEstate } from './useChosenEstate';

/**
 * What a parent can call on a map tab. `SchoolMapTab` implements it too, but has no area filter,
 * so there `closeFilterModal` only closes the sheet.
 */
export interface MapTabHandle {
  /** Marks the user's position, and moves there unless the map was moved since the request. */
  locationInfo(position: UserPosition): void;
  /** Closes the sheet and any open filter. */
  closeFilterModal(): void;
}

/**
 * Shared with `SchoolMapTab`, so a change here affects both tabs.
 */
export interface MapTabProps {
  ref: Ref<MapTabHandle>;
  /** The centre of the city. */
  city: MapPoint;
  /** Whether the tab is open, with its bottom sheet. */
  isShown: boolean;
  /**
   * The tab doesn't look for the position itself; `locationInfo` is the way to hand it one.
   */
  onLocate: () => void;
}

interface HouseMapTabProps extends MapTabProps {
  /** Runs when the sheet reaches or leaves its full height. */
  onSheetTop: (isAtTop: boolean) => void;
}

/**
 * Indices into the sheet's snap points: `FULL_HEIGHT`, the card's height, and the 0 that
 * `MapSheet` appends. They must keep the order of `heights`.
 */
const FULL = 0;
const MIDDLE = 1;
const CLOSED = 2;

/** Height of the fully open sheet, whose top touches the bar with the area filter. */
const FULL_HEIGHT = deviceHeight - statusBarHeight - scaleSize(90) - AREA_BAR;
/**
 * Added to the middle height when the estate has schools of the selected type, to make room for a
 * school card below the estate's.
 */
const SCHOOL_HEIGHT = scaleSize(328);

const CATCHMENT = 'rgba(22, 119, 255, 0.3)';

/** An estate's schools come with longitude and latitude swapped. */
const crosswisePosition = ({ gcjLongitude, gcjLatitude }: MapSchool) =>
  positionOf({ longitude: gcjLatitude, latitude: gcjLongitude });

/**
 * Gives an empty list for an estate that hasn't loaded or has no schools, so callers needn't
 * check. The type sits on the outer entry, so it has to be filtered before the details are
 * unwrapped.
 */
const schoolsOf = (house: HouseMapDetail | undefined, type: SchoolType) =>
  (house?.schoolInfoVOS ?? [])
    .filter((school) => school.type === type)
    .map(({ schoolDetailInfoVO }) => schoolDetailInfoVO);

interface FoundMarkers {
  /**
   * Comes from the answer, not from the current zoom, so the list is drawn at the level for which
   * it was made.
   */
  type: number;
  list: Placed<HouseMapMarker>[];
}

/**
 * Used before the first answer and after the markers are cleared. As the list is empty, its type
 * has no visible effect.
 */
const nothingFound: FoundMarkers = { type: MapAggregationLevel.district, list: [] };

/** The city's estates by district, by trade area or one by one, depending on the zoom. */
export function HouseMapTab({ ref, city, isShown, onLocate, onSheetTop }: HouseMapTabProps) {
  const map = useRef<MapHandle>(null);
  const sheet = useRef<SnapSheetHandle>(null);
  const [start] = useState<MapCamera>({ ...city, zoom: CITY_ZOOM });
  const zoom = useRef(start.zoom);
  const area = useRef<VisibleArea>(undefined);
  const search = useLatestRequest();
  const estate = useChosenEstate((houseId) => HouseApi.getFindMapHouseDetail({ houseId }));

  const [found, setFound] = useState<FoundMarkers>();
  const [schoolType, setSchoolType] = useState<SchoolType>(1);
  const notice = useMapNotice();
  const [isSheetAtTop, setSheetAtTop] = useState(false);
  const [isFilterOpen, setFilterOpen] = useState(false);

  // While the tab isn't shown, no sheet is mounted; the ref is then empty and the call does
  // nothing.
  const closeSheet = () => sheet.current?.snapTo(CLOSED);
  useImperativeHandle(ref, () => ({
    locationInfo: (position) => map.current?.showUser(position),
    closeFilterModal() {
      closeSheet();
      setFilterOpen(false);
    },
  }));

  // Removes what belongs to the former level or region, including a pending search whose answer
  // would refill the map. It doesn't close the sheet, so `searchAround` does that separately.
  const clear = () => {
    search.drop();
    setFound(undefined);
    estate.forget();
    notice.hide();
  };

  const searchAround = (view: VisibleArea) => {
    // Has to come before `zoom` is overwritten, as the ref still holds the zoom of the previous
    // search. Moving or zooming within one level keeps the markers and the estate.
    if (levelAt(zoom.current) !== levelAt(view.zoom)) {
      closeSheet();
      clear();
    }
    zoom.current = view.zoom;
    area.current = view;
    // Read from the store at each search, so a region confirmed in `MapAreaFilter` applies from
    // the next search on. Other filters in the result are not used here.
    const { areaCode, tradeAreaId } = actions.returnFindMapParams();
    const query = {
      longitude: view.longitude,
      latitude: view.latitude,
      proportion: view.zoom,
      cityCode: currentCityCode(),
      regionCode: areaCode,
      tradeId: tradeAreaId,
    };
    search.ask(
      (source) => HouseApi.getFindMapListRevision(query, source),
      (answer) => {
        // Both null and undefined leave the current markers in place. An answer whose `list` is
        // null does empty the map.
        if (!answer) return;
        const { type, list } = answer;
        setFound({ type, list: placeMarkers(list ?? [], gcjPositionOf, type, view.zoom) });
      },
    );
  };

  useReloadOnChange(['estates'], () => area.current && searchAround(area.current));

  const chooseEstate = (marker: HouseMapMarker) => {
    map.current?.moveTo(lookAtEstate(gcjPositionOf(marker)));
    notice.hide();
    // Tells whether this estate's details are already loaded, and has to be read before `choose`
    // runs. A second tap on the same estate then keeps the school type the user has switched to.
    // Inside this function it hides the prop of the same name.
    const isShown = marker.id === estate.id && estate.house;
    estate.choose(marker.id, (house) => {
      if (!house) {
        closeSheet();
        return notice.show(ESTATE_FAILED);
      }
      // Type 1 is the default. An estate with no school of type 1 and three of type 2 starts with
      // 2; one with both types, or with none, starts with 1.
      const hasOnlyJunior = schoolsOf(house, 1).length === 0 && schoolsOf(house, 2).length > 0;
      if (!isShown) setSchoolType(hasOnlyJunior ? 2 : 1);
      if (!house.schoolInfoVOS?.length) notice.show('该小区暂无学区信息');
      sheet.current?.snapTo(MIDDLE);
    });
  };

  // `type` is the level of the tapped marker. The old search is dropped because its answer would
  // bring back the markers removed here.
  const enterArea = (marker: HouseMapMarker, type: number) => {
    map.current?.moveTo(lookInto(gcjPositionOf(marker), type));
    search.drop();
    setFound(undefined);
  };

  const { type, list } = found ?? nothingFound;
  const markers = list.map(({ item, position }): MapMarker => {
    const base = { id: item.id, position };
    if (type !== MapAggregationLevel.estate)
      return { ...base, look: areaCountMarker(item, type), onPress: () => enterArea(item, type) };
    const isSelected = item.id === estate.id;
    return {
      ...base,
      look: estatePriceMarker(item, isSelected),
      isSelected,
      onPress: () => chooseEstate(item),
    };
  });

  // Derived on each render from the loaded estate, so switching the school type needs no request.
  const schools = schoolsOf(estate.house, schoolType);
  // The `school ` prefix keeps these ids apart from those of the estates in the joint marker list.
  const schoolMarkers = placed(schools, crosswisePosition).map(
    ({ item: school, position }): MapMarker => ({
      id: `school ${school.id}`,
      position,
      look: schoolMarker(school, schoolType, false),
      layer: 1,
      onPress() {
        sheet.current?.snapTo(MIDDLE);
        map.current?.moveTo(lookAtEstate(position));
      },
    }),
  );

  return (
    <View style={styles.tab}>
      <MapView
        ref={map}
        start={start}
        markers={[...markers, ...schoolMarkers]}
        polygons={schools.flatMap((school) =>
          catchmentOf(school, { stroke: CATCHMENT, strokeWidth: 1, fill: CATCHMENT }),
        )}
        onIdle={searchAround}
        onPress={closeSheet}
      />
      <MapFailure onRetry={search.retry} />
      <MapNotice text={notice.text} />
      {estate.house && <SchoolTypeSwitch type={schoolType} onChange={setSchoolType} />}
      {isShown && (
        <MapSheet
          ref={sheet}
          heights={[FULL_HEIGHT, CARD_SHEET_HEIGHT + (schools.length > 0 ? SCHOOL_HEIGHT : 0)]}
          onTopChange={(isAtTop) => {
            // Kept here for the handle's label and direction, and passed on to the parent.
            // `MapSheet` also reports false on unmounting, so hiding the tab resets both.
            setSheetAtTop(isAtTop);
            onSheetTop(isAtTop);
          }}
          handleLabel={isSheetAtTop ? '收起' : '展开'}
          isHandleUp={!isSheetAtTop}
          onHandlePress={() => sheet.current?.snapTo(isSheetAtTop ? MIDDLE : FULL)}
          onLocate={onLocate}
        >
          <SnapSheetScrollView bounces={false}>
            <EstateCard house={estate.house} />
            {schools.map((school) => (
              <View key={school.id}>
                <SeparatorLine />
                <SchoolInfoCard schoolItem={school} type={schoolType} />
              </View>
            ))}
          </SnapSheetScrollView>
        </MapSheet>
      )}
      <MapAreaFilter
        isOpen={isFilterOpen}
        onOpenChange={(isOpen) => {
          if (isOpen) closeSheet();
          setFilterOpen(isOpen);
        }}
        onConfirm={(district, tradeArea) => {
          // The old region's markers and estate go at once. The new search isn't started here but
          // by the map settling after the move.
          clear();
          map.current?.moveTo(areaCamera(city, district, tradeArea));
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ tab: { flex: 1 } });
