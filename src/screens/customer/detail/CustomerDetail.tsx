/*
 * Loads a customer into the `customerList` slice, shows it through `RecordPage` and hands the
 * slice's clear action to the same hook. The id used for loading and the id passed on to other
 * pages can differ, so the latter is taken from the loaded record where possible. A reload
 * requested inside `CustomerRecord` goes back through the same stored record.
 */
import { StyleSheet, Text, View } from 'react-native';
import { RecordPage } from '@/component/records/RecordPage';
import { AppImages } from '@/component/zvComponent/images';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { usePageViewWhileMounted } from '@/core/usePageView';
import { useStoredRecord } from '@/core/useRecord';
import { Image } from '@/platform/Image';
import { CustomerRecord } from '@/screens/customer/record/CustomerRecord';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';

/** One of the agent's customers. */
export default function CustomerDetail() {
  const params = useParams('CustomerDetail');
  usePageViewWhileMounted({ pageName: 'CustomerDetail', pageUrl: './customer/customerDetail' });
  const { detailId, customerDetailInfo } = useSlice('customerList');
  const result = useStoredRecord({
    id: params?.id,
    heldId: detailId,
    record: customerDetailInfo,
    // The loader gets `isVisitor` too, because the id alone doesn't tell a visitor from a
    // customer.
    load: (id) => actions.getCustomerDetailInfo(id, params?.isVisitor),
    clear: actions.resetCustomerDetailData,
  });
  // With `isVisitor`, `params.id` is the visitor's id, not the customer's.
  const customId = result.record?.custom?.id ?? params?.id ?? '';
  // This id is also the `key` of `CustomerRecord`, so a different customer gets a fresh component
  // instead of inheriting the state of the former one.
  return (
    <RecordPage
      title="客源详情"
      result={result}
      skeleton="renderCustomerDetail"
      headerAction={({ menu }) =>
        menu?.baseInfoMenu === 1 && {
          rightView: <Invalidate />,
          // Passes `customId` and not `params.id`: for visitor 5 whose record belongs to customer
          // 9, the next page receives 9. The button exists only while `baseInfoMenu` is 1.
          onPress: () => NavigationService.goPage({ customId }, 'CustomerInvalid'),
        }
      }
    >
      {(data) => <CustomerRecord key={customId} id={customId} data={data} onRefresh={result.reload} />}
    </RecordPage>
  );
}

const Invalidate = () => (
  <View style={styles.action}>
    <Image source={AppImages.commonInvalidCustomer} style={styles.icon} />
    <Text style={styles.actionText}>无效客户</Text>
  </View>
);

const styles = StyleSheet.create({
  action: { alignItems: 'center', paddingHorizontal: scaleSize(24) },
  icon: { width: scaleSize(44), height: scaleSize(44) },
  actionText: { fontSize: TEXT_FONTSIZE.TEXT_10_SIZE, color: THEME_COLOR },
});
