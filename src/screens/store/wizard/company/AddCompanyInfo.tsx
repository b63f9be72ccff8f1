/*
 * Lets the user fill in the company's facts, region and address, all kept in `addCompanyInfo` of
 * the `company` slice. Each field reports its change, which is merged into that object and drawn
 * again from there. Going on checks the formats first, then asks the server about the company
 * name, and then opens the page for people.
 */
import { FormFields } from '@/component/forms/FormFields';
import type { FormTable } from '@/component/forms/fields';
import { RegionFields } from '@/component/region/RegionFields';
import { WizardPage } from '@/component/wizard/WizardPage';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { CompanyApi } from '@/state/company/CompanyApi';
import { isCompanyComplete } from '@/state/company/formRules';
import type { CompanyFacts } from '@/state/company/types';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { RegularUtil } from '@/utils/RegularUtil';
import { companyWizard } from './companySteps';

/**
 * The row for the kind of document shows a fixed text, whatever `id` holds; the key just ties the
 * row to a field.
 */
const facts: FormTable<CompanyFacts> = [
  {
    fields: [
      { kind: 'text', key: 'name', title: '公司名称', maxLength: 32, isRequired: true },
      { kind: 'text', key: 'legalPersonName', title: '公司法人', maxLength: 10, isRequired: true },
      { kind: 'text', key: 'invoiceHead', title: '发票抬头', maxLength: 100, isRequired: true },
      { kind: 'text', key: 'taxpayersNo', title: '纳税人识别号', maxLength: 20, isRequired: true },
      { kind: 'phone', key: 'legalPersonMobile', title: '联系电话', isRequired: true },
      { kind: 'link', key: 'id', title: '证件类型', text: () => '身份证' },
      { kind: 'text', key: 'idCardSn', title: '身份证号', maxLength: 18, isRequired: true },
    ],
  },
];

/**
 * Kept apart from `facts` because the region rows stand between the two tables.
 */
const address: FormTable<CompanyFacts> = [
  { fields: [{ kind: 'text', key: 'address', title: '具体地址', maxLength: 32, isRequired: true }] },
];

/** The first step of a company's form: what the company is, and where. */
export default function AddCompanyInfo() {
  const { addCompanyInfo: company, uploadType, isShowArea, isShowTradeArea } = useSlice('company');
  // The same flags go to the region rows and to `isCompanyComplete`, so that what is asked for and
  // what is shown agree.
  const rows = { isShowArea, isShowTradeArea };
  // Merges into the company of this render. Two calls from one render would both start from it,
  // and the second would drop the first one's changes, so pass related fields together.
  const change = (changes: Partial<CompanyFacts>) =>
    actions.updateCompanyForm({ addCompanyInfo: { ...company, ...changes } });

  // The ID number must be exactly 18 letters or digits: 17 characters fail, and so does a number
  // with a space in it. A missing one is tested as an empty text and fails too.
  const goOn = () =>
    runAction({
      checks: [
        [!RegularUtil.checkout_mobliePhone(company.legalPersonMobile), '请输入正确的联系电话'],
        [!/^[a-zA-Z0-9]{18}$/.test(company.idCardSn ?? ''), '请输入正确的身份证号'],
      ],
      // The name is compared without outer spaces, just as `companyBody` sends it. A company
      // without an id yet asks with null.
      request: () =>
        CompanyApi.checkCompanyNameExists({
          companyId: company.id ?? null,
          companyName: company.name?.trim() ?? '',
        }),
      changesNothing: true,
      next: () => NavigationService.goPage({}, 'AddCompanyRelevant'),
    });

  // The city is fixed for upload type 1, the same type that makes the last step update a company
  // instead of saving one.
  return (
    <WizardPage {...companyWizard} step={0} isReady={isCompanyComplete(company, rows)} onNext={goOn}>
      <FormFields table={facts} values={company} onChange={change} />
      <RegionFields
        values={company}
        onChange={change}
        rows={rows}
        onRowsChange={actions.updateCompanyForm}
        requests={CompanyApi}
        isCityFixed={uploadType === 1}
      />
      <FormFields table={address} values={company} onChange={change} />
    </WizardPage>
  );
}
