import { granted } from '@/core/grants';
import type { IfUnchanged } from '@/core/ifUnchanged';
import { NavigationService } from '@/core/NavigationService';
import type { Action } from '@/core/runAction';
import { grantedFlags } from './viewFlags';

interface Command<Result> extends Omit<Action<Result>, 'next'> {
  /** The command is sent from a form. The form closes, so that the back button doesn't lead to it. */
  isForm?: boolean;
}

interface Judgement extends Command<unknown> {
  /** Nobody judges what he hasn't seen. */
  ifUnchanged: IfUnchanged;
}

/** An order is passed, rejected or given up. */
export const orderJudgement = ({ ifUnchanged, request, ...command }: Judgement) =>
  orderCommand({ confirmText: '确认', ...command, request: ifUnchanged(request) });

/** Something done with an order, for `runAction`: the user goes on in the lists. */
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
