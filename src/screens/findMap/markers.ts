/*
 * Turns items from the server into what the map draws: positions, catchment polygons and marker
 * looks. Everything with a position passes through `placed`, which drops items that can't be
 * located; `placeMarkers` then moves area markers apart but leaves estates where they are. The
 * look functions are pure: they get the selection and the type as arguments and return a
 * description of a disc or a pill.
 */
import { spreadOut } from '@/component/map/spreadOut';
import type { MapPoint, MapPolygon, MarkerLook, PillPart } from '@/component/map/types';
import type { HouseMapMarker, MapSchool, SchoolEstate, SchoolType } from '@/data/house/HouseApi';
import { abbreviateText } from '@/utils/format';
import { isPriced } from '@/utils/houseTexts';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, THEME_COLOR } from '@/utils/ThemeTokens';
import { MapAggregationLevel } from './camera';

interface Located {
  longitude: string | number;
  latitude: string | number;
}

/** Responses contain positions as numbers or strings. */
export const positionOf = ({ longitude, latitude }: Located): MapPoint => ({
  longitude: Number(longitude),
  latitude: Number(latitude),
});

/**
 * Reads the `gcj` pair of coordinates, not the item's `longitude` and `latitude`.
 */
export const gcjPositionOf = ({ gcjLongitude, gcjLatitude }: HouseMapMarker | MapSchool) =>
  positionOf({ longitude: gcjLongitude, latitude: gcjLatitude });

/** The school's catchment area, as polygons. */
export const catchmentOf = (
  { id, borders }: MapSchool,
  look: Pick<MapPolygon, 'stroke' | 'strokeWidth' | 'fill'>,
) =>
  (borders ?? []).map(({ borderPointVOS }, index) => ({
    ...look,
    id: `${id} ${index}`,
    ring: placed(borderPointVOS ?? [], positionOf).map(({ position }) => position),
  }));

const WHITE = TEXT_COLOR.TEXT_WHITE_VII_COLOR;
const BLUE = '#1677FF';

/**
 * The keys are the `SchoolType` values, so a type indexes this table and `schoolColours` directly.
 */
export const schoolTypes = {
  1: { name: '小学', colour: THEME_COLOR },
  2: { name: '初中', colour: TEXT_COLOR.TEXT_VVII_COLOR },
} as const;

/**
 * `ground` fills the pill; `label` colours the type's name, which stands on white. Selecting a
 * school changes both.
 */
const schoolColours = {
  1: {
    plain: { ground: 'rgba(255, 96, 16, 0.9)', label: THEME_COLOR },
    selected: { ground: 'rgba(160, 44, 35, 0.9)', label: '#A84038' },
  },
  2: {
    plain: { ground: 'rgba(30, 179, 146, 0.9)', label: BACKGROUND_COLOR.BACKGROUND_3CB298 },
    selected: { ground: 'rgba(0, 115, 90, 0.9)', label: '#00735A' },
  },
} as const;

export interface Placed<Item> {
  item: Item;
  position: MapPoint;
}

/** Omits items without a position. */
export const placed = <Item>(items: Item[], pointOf: (item: Item) => MapPoint): Placed<Item>[] =>
  items
    .map((item) => ({ item, position: pointOf(item) }))
    .filter(({ position }) => position.longitude && position.latitude);

/** The size of an area's marker, in points. */
const AREA_DISC = scaleSize(144);

/** Estate markers keep their positions; area markers are moved apart. */
export function placeMarkers<Item>(
  items: Item[],
  pointOf: (item: Item) => MapPoint,
  level: number,
  zoom: number,
): Placed<Item>[] {
  // A coordinate of 0 or NaN counts as missing. An empty string becomes 0 through `Number`, so
  // such an item is dropped here and never reaches `spreadOut`.
  const found = placed(items, pointOf);
  if (level === MapAggregationLevel.estate) return found;
  const free = spreadOut(
    found.map(({ position }) => position),
    zoom,
    AREA_DISC,
  );
  // `free` is matched to `found` by index, so its order must be that of the positions passed in.
  // An item without an entry in `free` keeps its own position.
  return found.map(({ item, position }, index) => ({ item, position: free[index] ?? position }));
}

/** A district or a trade area with the number of its estates. */
export const areaCountMarker = (item: HouseMapMarker, markerType: number): MarkerLook => ({
  shape: 'disc',
  title: abbreviateText(markerType === MapAggregationLevel.district ? item.regionName : item.tradeName, 7),
  subtitle: `${item.sellNumber ?? 0}个`,
});

type Priced = Pick<HouseMapMarker | SchoolEstate, 'newHouseName' | 'sellPrice'>;

/**
 * With a price of 120 that `isPriced` accepts, the text is "120万起"; a price it rejects gives "暂无".
 */
export const startingPrice = (price: Priced['sellPrice']) => (isPriced(price) ? `${price}万起` : '暂无');

/**
 * Selection inverts only the name's part, from white on blue to dark on white. The price stays
 * white on blue, so it needs its own `ground`.
 */
export const estatePriceMarker = ({ newHouseName, sellPrice }: Priced, isSelected: boolean): MarkerLook => ({
  shape: 'pill',
  ground: isSelected ? WHITE : BLUE,
  parts: [
    { text: abbreviateText(newHouseName, 18), colour: isSelected ? TEXT_COLOR.TEXT_VVI_COLOR : WHITE },
    { text: startingPrice(sellPrice), colour: WHITE, ground: BLUE },
  ],
});

export function schoolMarker({ schoolName }: MapSchool, type: SchoolType, isSelected: boolean): MarkerLook {
  const { ground, label } = schoolColours[type][isSelected ? 'selected' : 'plain'];
  const parts: PillPart[] = [
    { text: schoolTypes[type].name, colour: label, ground: WHITE },
    { text: abbreviateText(schoolName, 18), colour: WHITE },
  ];
  return { shape: 'pill', ground, parts };
}
