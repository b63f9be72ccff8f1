import { AppStorage } from '@/core/AppStorage';
import { useLoadById } from '@/core/useRecord';
import { useReloadOnChange } from '@/core/visibility';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { useUpdateOnOpen } from '../useUpdateOnOpen';

/** The account to which the user's cash is paid: null when none is bound, undefined while unknown. */
export function usePayAccount() {
  const { accountInfo } = useSlice('pointsActivity');
  const isKnown = accountInfo !== undefined;
  const { isAnswered, hasFailed, reload } = useLoadById(
    AppStorage.get('userId') ?? undefined,
    isKnown,
    actions.getPayAccountInfo,
  );
  useReloadOnChange(['points'], reload);
  useUpdateOnOpen(isKnown, reload);
  // Without the login right, the request succeeds, but the account stays unknown.
  return { account: accountInfo, hasFailed: !isKnown && (isAnswered || hasFailed), reload };
}
