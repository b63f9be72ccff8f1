/*
 * Lists the user's wins, each with its activity, time and points, by giving `HistoryPage` a
 * request and a row renderer.
 */
import { PointsActivityApi } from '@/data/pointsActivity/PointsActivityApi';
import { TEXT_COLOR } from '@/utils/ThemeTokens';
import { HistoryPage } from './HistoryPage';
import { Amount, HistoryRow } from './HistoryRow';

/**
 * A record without `point` shows "0" rather than "undefined".
 */
export default function LuckWheelHistoryList() {
  return (
    <HistoryPage
      title="中奖记录"
      request={PointsActivityApi.pointActivityTurnPlateList}
      skeleton="search"
      emptyText="您还没有中奖记录"
      renderRow={({ activityName, operateTime, point }) => (
        <HistoryRow title={activityName} time={operateTime}>
          <Amount text={String(point ?? 0)} colour={TEXT_COLOR.TEXT_RED_VI_COLOR} />
        </HistoryRow>
      )}
    />
  );
}
