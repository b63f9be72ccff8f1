/*
 * Loads one record and shows it on a tabbed page with two buttons. `useRecord` runs the request,
 * and its result goes whole to `RecordPage`; the header button calls that result's own `reload`.
 */
import { RecordPage } from '@/component/records/RecordPage';
import { RecordRows } from '@/component/records/RecordRows';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { useRecord } from '@/core/useRecord';
import { requestRows } from './requestRows';

/** A record's page, with tabs and buttons. */
export default function Record() {
  const result = useRecord({
    id: '1',
    // Asks for a page of one row and takes the first. A missing answer, list or row gives
    // `undefined` and does not throw.
    request: async () => (await requestRows({ page: 1, size: 1 }))?.data?.[0],
  });
  return (
    <RecordPage
      title="一条记录"
      result={result}
      headerAction={() => ({ rightTitle: '重新加载', onPress: result.reload })}
      tabs={[
        {
          title: '基本信息',
          content: ({ title }) => <RecordRows rows={[{ label: '名称', value: title, copy: true }]} />,
        },
        { title: '更多信息', content: () => <RecordRows rows={[{ label: '备注' }]} /> },
      ]}
      actions={() => [
        { text: '驳回', type: 'danger', onPress: () => Toast.show('驳回') },
        { text: '通过', type: 'success', onPress: () => Toast.show('通过') },
      ]}
    />
  );
}
