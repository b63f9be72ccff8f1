/*
 * Builds four paged estate lists from one definition, each with its own action type and filters.
 * The estate reducer spreads the resulting initial state and handlers into its slice.
 */
import { listFamily } from '@/store/storedFamily';
import { contractFilters, cooperativeFilters, newHouseFilters, statusFilter } from './EstateFilterData';

/** Estates without a contract, with one, on their way into the catalogue, and in it. */
export const estateLists = listFamily({
  // Rows come in two shapes. One that has a houseId is known by it even if it also carries an id.
  keyOf: (estate) => ('houseId' in estate ? estate.houseId : estate.id),
  names: { page: 'Page', search: 'SearchText' },
  kinds: {
    todoEstate: { type: 'TODO_ESTATE_LIST', filters: statusFilter },
    contractEstate: { type: 'CONTRACT_ESTATE_LIST', filters: contractFilters },
    cooperativeEstate: { type: 'COOPERATIVE_ESTATE_LIST', filters: cooperativeFilters },
    newHouseEstate: {
      type: 'NEW_HOUSE_ESTATE_LIST',
      filters: newHouseFilters,
      total: 'hosueTotal',
      initial: { OutSideIndex: 0, OutSide: 1 },
    },
  },
});

export type EstateKind = keyof typeof estateLists.lists;
