/*
 * Lists the user's point movements through `HistoryPage`, setting spent points apart from gained
 * ones by sign and colour.
 */
import { PointsActivityApi } from '@/data/pointsActivity/PointsActivityApi';
import { TEXT_COLOR } from '@/utils/ThemeTokens';
import { HistoryPage } from './HistoryPage';
import { Amount, HistoryRow } from './HistoryRow';

const SPENT = 2;

/**
 * With `point` at 5, a `useType` of 2 gives a grey "5", and any other value, even a missing one, a
 * red "+5".
 */
export default function PointsAddHistoryList() {
  return (
    <HistoryPage
      title="积分明细"
      request={PointsActivityApi.pointActivityFlowList}
      skeleton="search"
      emptyText="您还没有获得积分"
      renderRow={({ typeName, operateTime, point, useType }) => (
        <HistoryRow title={typeName} time={operateTime}>
          {useType === SPENT ? (
            <Amount text={String(point ?? 0)} colour={TEXT_COLOR.TEXT_VVIII_COLOR} />
          ) : (
            <Amount text={`+${point ?? 0}`} colour={TEXT_COLOR.TEXT_RED_VI_COLOR} />
          )}
        </HistoryRow>
      )}
    />
  );
}
