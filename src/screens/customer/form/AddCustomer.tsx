/*
 * Edits a draft that lives in the `customer` slice, in one of two modes. When editing, the draft
 * is filled from the given record and saved with a comparison against the backend's current state.
 * When adding, nothing is sent from here: the draft is converted and handed to the demand page,
 * which submits both steps together. This page clears the draft when it unmounts, in either mode.
 */
import { StackActions } from '@react-navigation/native';
import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormFields, type FormHandle } from '@/component/forms/FormFields';
import { FormScroll } from '@/component/forms/FormScroll';
import { useConcurrentEdit } from '@/component/forms/useConcurrentEdit';
import { describeField, isFilled } from '@/component/forms/validation';
import { NoStoreNotice } from '@/component/NoStoreNotice';
import { SubmitBar } from '@/component/SubmitBar';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { CustomerApi } from '@/data/customer/CustomerApi';
import { type PersonInfo, personOf, recordOf, withMaskedPhones } from '@/data/customer/form/person';
import type { CustomerDetailInfo } from '@/data/customer/types';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { FormSteps } from './FormSteps';
import { personSchema } from './personSchema';
import { useFormExit } from './useFormExit';

/** Edits a customer's personal details, also as the first step of adding a customer. */
export default function AddCustomer() {
  const { id = '', uploadType, mainData, scene, sourceId } = useParams('AddCustomer') ?? {};
  const isEdit = uploadType === 1;
  const { personInfo } = useSlice('customer');
  const form = useRef<FormHandle>(null);
  // Held in state so that the record from the first render stays the baseline, and the effect
  // below doesn't refill the draft over the user's input.
  const [edited] = useState(() => (mainData as CustomerDetailInfo | undefined)?.custom);
  // A layout effect fills the draft before the first paint, so the fields don't flash empty. The
  // cleanup keeps one customer's details out of the next form.
  useLayoutEffect(() => {
    if (edited) actions.updateCustomerInfo(personOf(edited));
    return () => {
      actions.resetCustomData();
    };
  }, [edited]);

  // `merge` with undefined params leaves the detail page's own params as they are, so it still
  // knows its customer.
  const { backClick, leaveDialog, save } = useFormExit({
    needsConfirmation: true,
    afterSave: StackActions.popTo('CustomerDetail', undefined, { merge: true }),
  });
  // The baseline comes from `edited`, not from the slice, because on the first render the effect
  // hasn't filled the slice yet.
  const edit = useConcurrentEdit({
    opened: recordOf(edited ? personOf(edited) : personInfo),
    // The current record takes the same route through `personOf` and `recordOf` as the opened one,
    // so both have the same shape and defaults.
    load: async () => {
      const now = await CustomerApi.getCustomDetail(id);
      return now && recordOf(personOf(now.custom ?? {}));
    },
    masked: recordOf(withMaskedPhones(personInfo)),
    // The record keeps the phones under `customerTels`, while the form's schema knows them as
    // `mobileNumber`; the other keys are looked up unchanged.
    describe: (key, record) =>
      describeField(personSchema, key === 'customerTels' ? 'mobileNumber' : key, personOf(record)),
  });
  // The form's own check comes first in both modes. Adding then moves on with a converted copy of
  // the draft and returns before `save`.
  const submit = () => {
    if (!form.current?.check()) return;
    if (!isEdit) {
      NavigationService.goPage(
        { custom: { ...recordOf(personInfo) }, scene, sourceId },
        'AddCustomersDemand',
      );
      return;
    }
    save(edit(recordOf(personInfo), CustomerApi.updateCustomerInfo));
  };
  // The backend expects -1 when the user clears `buyAptitude`, and no value if it was never chosen.
  const change = (changes: Partial<PersonInfo>) =>
    actions.updateCustomerInfo(changes.buyAptitude === '' ? { buyAptitude: -1 } : changes);

  return (
    <View style={styles.page}>
      <PageHeader title="客源信息" backClick={backClick} />
      {!isEdit && <FormSteps current={1} />}
      <FormScroll
        bar={
          <SubmitBar
            text={isEdit ? '保存' : '下一步'}
            disabled={!isFilled(personSchema, personInfo)}
            onPress={submit}
          />
        }
      >
        {!isEdit && <NoStoreNotice />}
        <FormFields ref={form} schema={personSchema} values={personInfo} onChange={change} />
      </FormScroll>
      {leaveDialog}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
