/*
 * Provides the common frame of the history lists: header, watermark, paged list and empty state.
 * The caller passes a request and a row renderer, `usePagedList` runs the request with the user's
 * id, and its result is spread into the list view. Each row is followed by a separator.
 */
import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { RefreshListView, type RefreshListViewProps } from '@/component/zvComponent/lists/RefreshListView';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { AppStorage } from '@/core/AppStorage';
import type { PageReply, Paging } from '@/core/lists/pagedList';
import { usePagedList } from '@/core/lists/usePagedList';

/**
 * These are the fields from which the row key is built. The times and `useType` are optional
 * because the kinds of record differ: withdrawals carry `withdrawalTime`, the others
 * `operateTime`.
 */
interface HistoryRecord {
  id: string;
  useType?: number;
  operateTime?: string | null;
  withdrawalTime?: string | null;
}

/**
 * `Row` ties the request to the renderer, so `renderRow` receives the record type that `request`
 * delivers.
 */
interface HistoryPageProps<Row> {
  title: string;
  request: (query: { userId: string } & Paging) => Promise<PageReply<Row>>;
  skeleton: RefreshListViewProps<Row>['loaderSkeletonType'];
  emptyText: string;
  renderRow: (row: Row) => ReactElement;
}

/** A list of the user's points, exchanges, wins or withdrawals. */
export function HistoryPage<Row extends HistoryRecord>(props: HistoryPageProps<Row>) {
  // Read once, when the page mounts, so later renders keep the same user id in the query.
  const [userId] = useState(() => AppStorage.get('userId') ?? '');
  // The key joins id, time and use type: two records with id 7 and the same time stay distinct if
  // their `useType` is 1 and 2.
  const { list } = usePagedList({
    reloadOn: ['points'],
    query: { userId },
    request: props.request,
    size: 15,
    // A draw's price and its prize may share their id and time.
    keyOf: ({ id, operateTime, withdrawalTime, useType }) =>
      `${id} ${operateTime ?? withdrawalTime} ${useType}`,
  });
  return (
    <View style={styles.page}>
      <PageHeader title={props.title} />
      <WatermarkView>
        <RefreshListView
          {...list}
          loaderSkeletonType={props.skeleton}
          onEndReachedThreshold={0.2}
          isShowProView
          footerEmptyDataComponent={<EmptyState Type="emptyData" TabBar StatesText={props.emptyText} />}
          renderItem={({ item }) => (
            <>
              {props.renderRow(item)}
              <SeparatorLine type={1} />
            </>
          )}
        />
      </WatermarkView>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#FFFFFF' } });
