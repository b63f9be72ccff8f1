/*
 * Shows a customer's notes, page by page, on a timeline grouped by day. The customer id from the
 * route params selects the notes and is passed on to the page for writing one. The list reloads on
 * the `customers` topic.
 */
import { StyleSheet, View } from 'react-native';
import { DayTimeline } from '@/component/records/DayTimeline';
import { AppImages } from '@/component/zvComponent/images';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useParams } from '@/core/hooks';
import { usePagedList } from '@/core/lists/usePagedList';
import { NavigationService } from '@/core/NavigationService';
import { CustomerApi } from '@/data/customer/CustomerApi';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';

/** All notes about a customer. */
export default function CustomFollow() {
  const { customId } = useParams('CustomFollow');
  const { list } = usePagedList({
    query: { customId },
    request: CustomerApi.getCustomerFollowList,
    // The key doesn't rely on the id alone: two entries with the same id but different memos still
    // get different keys. Entries equal in all three parts would share one.
    keyOf: ({ id, time, memo }) => `${id} ${time} ${memo}`,
    reloadOn: ['customers'],
  });
  // `list` carries the paging props into the timeline, and `describe` maps each note to the names
  // that the timeline expects.
  return (
    <View style={styles.page}>
      <PageHeader
        title="跟进信息"
        rightIcon={AppImages.customerBlackEditImg}
        rightLabel="写跟进"
        rightClick={() => NavigationService.goPage({ customId }, 'AddFollow')}
      />
      <WatermarkView>
        <DayTimeline
          {...list}
          timePattern="HH:mm"
          describe={({ time, userName, memo }) => ({ time, name: userName, text: memo })}
          footerEmptyDataComponent={<EmptyState Type="emptyData" TabBar />}
        />
      </WatermarkView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
});
