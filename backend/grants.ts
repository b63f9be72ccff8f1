/*
 * Decides which grants an account has, by combining lists of keys per role. `keysOf` is the common
 * source: the super manager gets the known keys minus `limits`, other roles get the shared basics
 * plus their own entry. `grantsOf` answers for the current role of one account and adds the one
 * grant that depends on the account's state, whereas `holdersOf` goes the other way, from a key to
 * the accounts that have it through any role. A change to a list therefore alters both what users
 * may do and who is found as a holder.
 */
import { type AuthorityKey, authorityBtnRes, roleMap } from '../src/utils/authority.ts';
import type { Account } from './accounts.ts';
import { FINANCE } from './roles.ts';

/**
 * The basics that `keysOf` puts before the grants of each role except the super manager, whose
 * keys are derived separately. A role without an entry in `byRole` still gets these, including
 * `ableLogin`.
 */
const everybody: AuthorityKey[] = [
  'ableLogin',
  'homeBottomTab',
  'houseBottomTab',
  'messageBottomTab',
  'mineBottomTab',
  'houseBtn',
  'contactListBtn',
  'caculatorBtn',
  'mapFindHouseBtn',
  'userInfoEditPhotoBtn',
  'houseDetailTrendsInfo',
  'houseDetailRoleInfo',
];

/** Grants shared by agents and store owners. */
const sellers: AuthorityKey[] = [
  'showCustomerPhoneList',
  'showCustomerPhoneDetail',
  'showCustomerPhoneBtn',
  'customerBottomTab',
  'customerBtn',
  'houseDetailShareWeChatMiniBtn',
  'houseDetailWeChatQRImage',
  'publicityPosterBtn',
  'visitorManagerBtn',
  'estateOperationBtn',
  'estateOperationReportTab',
  'estateOperationTakeLookTab',
  'estateOperationSubscribeTab',
  'estateOperationDraftTab',
  'estateOperationFinishedSaleTab',
  'estateOperationTakeLookAgainTab',
  'estateOperationAgentTab',
  'estateOperationAddReportBtn',
  'estateOperationAddTookLookBtn',
  'estateOperationAddSubscribeBtn',
  'estateOperationReadTookLookBtn',
  'estateOperationReadSubscribeBtn',
  'estateOperationFollowInfoTab',
  'houseDetailErrorCorrection',
  'houseDetailIncentivePolicyShow',
  'houseDetailCommissionPolicyShow',
  'minePageCashOutAccountManager',
  'mineCompanyList',
];

/** Grants for managing companies and stores. */
const partnerStaff: AuthorityKey[] = [
  'shopManagerBtn',
  'companyAddBtn',
  'companyAgainCommitBtn',
  'companyBindExecutiveBtn',
  'companyChangeOutCanal',
  'companyDetailContactCommissionerBtn',
  'storeAddBtn',
  'storeAgainCommitBtn',
  'storeChangeChannelSpecialistBtn',
  'storeDetailContactCommissionerBtn',
];

/** Grants shared by the staff for estates and orders. */
const estateStaff: AuthorityKey[] = [
  'houseManagerBtn',
  'contractVerificationBtn',
  'estateFollowTab',
  'estateOperationReportTab',
  'estateOperationTakeLookTab',
  'estateOperationSubscribeTab',
  'estateOperationDraftTab',
  'estateOperationFinishedSaleTab',
  'estateOperationAgentTab',
  'estateOperationTakeLookAgainTab',
  'estateOperationReadTookLookBtn',
  'estateOperationReadSubscribeBtn',
  'estateOperationFollowInfoTab',
  'estateOperationCreateFollowInfoBtn',
  'estateOperationLogInfoBtn',
  'showCustomerPhoneList',
  'showCustomerPhoneDetail',
  'stateMentShowCompanyName',
  'cooperativeCompanyBtn',
  'cooperativeCompanyTabBtn',
  'dataCenterBtn',
  'dataCenterParameterBtn',
  'dataCenterParameterShowPriceInfo',
  'houseDetailIncentivePolicyShow',
  'houseDetailCommissionPolicyShow',
  'houseDetailOperationLogShow',
];

/**
 * Own grants of each role, on top of `everybody`. The super manager has no entry, since `keysOf`
 * handles that role before looking here. Some keys restrict instead of allow: agents share
 * `showCustomerPhoneList` with store owners through `sellers`, but also get
 * `desensitizationCustomerPhoneList`, which store owners don't. Adding a key to a shared list such
 * as `estateStaff` reaches every role that spreads it, here the operator, `estateS` and
 * supervision.
 */
const byRole: Record<string, AuthorityKey[]> = {
  [roleMap.agent]: [
    ...sellers,
    'projectAwardApplyBtn',
    'homeShowAgentReportKanban',
    'desensitizationCustomerPhoneList',
    'desensitizationCustomerPhoneDetail',
  ],
  [roleMap.shopKeeper]: [
    ...sellers,
    'homeShowManagerReportKanban',
    'customerPoolBtn',
    'customerPoolDistribution',
    'stateMentShopBtn',
    'stateMentReportDimension',
    'stateMentShopDetailSureBtn',
    'pointsAwardConfirmEntrance',
  ],
  [roleMap.houseOperator]: [
    ...estateStaff,
    ...partnerStaff,
    'estateOperationReadBtn',
    'estateAddBtn',
    'estateEditBtn',
    'estateOperateBtn',
    'estateEditDetailBtn',
    'estateEditFullDetailBtn',
    'houseOperateOnlineStatus',
    'houseDetailBindHouseLevel',
    'houseDetailIncentivePolicyEdit',
    'houseDetailCommissionPolicyEdit',
    'cooperativeCompanyAddCompanyBtn',
    'cooperativeCompanyChangeBtn',
    'projectErrorCorrectionBtn',
    'errorCorrectionCanDeal',
    'stateMentHouseBtn',
    'stateMentAddBtn',
    'stateMentEditBtn',
    'stateMentHouseDetailInvalidBtn',
    'reconciliationChangeBtn',
    'sellingChangeBtn',
    'sellingChangeAuditBtn',
    'projectAwardAuditBtn',
    'projectAwardComfirmBtn',
    'projectAwardBatchConfirm',
  ],
  [roleMap.estateS]: [
    ...estateStaff,
    'estateOperationReadBtn',
    'stateMentShopBtn',
    'stateMentShopDetailDirectorConfirmBtn',
    'sellingChangeAuditBtn',
  ],
  [roleMap.supervision]: [
    ...estateStaff,
    'shopManagerBtn',
    'companyDetailRejectedBtn',
    'companyDetailPassBtn',
    'companyDetailContactCommissionerBtn',
    'storeDetailRejectedBtn',
    'storeDetailPassBtn',
    'storeDetailContactCommissionerBtn',
    'estateAuditBtn',
    'estateVerifyBtn',
    'estateAuditDetailBtn',
    'estateOperationCheckReportBtn',
    'estateOperationCheckTookLookBtn',
    'estateOperationCheckSubscribeBtn',
    'stateMentShopBtn',
    'stateMentShopDetailPassBtn',
    'stateMentAddCombinationOrder',
  ],
  [FINANCE]: [
    'stateMentHouseBtn',
    'stateMentShopBtn',
    'stateMentHouseDetailRejectedBtn',
    'stateMentHouseDetailPassBtn',
    'stateMentShowCompanyName',
    'reconciliationChangeBtn',
    'sellingChangeAuditBtn',
    'projectAwardAuditBtn',
    'projectAwardPassBtn',
    'projectAwardBatchCheck',
  ],
  [roleMap.channelSpecialistD]: [
    'innerCanalManagerBtn',
    'innerCanalStoreAddFollowBtn',
    'innerCanalStoreChangeOperateBtn',
    'innerCanalPeopleBtn',
    'dataCenterBtn',
    'dataCenterReporTimeTableBtn',
    'dataBoardBtn',
    'showCustomerPhoneDetail',
    'showCustomerPhoneBtn',
  ],
  [roleMap.channelSpecialist]: [
    'shopManagerBtn',
    'companyAddBtn',
    'companyAgainCommitBtn',
    'storeAddBtn',
    'storeAgainCommitBtn',
    'dataCenterBtn',
    'dataCenterStoreBtn',
    'dataCenterOuterCanalBtn',
    'dataCenterOuterCanalPeopleBtn',
    'showCustomerPhoneDetail',
    'showCustomerPhoneBtn',
  ],
};

/**
 * The super manager doesn't get these grants, as they restrict their holder or show a button without a page.
 */
const limits: ReadonlySet<AuthorityKey> = new Set<AuthorityKey>([
  'openStoreCertificationModal',
  'desensitizationCustomerPhoneList',
  'desensitizationCustomerPhoneDetail',
  'sellingChangeHideOperatingBtn',
  'sellingChangeAuditHideOperatingBtn',
  'stateMentReportDimension',
  'stateMentShopListMatCommission',
  'houseVerificationBtn',
  'shopVerificationBtn',
]);

/**
 * Derived from the full table of keys, so a key added there reaches the super manager without a
 * change here. A new key that restricts its holder must therefore be added to `limits` as well.
 * The cast is needed because `Object.keys` returns plain strings.
 */
const unlimited = (Object.keys(authorityBtnRes) as AuthorityKey[]).filter((key) => !limits.has(key));

/**
 * Depends on the role alone, never on the account. `openStoreCertificationModal` is in none of the
 * lists and is filtered out of `unlimited`, so `holdersOf` finds nobody for it, even while
 * `grantsOf` gives it to some accounts. An unknown role gets just the basics instead of an error.
 */
const keysOf = (role: string) =>
  role === roleMap.superManager ? unlimited : [...everybody, ...(byRole[role] ?? [])];

/**
 * Looks only at the current role, so an account with several roles gets different grants after
 * switching.
 */
export function grantsOf({ role, certification }: Pick<Account, 'role' | 'certification'>) {
  // A new set on each call, so that the key added below stays with this account and doesn't get
  // into the shared lists. It also removes keys that occur both in a shared list and in a role's
  // own.
  const keys = new Set(keysOf(role));
  // `add` returns the set itself, so both branches give the same kind of result.
  return certification.toBindStore ? keys.add('openStoreCertificationModal') : keys;
}

/** Accounts with the grant in any of their roles, not just the current one. */
export const holdersOf = ({ accounts }: { accounts: Account[] }, key: AuthorityKey) =>
  accounts.filter(({ roles }) => roles.some((role) => keysOf(role).includes(key)));
