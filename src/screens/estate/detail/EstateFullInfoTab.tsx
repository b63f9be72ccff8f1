import { EstateInformation } from '@/component/estate/EstateInformation';
import { LoadedTab } from '@/component/estate/LoadedTab';
import { useRecord } from '@/core/useRecord';
import { EstateApi } from '@/data/estate/EstateApi';

export function EstateFullInfoTab({ id }: { id: string }) {
  const view = useRecord({ id, request: EstateApi.getEstateDetailFullInfo });
  return <LoadedTab view={view}>{(info) => <EstateInformation info={info} />}</LoadedTab>;
}
