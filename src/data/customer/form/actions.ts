/*
 * Builds the store actions of the customer form: two carry partial changes, which the form's
 * reducer merges into the stored input, and one clears it.
 */
import { ActionTypes } from '@/store/ActionTypes';
import type { CustomDemandForm } from './demand';
import type { PersonInfo } from './person';

export const updateCustomerInfo = (changes: Partial<PersonInfo>) => ({
  type: ActionTypes.CUSTOMER_BASICINFO,
  changes,
});

export const updateCustomDemand = (changes: Partial<CustomDemandForm>) => ({
  type: ActionTypes.CUSTOMER_DEMANDINFO,
  changes,
});

export const resetCustomData = () => ({ type: ActionTypes.CUSTOMER_RESETINFO });
