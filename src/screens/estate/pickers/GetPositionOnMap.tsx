/*
 * Lets the user fix a point by panning a map under a static marker, or by searching for a place
 * and tapping it in a bottom sheet. The point being chosen is the map's centre, or the device's
 * position until a centre exists; with neither, a hint replaces the map. A search fills the list,
 * and tapping a place moves the map there and puts that place on top of the list. Confirming
 * passes the point and a name to the caller's callback and closes the page.
 */
import { type ComponentRef, useRef, useState } from 'react';
import { Keyboard, StyleSheet, Text, View, type ViewInstance } from 'react-native';
import { useCoveredHeight } from '@/component/forms/useCoveredHeight';
import { type MapHandle, MapView } from '@/component/map/MapView';
import type { MapCamera, MapPoint } from '@/component/map/types';
import { SnapSheet, type SnapSheetHandle, type SnapSheetScrollView } from '@/component/SnapSheet';
import { AppImages } from '@/component/zvComponent/images';
import { shieldTaps } from '@/component/zvComponent/overlays/Overlay';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { SearchBar } from '@/component/zvComponent/search/SearchBar';
import { Touchable } from '@/component/zvComponent/Touchable';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { AppApi } from '@/core/AppApi';
import { AppStorage } from '@/core/AppStorage';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { NETWORK_ERROR_TEXT, shownErrorMessage } from '@/core/requestErrors';
import { useLatestRequest } from '@/core/useLatestRequest';
import { Image } from '@/platform/Image';
import { windowInsets } from '@/platform/windowInsets';
import { deviceHeight, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { PlaceList } from './PlaceList';
import type { MapSearchPlace } from './places';
import { pointOf, useOwnPosition } from './useOwnPosition';

/**
 * Used for the first view and again for each move to a place, so choosing a place also undoes the
 * user's own zooming.
 */
const ZOOM = 18;
/**
 * OPEN and LOW are indexes into HEIGHTS, so their values must follow the order of that array.
 */
const OPEN = 0;
const LOW = 1;
/** The sheet's heights, open and low. When low, it shows the search bar and the first place's name. */
const HEIGHTS = [deviceHeight * 0.7, scaleSize(256) + windowInsets.bottom];

/** Whether the map shows this point. It may miss a requested centre by up to a pixel; this allows two. */
const isCentre = ({ longitude, latitude, zoom }: MapCamera, point: MapPoint) =>
  Math.max(Math.abs(longitude - point.longitude), Math.abs(latitude - point.latitude)) < 3 / 2 ** zoom;

/** Chooses a point for a form by moving the map under a marker. */
export default function GetPositionOnMap() {
  // The page can be opened without params; it then starts from the device's position.
  const { longitude, latitude, addressName, callBack } = useParams('GetPositionOnMap') ?? {};
  // Built once and kept, because confirm compares it by identity: a new but equal object on a
  // later render would look like a moved map.
  const [known] = useState(() => pointOf(longitude, latitude));
  // Runs even when a point is known, since the search and the distances in the list are based on
  // this position.
  const own = useOwnPosition(known);
  // Stays undefined when the page opens without a point, until the map is moved or a place with a
  // location is chosen. A position found later therefore can't displace a centre that is already
  // set.
  const [centre, setCentre] = useState(known);
  const chosen = centre ?? own;

  // Serves as the search keyword and as the text highlighted in the list, so the highlighting
  // follows the typing even before the next search.
  const [text, setText] = useState('');
  const [places, setPlaces] = useState<MapSearchPlace[]>([]);
  // The place last tapped. It gets the check mark in the list and supplies the name on confirming.
  const [place, setPlace] = useState<MapSearchPlace>();
  const searches = useLatestRequest();

  // Changes when the sheet has finished moving, not when it starts, and decides the handle's label
  // and direction.
  const [isOpen, setOpen] = useState(false);
  const map = useRef<MapHandle>(null);
  const sheet = useRef<SnapSheetHandle>(null);
  const list = useRef<ComponentRef<typeof SnapSheetScrollView>>(null);
  const area = useRef<ViewInstance>(null);
  // Becomes the bottom offset of the view around the sheet, which lifts the sheet by the covered
  // height.
  const covered = useCoveredHeight(area);
  const lower = () => sheet.current?.snapTo(LOW);

  // Searches in the stored city, or in 苏州 if none is stored. The own position goes along as
  // longitude, then latitude, as in "120.6,31.3", or as null while there is none.
  const search = () =>
    searches.ask(
      ({ signal }) =>
        AppApi.mapKeyWordsSearch(
          {
            keyword: text.trim(),
            city: AppStorage.get('cityData')?.name || '苏州',
            location: own ? `${own.longitude},${own.latitude}` : null,
          },
          true,
        ).catch((error) => {
          // An aborted search fails silently, and an error for which shownErrorMessage returns
          // something gets no second message. The error is thrown again so that it still counts as
          // a failure for the request helper.
          if (!signal.aborted && !shownErrorMessage(error)) Toast.show(NETWORK_ERROR_TEXT);
          throw error;
        }) as Promise<MapSearchPlace[] | null>,
      (found) => {
        // Undefined leaves the current list alone, whereas null counts as a search without results
        // and empties it.
        if (found === undefined) return;
        setPlaces(found ?? []);
        // Opens the sheet for results; without any, its height stays as it is and a toast tells
        // the user.
        if (found?.length) sheet.current?.snapTo(OPEN);
        else Toast.show('没有找到相关地点');
      },
    );

  const choosePlace = (tapped: MapSearchPlace) => {
    // Splits a location such as "120.6,31.3" into two texts, which pointOf turns into numbers. A
    // missing location gives two undefined parts and thus no point.
    const [placeLongitude, placeLatitude] = tapped.location?.split(',') ?? [];
    const point = pointOf(placeLongitude, placeLatitude);
    // Without a usable point the map, the sheet and the scroll position stay as they are.
    if (point) {
      // A double tap's second tap would stop the map on its way to the place.
      shieldTaps();
      // Set before the map moves, so that on arrival the map is found to be at its centre already
      // and the place's exact coordinates are kept. If no map is shown yet, this makes it appear,
      // starting at the place.
      setCentre(point);
      // Does nothing while there is no map, whose start then comes from the new centre.
      map.current?.moveTo({ ...point, zoom: ZOOM });
      lower();
      // The low sheet has room for one name, so the list must be at its top for the chosen place
      // to be the one seen.
      list.current?.scrollTo({ y: 0, animated: false });
    }
    setPlace(tapped);
    // Moves the tapped place to the front and removes its old entry; otherwise it would be listed
    // twice under the same key. With A, B and C, tapping C gives C, A, B.
    setPlaces([tapped, ...places.filter((other) => other !== tapped)]);
  };

  const confirm = () => {
    if (!chosen) {
      Toast.show('请选择经纬度');
      // Returning false keeps the button "确定" from ignoring the next tap.
      return false;
    }
    // The name the page was opened with belongs to the original point, so it is kept only while
    // that very object is still chosen. Once the map has moved, it no longer counts.
    const keptName = chosen === known ? addressName : undefined;
    // The name of a tapped place goes before the kept one, and with neither the caller gets an
    // empty text, not undefined.
    callBack?.({ ...chosen, addressName: place?.name ?? keptName ?? '' });
    NavigationService.goBack();
  };

  return (
    <View style={styles.page}>
      <PageHeader title="地图选点" rightTitle="确定" rightTitleColor={THEME_COLOR} rightClick={confirm} />
      <WatermarkView>
        {chosen ? (
          <>
            <MapView
              ref={map}
              start={{ ...chosen, zoom: ZOOM }}
              // A gliding map would be somewhere else than the point that "确定" saves.
              inertia={false}
              onIdle={(view) => {
                // A map at rest reports a slightly rounded centre. At zoom 18, a difference below
                // 3 / 262144, about 0.0000114 degrees, is ignored; storing it would replace the
                // exact point and drop the name that came with it.
                if (!isCentre(view, chosen))
                  setCentre({ longitude: view.longitude, latitude: view.latitude });
              }}
              onPress={() => {
                // Gives the map its space back by lowering the sheet and closing the keyboard.
                lower();
                Keyboard.dismiss();
              }}
            />
            {/* Without this view, the image would take the map's touches on Android. */}
            <View style={styles.marker}>
              <Image source={AppImages.estateMapMarker} style={styles.markerPicture} />
            </View>
          </>
        ) : (
          <Text style={styles.noMap}>搜索地点后可在地图上选择</Text>
        )}
        <View ref={area} style={styles.sheetArea} collapsable={false}>
          <View style={[styles.sheetArea, { bottom: covered }]}>
            <SnapSheet
              ref={sheet}
              snapPoints={HEIGHTS}
              initialIndex={LOW}
              onOpenStart={Keyboard.dismiss}
              onOpenEnd={() => setOpen(true)}
              onCloseEnd={() => setOpen(false)}
            >
              <Touchable
                style={styles.handle}
                accessibilityRole="button"
                accessibilityLabel={isOpen ? '收起' : '展开'}
                onPress={() => sheet.current?.snapTo(isOpen ? LOW : OPEN)}
              >
                <View style={styles.grip} />
              </Touchable>
              <View onFocus={lower}>
                <SearchBar
                  text={text}
                  placeholder="搜索"
                  onChangeText={setText}
                  onSubmit={search}
                  onCancel={() => {
                    Keyboard.dismiss();
                    // Empties the results but leaves the chosen point and place alone.
                    setPlaces([]);
                    lower();
                  }}
                />
              </View>
              <PlaceList
                ref={list}
                places={places}
                keyword={text}
                chosen={place}
                hasPosition={!!own}
                onChoose={choosePlace}
              />
            </SnapSheet>
          </View>
        </View>
      </WatermarkView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  // Puts the tip of the map pin at the map's centre.
  marker: {
    position: 'absolute',
    bottom: '50%',
    alignSelf: 'center',
    width: scaleSize(72),
    height: scaleSize(104),
    pointerEvents: 'none',
  },
  markerPicture: { width: '100%', height: '100%' },
  noMap: {
    marginTop: scaleSize(400),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  sheetArea: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  handle: { height: scaleSize(88), alignItems: 'center', justifyContent: 'center' },
  grip: {
    width: scaleSize(72),
    height: scaleSize(8),
    borderRadius: scaleSize(4),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_III_COLOR,
  },
});
