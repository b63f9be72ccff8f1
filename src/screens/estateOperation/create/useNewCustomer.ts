import { useRef } from 'react';
import { type NewCustomer, newCustomerRequest } from '@/component/customers/NewCustomerFields';
import { rowsOf } from '@/core/lists/pagedList';
import { withOutcomeCheck } from '@/core/submissions';
import { CustomerApi } from '@/data/customerList/CustomerApi';

/** The user's customer whose main number that is. */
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
 * Saves the customer whom a form enters on the way to something else, and answers with his id. His main number says who
 * he is: sent again with other facts he is corrected, with another number somebody else is saved beside him.
 */
export function useNewCustomer() {
  /** By their main numbers, each as he was sent last: nothing until the answer comes. */
  const created = useRef(new Map<string, { id: string; sent?: NewCustomer }>());
  /** Who had a number after a lost answer. He may have been there before, and stays as he is. */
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
