import { CompanyApi } from '@/state/company/CompanyApi';
import { ActionTypes } from '@/store/ActionTypes';
import { recordLoader } from '@/store/recordLoader';
import type { StoreAction } from '@/store/rootReducer';
import type { StoreFormState } from './reducer';
import type { StoreDetail } from './types';

export const clearStoreDetailInfo = (id = '') => ({ type: ActionTypes.CLEAR_STORE_DETAIL_INFO, id });

export const getStoreDetailData = recordLoader({
  heldId: ({ store }) => store.storeDetailId,
  hold: clearStoreDetailInfo,
})(
  (storeId) => CompanyApi.getStoreDetail({ storeId }),
  (storeDetailData) => ({
    type: ActionTypes.STORE_UPDATE_DETAILDATA,
    storeDetailData: storeDetailData ?? {},
  }),
);

/** Empties the store's form for a new store of the company, or fills it with what was handed in before. */
export const resetStoreForm = (companyId: string, handedIn?: StoreDetail): StoreAction => ({
  type: ActionTypes.STORE_RESET_FORM,
  form: { companyId, ...(handedIn && { commitStoreInfoType: 2, handedIn, storeCerInfo: handedIn }) },
});

/** Keeps what a step of the store's form has changed. */
export const updateStoreForm = (changes: Partial<StoreFormState>) => ({
  type: ActionTypes.STORE_UPDATE_FORM,
  changes,
});
