import type { MapCamera, MapPoint } from '@/component/map/types';
import type { Area } from '@/data/house/screenFilters';
import { isEmptyObject } from '@/utils/format';

/** What a map's markers represent. */
export const MapAggregationLevel = { district: 1, tradeArea: 2, estate: 3 } as const;

export const CITY_ZOOM = 10;
const DISTRICT_ZOOM = 13;
/** Just above 15, so that the map shows estates instead of trade areas. */
const TRADE_AREA_ZOOM = 15.1;
const ESTATE_ZOOM = 16;

/** Trade areas are shown for zooms between `from` and `to`, both included. */
export function levelAt(zoom: number, from = 13, to = 15) {
  if (zoom < from) return MapAggregationLevel.district;
  return zoom > to ? MapAggregationLevel.estate : MapAggregationLevel.tradeArea;
}

/** `[5, 6]`: for zooms below 5, the camera aims 6 degrees north of the place. */
const offsets: [below: number, offset: number][] = [
  [5, 6],
  [7, 0.3],
  [10, 0.15],
  [10.5, 0.09],
  [11.5, 0.05],
  [12.5, 0.02],
  [13.5, 0.01],
  [14, 0.008],
  [14.5, 0.005],
  [15.5, 0.003],
  [16.5, 0.001],
  [17.5, 0.0003],
  [18.5, 0.0001],
];

/** How far north of a place the camera aims, in degrees: bars cover the upper part of the map. */
export const getCenterLatOffsetY = (zoom: number) => offsets.find(([below]) => zoom < below)?.[1] ?? 0.00008;

export const lookAt = ({ longitude, latitude }: MapPoint, zoom: number): MapCamera => ({
  longitude,
  latitude: latitude + getCenterLatOffsetY(zoom),
  zoom,
});

/** How far south of an estate the camera aims, in degrees: a sheet covers the lower part of the map. */
const SHEET_OFFSET = 0.0025;
export const lookAtEstate = ({ longitude, latitude }: MapPoint, zoom = ESTATE_ZOOM) =>
  lookAt({ longitude, latitude: latitude - SHEET_OFFSET }, zoom);

/** Zooms into a district or a trade area. */
export const lookInto = (position: MapPoint, level: number) =>
  lookAt(position, level === MapAggregationLevel.district ? DISTRICT_ZOOM : TRADE_AREA_ZOOM);

/**
 * Shows the chosen trade area, else the district, else the city. A missing position is taken from the next
 * larger area.
 */
export function areaCamera(city: MapPoint, district: Area, tradeArea: Area): MapCamera {
  const place = {
    longitude: Number(tradeArea.longitude || district.longitude) || city.longitude,
    latitude: Number(tradeArea.latitude || district.latitude) || city.latitude,
  };
  if (!isEmptyObject(tradeArea)) return lookAt(place, TRADE_AREA_ZOOM);
  return lookAt(place, isEmptyObject(district) ? CITY_ZOOM : DISTRICT_ZOOM);
}
