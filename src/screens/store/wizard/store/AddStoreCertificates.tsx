/*
 * Takes the photos of a store and sends the store with them. Everything, from the name to the
 * photos, lives in `storeCerInfo` of the `store` slice, so this page keeps no state of its own. A
 * new store is sent as it stands, while a change to an existing one first goes through
 * `useSharedForm`, and the merged values are sent.
 */
import { useSharedForm } from '@/component/forms/useSharedForm';
import { WizardPage } from '@/component/wizard/WizardPage';
import { runAction } from '@/core/runAction';
import { CompanyApi } from '@/state/company/CompanyApi';
import { arePhotosComplete } from '@/state/partnerStore/formRules';
import type { StoreForm } from '@/state/partnerStore/types';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { regionKeys } from '@/utils/regionChoice';
import { PhotoGroups } from '../PhotoGroups';
import { regionTitles, type Titles, told } from '../told';
import { wizardCloser } from '../wizardCloser';
import { storeWizard } from './storeSteps';

/**
 * The titles serve twice: as headings of the photo groups and, through `titles`, as names of the
 * fields when an edit is described.
 */
const photos = [
  { key: 'idCardImg', title: '法人身份证', tip: '身份证正反面复印件加盖公章', isRequired: true },
  { key: 'businessLicense', title: '营业执照上传', tip: '营业执照复印件加盖公章', isRequired: true },
  { key: 'doorHeadImgs', title: '门店门头', limit: 2 },
  { key: 'addressImgs', title: '地址照', limit: 2 },
  { key: 'groupPhotoImgs', title: '经纪人合照', limit: 2, isRequired: true },
] as const;

const titles: Titles<StoreForm> = {
  ...regionTitles,
  ...Object.fromEntries(photos.map(({ key, title }) => [key, title])),
  name: '门店名称',
  address: '具体地址',
  longitude: '经度',
  latitude: '纬度',
};

/** The last step of a store's form: its photos. It hands in the whole form. */
export default function AddStoreCertificates() {
  // `companyId` stands beside the store in the slice, not inside it, so `bodyOf` gets it
  // separately.
  const form = useSlice('store');
  const { storeCerInfo: store } = form;
  // The map position is one choice made of three fields. Merged singly, they could pair the
  // longitude of one place with the latitude of another.
  const edit = useSharedForm<StoreForm>({
    opened: form.handedIn ?? {},
    load: () => CompanyApi.getStoreDetail({ storeId: store.id ?? '' }),
    together: [regionKeys, ['longitude', 'latitude', 'locationAddress']],
    // Fields without a title, such as `areaCode`, get an empty one.
    describe: (key, values) => ({ title: titles[key] ?? '', ...told(values[key]) }),
  });
  // Type 1 adds a store. Other types edit one, and their body also needs the id, the validity mark
  // and the user, which `bodyOf` leaves out; the user is read from `outMangerId`. `wizardCloser`
  // is called at the press and ties the closing to the wizard open at that moment.
  const submit = () =>
    runAction({
      loading: '提交中...',
      request:
        form.commitStoreInfoType === 1
          ? () => CompanyApi.addStoreInfo({ param: bodyOf(store, form.companyId) })
          : edit(store, (merged) =>
              CompanyApi.editStoreInfo({
                param: {
                  ...bodyOf(merged, form.companyId),
                  id: merged.id,
                  isValid: 1,
                  userId: merged.outMangerId,
                },
              }),
            ),
      success: '提交信息成功',
      outlivesPage: true,
      next: wizardCloser('AddStoreCompany'),
    });
  return (
    <WizardPage {...storeWizard} step={2} isReady={arePhotosComplete(store)} onNext={submit}>
      <PhotoGroups
        fields={photos}
        values={store}
        onChange={(changes) =>
          actions.updateStoreForm({ storeCerInfo: { ...store, ...changes } as StoreForm })
        }
      />
    </WizardPage>
  );
}

/**
 * Picks the fields to send one by one, so names that are just for display, such as `cityName`,
 * stay behind. A new field of the form must be added here to reach the server. Name and address
 * aren't trimmed here, because the step before has stored them trimmed.
 */
const bodyOf = (store: StoreForm, companyId: string) => ({
  address: store.address,
  addressImgs: store.addressImgs,
  areaCode: store.areaCode,
  businessLicense: store.businessLicense,
  companyId,
  doorHeadImgs: store.doorHeadImgs,
  groupPhotoImgs: store.groupPhotoImgs,
  idCardImg: store.idCardImg,
  latitude: store.latitude,
  longitude: store.longitude,
  locationAddress: store.locationAddress ?? '',
  name: store.name,
  operateCityId: store.operateCityId,
  tradeAreaId: store.tradeAreaId,
});
