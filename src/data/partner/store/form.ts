/*
 * Converts a store between the backend's flat record and the form, where region and position are
 * one value each.
 */
import { emptyRegion, filledFrom, regionBody } from '@/data/partner/company/form';
import type { StoreDetail, StoreForm } from './types';

export const emptyStoreForm: StoreForm = {
  id: null,
  outMangerId: '',
  name: '',
  region: emptyRegion,
  address: '',
  position: undefined,
  idCardImg: undefined,
  businessLicense: undefined,
  doorHeadImgs: undefined,
  addressImgs: undefined,
  groupPhotoImgs: undefined,
};

/** Fills the form with a store submitted before. */
export const storeFormOf = (store: StoreDetail): StoreForm => {
  const { longitude, latitude, locationAddress = '' } = store;
  // `region` and `position` must follow the first spread, which sets both to their empty values. A
  // position needs both coordinates.
  return {
    ...filledFrom(emptyStoreForm, store),
    region: filledFrom(emptyRegion, store),
    position: longitude && latitude ? { longitude, latitude, locationAddress } : undefined,
  };
};

export const storeBody = (form: StoreForm, companyId: string) => {
  const { id, outMangerId, region, position, ...store } = form;
  // An undefined position or a null id spreads to nothing, so a new store is sent without `id`,
  // `isValid` and `userId`.
  return {
    ...store,
    ...regionBody(region),
    ...position,
    companyId,
    ...(id && { id, isValid: 1, userId: outMangerId }),
  };
};
