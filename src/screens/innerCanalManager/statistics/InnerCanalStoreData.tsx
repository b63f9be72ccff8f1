/*
 * Hands the screen's parameters to `AgentStatistics`, with the default order as its usual sort.
 */
import { useParams } from '@/core/hooks';
import { AgentStatistics } from './AgentStatistics';
import { DEFAULT_SORT } from './sorts';

export default function InnerCanalStoreData() {
  return <AgentStatistics params={useParams('InnerCanalStoreData')} usualSort={DEFAULT_SORT} />;
}
