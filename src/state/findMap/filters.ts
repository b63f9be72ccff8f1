import type { FilterDefinition, FilterPanel, RegionGroup } from '@/component/filterMenu/definition';
import type { CascadeItem } from '@/component/zvComponent/CascadeColumn';
import type { Region } from '@/core/types';
import { type FetchedOptions, houseGroups, withFields } from '@/state/house/houseFilters';
import { deviceScreenHeight, scaleSize } from '@/utils/ScreenUtil';

type Choice = number | null;

/** A district or a trade area; an empty record is no choice. */
export type Area = Partial<CascadeItem & Pick<Region, 'longitude' | 'latitude'>>;

/** What a map's filters hold: each choice as the open panel shows it, and as it is in force. */
export interface MapFilterState extends FetchedOptions {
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

const region: RegionGroup<MapFilterState> = {
  ...houseGroups.region,
  picker: 'cascader',
  district: { pending: 'cityArea', applied: 'cityAreaFilter' },
  tradeArea: { pending: 'tradeArea', applied: 'tradeAreaFilter' },
};

export const regionPanel: FilterPanel<MapFilterState> = {
  name: 'region',
  caption: '区域',
  height: scaleSize(680),
  label: ({ cityAreaFilter, tradeAreaFilter }) =>
    `${cityAreaFilter.label ?? ''}${tradeAreaFilter.label ?? ''}`,
  groups: [region],
};

export const choicesPanel: FilterPanel<MapFilterState> = {
  name: 'choices',
  caption: '筛选',
  icon: 'filter',
  height: deviceScreenHeight - scaleSize(700),
  groups: [
    withFields(houseGroups.showOutSide, 'showOutSideIndex', 'showOutSideFilter'),
    {
      ...withFields(houseGroups.focusBuilding, 'focusBuildingIndex', 'focusBuildingFilter'),
      keptOnReset: true,
    },
    withFields(houseGroups.price, 'priceIndex', 'priceFilter'),
    withFields(houseGroups.houseType, 'houseTypeIndex', 'houseTypeFilter'),
    withFields(houseGroups.status, 'houseStatusIndex', 'houseStatusFilter'),
    withFields(houseGroups.label, 'houseLabelIndex', 'houseLabelFilter'),
  ],
};

/** The menu "区域 筛选" of the map search by visible area. */
export const mapFilters: FilterDefinition<MapFilterState> = {
  opening: 'applied',
  leaving: 'pending',
  panels: [regionPanel, choicesPanel],
};

/** The menu "区域" of the house map. */
export const areaFilter: FilterDefinition<MapFilterState> = { ...mapFilters, panels: [regionPanel] };
