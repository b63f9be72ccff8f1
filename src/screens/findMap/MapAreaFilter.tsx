/*
 * Connects the filter menu to the store's `findMap` slice for choosing a district and a trade
 * area. The choice is kept in the store, while the parent holds the open state and hears of an
 * applied region through `onConfirm`.
 */
import { FilterBar } from '@/component/filterMenu/FilterBar';
import { FilterPanels } from '@/component/filterMenu/FilterPanels';
import { useFilterMenu } from '@/component/filterMenu/useFilterMenu';
import { areaFilter } from '@/data/findMap/filters';
import type { Area, ScreenFilterState } from '@/data/house/screenFilters';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { scaleSize } from '@/utils/ScreenUtil';

interface MapAreaFilterProps {
  isOpen: boolean;
  onOpenChange: (isOpen: boolean) => void;
  onConfirm: (district: Area, tradeArea: Area) => void;
}

/**
 * `HouseMapTab` subtracts this from its full sheet height, so both must use the same value.
 */
export const AREA_BAR = scaleSize(84);

/** The bar over the map, with a dropdown for district and trade area. */
export function MapAreaFilter({ isOpen, onOpenChange, onConfirm }: MapAreaFilterProps) {
  const menu = useFilterMenu<ScreenFilterState>(areaFilter, {
    state: { ...useSlice('findMap'), areaTradeData: useSlice('common').areaTradeData },
    change: actions.findMapChangePara,
    open: isOpen ? areaFilter.panels[0]?.name : undefined,
    // The panel's name is dropped because the parent keeps a single flag, which `open` turns back
    // into the first panel's name.
    onOpenChange: (_, isPanelOpen) => onOpenChange(isPanelOpen),
    beforeOpen: actions.getMissingRegions,
    reset: actions.findMapResetFilter,
    onApply: ({ cityAreaFilter, tradeAreaFilter }) => onConfirm(cityAreaFilter, tradeAreaFilter),
  });
  return (
    <>
      <FilterBar menu={menu} />
      <FilterPanels menu={menu} modalPosition={AREA_BAR} />
    </>
  );
}
