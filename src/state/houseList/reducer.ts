import type { NewHouseListItem } from '@/state/house/HouseApi';
import { regionPanel } from '@/state/house/screenFilters';
import { createSlice } from '@/store/createSlice';
import { resetChoices, withoutChoices } from '@/store/filters/rules';
import { RefreshState } from '@/utils/RefreshState';
import { type HouseListFilterState, houseListFilters, screenPanel } from './houseListFilters';

interface HouseListState extends HouseListFilterState {
  /** How many estates match. */
  hosueTotal: number | undefined;
  houseList: NewHouseListItem[];
  pageIndex: number;
  refreshState: RefreshState;
  /** What lies over the list: the search or a panel of the filter menu. */
  openModal: string | undefined;
}

const initialState: HouseListState = {
  ...(withoutChoices(houseListFilters) as HouseListFilterState),
  hosueTotal: 0,
  houseList: [],
  pageIndex: 1,
  refreshState: RefreshState.Idle,
  searchText: '',
  openModal: undefined,
  houseTagsEnums: undefined,
  houseLevelsEnums: undefined,
};

export const houseListReducer = createSlice(initialState, {
  INIT_HOUSE_LIST: () => initialState,
  UPDATE_HOUSE_LIST: ['houseList', 'refreshState', 'hosueTotal', 'pageIndex'],
  UPDATE_HOUSE_LIST_REFRESH_STATE: ['refreshState'],
  HOUSE_LIST_CHANGE_PARA: { key: 'paraKey', value: 'paraValue' },
  HOUSE_LIST_RESET_REGION_SCREEN: () => resetChoices(regionPanel),
  HOUSE_LIST_RESET_FILTER: () => resetChoices(screenPanel),
  CLOSE_HOUSE_LIST_ALL_SCREEN: () => ({ openModal: undefined }),
});
