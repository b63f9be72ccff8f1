import { useRef } from 'react';
import { rowsOf } from '@/core/lists/pagedList';
import { withOutcomeCheck } from '@/core/submissions';
import { CustomerApi } from '@/data/customer/CustomerApi';
import { type NewCustomer, newCustomerRequest } from './NewCustomerFields';

/** Returns the id of the user's customer with this main phone number. */
async function findByPhone(phone: string) {
  const found = await CustomerApi.getAddReportCustomList({
    page: 1,
    size: 20,
    keyword: phone,
    houseIdList: [],
  });
  return rowsOf(found).find(({ tel }) => tel?.split(',')[0] === phone)?.id;
}

/**
 * Returns a function that saves the customer entered in a form, and resolves with the id. Saving the same
 * phone number again adds no second customer.
 */
export function useNewCustomer() {
  /**
   * Customers added here, by phone number. Saving them again updates them. `sent`: the details that the
   * backend has confirmed; undefined while an update is pending, or after it failed.
   */
  const created = useRef(new Map<string, { id: string; sent?: NewCustomer }>());
  /** Ids by phone number, for customers that may have existed before. These customers aren't updated. */
  const found = useRef(new Map<string, string>());

  return async (customer: NewCustomer): Promise<string | undefined> => {
    const { phone } = customer;
    const request = newCustomerRequest(customer);
    const own = created.current.get(phone);
    if (own) {
      const { id, sent } = own;
      if (JSON.stringify(sent) !== JSON.stringify(customer)) {
        created.current.set(phone, { id });
        await CustomerApi.updateCustomerInfo({ ...request.custom, id });
      }
      created.current.set(phone, { id, sent: customer });
      return id;
    }
    if (found.current.has(phone)) return found.current.get(phone);
    const creation = CustomerApi.submitCustomer(request).then((id) => {
      if (id) created.current.set(phone, { id, sent: customer });
      return id;
    });
    return withOutcomeCheck(creation, async () => {
      const id = await findByPhone(phone);
      if (id) found.current.set(phone, id);
      return id;
    });
  };
}
