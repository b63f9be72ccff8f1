/*
 * Answers a keyword search for places in one city from the app's own data. The candidates are the
 * city's trade areas, its shown estates and the surroundings of those estates, all brought to one
 * shape. They are then filtered by name and address, sorted by distance and cut to `LIMIT`.
 */
import type { EndpointTable } from '../endpoint.ts';
import { distanceBetween } from '../geo.ts';
import { regions } from '../regions.ts';
import { surroundingsOf } from '../surroundings.ts';

const LIMIT = 20;

/** Finds places by keyword, nearest first. `location`: the user's position as `longitude,latitude`. */
export const placeEndpoints: EndpointTable = {
  'GET /map/getMapKeyWordsSearch': ({ records, query }) => {
    const city = records.cities.find(({ name }) => query.city && name.includes(query.city));
    const districts = regions[city?.cityCode ?? ''] ?? [];
    const estates = records.estates.filter(({ cityCode, isShown }) => cityCode === city?.cityCode && isShown);
    const places = [
      ...districts.flatMap(({ label, children }) =>
        children.map((area) => ({
          id: area.value,
          name: area.label,
          district: label,
          address: '',
          location: `${area.longitude},${area.latitude}`,
        })),
      ),
      ...estates.flatMap((estate) => [
        {
          id: estate.id,
          name: estate.name,
          district: estate.district.label,
          address: estate.address.replace(estate.district.label, ''),
          location: `${estate.longitude.toFixed(6)},${estate.latitude.toFixed(6)}`,
        },
        ...Object.values(surroundingsOf(estate, []))
          .flat()
          .flatMap(({ roundList }) => roundList)
          .map(({ name, address, location }) => ({
            id: `${estate.id}-${name}`,
            name,
            district: estate.district.label,
            address,
            location,
          })),
      ]),
    ];
    // Without a readable position, every distance is 0, the stable sort keeps the order of the
    // list and `distance` is empty. A place whose own location can't be read counts as 0 metres
    // away.
    const here = pointOf(query.location);
    return places
      .filter(({ name, address }) => `${name}${address}`.includes(query.keyword?.trim() ?? ''))
      .map((place) => ({ place, metres: here ? distanceBetween(here, pointOf(place.location) ?? here) : 0 }))
      .sort((a, b) => a.metres - b.metres)
      .slice(0, LIMIT)
      .map(({ place, metres }) => ({ ...place, distance: here ? String(Math.round(metres)) : '' }));
  },
};

/**
 * Reads '120.5,30.2' as longitude 120.5 and latitude 30.2. Missing or malformed text gives
 * undefined, and so does a coordinate of 0, because NaN and 0 are both falsy.
 */
function pointOf(location = '') {
  const [longitude, latitude] = location.split(',').map(Number);
  return longitude && latitude ? { longitude, latitude } : undefined;
}
