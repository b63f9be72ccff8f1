import { Image } from 'expo-image';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Tag } from '@/component/records/Tag';
import { AppImages } from '@/component/zvComponent/images';
import { RefreshListView } from '@/component/zvComponent/lists/RefreshListView';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useGrants } from '@/core/grants';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { CustomerApi } from '@/state/customerList/CustomerApi';
import type { ReportCustomerItem } from '@/state/estateOperation/types';
import { scaleSize } from '@/utils/ScreenUtil';
import { statusColors } from '@/utils/statusColors';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { useSearchedList } from './useSearchedList';

/** Picks one of the customers who can be reported for the chosen estates. */
export default function ReportCustomerList() {
  const { selectCustomer, houseIds = [] } = useParams('ReportCustomerList');
  const granted = useGrants();
  const { searchBar, list } = useSearchedList('请输入客源姓名、电话', ({ word, ...paging }) =>
    CustomerApi.getAddReportCustomList({ ...paging, keyword: word, houseIdList: houseIds }),
  );
  return (
    <View style={styles.page}>
      <PageHeader
        title="客源姓名"
        {...(granted('customerBottomTab') && {
          rightIcon: AppImages.estateOperationIconAdd,
          rightLabel: '新增客源',
          rightClick: () => NavigationService.goPage({ selectCustomer }, 'AddCustomerPage'),
        })}
      />
      {searchBar}
      <SeparatorLine />
      <WatermarkView>
        <RefreshListView
          {...list}
          isShowProView
          footerFailureText="加载失败，点击重新加载"
          keyExtractor={({ id }) => id}
          keyboardShouldPersistTaps="handled"
          renderItem={({ item }) => (
            <CustomerRow
              customer={item}
              onPress={() => {
                selectCustomer(item);
                NavigationService.goBack();
              }}
            />
          )}
        />
      </WatermarkView>
    </View>
  );
}

const CustomerRow = ({ customer, onPress }: { customer: ReportCustomerItem; onPress: () => void }) => (
  <Pressable
    onPress={onPress}
    accessibilityRole="button"
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <Image
      source={customer.sex === '男' ? AppImages.estateOperationMale : AppImages.estateOperationFemale}
      style={styles.avatar}
    />
    <View style={styles.texts}>
      <Text style={styles.name} numberOfLines={1}>
        {customer.name}
      </Text>
      <Text style={styles.phone}>{customer.tel?.split(',')[0] || '-'}</Text>
    </View>
    <Tag text="新房" {...statusColors.pending} />
  </Pressable>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  row: {
    height: scaleSize(136),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    paddingHorizontal: scaleSize(24),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#EEEEEE',
  },
  pressed: { backgroundColor: '#F5F5F5' },
  avatar: { width: scaleSize(80), height: scaleSize(80) },
  texts: { flex: 1, gap: scaleSize(8) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  phone: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
});
