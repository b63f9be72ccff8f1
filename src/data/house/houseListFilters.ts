/*
 * Defines the filter panels of the house tab: the shared region panel, a sort list and the panel
 * "筛选". `withFields` ties a group of options to a pending and an applied field of the state, and
 * `chipOrder` refers to the applied ones. The panel "筛选" mixes groups shared with the map search
 * with two that are bound here to fields of this tab.
 */
import type { FilterDefinition, FilterPanel } from '@/core/lists/filters/definition';
import { heightLeft, houseGroups, withFields } from '@/data/house/houseFilters';
import { regionPanel, type ScreenFilterState, screenGroups } from '@/data/house/screenFilters';
import { scaleSize } from '@/utils/ScreenUtil';

type Choice = number | null;

/** The search text and the filter choices of the house tab. */
export interface HouseListFilterState extends ScreenFilterState {
  searchText: string;
  /**
   * Serves as both the pending and the applied choice, since the sort group is bound to this field
   * twice.
   */
  houseSortIndex: Choice;
  /**
   * Pending choice; `houseDirectIssueIndexFilter` holds the applied one, despite the "Index" in
   * its name.
   */
  houseDirectIssueIndex: Choice;
  houseDirectIssueIndexFilter: Choice;
  houseLevelIndex: Choice;
  houseLevelFilter: Choice;
}

export const screenPanel: FilterPanel<HouseListFilterState> = {
  name: 'screen',
  caption: '筛选',
  icon: 'filter',
  height: heightLeft(700),
  groups: [
    screenGroups.showOutSide,
    withFields(houseGroups.directIssue, 'houseDirectIssueIndex', 'houseDirectIssueIndexFilter'),
    screenGroups.focusBuilding,
    screenGroups.price,
    screenGroups.houseType,
    screenGroups.status,
    screenGroups.label,
    withFields(houseGroups.level, 'houseLevelIndex', 'houseLevelFilter'),
  ],
};

export const houseListFilters: FilterDefinition<HouseListFilterState> = {
  opening: 'applied',
  leaving: 'pending',
  chipOrder: [
    'cityAreaFilter',
    'tradeAreaFilter',
    'houseSortIndex',
    'showOutSideFilter',
    'focusBuildingFilter',
    'priceFilter',
    'houseTypeFilter',
    'houseStatusFilter',
    'houseLabelFilter',
    'houseLevelFilter',
    'houseDirectIssueIndexFilter',
  ],
  panels: [
    regionPanel,
    {
      name: 'houseSort',
      caption: '排序',
      list: true,
      height: scaleSize(324),
      ellipsizeMode: 'middle',
      groups: [withFields(houseGroups.sort, 'houseSortIndex', 'houseSortIndex')],
    },
    screenPanel,
  ],
};
