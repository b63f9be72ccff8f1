/*
 * Edits the demand draft in the `customer` slice and sends it in one of three ways: as an edit of
 * an existing customer, as a new customer, or as a new customer made from a visitor. `isEdit` and
 * `sourceId` select both the request and the page to return to. For a new customer, the personal
 * details arrive through the params from the first step and go out together with the demand.
 */
import { StackActions } from '@react-navigation/native';
import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormFields, type FormHandle } from '@/component/forms/FormFields';
import { FormScroll } from '@/component/forms/FormScroll';
import { useConcurrentEdit } from '@/component/forms/useConcurrentEdit';
import { describeField, isFilled, withSortedRanges } from '@/component/forms/validation';
import { ActionBar } from '@/component/records/ActionBar';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { useParams } from '@/core/hooks';
import { CustomerApi } from '@/data/customer/CustomerApi';
import { demandFormOf, demandOf } from '@/data/customer/form/demand';
import type { CustomerDetailInfo, CustomRecord } from '@/data/customer/types';
import { VisitorApi } from '@/data/customer/VisitorApi';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { demandSchema } from './demandSchema';
import { FormSteps } from './FormSteps';
import { useFormExit } from './useFormExit';

/** Edits what a customer is looking for, also as the second step of adding one. */
export default function AddCustomersDemand() {
  // Keeps the params with which the page was opened.
  const [params = {}] = useState(useParams('AddCustomersDemand'));
  const { custom, scene, sourceId, customId = '', mainData } = params;
  const isEdit = params.uploadType === 1;
  const stored = (mainData as CustomerDetailInfo | undefined)?.customNewHouseDetail;
  const { customDemand } = useSlice('customer');
  const form = useRef<FormHandle>(null);
  // When adding, this page neither fills nor clears the draft, so the demand already typed
  // survives a step back to the personal details. When editing, it owns the draft and has to do
  // both.
  useLayoutEffect(() => {
    if (!isEdit) return;
    if (stored) actions.updateCustomDemand(demandFormOf(stored));
    return () => {
      actions.resetCustomData();
    };
  }, [isEdit, stored]);

  // Pops both form steps at once, which brings back the page beneath the first one.
  const toVisitor = StackActions.pop(2);
  const toDetail = StackActions.popTo('CustomerDetail', undefined, { merge: true });
  // Leaving needs a confirmation only when editing; when adding, going back just leads to the
  // first step. After saving, an edit returns to the detail page, a customer made from a visitor
  // to the page before the form, and any other new customer to the main tab.
  const { backClick, leaveDialog, save } = useFormExit({
    needsConfirmation: isEdit,
    afterSave: isEdit ? toDetail : sourceId ? toVisitor : StackActions.popTo('MainTab'),
  });

  // This is the version that gets sent. The fields stay bound to `customDemand`, so the user's
  // input isn't rearranged while typing.
  const demand = withSortedRanges(demandSchema, customDemand);
  // `scene` and `sourceId` go along only in the visitor's request; a plain new customer is sent
  // without them.
  const add = () => {
    const customer = { custom: custom as CustomRecord, customNewHouseDetail: demandOf(demand) };
    return sourceId
      ? VisitorApi.visitorManagerAddCustomer({ ...customer, scene, sourceId })
      : CustomerApi.submitCustomer(customer);
  };
  // `customId` is part of all three versions, the opened, the current and the sent one, so it
  // doesn't count as a difference. The groups in `together` name fields that make sense only as a
  // set: one end of a range taken from another edit could contradict the other end, and a trade
  // area belongs to its city.
  const edit = useConcurrentEdit({
    opened: demandOf(stored ? demandFormOf(stored) : customDemand, customId),
    load: async () => {
      const now = await CustomerApi.getCustomDetail(customId);
      return now && demandOf(demandFormOf(now.customNewHouseDetail ?? {}), customId);
    },
    together: [
      ['firstPayBudgetFrom', 'firstPayBudgetTo'],
      ['totalBudgetFrom', 'totalBudgetTo'],
      ['squareFrom', 'squareTo'],
      ['roomsFrom', 'roomsTo'],
      ['cityId', 'cityCode', 'cityName', 'tradeId', 'tradeInfo', 'wantBuilding', 'estateId'],
    ],
    // The record's `tradeId` is edited through the form field `tradeArr`, so it is described by
    // that one.
    describe: (key, held) =>
      describeField(demandSchema, key === 'tradeId' ? 'tradeArr' : key, demandFormOf(held)),
  });
  // The edit is prepared in both modes, but `save` receives it only when editing; otherwise it
  // gets `add`.
  const submit = () => {
    if (!form.current?.check()) return;
    const sendEdit = edit(demandOf(demand, customId), CustomerApi.updateCustomerDemandInfo);
    save(isEdit ? sendEdit : add);
  };

  // The button for the previous step exists only when adding and shares `backClick` with the
  // header, so both leave in the same way.
  return (
    <View style={styles.page}>
      <PageHeader title="客源信息" backClick={backClick} />
      {!isEdit && <FormSteps current={2} />}
      <FormScroll
        bar={
          <ActionBar
            actions={[
              !isEdit && { text: '上一步', plain: true, onPress: backClick },
              {
                text: isEdit ? '保存' : '完成',
                disabled: !isFilled(demandSchema, customDemand),
                onPress: submit,
              },
            ]}
          />
        }
      >
        <FormFields
          ref={form}
          schema={demandSchema}
          values={customDemand}
          onChange={actions.updateCustomDemand}
        />
      </FormScroll>
      {leaveDialog}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
