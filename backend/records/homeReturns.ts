import { randomUUID } from 'node:crypto';
import type { Account } from '../accounts.ts';
import type { OrderChain, Subscription } from './orders.ts';

/** A step in the return of a home. `kept`: the return was rejected or cancelled. */
export interface HomeReturn {
  id: string;
  time: string;
  account: Account | null;
  outcome: 'withdrawing' | 'withdrawn' | 'kept';
}

/** Records a step in a home's return, and updates the status of the home's passed orders. */
export function noteReturn(
  { draftSignings, sales }: Pick<OrderChain, 'draftSignings' | 'sales'>,
  subscription: Subscription,
  { outcome, account, time }: Omit<HomeReturn, 'id'>,
) {
  const signings = [...draftSignings, ...sales].filter((signing) => signing.subscription === subscription);
  for (const order of [subscription, ...signings])
    if (order.status === 'passed' || order.status === 'withdrawing')
      order.status = outcome === 'kept' ? 'passed' : outcome;
  subscription.returns.unshift({ id: randomUUID(), time, account, outcome });
}

export const isReturned = ({ status }: Subscription) => status === 'withdrawn';
