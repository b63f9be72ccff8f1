import { useEffect } from 'react';
import { CustomerCard } from '@/component/customers/CustomerCard';
import { CustomerListPage } from '@/component/customers/CustomerListPage';
import { DealLabels } from '@/component/customers/DealLabels';
import { useCall } from '@/component/useCall';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { RefreshListView } from '@/component/zvComponent/lists/RefreshListView';
import { NavigationService } from '@/core/NavigationService';
import { useFollowing } from '@/core/sight';
import { CustomerApi } from '@/state/customerList/CustomerApi';
import type { CustomerListItem } from '@/state/customerList/types';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { isAnswered } from '@/utils/RefreshState';
import { TEXT_COLOR } from '@/utils/ThemeTokens';

const restart = () => actions.restartCustomerList();

/** The tab with the agent's customers. */
export default function CustomerPage() {
  const slice = useSlice('customerList');
  const call = useCall();
  useFollowing(['customers', 'orders'], () => actions.refreshCustomerList());
  useEffect(() => {
    // The last session may have left its choices.
    actions.changeSearchText('');
    actions.customerClearScreen();
    restart();
  }, []);

  const callCustomer = ({ id, noShow, tel }: CustomerListItem) =>
    call(noShow ? tel : () => CustomerApi.getCustomPrivateMobile(id, 0));
  return (
    <CustomerListPage
      title="客源"
      showLeftIcon={false}
      total={isAnswered(slice.listLoading, slice.listData) ? slice.totalRecords : undefined}
      filters={slice}
      changeFilter={actions.customerListChangeFilter}
      resetFilter={actions.customerListResetFilter}
      restoreFilter={actions.proofCustomerFilterIndex}
      searchText={slice.searchText}
      changeSearchText={actions.changeSearchText}
      wordInForce={slice.searchTextInForce}
      forgetsCancelled
      restart={restart}
    >
      <RefreshListView
        data={slice.listData}
        refreshState={slice.listLoading}
        searchedFor={slice.searchTextInForce}
        loaderSkeletonType="renderCustomerList"
        keyExtractor={({ id }) => id}
        showsVerticalScrollIndicator={false}
        onHeaderRefresh={restart}
        onFooterRefresh={() => actions.loadCustomerList()}
        footerEmptyDataComponent={<EmptyState Type="emptyData" TabBar />}
        renderItem={({ item }) => (
          <CustomerCard
            customer={item}
            note={item.maintenance}
            labels={<DealLabels {...item} />}
            onPress={() =>
              NavigationService.goPage({ id: item.id, referer: 'CustomerPage' }, 'CustomerDetail')
            }
            actions={[
              {
                text: '写跟进',
                color: TEXT_COLOR.TEXT_VVV_COLOR,
                onPress: () => NavigationService.goPage({ customId: item.id }, 'AddFollow'),
              },
              {
                text: '打电话',
                color: TEXT_COLOR.TEXT_BLUE_VII_COLOR,
                onPress: () => callCustomer(item),
              },
            ]}
          />
        )}
      />
    </CustomerListPage>
  );
}
