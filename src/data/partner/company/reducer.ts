import { sliceReducer } from '@/store/sliceReducer';
import type { RegionRows } from '@/utils/regionChoice';
import { emptyCompanyForm } from './form';
import type { CompanyForm } from './types';

/** The company form's input. Opening the form resets it. */
interface CompanyWizard extends RegionRows {
  form: CompanyForm;
  /** The form's initial content when a company is submitted again. */
  submittedBefore?: CompanyForm;
}

const emptyWizard: CompanyWizard = {
  form: emptyCompanyForm,
  submittedBefore: undefined,
  isShowArea: true,
  isShowTradeArea: true,
};

export const companyReducer = sliceReducer(emptyWizard, {
  COMPANY_RESET_DATA: ({ submittedBefore }: { submittedBefore?: CompanyForm }) => ({
    ...emptyWizard,
    ...(submittedBefore && { form: submittedBefore, submittedBefore }),
  }),
  COMPANY_UPDATE_FORM: (
    { changes, rows }: { changes: Partial<CompanyForm>; rows?: RegionRows },
    { form },
  ) => ({ form: { ...form, ...changes }, ...rows }),
});
