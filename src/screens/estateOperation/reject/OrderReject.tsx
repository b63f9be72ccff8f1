/*
 * Asks for a reason and sends it as a rejection of one of four kinds of order. A table supplies
 * the request and the texts for each kind, and `orderJudgement` wraps the request in the check for
 * changes. After a success, the form closes and the user returns to the lists.
 */
import type { NoteFormProps } from '@/component/records/NoteForm';
import { RejectReason } from '@/component/records/RejectReason';
import { type IfUnchanged, unconditionally } from '@/core/ifUnchanged';
import { EstateOperationApi } from '@/data/estateOperation/EstateOperationApi';
import type { OrderAuditRequest } from '@/data/estateOperation/types';
import { auditCodes } from '@/utils/orderStatus';
import { THEME_COLOR } from '@/utils/ThemeTokens';
import { orderJudgement } from '../orderCommand';

interface Rejection extends Pick<NoteFormProps<unknown>, 'hardwareBackLeaves'> {
  request: (audit: OrderAuditRequest) => Promise<unknown>;
  loading?: string;
  failure?: string;
}

const rejections: Record<'report' | 'subscribe' | 'takeLook' | 'takeLookAgain', Rejection> = {
  report: {
    request: (audit) => EstateOperationApi.checkReport(audit),
  },
  subscribe: {
    request: (audit) => EstateOperationApi.rejectSubscribe(audit),
  },
  takeLook: {
    request: (audit) => EstateOperationApi.checkTakeLook(audit),
    hardwareBackLeaves: true,
  },
  takeLookAgain: {
    request: (audit) => EstateOperationApi.auditTakeLookAgain(audit),
    loading: '驳回中...',
    failure: '驳回失败',
    hardwareBackLeaves: true,
  },
};

interface OrderRejectProps {
  kind: keyof typeof rejections;
  id: string;
  ifUnchanged?: IfUnchanged;
  /**
   * Owned by the page that opens this one, so the typed reason can outlive the form.
   */
  draft?: { current: string };
}

/** A page for entering why an order is rejected. */
export function OrderReject({ kind, id, ifUnchanged = unconditionally, draft }: OrderRejectProps) {
  // `outcome` keeps just the texts that the kind defines. For a report it is empty; for a revisit
  // it adds `loading` and `failure`.
  const { request, hardwareBackLeaves, ...outcome } = rejections[kind];
  return (
    <RejectReason
      draft={draft}
      maxLength={20}
      countColor={THEME_COLOR}
      alwaysAsks
      hardwareBackLeaves={hardwareBackLeaves}
      submit={(checkRemark) =>
        orderJudgement({
          isForm: true,
          ifUnchanged,
          request: () => request({ id, status: auditCodes.rejected, checkRemark }),
          success: '驳回成功',
          ...outcome,
        })
      }
    />
  );
}
