/*
 * Gathers the photos of a company's papers and its contract period, then sends them with what the
 * earlier steps left in the `company` slice. Photo changes go to that slice at once, while the two
 * contract dates stay in component state until submit. From there the values take one of two
 * paths: a plain save, or an edit merged by `useSharedForm` and sent as an update.
 */
import { useState } from 'react';
import { useSharedForm } from '@/component/forms/useSharedForm';
import { WizardPage } from '@/component/wizard/WizardPage';
import { runAction } from '@/core/runAction';
import { CompanyApi } from '@/state/company/CompanyApi';
import { areCertificatesComplete } from '@/state/company/formRules';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { PhotoGroups } from '../PhotoGroups';
import { wizardCloser } from '../wizardCloser';
import { ContractPeriod } from './ContractPeriod';
import {
  type CompanyValues,
  companyBody,
  companyGroups,
  companyValuesOf,
  describeCompany,
} from './companyBody';
import { companyWizard } from './companySteps';

const photos = [
  { key: 'idCardImg', title: '法人身份证', tip: '身份证正反面复印件加盖公章' },
  { key: 'businessLicense', title: '营业执照上传', tip: '营业执照复印件加盖公章', isRequired: true },
  { key: 'corporateAccountImg', title: '对公账户上传', tip: '对公账户复印件加盖公章', isRequired: true },
  { key: 'agreementImgs', title: '合作分销合同', tip: '合作分销合同加盖公章', limit: 5 },
] as const;

/** The last step of a company's form: its papers and the contract. It hands in the whole form. */
export default function AddCompanyCertificates() {
  const form = useSlice('company');
  const { addCertificateInfo: papers, uploadType } = form;
  // The slice gives only the first value: later changes to `papers` don't move the dates on
  // screen.
  const [start, setStart] = useState(papers.contractStartTime ?? null);
  const [end, setEnd] = useState(papers.contractEndTime ?? null);

  const edit = useSharedForm({
    opened: companyValuesOf(form.handedIn ?? {}),
    // A detail that comes back empty is passed on as it is, not turned into an empty form.
    load: async () => {
      const now = await CompanyApi.getCompanyDetailInfo({ companyId: form.addCompanyInfo.id ?? '' });
      return now && companyValuesOf(now);
    },
    together: companyGroups,
    describe: describeCompany,
  });

  const submit = () => {
    // The contract is all or nothing. A start date with no end and 2 photos gives some but not
    // every value, so the check stops it; three empty values pass. A photo list of length 0 counts
    // as missing.
    const contract = [start, end, papers.agreementImgs?.length];
    // The dates must follow the spread of `papers`, which still holds the ones the page was opened
    // with.
    const company: CompanyValues = {
      ...form.addCompanyInfo,
      ...papers,
      people: form.addCompanyRelevant,
      accounts: form.addAccountArr,
      contractStartTime: start,
      contractEndTime: end,
    };
    // `wizardCloser` runs at the press, so it remembers the wizard that is open now. When the
    // request is done, it goes to StoreMain only if that same wizard is still among the open
    // pages.
    runAction({
      checks: [[contract.some(Boolean) && !contract.every(Boolean), '请补充完成合作分销合同信息']],
      loading: '提交中...',
      request:
        uploadType === 1
          ? edit(company, (merged) => CompanyApi.getUpdateCompany({ param: companyBody(merged) }))
          : () => CompanyApi.getSaveCompany({ param: companyBody(company) }),
      success: '提交成功',
      outlivesPage: true,
      next: wizardCloser('AddCompanyInfo'),
    });
  };

  // `isReady` looks at `papers` alone, which lacks newly picked dates, so the contract is checked
  // in `submit`.
  return (
    <WizardPage {...companyWizard} step={3} isReady={areCertificatesComplete(papers)} onNext={submit}>
      <PhotoGroups
        fields={photos}
        values={papers}
        onChange={(changes) =>
          actions.updateCompanyForm({ addCertificateInfo: { ...papers, ...changes } as typeof papers })
        }
      />
      <ContractPeriod
        start={start}
        end={end}
        isOver={papers.isContractOverTime}
        onChange={(from, to) => {
          setStart(from);
          setEnd(to);
        }}
      />
    </WizardPage>
  );
}
