/*
 * Frames one step of the company form with the shared title and step names. The steps read and
 * change the same 'company' slice, so what is entered in one is there in the next.
 */
import { FormFields } from '@/component/forms/FormFields';
import type { FormSchema } from '@/component/forms/fields';
import type { CompanyForm } from '@/data/partner/company/types';
import { WizardPage } from '@/screens/partner/wizard/WizardPage';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';

interface CompanyStepProps {
  /** Zero-based. */
  step: number;
  schema: FormSchema<CompanyForm>;
  isReady?: boolean;
  onNext: () => void;
}

/**
 * useSlice is called within the JSX, but unconditionally, so the order of hooks stays the same.
 */
export const CompanyStep = ({ schema, ...step }: CompanyStepProps) => (
  <WizardPage title="公司信息" steps={['公司信息', '相关人员信息', '账户信息', '证件上传']} {...step}>
    <FormFields schema={schema} values={useSlice('company').form} onChange={actions.updateCompanyForm} />
  </WizardPage>
);
