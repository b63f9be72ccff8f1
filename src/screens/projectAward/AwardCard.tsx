/*
 * Maps one application to a progress card: its status becomes the steps of the audit, its fields
 * become labelled rows. The amount is shown without its sign, so -200 and 200 look the same.
 */
import { StatusColumn } from '@/component/forms/StatusSteps';
import { ProgressCard } from '@/component/settlement/ProgressCard';
import type { ProjectAwardApplication } from '@/data/projectAward/types';
import { amountOf } from '@/utils/amounts';
import { yuan } from '@/utils/format';
import { projectAwardStatus } from '@/utils/statusFlow';

interface AwardCardProps {
  award: ProjectAwardApplication;
  /** Whether the application is picked. Undefined hides the tick box. */
  picked?: boolean;
  /**
   * What a press means is up to the caller; the batch list uses it to pick the application.
   */
  onPress: () => void;
}

/** An application for an award, with its audit progress. */
export function AwardCard({ award, picked, onPress }: AwardCardProps) {
  // The steps and the current position come from the same call, so the position fits this list of
  // steps.
  const { flowList, flowIndex } = projectAwardStatus(award.status);
  return (
    <ProgressCard
      title={award.newHouseName}
      picked={picked}
      progress={<StatusColumn steps={flowList} current={flowIndex} />}
      rows={[
        { label: '报备单号', value: award.reportNum },
        { label: '项目奖类型', value: award.projectDes },
        { label: '金额', value: yuan(Math.abs(amountOf(award.lookPrize))) },
        { label: '申请时间', value: award.applyTime },
      ]}
      onPress={onPress}
    />
  );
}
