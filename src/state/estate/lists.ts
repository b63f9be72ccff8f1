import { listFamily } from '@/store/listFamily';
import { RefreshState } from '@/utils/RefreshState';
import { contractFilters, cooperativeFilters, newHouseFilters, statusFilter } from './EstateFilterData';
import type { EstateList } from './types';

const empty: EstateList = {
  SearchText: '',
  Page: 1,
  ListData: [],
  ListLoading: RefreshState.Idle,
  StatusIndex: -1,
  Status: undefined,
};

const noPrice = { PriceIndex: -1, PriceStart: undefined, PriceEnd: undefined };
const noRooms = { RoomsIndex: -1, Rooms: undefined };

/** Estates without a contract, with one, on their way into the catalogue, and in it. */
export const estateLists = listFamily({
  keyOf: (estate) => ('houseId' in estate ? estate.houseId : estate.id),
  empty,
  names: { page: 'Page', search: 'SearchText' },
  kinds: {
    todoEstate: { type: 'TODO_ESTATE_LIST', filters: statusFilter },
    contractEstate: {
      type: 'CONTRACT_ESTATE_LIST',
      filters: contractFilters,
      initial: { AuditStatusIndex: -1, AuditStatus: undefined },
    },
    cooperativeEstate: {
      type: 'COOPERATIVE_ESTATE_LIST',
      filters: cooperativeFilters,
      initial: { ...noPrice, ...noRooms },
    },
    newHouseEstate: {
      type: 'NEW_HOUSE_ESTATE_LIST',
      filters: newHouseFilters,
      total: 'hosueTotal',
      initial: {
        ...noPrice,
        ...noRooms,
        OutSideIndex: 0,
        OutSide: 1,
        TagIndex: -1,
        TagKey: undefined,
        LevelIndex: -1,
        LevelKey: undefined,
      },
    },
  },
});

export type EstateKind = keyof typeof estateLists.lists;
