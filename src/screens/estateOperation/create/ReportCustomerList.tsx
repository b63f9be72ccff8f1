/*
 * Shows a searchable list of customers, requested page by page for the estates in `houseIds`, and
 * passes the one picked to the `selectCustomer` callback from the route params. Keyword and
 * estates both go into the request, and no customer is filtered out on this page. Users with the
 * grant can go on to `AddCustomerPage`, which gets the same callback and so fills in the same
 * field of the form.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSearchedList } from '@/component/lists/useSearchedList';
import { PickOnePage } from '@/component/records/PickOnePage';
import { Tag } from '@/component/records/Tag';
import { AppImages } from '@/component/zvComponent/images';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { NothingFound } from '@/component/zvComponent/lists/NothingFound';
import { useGrants } from '@/core/grants';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { CustomerApi } from '@/data/customer/CustomerApi';
import type { ReportCustomerItem } from '@/data/estateOperation/types';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { statusColors } from '@/utils/statusColors';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/** Lets the user pick a customer who can be reported to the chosen estates. */
export default function ReportCustomerList() {
  const { selectCustomer, houseIds = [] } = useParams('ReportCustomerList');
  const granted = useGrants();
  // The events cover both things the list depends on: the customers themselves, and the orders,
  // since a customer already reported is left out.
  const { search, cancel, list, keyword } = useSearchedList({
    reloadOn: ['customers', 'orders'],
    // This `keyword` is the argument of the request and hides the one returned by the hook, which
    // serves the empty text below.
    request: ({ keyword, ...paging }) =>
      CustomerApi.getAddReportCustomList({ ...paging, keyword, houseIdList: houseIds }),
    keyOf: ({ id }) => id,
  });
  // Spreading `false` adds no properties, so without the grant the header has its title and no
  // button. The empty text names the keyword after a search without results, and in both cases
  // adds why a customer may be absent.
  return (
    <PickOnePage
      {...list}
      header={{
        title: '客源姓名',
        ...(granted('customerBottomTab') && {
          rightIcon: AppImages.estateOperationIconAdd,
          rightLabel: '新增客源',
          rightClick: () => NavigationService.goPage({ selectCustomer }, 'AddCustomerPage'),
        }),
      }}
      search={{ ...search, onCancel: cancel, placeholder: '请输入客源姓名、电话' }}
      // If this were set, the text below wouldn't be shown.
      searchedFor={undefined}
      footerEmptyDataComponent={
        <EmptyState
          Type="emptyData"
          StatesText={
            <Text>
              {keyword ? <NothingFound of={keyword} /> : '没有可报备的客源'}
              {'\n已报备所选楼盘或在报备保护期内的客源不在此显示'}
            </Text>
          }
          TabBar
        />
      }
      renderRow={(customer) => <Customer {...customer} />}
      onPick={(customer) => {
        // Comes before going back, so the form already has the customer when it is shown again.
        selectCustomer(customer);
        NavigationService.goBack();
      }}
    />
  );
}

/**
 * Any `sex` other than 男, even a missing one, gets the second picture. Of several numbers in `tel`
 * the first is shown, and without a number a dash.
 */
const Customer = ({ name, sex, tel }: ReportCustomerItem) => (
  <View style={styles.row}>
    <Image
      source={sex === '男' ? AppImages.estateOperationMale : AppImages.estateOperationFemale}
      style={styles.avatar}
    />
    <View style={styles.texts}>
      <Text style={styles.name} numberOfLines={1}>
        {name}
      </Text>
      <Text style={styles.phone}>{tel?.split(',')[0] || '-'}</Text>
    </View>
    <Tag text="新房" {...statusColors.pending} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flex: 1,
    height: scaleSize(136),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
  },
  avatar: { width: scaleSize(80), height: scaleSize(80) },
  texts: { flex: 1, gap: scaleSize(8) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  phone: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
});
