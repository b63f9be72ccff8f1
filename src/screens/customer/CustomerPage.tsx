/*
 * Joins the customers' list state to the page around it and to the list itself, both of which come
 * from one hook. A tap on a card opens the customer's detail page, and its two buttons open the
 * follow-up form and start a call. The number to call is worked out from the row at the press.
 */
import { useCall } from '@/component/useCall';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { RefreshListView } from '@/component/zvComponent/lists/RefreshListView';
import { NavigationService } from '@/core/NavigationService';
import { CustomerApi } from '@/data/customer/CustomerApi';
import type { CustomerListItem } from '@/data/customer/types';
import { CustomerCard } from '@/screens/customer/list/CustomerCard';
import { CustomerListPage } from '@/screens/customer/list/CustomerListPage';
import { DealLabels } from '@/screens/customer/list/DealLabels';
import { useCustomers } from '@/screens/customer/list/useCustomers';
import { TEXT_COLOR } from '@/utils/ThemeTokens';

/** The tab with the agent's customers. */
export default function CustomerPage() {
  const { list, page } = useCustomers({ request: CustomerApi.getCustomList });
  const call = useCall();

  // With noShow set, the row's own tel is called. Otherwise `call` gets a function instead of a
  // number, so the private number is requested for this customer when that function runs, not
  // while the list is rendered.
  const callCustomer = ({ id, noShow, tel }: CustomerListItem) =>
    call(noShow ? tel : () => CustomerApi.getCustomPrivateMobile(id, 0));
  // The list's props are spread first, so the ones written after them win if both set the same
  // prop.
  return (
    <CustomerListPage title="客源" showLeftIcon={false} customers={page}>
      <RefreshListView
        {...list}
        loaderSkeletonType="renderCustomerList"
        showsVerticalScrollIndicator={false}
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
                // This route names the customer's id customId, while the detail page takes it as
                // `id`.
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
