import { createSlice } from '@/store/createSlice';
import type { RegionRows } from '@/utils/regionChoice';
import type { StoreDetail, StoreForm } from './types';

interface StoreState extends RegionRows {
  /** Whose record this is, or will be. */
  storeDetailId: string;
  storeDetailData: StoreDetail;
  /** What the steps of the store's form have filled in. */
  storeCerInfo: StoreForm;
  /** What the store was when the form was opened. */
  handedIn?: StoreDetail;
  /** The company that gets the store. */
  companyId: string;
  /** 1 a new store, 2 one that is handed in again. */
  commitStoreInfoType: 1 | 2;
}

export type StoreFormState = Omit<StoreState, 'storeDetailId' | 'storeDetailData'>;

const emptyForm: StoreFormState = {
  storeCerInfo: {},
  handedIn: undefined,
  companyId: '',
  commitStoreInfoType: 1,
  isShowArea: true,
  isShowTradeArea: true,
};

const initialState: StoreState = { ...emptyForm, storeDetailId: '', storeDetailData: {} };

export const partnerStoreReducer = createSlice(initialState, {
  CLEAR_STORE_DETAIL_INFO: ({ id = '' }: { id?: string }) => ({ storeDetailId: id, storeDetailData: {} }),
  STORE_UPDATE_DETAILDATA: ['storeDetailData'],
  STORE_RESET_FORM: ({ form }: { form?: Partial<StoreFormState> }) => ({ ...emptyForm, ...form }),
  STORE_UPDATE_FORM: ({ changes }: { changes: Partial<StoreFormState> }) => changes,
});
