import { DEFAULT_SORT } from '@/component/statistics/sorts';
import { useParams } from '@/core/hooks';
import { AgentStatistics } from './AgentStatistics';

export default function InnerCanalStoreData() {
  return <AgentStatistics params={useParams('InnerCanalStoreData')} usualSort={DEFAULT_SORT} />;
}
