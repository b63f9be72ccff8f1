import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CustomerRecord } from '@/component/customers/CustomerRecord';
import { LoadingFailed } from '@/component/LoadingFailed';
import { AppImages } from '@/component/zvComponent/images';
import { SkeletonLoader } from '@/component/zvComponent/lists/SkeletonLoader';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { usePageStay } from '@/core/usePageView';
import { useStoredRecord } from '@/core/useRecord';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';

/** The page of one of the agent's customers. */
export default function CustomerDetail() {
  const params = useParams('CustomerDetail');
  // Forms come back here without params: the page then keeps its customer.
  const [opened, setOpened] = useState(params);
  if (params?.id && params !== opened) setOpened(params);

  usePageStay({ pageName: 'CustomerDetail', pageUrl: './customer/customerDetail' });
  const { detailId, customerDetailInfo } = useSlice('customerList');
  const { record, hasFailed, reload } = useStoredRecord({
    id: opened?.id,
    heldId: detailId,
    record: customerDetailInfo,
    load: (id) => actions.getCustomerDetailInfo(id, opened?.isVisitor),
    clear: actions.resetCustomerDetailData,
  });
  // A visitor's page is opened by the visitor's id.
  const customId = record?.custom?.id ?? opened?.id ?? '';
  return (
    <View style={styles.page}>
      <PageHeader
        title="客源详情"
        rightView={record?.menu?.baseInfoMenu === 1 && <Invalidate />}
        rightClick={() => NavigationService.goPage({ customId }, 'CustomerInvalid')}
      />
      <WatermarkView>
        {record ? (
          <CustomerRecord key={customId} id={customId} data={record} onRefresh={reload} />
        ) : hasFailed ? (
          <LoadingFailed onRetry={reload} />
        ) : (
          <SkeletonLoader _Type="renderCustomerDetail" />
        )}
      </WatermarkView>
    </View>
  );
}

const Invalidate = () => (
  <View style={styles.action}>
    <Image source={AppImages.commonInvalidCustomer} style={styles.icon} />
    <Text style={styles.actionText}>无效客户</Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  action: { alignItems: 'center', paddingHorizontal: scaleSize(24) },
  icon: { width: scaleSize(44), height: scaleSize(44) },
  actionText: { fontSize: TEXT_FONTSIZE.TEXT_10_SIZE, color: THEME_COLOR },
});
