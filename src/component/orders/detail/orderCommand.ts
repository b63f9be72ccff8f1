import { NavigationService } from '@/core/NavigationService';
import type { Action } from '@/core/runAction';
import { actions } from '@/store/Actions';

interface Command<Result> extends Omit<Action<Result>, 'next' | 'refresh'> {
  /** The order that is recorded, audited or withdrawn. */
  kind: Parameters<typeof actions.refreshListsWith>[0];
  /** A form that has been sent isn't come back to. */
  isForm?: boolean;
}

/** Something done with an order, for `runAction`: the lists show it, and the user goes on there. */
export function orderCommand<Result>({ kind, isForm, ...action }: Command<Result>): Action<Result> {
  return {
    ...action,
    refresh: () => actions.refreshListsWith(kind),
    next: () => {
      if (isForm) NavigationService.goBack();
      NavigationService.goPage({}, 'EstateOperation');
    },
  };
}
