/*
 * Collects the contact people and opens the accounts step unless an upload is pending or faultOf
 * finds an invalid number.
 */
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { NavigationService } from '@/core/NavigationService';
import { warnOfPendingUpload } from '@/core/pendingUploads';
import { isAnybody } from '@/data/partner/company/form';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { CompanyStep } from './CompanyStep';
import { faultOf } from './peopleRules';
import { peopleSchema } from './peopleSchema';

/** The second step of a company's form: its contact people, all optional. */
export default function AddCompanyRelevant() {
  const { people } = useSlice('company').form;
  const goOn = () => {
    if (warnOfPendingUpload()) return;
    const fault = faultOf(people);
    if (fault) return Toast.show(fault);
    // Entries that isAnybody rejects are dropped only if goPage reports success. Otherwise the
    // form stays as it is on the screen.
    if (NavigationService.goPage({}, 'AddAccountInfo'))
      actions.updateCompanyForm({ people: people.filter(isAnybody) });
  };
  return <CompanyStep step={1} schema={peopleSchema} onNext={goOn} />;
}
