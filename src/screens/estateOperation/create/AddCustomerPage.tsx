/*
 * Keeps the entered customer in local state until 确定 is pressed. `save` then runs the checks,
 * saves the customer, passes him to the `selectCustomer` callback from the route params and
 * returns to the report form.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormScroll } from '@/component/forms/FormScroll';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { THEME_COLOR } from '@/utils/ThemeTokens';
import { NewCustomerFields, newCustomerChecks, noNewCustomer } from './NewCustomerFields';
import { useNewCustomer } from './useNewCustomer';

/** Adds a customer, and selects them in the report form. */
export default function AddCustomerPage() {
  const { selectCustomer } = useParams('AddCustomerPage');
  const [customer, setCustomer] = useState(noNewCustomer);
  const saveNewCustomer = useNewCustomer();
  const save = () =>
    runAction({
      checks: newCustomerChecks(customer),
      request: () => saveNewCustomer(customer),
      // Saving yields just the id, so the item for the form is put together from the entered data,
      // with `phone` renamed to `tel`.
      next: (id) => {
        const { name, phone, sex } = customer;
        selectCustomer({ id, name, sex, tel: phone });
        // Names the form as its target, since going back one step would end on
        // `ReportCustomerList`, which opens this page.
        NavigationService.goPage({}, 'EstateAddReport');
      },
    });
  return (
    <View style={styles.page}>
      <PageHeader title="新增客源" rightTitle="确定" rightTitleColor={THEME_COLOR} rightClick={save} />
      <FormScroll>
        <NewCustomerFields
          customer={customer}
          onChange={(changes) => setCustomer((current) => ({ ...current, ...changes }))}
        />
      </FormScroll>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
