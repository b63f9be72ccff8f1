/*
 * Turns customer records into the rows of the customer lists and the data of a customer's page.
 * Rows get their viewing count and the set of buyers from the caller, so that these are worked out
 * once per list and not once per row. The detail page counts for itself. Both hide phone numbers
 * unless the customer has open phones, and both describe the last follow-up through
 * `maintenanceOf`.
 */
import type { PoolCustomer, PoolCustomerDetail } from '../src/data/customer/pool/types.ts';
import type { CustomRecord } from '../src/data/customer/types.ts';
import { roleMap } from '../src/utils/authority.ts';
import { maskPhones } from '../src/utils/RegularUtil.ts';
import { isOwn } from './access.ts';
import type { Account } from './accounts.ts';
import type { Customer, FollowNote } from './records/customers.ts';
import type { Records } from './records.ts';
import { roleName } from './roles.ts';
import { DAY, startOfDay, timeOf } from './time.ts';

/** Counts each customer's passed viewings. */
export function countTakeLooks({ takeLooks }: Records) {
  // Customers without a passed viewing aren't in the map, so callers must read a missing entry as
  // 0. The keys are the customer objects themselves.
  const counts = new Map<Customer, number>();
  for (const { status, report } of takeLooks)
    if (status === 'passed') counts.set(report.customer, (counts.get(report.customer) ?? 0) + 1);
  return counts;
}

/**
 * Looks only at the first note, so the notes must be sorted newest first.
 */
function maintenanceOf([newest]: FollowNote[]) {
  if (!newest) return '待跟进';
  // Counts calendar days, not spans of 24 hours: a note from 23:00 yesterday is one day old at
  // 01:00 today. Rounding evens out days that are an hour shorter or longer when clocks change.
  const days = Math.round((startOfDay(Date.now()) - startOfDay(timeOf(newest.time))) / DAY);
  return days > 0 ? `${days}天未跟进` : '今日已跟进';
}

/** A customer as a list row. `buyers`: customers who have bought a new home. */
export const customerItem = (
  customer: Customer,
  takeLookCount: number,
  buyers: Set<Customer>,
): PoolCustomer => ({
  id: customer.id,
  name: customer.name,
  customerWishes: customer.wishes,
  maintenance: maintenanceOf(customer.notes),
  dealTrade: customer.otherDeals.includes('trade'),
  dealRent: customer.otherDeals.includes('rent'),
  dealNew: buyers.has(customer),
  required:
    customer.demand.firstPayBudgetTo === ''
      ? []
      : [
          {
            firstPayBudgetFrom: customer.demand.firstPayBudgetFrom,
            firstPayBudgetTo: customer.demand.firstPayBudgetTo,
          },
        ],
  followUpData: customer.notes[0]?.memo ?? '',
  createTime: customer.createdAt,
  takeLookCount,
  noShow: customer.hasOpenPhones,
  tel: customer.hasOpenPhones ? (customer.phones[0] ?? '') : '',
  storeId: customer.store.id,
  storeName: customer.store.name,
});

/** The data of a customer's page, without notes and orders. */
export function customerDetail(records: Records, account: Account, customer: Customer): PoolCustomerDetail {
  const { agent, store, hasOpenPhones, profile, demand } = customer;
  // Masks the number unless the customer has open phones. It must be used for both `customerTel`
  // and `customerTels`, or one would reveal what the other hides.
  const shown = (phone: string) => (hasOpenPhones ? phone : maskPhones(phone));
  // The menu flags are 1 or 0 and tell the page what to offer. Once a customer is invalid, neither
  // the basic data nor the requirements can be edited. The list of people leaves out a missing
  // agent or owner, and the set keeps an owner who is also the agent from appearing twice.
  return {
    custom: {
      ...profile,
      customerTel: shown(profile.customerTel),
      id: customer.id,
      name: customer.name,
      sex: customer.sex,
      customerWishes: customer.wishes,
      customerTels: customer.phones.map((phone) => ({ tel: shown(phone), telType: '大陆' })),
      required: '新房',
      maintenance: maintenanceOf(customer.notes),
      createTime: customer.createdAt,
      takeLookCount: countTakeLooks(records).get(customer) ?? 0,
    } satisfies Required<CustomRecord>,
    customNewHouseDetail: { ...demand, id: customer.demandId, customerId: customer.id },
    menu: {
      baseInfoMenu: Number(isOwn(account, customer) && !customer.invalidation),
      // The agent's store owner can't edit the requirements: only the agent discusses them with the customer.
      requiredMenu: Number(
        (agent === account || account.role === roleMap.superManager) && !customer.invalidation,
      ),
      privatePhoneMenu: Number(hasOpenPhones),
    },
    customerRoleList: [...new Set([agent, store.company.owner])]
      .filter((person) => person !== null)
      .map((person) => ({
        photo: person.personal.onePhotoUrl,
        name: person.name,
        roleName: roleName(person.role),
        storeName: store.name,
        tel: person.phone,
      })),
    storeId: store.id,
  };
}
