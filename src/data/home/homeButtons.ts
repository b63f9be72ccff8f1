/*
 * Holds the fixed table from which the home buttons are described, together with the types derived
 * from it. Captions flow from `BTN_NAME_OBJ` into `name`, and the keys of `allAuthorityBtns` are
 * the grants, so a grant leads straight to its button. The closing `satisfies` checks each key
 * against `AuthorityKey` and each entry against `ButtonDescriptor`, while `as const` keeps the
 * exact strings for `HomeButtonDescriptor`. The display order is the order in which the keys are
 * written, so moving an entry moves its button. Nothing here runs or changes after loading.
 */
import type { RouteName } from '@/core/routes';
import type { AuthorityKey } from '@/utils/authority';

/** Captions of the home buttons. The home grid also recognises buttons by them. */
export const BTN_NAME_OBJ = {
  house: '全部楼盘',
  customer: '客源',
  contactList: '通讯录',
  caculator: '房贷计算',
  mapFindHouse: '地图找房',
  screenDomination: '霸屏神器',
  shopManager: '门店管理',
  shopVerification: '门店审核',
  houseManager: '楼盘管理',
  houseVerification: '楼盘审核',
  contractVerification: '合同审核',
  estateOperation: '新房报备',
  estateAudit: '报备审核',
  stateMentShop: '店东对账',
  stateMentHouse: '楼盘对账',
  cooperativeCompany: '合作公司',
  dataCenter: '数据中心',
  InnerCanalManager: '内渠管理',
  dataBoard: '数据看板',
  projectErrorCorrection: '项目纠错',
  myErrorCorrection: '我的纠错',
  visitorManager: '访客管理',
  reconciliationChange: '对账变更',
  customerPool: '客源池',
  publicityPoster: '宣传海报',
  sellingChange: '成销变更',
  sellingChangeAudit: '变更审核',
  projectAwardApply: '项目奖申请',
  projectAwardAudit: '项目奖审核',
} as const;

/**
 * The shape that the table's entries are checked against. `navigatorName` has three cases:
 * `houseBtn` and `customerBtn` leave it out, `shopVerificationBtn`, `houseVerificationBtn` and
 * `screenDominationBtn` set it to an empty string, and the rest name a route. Undefined and the
 * empty string are both falsy, so a plain truth test can't tell a tab switch from a button without
 * a page; compare with `undefined` or `''` instead.
 */
interface ButtonDescriptor {
  /** A key of `AppImages`. */
  icon: string;
  /**
   * The caption does not identify an entry uniquely: `estateOperationBtn` and
   * `estateOperationReadBtn` both carry '新房报备'. Code that recognises a button by its caption
   * treats these two alike. The type is a plain string, so the compiler accepts a caption that is
   * not in `BTN_NAME_OBJ`.
   */
  name: string;
  /** Undefined if the button switches tabs, empty if it opens no page. */
  navigatorName?: RouteName | '';
  /**
   * Tells apart entries that open the same page. `EstateOperation` is opened by three of them:
   * `isCheck` is false only for `estateOperationBtn`, `hasCaseInfo` is false only for
   * `estateAuditBtn`, and `estateOperationReadBtn` has all three flags true. The type `object`
   * does not tie the params to the route, so a misspelt flag compiles.
   */
  navigatorPara?: object;
  /** The field of `skinResource` with the picture that replaces `icon`. */
  urlKey: string;
  /** The field of `skinResource` with the button's background. */
  bgUrlKey?: string;
  /** Position among the four large buttons. */
  sortIndex?: number;
  /**
   * No entry of the table sets this; an entry holds only `urlKey`, the name of the field to look
   * up. The entries are shared module-level objects, so a value written into one would be seen by
   * all other readers of the table, whereas a copy keeps it apart.
   */
  url?: string;
  /**
   * Belongs to `bgUrlKey` as `url` belongs to `urlKey`. Only the four entries with a `sortIndex`
   * have a `bgUrlKey`. Their positions differ from the table's order: house 0, contact list 3,
   * calculator 1, map 2.
   */
  bgUrl?: string;
}

/** The home buttons in display order, each under the grant that it needs. */
export const allAuthorityBtns = {
  houseBtn: {
    icon: 'homeBtnHouseImage',
    name: BTN_NAME_OBJ.house,
    urlKey: 'homeHouseIcon',
    bgUrlKey: 'homeHouseIconBg',
    sortIndex: 0,
  },
  customerBtn: { icon: 'homeBtnCustomerImage', name: BTN_NAME_OBJ.customer, urlKey: 'homeCustomerIcon' },
  contactListBtn: {
    icon: 'homeBtnContactListImage',
    name: BTN_NAME_OBJ.contactList,
    navigatorName: 'ContactList',
    urlKey: 'homeContactlistIcon',
    bgUrlKey: 'homeContactlistIconBg',
    sortIndex: 3,
  },
  caculatorBtn: {
    icon: 'homeBtnCaculatorImage',
    name: BTN_NAME_OBJ.caculator,
    navigatorName: 'WebViewH5',
    urlKey: 'homeCaculatorIcon',
    bgUrlKey: 'homeCaculatorIconBg',
    sortIndex: 1,
  },
  shopManagerBtn: {
    icon: 'homeBtnShopManagerImage',
    name: BTN_NAME_OBJ.shopManager,
    navigatorName: 'StoreMain',
    urlKey: 'homeShopManagerIcon',
  },
  shopVerificationBtn: {
    icon: 'homeBtnShopVerificationImage',
    name: BTN_NAME_OBJ.shopVerification,
    navigatorName: '',
    urlKey: 'homeCustomerIcon',
  },
  houseManagerBtn: {
    icon: 'homeBtnHouseManagerImage',
    name: BTN_NAME_OBJ.houseManager,
    navigatorName: 'EstateRevision',
    navigatorPara: { verify: false },
    urlKey: 'homeHouseManagerIcon',
  },
  houseVerificationBtn: {
    icon: 'homeBtnHouseVerificationImage',
    name: BTN_NAME_OBJ.houseVerification,
    navigatorName: '',
    urlKey: 'homeCustomerIcon',
  },
  contractVerificationBtn: {
    icon: 'homeBtnContractVerificationImage',
    name: BTN_NAME_OBJ.contractVerification,
    navigatorName: 'Estate',
    navigatorPara: { verify: true },
    urlKey: 'homeContractVerifyIcon',
  },
  estateOperationBtn: {
    icon: 'homeBtnEstateOperationImage',
    name: BTN_NAME_OBJ.estateOperation,
    navigatorName: 'EstateOperation',
    navigatorPara: { isCheck: false, hasReportInfo: false, hasCaseInfo: true },
    urlKey: 'homeNewHouseReportIcon',
  },
  estateAuditBtn: {
    icon: 'homeBtnEstateAuditImage',
    name: BTN_NAME_OBJ.estateAudit,
    navigatorName: 'EstateOperation',
    navigatorPara: { isCheck: true, hasReportInfo: true, hasCaseInfo: false },
    urlKey: 'homeReportVerifyIcon',
  },
  estateOperationReadBtn: {
    icon: 'homeBtnEstateOperationImage',
    name: BTN_NAME_OBJ.estateOperation,
    navigatorName: 'EstateOperation',
    navigatorPara: { isCheck: true, hasReportInfo: true, hasCaseInfo: true },
    urlKey: 'homeNewHouseReportReadIcon',
  },
  stateMentHouseBtn: {
    icon: 'homeBtnStateMenntHouseImage',
    name: BTN_NAME_OBJ.stateMentHouse,
    navigatorName: 'StateMent',
    navigatorPara: { isShop: false },
    urlKey: 'homeStateMentHouseIcon',
  },
  stateMentShopBtn: {
    icon: 'homeBtnStateMenntShopImage',
    name: BTN_NAME_OBJ.stateMentShop,
    navigatorName: 'StateMent',
    navigatorPara: { isShop: true },
    urlKey: 'homeStateMentShopIcon',
  },
  mapFindHouseBtn: {
    icon: 'homeBtnMapImage',
    name: BTN_NAME_OBJ.mapFindHouse,
    navigatorName: 'FindHouseMap',
    urlKey: 'homeMapFindHouseIcon',
    bgUrlKey: 'homeMapFindHouseIconBg',
    sortIndex: 2,
  },
  screenDominationBtn: {
    icon: 'homeBtnMapImage',
    name: BTN_NAME_OBJ.screenDomination,
    navigatorName: '',
    urlKey: 'homeScreenDominationIcon',
  },
  cooperativeCompanyBtn: {
    icon: 'homeBtnCooperativeCompanyImage',
    name: BTN_NAME_OBJ.cooperativeCompany,
    navigatorName: 'CooperativeCompany',
    urlKey: 'homeCooperativeCompanyIcon',
  },
  dataCenterBtn: {
    icon: 'homeBtnDataCenterImage',
    name: BTN_NAME_OBJ.dataCenter,
    navigatorName: 'DataCenter',
    urlKey: 'homedataCenterIcon',
  },
  innerCanalManagerBtn: {
    icon: 'homeBtnInnerCanalManagerImage',
    name: BTN_NAME_OBJ.InnerCanalManager,
    navigatorName: 'InnerCanalManager',
    urlKey: 'homeInnerCanalManagerIcon',
  },
  dataBoardBtn: {
    icon: 'homeBtnDataBoardImage',
    name: BTN_NAME_OBJ.dataBoard,
    navigatorName: 'DataBoard',
    urlKey: 'homeDataBoardIcon',
  },
  visitorManagerBtn: {
    icon: 'homeVistorManagerBtn',
    name: BTN_NAME_OBJ.visitorManager,
    navigatorName: 'VisitorManager',
    urlKey: 'homeVisitorManagerIcon',
  },
  projectErrorCorrectionBtn: {
    icon: 'projectErrorCorrectionImage',
    name: BTN_NAME_OBJ.projectErrorCorrection,
    navigatorName: 'ErrorCorrectionList',
    navigatorPara: { title: '项目纠错' },
    urlKey: 'homeProjectErrorCorrectionIcon',
  },
  houseDetailErrorCorrection: {
    icon: 'myErrorCorrectionImage',
    name: BTN_NAME_OBJ.myErrorCorrection,
    navigatorName: 'ErrorCorrectionList',
    navigatorPara: { title: '我的纠错' },
    urlKey: 'homeMyErrorCorrectionIcon',
  },
  reconciliationChangeBtn: {
    icon: 'homeBtnReconciliationChangeImage',
    name: BTN_NAME_OBJ.reconciliationChange,
    navigatorName: 'ReconciliationChangeTabList',
    urlKey: 'homeReconciliationChangeIcon',
  },
  customerPoolBtn: {
    icon: 'homeBtnCustomerPool',
    name: BTN_NAME_OBJ.customerPool,
    navigatorName: 'CustomerPool',
    urlKey: 'homeCustomerPoolIcon',
  },
  publicityPosterBtn: {
    icon: 'homeBtnPublicityPosterImage',
    name: BTN_NAME_OBJ.publicityPoster,
    navigatorName: 'PublicityPosterList',
    urlKey: 'homePublicityPosterIcon',
  },
  sellingChangeBtn: {
    icon: 'homeBtnSellingChangeImage',
    name: BTN_NAME_OBJ.sellingChange,
    navigatorName: 'SellingChangeTabList',
    urlKey: 'homeSellingChangeIcon',
  },
  sellingChangeAuditBtn: {
    icon: 'homeBtnSellingChangeAuditImage',
    name: BTN_NAME_OBJ.sellingChangeAudit,
    navigatorName: 'SellingChangeTabList',
    navigatorPara: { isCheck: true },
    urlKey: 'homeSellingChangeAuditIcon',
  },
  projectAwardApplyBtn: {
    icon: 'homeBtnProjectAwardApplyImage',
    name: BTN_NAME_OBJ.projectAwardApply,
    navigatorName: 'ProjectAwardTabList',
    urlKey: 'homeProjectAwardApplyIcon',
  },
  projectAwardAuditBtn: {
    icon: 'homeBtnProjectAwardAuditImage',
    name: BTN_NAME_OBJ.projectAwardAudit,
    navigatorName: 'ProjectAwardTabList',
    navigatorPara: { isCheck: true },
    urlKey: 'homeProjectAwardAuditIcon',
  },
} as const satisfies Partial<Record<AuthorityKey, ButtonDescriptor>>;

/**
 * Narrows `icon` from any string to the names that the table really uses. This needs a second
 * type: if `ButtonDescriptor` took its `icon` from the table, the table would be checked against a
 * type that depends on the table itself.
 */
export interface HomeButtonDescriptor extends ButtonDescriptor {
  /**
   * A union of the literal icon names, such as 'homeBtnHouseImage'. It grows by itself when a
   * button is added, and a name used twice, such as 'homeBtnMapImage', counts once. Annotating the
   * table with a type instead of using `satisfies` would widen the union to `string`.
   */
  icon: (typeof allAuthorityBtns)[keyof typeof allAuthorityBtns]['icon'];
}
