import type { FilterPanel } from '@/core/lists/filters/definition';
import type { Region } from '@/core/types';
import type { CascadeItem } from '@/utils/cascade';
import { scaleSize } from '@/utils/ScreenUtil';
import { type FetchedOptions, houseGroups, withFields } from './houseFilters';

type Choice = number | null;

/** A district or a trade area. Empty before any choice; "不限" has the value 0. */
export type Area = Partial<CascadeItem & Pick<Region, 'longitude' | 'latitude'>>;

/** Filter choices, pending and applied, of the house tab or the map search. */
export interface ScreenFilterState extends FetchedOptions {
  cityArea: Area;
  cityAreaFilter: Area;
  tradeArea: Area;
  tradeAreaFilter: Area;
  showOutSideIndex: number;
  showOutSideFilter: number;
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
}

export const regionPanel: FilterPanel<ScreenFilterState> = {
  name: 'regionScreen',
  caption: '区域',
  height: scaleSize(680),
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
};

/** Filter groups that the house tab and the map search share in their panels "筛选". */
export const screenGroups = {
  showOutSide: withFields(houseGroups.showOutSide, 'showOutSideIndex', 'showOutSideFilter'),
  focusBuilding: withFields(houseGroups.focusBuilding, 'focusBuildingIndex', 'focusBuildingFilter'),
  price: withFields(houseGroups.price, 'priceIndex', 'priceFilter'),
  houseType: withFields(houseGroups.houseType, 'houseTypeIndex', 'houseTypeFilter'),
  status: withFields(houseGroups.status, 'houseStatusIndex', 'houseStatusFilter'),
  label: withFields(houseGroups.label, 'houseLabelIndex', 'houseLabelFilter'),
};
