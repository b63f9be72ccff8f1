import type { HouseInfo, NewHouseDetail } from '@/data/house/types';

/** A code, as a number or numeric string. */
type Code = number | string;

/** A row of the list "楼盘待办" (estates without a contract) or "合同楼盘" (with one). */
export interface EstateListItem {
  id: string;
  name?: string;
  /** The audit status: see `estateStatuses`. */
  status?: number;
  /** A key of the enumeration `houseKeeperType`. */
  type?: Code;
  price?: Code | null;
  adress?: string | null;
  /** The reason for a rejection, otherwise empty. */
  reason?: string | null;
}

/** A row of the list "待上架楼盘". */
export interface CooperativeEstateItem {
  id: string;
  /** The estate's id; `id` is the row's. */
  newHouseId: string;
  newHouseName?: string;
  /** The release status: see `estateStatuses`. */
  operStatus?: number;
  houseKeeperType?: Code;
  salePrice?: Code | null;
  newHouseAddress?: string | null;
  areaName?: string | null;
  tradeAreaName?: string | null;
}

type Index = number | null;

/** Filters of the estate lists: the options picked in the panel (`…Index`), and the applied values. */
export interface EstateChoices {
  statusIndex: Index;
  status?: number;
  auditStatusIndex?: Index;
  auditStatus?: number;
  priceIndex?: Index;
  /** In 万. An empty end means unlimited. */
  priceStart?: number;
  priceEnd?: number | '';
  roomsIndex?: Index;
  rooms?: number;
  outSideIndex?: Index;
  /** 1 visible to customers, 2 taken offline. */
  outSide?: number;
  tagIndex?: Index;
  tagKey?: string | number;
  levelIndex?: Index;
  levelKey?: string | number;
}

export interface EstateListQuery {
  /** 0 the estates without a contract, 1 those with one. */
  type: 0 | 1;
  page: number;
  size: number;
  regionOrName: string;
  /** The sale status; 0 for any. */
  status: number;
  auditStatus?: number;
}

export interface CooperativeEstateQuery {
  page: number;
  size: number;
  houseKeeperType: number;
  operStatus: number;
  regionOrName: string;
  /** In 万. */
  priceStart?: number;
  priceEnd?: number | '';
  room: number | null;
  status: number;
}

/** The data of the short estate form. Dates are null until they are set. */
export interface EstateBaseRecord {
  /** Undefined for a new estate. */
  id?: string;
  buildingName: string;
  /** A key of the enumeration `newHouseSaleStatus`. */
  buildingStatus: Code;
  price: number;
  openDate: string | null;
  checkDate: string | null;
  /** A key of the enumeration `houseKeeperType`. */
  propertyType: Code;
  developer: string;
  /** The district's area code. Sent to the backend, which never returns it. */
  projectRegionAreaCode?: string;
  projectRegion: string;
  projectTrade: string;
  adress: string;
  saleAdress: string;
  longitude: string;
  latitude: string;
  locationAddress: string;
}

export interface EstateBaseInfo {
  baseInfo?: {
    buildIngName?: string;
    buildIngStatus?: Code;
    price?: Code | null;
    openDatea?: string | null;
    checkDate?: string | null;
    propertyType?: Code;
    developer?: string;
  } | null;
  adressInfo?: {
    projectRegionName?: string;
    projectTradeName?: string;
    buildingAdress?: string;
    saleAdress?: string;
    longitude?: string;
    latitude?: string;
    locationAddress?: string;
  } | null;
  /** Audit statuses as strings, such as "2" for `estateAudit.passed`. */
  status?: { contractAuditStatusCode?: string; releaseAuditStatusCode?: string } | null;
}

/** 1 agreement, 2 pre-sale permit, 3 entry letter, 4 PDF. */
export type ContractFileType = 1 | 2 | 3 | 4;

export interface ContractFile {
  name: string;
  imgType: ContractFileType;
  imgUrl: string;
}

export interface EstateContractInfo {
  presellImgs?: { url: string }[] | null;
  teamworkImgs?: { url: string }[] | null;
  enterImgs?: { url: string }[] | null;
  pdfFiles?: ContractFile[] | null;
  status?: number;
  remark?: string | null;
  auditReleaseStatus?: Code;
  auditReleaseRemark?: string | null;
  /** 2 for a collection of papers, which must include the pre-sale permit; otherwise 1. */
  contractType?: number | null;
  /** The format of the agreement or entry letter: 1 pictures, 2 PDF. */
  subContractType?: number;
  /** What was submitted: 1 agreement, 2 entry letter, 3 a collection of papers. */
  agreementType?: number | null;
}

export interface ContractUploadBody {
  id: string;
  presaleImages: string[];
  teamworkImages: string[];
  enterImages: string[];
  /** 1 agreement (合作协议), 2 entry letter (进场函), 3 a collection of papers. */
  agreementType: number;
  contractType: number;
  pdfFiles: ContractFile[];
}

export interface EstateRolePerson {
  id?: string | null;
  /** Despite its name, true if the person has left. */
  isValid?: boolean;
  name?: string;
  image?: string | null;
  phoneNumber?: string | null;
}

export interface EstateFullInfo {
  baseInfo?: { projectTime?: Code; takeLookPjtTime?: Code; privilege?: string };
  planInfo?: {
    buildType?: Code | null;
    equityYears?: Code | null;
    volumeRata?: Code | null;
    greenRata?: Code | null;
    houseNum?: Code | null;
    parkNum?: Code | null;
  };
  supportInfo?: { weg?: Code; heatMethod?: Code; propertyCpy?: string; propertyFee?: Code };
  /** One group each for on-site staff, managers and directors. */
  roleInfo?: { title?: string; list?: EstateRolePerson[] | null }[];
}

export interface EstateFollowRecord {
  time?: string;
  memo?: string;
  surveyUserId?: string;
}

export interface RejectRecord {
  id: string;
  auditTime?: string;
  remark?: string;
}

export interface EstateAudit {
  houseId: string;
  /** 2 passed, 3 rejected. */
  status: 2 | 3;
  /** The reason for a rejection. */
  remark?: string;
  /** What was audited: 0 the estate's data, 1 its contract. */
  type: 0 | 1;
  contractType?: number | null;
}

export interface CityArea {
  id: string;
  name: string;
  areaCode: string;
}

export interface TradeArea {
  id: string;
  name: string;
}

export interface CaseUserRow {
  userId: string;
  avatarUrl?: string | null;
  name: string;
  phone?: string | null;
}

/** An estate's page as its reviewers see it. */
export type EstateReview = Omit<NewHouseDetail, 'houseInfo' | 'contractFileInfo'> & {
  houseInfo?:
    | (HouseInfo & {
        decorationStandard?: Code;
        isPrivacyReport?: boolean;
        locationAddress?: string | null;
        /** A code of `estateAudit`, as a text. */
        releaseAuditStatusCode?: string;
        releaseAuditStatusName?: string;
        releaseAuditTime?: string | null;
        releaseAuditRemark?: string | null;
      })
    | null;
  contractFileInfo?: { title: string; list?: (ContractFile & { id: string })[] | null }[] | null;
};

/** An entry of the estate dictionary, from which estates are created. */
export interface DictionaryEstateEntry {
  id: string;
  newHouseName?: string;
  newHouseAddress?: string;
  developer?: string | null;
  cityName?: string | null;
  areaName?: string | null;
  region?: string | null;
}
