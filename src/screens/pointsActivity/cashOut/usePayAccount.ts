import { AppStorage } from '@/core/AppStorage';
import { useLoading } from '@/core/useRecord';
import { useFollowing } from '@/core/visibility';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { useUpdateOnOpen } from '../useUpdateOnOpen';

/** The account to which the user's cash goes: null when none is bound, undefined as long as nobody knows. */
export function usePayAccount() {
  const { accountInfo } = useSlice('pointsActivity');
  const isKnown = accountInfo !== undefined;
  const { hasFailed, reload } = useLoading(
    AppStorage.get('userId') ?? undefined,
    isKnown,
    actions.getPayAccountInfo,
  );
  useFollowing(['points'], reload);
  useUpdateOnOpen(isKnown, reload);
  return { account: accountInfo, hasFailed: hasFailed && !isKnown, reload };
}
