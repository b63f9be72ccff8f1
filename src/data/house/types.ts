/**
 * An estate's data from the backend; most fields may be missing. This file has type aliases, since interfaces
 * can't be passed on as page params.
 */

type Code = number | string;

/** A picture taken on site; `linkUrl` is its panorama page. */
export type SurveyImage = { url: string; linkUrl?: string | null };

/** A category of pictures taken on site; without a title, a single picture. */
export type SurveyEntry = { title?: string | null; images?: SurveyImage[] | null; url?: string | null };

/** What agents earn for showing the estate, in yuan. */
export type TakeLookAward = {
  id?: string | null;
  isShowOutPrize?: boolean;
  isShowInPrize?: boolean;
  inPrize?: number | string | null;
  outPrize?: number | string | null;
  startTime?: string | null;
  endTime?: string | null;
};

export type EstateNotes = {
  id?: string | null;
  newHouseId?: string;
  noteName?: string | null;
  noteUrl?: string | null;
  updateTime?: string | null;
};

export type HouseInfo = {
  name?: string;
  newHouseName?: string;
  /** Yuan per square metre. Without a price: empty, 0 or a text with "暂无". */
  price?: string | number | null;
  /** The room counts of the estate's house types, such as "2/3/4". */
  buildingType?: string | null;
  houseArea?: string | null;
  propertyType?: Code;
  houseKeeperType?: Code;
  buildingStatus?: Code;
  isVr?: boolean;
  tagList?: string[] | null;
  projectPrizeRuleVO?: TakeLookAward | null;
  updateTime?: string | null;
  openDate?: string | null;
  checkDate?: string | null;
  newHouseLevel?: string | null;
  newHouseLevelId?: Code | null;
  newHouseLevelDesc?: string | null;
  isWarning?: boolean;
  warningDesc?: string | null;
  buildingBreaks?: string | null;
  buildingAdress?: string | null;
  adress?: string | null;
  saleAdress?: string | null;
  countryAreaName?: string | null;
  tradeAreaName?: string | null;
  gcjLongitude?: string | null;
  gcjLatitude?: string | null;
  developer?: string | null;
  equityYears?: Code | null;
  volumeRata?: Code | null;
  greenRata?: Code | null;
  houseNum?: Code | null;
  parkNum?: Code | null;
  propertyCpy?: string | null;
  propertyFee?: Code | null;
  heatMethod?: Code | null;
  weg?: Code | null;
  /** Whether customers can see the estate. */
  isShowOutSide?: boolean;
  /** Whether the user can change `isShowOutSide`. */
  showOutsideIsEdit?: boolean;
  isAllowReport?: boolean;
  /** Whether the user follows the estate. */
  isAttention?: boolean;
  noteOutputVO?: EstateNotes | null;
  survery?: SurveyEntry[] | null;
  /** Pictures taken at the estate, shown if the backend sends no `survery`. */
  image?: { url: string; id?: string }[] | null;
};

export type TimelineStage = { title?: string; date?: string | null; isRuning?: boolean };

export type PhotoCategory = { title: string; images?: string[] | null };

export type HouseTypeItem = {
  id: string;
  houseId?: string;
  image?: string | null;
  isVr?: boolean;
  /** 0 on sale, 1 not yet on sale, 2 sold out. */
  saleStatus?: number;
  name?: string;
  title?: string;
  houseType?: string | null;
  houseInfo?: string | null;
  orientation?: string | null;
  /** With or without "m²". */
  area?: string | number | null;
  /** In 万: 120 or "约120万". Without a price: empty, 0 or a text with "暂无". */
  price?: string | number | null;
};

export type HouseTypeGroup = { title: string; houseList?: HouseTypeItem[] | null };

/** An estate's house types in one list. Each title's types start at the index `beforeNumber`. */
export type HouseTypeCatalogue = {
  titleList?: { title: string; beforeNumber: number }[] | null;
  houseList?: HouseTypeItem[] | null;
};

export type EstateNewsItem = {
  id: string;
  date?: string | null;
  /** 1 data updated, 2 promotion, 3 new price, 4 opening. */
  tag?: number;
  title?: string;
  content?: string | null;
  images?: string[] | null;
};

export type SellingPoint = {
  title?: string;
  content?: string | null;
  icon?: string | null;
  activeIcon?: string | null;
  images?: { url: string }[] | null;
};

export type BuildingSummary = {
  image?: string | null;
  infoList?: { buildingName?: string; unitNum?: Code; isHasCFT?: boolean; HouseNum?: Code }[] | null;
};

export type CustomerRule = {
  takeLookTime?: string | null;
  reportTime?: string | null;
  reportNumber?: string | null;
  developerReset?: Code | null;
  /** In hours. */
  reportProtectTime?: Code | null;
  /** In days. */
  takeLookProtectTime?: Code | null;
  /** The rule for revisits, as JSON. */
  takeLookAgain?: string | null;
  /** In days. */
  groupBuyProtectTime?: Code | null;
  customerConform?: string | null;
};

export type IncentivePolicy = {
  incentivePolicy?: string | null;
  incentivePolicyEffectiveTime?: string | null;
  incentivePolicyUpdateTime?: string | null;
};

export type CommissionPolicy = {
  commissionPolicy?: string | null;
  commissionPolicyDisclaimers?: string | null;
  commissionPolicyEffectiveTime?: string | null;
  commissionPolicyUpdateTime?: string | null;
};

export type RolePerson = {
  id?: string | null;
  name?: string;
  image?: string | null;
  groupName?: string | null;
  /** Despite its name, true for people who have left. */
  isValid?: boolean;
  phoneNumber?: string | null;
};

export type RoleGroup = { title?: string | null; list?: RolePerson[] | null };

export type CoopCompany = {
  coopCompanyId?: string | null;
  coopCompanyName?: string;
  coopCompanyContactName?: string | null;
  coopCompanyContactPhone?: string | null;
  coopCompanyRemarks?: string | null;
};

/** Everything that an estate's page shows, except the surroundings. */
export type NewHouseDetail = {
  houseInfo?: HouseInfo | null;
  buildingTimeLine?: TimelineStage[] | null;
  buildingPhoto?: PhotoCategory[] | null;
  houseTypeIntroduce1?: HouseTypeGroup[] | HouseTypeCatalogue | null;
  houseTypeIntroduce?: HouseTypeGroup[] | HouseTypeCatalogue | null;
  buildingDynamic?: { dynamicList?: EstateNewsItem[] | null; total?: number } | null;
  buildingSell?: SellingPoint[] | null;
  buildingInfo?: BuildingSummary | null;
  CustomerRule?: CustomerRule | null;
  inspiritPolicyInfo?: IncentivePolicy | null;
  commissionPolicyInfo?: CommissionPolicy | null;
  roleInfo?: RoleGroup[] | null;
  coopCompanyInfo?: CoopCompany | null;
  contractFileInfo?: unknown;
};

export type AlbumImage = { id: string; url: string };

/** A tab of the album or of the house types. The first tab has all categories, the others have one each. */
type Tab<Category> = {
  title: string;
  num: number;
  listData?: (Category & { title: string; num: number })[] | null;
};

export type AlbumTab = Tab<{ images?: AlbumImage[] | null }>;
export type HouseTypeTab = Tab<{ houseList?: HouseTypeItem[] | null }>;

/** An album tab with all its pictures in one list, for the poster maker. */
export type SharePhotoTab = {
  title: string;
  num: number;
  images: (AlbumImage & { selectedNum: number })[];
};

export type HouseTypeDetail = {
  houseTypeInfo?: Pick<
    HouseTypeItem,
    'name' | 'houseType' | 'saleStatus' | 'price' | 'area' | 'orientation'
  > | null;
  swiperList?: {
    /** The panorama's picture, then the address of its page. */
    vr?: string[] | null;
    houseType?: string[] | null;
    images?: string[] | null;
    listImages?: { roomName: Code; cellImgUrl: string }[] | null;
  } | null;
};

export type BuildingBlock = {
  image?: string[] | null;
  buildingName?: string;
  openDate?: string | null;
  checkData?: string | null;
  unitNum?: Code | null;
  floorNum?: Code | null;
  houseNum?: Code | null;
  construction?: Code | null;
  /** Pictures of the pre-sale certificates. */
  salePic?: (string | { url: string })[] | null;
  houseList?: HouseTypeItem[] | null;
};

/** The buildings of one sale status, whose code is in `categroyName`. */
export type BuildingCategory = { categroyName: string; buidingList?: BuildingBlock[] | null };

export type PosterBackground = { id: string; imageUrl: string; posterBgColor?: string | null };

export type SurroundingsCategory = { typeCode: string; typeName: string };

export type SurroundingsPoi = {
  name: string;
  address?: string | null;
  /** In metres. */
  distance?: number | string;
  /** Longitude and latitude, joined by a comma. */
  location?: string | null;
};

export type SurroundingsGroup = { typeName: string; roundList?: SurroundingsPoi[] | null };
