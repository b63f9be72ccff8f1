import type { Account } from './accounts.ts';
import { ApiError } from './endpoint.ts';
import { type Customer, isSamePerson } from './records/customers.ts';
import type { Report } from './records/orders.ts';
import type { Store } from './records/stores.ts';
import type { Records } from './records.ts';

const isOwner = ({ role }: Account) => role === 'A1401';

/** An owner works in all stores of their company, everyone else in one. */
export const worksIn = (account: Account, store: Store) =>
  isOwner(account) ? store.company.owner === account : store.id === account.storeId;

/** Stores whose work the account may see. */
export const storesOf = ({ stores }: Pick<Records, 'stores'>, account: Account) =>
  stores.filter((store) => account.role === 'A000' || worksIn(account, store));

/** Agents access their own records, store owners those of their stores, the super manager all. */
export const isOwn = (account: Account, { agent, store }: { agent: Account | null; store: Store }) =>
  account.role === 'A000' || (worksIn(account, store) && (agent === account || isOwner(account)));

/** The report's agent, or once they left, the customer's agent or else the store owner. */
export const followerOf = ({ agent, hasAgentLeft, customer, store }: Report) =>
  hasAgentLeft ? (customer.agent ?? store.company.owner) : agent;

export const isOwnReport = (account: Account, report: Report) =>
  isOwn(account, { agent: followerOf(report), store: report.store });

/** Order auditors and staff who look after estates or stores see all agents' reports. */
const readsAll = ({ grants }: Account) =>
  grants.has('estateAuditBtn') ||
  grants.has('estateOperationReadBtn') ||
  grants.has('innerCanalManagerBtn') ||
  grants.has('dataCenterOuterCanalBtn');

export const listsReport = (account: Account, report: Report) =>
  isOwnReport(account, report) || readsAll(account);

/** An agent who takes over a customer can also read the customer's earlier orders. */
export const readsReport = (account: Account, report: Report) =>
  listsReport(account, report) || isOwn(account, report.customer);

export function findCustomer(
  { records, account }: { records: Records; account: Account },
  id: string,
): Customer {
  const customer = records.customers.find((entry) => entry.id === id);
  if (!customer || !isOwn(account, customer)) throw new ApiError('客源不存在或无权查看');
  return customer;
}

/** Returns the agent's customer who is the same person, even under another name. */
export const customerLike = (
  { customers }: Pick<Records, 'customers'>,
  agent: Account | null,
  person: Pick<Customer, 'phones'>,
  other?: Customer,
) =>
  customers.find(
    (customer) =>
      agent &&
      customer.agent === agent &&
      customer !== other &&
      !customer.invalidation &&
      isSamePerson(customer, person),
  );

export function storeOf({ records, account }: { records: Records; account: Account }): Store {
  const store = records.stores.find(({ id }) => id === account.storeId);
  if (!store) throw new ApiError('您还没有绑定门店');
  return store;
}
