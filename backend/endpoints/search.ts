/*
 * Serves the estate lists, the search page's suggestions and the options for filtering. The lists
 * pass the request body to `findEstates` as search criteria, turn the results into cards and
 * paginate last, so that page counts match the filtered list. The search page uses the city alone
 * and ranks estates by their reports.
 */
import { type Call, type EndpointTable, paginate } from '../endpoint.ts';
import { estateCard } from '../estateResponses.ts';
import { findEstates } from '../estateSearch.ts';

const find = ({ records, account, body }: Call) => findEstates(records.estates, body, account.userId);

/** The estate lists and their filter options. */
export const searchEndpoints: EndpointTable = {
  'POST /newHouse/houseList/es': (call) => paginate(find(call).map(estateCard), call.body),
  /** Estates that accept customer reports. */
  'POST /newHouse/houseList': (call) =>
    paginate(
      find(call)
        .filter(({ takesReports }) => takesReports)
        .map(estateCard),
      call.body,
    ),

  'POST /newhouse/search/page/disp': ({ records, account, body }) => {
    const estates = findEstates(records.estates, { cityCode: body.cityCode }, account.userId);
    // Takes every third estate by position, so seven estates give the first, fourth and seventh.
    const hot = estates
      .filter((_, index) => index % 3 === 0)
      .map(({ id, name }) => ({ newHouseId: id, newHouseName: name }));
    // The keys are the estate objects themselves, so the lookups below work with objects from the
    // records and not with copies.
    const reports = Map.groupBy(records.reports, ({ estate }) => estate);
    // Most reports first; an estate without any counts as 0. The sort is stable, so estates with
    // equal counts keep their search order, and `estates` itself stays as it was.
    const ranked = estates.toSorted((a, b) => (reports.get(b)?.length ?? 0) - (reports.get(a)?.length ?? 0));
    return {
      hotHouseList: hot,
      newHouseHotLists: hot,
      rankHouseList: ranked.slice(0, 10).map((estate) => ({
        newHouseId: estate.id,
        newHouseName: estate.name,
        houseKeeperType: estate.propertyType,
        countryAreaName: estate.district.label,
        tradeAreaName: estate.tradeArea.label,
        salePrice: estate.unitPrice,
      })),
    };
  },

  'POST /login/getHouseLevelNew': ({ records }) =>
    records.estateLevels.map(({ id, name }) => ({ key: id, value: name })),
  'POST /login/getHouseLevel': ({ records }) =>
    records.estateLevels.map(({ id, name }) => ({ id, newHouseLevel: name })),
  /** The home and search pages offer fewer tags than other pages. */
  'POST /login/getHouseTag': ({ records, body }) =>
    records.estateTags.slice(body.pageType === 3 ? 2 : 0).map(({ id, name }) => ({ key: id, value: name })),
};
