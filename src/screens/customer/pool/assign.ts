import { NavigationService } from '@/core/NavigationService';

/** Lets the user choose an agent for the customers, who must belong to one store. */
export const assign = (customers: { id: string; name?: string | null; storeId?: string }[]) =>
  NavigationService.goPage({ storeId: customers[0]?.storeId, customers }, 'CustomerAgent');
