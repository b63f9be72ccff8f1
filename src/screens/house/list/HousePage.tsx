/*
 * Lists the estates of the chosen city, with a search layer, filter panels and removable chips.
 * The search text and the filters share one state: the text goes into the list's query, while the
 * filters are added when a request is built and take effect through `restart`. `HouseSearch` and
 * the main list show the same paged list, so a search narrows both. The string `open` names the
 * layer over the list, so the search and the panels can't be open together.
 */
import { useContext, useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FilterBar } from '@/component/filterMenu/FilterBar';
import { FilterChips } from '@/component/filterMenu/FilterChips';
import { FilterPanels } from '@/component/filterMenu/FilterPanels';
import { useFilterMenu, useFilterState } from '@/component/filterMenu/useFilterMenu';
import { renderHouse } from '@/component/house/NewHouseCell';
import { ListTotal } from '@/component/lists/ListTotal';
import { searchIcon } from '@/component/SearchLayer';
import { AppImages } from '@/component/zvComponent/images';
import { RefreshListView } from '@/component/zvComponent/lists/RefreshListView';
import type { LongListHandle } from '@/component/zvComponent/lists/VirtualList';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { Touchable } from '@/component/zvComponent/Touchable';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { AppStorage } from '@/core/AppStorage';
import { brand } from '@/core/brand';
import { useGrants } from '@/core/grants';
import { filterQuery } from '@/core/lists/filters/choices';
import { usePagedList } from '@/core/lists/usePagedList';
import { NavigationService } from '@/core/NavigationService';
import { VisibilityContext } from '@/core/visibility';
import { HouseApi } from '@/data/house/HouseApi';
import { loadFilterOptions } from '@/data/house/houseFilters';
import { type HouseListFilterState, houseListFilters, screenPanel } from '@/data/house/houseListFilters';
import { regionPanel } from '@/data/house/screenFilters';
import { Image } from '@/platform/Image';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { normalizeKeyword } from '@/utils/normalizeInput';
import { hasListResult } from '@/utils/RefreshState';
import { deviceHeight, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { BackToTopButton } from '../BackToTopButton';
import { HouseSearch } from './HouseSearch';

/** The tab with all estates of the city. */
export default function HousePage() {
  const { areaTradeData } = useSlice('common');
  // The search text isn't one of `houseListFilters`, so it gets its initial value here. The same
  // `changeFilter` updates both.
  const [filters, changeFilter] = useFilterState<HouseListFilterState>(houseListFilters, { searchText: '' });
  const { searchText } = filters;
  // The normalized text is the whole query, so a change that normalizing removes leaves the query
  // as it was. Typing is debounced; `restart` is for the moments that shouldn't wait, such as
  // applying a filter.
  const { list, rows, total, refreshState, restart } = usePagedList({
    query: { searchText: normalizeKeyword(searchText) },
    debounced: true,
    // Filters and city are added here, outside `query`, so changing them doesn't change the query
    // itself. Without a stored city, `areaCode` is undefined.
    request: (query) =>
      HouseApi.houseList({
        ...query,
        ...filterQuery(houseListFilters, filters),
        areaCode: AppStorage.get('cityData')?.areaCode,
      }),
    keyOf: ({ houseId }) => houseId,
    reloadOn: ['estates'],
  });
  // Lets the back-to-top button scroll the list, which is otherwise driven by props.
  const scroller = useRef<LongListHandle>(null);
  // True once the list has scrolled by half the device height: from 400 on if the height is 800.
  // Setting the same value again on further scroll events causes no new render of the list.
  const [isFarDown, setFarDown] = useState(false);
  /** The open layer over the list: the search or a panel of the filter menu. */
  const [open, setOpen] = useState<string>();
  const isTabOpen = useContext(VisibilityContext);
  // Closes the open layer when the tab is left, so that it isn't still there when the user comes
  // back.
  useEffect(() => {
    if (!isTabOpen) setOpen(undefined);
  }, [isTabOpen]);

  // The menu gets the region data from the store merged into the filters, but its changes go to
  // the page's own state through `changeFilter`.
  const menu = useFilterMenu<HouseListFilterState>(houseListFilters, {
    state: { ...filters, areaTradeData },
    change: changeFilter,
    open,
    // Closing any panel clears `open`, and opening one replaces the name of the layer that was
    // open.
    onOpenChange: (panel, isOpen) => setOpen(isOpen ? panel : undefined),
    // Some panels need data before they open. The screen panel loads its options and the region
    // panel the missing regions; any other panel returns undefined and has nothing to load.
    beforeOpen(panel) {
      if (panel === screenPanel.name) return loadFilterOptions(2, 2, changeFilter);
      return panel === regionPanel.name ? actions.getMissingRegions() : undefined;
    },
    onApply: restart,
  });

  // The menu builds chips for its own filters and doesn't know the search text, so this chip is
  // appended to them while the text isn't empty. `without` holds the state change that removes it.
  const searchChip = { key: 'searchText', text: searchText, without: { searchText: '' } };
  // The total is passed on only if `hasListResult` accepts the current state and rows; until then
  // it is undefined rather than a number that may not fit the list.
  return (
    <View style={styles.page}>
      <PageHeader
        title={brand.mark}
        showLeftIcon={false}
        leftItem={<MapLink />}
        rightIcon={searchIcon(searchText)}
        rightLabel="搜索"
        rightClick={() => {
          setOpen('search');
          // `false` lets the user press the icon again at once.
          return false;
        }}
      />
      <HouseSearch
        isOpen={open === 'search'}
        text={searchText}
        onType={(text) => changeFilter('searchText', text)}
        onSearch={restart}
        onClose={() => setOpen(undefined)}
        list={list}
      />
      <FilterBar menu={menu}>
        <ListTotal caption="项目共" total={hasListResult(refreshState, rows) ? total : undefined} />
      </FilterBar>
      <SeparatorLine style={styles.line} />
      <WatermarkView>
        <FilterPanels menu={menu}>
          <FilterChips
            chips={searchText ? [...menu.chips, searchChip] : menu.chips}
            onRemove={menu.removeChip}
          />
          <RefreshListView
            {...list}
            ref={scroller}
            renderItem={renderHouse}
            onEndReachedThreshold={0.2}
            showsVerticalScrollIndicator={false}
            onScroll={({ nativeEvent }) => setFarDown(nativeEvent.contentOffset.y >= deviceHeight / 2)}
          />
        </FilterPanels>
      </WatermarkView>
      {isFarDown && (
        <BackToTopButton onPress={() => scroller.current?.scrollToOffset({ offset: 0, animated: true })} />
      )}
    </View>
  );
}

/**
 * Renders nothing for a user without the `mapFindHouseBtn` grant, so the header's left side stays
 * empty.
 */
function MapLink() {
  const isGranted = useGrants();
  return (
    isGranted('mapFindHouseBtn') && (
      <Touchable
        onPress={() => NavigationService.goPage({}, 'FindHouseMap')}
        accessibilityRole="button"
        style={styles.map}
      >
        <Image source={AppImages.findMapBlack} style={styles.mapIcon} />
        <Text style={styles.mapText}>地图</Text>
      </Touchable>
    )
  );
}

/**
 * The `zIndex` of the separator line puts it above siblings with a lower one, which would
 * otherwise cover it when drawn later.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  line: { zIndex: 3 },
  map: {
    height: scaleSize(88),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: scaleSize(24),
  },
  mapIcon: { width: scaleSize(40), height: scaleSize(40), marginRight: scaleSize(4) },
  mapText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
});
