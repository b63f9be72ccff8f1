import type { Account } from './accounts.ts';
import { Refusal } from './endpoint.ts';
import type { Customer } from './records/customers.ts';
import type { Report } from './records/orders.ts';
import type { Store } from './records/stores.ts';
import type { Records } from './records.ts';

/** Agents have their own work, store owners that of their store, the super manager everybody's. */
export const isOwn = (account: Account, { agent, store }: { agent: Account | null; store: Store }) =>
  agent === account || account.role === 'A000' || (account.role === 'A1401' && store.id === account.storeId);

/** Those who audit orders or look after estates and stores see what all agents do. */
const readsAll = ({ grants }: Account) =>
  grants.has('estateAuditBtn') ||
  grants.has('estateOperationReadBtn') ||
  grants.has('innerCanalManagerBtn') ||
  grants.has('dataCenterOuterCanalBtn');

export const listsReport = (account: Account, report: Report) => isOwn(account, report) || readsAll(account);

/** A customer's earlier orders are also there for the agent who has taken the customer over. */
export const readsReport = (account: Account, report: Report) =>
  listsReport(account, report) || isOwn(account, report.customer);

export function findCustomer(
  { records, account }: { records: Records; account: Account },
  id: string,
): Customer {
  const customer = records.customers.find((entry) => entry.id === id);
  if (!customer || !isOwn(account, customer)) throw new Refusal('客源不存在或无权查看');
  return customer;
}

export function storeOf({ records, account }: { records: Records; account: Account }): Store {
  const store = records.stores.find(({ id }) => id === account.storeId);
  if (!store) throw new Refusal('您还没有绑定门店');
  return store;
}
