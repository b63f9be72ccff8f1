import type { Account } from '../backend/accounts.ts';
import type { Records } from '../backend/records.ts';

export function first<Entry>([entry]: Entry[]) {
  if (!entry) throw new Error('The backend has no such record');
  return entry;
}

/** The first record that belongs to the account `agent`. */
export const findOwn = <Entry>(entries: Entry[], ownerOf: (entry: Entry) => Account | null | undefined) =>
  first(entries.filter((entry) => ownerOf(entry)?.login === 'agent'));

export const subscriptionParams = ({ id, takeLook }: Records['subscriptions'][number]) => ({
  id,
  takeLookId: takeLook.id,
  reportId: takeLook.report.id,
});
