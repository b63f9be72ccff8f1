/*
 * Collects estates, one customer, a visit time and a remark, and sends them as one report. Estates
 * and an existing customer are picked on other pages, which receive this page's state setters as
 * route params and call them before they return. A new customer is entered right here and saved
 * just before the report, which needs his id. `isNew` decides which of the two customers is shown,
 * checked and sent.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormScroll } from '@/component/forms/FormScroll';
import { useLeaveGuard } from '@/component/LeaveGuard';
import { SubmitBar } from '@/component/SubmitBar';
import { DateTimeCell } from '@/component/zvComponent/forms/DateCell';
import { FormInputCell } from '@/component/zvComponent/forms/FormInputCell';
import { ValueCell } from '@/component/zvComponent/forms/ValueCell';
import { AppImages } from '@/component/zvComponent/images';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import type { RouteParams } from '@/core/routes';
import { runAction } from '@/core/runAction';
import { EstateOperationApi } from '@/data/estateOperation/EstateOperationApi';
import type { ReportCustomerItem, ReportEstate } from '@/data/estateOperation/types';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { CustomerSource } from './CustomerSource';
import { EstateEntries } from './EstateEntries';
import { NewCustomerFields, newCustomerChecks, noNewCustomer } from './NewCustomerFields';
import { useNewCustomer } from './useNewCustomer';

/** Preselects the estate from whose page the form was opened. */
function estatesOf({ newHouseData, newHouseId }: NonNullable<RouteParams['EstateAddReport']>) {
  // Both values are needed for a preselection. Otherwise, as when the form is opened without
  // params, the list starts empty.
  if (!newHouseData || !newHouseId) return [];
  // The cast only tells the compiler about the two fields read here. Nothing is checked at run
  // time, so either may be undefined.
  const { name, buildingAdress } = newHouseData as { name?: string; buildingAdress?: string };
  return [{ houseId: newHouseId, name, address: buildingAdress }];
}

/** Reports a customer to one or more estates. */
export default function EstateAddReport() {
  const params = useParams('EstateAddReport') ?? {};
  // The initializer runs on the first render only, so later renders don't put the preselected
  // estate back after the user has removed it.
  const [estates, setEstates] = useState<ReportEstate[]>(() => estatesOf(params));
  const [isNew, setNew] = useState(false);
  // The setter goes to `ReportCustomerList` and from there on to `AddCustomerPage`, so either page
  // can fill in this customer.
  const [customer, selectCustomer] = useState<ReportCustomerItem>();
  // Kept apart from `customer`, so switching between the two sources loses neither the pick nor
  // the typed data.
  const [newCustomer, setNewCustomer] = useState(noNewCustomer);
  const saveNewCustomer = useNewCustomer();
  const [expectArriveTime, setTime] = useState('');
  const [remark, setRemark] = useState('');
  const { backClick, leaveDialog } = useLeaveGuard(true);
  const houseIds = estates.map(({ houseId }) => houseId);

  // Estates come first, because the customer list is requested for exactly these `houseIds`.
  const pickCustomer = () => {
    if (houseIds.length) NavigationService.goPage({ selectCustomer, houseIds }, 'ReportCustomerList');
    else Toast.show('请先选择报备楼盘');
  };

  // Includes just the checks of the current source: the four of `newCustomerChecks` for a new
  // customer, or a single one for a missing pick. What was left in the other source can't block
  // the report.
  const save = () =>
    runAction({
      checks: [
        [!estates.length, '请至少选择一个新房'],
        ...(isNew ? newCustomerChecks(newCustomer) : [[!customer, '请选择客源'] as [boolean, string]]),
        [!expectArriveTime, '请选择到访时间'],
      ],
      request: async () => {
        // Has to finish before `addReport`, whose body refers to the customer by id.
        const customId = isNew ? await saveNewCustomer(newCustomer) : customer?.id;
        // Without an id the request ends here, so no report is sent that lacks a customer.
        if (!customId) return undefined;
        return EstateOperationApi.addReport({
          newHouseIdList: houseIds,
          customId,
          expectArriveTime,
          remark,
        });
      },
      success: '新增报备单成功',
      delay: 1000,
      next: NavigationService.goBack,
    });

  // The estate list gets a copy of the array and returns a whole new selection through
  // `setEstates`. `tel` may hold several numbers separated by commas, of which the first is shown:
  // "111,222" appears as 111.
  return (
    <View style={styles.page}>
      <PageHeader title="报备单" backClick={backClick} />
      <WatermarkView>
        <FormScroll bar={<SubmitBar text="保存" onPress={save} />}>
          <ValueCell
            title="添加楼盘"
            isRequired
            value=""
            placeholder=""
            icon={AppImages.estateOperationIconAdd}
            onPress={() =>
              NavigationService.goPage(
                { selectedList: [...estates], selectEstateList: setEstates },
                'ReportEstateList',
              )
            }
          />
          <EstateEntries estates={estates} onChange={setEstates} />
          <CustomerSource isNew={isNew} onChange={setNew} />
          {isNew ? (
            <NewCustomerFields
              customer={newCustomer}
              onChange={(changes) => setNewCustomer((current) => ({ ...current, ...changes }))}
            />
          ) : (
            <>
              <ValueCell title="选择客源" isRequired value={customer?.name} onPress={pickCustomer} />
              <ValueCell title="客源电话" value={customer?.tel?.split(',')[0]} />
            </>
          )}
          <DateTimeCell title="到访日期" isRequired isFuture value={expectArriveTime} onChange={setTime} />
          <FormInputCell
            title="备注"
            placeholder="请输入备注"
            maxLength={100}
            value={remark}
            onChange={setRemark}
          />
        </FormScroll>
      </WatermarkView>
      {leaveDialog}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
});
