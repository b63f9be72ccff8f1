import { isRegionComplete, type RegionRows } from '@/utils/regionChoice';
import type { StoreForm } from './types';

/** Whether the step of the store's form with its name and place can be left. */
export const isStoreComplete = (store: StoreForm, rows: RegionRows) =>
  !!store.name && !!store.address && !!store.latitude && !!store.longitude && isRegionComplete(store, rows);

/** The photos of the door and the address may be missing. */
export const arePhotosComplete = ({ idCardImg, businessLicense, groupPhotoImgs }: StoreForm) =>
  !!idCardImg && !!businessLicense && !!groupPhotoImgs?.length;
