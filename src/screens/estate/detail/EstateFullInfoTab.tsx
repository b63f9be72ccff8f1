/*
 * Loads the full information with a request of its own and passes the loaded record to
 * `EstateInformation`.
 */
import { LoadedTab } from '@/component/records/LoadedTab';
import { useRecord } from '@/core/useRecord';
import { EstateApi } from '@/data/estate/EstateApi';
import { EstateInformation } from './EstateInformation';

export function EstateFullInfoTab({ id }: { id: string }) {
  const result = useRecord({ id, request: EstateApi.getEstateDetailFullInfo });
  return <LoadedTab result={result}>{(info) => <EstateInformation info={info} />}</LoadedTab>;
}
