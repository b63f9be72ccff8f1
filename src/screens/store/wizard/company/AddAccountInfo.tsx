/*
 * Collects the accounts to which a company is paid, as a repeated form inside the company wizard.
 * The accounts live in the company slice: each change is written back through `updateCompanyForm`,
 * and the new state draws the form again. Whether the step is ready is judged from the same list
 * that the form shows, and a default bank account is checked only when the user goes on.
 */
import type { FormTable } from '@/component/forms/fields';
import { RepeatedForm } from '@/component/forms/RepeatedForm';
import { WizardPage } from '@/component/wizard/WizardPage';
import { Toast } from '@/component/zvComponent/layers/Toast';
import { NavigationService } from '@/core/NavigationService';
import { areAccountsComplete, BANK_ACCOUNT } from '@/state/company/formRules';
import type { CompanyAccount } from '@/state/company/types';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { AccountTypeCell } from './AccountTypeCell';
import { BankAddressCell } from './BankAddressCell';
import { companyWizard } from './companySteps';

/**
 * `Number` lets a type that arrives as a string, such as "1", compare like the number 1. The
 * address, bank and default fields are shown only where this is true.
 */
const isBank = ({ type }: CompanyAccount) => Number(type) === BANK_ACCOUNT;

const table: FormTable<CompanyAccount> = [
  {
    fields: [
      {
        kind: 'own',
        key: 'type',
        title: '类型',
        draw: ({ type }, change) => <AccountTypeCell type={type} onChange={change} />,
      },
      {
        kind: 'own',
        key: 'cityCode',
        title: '银行地址',
        reads: ['provinceCode'],
        isShown: isBank,
        // Gets the whole account, not just `cityCode`, because the address also depends on the
        // province that `reads` names.
        draw: (account, change) => <BankAddressCell value={account} onChange={change} />,
      },
      { kind: 'text', key: 'bank', title: '开户行', maxLength: 32, isRequired: true, isShown: isBank },
      { kind: 'text', key: 'accountName', title: '开户名', maxLength: 32, isRequired: true },
      { kind: 'text', key: 'account', title: '开户账号', maxLength: 32, isRequired: true },
      {
        kind: 'radio',
        key: 'isDefault',
        title: '默认账户',
        isRequired: true,
        isShown: isBank,
        options: [
          { value: 1, text: '是' },
          { value: 0, text: '否' },
        ],
      },
    ],
  },
];

/**
 * Stands in for the first account while none is stored, and is also the form's `blank` entry.
 */
const blank: CompanyAccount = {
  id: '',
  bank: '',
  accountName: '',
  account: '',
  type: 0,
  isDefault: 0,
  isValid: 1,
};

/** The third step of a company's form: where the company is paid. */
export default function AddAccountInfo() {
  const { addAccountArr } = useSlice('company');
  // With an empty list, one blank account is shown but not yet stored. It reaches the state only
  // with the first change.
  const accounts = addAccountArr.length ? addAccountArr : [blank];

  const goOn = () => {
    const banks = accounts.filter(isBank);
    // Accounts that aren't bank accounts don't count here: with none but those, the step goes on
    // without a default. Two bank accounts with `isDefault` 0 and 0 are stopped by the toast, 0
    // and 1 pass.
    if (banks.length && !banks.some(({ isDefault }) => isDefault)) return Toast.show('至少选中一个默认账户');
    NavigationService.goPage({}, 'AddCompanyCertificates');
  };

  // `step` counts from 0, so 2 is the third step.
  return (
    <WizardPage {...companyWizard} step={2} isReady={areAccountsComplete(accounts)} onNext={goOn}>
      <RepeatedForm
        items={accounts}
        onChange={(changed) => actions.updateCompanyForm({ addAccountArr: changed })}
        table={table}
        blank={blank}
        word="账户"
        most={6}
        unlessChosen={{ isDefault: 0 }}
      />
    </WizardPage>
  );
}
