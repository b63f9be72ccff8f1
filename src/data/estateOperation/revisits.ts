import { rowsOf } from '@/core/lists/pagedList';
import { EstateOperationApi } from './EstateOperationApi';

export async function revisitsOf(takeLookId: string) {
  const reply = await EstateOperationApi.getTakeLookAgainList({ page: 1, size: 999, takeLookId });
  return reply === undefined ? undefined : rowsOf(reply);
}
