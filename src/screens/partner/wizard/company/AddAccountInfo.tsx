/*
 * Reads the accounts from the shared company form and lets the user go on once there is at least
 * one and all are filled.
 */
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { NavigationService } from '@/core/NavigationService';
import { useSlice } from '@/store/appStore';
import { accountsSchema, areAccountsFilled, isBank } from './accountsSchema';
import { CompanyStep } from './CompanyStep';

/** The third step of a company's form: its accounts. */
export default function AddAccountInfo() {
  const { accounts } = useSlice('company').form;
  const isReady = accounts.length > 0 && areAccountsFilled(accounts);
  const goOn = () => {
    const banks = accounts.filter(isBank);
    // The default is required only among bank accounts: with none of them, `banks` is empty and
    // the check is skipped.
    if (banks.length && !banks.some(({ isDefault }) => isDefault)) return Toast.show('至少选中一个默认账户');
    NavigationService.goPage({}, 'AddCompanyCertificates');
  };
  return <CompanyStep step={2} schema={accountsSchema} isReady={isReady} onNext={goOn} />;
}
