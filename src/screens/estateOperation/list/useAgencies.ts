import { useGrants } from '@/core/grants';
import { useRecord } from '@/core/useRecord';
import { getCompanyInfoList } from '@/state/estateOperation/agencies';

/** The agencies to filter by, for users who may see them. `load` asks again if they haven't come. */
export function useAgencies() {
  const mayFilter = useGrants()('stateMentShowCompanyName');
  const { record: agencies, reload } = useRecord({
    id: mayFilter ? 'agencies' : undefined,
    once: true,
    request: getCompanyInfoList,
  });
  return { agencies: agencies ?? [], load: () => !agencies && reload() };
}
