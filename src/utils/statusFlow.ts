import { type AuthorityKey, authorityBtnRes } from '@/utils/authority';
import { statusColors } from './statusColors';

/** A step in the audit of a statement or an award. Without an `operateType`, it has no button. */
export interface StatusFlowStep {
  roleText: string;
  statusText: string;
  statusStyle: { backgroundColor: string; color: string };
  /** The statement's status in lists. It says who acts next, such as "待店东确认". */
  listStatusText?: string;
  btnText?: string;
  operateType?: number;
  /** The status that the statement gets when the step's button is pressed. */
  settlementStatus?: number;
  authorityBtn?: AuthorityKey;
}

export interface StatusFlow {
  flowList: StatusFlowStep[];
  flowIndex: number | null;
  currentFlow: StatusFlowStep | null;
}

export interface SettlementAuditFlow {
  operatorConfirm?: boolean | null;
  directorAuditPass?: boolean | null;
  companyLeaderConfirm?: boolean | null;
  companyLeaderInvoice?: boolean | null;
  financeConfirm?: boolean | null;
}

const { pending, passed, rejected } = statusColors;

/** Some status codes of statements. The last three belong to store statements. */
export const stateMentCodes = {
  invalid: -1,
  rejected: 2,
  pending: 3,
  passed: 4,
  booked: 8,
  waitsForStoreOwner: 11,
  confirmedByStoreOwner: 12,
  waitsForDirector: 17,
} as const;

const innerAuditStep = (confirmed: boolean, needsDirector: boolean): StatusFlowStep =>
  confirmed
    ? {
        roleText: '内审',
        statusText: '已确认',
        statusStyle: passed,
        listStatusText: needsDirector ? '待总监确认' : '待店东确认',
      }
    : {
        roleText: '内审',
        statusText: '待确认',
        statusStyle: pending,
        listStatusText: '待内审确认',
        btnText: '通过',
        operateType: 1,
        settlementStatus: needsDirector ? stateMentCodes.waitsForDirector : stateMentCodes.waitsForStoreOwner,
        authorityBtn: authorityBtnRes.stateMentShopDetailPassBtn,
      };

const directorStep = (confirmed: boolean): StatusFlowStep =>
  confirmed
    ? { roleText: '总监', statusText: '已确认', statusStyle: passed, listStatusText: '待店东确认' }
    : {
        roleText: '总监',
        statusText: '待确认',
        statusStyle: pending,
        listStatusText: '待总监确认',
        operateType: 1,
        settlementStatus: stateMentCodes.waitsForStoreOwner,
        authorityBtn: authorityBtnRes.stateMentShopDetailDirectorConfirmBtn,
      };

const storeOwnerStep = (confirmed: boolean, invoiced: boolean): StatusFlowStep => {
  if (invoiced) {
    return { roleText: '店东', statusText: '已开票', statusStyle: passed, listStatusText: '待财务确认' };
  }
  if (confirmed) {
    return { roleText: '店东', statusText: '待开票', statusStyle: pending, listStatusText: '待店东开票' };
  }
  return {
    roleText: '店东',
    statusText: '待确认',
    statusStyle: pending,
    listStatusText: '待店东确认',
    operateType: 2,
    settlementStatus: stateMentCodes.confirmedByStoreOwner,
    authorityBtn: authorityBtnRes.stateMentShopDetailSureBtn,
  };
};

const financeStep = (confirmed: boolean): StatusFlowStep =>
  confirmed
    ? { roleText: '财务', statusText: '已确认', statusStyle: passed, listStatusText: '财务已确认' }
    : { roleText: '财务', statusText: '待确认', statusStyle: pending, listStatusText: '待财务确认' };

/** A store statement's progress. If the platform advances the commission, the director must confirm, too. */
export const stateMentShopStatus = (
  audit: SettlementAuditFlow | null | undefined,
  needsDirector = false,
): StatusFlow => {
  const audited = Boolean(audit?.operatorConfirm);
  const directed = needsDirector && Boolean(audit?.directorAuditPass);
  const invoiced = Boolean(audit?.companyLeaderInvoice);

  const flowList = [
    innerAuditStep(audited, needsDirector),
    ...(needsDirector ? [directorStep(directed)] : []),
    storeOwnerStep(Boolean(audit?.companyLeaderConfirm), invoiced),
    financeStep(Boolean(audit?.financeConfirm)),
  ];
  const flowIndex = [audited, directed, invoiced].filter(Boolean).length;
  return { flowList, flowIndex, currentFlow: flowList[flowIndex] ?? null };
};

/** Status codes of project-award applications, in the order of their steps. */
export const awardCodes = { applied: 10, confirmed: 20, rejected: 30, passed: 40, paid: 50 } as const;

const siteStep = (status: number): StatusFlowStep =>
  status >= awardCodes.confirmed
    ? { roleText: '新房案场', statusText: '已确认', statusStyle: passed, btnText: '提交确认' }
    : {
        roleText: '新房案场',
        statusText: '待确认',
        statusStyle: pending,
        btnText: '提交确认',
        operateType: 1,
        authorityBtn: authorityBtnRes.projectAwardComfirmBtn,
      };

const newHouseFinanceStep = (status: number): StatusFlowStep => {
  if (status >= awardCodes.passed)
    return { roleText: '新房财务', statusText: '审核通过', statusStyle: passed };
  if (status >= awardCodes.rejected) {
    // After a rejection, the on-site staff submit the application again.
    return {
      roleText: '新房财务',
      statusText: '审核驳回',
      statusStyle: rejected,
      btnText: '重新提交',
      operateType: 3,
      authorityBtn: authorityBtnRes.projectAwardComfirmBtn,
    };
  }
  return {
    roleText: '新房财务',
    statusText: '待审核',
    statusStyle: pending,
    btnText: '通过',
    operateType: 2,
    authorityBtn: authorityBtnRes.projectAwardPassBtn,
  };
};

const paymentStep = (status: number): StatusFlowStep =>
  status >= awardCodes.paid
    ? { roleText: '财务', statusText: '已打款', statusStyle: passed }
    : { roleText: '财务', statusText: '待打款', statusStyle: pending };

const projectAwardIndex = (status: number) => {
  if (status >= awardCodes.passed) return 2;
  if (status >= awardCodes.confirmed) return 1;
  return status >= awardCodes.applied ? 0 : null;
};

export const projectAwardStatus = (code: number | string | null | undefined): StatusFlow => {
  const status = Number(code);
  const flowList = [siteStep(status), newHouseFinanceStep(status), paymentStep(status)];
  const flowIndex = projectAwardIndex(status);
  return { flowList, flowIndex, currentFlow: flowIndex === null ? null : (flowList[flowIndex] ?? null) };
};

/** A step in a statement's or change's progress. Once it is reached, `tag` has its state, such as 待审核. */
export interface ProgressStep {
  roleText: string;
  tag?: { text: string; style: { backgroundColor: string; color: string } };
}

const done = (text: string) => ({ text, style: passed });
const waiting = (text: string) => ({ text, style: pending });

interface HouseAudit {
  operatorAuditPass?: boolean | null;
  financeAuditInvoicePass?: boolean | null;
  financeAuditEnterPass?: boolean | null;
}

/** A developer statement's progress: audit, invoice, booking. */
export function houseStateMentProgress(
  status: number | undefined,
  audit: HouseAudit | null | undefined,
): ProgressStep[] {
  const { operatorAuditPass, financeAuditInvoicePass, financeAuditEnterPass } = audit ?? {};
  const reached = financeAuditEnterPass || financeAuditInvoicePass ? 3 : operatorAuditPass ? 2 : 1;
  const first = operatorAuditPass ? done('审核通过') : waiting('待审核');
  const steps = [
    {
      roleText: '新房财务',
      tag: status === stateMentCodes.rejected ? { text: '驳回', style: rejected } : first,
    },
    { roleText: '财务', tag: financeAuditInvoicePass ? done('已开票') : waiting('待开票') },
    { roleText: '财务', tag: financeAuditEnterPass ? done('已入账') : waiting('未入账') },
  ];
  return steps.map((step, index) => (index < reached ? step : { roleText: step.roleText }));
}

/** Status codes of selling changes. The first three name who audits next. */
export const sellingChangeCodes = {
  operator: 1,
  director: 2,
  finance: 3,
  rejected: 4,
  invalid: 5,
  passed: 6,
} as const;

const sellingChangeAudits = [
  { code: sellingChangeCodes.operator, roleText: '运营' },
  { code: sellingChangeCodes.director, roleText: '总监' },
  { code: sellingChangeCodes.finance, roleText: '财务' },
];

export const isUnderAudit = (status?: number) => sellingChangeAudits.some(({ code }) => code === status);

/** A selling change's progress. Not for rejected or invalid ones. */
export function sellingChangeProgress(status?: number): ProgressStep[] {
  const current = sellingChangeAudits.findIndex(({ code }) => code === status);
  return sellingChangeAudits.map(({ roleText }, index) => {
    if (!status || (index > current && current >= 0)) return { roleText };
    return { roleText, tag: index === current ? waiting('待审核') : done('通过') };
  });
}
