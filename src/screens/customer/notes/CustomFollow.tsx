import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { DayTimeline } from '@/component/records/DayTimeline';
import { AppImages } from '@/component/zvComponent/images';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { useFollowing } from '@/core/sight';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';

/** All notes about a customer. */
export default function CustomFollow() {
  const { customId } = useParams('CustomFollow');
  const { followCustomId, followListData, followListLoading } = useSlice('customerList');
  const reload = () => actions.refreshCustomerFollowList(customId);
  useFollowing(['customers'], reload);
  useEffect(() => {
    actions.refreshCustomerFollowList(customId);
  }, [customId]);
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
          data={followCustomId === customId ? followListData : []}
          refreshState={followListLoading}
          keyExtractor={({ id }, index) => `${id}.${index}`}
          timePattern="HH:mm"
          describe={({ time, userName, memo }) => ({ time, name: userName, text: memo })}
          onHeaderRefresh={reload}
          onFooterRefresh={() => actions.loadCustomerFollowList()}
          footerEmptyDataComponent={<EmptyState Type="emptyData" TabBar />}
        />
      </WatermarkView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
});
