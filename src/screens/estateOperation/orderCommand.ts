import { grantedFlags } from '@/component/orders/detail/viewFlags';
import { granted } from '@/core/grants';
import type { IfUnchanged } from '@/core/ifUnchanged';
import { NavigationService } from '@/core/NavigationService';
import type { Action } from '@/core/runAction';

interface Command<Result> extends Omit<Action<Result>, 'next'> {
  /** Whether the action has its own page with a form. This page closes after a success. */
  isForm?: boolean;
}

interface Judgement extends Command<unknown> {
  /** Stops the request if the order has changed since it was shown. */
  ifUnchanged: IfUnchanged;
}

/** An action, for `runAction`, that passes, rejects or invalidates an order. */
export const orderJudgement = ({ ifUnchanged, request, ...command }: Judgement) =>
  orderCommand({ confirmText: '确认', ...command, request: ifUnchanged(request) });

/** An action on an order, for `runAction`. A success returns the user to the lists of orders. */
export function orderCommand<Result>({ isForm, ...action }: Command<Result>): Action<Result> {
  return {
    delay: 1000,
    returnsTo: 'EstateOperation',
    ...action,
    next: () => {
      if (isForm) NavigationService.goBack();
      NavigationService.returnTo(grantedFlags(granted), 'EstateOperation');
    },
  };
}
