import { useGrants } from '@/core/grants';
import { useRecord } from '@/core/useRecord';
import { getCompanyInfoList } from '@/data/estateOperation/agencies';

/** Loads the agencies to filter by, if the user may see them. After a failure, `load` retries. */
export function useAgencies() {
  const mayFilter = useGrants()('stateMentShowCompanyName');
  const result = useRecord({
    id: mayFilter ? 'agencies' : undefined,
    once: true,
    request: getCompanyInfoList,
  });
  return { agencies: result.record ?? [], load: () => result.hasFailed && result.reload() };
}
