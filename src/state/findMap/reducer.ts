/*
 * Keeps the map page's filter choices, its school areas and the flags of two modals. Handlers
 * return just the keys they change, but closing returns the whole initial state, so it also
 * empties `schoolCityAreaFilter` and `schoolTradeAreaFilter`.
 */
import { resetChoices, withoutChoices } from '@/component/filterMenu/rules';
import { createSlice } from '@/store/createSlice';
import { type Area, choicesPanel, type MapFilterState, mapFilters, regionPanel } from './filters';

export interface FindMapState extends MapFilterState {
  regionScreenModalVisible: boolean;
  screenModalVisible: boolean;
  schoolCityArea: Area;
  schoolCityAreaFilter: Area;
  schoolTradeArea: Area;
  schoolTradeAreaFilter: Area;
}

const initialState: FindMapState = {
  ...(withoutChoices(mapFilters) as MapFilterState),
  regionScreenModalVisible: false,
  screenModalVisible: false,
  schoolCityArea: {},
  schoolCityAreaFilter: {},
  schoolTradeArea: {},
  schoolTradeAreaFilter: {},
};

export const findMapReducer = createSlice<FindMapState>(initialState, {
  FIND_MAP_CHANGE_PARA: ({ paraKey, paraValue }) => ({ [paraKey]: paraValue }),
  FIND_MAP_RESET_REGION_SCREEN: () => resetChoices(regionPanel),
  // Leaves the two `...AreaFilter` fields as they are; `CLOSE_FIND_MAP_ALL_SCREEN` is what empties
  // those.
  SCHOOL_MAP_RESET_REGION_SCREEN: () => ({ schoolCityArea: {}, schoolTradeArea: {} }),
  FIND_MAP_RESET_FILTER: () => resetChoices(choicesPanel),
  CLOSE_FIND_MAP_ALL_SCREEN: () => initialState,
});
