import { useRef } from 'react';
import { type NewCustomer, newCustomerRequest } from '@/component/customers/NewCustomerFields';
import { orLook } from '@/core/submissions';
import { CustomerApi } from '@/state/customerList/CustomerApi';

/** The user's customer whose main number that is. */
async function findByPhone(phone: string) {
  const { data } = await CustomerApi.getAddReportCustomList({
    page: 1,
    size: 20,
    keyword: phone,
    houseIdList: [],
  });
  return data.find(({ tel }) => tel?.split(',')[0] === phone)?.id;
}

/**
 * Saves the customer whom a form enters on the way to something else, and answers with his id. Sent again with
 * corrections, he is there once: the form corrects the customer that it has created itself, and no other.
 */
export function useNewCustomer() {
  const created = useRef<{ id: string; sent?: NewCustomer }>(undefined);
  /** Who had the number after a lost answer. He may have been there before. */
  const found = useRef<{ id: string; phone: string }>(undefined);

  return async (customer: NewCustomer): Promise<string | undefined> => {
    const request = newCustomerRequest(customer);
    if (created.current) {
      const { id, sent } = created.current;
      if (JSON.stringify(sent) !== JSON.stringify(customer)) {
        // Until the answer comes, nobody knows which of the two he is.
        created.current = { id };
        await CustomerApi.updateCustomerInfo({ ...request.custom, id });
      }
      created.current = { id, sent: customer };
      return id;
    }
    const { phone } = customer;
    if (found.current?.phone === phone) return found.current.id;
    const creation = CustomerApi.submitCustomer(request).then((id) => {
      if (id) created.current = { id, sent: customer };
      return id;
    });
    return orLook(creation, async () => {
      const id = await findByPhone(phone);
      found.current = id ? { id, phone } : undefined;
      return id;
    });
  };
}
