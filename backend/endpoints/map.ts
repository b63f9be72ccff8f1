/*
 * Answers the map screens: estates and regions as markers, schools with their borders, and the
 * city nearest to a position. The zoom, or a search type sent by the app, selects one of three
 * levels, and the reply lists districts, trade areas or single estates. Estates come from
 * findEstates for the two marker searches, and region markers count the estates found. Coordinates
 * arrive as strings or numbers and go through pointOf before any calculation on them.
 */
import type { HouseMapMarker, MapSchool } from '../../src/data/house/HouseApi.ts';
import { cities } from '../cities.ts';
import { ApiError, type EndpointTable, paginate } from '../endpoint.ts';
import { estateCard, estateOnMap } from '../estateResponses.ts';
import { findEstates, startingPrice } from '../estateSearch.ts';
import { distanceBetween, isInside, type Point } from '../geo.ts';
import type { Estate } from '../records/estates.ts';
import { type School, schoolsAt } from '../records/schools.ts';
import { type Region, regions } from '../regions.ts';

/**
 * The conversion matters because adding or comparing coordinates as strings would give wrong
 * results.
 */
const pointOf = ({
  longitude,
  latitude,
}: {
  longitude: string | number;
  latitude: string | number;
}): Point => ({
  longitude: Number(longitude),
  latitude: Number(latitude),
});

/** Returns a test for points on or near the visible part of the map. */
const isAround = (centre: Point, zoom: number) => {
  // The reach is in degrees and halves with each zoom step: about 0.137 at zoom 12 and 0.0085 at
  // zoom 16. The test covers a square around the centre, including its edges.
  const reach = 560 / 2 ** zoom;
  return ({ longitude, latitude }: Point) =>
    Math.abs(longitude - centre.longitude) <= reach && Math.abs(latitude - centre.latitude) <= reach;
};

const districtLevel = 1;
const tradeAreaLevel = 2;
const estateLevel = 3;

/**
 * Zoom 12.9 gives districts, 13 up to and including 15 gives trade areas, and anything above 15
 * gives estates.
 */
const levelAt = (zoom: number) => {
  if (zoom < 13) return districtLevel;
  return zoom > 15 ? estateLevel : tradeAreaLevel;
};

const estateMarker = (estate: Estate): HouseMapMarker => ({
  id: estate.id,
  gcjLongitude: estate.longitude,
  gcjLatitude: estate.latitude,
  newHouseName: estate.name,
  sellPrice: startingPrice(estate),
});

/**
 * Serves districts and trade areas alike: an estate counts if either of its two region values
 * equals this one.
 */
const regionMarker = ({ value, longitude, latitude }: Region, estates: Estate[]): HouseMapMarker => ({
  id: value,
  gcjLongitude: longitude,
  gcjLatitude: latitude,
  sellNumber: estates.filter((estate) => [estate.district.value, estate.tradeArea.value].includes(value))
    .length,
});

const schoolRecord = (school: School): MapSchool => ({
  id: school.id,
  gcjLongitude: school.longitude,
  gcjLatitude: school.latitude,
  borders: school.rings.map((ring) => ({ borderPointVOS: ring })),
  schoolName: school.name,
  schoolLogo: '',
  schoolAddress: school.address,
  address: school.address,
  scope: school.scope,
});

export const mapEndpoints: EndpointTable = {
  'POST /map/house/search': ({ records, account, body }) => {
    const { cityCode, tradeId, proportion } = body;
    const estates = findEstates(records.estates, { cityCode, tradeAreaId: tradeId }, account.userId);
    // A city without an entry in `regions` gives no region markers instead of an error.
    const districts = regions[cityCode] ?? [];
    const type = levelAt(proportion);
    const isVisible = isAround(pointOf(body), proportion);
    // The lists are functions so that only the one for the current level is built. Districts are
    // returned for the whole city, while trade areas and estates must be near the visible part.
    const lists = {
      [districtLevel]: () =>
        districts.map((district) => ({ ...regionMarker(district, estates), regionName: district.label })),
      [tradeAreaLevel]: () =>
        districts
          .flatMap(({ children }) => children)
          .filter((area) => isVisible(pointOf(area)))
          .map((area) => ({ ...regionMarker(area, estates), tradeName: area.label })),
      [estateLevel]: () => estates.filter(isVisible).map(estateMarker),
    };
    return { type, list: lists[type]() };
  },

  'POST /map/house/detail': ({ records, body }) => {
    const estate = records.estates.find(({ id }) => id === body.houseId);
    if (!estate) throw new ApiError('楼盘不存在');
    return {
      ...estateCard(estate),
      schoolInfoVOS: schoolsAt(records.schools, estate).map((school) => ({
        type: school.type,
        // Only this response has latitude and longitude swapped.
        schoolDetailInfoVO: {
          ...schoolRecord(school),
          gcjLongitude: school.latitude,
          gcjLatitude: school.longitude,
        },
      })),
    };
  },

  'POST /map/house/local/search': ({ body }) => {
    const position = pointOf(body);
    const distanceTo = ({ gcjLongitude, gcjLatitude }: (typeof cities)[number]) =>
      distanceBetween(position, pointOf({ longitude: gcjLongitude, latitude: gcjLatitude }));
    // toSorted returns a new array, so the shared list of cities keeps its order.
    const [nearest] = cities.toSorted((a, b) => distanceTo(a) - distanceTo(b));
    // The nearest city counts only below 60,000, so a position far from every listed city gets an
    // empty code, as it does if there are no cities.
    return { cityCode: nearest && distanceTo(nearest) < 60_000 ? nearest.cityCode : '' };
  },

  'POST /house/new/es/list': ({ records, body }) =>
    paginate(records.estates.filter(({ id }) => id === body.houseId).map(estateCard), {}),

  'POST /map/house/new/search': ({ records, account, body }) => {
    // Only the first price band is used. Without one, both price limits stay undefined.
    const [band] = body.salePriceRangeList ?? [];
    const found = findEstates(
      records.estates,
      {
        cityCode: body.cityCode,
        countryAreaId: body.cityAreaId,
        tradeAreaId: body.tradeAreaId,
        showState: body.isShowOutSide === false ? 2 : 1,
        price_S: band?.start,
        price_E: band?.end,
        room: body.roomList?.[0],
        status: body.newHouseStatusList?.[0],
        tag: body.tagType?.[0],
        attentionType: body.attentionType,
      },
      account.userId,
    );
    const corners = body.geoPointDTOList.map(pointOf);
    // Filtering by the drawn shape comes before the level is chosen, so the region counts below
    // include only estates inside the corners.
    const estates = found.filter((estate) => isInside(estate, corners));
    if (body.searchType === estateLevel) {
      return estates.map((estate) => ({
        id: estate.id,
        name: estate.name,
        num: 1,
        price: startingPrice(estate),
        longitude: estate.longitude,
        latitude: estate.latitude,
      }));
    }
    const districts = regions[body.cityCode] ?? [];
    // Any search type other than the district and estate levels gives trade areas.
    const areas =
      body.searchType === districtLevel ? districts : districts.flatMap(({ children }) => children);
    // Regions without a matching estate stay in the list with `num` 0.
    return areas.map((area) => ({
      id: area.value,
      name: area.label,
      num: regionMarker(area, estates).sellNumber,
      ...pointOf(area),
      nextLongitude: Number(area.longitude),
      nextLatitude: Number(area.latitude),
    }));
  },

  'POST /map/school/search': ({ records, body }) => {
    // Uses the same reach as the estate search, so schools slightly outside the visible part are
    // included too.
    const isVisible = isAround(pointOf(body), body.proportion);
    return records.schools
      .filter(
        (school) => school.cityCode === body.cityCode && school.type === body.searchType && isVisible(school),
      )
      .map(schoolRecord);
  },

  'POST /map/school/location/school/contains': ({ records, body }) => {
    // The position must lie at a school that also has the requested type and is among the ids
    // sent. If several fit, the first one wins, and if none does, the reply is null.
    const school = schoolsAt(records.schools, pointOf(body)).find(
      ({ id, type }) => type === body.schoolType && body.schoolIdList.includes(id),
    );
    return school ? schoolRecord(school) : null;
  },

  'POST /map/school/detail/house': ({ records, body }) => {
    const school = records.schools.find(({ id }) => id === body.schoolId);
    // Estates that aren't shown are left out. An unknown school id gives an empty `data` list, not
    // an error.
    const estates = records.estates.filter(({ isShown }) => isShown);
    return {
      schoolId: body.schoolId,
      data: estates.filter((estate) => school && schoolsAt([school], estate).length > 0).map(estateOnMap),
    };
  },
};
