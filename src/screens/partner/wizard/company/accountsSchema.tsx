/*
 * Describes the accounts of a company as one custom field that repeats a smaller form for each
 * account. The account's type decides which rows apply: the bank's address, its name and the
 * default choice are for bank accounts only. The same inner schema draws the rows and, through
 * areAccountsFilled, tells whether they are complete.
 */
import type { FormSchema } from '@/component/forms/fields';
import { RepeatedForm } from '@/component/forms/RepeatedForm';
import { isFilled } from '@/component/forms/validation';
import { trimmed } from '@/data/partner/company/form';
import { BANK_ACCOUNT, type CompanyAccount, type CompanyForm } from '@/data/partner/company/types';
import { schemaOf } from '../schemaOf';
import { AccountTypeCell } from './AccountTypeCell';
import { BankAddressCell } from './BankAddressCell';

/**
 * The type may be a number or a text such as '3', so it is converted before the comparison.
 */
export const isBank = ({ type }: CompanyAccount) => Number(type) === BANK_ACCOUNT;

const accountSchema: FormSchema<CompanyAccount> = [
  {
    fields: [
      {
        kind: 'custom',
        key: 'type',
        title: '类型',
        render: ({ type }, change) => <AccountTypeCell type={type} onChange={change} />,
      },
      {
        kind: 'custom',
        key: 'cityCode',
        title: '银行地址',
        dependsOn: ['provinceCode'],
        isRequired: true,
        isShown: isBank,
        // The row has the key cityCode, but the cell gets the whole account and changes the names
        // and codes of both province and city in one go.
        render: (account, change) => <BankAddressCell value={account} onChange={change} />,
      },
      { kind: 'text', key: 'bank', title: '开户行', maxLength: 32, isRequired: true, isShown: isBank },
      { kind: 'text', key: 'accountName', title: '开户名', maxLength: 32, isRequired: true },
      { kind: 'code', key: 'account', title: '开户账号', maxLength: 32, isRequired: true },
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
 * Type 0 stands for no choice. The type's row isn't marked as required, so areAccountsFilled tests
 * the type itself.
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

export const accountsSchema = schemaOf<CompanyForm, 'accounts'>({
  accounts: {
    kind: 'custom',
    key: 'accounts',
    title: '账户',
    isRequired: true,
    // Empty parts and an isDefault of 0 are filtered out, so an account without a bank gives just
    // "禾邻 6228", with no stray blanks.
    describe: ({ accounts }) => ({
      text: accounts
        .map(({ bank, accountName, account, isDefault }) =>
          [bank, accountName, account, isDefault && '默认账户'].filter(Boolean).join(' '),
        )
        .join('、'),
    }),
    // With no accounts, a blank one is passed for display. The form's own array stays empty until
    // a change is reported.
    render: ({ accounts }, change) => (
      <RepeatedForm
        items={accounts.length ? accounts : [blank]}
        onChange={(changed) => change({ accounts: changed })}
        schema={accountSchema}
        blank={blank}
        word="账户"
        most={6}
        exclusiveDefaults={{ isDefault: 0 }}
      />
    ),
  },
});

/** Whether all accounts are complete. A new account's type is 0, which counts as missing. */
export const areAccountsFilled = (accounts: readonly CompanyAccount[]) =>
  accounts.every((account) => !!Number(account.type) && isFilled(accountSchema, trimmed(account)));
