import type { Account } from './accounts.ts';
import { ApiError } from './endpoint.ts';
import { type Customer, isSamePerson } from './records/customers.ts';
import type { Report } from './records/orders.ts';
import type { Store } from './records/stores.ts';
import type { Records } from './records.ts';

const isOwner = ({ role }: Account) => role === 'A1401';

/** An owner works in all stores of his company, everybody else in one. */
export const worksIn = (account: Account, store: Store) =>
  isOwner(account) ? store.company.owner === account : store.id === account.storeId;

/** The stores whose work somebody may see. */
export const storesOf = ({ stores }: Pick<Records, 'stores'>, account: Account) =>
  stores.filter((store) => account.role === 'A000' || worksIn(account, store));

/** Agents have their own work, store owners that of their stores, the super manager everybody's. */
export const isOwn = (account: Account, { agent, store }: { agent: Account | null; store: Store }) =>
  account.role === 'A000' || (worksIn(account, store) && (agent === account || isOwner(account)));

/** Who follows a report up: its agent, or once he has left whoever has the customer. */
export const followerOf = ({ agent, hasAgentLeft, customer, store }: Report) =>
  hasAgentLeft ? (customer.agent ?? store.company.owner) : agent;

export const isOwnReport = (account: Account, report: Report) =>
  isOwn(account, { agent: followerOf(report), store: report.store });

/** Those who audit orders or look after estates and stores see what all agents do. */
const readsAll = ({ grants }: Account) =>
  grants.has('estateAuditBtn') ||
  grants.has('estateOperationReadBtn') ||
  grants.has('innerCanalManagerBtn') ||
  grants.has('dataCenterOuterCanalBtn');

export const listsReport = (account: Account, report: Report) =>
  isOwnReport(account, report) || readsAll(account);

/** A customer's earlier orders are also there for the agent who has taken the customer over. */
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

/** The customer of an agent who is the same person, whatever he has called him. */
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
