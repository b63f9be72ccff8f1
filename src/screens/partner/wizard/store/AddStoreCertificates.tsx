/*
 * Completes the store form with its photos and sends all steps' data from the 'store' slice. A new
 * store is added directly. A store submitted before goes through useConcurrentEdit, which is given
 * the version the user started from and a way to load the present one, and passes on a merged form
 * to send.
 */
import { FormFields } from '@/component/forms/FormFields';
import { useConcurrentEdit } from '@/component/forms/useConcurrentEdit';
import { describeField, isFilled } from '@/component/forms/validation';
import { runAction } from '@/core/runAction';
import { CompanyApi } from '@/data/partner/company/CompanyApi';
import { storeBody, storeFormOf } from '@/data/partner/store/form';
import { WizardPage } from '@/screens/partner/wizard/WizardPage';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { wizardCloser } from '../wizardCloser';
import { photosSchema, storeSchema, storeWizard } from './storeSchemas';

/** The last step of a store's form: its photos. It submits the whole form. */
export default function AddStoreCertificates() {
  const { form, submittedBefore, companyId } = useSlice('store');
  const edit = useConcurrentEdit({
    opened: submittedBefore ?? form,
    // An empty reply is passed on as it is, since storeFormOf needs a store to convert.
    load: async () => {
      const now = await CompanyApi.getStoreDetail({ storeId: form.id ?? '' });
      return now && storeFormOf(now);
    },
    // Uses storeSchema instead of this page's photosSchema, because the edit covers fields from
    // the earlier steps, too.
    describe: (key, store) => describeField(storeSchema, key, store),
  });
  const submit = () =>
    runAction({
      loading: '提交中...',
      request: submittedBefore
        ? edit(form, (merged) => CompanyApi.editStoreInfo({ param: storeBody(merged, companyId) }))
        : () => CompanyApi.addStoreInfo({ param: storeBody(form, companyId) }),
      success: '提交信息成功',
      delay: 1000,
      outlivesPage: true,
      next: wizardCloser('AddStoreCompany'),
    });
  return (
    <WizardPage {...storeWizard} step={2} isReady={isFilled(photosSchema, form)} onNext={submit}>
      <FormFields schema={photosSchema} values={form} onChange={actions.updateStoreForm} />
    </WizardPage>
  );
}
