import { type NewCustomer, newCustomerRequest } from '@/component/customers/NewCustomerFields';
import { emit } from '@/core/events';
import { CustomerApi } from '@/state/customerList/CustomerApi';
import { actions } from '@/store/Actions';

/** Adds a customer to those of the user, and answers with the new id. */
export async function saveNewCustomer(customer: NewCustomer) {
  const id = await CustomerApi.submitCustomer(newCustomerRequest(customer));
  actions.refreshCustomerList();
  emit('refreshHomePages');
  return id;
}
