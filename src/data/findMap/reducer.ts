/*
 * Keeps the state of the map's filters: pending and applied choices side by side, plus the open
 * panel.
 */
import { initialChoices, resetChoices } from '@/core/lists/filters/choices';
import { regionPanel, type ScreenFilterState } from '@/data/house/screenFilters';
import { sliceReducer } from '@/store/sliceReducer';
import { mapFilters, screenPanel } from './filters';

export interface FindMapState extends ScreenFilterState {
  /** The open panel of the menu over the map. */
  openPanel: string | undefined;
}

const initialState: FindMapState = {
  ...(initialChoices(mapFilters) as ScreenFilterState),
  openPanel: undefined,
};

export const findMapReducer = sliceReducer(initialState, {
  FIND_MAP_CHANGE_PARA: { key: 'paraKey', value: 'paraValue' },
  FIND_MAP_RESET_REGION_SCREEN: () => resetChoices(regionPanel),
  // Clears pending choices only: `priceIndex` becomes null while the applied `priceFilter` stays.
  // `keptOnReset` in `screenPanel` spares `focusBuildingIndex`.
  FIND_MAP_RESET_FILTER: () => resetChoices(screenPanel),
  // Unlike the resets above, this also drops the applied choices and closes the open panel.
  CLOSE_FIND_MAP_ALL_SCREEN: () => initialState,
});
