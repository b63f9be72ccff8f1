import { createSlice } from '@/store/createSlice';
import type { RegionRows } from '@/utils/regionChoice';
import { emptyStoreForm } from './form';
import type { StoreForm } from './types';

/** The store form, kept until it is opened again. */
interface StoreWizard extends RegionRows {
  form: StoreForm;
  /** The form's initial content when a store is submitted again. */
  handedIn?: StoreForm;
  /** The company that owns the store. */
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
