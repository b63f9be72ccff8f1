import { EstateInformation } from '@/component/estate/EstateInformation';
import { LoadedTab } from '@/component/estate/LoadedTab';
import { useRecord } from '@/core/useRecord';
import { EstateApi } from '@/data/estate/EstateApi';

export function EstateFullInfoTab({ id }: { id: string }) {
  const result = useRecord({ id, request: EstateApi.getEstateDetailFullInfo });
  return <LoadedTab result={result}>{(info) => <EstateInformation info={info} />}</LoadedTab>;
}
