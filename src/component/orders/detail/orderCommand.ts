import { granted } from '@/core/grants';
import { NavigationService } from '@/core/NavigationService';
import type { Action } from '@/core/runAction';
import { grantedFlags } from './viewFlags';

interface Command<Result> extends Omit<Action<Result>, 'next'> {
  /** A form that has been sent isn't come back to. */
  isForm?: boolean;
}

/** Something done with an order, for `runAction`: the user goes on in the lists. */
export function orderCommand<Result>({ isForm, ...action }: Command<Result>): Action<Result> {
  return {
    ...action,
    next: () => {
      if (isForm) NavigationService.goBack();
      NavigationService.goPage(grantedFlags(granted), 'EstateOperation');
    },
  };
}
