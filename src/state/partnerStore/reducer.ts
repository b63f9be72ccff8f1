import { createSlice } from '@/store/createSlice';
import type { RegionRows } from '@/utils/regionChoice';
import { emptyStoreForm } from './form';
import type { StoreDetail, StoreForm } from './types';

/** The store's form. It lasts until it is opened anew. */
interface StoreWizard extends RegionRows {
  form: StoreForm;
  /** What the form held when it was opened for a store that is handed in again. */
  handedIn?: StoreForm;
  /** The company that gets the store. */
  companyId: string;
}

interface StoreState extends StoreWizard {
  /** Whose record this is, or will be. */
  storeDetailId: string;
  storeDetailData: StoreDetail;
}

const emptyWizard: StoreWizard = {
  form: emptyStoreForm,
  handedIn: undefined,
  companyId: '',
  isShowArea: true,
  isShowTradeArea: true,
};

const initialState: StoreState = { ...emptyWizard, storeDetailId: '', storeDetailData: {} };

export const partnerStoreReducer = createSlice(initialState, {
  CLEAR_STORE_DETAIL_INFO: ({ id = '' }: { id?: string }) => ({ storeDetailId: id, storeDetailData: {} }),
  STORE_UPDATE_DETAILDATA: ['storeDetailData'],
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
