import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FilterBar } from '@/component/filterMenu/FilterBar';
import { FilterPanels } from '@/component/filterMenu/FilterPanels';
import { useFilterMenu } from '@/component/filterMenu/useFilterMenu';
import { NewHouseCell } from '@/component/house/NewHouseCell';
import { type MapHandle, type MapMarker, MapView } from '@/component/map/MapView';
import type { MapCamera, MapPoint, VisibleArea } from '@/component/map/types';
import { type SnapSheetHandle, SnapSheetScrollView } from '@/component/SnapSheet';
import { Line } from '@/component/zvComponent/Line';
import { statusBarHeight } from '@/component/zvComponent/StatusBarSpacer';
import { currentCityCode } from '@/core/AppStorage';
import { useNewestRequest } from '@/core/useNewestRequest';
import { areaFilter, type MapFilterState } from '@/state/findMap/filters';
import {
  HouseApi,
  type HouseMapDetail,
  type HouseMapMarker,
  type MapSchool,
  type SchoolType,
} from '@/state/house/HouseApi';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { deviceHeight, scaleSize } from '@/utils/ScreenUtil';
import {
  aboveSheet,
  areaCamera,
  CITY_ZOOM,
  cityCentre,
  DISTRICT_ZOOM,
  ESTATE_ZOOM,
  levelAt,
  lookAt,
  MapAggregationLevel,
} from './camera';
import { LocateButton } from './LocateButton';
import { MapNotice, useMapNotice } from './MapNotice';
import { CARD_SHEET_HEIGHT, MapSheet } from './MapSheet';
import {
  areaCountMarker,
  catchmentOf,
  estatePriceMarker,
  gcjPositionOf,
  type Placed,
  place,
  positionOf,
  schoolMarker,
} from './markers';
import { SchoolInfoCard } from './SchoolInfoCard';
import { SchoolTypeSwitch } from './SchoolTypeSwitch';

export interface MapTabHandle {
  /** Marks the user's position and shows it. */
  locationInfo(position: MapPoint): void;
  /** Closes whatever is open over the map. */
  closeFilterModal(): void;
}

interface HouseMapTabProps {
  ref: Ref<MapTabHandle>;
  onLocate: () => void;
  /** The sheet has come to its full height, or leaves it. */
  onSheetTop: (isAtTop: boolean) => void;
}

const FULL = 0;
const MIDDLE = 1;
const CLOSED = 2;

const BAR = scaleSize(84);
/** Up to the area bar. */
const FULL_HEIGHT = deviceHeight - statusBarHeight - scaleSize(90) - BAR;
const SCHOOL_HEIGHT = scaleSize(328);

const CATCHMENT = 'rgba(22, 119, 255, 0.3)';

/** In this reply the longitude stands in the field of the latitude, and the other way round. */
const crosswisePosition = ({ gcjLongitude, gcjLatitude }: MapSchool) =>
  positionOf({ longitude: gcjLatitude, latitude: gcjLongitude });

const schoolsOf = (house: HouseMapDetail | undefined, type: SchoolType) =>
  (house?.schoolInfoVOS ?? [])
    .filter((school) => school.type === type)
    .map(({ schoolDetailInfoVO }) => schoolDetailInfoVO);

interface FoundMarkers {
  type: number;
  list: Placed<HouseMapMarker>[];
}

const nothingFound: FoundMarkers = { type: MapAggregationLevel.district, list: [] };

/** The estates of the city by district, by trade area or one by one, depending on the zoom. */
export function HouseMapTab({ ref, onLocate, onSheetTop }: HouseMapTabProps) {
  const map = useRef<MapHandle>(null);
  const sheet = useRef<SnapSheetHandle>(null);
  const [start] = useState<MapCamera>(() => ({ ...cityCentre(), zoom: CITY_ZOOM }));
  const zoom = useRef(start.zoom);
  const search = useNewestRequest();
  const detail = useNewestRequest();

  const [found, setFound] = useState<FoundMarkers>();
  const [chosenId, setChosenId] = useState<string>();
  /** The chosen estate, once its answer is there. */
  const [house, setHouse] = useState<HouseMapDetail>();
  const [schoolType, setSchoolType] = useState<SchoolType>(1);
  const notice = useMapNotice();
  const [isSheetOpen, setSheetOpen] = useState(false);
  const [isSheetAtTop, setSheetAtTop] = useState(false);
  const [openPanel, setOpenPanel] = useState<string>();

  const closeSheet = () => sheet.current?.snapTo(CLOSED);
  useImperativeHandle(ref, () => ({
    locationInfo: (position) => map.current?.showUser(position),
    closeFilterModal() {
      closeSheet();
      setOpenPanel(undefined);
    },
  }));

  const clear = () => {
    detail.drop();
    setFound(undefined);
    setChosenId(undefined);
    setHouse(undefined);
    notice.hide();
  };

  const searchAround = (view: VisibleArea) => {
    if (levelAt(zoom.current) !== levelAt(view.zoom)) {
      closeSheet();
      clear();
    }
    zoom.current = view.zoom;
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
      (answer) =>
        answer &&
        setFound({ type: answer.type, list: place(answer.list, gcjPositionOf, answer.type, view.zoom) }),
    );
  };

  const present = (shown: HouseMapDetail) => {
    if (!shown.schoolInfoVOS?.length) notice.show('该小区暂无学区信息');
    sheet.current?.snapTo(MIDDLE);
  };

  const chooseEstate = (marker: HouseMapMarker) => {
    map.current?.moveTo(lookAt(aboveSheet(gcjPositionOf(marker)), ESTATE_ZOOM));
    notice.hide();
    if (marker.id === chosenId && house) return present(house);
    setChosenId(marker.id);
    setHouse(undefined);
    detail.ask(
      () => HouseApi.getFindMapHouseDetail({ houseId: marker.id }),
      (answer) => {
        if (!answer) return closeSheet();
        setHouse(answer);
        const hasOnlyJunior = schoolsOf(answer, 1).length === 0 && schoolsOf(answer, 2).length > 0;
        setSchoolType(hasOnlyJunior ? 2 : 1);
        present(answer);
      },
    );
  };

  const enterArea = (marker: HouseMapMarker, type: number) => {
    const isDistrict = type === MapAggregationLevel.district;
    map.current?.moveTo(lookAt(gcjPositionOf(marker), isDistrict ? DISTRICT_ZOOM : ESTATE_ZOOM));
    setFound(undefined);
  };

  const menu = useFilterMenu<MapFilterState>(areaFilter, {
    state: { ...useSlice('findMap'), areaTradeData: useSlice('common').areaTradeData },
    change: actions.findMapChangePara,
    open: openPanel,
    onOpenChange(panel) {
      if (panel) closeSheet();
      setOpenPanel(panel);
    },
    onApply({ cityAreaFilter, tradeAreaFilter }) {
      clear();
      map.current?.moveTo(areaCamera(cityAreaFilter, tradeAreaFilter));
    },
  });

  const { type, list } = found ?? nothingFound;
  const markers = list.map(({ item, position }): MapMarker => {
    const base = { id: item.id, position };
    if (type !== MapAggregationLevel.estate)
      return { ...base, look: areaCountMarker(item, type), onPress: () => enterArea(item, type) };
    const isSelected = item.id === chosenId;
    return {
      ...base,
      look: estatePriceMarker(item, isSelected),
      isSelected,
      onPress: () => chooseEstate(item),
    };
  });

  const schools = schoolsOf(house, schoolType);
  const schoolMarkers = schools
    .filter(({ gcjLatitude }) => gcjLatitude)
    .map((school): MapMarker => {
      const position = crosswisePosition(school);
      return {
        id: `school ${school.id}`,
        position,
        look: schoolMarker(school, schoolType, false),
        layer: 1,
        onPress() {
          sheet.current?.snapTo(MIDDLE);
          map.current?.moveTo(lookAt(aboveSheet(position), ESTATE_ZOOM));
        },
      };
    });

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
      <MapNotice text={notice.text} />
      {house && <SchoolTypeSwitch type={schoolType} onChange={setSchoolType} />}
      {!isSheetOpen && <LocateButton onPress={onLocate} />}
      <MapSheet
        ref={sheet}
        heights={[FULL_HEIGHT, CARD_SHEET_HEIGHT + (schools.length > 0 ? SCHOOL_HEIGHT : 0)]}
        onOpenChange={setSheetOpen}
        onTopChange={(isAtTop) => {
          setSheetAtTop(isAtTop);
          onSheetTop(isAtTop);
        }}
        handleLabel={isSheetAtTop ? '收起' : '展开'}
        isHandleUp={!isSheetAtTop}
        onHandlePress={() => sheet.current?.snapTo(isSheetAtTop ? MIDDLE : FULL)}
      >
        <SnapSheetScrollView bounces={false}>
          {house && <NewHouseCell item={house} />}
          {schools.map((school) => (
            <View key={school.id}>
              <Line />
              <SchoolInfoCard schoolItem={school} type={schoolType} />
            </View>
          ))}
        </SnapSheetScrollView>
      </MapSheet>
      <FilterBar menu={menu}>
        <View />
      </FilterBar>
      <FilterPanels menu={menu} modalPosition={BAR} />
    </View>
  );
}

const styles = StyleSheet.create({ tab: { flex: 1 } });
