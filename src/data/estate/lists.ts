/*
 * Defines the estate lists: their filters, starting choices, row keys and requests. The chosen
 * filter values arrive together with the keyword and the page, and `requests` picks the function
 * for the kind of list, which translates them into the field names of its endpoint.
 * `estateTabLists` shares all of this and replaces only the filters of one list.
 */
import { AppStorage } from '@/core/AppStorage';
import type { ListsDefinition } from '@/core/lists/listsDefinition';
import type { PageReply, Paging } from '@/core/lists/pagedList';
import { HouseApi, type NewHouseListItem } from '@/data/house/HouseApi';
import { EstateApi } from './EstateApi';
import { contractFilters, cooperativeFilters, newHouseFilters, statusFilter } from './EstateFilterData';
import type { CooperativeEstateItem, EstateChoices, EstateListItem } from './types';

export type EstateKind = 'todoEstate' | 'contractEstate' | 'cooperativeEstate' | 'newHouseEstate';
export type EstateRow = EstateListItem | CooperativeEstateItem | NewHouseListItem;

/**
 * The parameter defaults apply to undefined only; a null choice is passed on as null.
 */
const requests: Record<
  EstateKind,
  (list: EstateChoices & { keyword: string }, paging: Paging) => Promise<PageReply<EstateRow>>
> = {
  todoEstate: ({ keyword, status = 0 }, paging) =>
    EstateApi.getEstateList({ type: 0, ...paging, regionOrName: keyword, status }),
  contractEstate: ({ keyword, status = 0, auditStatus = 0 }, paging) =>
    EstateApi.getEstateList({ type: 1, ...paging, regionOrName: keyword, status, auditStatus }),
  // The prices have no default here, so an unset one is undefined and drops out of the JSON body,
  // whereas `newHouseEstate` sends null.
  cooperativeEstate: ({ keyword, status = 0, priceStart, priceEnd, rooms = null }, paging) =>
    EstateApi.postHouseManageNewHouseList({
      ...paging,
      houseKeeperType: 0,
      operStatus: 0,
      priceEnd,
      priceStart,
      regionOrName: keyword,
      room: rooms,
      status,
    }),
  // `outSide` has no default because `initial` below supplies it. The city is read at each
  // request, so a newly stored one counts from the next request on.
  newHouseEstate: ({ keyword, outSide, priceStart = null, priceEnd = null, ...list }, paging) =>
    HouseApi.houseList({
      ...paging,
      showState: outSide,
      searchText: keyword,
      price_S: priceStart,
      price_E: priceEnd,
      room: list.rooms ?? null,
      status: list.status ?? null,
      tag: list.tagKey ?? null,
      newHouseLevelId: list.levelKey ?? null,
      areaCode: AppStorage.get('cityData')?.areaCode,
      attentionType: null,
      orderBy: null,
      tradeAreaId: null,
      countryAreaId: null,
      permissionGroupEnum: 'HOUSE_COOPERATION',
    }),
};

/** The lists "楼盘待办", "合同楼盘", "待上架楼盘" and "新房楼盘". */
export const estateLists: ListsDefinition<EstateKind, EstateChoices, EstateRow> = {
  lists: {
    todoEstate: { filters: statusFilter },
    contractEstate: { filters: contractFilters },
    cooperativeEstate: { filters: cooperativeFilters },
    newHouseEstate: { filters: newHouseFilters, initial: { outSideIndex: 0, outSide: 1 } },
  },
  // Rows without a `houseId` use their own `id`. For a `CooperativeEstateItem` that is the row's
  // id, not `newHouseId`.
  keyOf: (estate) => ('houseId' in estate ? estate.houseId : estate.id),
  reloadOn: ['estates'],
  request: (list, kind, paging) => requests[kind](list, paging),
};

/** The tabs of the page `Estate`. There, "待上架楼盘" has only the status filter. */
export const estateTabLists: typeof estateLists = {
  ...estateLists,
  lists: { ...estateLists.lists, cooperativeEstate: { filters: statusFilter } },
};
