/**
 * The params of every screen of the root stack. Names and spelling are those the screens read.
 *
 * Several flows end by navigating back to a screen that is already open with empty params; the
 * params of those screens are therefore all optional.
 */

import type { CombinableStateMent, CombinationPreview, CompanyInfo, SellOrder } from './settlement';

/** A record handed on as the server sent it; the screen that reads it knows its fields. */
type ServerRecord = Record<string, unknown>;

/** Real-name certification of the user; empty before it was ever loaded. */
export interface PersonDetail {
  id?: string;
  /** 1 not certified, 2 certified, 3 failed */
  status?: number;
  toBindStore?: boolean;
  userName?: string;
  identityNum?: string;
  identityFront?: string;
  identityBack?: string;
}

export type ModalType = 'Autonym' | 'Store' | 'Company';

/** Content of a certification QR code. */
export interface ScanData {
  parm: ServerRecord;
  action?: string;
}

/** A city the app works for. */
export interface AppCity {
  id: string;
  name: string;
  cityCode: string;
  areaCode: string;
}

/** A city of the region tree. */
export interface RegionCity {
  code: string;
  label: string;
  value: string;
}

export interface SelectItem {
  key: number;
  value: string;
}

/** What an order screen shows; a missing flag counts as false. */
export interface OperationViewFlags {
  isCheck?: boolean;
  hasReportInfo?: boolean;
  hasCaseInfo?: boolean;
}

/** An estate as the report form lists it. */
export interface ReportEstate {
  houseId: string;
  name?: string | null;
  address?: string | null;
  cooperativeCompanyName?: string | null;
  newHouseLevel?: string | null;
  newHouseLevelDesc?: string | null;
  isWarning?: boolean;
  warningDesc?: string | null;
}

/** A customer as the report form takes it; `tel` may hold several numbers joined by commas. */
export interface ReportCustomerItem {
  id: string;
  name: string;
  tel: string | null;
  sex: string;
}

export interface MapPointResult {
  longitude: number;
  latitude: number;
  addressName: string;
}

/** A person who looks after an estate in the role `identityInfo`. */
export interface ContactField {
  userId: string;
  contactName?: string;
  contactPhone?: string | null;
  contactImgUrl?: string | null;
  /** "A240" case site, "A231" manager, "A232" director */
  identityInfo: string;
}

/** An estate of the platform's list of all estates. */
export interface DictionaryEstateEntry {
  id: string;
  newHouseName?: string;
  newHouseAddress?: string;
  developer?: string | null;
  cityName?: string | null;
  areaName?: string | null;
  region?: string | null;
}

export interface ChannelSpecialistItem {
  id: string;
  name: string;
  phone: string;
  systemNum: string;
}

/** Time range of the channel statistics, as handed from screen to screen. */
export interface ChannelTimeInfo {
  /** 0 today, 1 this week, 2 this month, 3 custom */
  currentSeletedIndex?: number | null;
  startTime?: string | null;
  endTime?: string | null;
  /** calendar marks by day; an empty list without a custom range */
  TimeModalShowData?: ServerRecord | unknown[] | null;
  UsedListDateRange?: string[] | null;
}

/** Sort of the channel statistics, as handed from screen to screen. */
export interface ChannelSortInfo {
  sortIndex?: number | null;
  sortType?: string | null;
  sortTypeValue?: { orderType: number; seq: number } | null;
}

export interface RouteParams {
  // App shell and access control
  LoginSwiper: undefined;
  MainTab: undefined;
  NoAuthorityPage: undefined;
  CityList: { chooseCityClick?: (city: RegionCity) => void };
  /** `type` 1 searches the app's cities, otherwise the region cities */
  CitySearch:
    | { type: 1; chooseCityClick?: (city: AppCity) => void; isEnterFromRegist?: boolean }
    | { type?: undefined; chooseCityClick?: (city: RegionCity) => void; isEnterFromRegist?: undefined };
  CityLocalization: undefined | { currentCityCode?: string; chooseCityClick?: (city: AppCity) => void };
  CityRegister: undefined | { chooseCityClick?: (city: AppCity) => void };

  // Account and certification
  Login: undefined;
  /** `accountType`: 1 agent (default), 2 platform */
  Register: undefined | { accountType?: number };
  FindPassword: { loginName: string };
  /** no params to register; `isRegister` false with the login answer to choose after a login */
  ChooseAccountType:
    | undefined
    | { isRegister?: boolean; userData?: { userId: string }; navigation?: unknown };
  LoadingApp: { ModalType: ModalType; personDetail: PersonDetail };
  AutonymAuth: { personDetail: PersonDetail };
  /** `direction`: "up" portrait side, otherwise the emblem side */
  TakePhoto: { callBack?: (photo: { data: string; direction: string }) => void; direction?: string };
  StoreAuth: undefined | { personDetail?: PersonDetail };
  StoreInformation: { scanData: ScanData };
  CompanyAuth: undefined;
  ChooseRole: undefined;

  // Home page, search and map search
  WebViewH5: undefined;
  OperateDetail: { operateList: ServerRecord };
  OperateWebViewh5: { url: string };
  ReportStoreKanbanDetail: undefined;
  SearchPage: undefined;
  SearchList: undefined;
  FindHouseMap: undefined;
  FindMap: undefined;

  // New-home catalogue, detail and sharing
  /** `index`: row in the opening list; `otherPageName`: page name for tracking */
  HouseDetail: { id: string; index?: number; otherPageName?: string };
  /** `data`: categories of images, or with `issale` a flat list of images */
  ImageWatch: {
    data: (ServerRecord | string)[];
    houseId: string;
    indexI: number;
    indexII: number;
    title: string;
    issale?: boolean;
    isShowAllButton?: boolean;
    intoType?: string;
  };
  BaseNewHouse: { data: ServerRecord };
  ShareNewHouse: {
    cardData: ServerRecord;
    cardId: string;
    userInfo?: { name?: string; photoId?: string; cellPhone?: string };
  };
  /** `data`: the estate id; `houseType`: ready album tabs, shown instead of the estate's album */
  ImageDetailView: { title: string; data: string; intoType?: string; houseType?: ServerRecord[] };
  HouseTypeDetails: { houseTypeItem: ServerRecord; houseId: string };
  RealeSellingPoint: { estateSellings?: ServerRecord[]; houseId: string };
  RealEstateTrends: { id: string };
  FloorInformation: { houseId: string };
  VrLink: { vrUrl: string };
  /** `data`: the estate id */
  HouseTypeList: { title: string; data: string; intoType?: string };
  EstateNotesDetail: { noteOutputVO: ServerRecord; name: string };
  HouseAround: {
    houseId: string;
    title: string;
    location: { latitude: number; longitude: number };
    /** code of the selected category */
    tabIndex: string;
    houseAroundTab: { typeCode: string; typeName: string }[];
    /** groups of places by category code */
    houseAroundDetail: Record<string, ServerRecord[]>;
  };
  PublicityPosterPreview: undefined | { imgUrl?: string; title?: string; cardData?: ServerRecord };
  PublicityPosterList: undefined;
  RecommendPosterDetail: { locationId?: string; newHouseId?: string };

  // Customers and visitors
  /** `uploadType` 1 edits `mainData`; the visitor's fields come with `isEnterFromVisitor` */
  AddCustomer:
    | undefined
    | {
        id?: string;
        uploadType?: number;
        mainData?: ServerRecord;
        isEnterFromVisitor?: boolean;
        sourceId?: string;
        scene?: string | number;
      };
  /** `custom` to add, `uploadType` 1 with `customId` and `mainData` to edit */
  AddCustomersDemand:
    | undefined
    | {
        custom?: ServerRecord;
        scene?: string | number;
        sourceId?: string;
        uploadType?: number;
        customId?: string;
        mainData?: ServerRecord;
      };
  /** `id`: the customer, or with `isVisitor` the visitor record */
  CustomerDetail: undefined | { id?: string; isVisitor?: boolean; referer?: string };
  BasicMoreInfo: { id: string; data: ServerRecord };
  AddFollow: { customId: string };
  CustomFollow: { customId: string };
  CustomerInvalid: { customId: string };
  SelectMoreView: {
    title: string;
    data: SelectItem[];
    /** keys chosen on entry; may be the empty text */
    defaultValue?: number[] | '';
    Type: string;
    morecallBack: (items: SelectItem[], type: string) => void;
    selectLimit?: number | '';
  };
  SelectMoreHouseView: {
    seeHouseCallBack: (name: string, id: string) => void;
    cityAreaId: string;
    countryAreaId: string;
    tradeAreaIds: string[];
  };
  VisitorManager: undefined;
  VisitorManagerDetail: { id: string };
  CustomerPool: undefined;
  CustomerPoolDetail: { id: string };
  CustomerReportDetail: { reportId: string };
  CustomerTakeLookDetail: { add?: boolean; id: string; reportId: string };
  CustomeSubscribeDetail: { id: string; reportId: string; takeLookId: string };
  CustomerAgent: { storeId?: string; customerIds?: string[] };

  // Operation orders: lists and reports
  EstateOperation: undefined | OperationViewFlags;
  EstateAddReport: undefined | { newHouseData?: ServerRecord; newHouseId?: string };
  ReportEstateList: { selectedList?: ReportEstate[]; selectEstateList: (estates: ReportEstate[]) => void };
  ReportCustomerList: { selectCustomer: (customer: ReportCustomerItem) => void; houseIds?: string[] };
  AddCustomerPage: { selectCustomer: (customer: ReportCustomerItem) => void };
  EstateReportDetail: OperationViewFlags & { reportId: string };

  // Operation orders: viewings, subscriptions and sales
  /** `id`: the draft signing (`type` 0) or the sale (`type` 1) */
  EstateDraftDetail: OperationViewFlags & {
    reportId: string;
    subscribeId: string;
    id: string;
    type: number;
  };
  AddEstateFollowInfo: { subscribeId: string };
  /** `add` true records a take-look for `reportData`; otherwise the take-look `id` is shown */
  EstateTakeLookPage: OperationViewFlags & {
    add?: boolean;
    reportData?: ServerRecord;
    id?: string;
    reportId?: string;
    /** 1: a revisit may be recorded, 3: there are no revisits to load */
    takeLookAgain?: number;
  };
  EstateTakeLookTurnBack: { id: string };
  EstateSubscribeDetail: OperationViewFlags & {
    id: string;
    reportId: string;
    takeLookId: string;
    /** true shows the deal view */
    isAgent?: boolean;
  };
  EstateSubscribeEdit: OperationViewFlags & { reportId: string; takeLookId: string };
  /** `rejectType`: 0 report, 1 subscription */
  EstateReject: { houseVerifyId: string; rejectType: number };
  /** `id`: the take-look */
  AddFollowupForm: { id: string };
  /** `id`: the take-look */
  EstateTakeLookAgainPage: { id: string; takeLookAgainInfo: ServerRecord };
  /** `id`: the revisit */
  EstateTakeLookAgainReject: { id: string };
  SubscribeEditView: { id: string; subscribeDetail: ServerRecord };
  EstateSubscribeLog: { subscribeId: string };

  // Estate management
  Estate: undefined | { verify?: boolean };
  EstateRevision: undefined | { verify?: boolean };
  /** `type`: 0 estate todo, 1 contract audit, 2 to be listed */
  EstateDetail: { id: string; type: number };
  EstateUploadContract: { id: string; isEdit?: boolean };
  EditEstateDetail: { isEdit?: boolean; id?: string; callBack?: () => void };
  /** `type`: 1 contract rejections, 2 release rejections */
  EstateRejectRecordsList: { id: string; type: number };
  GetPositionOnMap:
    | undefined
    | {
        longitude?: number | string;
        latitude?: number | string;
        /** the name of that point; it is kept while the user chooses no other */
        addressName?: string;
        callBack?: (point: MapPointResult) => void;
      };
  HousePolicyEdit: {
    content?: string | null;
    disclaimer?: string | null;
    effectiveDate?: string | null;
    newHouseId: string;
    /** true: commission policy, false: incentive policy */
    isCommissionPolicy: boolean;
    callback: () => void;
  };
  HouseOperationLogList: { id: string };
  CommonPdfPreview: { httpPath: string; title: string };
  AddErrorCorrection: { buildingAdress: string; houseName: string; houseId: string };
  /** a title containing "我" lists the user's own corrections */
  ErrorCorrectionList: undefined | { title?: string };
  ErrorCorrectionDetail: { correctId: string; enterIsMy: boolean };
  ErrorCorrectionDeal: { correctId: string };
  /** `isEdit` is true unless false is given; `dictionaryId` starts a new estate from the dictionary */
  EditHouseDetail: { id?: string; dictionaryId?: string; isEdit?: boolean; callBack?: () => void };
  EstateDetailRevision: { id: string; type: number };
  ChooseHouseUserList: {
    userType?: string;
    title?: string;
    selectedList?: ContactField[];
    callBackFun: (users: ContactField[]) => void;
  };
  EstateDetailFullInfoRevision: { id: string; type: number };
  AddNewHouse: undefined;
  ChooseNewHouseList: { title?: string; callBackFun: (entry: DictionaryEstateEntry) => void };

  // Commission settlement
  /** `isShop`: true shop statements, false house statements */
  StateMent: undefined | { isShop?: boolean };
  /** with `selectedHouseId` orders are added to a statement of that estate */
  CreateStateMent:
    | undefined
    | { selectedHouseId?: string; callBackClick?: (orders: SellOrder[], ids: string[]) => void };
  StateMentDetail: undefined | { settlementId?: string; reportNo?: string; isShop?: boolean };
  AddRejectReason: { settlementId: string; settlementNo: string; isShop?: boolean };
  StateMentRejectReason: { settlementNo: string };
  /** `isAdd` previews the new combination `stateMentDetailAdd` */
  StateMentShopDetail: {
    combinationId?: string;
    isShop?: boolean;
    isAdd?: boolean;
    stateMentDetailAdd?: CombinationPreview;
    addcombinationParams?: CombinableStateMent[];
  };
  StateMentSelectList: undefined;
  /** `editType`: 1 preview, 2 edit a new statement, 3 edit an existing one */
  EditStateMent:
    | undefined
    | {
        editType?: number;
        selectedData?: SellOrder[];
        selectedIds?: string[];
        selectedHouseId?: string;
        detailCallBack?: () => void;
      };
  ReconciliationChangeTabList: undefined;
  ReconciliationChangeDetail: { id: string };
  ReconciliationChangeReasonList: { changeId: string; settlementNo: string };
  /** `callBack` receives the reply of the save */
  ConfirmCompany: { companyInfo: CompanyInfo; callBack?: (reply: unknown) => void };
  /** `tabIndex`: 0 addition, 1 deduction, 2 subscription return; `selectedIdList` starts a new change */
  SellingChangeDetail: {
    id?: string;
    tabIndex?: number;
    tabText?: string;
    isCheck?: boolean;
    selectedIdList?: string[];
  };
  SellingChangeTabList: undefined | { isCheck?: boolean };
  SellingChangeSelectList: { tabIndex: number; tabText: string };

  // Company, store and agency management
  StoreMain: undefined;
  CompanyDetail: { companyId: string };
  /** `reasonType`: 1 company (default), 2 store */
  RejectReason: { reasonType?: number; companyId?: string; storeId?: string };
  StoreDetail: { storeId: string };
  /** params only when a rejected company is submitted again */
  AddCompanyInfo: undefined | { companyId?: string; companyInfo?: ServerRecord };
  AddCompanyRelevant: undefined;
  AddAccountInfo: undefined;
  /** with `enterFromCompany` the ids are company ids; `enterFromList` changes all of `storeIds` */
  ChannelSpecialist: {
    selectedData?: Partial<ChannelSpecialistItem>;
    storeId?: string;
    storeIds?: string[];
    enterFromCompany?: boolean;
    enterFromList?: boolean;
    cityCode?: string;
    isShowLog?: boolean;
    /** gets the chosen specialist after a single change, nothing after a batch change */
    channelCallBack: (specialist?: ChannelSpecialistItem) => void;
  };
  /** `id`: the store, or with `enterFromCompany` the company */
  StoreChangeLog: { id: string; enterFromCompany?: boolean };
  StoreQRcode: { storeDetailData: ServerRecord };
  /** `isEditStore` submits the rejected store `storeDetailData` again */
  AddStoreCompany: { companyId: string; storeDetailData?: ServerRecord; isEditStore?: boolean };
  AddStoreInfo: undefined;
  AddCompanyCertificates: undefined;
  AddStoreCertificates: undefined;
  CooperativeCompany: undefined;
  CooperativeCompanyAdd: { isEdit: boolean };
  CooperativeCompanyDetail: { id: string };
  CooperativeCompanyChange: {
    newHouseId: string;
    currentCoopId: string | null;
    currentCoop: { coopCompanyId: string; coopCompanyName: string } | null;
  };
  /** `id`: the company; the fields of `currentItem` are empty without a store owner */
  CompanyBindExecutives: {
    id: string;
    currentItem: { userId?: string; userName?: string; userPhone?: string; userCode?: string };
    enterFromDetail?: boolean;
  };

  // Channel data and data board
  DataCenter: undefined;
  Parameter: undefined;
  ParameterSearch: undefined;
  /** both as the list row carries them */
  ParameterDetail: { subscribeId: string; type: string | number };
  ParameterOrientation:
    | undefined
    | {
        screenData?: {
          timeType?: 'day' | 'week' | 'month' | 'range';
          startTime?: string;
          endTime?: string;
          searchType?: number;
          searchText?: string;
          parameterStatusIndex?: number | null;
          parameterStatusIndexKeys?: number | null;
        };
      };
  ChannelStore: undefined;
  ChannelStoreSearch: undefined;
  channelStoreOrientation: {
    screenData: {
      currentSeletedIndex: number;
      timeType: 'day' | 'week' | 'month' | 'range';
      startTime: string;
      endTime: string | null;
      /** 1 store name, 2 outer-channel specialist */
      searchType: number;
      searchText: string;
      cityId: string;
      areaId: string;
      tradeId: string;
      /** chosen city, area and trade area; null before a choice */
      selectedItem: ServerRecord[] | null;
    };
  };
  DataBoard: undefined;
  DataBoardOrientation: { title: string; chartInfo: ServerRecord };

  // Inner-channel management
  InnerCanalManager: undefined;
  InnerCanalData: undefined;
  InnerCanalStoreList: undefined;
  InnerCanalStoreDetail: { id: string };
  InnerCanalStoreAddFollow: { id: string };
  InnerCanalStoreFollowList: { id: string };
  /** `id` and `operateItem` for one store; `enterFromList` changes all of `storeIdList` */
  InnerCanalStoreChangeOperate: {
    id?: string;
    operateItem?: {
      operateUserId?: string;
      operateUserName?: string;
      operateUserPhone?: string;
      operateUserCode?: string;
    };
    storeIdList?: string[];
    enterFromList?: boolean;
    callbackFun?: () => void;
  };
  InnerCanalStoreDetailList: undefined | { timeInfo?: ChannelTimeInfo; sortInfo?: ChannelSortInfo };
  InnerCanalStoreData:
    | undefined
    | { storeInfo?: ServerRecord; timeInfo?: ChannelTimeInfo; sortInfo?: ChannelSortInfo };
  /** `showType`: index of the tab shown first */
  InnerCanalOperationList: undefined | { agentId?: string; storeInfo?: ServerRecord; showType?: number };
  InnerCanalReportDetail: { reportId: string };
  InnerCanalTakeLookDetail: { id: string; reportId: string };
  InnerCanalSubscriptionDetail: { id: string; reportId: string; takeLookId: string };
  /** `type` is 0 */
  InnerCanalSignDetail: { id: string; reportId: string; subscribeId: string; type: number };
  /** `type` is 1 */
  InnerCanalSalesDetail: { id: string; reportId: string; subscribeId: string; type: number };
  InnerCanalPeopleList: undefined;
  InnerCanalPeopleStoreData: { userId: string };
  InnerCanalPeopleStoreDetail: { storeInfo?: ServerRecord };
  InnerCanalReporTimeTable: undefined;

  // Rewards: points activity and project awards
  LuckyWheel: undefined;
  PointsActivity: undefined;
  PointsProductDetail: { awardId: string };
  PointsAddHistoryList: undefined;
  PointsExchangeHistoryList: undefined;
  LuckWheelHistoryList: undefined;
  PointsAwardConfirmList: undefined;
  CashoutDetail: undefined;
  CashoutAccountManage: undefined;
  CashoutAccountDetail: undefined;
  CashoutHistoryList: undefined;
  ActivityRuleDetail: { title?: string; content?: string };
  ProjectAwardTabList: undefined | { isCheck?: boolean };
  /** `tabIndex`: 0 applicable, 1 applied, 2 audit */
  ProjectAwardDetail: { takeLookId: string; tabIndex?: number; isCheck?: boolean; tabText?: string };
  ProjectTakeLookAwardList: { houseId?: string };
  /** `type`: 0 batch confirm, 1 batch audit */
  ProjectAwardBatchList: { type: number };

  // Me, messages and contacts
  Setting: undefined;
  ChangePassword: undefined;
  AboutUs: undefined;
  PersonalEdit: undefined;
  /** `avatarType`: 1 square, 2 three to four */
  PersonalAvatar: {
    imgUrl: string;
    avatarType: number;
    getImageCallback?: (url: string, id: string, type: number) => void;
  };
  /** with a `roleCode` the card is loaded, otherwise `roleInfo` is shown */
  BusinessCard: { userId: string; roleName: string; roleCode?: string; roleInfo?: ServerRecord };
  MessageList: { title: string; typeId: string };
  MessageDetail: { title: string; id: string };
  MessageSearch: { typeId: string };
  ContactList: undefined | { companyInfo?: ServerRecord };
  Privacy: undefined | { title?: string; url?: string };
  Contract: undefined;
  Feedback: undefined | { roleName?: string };
  QualificationDetail: undefined | { photoId?: string; userId?: string; name?: string; isHttpImg?: boolean };
  /** the departments of `companyInfo`, or the members of `department` */
  DepartmentAddressBook: {
    companyInfo?: ServerRecord;
    department?: ServerRecord;
    companyId: string;
    title: string;
    titleList: string[];
  };
  CompanyAddressBook: { companyInfo: ServerRecord };
  ChangeCompanyList: undefined;
  CancelWarning: undefined;
  CancelWarningMore: { isPass?: boolean; message?: string[] };
  CancelWarningSubmit: { cellPhone: string };
}

export type RouteName = keyof RouteParams;
