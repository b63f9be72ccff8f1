import { NavigationService } from '@/core/NavigationService';

/** Lets the user choose the agent who takes the customers over. They belong to one store. */
export const assign = (customers: { id: string; name?: string | null; storeId?: string }[]) =>
  NavigationService.goPage({ storeId: customers[0]?.storeId, customers }, 'CustomerAgent');
