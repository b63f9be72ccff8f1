/*
 * Edits a list of people in the `company` slice, drawn by `RepeatedForm` from one table of fields.
 * The page always shows at least one person, even when the slice holds none. Going on waits for
 * uploads, checks the people, drops the unused entries and then opens the page for accounts.
 */
import type { FormTable } from '@/component/forms/fields';
import { RepeatedForm } from '@/component/forms/RepeatedForm';
import { PhotoUploadBlock } from '@/component/wizard/PhotoUploadBlock';
import { WizardPage } from '@/component/wizard/WizardPage';
import { Toast } from '@/component/zvComponent/layers/Toast';
import { NavigationService } from '@/core/NavigationService';
import { awaitsUpload } from '@/core/uploadingPages';
import type { CompanyPerson } from '@/state/company/types';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { companyWizard } from './companySteps';
import { faultOf, isAnybody } from './peopleRules';

const table: FormTable<CompanyPerson> = [
  {
    fields: [
      { kind: 'text', key: 'userName', title: '姓名', maxLength: 10 },
      { kind: 'phone', key: 'userMobile', title: '联系电话' },
      { kind: 'link', key: 'proveType', title: '证件类型', text: () => '身份证' },
      { kind: 'text', key: 'idCardSn', title: '身份证号', maxLength: 18 },
      {
        kind: 'own',
        key: 'idCardImg',
        title: '身份证上传',
        // The field holds one photo, but the block works with lists. The photo is wrapped for
        // display, and the first of the returned list is stored. An empty list stores undefined,
        // which clears the field.
        draw: ({ idCardImg }, change) => (
          <PhotoUploadBlock
            title="身份证上传"
            isRequire={false}
            tipStr="身份证正反面复印件加盖公章"
            imgModelArr={idCardImg ? [idCardImg] : []}
            limitCount={1}
            uploadImgCallBack={([photo]) => change({ idCardImg: photo })}
            isHiddenLine
          />
        ),
      },
    ],
  },
];

/**
 * Stands in for the first person of an empty list and is also handed to `RepeatedForm`.
 */
const blank: CompanyPerson = {
  id: '',
  userName: '',
  userMobile: '',
  idCardSn: '',
  idCardImg: '',
  proveType: 1,
};

/** The second step of a company's form: people to turn to. All of it may stay empty. */
export default function AddCompanyRelevant() {
  const { addCompanyRelevant } = useSlice('company');
  // The blank person is made for display and isn't in the slice until something is changed.
  const people = addCompanyRelevant.length ? addCompanyRelevant : [blank];
  const change = (changed: CompanyPerson[]) => actions.updateCompanyForm({ addCompanyRelevant: changed });

  const goOn = () => {
    // Leaving during an upload could miss its photo, so nothing is checked or saved yet.
    if (awaitsUpload()) return;
    const fault = faultOf(people);
    if (fault) return Toast.show(fault);
    // Entries that `isAnybody` rejects go before the page changes. If none is left, the slice gets
    // an empty list, and coming back shows one blank person again.
    change(people.filter(isAnybody));
    NavigationService.goPage({}, 'AddAccountInfo');
  };

  return (
    <WizardPage {...companyWizard} step={1} onNext={goOn}>
      <RepeatedForm items={people} onChange={change} table={table} blank={blank} word="人员" most={6} />
    </WizardPage>
  );
}
