import { auditStates } from '@/utils/orderStatus';
import { TEXT_COLOR, THEME_COLOR } from '@/utils/ThemeTokens';

/** Audit codes of an estate and its contract. `toMaintain` is only for the estate. */
export const estateAudit = { pending: 1, passed: 2, rejected: 3, toMaintain: 4 } as const;

interface EstateStatus {
  /** Shown on list cards. */
  text: string;
  /** Shown in page headers. */
  shortText: string;
  color: string;
}

/** An estate's audit statuses, by code. */
export const estateStatuses: Record<number | string, EstateStatus | undefined> = {
  [estateAudit.pending]: { text: '待审核', shortText: '待审核', color: THEME_COLOR },
  [estateAudit.passed]: { text: '审核通过', shortText: '审核通过', color: TEXT_COLOR.TEXT_VVII_COLOR },
  [estateAudit.rejected]: { text: '驳回', shortText: '驳回', color: TEXT_COLOR.TEXT_RED_VIII_COLOR },
  [estateAudit.toMaintain]: { text: '待维护详细信息', shortText: '待维护', color: '#F5A623' },
};

/** How a contract's audit status is shown. Its codes are one higher than those of `auditStates`. */
export const contractState = (status = 0) => auditStates[status - 1];
