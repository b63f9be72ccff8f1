/*
 * Keeps the customer form's input in the store. Two actions each merge partial changes into one
 * half of the state, and the third restores both halves to empty.
 */
import { sliceReducer } from '@/store/sliceReducer';
import { type CustomDemandForm, emptyCustomDemand } from './demand';
import { emptyPersonInfo, type PersonInfo } from './person';

/** The input of both steps of the customer form. */
interface CustomerState {
  personInfo: PersonInfo;
  customDemand: CustomDemandForm;
}

const initialState: CustomerState = { personInfo: emptyPersonInfo, customDemand: emptyCustomDemand };

export const customerReducer = sliceReducer(initialState, {
  // The merge is shallow, so a change to `standbyMobiles` must carry the whole array.
  CUSTOMER_BASICINFO: ({ changes }: { changes: Partial<PersonInfo> }, { personInfo }) => ({
    personInfo: { ...personInfo, ...changes },
  }),
  CUSTOMER_DEMANDINFO: ({ changes }: { changes: Partial<CustomDemandForm> }, { customDemand }) => ({
    customDemand: { ...customDemand, ...changes },
  }),
  CUSTOMER_RESETINFO: () => initialState,
});
