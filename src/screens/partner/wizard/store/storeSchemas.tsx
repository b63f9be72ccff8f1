/*
 * Describes the store form as data: one list of field rows for place, one for position and one for
 * photos, each built with `schemaOf` from an object keyed by field name. `storeSchema` spreads the
 * three lists into one in that order, so a row added to a part also reaches the whole form.
 */
import type { FormSchema } from '@/component/forms/fields';
import type { StoreForm, StorePhotos, StorePlace } from '@/data/partner/store/types';
import { actions } from '@/store/Actions';
import { photosRow } from '../photosRow';
import { regionRow } from '../regionRow';
import { schemaOf } from '../schemaOf';
import { positionText, StorePositionView } from './StorePositionView';

/** The store's name, region and address. */
export const placeSchema = schemaOf<StoreForm, keyof StorePlace>({
  name: { kind: 'text', key: 'name', title: '门店名称', maxLength: 32, isRequired: true },
  region: regionRow({ slice: 'store', onRowsChange: (rows) => actions.updateStoreForm({}, rows) }),
  address: { kind: 'text', key: 'address', title: '具体地址', maxLength: 32, isRequired: true },
});

/**
 * A custom row has to supply its own text and its own editor, since no built-in kind handles a
 * coordinate.
 */
export const positionSchema = schemaOf<StoreForm, 'position'>({
  position: {
    kind: 'custom',
    key: 'position',
    title: '门店经纬度',
    isRequired: true,
    // Goes through `positionText`, so the row's text form comes from the same module as its
    // editor.
    describe: ({ position }) => ({ text: positionText(position) }),
    // The patch holds just `position`; the view hands back a point and never touches other fields.
    render: ({ position }, change) => (
      <StorePositionView position={position} onChange={(point) => change({ position: point })} />
    ),
  },
});

export const photosSchema = schemaOf<StoreForm, keyof StorePhotos>({
  idCardImg: photosRow('idCardImg', '法人身份证', { tip: '身份证正反面复印件加盖公章', isRequired: true }),
  businessLicense: photosRow('businessLicense', '营业执照上传', {
    tip: '营业执照复印件加盖公章',
    isRequired: true,
  }),
  doorHeadImgs: photosRow('doorHeadImgs', '门店门头', { limit: 2 }),
  addressImgs: photosRow('addressImgs', '地址照', { limit: 2 }),
  groupPhotoImgs: photosRow('groupPhotoImgs', '经纪人合照', { limit: 2, isRequired: true }),
});

/** The fields of all steps of the store's form. */
export const storeSchema: FormSchema<StoreForm> = [...placeSchema, ...positionSchema, ...photosSchema];

export const storeWizard = { title: '公司信息', steps: ['公司信息', '门店信息', '证件上传'] };
