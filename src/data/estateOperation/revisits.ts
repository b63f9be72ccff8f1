/*
 * Fetches the revisits of one viewing as a single page of at most 999.
 */
import { rowsIfLoaded } from '@/core/lists/pagedList';
import { EstateOperationApi } from './EstateOperationApi';

export const revisitsOf = (takeLookId: string) =>
  EstateOperationApi.getTakeLookAgainList({ page: 1, size: 999, takeLookId }).then(rowsIfLoaded);
