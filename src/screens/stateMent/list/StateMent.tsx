import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FilterBar } from '@/component/filterMenu/FilterBar';
import { FilterPanels } from '@/component/filterMenu/FilterPanels';
import { useFilterMenu } from '@/component/filterMenu/useFilterMenu';
import { ActionBar } from '@/component/records/ActionBar';
import { SearchLayer, type SearchLayerHandle, searchIcon } from '@/component/SearchLayer';
import { ShopStateMentCard } from '@/component/settlement/ShopStateMentCard';
import { StateMentCard } from '@/component/settlement/StateMentCard';
import { AppImages } from '@/component/zvComponent/images';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { RefreshListView } from '@/component/zvComponent/lists/RefreshListView';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { granted, useGrants } from '@/core/grants';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { useFollowing } from '@/core/sight';
import { usePageStay } from '@/core/usePageView';
import { stateMentFilters } from '@/state/stateMent/filters';
import type { StateMentState } from '@/state/stateMent/reducer';
import type { CombinationOrder, StateMentRecord } from '@/state/stateMent/types';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';

const createStateMent = () => NavigationService.goPage({}, 'CreateStateMent');

/** What developers owe, or what stores are paid. */
export default function StateMent() {
  const params = useParams('StateMent');
  // Whoever comes back from another page comes without them.
  const [isShop] = useState(() => params?.isShop === true);
  const mayCreate = useGrants()('stateMentAddBtn');
  const stateMent = useSlice('stateMent');
  const search = useRef<SearchLayerHandle>(null);
  const [open, setOpen] = useState<string>();
  usePageStay({ pageName: isShop ? 'ShopStateMent' : 'StateMent', pageUrl: './home/stateMent/stateMent' });

  const restart = () => actions.refreshStateMentList(isShop);
  useFollowing(['statements', 'orders'], () => actions.refreshStateMentList());
  useEffect(() => {
    actions.stateMentIsShopKeeper(isShop && granted('stateMentReportDimension'));
    actions.refreshStateMentList(isShop);
    return () => {
      actions.resetStateMentData();
    };
  }, [isShop]);

  const menu = useFilterMenu<StateMentState>(stateMentFilters(isShop, stateMent.isShopKeeper), {
    state: stateMent,
    change: actions.stateMentChangePara,
    open,
    onOpenChange: (panel, isOpen) => setOpen(isOpen ? panel : undefined),
    reset: actions.resetStateMentSubscribeFilter,
    restore: actions.proofStateMentFilterIndex,
    onApply: restart,
  });
  const openSearch = () => {
    setOpen(undefined);
    return search.current?.open();
  };

  const { keyword, UsedListDateRange, statusIndex } = stateMent;
  const isUnfiltered = !keyword && !UsedListDateRange.length && !statusIndex.length;
  return (
    <View style={styles.page}>
      <PageHeader
        title={isShop ? '店东对账' : '楼盘对账'}
        {...(mayCreate
          ? {
              rightIcon: AppImages.add,
              rightLabel: '生成对账单',
              rightClick: createStateMent,
              rightIconExtro: searchIcon(stateMent.keywordInForce),
              rightExtroLabel: '搜索',
              rightExtroClick: openSearch,
            }
          : { rightIcon: searchIcon(stateMent.keywordInForce), rightLabel: '搜索', rightClick: openSearch })}
      />
      <SearchLayer
        ref={search}
        word={keyword}
        placeholder="请输入结佣单号、认购编号、楼盘名称、地址、报备单号"
        onChangeWord={(word) => {
          actions.updateStateMentSearch(word);
        }}
        onSearch={restart}
      />
      <FilterBar menu={menu} />
      <SeparatorLine style={styles.line} />
      <WatermarkView style={styles.lists}>
        <FilterPanels menu={menu}>
          <RefreshListView<StateMentRecord | CombinationOrder>
            data={stateMent.listData}
            refreshState={stateMent.listLoading}
            searchedFor={stateMent.keywordInForce}
            loaderSkeletonType="renderStateMentList"
            keyExtractor={(_, index) => String(index)}
            renderItem={({ item }) =>
              isShop ? (
                <ShopStateMentCard order={item as CombinationOrder} />
              ) : (
                <StateMentCard record={item as StateMentRecord} />
              )
            }
            showsVerticalScrollIndicator={false}
            onHeaderRefresh={restart}
            onFooterRefresh={() => actions.loadStateMentList()}
            footerEmptyDataComponent={
              !isShop && mayCreate && isUnfiltered ? (
                <EmptyState Type="stateMentData" addBtnClick={createStateMent} />
              ) : undefined
            }
          />
        </FilterPanels>
      </WatermarkView>
      {isShop && (
        <ActionBar
          actions={[
            {
              text: '组合抵扣',
              grant: 'stateMentAddCombinationOrder',
              onPress: () => NavigationService.goPage({}, 'StateMentSelectList'),
            },
          ]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  /** Above the panels, which slide in from behind the bar. */
  line: { zIndex: 3 },
  lists: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
});
