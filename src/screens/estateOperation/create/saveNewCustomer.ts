import { type NewCustomer, newCustomerRequest } from '@/component/customers/NewCustomerFields';
import { CustomerApi } from '@/state/customerList/CustomerApi';

/** Adds a customer to those of the user, and answers with the new id. */
export const saveNewCustomer = (customer: NewCustomer) =>
  CustomerApi.submitCustomer(newCustomerRequest(customer));
