/*
 * Builds the scrolling body of the estate page from two tables of sections. Grants and the
 * estate's data decide which sections appear; those of the first table stand above the tab strip,
 * and those of the second stand below it with a tab each. `useSectionStrip` connects the two
 * directions: it receives scroll events through `follow` and tab choices through `select`, and it
 * knows the sections by the refs from `section`. The first render shows only the head and the
 * strip, and the rest follows in a deferred render.
 */
import { type ComponentType, useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { TabStrip } from '@/component/TabStrip';
import { ScrollPage } from '@/component/zvComponent/lists/ScrollPage';
import { useGrants } from '@/core/grants';
import type { HouseState } from '@/data/house/reducer';
import type { AuthorityKey } from '@/utils/authority';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { Agency } from './Agency';
import { Album } from './Album';
import { Buildings } from './Buildings';
import { CustomerRules } from './CustomerRules';
import { HouseAroundSection } from './HouseAroundSection';
import { HouseTypes } from './HouseTypes';
import { MainInformation } from './MainInformation';
import { News } from './News';
import { CommissionPolicySection, IncentivePolicySection } from './Policies';
import { Roles } from './Roles';
import { SellingPoints } from './SellingPoints';
import { Survey } from './Survey';
import { Timeline } from './Timeline';
import { useSectionStrip } from './useSectionStrip';

/**
 * An entry without `grant` and `isFilled` is always shown.
 */
interface EstateSection {
  /**
   * Serves as the React key and, below the strip, also as the tab's text and the name under which
   * the section's ref is registered. It must therefore be unique within its table.
   */
  title: string;
  View: ComponentType<{ house: HouseState }>;
  /**
   * The permission the user needs to see the section.
   */
  grant?: AuthorityKey;
  /** Whether there is anything to show. */
  isFilled?: (house: HouseState) => boolean;
}

/**
 * These sections have no tabs. Their order here is their order on the page.
 */
const headSections: EstateSection[] = [
  { title: '实勘轮播图', View: Survey },
  { title: '楼盘信息', View: MainInformation },
  { title: '佣金政策', View: CommissionPolicySection, grant: 'houseDetailCommissionPolicyShow' },
  { title: '楼盘时间轴', View: Timeline },
];

/** The sections below the page's tab strip. Each has a tab there. */
const listedSections: EstateSection[] = [
  { title: '楼盘相册', View: Album, isFilled: ({ houseFloorPhotos }) => houseFloorPhotos.length > 0 },
  { title: '户型介绍', View: HouseTypes, isFilled: hasHouseTypes },
  {
    title: '楼盘动态',
    View: News,
    grant: 'houseDetailTrendsInfo',
    isFilled: ({ houseDynamicArray }) => houseDynamicArray.length > 0,
  },
  {
    title: '楼盘卖点',
    View: SellingPoints,
    isFilled: ({ houseSellingPoint }) => houseSellingPoint.length > 0,
  },
  { title: '周边配套', View: HouseAroundSection },
  {
    title: '楼栋信息',
    View: Buildings,
    // The list itself may be absent, so both a missing and an empty list hide the section and its
    // tab.
    isFilled: ({ houseFloorInfo }) => !!houseFloorInfo.infoList?.length,
  },
  { title: '客户规则', View: CustomerRules },
  { title: '激励政策', View: IncentivePolicySection, grant: 'houseDetailIncentivePolicyShow' },
  { title: '渠道信息', View: Agency, grant: 'cooperativeCompanyTabBtn' },
  { title: '角色信息', View: Roles, grant: 'houseDetailRoleInfo' },
];

/**
 * The house types come either as an array or as an object with a `houseList`, and both forms must
 * be checked. This has to stay a function declaration: `listedSections` refers to it while the
 * module loads, before this line.
 */
function hasHouseTypes({ houseTypeIntroduce: types }: HouseState) {
  return Array.isArray(types) ? types.length > 0 : !!types.houseList?.length;
}

/** The estate's sections. A tab strip follows the scrolling, and a tap scrolls to a section. */
export function EstateSections({ house }: { house: HouseState }) {
  const isGranted = useGrants();
  // Both conditions must hold. News, for example, stays hidden from a user without its grant even
  // if there are entries, and from everyone while the array is empty.
  const isShown = ({ grant, isFilled }: EstateSection) =>
    (!grant || isGranted(grant)) && (!isFilled || isFilled(house));
  const head = headSections.filter(isShown);
  // The same filtered list feeds the hook, the strip and the rendered sections, so a tab's index
  // means the same section in all three.
  const listed = listedSections.filter(isShown);
  /** False for the first render, which leaves out the sections below the tab strip. */
  const isWhole = useDeferredValue(true, false);

  const {
    scroller,
    head: top,
    selected,
    select,
    follow,
    section,
  } = useSectionStrip(
    listed.map(({ title }) => title),
    STRIP_HEIGHT,
  );

  // `stickyHeaderIndices` counts children, and the strip is child 1. The head sections therefore
  // share one wrapping `View`, which must stay even when no head section is shown.
  return (
    <ScrollPage
      ref={scroller}
      bounces={false}
      stickyHeaderIndices={[1]}
      // With a higher value, phones may skip the last scroll event.
      scrollEventThrottle={16}
      onScroll={follow}
      style={styles.page}
    >
      <View ref={top}>
        {head.map(({ title, View: Content }) => (
          <Content key={title} house={house} />
        ))}
      </View>
      <TabStrip
        variant="pill"
        scrollable
        items={listed}
        selected={selected}
        onSelect={select}
        style={styles.strip}
      />
      {isWhole &&
        listed.map(({ title, View: Content }) => (
          <View key={title} ref={section(title)}>
            <Content house={house} />
          </View>
        ))}
    </ScrollPage>
  );
}

/**
 * Used both for the strip's style and by `useSectionStrip`, so that the hook reckons with the
 * height the strip really has.
 */
const STRIP_HEIGHT = scaleSize(88);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  /** The shadow covers the gap that rounding can leave above the strip. */
  strip: { height: STRIP_HEIGHT, boxShadow: '0 -1px 0 1px #FFFFFF' },
});
