import { listFamily } from '@/component/lists/listFamily';
import { RefreshState } from '@/component/zvComponent/lists/RefreshState';
import type { NewHouseListItem } from '@/state/house/HouseApi';
import { contractFilters, cooperativeFilters, newHouseFilters, statusFilter } from './EstateFilterData';
import type { CooperativeEstateItem, EstateListItem } from './types';

type Index = number | null;

/** One list of estates. An index is the choice in the open filter menu; the value beside it is in force. */
export interface EstateList {
  SearchText: string;
  Page: number;
  ListData: (EstateListItem | CooperativeEstateItem | NewHouseListItem)[];
  ListLoading: RefreshState;
  StatusIndex: Index;
  Status?: number;
  AuditStatusIndex?: Index;
  AuditStatus?: number;
  PriceIndex?: Index;
  /** In 万. An empty end is open. */
  PriceStart?: number;
  PriceEnd?: number | '';
  RoomsIndex?: Index;
  Rooms?: number;
  OutSideIndex?: Index;
  /** 1 in the catalogue, 2 taken out of it. */
  OutSide?: number;
  TagIndex?: Index;
  TagKey?: string | number;
  LevelIndex?: Index;
  LevelKey?: string | number;
}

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
