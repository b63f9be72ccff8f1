import { ActionTypes } from '@/store/ActionTypes';
import type { StoreAction } from '@/store/rootReducer';
import type { RegionRows } from '@/utils/regionChoice';
import { storeFormOf } from './form';
import type { StoreDetail, StoreForm } from './types';

/** Empties the store's form for a new store of the company, or fills it with what was handed in before. */
export const resetStoreForm = (companyId: string, store?: StoreDetail): StoreAction => ({
  type: ActionTypes.STORE_RESET_FORM,
  companyId,
  handedIn: store && storeFormOf(store),
});

/** Keeps what a step of the store's form has changed, and which rows it has below the city. */
export const updateStoreForm = (changes: Partial<StoreForm>, rows?: RegionRows) => ({
  type: ActionTypes.STORE_UPDATE_FORM,
  changes,
  rows,
});
