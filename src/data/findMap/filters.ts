import type { FilterDefinition, FilterPanel } from '@/core/lists/filters/definition';
import { heightLeft } from '@/data/house/houseFilters';
import { regionPanel, type ScreenFilterState, screenGroups } from '@/data/house/screenFilters';

export const screenPanel: FilterPanel<ScreenFilterState> = {
  name: 'screen',
  caption: '筛选',
  icon: 'filter',
  height: heightLeft(700),
  groups: [
    screenGroups.showOutSide,
    { ...screenGroups.focusBuilding, keptOnReset: true },
    screenGroups.price,
    screenGroups.houseType,
    screenGroups.status,
    screenGroups.label,
  ],
};

/** The menu "区域 筛选" of the map search by visible area. */
export const mapFilters: FilterDefinition<ScreenFilterState> = {
  opening: 'applied',
  leaving: 'pending',
  panels: [regionPanel, screenPanel],
};

/** The menu "区域" of the house map. */
export const areaFilter: FilterDefinition<ScreenFilterState> = { ...mapFilters, panels: [regionPanel] };
