/*
 * Offers the account types from the stored enums and resets the dependent fields when another one
 * is chosen.
 */
import { SelectCell } from '@/component/zvComponent/forms/SelectCell';
import { AppStorage } from '@/core/AppStorage';
import { BANK_ACCOUNT, type CompanyAccount } from '@/data/partner/company/types';

interface AccountTypeCellProps {
  type: CompanyAccount['type'];
  onChange: (changes: Partial<CompanyAccount>) => void;
}

/** The account's type. Changing it clears the account's name and number. */
export function AccountTypeCell({ type, onChange }: AccountTypeCellProps) {
  // Keys become numbers to match `chosen` and `BANK_ACCOUNT`; without stored enums the list is
  // empty.
  const kinds =
    AppStorage.get('enumsJson')?.companyAccountType?.map(({ key, value }) => ({
      value: Number(key),
      text: value,
    })) ?? [];
  const change = (chosen: number | undefined) => {
    // Choosing the current type again must not wipe what was entered.
    if (chosen === Number(type)) return;
    const kind = kinds.find(({ value }) => value === chosen);
    // Other types use their own label as `bank`; a bank account starts blank.
    const bank = kind && chosen !== BANK_ACCOUNT ? kind.text : '';
    onChange({ type: chosen ?? null, bank, accountName: '', account: '', isDefault: 0 });
  };
  return <SelectCell title="类型" isRequired options={kinds} value={Number(type)} onChange={change} />;
}
