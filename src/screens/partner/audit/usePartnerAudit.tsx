/*
 * Supplies the action bar and the rejection dialog for auditing a company or a store. `audits`
 * holds what differs between the two kinds, and the hook picks one entry by `kind`. Passing and
 * rejecting both build their request with `review`, so both go through `ifUnchanged` and return to
 * the previous page. Rejecting first opens `dialog` through a ref, which is why the dialog must be
 * on the page.
 */
import { useRef } from 'react';
import { AskText } from '@/component/AskText';
import type { BarAction } from '@/component/records/ActionBar';
import type { DialogHandle } from '@/component/zvComponent/overlays/Dialog';
import { useGrants } from '@/core/grants';
import type { IfUnchanged } from '@/core/ifUnchanged';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { CompanyApi } from '@/data/partner/company/CompanyApi';
import { auditStatus, type CompanyAuditStatus, type PartnerSpecialist } from '@/data/partner/company/types';
import type { AuthorityKey } from '@/utils/authority';
import { specialistOf } from '../people/specialistOf';

interface Review {
  reason: string;
  status: number;
}

interface Audit {
  /** Auditing requires all of these grants. */
  grants: AuthorityKey[];
  /**
   * Needed for changing the specialist, not for auditing.
   */
  changeGrant: AuthorityKey;
  passText: string;
  /** The success messages. A company's audit has none. */
  passed?: string;
  rejected?: string;
  /** Returns the rejection reason to send, from the text that the auditor has typed. */
  reasonOf: (text: string) => string;
  request: (id: string, review: Review) => Promise<unknown>;
}

/**
 * The order within `grants` matters: the hook returns the third one as `contactGrant`.
 */
const audits: Record<'company' | 'store', Audit> = {
  company: {
    grants: ['companyDetailRejectedBtn', 'companyDetailPassBtn', 'companyDetailContactCommissionerBtn'],
    changeGrant: 'companyChangeOutCanal',
    passText: '通过',
    // Sends the text as typed, so ' a ' keeps its spaces. For a store, the same text is sent as
    // 'a'.
    reasonOf: (text) => text,
    request: (companyId, review) => CompanyApi.getReviewCompany({ companyId, ...review }),
  },
  store: {
    grants: ['storeDetailRejectedBtn', 'storeDetailPassBtn', 'storeDetailContactCommissionerBtn'],
    changeGrant: 'storeChangeChannelSpecialistBtn',
    passText: '审核通过',
    passed: '审核通过',
    rejected: '驳回成功',
    reasonOf: (text) => text.trim(),
    request: (storeId, review) => CompanyApi.reviewStoreInfo({ storeId, ...review }),
  },
};

interface Partner {
  specialist: PartnerSpecialist | undefined;
  cityCode: string | undefined;
  /** Opens the form for resubmitting a rejected company or store. */
  resubmit: () => void;
}

/**
 * Returns the actions for a company or a store. An audit is refused if the record has changed meanwhile. The
 * page must render `dialog`, which asks for the rejection reason.
 */
export function usePartnerAudit(
  kind: keyof typeof audits,
  id: string,
  { status, ifUnchanged }: { status: CompanyAuditStatus | undefined; ifUnchanged: IfUnchanged },
) {
  const { grants, changeGrant, passText, passed, rejected, reasonOf, request } = audits[kind];
  const granted = useGrants();
  const reason = useRef<DialogHandle>(null);
  // The part that passing and rejecting share. `ifUnchanged` wraps the call instead of running it
  // here, so nothing is sent until the action runs.
  const review = (result: Review, success?: string) => ({
    request: ifUnchanged(() => request(id, result)),
    success,
    next: NavigationService.goBack,
  });

  // An undefined status is not pending, so no audit is offered before the status is known.
  const isPending = status?.statusId === auditStatus.pending;
  const actionsOf = ({ specialist, cityCode, resubmit }: Partner): (BarAction | false)[] => {
    // An auditor who lacks one of the three grants gets the actions below instead, even while the
    // audit is pending.
    if (isPending && grants.every(granted))
      return [
        { text: '驳回', type: 'danger', onPress: () => reason.current?.open() },
        {
          text: passText,
          type: 'success',
          // Passing needs no reason, so it sends an empty one and skips the dialog.
          onPress: () => runAction(review({ reason: '', status: auditStatus.passed }, passed)),
        },
      ];
    return [
      {
        text: '更换外渠',
        plain: true,
        grant: changeGrant,
        // `storeId` carries the company's id when `kind` is 'company', and `enterFromCompany`
        // tells the page which of the two it has.
        onPress: () =>
          NavigationService.goPage(
            {
              selectedData: specialistOf(specialist),
              storeId: id,
              cityCode,
              isShowLog: true,
              enterFromCompany: kind === 'company',
            },
            'ChannelSpecialist',
          ),
      },
      status?.statusId === auditStatus.rejected && {
        text: '重新提交',
        grant: 'companyAgainCommitBtn',
        onPress: resubmit,
      },
    ];
  };

  // The check trims the text for both kinds, so '   ' is refused for a company too, although its
  // reason is sent untrimmed. The spread adds the request, the message and the step back from
  // `review`.
  const dialog = (
    <AskText
      ref={reason}
      title="提交驳回"
      isWanted={isPending}
      placeholder="请输入驳回原因"
      submit={(text) => ({
        checks: [[!text.trim(), '驳回原因不能是空格']],
        ...review({ reason: reasonOf(text), status: auditStatus.rejected }, rejected),
      })}
    />
  );
  return { actionsOf, dialog, contactGrant: grants[2] as AuthorityKey };
}
