/*
 * Shows the estates for the current search text, or recommended estates if the store says so.
 * Text, filters, results and refresh state live in the store's `search` slice: the page starts
 * requests through `actions` and redraws when the slice changes. `useFilterMenu` connects that
 * state to the filter bar and its panels, and applying a filter empties the list and requests it
 * again. Pressing or clearing the search box leads back to the previous page to go on typing.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FilterBar } from '@/component/filterMenu/FilterBar';
import { FilterPanels } from '@/component/filterMenu/FilterPanels';
import { useFilterMenu } from '@/component/filterMenu/useFilterMenu';
import { renderHouse } from '@/component/house/NewHouseCell';
import { SearchBox } from '@/component/SearchBox';
import { AppImages } from '@/component/zvComponent/images';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { NothingFound } from '@/component/zvComponent/lists/NothingFound';
import { RefreshListView } from '@/component/zvComponent/lists/RefreshListView';
import type { LongListHandle } from '@/component/zvComponent/lists/VirtualList';
import { PressableIcon } from '@/component/zvComponent/PressableIcon';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { StatusBarSpacer } from '@/component/zvComponent/StatusBarSpacer';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { emit } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import { useReloadOnChange } from '@/core/visibility';
import { type HouseFilterState, houseFilters, loadFilterOptions } from '@/data/house/houseFilters';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/** The estates that match the search text, to be filtered and sorted. */
export default function SearchList() {
  const search = useSlice('search');
  // The regions come from the `common` slice and are merged into the menu's state below, after
  // `search`, so they win over a field of the same name.
  const { areaTradeData } = useSlice('common');
  const list = useRef<LongListHandle>(null);
  useReloadOnChange(['estates'], () => actions.getSearchResultList('reload'));
  // The first request is made once, on mounting. The cleanup resets the filter menu because its
  // state lives in the store and would otherwise outlast the page, so that the next search would
  // begin with old filters.
  useEffect(() => {
    actions.getSearchResultList();
    return () => {
      actions.searchPageResetFilterMenu();
    };
  }, []);

  const menu = useFilterMenu<HouseFilterState>(houseFilters, {
    state: { ...search, areaTradeData },
    change: actions.searchPageUpdateFilterMenuIndex,
    open: search.openPanel,
    onOpenChange: actions.searchPageUpdateFilterModalShowStatus,
    // Fetches what a panel needs before it opens: `more` loads its options and `location` the
    // regions still missing. Any other panel returns undefined, as it has nothing to wait for. The
    // result is returned so that the menu can see when loading ends.
    beforeOpen(panel) {
      if (panel === 'more') return loadFilterOptions(2, 3, actions.searchPageUpdateFilterMenuIndex);
      return panel === 'location' ? actions.getMissingRegions() : undefined;
    },
    // The order matters: the list goes back to the top, the old rows are removed, and then the
    // request starts. Clearing after the request could wipe out new rows. Without the scroll, the
    // new results could begin somewhere in the middle.
    onApply: () => {
      list.current?.scrollToOffset({ offset: 0 });
      // Clears the list: its rows don't match the new filters.
      actions.searchPageUpdateFilterMenuIndex('houseList', []);
      actions.getSearchResultList();
    },
  });

  // `isShowRecommendList` switches the rows and the header together, so recommended estates appear
  // under their explanation and matches without one. In that header active filters take precedence
  // over the search text: with both, the general empty state is shown instead of the one that
  // quotes the text. With neither, only the title remains.
  const { searchText, isShowRecommendList, recommendList, houseList, refreshState } = search;
  // Pulling down requests the results as on mounting, without an argument, while reaching the end
  // passes `load` for more rows.
  return (
    <View style={styles.page}>
      <StatusBarSpacer />
      <Header searchText={searchText} />
      <FilterBar menu={menu} />
      <SeparatorLine style={styles.line} />
      <WatermarkView>
        <FilterPanels menu={menu}>
          <RefreshListView
            ref={list}
            data={isShowRecommendList ? recommendList : houseList}
            refreshState={refreshState}
            keyExtractor={({ houseId }) => houseId}
            renderItem={renderHouse}
            ListHeaderComponent={
              isShowRecommendList ? (
                <Recommendation searchText={searchText} isFiltered={menu.chips.length > 0} />
              ) : undefined
            }
            onEndReachedThreshold={0.2}
            onHeaderRefresh={() => actions.getSearchResultList()}
            onFooterRefresh={() => actions.getSearchResultList('load')}
            isShowProView
          />
        </FilterPanels>
      </WatermarkView>
    </View>
  );
}

/**
 * Goes back first and then emits `searchResumed`, so the event is sent after the navigation has
 * been requested. Pressing the box and clearing it both end here; the back arrow doesn't, so it
 * leaves without the event.
 */
const returnToField = () => {
  NavigationService.goBack();
  emit('searchResumed');
};

const Header = ({ searchText }: { searchText: string }) => (
  <View style={styles.header}>
    <PressableIcon
      icon={AppImages.leftArrow}
      label="返回"
      size={scaleSize(48)}
      onPress={NavigationService.goBack}
    />
    <SearchBox
      keyword={searchText}
      placeholder="搜索楼盘"
      onPress={returnToField}
      onClear={() => {
        // The text is cleared in the store before returning, so that the page behind doesn't come
        // back with the old text.
        actions.searchPageChangeSearchText('');
        returnToField();
      }}
      style={styles.searchBox}
    />
  </View>
);

/** Explains why recommended estates are shown instead of matches. */
const Recommendation = ({ searchText, isFiltered }: { searchText: string; isFiltered: boolean }) => (
  <>
    {isFiltered ? (
      <EmptyState key="filtered" Type="emptyData" _Height={scaleSize(600)} reduceHeight={0} />
    ) : (
      !!searchText && (
        <EmptyState
          key="searched"
          Type="searchEmptyData"
          StatesText={<NothingFound of={searchText} />}
          _Height={scaleSize(600)}
          reduceHeight={0}
        />
      )
    )}
    <Text style={styles.title} role="heading">
      为您推荐新房房源
    </Text>
    <SeparatorLine type={1} />
  </>
);

/**
 * Later siblings are drawn over earlier ones, so the header and the separator need a `zIndex` to
 * stay above the filter panels that follow them.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  header: {
    height: scaleSize(88),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    zIndex: 3,
  },
  searchBox: { flex: 1, marginLeft: scaleSize(24) },
  line: { zIndex: 3 },
  title: {
    paddingHorizontal: scaleSize(24),
    paddingVertical: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
});
