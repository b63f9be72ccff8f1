/*
 * Turns the activity's detail into a list of tasks, each with its text, points, icon and button
 * action. The points come from flowVO, and all the buttons lead to the same page with the same
 * parameters.
 */
import type { AppImageKey } from '@/component/zvComponent/images';
import { NavigationService } from '@/core/NavigationService';
import type { PointsActivityDetail } from '@/data/pointsActivity/types';

export interface PointsTask {
  content: string;
  coinNum: number;
  /**
   * A key of AppImages rather than the picture itself.
   */
  btnIcon: AppImageKey;
  btnText: string;
  onPress: () => void;
}

const openOrders = () =>
  NavigationService.goPage({ isCheck: false, hasReportInfo: false, hasCaseInfo: true }, 'EstateOperation');

export function orderTasks({ isAbleWrorkFlow, flowVO }: PointsActivityDetail): PointsTask[] {
  // Without this flag there are no tasks at all. With the flag but no flowVO, the three tasks
  // still appear, each with 0 points.
  if (!isAbleWrorkFlow) return [];
  return [
    {
      content: '有效报备，并且审核通过',
      coinNum: flowVO?.reportPoint ?? 0,
      btnIcon: 'pointActivityReportTaskIcon',
      btnText: '去报备',
      onPress: openOrders,
    },
    {
      content: '有效带看，并且审核通过',
      coinNum: flowVO?.takeLookPoint ?? 0,
      btnIcon: 'pointActivityTakelookTaskIcon',
      btnText: '去带看',
      onPress: openOrders,
    },
    {
      content: '有效认购，并且审核通过',
      coinNum: flowVO?.subscribePoint ?? 0,
      btnIcon: 'pointActivitySubscribeTaskIcon',
      btnText: '去认购',
      onPress: openOrders,
    },
  ];
}
