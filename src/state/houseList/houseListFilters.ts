/*
 * Describes the filter menu of the house list as data: the panels, their option groups and the
 * slice fields that hold each choice. Most groups have a pending field and an applied one, and
 * `chipOrder` lists the applied ones in an order of its own: `houseDirectIssueIndexFilter` comes
 * last there, though its group is second in its panel. The names `regionScreen` and `screen` are
 * also the keys by which `houseListResetFilter` finds its action, so renaming one here alone would
 * make that reset do nothing.
 */
import type { FilterDefinition } from '@/component/filterMenu/definition';
import type { CascadeItem } from '@/component/zvComponent/CascadeColumn';
import { type FetchedOptions, houseGroups, withFields } from '@/state/house/houseFilters';
import { deviceHeight, scaleSize } from '@/utils/ScreenUtil';

type Choice = number | null;

/** The search text, and the choices of the menu "区域 排序 筛选". */
export interface HouseListFilterState extends FetchedOptions {
  /**
   * Belongs to no panel; `getHouseList` adds it to the query by itself.
   */
  searchText: string;
  cityArea: Partial<CascadeItem>;
  cityAreaFilter: Partial<CascadeItem>;
  tradeArea: Partial<CascadeItem>;
  tradeAreaFilter: Partial<CascadeItem>;
  /**
   * One field serves as both pending and applied, so a sort choice has no separate step of being
   * confirmed.
   */
  houseSortIndex: Choice;
  /**
   * Not nullable, unlike the other indexes: some option has to be held here at all times.
   */
  showOutSideIndex: number;
  showOutSideFilter: number;
  houseDirectIssueIndex: Choice;
  houseDirectIssueIndexFilter: Choice;
  focusBuildingIndex: Choice;
  focusBuildingFilter: Choice;
  priceIndex: Choice;
  priceFilter: Choice;
  houseTypeIndex: Choice;
  houseTypeFilter: Choice;
  houseStatusIndex: Choice;
  houseStatusFilter: Choice;
  houseLabelIndex: Choice;
  houseLabelFilter: Choice;
  houseLevelIndex: Choice;
  houseLevelFilter: Choice;
}

/** The filter menu of the house tab. */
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
    {
      name: 'regionScreen',
      caption: '区域',
      height: scaleSize(680),
      // Joins both labels without a separator: "A" and "B" give "AB", and with neither chosen the
      // result is an empty string.
      label: ({ cityAreaFilter, tradeAreaFilter }) =>
        `${cityAreaFilter.label ?? ''}${tradeAreaFilter.label ?? ''}`,
      groups: [
        {
          ...houseGroups.region,
          picker: 'cascader',
          district: { pending: 'cityArea', applied: 'cityAreaFilter' },
          tradeArea: { pending: 'tradeArea', applied: 'tradeAreaFilter' },
        },
      ],
    },
    {
      name: 'houseSort',
      caption: '排序',
      list: true,
      height: scaleSize(324),
      ellipsizeMode: 'middle',
      groups: [withFields(houseGroups.sort, 'houseSortIndex', 'houseSortIndex')],
    },
    {
      name: 'screen',
      caption: '筛选',
      icon: 'filter',
      height: deviceHeight - scaleSize(700),
      groups: [
        withFields(houseGroups.showOutSide, 'showOutSideIndex', 'showOutSideFilter'),
        withFields(houseGroups.directIssue, 'houseDirectIssueIndex', 'houseDirectIssueIndexFilter'),
        withFields(houseGroups.focusBuilding, 'focusBuildingIndex', 'focusBuildingFilter'),
        withFields(houseGroups.price, 'priceIndex', 'priceFilter'),
        withFields(houseGroups.houseType, 'houseTypeIndex', 'houseTypeFilter'),
        withFields(houseGroups.status, 'houseStatusIndex', 'houseStatusFilter'),
        withFields(houseGroups.label, 'houseLabelIndex', 'houseLabelFilter'),
        withFields(houseGroups.level, 'houseLevelIndex', 'houseLevelFilter'),
      ],
    },
  ],
};
