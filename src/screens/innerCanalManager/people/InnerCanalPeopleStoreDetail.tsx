/*
 * Passes the route's params unchanged to AgentStatistics, which does the work.
 */
import { useParams } from '@/core/hooks';
import { AgentStatistics } from '../statistics/AgentStatistics';

export default function InnerCanalPeopleStoreDetail() {
  return <AgentStatistics params={useParams('InnerCanalPeopleStoreDetail')} />;
}
