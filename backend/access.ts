import { roleMap } from '../src/utils/authority.ts';
import type { Account } from './accounts.ts';
import { ApiError } from './endpoint.ts';
import { type Customer, isSamePerson } from './records/customers.ts';
import type { Report } from './records/orders.ts';
import type { Store } from './records/stores.ts';
import type { Records } from './records.ts';

const isOwner = ({ role }: Account) => role === roleMap.shopKeeper;

/** Whether the account belongs to the store. Store owners belong to all stores of their company. */
export const worksIn = (account: Account, store: Store) =>
  isOwner(account) ? store.company.owner === account : store.id === account.storeId;

/** The account's stores; for the super manager, all. */
export const storesOf = ({ stores }: Pick<Records, 'stores'>, account: Account) =>
  stores.filter((store) => account.role === roleMap.superManager || worksIn(account, store));

/**
 * Whether the account owns the customer or report. Store owners own everything in their stores, super
 * managers own everything.
 */
export const isOwn = (account: Account, { agent, store }: { agent: Account | null; store: Store }) =>
  account.role === roleMap.superManager ||
  (worksIn(account, store) && (agent === account || isOwner(account)));

/** Who handles the report now. If its agent has left: the customer's new agent or else the store owner. */
export const followerOf = ({ agent, hasAgentLeft, customer, store }: Report) =>
  hasAgentLeft ? (customer.agent ?? store.company.owner) : agent;

export const isOwnReport = (account: Account, report: Report) =>
  isOwn(account, { agent: followerOf(report), store: report.store });

/** Whether the account sees all agents' reports, as auditors, estate operators and channel staff do. */
const readsAll = ({ grants }: Account) =>
  grants.has('estateAuditBtn') ||
  grants.has('estateOperationReadBtn') ||
  grants.has('innerCanalManagerBtn') ||
  grants.has('dataCenterOuterCanalBtn');

export const listsReport = (account: Account, report: Report) =>
  isOwnReport(account, report) || readsAll(account);

/** Whether the account may read the report. Agents also read reports that others made for their customers. */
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

/** Finds the agent's valid customer with `person`'s main number. Skips `other`, the edited customer. */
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
