import type { CityArea, ContractFile, TradeArea } from '@/data/estate/types';

/** 10 location map, 14 master plan, 15 house-type plan. */
export type HousePictureType = 10 | 14 | 15;

export interface NewHouseImg {
  imgName: string;
  imgType: HousePictureType;
  isFirstImg: boolean;
  newHouseId: string;
  newHouseImgUrl: string;
}

/** Fields that the backend stores as enumeration keys. The form has the text, and the key in `…Key`. */
export type EnumField =
  | 'decorationStandard'
  | 'status'
  | 'houseKeeperType'
  | 'isDevelopersRechecking'
  | 'newHouseType'
  | 'propertyFixedYear'
  | 'waterElectricity'
  | 'heatingType';

type TextField =
  | 'newHouseName'
  | 'salePrice'
  | 'developers'
  | 'newHousePreferential'
  | 'newHouseAddress'
  | 'saleAddress'
  | 'advanceReportedTime'
  | 'reportedNumber'
  | 'reportedProtectTime'
  | 'takeLookTime'
  | 'takeLookProtectTime'
  | 'confirmRole'
  | 'incentivePolicy'
  | 'plotRatio'
  | 'afforestationRate'
  | 'planningNumber'
  | 'planningParkingSpace'
  | 'houseKeeperCompany'
  | 'houseKeeperPriceStart'
  | 'houseKeeperPriceEnd';

/** Days as "2026-01-05", times of day as "09:00". */
type TimeField =
  | 'startSaleTime'
  | 'makingRoomTime'
  | 'takeLookStartTime'
  | 'takeLookEndTime'
  | 'incentivePolicyEffectiveTime';

type Value = string | number | null;

/** An estate's full record as the backend stores it. */
export type EstateRecord = Partial<Record<EnumField | TextField, Value>> &
  Partial<Record<TimeField, string | null>> &
  Partial<Record<'longitude' | 'latitude' | 'locationAddress', string>> & {
    areaCode?: string | null;
    tradeAreaId?: string | null;
    newHouseImgList?: { imgName: string; imgType: number; imgUrl: string; imgId: string }[] | null;
    contractList?: ContractFile[] | null;
    contactFields?: ContactField[] | null;
  };

/** What is uploaded as an estate's contract: 0 pictures, 1 a PDF, 2 an entry letter (进场函). */
export type ContractWay = 0 | 1 | 2;

/** The estate in the estate information form. The form stores empty lists as null. */
export type EstateEditRecord = EstateRecord &
  Partial<Record<`${EnumField}Key`, Value>> & {
    subordinateList?: string | null;
    subordinateListKey?: CityArea | null;
    tradeAreaList?: string | null;
    tradeAreaListKey?: TradeArea | null;
    contractFileUploadType?: ContractWay[] | null;
    contractFileOne?: ContractFile[] | null;
    contractFileTwo?: ContractFile[] | null;
    contractFileThree?: ContractFile[] | null;
    contractFileFour?: ContractFile[] | null;
    imageone?: NewHouseImg[] | null;
    imagetwo?: NewHouseImg[] | null;
    imagethree?: NewHouseImg[] | null;
    caseCourtList?: ContactField[] | null;
    managerList?: ContactField[] | null;
    chiefInspectorList?: ContactField[] | null;
    /** `imageone`, `imagetwo` and `imagethree` in one list, for the request. */
    imgList?: NewHouseImg[];
    contactFieldList?: ContactField[];
    countryAreaId?: string;
    countryAreaName?: string;
    tradeAreaName?: string | null;
  };

export interface MapPointResult {
  longitude: number;
  latitude: number;
  addressName: string;
}

/** A person responsible for an estate. */
export interface ContactField {
  userId: string;
  contactName?: string;
  contactPhone?: string | null;
  contactImgUrl?: string | null;
  /** "A240" on-site staff, "A231" manager, "A232" director */
  identityInfo: string;
}
