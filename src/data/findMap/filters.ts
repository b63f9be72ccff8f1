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

/** The panels "区域" and "筛选" of the page `FindMap`. */
export const mapFilters: FilterDefinition<ScreenFilterState> = {
  opening: 'applied',
  leaving: 'pending',
  panels: [regionPanel, screenPanel],
};

/** The panel "区域" of the tab "地图找房" on the page `FindHouseMap`. */
export const areaFilter: FilterDefinition<ScreenFilterState> = { ...mapFilters, panels: [regionPanel] };
