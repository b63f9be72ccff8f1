import { randomUUID } from 'node:crypto';
import type { Account } from '../accounts.ts';
import type { OrderChain, Subscription } from './orders.ts';

/** What has happened to a home that its buyer gives back. `kept`: the return was refused or called off. */
export interface HomeReturn {
  id: string;
  time: string;
  account: Account | null;
  outcome: 'withdrawing' | 'withdrawn' | 'kept';
}

/** The whole deal shares the fate of its home. What was decided about each of its orders before stays known. */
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
