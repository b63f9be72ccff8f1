/*
 * Searches, filters, sorts and pages customers for the list and the pool. The caller decides which
 * customers may be seen; the query only narrows them down. Viewings are counted once per request,
 * and the filter, the sorting and the rows all use these counts.
 */
import { countTakeLooks, customerItem } from './customerResponses.ts';
import { paginate } from './endpoint.ts';
import type { Customer } from './records/customers.ts';
import type { Records } from './records.ts';
import { newestFirst } from './time.ts';

export interface CustomerQuery {
  page?: number;
  size?: number;
  keyword?: string | null;
  customerWishes?: number | null;
  /** 6 means more than five. */
  takeLookCount?: number | null;
  /** True: fewest viewings first; false: most first. Null: newest customers first. */
  takeLookOrder?: boolean | null;
}

/**
 * `text` must already be in lower case, as `findByText` makes it.
 */
const matchesText = ({ id, name, phones, profile }: Customer, text: string) =>
  [id, name, profile.remark, ...phones].some((value) => value.toLowerCase().includes(text));

export const findByText = (customers: Customer[], keyword?: string | null) => {
  const text = keyword?.trim().toLowerCase();
  // Without a text, this returns the given array itself and not a copy, so callers must not sort
  // or change the result.
  return text ? customers.filter((customer) => matchesText(customer, text)) : customers;
};

/** A page of the customer list or the customer pool. */
export function customerPage(records: Records, customers: Customer[], query: CustomerQuery) {
  const counts = countTakeLooks(records);
  const countOf = (customer: Customer) => counts.get(customer) ?? 0;
  // A missing field is treated like null, which means no filter or no order.
  const { customerWishes, takeLookCount = null, takeLookOrder = null } = query;
  // `filter` makes a new array, so the sorting below leaves the records in their order. A viewing
  // count of 0 is a real filter, hence the check for null. Counts are capped at 6, so a customer
  // with 8 viewings matches 6.
  const found = findByText(customers, query.keyword).filter(
    (customer) =>
      (!customerWishes || customer.wishes === customerWishes) &&
      (takeLookCount === null || Math.min(countOf(customer), 6) === takeLookCount),
  );
  const direction = takeLookOrder === null ? 0 : takeLookOrder ? 1 : -1;
  // With a direction of 0, the first part is always 0 and the newest customers come first. The
  // same rule decides between equal counts.
  found.sort((a, b) => (countOf(a) - countOf(b)) * direction || newestFirst(a, b));
  const buyers = new Set(
    records.sales
      .filter(({ status }) => status === 'passed')
      .map(({ subscription }) => subscription.takeLook.report.customer),
  );
  return paginate(found, query, (customer) => customerItem(customer, countOf(customer), buyers));
}
