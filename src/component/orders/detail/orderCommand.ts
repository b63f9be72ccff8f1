import { NavigationService } from '@/core/NavigationService';
import type { Action } from '@/core/runAction';
import { actions } from '@/store/Actions';

interface Command<Result> extends Omit<Action<Result>, 'next'> {
  /** The order that is recorded, audited or withdrawn. */
  kind: Parameters<typeof actions.refreshListsWith>[0];
  /** A form that has been sent isn't come back to. */
  isForm?: boolean;
}

/** Something done with an order, for `runAction`: the lists show it, and the user goes on there. */
export const orderCommand = <Result>({ kind, isForm, ...action }: Command<Result>): Action<Result> => ({
  ...action,
  refresh: (result) => {
    actions.refreshListsWith(kind);
    action.refresh?.(result);
  },
  next: () => {
    if (isForm) NavigationService.goBack();
    NavigationService.goPage({}, 'EstateOperation');
  },
});
