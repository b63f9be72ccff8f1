import { createSlice } from '@/store/createSlice';
import type { RegionRows } from '@/utils/regionChoice';
import { emptyStoreForm } from './form';
import type { StoreForm } from './types';

/** The store's form. It lasts until it is opened anew. */
interface StoreWizard extends RegionRows {
  form: StoreForm;
  /** What the form held when it was opened for a store that is handed in again. */
  handedIn?: StoreForm;
  /** The company that gets the store. */
  companyId: string;
}

const emptyWizard: StoreWizard = {
  form: emptyStoreForm,
  handedIn: undefined,
  companyId: '',
  isShowArea: true,
  isShowTradeArea: true,
};

export const partnerStoreReducer = createSlice(emptyWizard, {
  STORE_RESET_FORM: ({ companyId, handedIn }: { companyId: string; handedIn?: StoreForm }) => ({
    ...emptyWizard,
    companyId,
    ...(handedIn && { form: handedIn, handedIn }),
  }),
  STORE_UPDATE_FORM: ({ changes, rows }: { changes: Partial<StoreForm>; rows?: RegionRows }, { form }) => ({
    form: { ...form, ...changes },
    ...rows,
  }),
});
