/*
 * Lays out a customer list page around the list that the caller passes as children. Search text,
 * filters and total come from `useCustomers`; the page itself only keeps which filter panel is
 * open and a handle to the search layer. Applying filters and submitting a search both end in the
 * same `restart`, which loads the list anew.
 */
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FilterBar } from '@/component/filterMenu/FilterBar';
import { FilterPanels } from '@/component/filterMenu/FilterPanels';
import { useFilterMenu } from '@/component/filterMenu/useFilterMenu';
import { ListTotal } from '@/component/lists/ListTotal';
import { SearchLayer, type SearchLayerHandle, searchIcon } from '@/component/SearchLayer';
import { AppImages } from '@/component/zvComponent/images';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { withCertification } from '@/core/grants';
import { useAppEvent } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { customerFilters } from '@/data/customer/customerFilters';
import { actions } from '@/store/Actions';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import type { useCustomers } from './useCustomers';

/**
 * Props of the frame. The rows aren't among them, as they are already part of `children`.
 */
interface CustomerListPageProps {
  title: string;
  showLeftIcon?: boolean;
  /**
   * Taken from the hook's return type, so the two can't drift apart.
   */
  customers: ReturnType<typeof useCustomers>['page'];
  /** The list, and anything below it. */
  children: ReactNode;
}

/** A page of customers, with search, sorting, filters and an add button. */
export function CustomerListPage(props: CustomerListPageProps) {
  const { title, showLeftIcon, customers } = props;
  // `total` is undefined as long as there is no list result to count.
  const { total, appliedKeyword, restart } = customers;
  // Name of the open filter panel, or undefined if all are closed. One value means that no two can
  // be open at once.
  const [panel, setPanel] = useState<string>();
  // The layer opens and closes through this handle, so its visibility isn't state of this page.
  const search = useRef<SearchLayerHandle>(null);
  const menu = useFilterMenu(customerFilters, {
    state: customers.filters,
    change: customers.changeFilter,
    open: panel,
    // Closing any panel clears the name, whichever panel it was.
    onOpenChange: (name, isOpen) => setPanel(isOpen ? name : undefined),
    onApply: restart,
  });
  // An open search would also cover the tab to which the user switches.
  useAppEvent('switchTab', () => search.current?.close());
  // Moving to the message page has its own event, so it needs the same handling.
  useAppEvent('switchToMessagePage', () => search.current?.close());

  // Resets the customer data in the store before the form opens. It is wrapped in
  // `withCertification` below, so it runs only by way of that check.
  const add = () => {
    actions.resetCustomData();
    // The panel closes only if `goPage` reports that it went; otherwise the user keeps the open
    // panel.
    if (NavigationService.goPage({}, 'AddCustomer')) setPanel(undefined);
  };
  return (
    <View style={styles.page}>
      <PageHeader
        title={title}
        showLeftIcon={showLeftIcon}
        rightIcon={AppImages.add}
        rightLabel="新增客源"
        rightClick={withCertification(add)}
        rightIconExtro={searchIcon(appliedKeyword)}
        rightExtroLabel="搜索"
        rightExtroClick={() => {
          // Closes an open filter panel first, so that it isn't still there behind the search
          // layer.
          setPanel(undefined);
          return search.current?.open();
        }}
      />
      <FilterBar menu={menu}>
        <ListTotal total={total} />
      </FilterBar>
      <SeparatorLine style={styles.line} />
      <WatermarkView style={styles.list}>
        <FilterPanels menu={menu}>{props.children}</FilterPanels>
      </WatermarkView>
      <SearchLayer
        ref={search}
        placeholder="请输入姓名、联系方式、客户编号、备注"
        keyword={customers.searchText}
        appliedKeyword={appliedKeyword}
        onChangeKeyword={customers.changeSearchText}
        onSearch={restart}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  line: { zIndex: 3 },
  list: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
});
