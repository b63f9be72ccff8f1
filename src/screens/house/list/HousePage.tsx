import { useContext, useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FilterBar } from '@/component/filterMenu/FilterBar';
import { FilterChips } from '@/component/filterMenu/FilterChips';
import { FilterPanels } from '@/component/filterMenu/FilterPanels';
import { useFilterMenu } from '@/component/filterMenu/useFilterMenu';
import { renderHouse } from '@/component/house/NewHouseCell';
import { ListTotal } from '@/component/lists/ListTotal';
import { searchIcon } from '@/component/SearchLayer';
import { AppImages } from '@/component/zvComponent/images';
import type { LongListHandle } from '@/component/zvComponent/lists/LongList';
import { RefreshListView } from '@/component/zvComponent/lists/RefreshListView';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { Touchable } from '@/component/zvComponent/Touchable';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { brand } from '@/core/brand';
import { useGrants } from '@/core/grants';
import { NavigationService } from '@/core/NavigationService';
import { InSight, useFollowing } from '@/core/sight';
import { Image } from '@/platform/Image';
import { loadFilterOptions } from '@/state/house/houseFilters';
import { regionPanel } from '@/state/house/screenFilters';
import { type HouseListFilterState, houseListFilters, screenPanel } from '@/state/houseList/houseListFilters';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { isAnswered } from '@/utils/RefreshState';
import { deviceHeight, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { BackToTopButton } from '../BackToTopButton';
import { HouseSearch } from './HouseSearch';

const restart = () => actions.getHouseList();
const openModal = (name: string | undefined) => actions.houseListChangePara('openModal', name);

/** The tab with all new homes of the city. */
export default function HousePage() {
  const house = useSlice('houseList');
  const { areaTradeData } = useSlice('common');
  const list = useRef<LongListHandle>(null);
  const [isFarDown, setFarDown] = useState(false);

  useFollowing(['estates'], () => actions.getHouseList('reload'));
  useEffect(() => {
    restart();
    return () => {
      actions.initHouseList();
    };
  }, []);

  const isTabOpen = useContext(InSight);
  useEffect(() => {
    if (!isTabOpen) openModal(undefined);
  }, [isTabOpen]);

  const menu = useFilterMenu<HouseListFilterState>(houseListFilters, {
    state: { ...house, areaTradeData },
    change: actions.houseListChangePara,
    open: house.openModal,
    onOpenChange: (panel, isOpen) => openModal(isOpen ? panel : undefined),
    beforeOpen(panel) {
      if (panel === screenPanel.name) return loadFilterOptions(2, 2, actions.houseListChangePara);
      return panel === regionPanel.name ? actions.getMissingRegions() : undefined;
    },
    reset: actions.houseListResetFilter,
    onApply: restart,
  });

  const searchChip = { key: 'searchText', text: house.searchText, without: { searchText: '' } };
  return (
    <View style={styles.page}>
      <PageHeader
        title={brand.mark}
        showLeftIcon={false}
        leftItem={<MapLink />}
        rightIcon={searchIcon(house.searchText)}
        rightLabel="搜索"
        rightClick={() => {
          openModal('search');
          // The layer covers the icon, whose next press counts again.
          return false;
        }}
      />
      <HouseSearch />
      <FilterBar menu={menu}>
        <ListTotal
          caption="项目共"
          total={isAnswered(house.refreshState, house.houseList) ? house.hosueTotal : undefined}
        />
      </FilterBar>
      <SeparatorLine style={styles.line} />
      <WatermarkView>
        <FilterPanels menu={menu}>
          <FilterChips
            chips={house.searchText ? [...menu.chips, searchChip] : menu.chips}
            onRemove={menu.removeChip}
          />
          <RefreshListView
            ref={list}
            data={house.houseList}
            refreshState={house.refreshState}
            keyExtractor={({ houseId }) => houseId}
            renderItem={renderHouse}
            onEndReachedThreshold={0.2}
            showsVerticalScrollIndicator={false}
            onScroll={({ nativeEvent }) => setFarDown(nativeEvent.contentOffset.y >= deviceHeight / 2)}
            onHeaderRefresh={restart}
            onFooterRefresh={() => actions.getHouseList('load')}
          />
        </FilterPanels>
      </WatermarkView>
      {isFarDown && (
        <BackToTopButton onPress={() => list.current?.scrollToOffset({ offset: 0, animated: true })} />
      )}
    </View>
  );
}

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
