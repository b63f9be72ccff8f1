/*
 * Holds the store form's input across its steps, together with the owning company and the region
 * rows shown. A reset comes first and sets the company; updates then change the form.
 */
import { sliceReducer } from '@/store/sliceReducer';
import type { RegionRows } from '@/utils/regionChoice';
import { emptyStoreForm } from './form';
import type { StoreForm } from './types';

/** The store form. Each opening starts it anew. */
interface StoreWizard extends RegionRows {
  form: StoreForm;
  /** The form's initial content when a store is submitted again. */
  submittedBefore?: StoreForm;
  companyId: string;
}

const emptyWizard: StoreWizard = {
  form: emptyStoreForm,
  submittedBefore: undefined,
  companyId: '',
  isShowArea: true,
  isShowTradeArea: true,
};

export const partnerStoreReducer = sliceReducer(emptyWizard, {
  // Starting from `emptyWizard` drops everything from the previous opening, including hidden rows.
  STORE_RESET_FORM: ({ companyId, submittedBefore }: { companyId: string; submittedBefore?: StoreForm }) => ({
    ...emptyWizard,
    companyId,
    ...(submittedBefore && { form: submittedBefore, submittedBefore }),
  }),
  // The merge is shallow, so a changed `region` must be passed whole. Without `rows`, the row
  // flags aren't touched.
  STORE_UPDATE_FORM: ({ changes, rows }: { changes: Partial<StoreForm>; rows?: RegionRows }, { form }) => ({
    form: { ...form, ...changes },
    ...rows,
  }),
});
