/*
 * Saves an estate's commission or incentive policy and reads its operation log page by page.
 */
import { post } from '@/core/api';
import type { PageResult } from '@/core/types';

export interface HouseOperationLogEntry {
  id: string;
  createTime?: string;
  userName?: string;
  userRole?: string | null;
  actionLogs?: string[] | null;
}

/** An estate's commission and incentive policies, and its operation log. */
export const HousePolicyApi = {
  // The policy text, its disclaimers and its effective time go out together, so a caller changing
  // one must pass the others as well. The incentive policy has no disclaimers.
  editCommissionPolicy: (params: {
    commissionPolicy: string;
    commissionPolicyDisclaimers: string;
    commissionPolicyEffectiveTime: string;
    newHouseId: string;
  }) =>
    post<unknown>('/house/editCommissionPolicy', params, { changes: 'estates', identifiedBy: 'newHouseId' }),
  editIncentivePolicy: (params: {
    incentivePolicy: string;
    incentivePolicyEffectiveTime: string;
    newHouseId: string;
  }) =>
    post<unknown>('/house/editIncentivePolicy', params, { changes: 'estates', identifiedBy: 'newHouseId' }),
  // The page can be null, and so can an entry's `actionLogs`.
  postHouseOperationLogList: (params: { page: number; size: number; newHouseId: string }) =>
    post<PageResult<HouseOperationLogEntry> | null>('/house/log', params),
};
