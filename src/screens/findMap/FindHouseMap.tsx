/*
 * Puts the estate map and the school map behind two tabs and shows the user's position on the open
 * one. `CityMap` supplies the centre before `MapTabs` mounts. The page reaches into the maps
 * through their refs, to close filter sheets and to show a position, while the maps report back
 * through `onLocate` and `onSheetTop`. `useUserPosition` keeps the position found and decides when
 * to show it.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MapPoint, UserPosition } from '@/component/map/types';
import { TabStrip } from '@/component/TabStrip';
import { AppImages } from '@/component/zvComponent/images';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { PressableIcon } from '@/component/zvComponent/PressableIcon';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { currentCityCode } from '@/core/AppStorage';
import { NavigationService } from '@/core/NavigationService';
import { usePageView } from '@/core/usePageView';
import { HouseApi } from '@/data/house/HouseApi';
import { actions } from '@/store/Actions';
import { scaleSize } from '@/utils/ScreenUtil';
import { CityMap } from './CityMap';
import { HouseMapTab, type MapTabHandle } from './HouseMapTab';
import { locate } from './locate';
import { positionOf } from './markers';
import { SchoolMapTab } from './SchoolMapTab';

const HOUSES = 0;
const SCHOOLS = 1;

/** The map search: for estates, and for schools with the estates in their catchment. */
export default function FindHouseMap() {
  return <CityMap>{(city) => <MapTabs city={city} />}</CityMap>;
}

function MapTabs({ city }: { city: MapPoint }) {
  const [tab, setTab] = useState(HOUSES);
  // Stays true after the first visit to the school tab. The school map mounts only when needed,
  // and afterwards both maps are hidden by style instead of unmounted, which keeps their state.
  const [isSchoolMapOpened, setSchoolMapOpened] = useState(false);
  const [isSheetAtTop, setSheetAtTop] = useState(false);
  const houses = useRef<MapTabHandle>(null);
  const schools = useRef<MapTabHandle>(null);
  const shown = tab === HOUSES ? houses : schools;
  const locateUser = useUserPosition(tab, (position) => shown.current?.locationInfo(position));
  usePageView({ pageName: 'FindMap', pageUrl: './findMap/findHouseMap' });
  // Only the cleanup does something: it closes the map's modals when the page goes away.
  useEffect(
    () => () => {
      actions.closeFindMapAllModal();
    },
    [],
  );

  // Closes the sheets of both maps, as either may have one open. The school ref is null until its
  // map has mounted, hence the `?.`.
  const select = (index: number) => {
    setTab(index);
    if (index === SCHOOLS) setSchoolMapOpened(true);
    houses.current?.closeFilterModal();
    schools.current?.closeFilterModal();
  };

  return (
    <View style={styles.page}>
      <PageHeader
        showLeftIcon={false}
        leftItem={
          <PressableIcon
            icon={isSheetAtTop ? AppImages.arrowDownBlackIcon : AppImages.leftArrow}
            label={isSheetAtTop ? '收起' : '返回'}
            size={scaleSize(48)}
            style={styles.back}
            onPress={isSheetAtTop ? houses.current?.closeFilterModal : NavigationService.goBack}
          />
        }
        midView={
          <TabStrip
            variant="text"
            items={[{ title: '地图找房' }, { title: '学区找房' }]}
            selected={tab}
            onSelect={select}
          />
        }
      />
      <WatermarkView>
        <View style={[styles.page, tab !== HOUSES && styles.hidden]}>
          <HouseMapTab
            ref={houses}
            city={city}
            isShown={tab === HOUSES}
            onLocate={locateUser}
            onSheetTop={setSheetAtTop}
          />
        </View>
        {isSchoolMapOpened && (
          <View style={[styles.page, tab !== SCHOOLS && styles.hidden]}>
            <SchoolMapTab ref={schools} city={city} isShown={tab === SCHOOLS} onLocate={locateUser} />
          </View>
        )}
      </WatermarkView>
    </View>
  );
}

/**
 * Shows the user's position on the open tab's map: after a tap on "定位", and at the start if the user is in
 * the chosen city. Once known, the position also shows on the first switch to the school map.
 */
function useUserPosition(tab: number, show: (position: UserPosition) => void) {
  const [position, setPosition] = useState<UserPosition>();
  const isTakenOver = useRef(false);

  useEffect(() => {
    locate(false, async (found) => {
      // A failed lookup gives undefined, which turns into the text "undefined" and matches no city
      // code, so the position is not shown.
      const place = await HouseApi.getUserCurrentLocation(positionOf(found)).catch(() => undefined);
      if (String(place?.cityCode) === currentCityCode()) setPosition(found);
    });
  }, []);

  // Reads the latest `show`, and thus the open tab, without making it a dependency. The effect
  // below runs for a new position and not on each render.
  const showPosition = useEffectEvent(() => position && show(position));
  useEffect(() => {
    if (position) showPosition();
  }, [position]);

  // Hands the known position to the school map once. The flag is set only when there is a
  // position, so a switch made before the user is located doesn't use up the single turn.
  const takeOver = useEffectEvent(() => {
    if (!position || isTakenOver.current) return;
    isTakenOver.current = true;
    show(position);
  });
  useEffect(() => {
    if (tab === SCHOOLS) takeOver();
  }, [tab]);

  // A tap skips the city check made at the start, so a position in another city is shown too.
  return () => locate(true, setPosition);
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  hidden: { display: 'none' },
  back: { marginLeft: scaleSize(24) },
});
