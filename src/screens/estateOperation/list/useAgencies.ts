import { useGrants } from '@/core/grants';
import { useRecord } from '@/core/useRecord';
import { getCompanyInfoList } from '@/data/estateOperation/agencies';

/** The agencies to filter by, for users who may see them. `load` only repeats a failed request. */
export function useAgencies() {
  const mayFilter = useGrants()('stateMentShowCompanyName');
  const result = useRecord({
    id: mayFilter ? 'agencies' : undefined,
    once: true,
    request: getCompanyInfoList,
  });
  return { agencies: result.record ?? [], load: () => result.hasFailed && result.reload() };
}
