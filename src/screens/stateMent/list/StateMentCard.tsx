/*
 * Shows one developer statement as a card in a list and opens its detail page on a tap. The status
 * drives the look: invalid and rejected records are muted and stamped, and an invalid one loses
 * its progress column. Of the progress steps, the first two stay in any case and later ones only
 * if they have a tag.
 */
import { ProgressColumn } from '@/component/settlement/Progress';
import { ProgressCard } from '@/component/settlement/ProgressCard';
import { Total } from '@/component/settlement/Total';
import { NavigationService } from '@/core/NavigationService';
import type { StateMentRecord } from '@/data/stateMent/types';
import { yuan } from '@/utils/format';
import { developersSettleTypeDesc } from '@/utils/orderStatus';
import { houseStateMentProgress, stateMentCodes } from '@/utils/statusFlow';
import { TEXT_COLOR } from '@/utils/ThemeTokens';

/** A developer's statement, in a list. */
export function StateMentCard({ record }: { record: StateMentRecord }) {
  // `status` is passed along on a tap, so the detail page can compare the row with what it loads.
  const { status, settlementId = '', reportNo = '' } = record;
  const isInvalid = status === stateMentCodes.invalid;
  // A rejected record without a reason passes an empty string, whereas other statuses pass
  // undefined, so the two cases stay distinguishable.
  const isRejected = status === stateMentCodes.rejected;
  // Also takes the highlight away from the agency and the total.
  const isOver = isInvalid || isRejected;
  // The booking has no circle of its own, so it is hidden until it is reached.
  const progress = houseStateMentProgress(status, record.settlementAuditFlow).filter(
    ({ tag }, index) => tag || index < 2,
  );
  return (
    <ProgressCard
      title={record.houseName}
      muted={isOver}
      stamp={isInvalid ? '无效' : isRejected ? '驳回' : undefined}
      rejectReason={isRejected ? (record.rejectReason ?? '') : undefined}
      progress={!isInvalid && <ProgressColumn progress={progress} />}
      rows={[
        { label: '结佣单号', value: record.settlementNo },
        { label: '楼盘地址', value: record.address },
        {
          label: '代理商渠道',
          value: record.cooperativeCompanyName,
          lines: 3,
          color: isOver ? undefined : TEXT_COLOR.TEXT_BLUE_VIII_COLOR,
          grant: 'stateMentShowCompanyName',
        },
        { label: '开发商结算方式', value: developersSettleTypeDesc(record.developersSettleType) },
        {
          label: '本次总计可结',
          value: isOver ? yuan(record.settlementCommission) : <Total amount={record.settlementCommission} />,
        },
      ]}
      onPress={() =>
        NavigationService.goPage({ settlementId, status, reportNo, isShop: false }, 'StateMentDetail')
      }
    />
  );
}
