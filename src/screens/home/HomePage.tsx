/*
 * Shows the home page as one list of homes whose header holds the banner, buttons, figures and
 * promotions, with a filter bar that sticks below the page's top. The data lives in the `home`
 * slice; the page calls actions to load it and keeps just the scroll state and the chosen period
 * itself. The scroll offset decides where the search bar is drawn, where the watermark begins and
 * whether opening a filter must scroll first. Loading starts in a layout effect, and events, data
 * changes, pulling down or a new filter load again.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { FilterBar } from '@/component/filterMenu/FilterBar';
import { FilterPanels } from '@/component/filterMenu/FilterPanels';
import { useFilterMenu } from '@/component/filterMenu/useFilterMenu';
import { renderHouse } from '@/component/house/NewHouseCell';
import { AppImages } from '@/component/zvComponent/images';
import { LoadingAnimation } from '@/component/zvComponent/LoadingAnimation';
import { StickyBarList, type StickyBarListHandle } from '@/component/zvComponent/lists/StickyBarList';
import { useReveal } from '@/component/zvComponent/overlays/useReveal';
import { FallbackImage } from '@/component/zvComponent/photos/FallbackImage';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { currentCityCode } from '@/core/AppStorage';
import { useAppEvent } from '@/core/hooks';
import { useReloadOnChange } from '@/core/visibility';
import { grantedKanban } from '@/data/home/grantedKanban';
import type { HomeState } from '@/data/home/reducer';
import { type HouseFilterState, houseFilters, loadFilterOptions } from '@/data/house/houseFilters';
import { actions } from '@/store/Actions';
import { useSlice, useSliceSelector } from '@/store/appStore';
import { RefreshState } from '@/utils/RefreshState';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, THEME_COLOR } from '@/utils/ThemeTokens';
import { HomeButtonGrid } from './HomeButtonGrid';
import { HomeSearchBar } from './HomeSearchBar';
import { headerHeight, searchBarTop } from './layout';
import { Banner, Promotions } from './promotions';
import { ReportStoreKanbanCard } from './ReportStoreKanbanCard';

/**
 * The sticky bar, the filter panels and the veil all use this height, so that panels and veil
 * begin right below the bar.
 */
const FILTER_BAR = scaleSize(84);
/** The search bar gets a background once the list is scrolled this far. */
const SCROLLED = 10;
/**
 * The period shown at first and again after each refresh. The card counts its periods from 1.
 */
const THIS_WEEK = 1;

/** Only the list and its filters, so that other changes of the slice don't re-render the page. */
const homesOf = ({
  btnList,
  bannerList,
  operateList,
  posterList,
  arePromotionsKnown,
  homeReportKanbanInfo,
  hasKanbanFailed,
  aheadSince,
  ...homes
}: HomeState) => homes;

/** The first tab: promotions, buttons that open other pages, and the city's new homes. */
export default function HomePage() {
  const home = useSliceSelector('home', homesOf);
  const list = useRef<StickyBarListHandle>(null);
  // Decides which of two places holds the search bar: the list's header, or the floating header
  // above the list.
  const [isScrolled, setScrolled] = useState(false);
  // Created once and moved with `setValue`, so the watermark follows the list without a render for
  // each scroll event. If the bar sticks from 600, an offset of 200 puts the watermark's top at
  // 400 and an offset of 700 leaves it at 0. Pulling down to -50 gives 650, as the left side isn't
  // clamped.
  const [scrolled] = useState(() => new Animated.Value(0));
  /** How far the list scrolls until the filter bar sticks. */
  const [stuckFrom, setStuckFrom] = useState(0);
  // A ref, because it is read just in a callback and needn't cause a render. It is compared with
  // `stuckFrom`, which is the header's measured height less the part that stays covered: 1000 -
  // 200 = 800.
  const offset = useRef(0);
  const [kanbanPeriod, setKanbanPeriod] = useState(THIS_WEEK);
  const { homePageBackgroundImage } = useSlice('app').skinResource;

  // Reloads everything on the page and goes back to this week. The promise of the homes is
  // returned; the promotions and the figures load beside it.
  const refresh = (way?: 'reload') => {
    // The stored figures belong to another period and would otherwise appear under this week's
    // tab.
    if (kanbanPeriod !== THIS_WEEK) actions.forgetReportStoreKanban();
    setKanbanPeriod(THIS_WEEK);
    actions.loadPromotions();
    actions.getReportStoreKanban(THIS_WEEK);
    return actions.refreshHomePage(false, way);
  };
  // Other pages emit this event, for example a topic page that finds its topic gone. It passes
  // 'reload', whereas pulling down passes nothing.
  useAppEvent('refreshHomePages', () => {
    refresh('reload');
  });
  // Changed estates affect the promotions and the homes, so the figures and their period are left
  // alone.
  useReloadOnChange(
    ['estates'],
    () => {
      actions.loadPromotions();
      actions.refreshHouseDataList('reload');
    },
    { onlyShown: true },
  );
  // Passes the chosen period, not `THIS_WEEK`, so that the figures keep matching the selected tab.
  useReloadOnChange(['orders', 'customers'], () => actions.getReportStoreKanban(kanbanPeriod), {
    onlyShown: true,
  });
  // Runs before the first paint, so that the buttons show at once and no old data appears.
  useLayoutEffect(() => {
    actions.openHomePage();
    // The page works without waiting for the areas. The empty `catch` keeps a failed load from
    // becoming an unhandled rejection.
    actions.getCommonCityAreaList(currentCityCode()).catch(() => undefined);
  }, []);

  // The filters need the city's areas as well as the slice's own state, so both are merged into
  // one object.
  const menu = useFilterMenu<HouseFilterState>(houseFilters, {
    state: { ...home, areaTradeData: useSlice('common').areaTradeData },
    change: actions.updateFilterMenuIndex,
    open: home.openPanel,
    onOpenChange(panel, isOpen) {
      // The panels open at a fixed place below the stuck bar. If the bar is still further down,
      // the list must first scroll to it; with `stuckFrom` at 600 that happens at an offset of 200
      // but not at 700.
      if (isOpen && offset.current < stuckFrom) list.current?.scrollToStickyBar();
      actions.updateFilterModalShowStatus(panel, isOpen);
    },
    // Gives the menu the promise of options that a panel needs. Panels other than these two need
    // nothing loaded.
    beforeOpen(panel) {
      if (panel === 'more') return loadFilterOptions(2, 3, actions.updateFilterMenuIndex);
      return panel === 'location' ? actions.getMissingRegions() : undefined;
    },
    onApply: () => {
      // Brings the bar to its stuck place, so that the filtered homes are seen from the first one.
      list.current?.scrollToStickyBar();
      actions.filterHouseDataList();
    },
  });

  // Does nothing without an open panel. The search bar calls it when the user goes to choose a
  // city.
  const closePanel = () => {
    if (home.openPanel) actions.updateFilterModalShowStatus(home.openPanel, false);
  };
  // One element for both places, of which one is used at a time. Moving between them mounts the
  // bar anew, so it reads the city name again.
  const searchBar = <HomeSearchBar style={styles.searchBar} onLeave={closePanel} />;
  return (
    <View style={styles.page}>
      <FilterPanels menu={menu} modalPosition={headerHeight + FILTER_BAR}>
        <StickyBarList
          ref={list}
          data={home.houseItemList}
          refreshState={home.refreshState}
          keyExtractor={({ houseId }) => houseId}
          renderItem={renderHouse}
          header={
            <View
              style={styles.header}
              onLayout={({ nativeEvent }) =>
                setStuckFrom(Math.max(0, nativeEvent.layout.height - headerHeight))
              }
            >
              <FallbackImage
                url={homePageBackgroundImage}
                imageSource={AppImages.homeBgImage}
                imageStyle={StyleSheet.absoluteFill}
              />
              <View>
                <Banner />
                <HomeButtonGrid />
                {!isScrolled && searchBar}
              </View>
              <Kanban
                period={kanbanPeriod}
                onChange={(period) => {
                  // A different period drops the old figures first. The same period comes from the
                  // card's retry, which just loads again.
                  if (period !== kanbanPeriod) actions.forgetReportStoreKanban();
                  setKanbanPeriod(period);
                  actions.getReportStoreKanban(period);
                }}
              />
              <Promotions />
            </View>
          }
          stickyBar={<FilterBar menu={menu} />}
          stickyHeight={FILTER_BAR}
          stickyTop={headerHeight}
          onScroll={({ nativeEvent }) => {
            // The offset is kept three ways: the ref for the filter callback, the animated value
            // for the watermark and a boolean for the layout. The boolean changes just when the
            // threshold of 10 is crossed, so most scroll events need no new layout.
            offset.current = nativeEvent.contentOffset.y;
            scrolled.setValue(offset.current);
            setScrolled(offset.current > SCROLLED);
          }}
          onRefresh={() => refresh()}
          onLoadMore={() => {
            // If no estates have loaded yet, this is a retry. It also loads the promotions again.
            if (home.houseItemList.length === 0) actions.loadPromotions();
            return actions.loadMoreHouseData();
          }}
        />
        {/* Not needed at the top, where pull-to-refresh has its own indicator. */}
        <Veil isShown={isScrolled && home.refreshState === RefreshState.HeaderRefreshing} />
      </FilterPanels>
      <WatermarkView
        style={styles.watermark}
        // Begins at the filter bar.
        watermarkTopPosition={scrolled.interpolate({
          inputRange: [0, stuckFrom],
          outputRange: [stuckFrom, 0],
          extrapolateRight: 'clamp',
        })}
      />
      {isScrolled && <FloatingHeader>{searchBar}</FloatingHeader>}
    </View>
  );
}

function Kanban({ period, onChange }: { period: number; onChange: (period: number) => void }) {
  // Asked once when the card mounts. A falsy answer hides the card; 'store' selects the store's
  // figures, another value the user's own.
  const [kanban] = useState(grantedKanban);
  const figures = useSliceSelector('home', ({ homeReportKanbanInfo, hasKanbanFailed }) => ({
    infoData: homeReportKanbanInfo,
    hasFailed: hasKanbanFailed,
  }));
  return (
    kanban && (
      <ReportStoreKanbanCard
        {...figures}
        isStore={kanban === 'store'}
        selectType={period}
        callback={onChange}
      />
    )
  );
}

/**
 * Covers the old homes until the new ones have loaded. Fades in slowly, so that a fast response doesn't
 * flicker.
 */
function Veil({ isShown }: { isShown: boolean }) {
  // `mounted` decides whether the veil is in the tree at all, and `progress` is its opacity. It
  // lets touches through, so the list can still be scrolled beneath it.
  const { mounted, progress } = useReveal(isShown);
  return (
    mounted && (
      <Animated.View style={[styles.veil, { opacity: progress }]}>
        <LoadingAnimation />
      </Animated.View>
    )
  );
}

/** Keeps the search bar visible while the list is scrolled. */
function FloatingHeader({ children }: { children: ReactNode }) {
  // The defaults fill in fields that the skin leaves undefined. `bannerRGB` holds bare components
  // such as '255,122,39', which is why it is wrapped in `rgb()` below.
  const {
    searchBarUpColor = THEME_COLOR,
    searchBarDownColor = '#EDAD31',
    bannerRGB = '255,122,39',
  } = useSlice('app').skinResource;
  return (
    <LinearGradient
      colors={[searchBarUpColor, searchBarDownColor]}
      locations={[0, 0.7]}
      style={[styles.floatingHeader, { backgroundColor: `rgb(${bannerRGB})` }]}
    >
      {children}
    </LinearGradient>
  );
}

/**
 * The floating header is as high as the list's `stickyTop`, so the stuck filter bar meets its
 * lower edge without a gap.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  searchBar: { top: searchBarTop },
  watermark: { ...StyleSheet.absoluteFill, top: headerHeight, pointerEvents: 'none' },
  header: { gap: scaleSize(24), paddingBottom: scaleSize(24) },
  veil: {
    ...StyleSheet.absoluteFill,
    top: headerHeight + FILTER_BAR,
    alignItems: 'center',
    paddingTop: scaleSize(300),
    backgroundColor: 'rgba(255,255,255,0.7)',
    pointerEvents: 'none',
  },
  floatingHeader: { position: 'absolute', top: 0, left: 0, right: 0, height: headerHeight, zIndex: 3 },
});
