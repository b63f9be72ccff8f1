import type { Account } from '../accounts.ts';
import { type Agency, createAgencies, createFurtherAgencies } from './agencies.ts';
import { type Company, createApplicants, createCompanies } from './companies.ts';
import { type Customer, createCustomers } from './customers.ts';
import {
  createEstates,
  createLevels,
  createTags,
  type Estate,
  type EstateLevel,
  type EstateTag,
} from './estates.ts';
import { createOrders, type OrderChain } from './orders.ts';
import { createPromotions, type Promotions } from './promotions.ts';
import { createSchools, type School } from './schools.ts';
import { createSettlements, type Settlements } from './settlements.ts';
import { createStoreCare, type StoreCare } from './storeCare.ts';
import { createStores, type Store } from './stores.ts';
import { createVisitors, type Visitor } from './visitors.ts';

/**
 * Estates, partners, customers and orders. Figures are computed from these records, so that all screens
 * agree.
 */
export interface Market extends OrderChain, Promotions, Settlements {
  companies: Company[];
  stores: Store[];
  /** How the inner channel looks after each store, by store id. */
  storeCare: Map<string, StoreCare>;
  agencies: Agency[];
  estateLevels: EstateLevel[];
  estateTags: EstateTag[];
  estates: Estate[];
  schools: School[];
  customers: Customer[];
  visitors: Visitor[];
  /** Accesses to customers' phone numbers, newest last. */
  phoneAccesses: { account: Account; time: string; query: Record<string, unknown> }[];
  /** An entry for each time that a user starts to share an estate. */
  shareAccesses: { id: string; userId: string; estateId: string; type: number }[];
  /** An entry for each time that a user shares an estate, added before the chat app opens; newest last. */
  shares: { userId: string; time: string }[];
}

export function createMarket(accounts: Account[], now: number): Market {
  const companies = createCompanies({ accounts, now });
  const applicants = createApplicants({ accounts, now });
  const stores = createStores(companies);
  const agencies = createAgencies();
  const levels = createLevels();
  const tags = createTags();
  const estates = createEstates({ now, levels, tags, agencies, accounts });
  const storeCare = createStoreCare([...stores, ...applicants.stores], accounts, now);
  const people = { now, estates, stores, accounts };
  const customers = createCustomers(people);
  const visitors = createVisitors({ ...people, customers });
  const orders = createOrders({ ...people, customers, storeCare });
  const settlements = createSettlements({ now, accounts, stores, companies, orders });
  return {
    companies: [...companies, ...applicants.companies],
    stores: [...stores, ...applicants.stores],
    agencies: [...agencies, ...createFurtherAgencies()],
    estateLevels: levels,
    estateTags: tags,
    estates,
    schools: createSchools(),
    storeCare,
    customers,
    visitors,
    phoneAccesses: [],
    ...orders,
    ...settlements,
    invoiceCompanies: [...settlements.invoiceCompanies, ...applicants.invoiceCompanies],
    ...createPromotions(estates),
    shareAccesses: [],
    shares: [],
  };
}
