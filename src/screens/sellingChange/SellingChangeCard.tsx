/*
 * Turns one change record into a list card whose layout depends on the tab and the status.
 * Additions and deductions show the differences and a progress column; returns show no amounts and
 * just their current step. A stamp, or the tag of a passed return, replaces the progress, because
 * the outcome is then settled.
 */
import { StyleSheet, View } from 'react-native';
import type { StampWord } from '@/component/records/Stamp';
import { ProgressColumn } from '@/component/settlement/Progress';
import { ProgressCard } from '@/component/settlement/ProgressCard';
import { ADDITION, differenceIn, RETURN } from '@/data/sellingChange/changeRules';
import type { ChangedAmount, SellingChangeRecord } from '@/data/sellingChange/types';
import { yuan } from '@/utils/format';
import { scaleSize } from '@/utils/ScreenUtil';
import { statusColors } from '@/utils/statusColors';
import { sellingChangeCodes, sellingChangeProgress } from '@/utils/statusFlow';

interface SellingChangeCardProps {
  change: SellingChangeRecord;
  tabIndex: number;
  onPress: () => void;
}

/**
 * A status outside this table gives undefined at run time, which the card relies on: having a
 * stamp also mutes the card and hides its progress.
 */
const stamps: Record<number, StampWord> = {
  [sellingChangeCodes.rejected]: '驳回',
  [sellingChangeCodes.invalid]: '无效',
};

/** A list row with the change of a sale (成销变更) and its audit progress. */
export function SellingChangeCard({ change, tabIndex, onPress }: SellingChangeCardProps) {
  // A record without a status counts as 0, so the lookups below get a number.
  const { status = 0 } = change;
  const isReturn = tabIndex === RETURN;
  // Only a passed return gets the tag. A passed addition or deduction keeps its progress column.
  const isReturned = isReturn && status === sellingChangeCodes.passed;
  const stamp = stamps[status];
  // Gives false for a return, so the amount rows drop out of the list. For the other tabs the sign
  // is removed, as the label already says 追加 or 扣减.
  const amountRow = (label: string, amount: ChangedAmount) =>
    !isReturn && {
      label: `${label}(${tabIndex === ADDITION ? '追加' : '扣减'})`,
      value: yuan(Math.abs(differenceIn(change, amount))),
    };
  return (
    <ProgressCard
      title={change.newHouseName}
      tag={isReturned ? { text: '审核通过', color: statusColors.passed.color } : undefined}
      muted={!!stamp}
      stamp={stamp}
      progress={
        !stamp &&
        !isReturned &&
        (isReturn ? (
          <ReturnStep status={status} />
        ) : (
          <ProgressColumn progress={sellingChangeProgress(status)} />
        ))
      }
      rows={[
        { label: '交易编号', value: change.tradingNum },
        { label: '认购编号', value: change.subscribeNum },
        amountRow('供应商打款', 'payment'),
        amountRow('成交佣金', 'commission'),
      ]}
      onPress={onPress}
    />
  );
}

/** The current audit step of a subscription return (认购退单). Later steps are placed lower. */
function ReturnStep({ status }: { status: number }) {
  const progress = sellingChangeProgress(status);
  // The last step with a tag counts as the current one. With index 1 the slice is `(1, 2)` and
  // holds that step alone; if no step has a tag, the index is -1 and `slice(-1, 0)` is empty.
  const current = progress.findLastIndex(({ tag }) => tag);
  return (
    <View style={[styles.step, current === 1 && styles.middle, current === 2 && styles.bottom]}>
      <ProgressColumn progress={progress.slice(current, current + 1)} onlyCurrent />
    </View>
  );
}

/**
 * The fixed height makes the placement visible: a box only as high as its content would leave
 * `justifyContent` no room to move the step.
 */
const styles = StyleSheet.create({
  step: { height: scaleSize(220) },
  middle: { justifyContent: 'center' },
  bottom: { justifyContent: 'flex-end' },
});
