/*
 * Shows the schools of one type around the map's centre, draws the catchment of one of them, and
 * loads the estates of a school when it is tapped. Each time the map settles, the schools are
 * requested again; while none is highlighted, a second request asks which of them serves the
 * centre. `highlighted` can thus be set without a tap, whereas `chosen` needs one and brings up
 * the school's card. Schools and estates have separate requests, so moving the map doesn't
 * interrupt the loading of estates unless the zoom falls too low for them.
 */
import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NewHouseCell } from '@/component/house/NewHouseCell';
import { type MapHandle, type MapMarker, MapView } from '@/component/map/MapView';
import type { MapCamera, VisibleArea } from '@/component/map/types';
import type { SnapSheetHandle } from '@/component/SnapSheet';
import { currentCityCode } from '@/core/AppStorage';
import { useLatestRequest } from '@/core/useLatestRequest';
import { useReloadOnChange } from '@/core/visibility';
import { HouseApi, type MapSchool, type SchoolEstate, type SchoolType } from '@/data/house/HouseApi';
import { scaleSize } from '@/utils/ScreenUtil';
import { lookAt, lookAtEstate } from './camera';
import type { MapTabProps } from './HouseMapTab';
import { MapFailure } from './MapNotice';
import { CARD_SHEET_HEIGHT, MapSheet } from './MapSheet';
import {
  catchmentOf,
  estatePriceMarker,
  gcjPositionOf,
  placed,
  positionOf,
  schoolMarker,
  startingPrice,
} from './markers';
import { SchoolInfoCard } from './SchoolInfoCard';
import { SchoolTypeSwitch } from './SchoolTypeSwitch';

const OPEN = 0;
const CLOSED = 1;

const START_ZOOM = 13.5;
/**
 * Must stay above `MIN_ESTATE_ZOOM`: with 15 against 13.2, moving to a tapped school doesn't make
 * `searchAround` leave it again.
 */
const SCHOOL_ZOOM = 15;
/** At lower zooms, the estates of one school would overlap. */
const MIN_ESTATE_ZOOM = 13.2;

const catchmentLook = { stroke: '#1677FF', strokeWidth: scaleSize(2), fill: 'rgba(22, 119, 255, 0.2)' };

/** A map of schools. A tap on one shows the estates in its catchment. */
export function SchoolMapTab({ ref, city, isShown, onLocate }: MapTabProps) {
  const map = useRef<MapHandle>(null);
  const sheet = useRef<SnapSheetHandle>(null);
  const [start] = useState<MapCamera>({ ...city, zoom: START_ZOOM });
  // The camera of the last settled map, or `start` before that, so `changeType` has a place to
  // search from at any time.
  const camera = useRef(start);
  const search = useLatestRequest();
  const estateSearch = useLatestRequest();

  const [schoolType, setSchoolType] = useState<SchoolType>(1);
  const [schools, setSchools] = useState<MapSchool[]>([]);
  /** The school whose catchment is shown: at first one that serves the map's centre, later the tapped one. */
  const [highlighted, setHighlighted] = useState<MapSchool>();
  const [chosen, setChosen] = useState<MapSchool>();
  /** Undefined until loaded. */
  const [estates, setEstates] = useState<SchoolEstate[]>();
  const [estate, setEstate] = useState<SchoolEstate>();

  // Clears the estate right away, so its marker loses the selected look without waiting for the
  // sheet to finish closing.
  const closeSheet = () => {
    sheet.current?.snapTo(CLOSED);
    setEstate(undefined);
  };
  useImperativeHandle(ref, () => ({
    locationInfo: (position) => map.current?.showUser(position),
    closeFilterModal: closeSheet,
  }));

  // Leaves `highlighted` alone, so the catchment stays visible after zooming out. `changeType`
  // clears it separately.
  const leaveSchool = () => {
    closeSheet();
    estateSearch.drop();
    setEstates(undefined);
    setChosen(undefined);
  };

  // The type is an argument because the `schoolType` state still has its old value when
  // `changeType` calls this.
  const searchSchools = (type: SchoolType, isHighlighted: boolean) => {
    const { longitude, latitude, zoom } = camera.current;
    const centre = { longitude, latitude };
    const query = { ...centre, cityCode: currentCityCode(), proportion: zoom, searchType: type };
    search.ask(
      () => HouseApi.postFindSchoolMarker(query),
      (answer) => {
        // Undefined keeps the schools on the map, while null is treated as an empty result and
        // clears them.
        if (answer === undefined) return;
        const found = answer ?? [];
        setSchools(found);
        // Without this check, each move of the map could replace the school the user has tapped.
        if (isHighlighted || found.length === 0) return;
        const schoolIdList = found.map(({ id }) => id);
        // Uses the same `search` as the outer request, so the drop in `chooseSchool` covers this
        // step too. An answer without an id highlights nothing.
        search.ask(
          () => HouseApi.postFindContainSchoolMarker({ ...centre, schoolType: type, schoolIdList }),
          (school) => school?.id && setHighlighted(school),
        );
      },
    );
  };

  const searchAround = (view: VisibleArea) => {
    // The school's card and estates go below 13.2; at exactly 13.2 they stay.
    if (view.zoom < MIN_ESTATE_ZOOM) leaveSchool();
    camera.current = view;
    searchSchools(schoolType, !!highlighted);
  };

  const chooseSchool = (school: MapSchool) => {
    closeSheet();
    // A pending search could highlight another school.
    search.drop();
    map.current?.moveTo(lookAt(gcjPositionOf(school), SCHOOL_ZOOM));
    setHighlighted(school);
    // Tapping the chosen school again only moves the map back to it. If its estates haven't
    // arrived yet, they are requested once more.
    if (school.id === chosen?.id && estates) return;
    setChosen(school);
    setEstates(undefined);
    loadEstates(school.id);
  };

  const loadEstates = (schoolId: string) =>
    estateSearch.ask(
      () => HouseApi.postFindSchoolHouse({ schoolId }),
      (answer) => {
        // Comparing as strings lets 12 match '12', and an answer for another school is ignored.
        // Missing `data` means loaded without estates, which differs from undefined.
        if (answer && String(answer.schoolId) === String(schoolId)) setEstates(answer.data ?? []);
      },
    );

  // The old estates stay on the map until the answer replaces them, since `estates` isn't cleared
  // first.
  useReloadOnChange(['estates'], () => chosen && loadEstates(chosen.id));

  const changeType = (type: SchoolType) => {
    leaveSchool();
    setSchoolType(type);
    setSchools([]);
    setHighlighted(undefined);
    // Passes false because `highlighted` still holds the old type's school in this render, and the
    // new type needs a highlight of its own.
    searchSchools(type, false);
  };

  const schoolMarkers = placed(schools, gcjPositionOf).map(({ item: school, position }): MapMarker => {
    const isSelected = String(school.id) === String(highlighted?.id);
    return {
      id: `school ${school.id}`,
      position,
      look: schoolMarker(school, schoolType, isSelected),
      isSelected,
      onPress: () => chooseSchool(school),
    };
  });
  const estateMarkers = placed(estates ?? [], positionOf).map(({ item, position }): MapMarker => {
    const isSelected = item.houseId === estate?.houseId;
    return {
      id: item.houseId,
      position,
      look: estatePriceMarker(item, isSelected),
      isSelected,
      onPress() {
        // The list entry already holds what the card shows, so the sheet can open without another
        // request.
        setEstate(item);
        sheet.current?.snapTo(OPEN);
        map.current?.moveTo(lookAtEstate(position, SCHOOL_ZOOM));
      },
    };
  });

  return (
    <View style={styles.tab}>
      <MapView
        ref={map}
        start={start}
        markers={[...schoolMarkers, ...estateMarkers]}
        polygons={highlighted ? catchmentOf(highlighted, catchmentLook) : []}
        onIdle={searchAround}
        onPress={closeSheet}
      />
      <MapFailure onRetry={estateSearch.retry ?? search.retry} />
      {chosen && (
        <View style={styles.school}>
          <SchoolInfoCard schoolItem={chosen} type={schoolType} canScroll />
        </View>
      )}
      <SchoolTypeSwitch type={schoolType} onChange={changeType} />
      {isShown && (
        <MapSheet
          ref={sheet}
          heights={[CARD_SHEET_HEIGHT]}
          onClosed={() => setEstate(undefined)}
          handleLabel="收起"
          onHandlePress={closeSheet}
          onLocate={onLocate}
        >
          {estate && <NewHouseCell item={cardOf(estate)} isCompact />}
        </MapSheet>
      )}
    </View>
  );
}

/** The price is per home; other cards show it per m². */
const cardOf = (estate: SchoolEstate) => ({
  ...estate,
  name: estate.newHouseName,
  address: estate.houseAddress,
  type: estate.houseKeeperType,
  price: startingPrice(estate.sellPrice),
});

const styles = StyleSheet.create({
  tab: { flex: 1 },
  school: {
    position: 'absolute',
    top: scaleSize(16),
    left: scaleSize(24),
    right: scaleSize(24),
    borderRadius: scaleSize(16),
    backgroundColor: 'rgba(255,255,255,0.9)',
    boxShadow: '0 2px 12px rgba(0,0,0,0.12)',
  },
});
