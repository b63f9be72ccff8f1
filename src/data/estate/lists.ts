import { AppStorage } from '@/core/AppStorage';
import type { ListFamily } from '@/core/lists/listsDefinition';
import type { PageReply, Paging } from '@/core/lists/pagedList';
import { HouseApi, type NewHouseListItem } from '@/data/house/HouseApi';
import { EstateApi } from './EstateApi';
import { contractFilters, cooperativeFilters, newHouseFilters, statusFilter } from './EstateFilterData';
import type { CooperativeEstateItem, EstateChoices, EstateListItem } from './types';

export type EstateKind = 'todoEstate' | 'contractEstate' | 'cooperativeEstate' | 'newHouseEstate';
export type EstateRow = EstateListItem | CooperativeEstateItem | NewHouseListItem;

const requests: Record<
  EstateKind,
  (list: EstateChoices & { word: string }, paging: Paging) => Promise<PageReply<EstateRow>>
> = {
  todoEstate: ({ word, status = 0 }, paging) =>
    EstateApi.getEstateList({ type: 0, ...paging, regionOrName: word, status }),
  contractEstate: ({ word, status = 0, auditStatus = 0 }, paging) =>
    EstateApi.getEstateList({ type: 1, ...paging, regionOrName: word, status, auditStatus }),
  cooperativeEstate: ({ word, status = 0, priceStart, priceEnd, rooms = null }, paging) =>
    EstateApi.postHouseManageNewHouseList({
      ...paging,
      houseKeeperType: 0,
      operStatus: 0,
      priceEnd,
      priceStart,
      regionOrName: word,
      room: rooms,
      status,
    }),
  newHouseEstate: ({ word, outSide, priceStart = null, priceEnd = null, ...list }, paging) =>
    HouseApi.houseList({
      ...paging,
      showState: outSide,
      searchText: word,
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

/** Estates without a contract, with one, on their way into the catalogue, and in it. */
export const estateLists: ListFamily<EstateKind, EstateChoices, EstateRow> = {
  lists: {
    todoEstate: { filters: statusFilter },
    contractEstate: { filters: contractFilters },
    cooperativeEstate: { filters: cooperativeFilters },
    newHouseEstate: { filters: newHouseFilters, initial: { outSideIndex: 0, outSide: 1 } },
  },
  keyOf: (estate) => ('houseId' in estate ? estate.houseId : estate.id),
  shows: ['estates'],
  request: (list, kind, paging) => requests[kind](list, paging),
};

/** The same lists as tabs of one page, where the third is filtered by its status alone. */
export const estateTabLists: typeof estateLists = {
  ...estateLists,
  lists: { ...estateLists.lists, cooperativeEstate: { filters: statusFilter } },
};
