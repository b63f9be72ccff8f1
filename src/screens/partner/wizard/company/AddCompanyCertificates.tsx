/*
 * Submits the company form gathered in the store, either as a new company or as an update.
 * `submittedBefore` decides which: if set, the update runs through `edit`, which supplies the
 * merged form to send; otherwise the form is saved as it is.
 */
import { useConcurrentEdit } from '@/component/forms/useConcurrentEdit';
import { describeField, isFilled } from '@/component/forms/validation';
import { runAction } from '@/core/runAction';
import { CompanyApi } from '@/data/partner/company/CompanyApi';
import { companyBody, companyFormOf, comparedParts } from '@/data/partner/company/form';
import { useSlice } from '@/store/appStore';
import { wizardCloser } from '../wizardCloser';
import { CompanyStep } from './CompanyStep';
import { companySchema } from './companySchema';
import { papersSchema } from './papersSchema';

/** The last step of a company's form: its certificates and contract. It submits the whole form. */
export default function AddCompanyCertificates() {
  const { form, submittedBefore } = useSlice('company');
  const edit = useConcurrentEdit({
    opened: submittedBefore ?? form,
    // Fetches the company's present data and converts it to the form's shape, so that it can be
    // compared with `opened` part by part.
    load: async () => {
      const now = await CompanyApi.getCompanyDetailInfo({ companyId: form.id ?? '' });
      return now && companyFormOf(now);
    },
    compared: comparedParts,
    describe: (key, company) => describeField(companySchema, key, company),
  });

  const submit = () => {
    const { contractStartTime, contractEndTime, agreementImgs } = form.contract;
    // The contract is all or nothing. A start date alone gives one filled value of three, so the
    // message appears; three empty values pass, and an empty image list counts as 0, hence as
    // empty.
    const contract = [contractStartTime, contractEndTime, agreementImgs?.length];
    runAction({
      checks: [[contract.some(Boolean) && !contract.every(Boolean), '请补充完成合作分销合同信息']],
      loading: '提交中...',
      request: submittedBefore
        ? edit(form, (merged) => CompanyApi.getUpdateCompany({ param: companyBody(merged) }))
        : () => CompanyApi.getSaveCompany({ param: companyBody(form) }),
      success: '提交成功',
      delay: 1000,
      outlivesPage: true,
      next: wizardCloser('AddCompanyInfo'),
    });
  };

  return (
    <CompanyStep step={3} schema={papersSchema} isReady={isFilled(papersSchema, form)} onNext={submit} />
  );
}
