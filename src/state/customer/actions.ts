/*
 * Keeps the two parts of the customer form in the store and sends finished records to the backend.
 * Each update derives a 0 or 1 for its button from the part it is given, dispatches that only when
 * it differs from the stored one, and then stores the part itself. The saving thunks leave the
 * state alone and hand back the request's promise.
 */
import { type CustomerAddRequest, CustomerApi } from '@/state/customerList/CustomerApi';
import type { CustomerDemand, CustomRecord } from '@/state/customerList/types';
import { ActionTypes } from '@/store/ActionTypes';
import type { AppThunk } from '@/store/types';
import type { CustomDemandForm, PersonInfo } from './reducer';

/**
 * Numbers don't count as filled, so the checked fields have to hold text.
 */
const isFilled = (value: unknown) => typeof value === 'string' && value !== '';

const rangeEnds = [
  'firstPayBudgetFrom',
  'firstPayBudgetTo',
  'totalBudgetFrom',
  'totalBudgetTo',
  'squareFrom',
  'squareTo',
  'roomsFrom',
  'roomsTo',
] as const;

/** Keeps the form's basic information, and whether it is complete. */
export const updateCustomerInfo =
  (personInfo: PersonInfo): AppThunk =>
  (dispatch, getState) => {
    // A missing wish level counts as 0 and keeps the step closed: with all three texts filled,
    // level 0 gives status 0 and level 2 gives 1.
    const { name, sex, mobileNumber, customerWishes = 0 } = personInfo;
    const save_infoBtn_status = [name, sex, mobileNumber].every(isFilled) && customerWishes > 0 ? 1 : 0;
    if (save_infoBtn_status !== getState().customer.save_infoBtn_status)
      dispatch({ type: ActionTypes.CUSTOMER_UPDATE_COMMIT_NEXTBTNSTATUS, save_infoBtn_status });
    // Replaces the stored information as a whole, so callers pass the complete object and not just
    // the changes.
    dispatch({ type: ActionTypes.CUSTOMER_BASICINFO, personInfo });
  };

/** Keeps the form's demand, and whether it is complete. */
export const updateCustomDemand =
  (customDemand: CustomDemandForm): AppThunk =>
  (dispatch, getState) => {
    // All eight ends are needed; a single empty one gives 0.
    const save_demandBtn_status = rangeEnds.every((end) => isFilled(customDemand[end])) ? 1 : 0;
    if (save_demandBtn_status !== getState().customer.save_demandBtn_status)
      dispatch({ type: ActionTypes.CUSTOMER_UPDATE_COMMIT_DEMANDBTNSTATUS, save_demandBtn_status });
    dispatch({ type: ActionTypes.CUSTOMER_DEMANDINFO, customDemand });
  };

/**
 * Empties both parts and sets both button statuses back to 0.
 */
export const resetCustomData = () => ({ type: ActionTypes.CUSTOMER_RESETINFO });

/** Answers with the id of the new customer. */
export const saveCustomerInfo =
  (request: CustomerAddRequest): AppThunk<Promise<string>> =>
  () =>
    CustomerApi.submitCustomer(request);

export const updateEditCustomerInfo =
  (record: CustomRecord): AppThunk<Promise<unknown>> =>
  () =>
    CustomerApi.updateCustomerInfo(record);

export const updateEditCustomerDemandInfo =
  (record: CustomerDemand): AppThunk<Promise<unknown>> =>
  () =>
    CustomerApi.updateCustomerDemandInfo(record);
