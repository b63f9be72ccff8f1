/*
 * Serves the region tables in the different shapes that the app's pages expect. Nothing is stored
 * or changed; each route filters, groups or renames entries of `regionCities` and `regions`, which
 * are joined by the city's code. A code without a region tree gives an empty list in the first
 * route and no `areaLists` in the last.
 */
import { type EndpointTable, paginate } from '../endpoint.ts';
import { regionCities, regions } from '../regions.ts';

/**
 * Drops the initial, which serves to group and sort the cities, from what is sent to the app.
 */
const withoutInitial = ({ initial: _, ...city }: (typeof regionCities)[number]) => city;

/** The region trees: cities, their districts and the districts' trade areas. */
export const regionEndpoints: EndpointTable = {
  'GET /city-region/city/all': ({ query }) => regions[query.cityId ?? '320500'] ?? [],
  'POST /city-region/city': ({ body }) =>
    paginate(regionCities.filter(({ label }) => label.includes(body.name)).map(withoutInitial), body),
  'POST /city-region/group/city': () =>
    Object.entries(Object.groupBy(regionCities, ({ initial }) => initial))
      .sort(([a], [b]) => a.localeCompare(b))
      .map(([label, cities]) => ({ label, children: cities?.map(withoutInitial) })),
  'GET /report/city/all': () =>
    regionCities.map(({ code, label }) => ({
      id: code,
      cityName: label,
      areaLists: regions[code]?.map((district) => ({
        id: district.value,
        areaName: district.label,
        tradeLists: district.children.map(({ value, label }) => ({ id: value, tradeName: label })),
      })),
    })),
};
