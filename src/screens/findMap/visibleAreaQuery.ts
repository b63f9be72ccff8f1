/*
 * Builds the marker query from the visible part of the map and the user's filters. The area is
 * sent as four corner points, while `centre` is sent separately and may differ from the middle of
 * that area. Filters that aren't set go out as null, not as empty lists.
 */
import type { MapPoint, VisibleArea } from '@/component/map/types';
import type { FindMapParams } from '@/data/findMap/actions';
import type { FindMapQuery } from '@/data/house/HouseApi';

/** South-east, south-west, north-west, north-east. */
function cornersOf({ longitude, latitude, longitudeSpan, latitudeSpan }: VisibleArea) {
  // `east` and `north` are 1 or -1. Latitude 31.3 with a span of 0.2 gives "31.200000" and
  // "31.400000".
  const corner = (east: number, north: number) => ({
    latitude: (latitude + (north * latitudeSpan) / 2).toFixed(6),
    longitude: (longitude + (east * longitudeSpan) / 2).toFixed(6),
  });
  return [corner(1, -1), corner(-1, -1), corner(-1, 1), corner(1, 1)];
}

/**
 * 3 becomes [3]; 0 and the empty string become null.
 */
const listOf = <Value>(value: Value | null) => (value ? [value] : null);

/** `centre`: where the page last moved the map. `searchType`: a `MapAggregationLevel`. */
export const visibleAreaQuery = (
  area: VisibleArea,
  centre: MapPoint,
  searchType: number,
  cityCode: string,
  filters: FindMapParams,
): FindMapQuery => ({
  ...centre,
  cityCode,
  houseType: 3,
  searchType,
  geoPointDTOList: cornersOf(area),
  cityAreaId: filters.countryAreaId,
  tradeAreaId: filters.tradeAreaId,
  isShowOutSide: filters.showState !== 2,
  salePriceRangeList: filters.price_E === null ? null : [{ start: filters.price_S, end: filters.price_E }],
  roomList: listOf(filters.room),
  newHouseStatusList: listOf(filters.status),
  tagType: listOf(filters.tag),
  attentionType: filters.attentionType === 1 ? true : null,
});
