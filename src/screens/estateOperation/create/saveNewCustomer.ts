import { type NewCustomer, newCustomerRequest } from '@/component/customers/NewCustomerFields';
import { listen } from '@/core/events';
import { NoAnswer } from '@/core/failures';
import { forgetUnanswered, orLook } from '@/core/submissions';
import { CustomerApi } from '@/state/customerList/CustomerApi';

async function findByPhone(keyword: string) {
  const found = await CustomerApi.getCustomList({ page: 1, size: 1, keyword });
  return found.data[0]?.id;
}

/** Who was sent last, until the step for which he was entered is done. Without an id nobody knows whether he was saved. */
let last: { customer: NewCustomer; id?: string; failure?: NoAnswer } | undefined;
listen('sessionEnd', () => {
  last = undefined;
});

/** With a letter or a digit put right, he is still the same. */
const isSame = (one: NewCustomer, other: NewCustomer) => one.phone === other.phone || one.name === other.name;

/** Who was saved is there already, although nobody was told. */
async function findLast(customer: NewCustomer) {
  if (!last || !isSame(last.customer, customer)) return undefined;
  last.id ??= await findByPhone(last.customer.phone);
  if (last.id && last.failure?.submission) forgetUnanswered(last.failure.submission);
  return last.id;
}

/**
 * Saves a customer who is entered on the way to something else, and answers with his id. However often he is sent, and
 * with whatever corrections, he is there once.
 */
export async function saveNewCustomer(customer: NewCustomer): Promise<string | undefined> {
  const request = newCustomerRequest(customer);
  const known = await findLast(customer);
  if (known) {
    if (JSON.stringify(last?.customer) !== JSON.stringify(customer))
      await CustomerApi.updateCustomerInfo({ ...request.custom, id: known });
    last = { customer, id: known };
    return known;
  }
  try {
    const id = await orLook(CustomerApi.submitCustomer(request), () => findByPhone(customer.phone));
    last = { customer, id };
    return id;
  } catch (failure) {
    last = failure instanceof NoAnswer && failure.submission ? { customer, failure } : undefined;
    throw failure;
  }
}

/** What he was entered for is done. */
export const forgetNewCustomer = () => {
  last = undefined;
};
