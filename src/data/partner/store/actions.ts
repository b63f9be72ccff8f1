import { ActionTypes } from '@/store/ActionTypes';
import type { StoreAction } from '@/store/rootReducer';
import type { RegionRows } from '@/utils/regionChoice';
import { storeFormOf } from './form';
import type { StoreDetail, StoreForm } from './types';

/** Empties the store form for a new store of the company, or fills it to submit `store` again. */
export const resetStoreForm = (companyId: string, store?: StoreDetail): StoreAction => ({
  type: ActionTypes.STORE_RESET_FORM,
  companyId,
  submittedBefore: store && storeFormOf(store),
});

/** Updates fields of the store form. `rows`: which region rows the form shows. */
export const updateStoreForm = (changes: Partial<StoreForm>, rows?: RegionRows) => ({
  type: ActionTypes.STORE_UPDATE_FORM,
  changes,
  rows,
});
