/*
 * Shows a paged timeline of change entries for one company or one store, depending on the route.
 * The route's `id` and `enterFromCompany` pick the request, `usePagedList` holds the loaded pages,
 * and its `list` is spread into `DayTimeline`, which turns each entry into a row through
 * `describe`.
 */
import { StyleSheet, View } from 'react-native';
import { ActionLog } from '@/component/records/ActionLog';
import { DayTimeline } from '@/component/records/DayTimeline';
import { tagColors } from '@/component/records/Tag';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useParams } from '@/core/hooks';
import { usePagedList } from '@/core/lists/usePagedList';
import { CompanyApi } from '@/data/partner/company/CompanyApi';

/** Lists a company's or a store's changes of specialist. */
export default function StoreChangeLog() {
  const { id, enterFromCompany } = useParams('StoreChangeLog');
  const { list } = usePagedList({
    reloadOn: ['partners'],
    query: {},
    // The same `id` goes out as `companyId` or as `storeId`, so whoever opens this page must set
    // `enterFromCompany` to match the kind of id passed.
    request: (paging) =>
      enterFromCompany
        ? CompanyApi.operateCompanyLog({ ...paging, companyId: id })
        : CompanyApi.operateStoreLog({ ...paging, storeId: id }),
    size: 15,
    // Entries that share an id still get different keys as long as their time or text differs.
    keyOf: (entry) => `${entry.id} ${entry.createTime} ${entry.changeContent}`,
  });
  return (
    <View style={styles.page}>
      <PageHeader title="外渠更换日志" />
      <WatermarkView>
        <DayTimeline
          {...list}
          footerEmptyDataComponent={<EmptyState Type="emptyData" StatesText="暂无日志" TabBar />}
          describe={({ createTime, createBy, roleName, changeContent }) => ({
            time: createTime,
            name: createBy,
            tags: [{ ...tagColors.plain, text: roleName }],
            text: changeContent ? <ActionLog texts={[changeContent]} /> : undefined,
          })}
        />
      </WatermarkView>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#FFFFFF' } });
