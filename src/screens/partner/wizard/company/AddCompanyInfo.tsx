/*
 * Lets the user go on from the basic data once the phone number and ID number pass their format
 * checks and the server has been asked about the company name.
 */
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { CompanyApi } from '@/data/partner/company/CompanyApi';
import { useSlice } from '@/store/appStore';
import { RegularUtil } from '@/utils/RegularUtil';
import { CompanyStep } from './CompanyStep';
import { areFactsFilled, factsSchema } from './factsSchema';

/** The first step of a company's form: its basic data and address. */
export default function AddCompanyInfo() {
  // What is left of the slice includes the flags that say which region rows are shown, and
  // areFactsFilled needs them.
  const { form, ...rows } = useSlice('company');
  const goOn = () =>
    runAction({
      checks: [
        [!RegularUtil.checkout_mobliePhone(form.legalPersonMobile), '请输入正确的联系电话'],
        [!/^[a-zA-Z0-9]{18}$/.test(form.idCardSn), '请输入正确的身份证号'],
      ],
      // The name is trimmed for this request only; the form in the store keeps it as typed.
      request: () => CompanyApi.checkCompanyNameExists({ companyId: form.id, companyName: form.name.trim() }),
      changesNothing: true,
      next: () => NavigationService.goPage({}, 'AddCompanyRelevant'),
    });
  return <CompanyStep step={0} schema={factsSchema} isReady={areFactsFilled(form, rows)} onNext={goOn} />;
}
