/*
 * Shows one customer of the pool and offers to assign an agent. The record fills the page, while
 * `useWaiting` separately decides whether the button is shown. When customers change, only `check`
 * runs: it asks the pool about this customer and leaves the loaded record on screen.
 */
import { RecordPage } from '@/component/records/RecordPage';
import { useParams } from '@/core/hooks';
import { useRecord } from '@/core/useRecord';
import { useReloadOnChange } from '@/core/visibility';
import { CustomerPoolApi } from '@/data/customer/pool/CustomerPoolApi';
import { CustomerRecord } from '@/screens/customer/record/CustomerRecord';
import { assign } from './assign';
import { useWaiting } from './useWaiting';

/** A customer without an agent. */
export default function CustomerPoolDetail() {
  const { id } = useParams('CustomerPoolDetail');
  // Loaded once, as the request fails after the customer gets an agent.
  const result = useRecord({ id, once: true, request: () => CustomerPoolApi.customerPoolDetail({ id }) });
  const name = result.record?.custom?.name;
  // The customer counts as waiting until a check answers `false`, so the button does not depend on
  // a first check.
  const { waiting, check } = useWaiting([{ id, name }]);
  useReloadOnChange(['customers'], check);
  return (
    <RecordPage
      title="客源详情"
      skeleton="renderCustomerDetail"
      result={result}
      actions={({ storeId }) => [
        waiting.length > 0 && {
          text: '分配',
          grant: 'customerPoolDistribution',
          // The store comes from the loaded record, as the page's parameters supply only the id
          // here.
          onPress: () => assign([{ id, name, storeId }]),
        },
      ]}
    >
      {(customer) => (
        <CustomerRecord key={id} id={id} data={customer} isCustomerPool onRefresh={result.reload} />
      )}
    </RecordPage>
  );
}
