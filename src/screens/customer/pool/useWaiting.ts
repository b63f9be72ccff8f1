import { useState } from 'react';
import { useLatestRequest } from '@/core/useLatestRequest';
import { CustomerPoolApi, type PooledPerson } from '@/data/customer/pool/CustomerPoolApi';

/**
 * Returns the customers still without an agent. `check` looks each of them up in the pool, and calls `onGone`
 * if some have got an agent.
 */
export function useWaiting<Customer extends PooledPerson>(
  customers: Customer[],
  onGone?: (gone: Customer[], left: Customer[]) => void,
) {
  const [assigned, setAssigned] = useState<string[]>([]);
  const { ask } = useLatestRequest();
  const waiting = customers.filter(({ id }) => !assigned.includes(id));
  const check = () =>
    ask(
      () => Promise.all(waiting.map(CustomerPoolApi.isPooled)),
      (answers) => {
        const gone = waiting.filter((_, position) => answers?.[position] === false);
        if (!gone.length) return;
        setAssigned([...assigned, ...gone.map(({ id }) => id)]);
        onGone?.(
          gone,
          waiting.filter((customer) => !gone.includes(customer)),
        );
      },
    );
  return { waiting, check };
}
