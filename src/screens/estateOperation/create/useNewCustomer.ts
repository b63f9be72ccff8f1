import { useRef } from 'react';
import { type NewCustomer, newCustomerRequest } from '@/component/customers/NewCustomerFields';
import { isUnsure, orLook } from '@/core/failures';
import { CustomerApi } from '@/state/customerList/CustomerApi';

async function findByPhone(keyword: string) {
  const found = await CustomerApi.getCustomList({ page: 1, size: 1, keyword });
  return found.data[0]?.id;
}

/**
 * Saves the customer whom a page describes, and answers with his id. However often the page sends him, and with
 * whatever corrections, he is there once.
 */
export function useNewCustomer() {
  /** Without an id nobody knows whether he has been saved. */
  const last = useRef<{ phone: string; content: string; id?: string }>(null);
  return async (customer: NewCustomer): Promise<string | undefined> => {
    const { phone } = customer;
    const request = newCustomerRequest(customer);
    const content = JSON.stringify(request);
    const before = last.current;
    const known = before && (before.id ?? (await findByPhone(before.phone)));
    if (known) {
      if (before.content !== content) await CustomerApi.updateCustomerInfo({ ...request.custom, id: known });
      last.current = { phone, content, id: known };
      return known;
    }
    try {
      const id = await orLook(CustomerApi.submitCustomer(request), () => findByPhone(phone));
      last.current = { phone, content, id };
      return id;
    } catch (failure) {
      last.current = isUnsure(failure) ? { phone, content } : null;
      throw failure;
    }
  };
}
