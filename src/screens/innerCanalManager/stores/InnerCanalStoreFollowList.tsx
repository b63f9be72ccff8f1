/*
 * Shows a store's follow-up notes on a timeline, fetched in pages. The store id from the route
 * becomes the query, usePagedList fetches with it, and the resulting list props are spread into
 * DayTimeline, together with a mapping from a note to its time, name and text.
 */
import { StyleSheet, View } from 'react-native';
import { DayTimeline } from '@/component/records/DayTimeline';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useParams } from '@/core/hooks';
import { usePagedList } from '@/core/lists/usePagedList';
import { InnerCanalStoreApi } from '@/data/innerCanalManager/stores/InnerCanalStoreApi';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';

/** All notes about a store. */
export default function InnerCanalStoreFollowList() {
  const { id: storeId } = useParams('InnerCanalStoreFollowList');
  const { list } = usePagedList({
    reloadOn: ['partners', 'orders'],
    query: { storeId },
    request: InnerCanalStoreApi.getFollowUps,
    size: 15,
    // The id alone isn't the key: rows that share an id stay apart as long as their date or
    // message differs.
    keyOf: ({ id, followUpDate, message }) => `${id} ${followUpDate} ${message}`,
  });
  return (
    <View style={styles.page}>
      <PageHeader title="跟进信息" />
      <WatermarkView>
        <DayTimeline
          {...list}
          describe={({ followUpDate, userName, message }) => ({
            time: followUpDate,
            name: userName,
            text: message,
          })}
        />
      </WatermarkView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
});
