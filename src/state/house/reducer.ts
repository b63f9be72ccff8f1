import { createSlice } from '@/store/createSlice';
import { RefreshState } from '@/utils/RefreshState';
import type {
  AlbumTab,
  BuildingCategory,
  BuildingSummary,
  CommissionPolicy,
  CoopCompany,
  CustomerRule,
  EstateNewsItem,
  HouseInfo,
  HouseTypeCatalogue,
  HouseTypeDetail,
  HouseTypeGroup,
  HouseTypeTab,
  IncentivePolicy,
  PhotoCategory,
  PosterBackground,
  RoleGroup,
  SellingPoint,
  SharePhotoTab,
  SurroundingsCategory,
  SurroundingsGroup,
  SurroundingsPoi,
  SurveyEntry,
  TimelineStage,
} from './types';

/** What `HOUSE_UPDATEINFO` replaces. */
export interface HouseDetailState {
  /** Has no key until the estate is there. */
  houseData: HouseInfo;
  houseSurveyArray: SurveyEntry[];
  houseTimeAxis: TimelineStage[];
  houseFloorPhotos: PhotoCategory[];
  houseFloorPhotosTotal: number;
  houseTypeIntroduce: HouseTypeGroup[] | HouseTypeCatalogue;
  houseDynamicArray: EstateNewsItem[];
  houseDynamicCount: number;
  houseSellingPoint: SellingPoint[];
  houseFloorInfo: BuildingSummary;
  houseClientRule: CustomerRule;
  houseIncentivePolicyInfo: IncentivePolicy;
  houseCommissionPolicyInfo: CommissionPolicy;
  houseRoleArray: RoleGroup[];
  houseCoopCompanyInfo: CoopCompany;
}

/** One estate, as its page shows it. */
export interface HouseState extends HouseDetailState {
  /** The estate that was asked for; everything in the slice but the downloads belongs to it. */
  houseId: string;
}

/** Also what only its other pages show, or parts that load by themselves. */
export interface HouseSlice extends HouseState {
  houseBuildingList: BuildingCategory[];
  houseTypePhotoList: HouseTypeTab[];
  /** The house type that was asked for. */
  houseTypeId: string;
  houseTypeInfo: HouseTypeDetail;
  /** The news of the four kinds, and the states of their lists. */
  houseDynamicList: EstateNewsItem[];
  houseDynamicList1: EstateNewsItem[];
  houseDynamicList2: EstateNewsItem[];
  houseDynamicList3: EstateNewsItem[];
  floorDynamicLoadStatus: RefreshState[];
  houseFloorPhotoList: AlbumTab[];
  shareFloorPhotoList: SharePhotoTab[];
  shareBackgroundList: PosterBackground[];
  /** What is around the estate, by category code: the nearest places, and all in groups. */
  houseAroundTab: SurroundingsCategory[];
  houseAroundInfo: Record<string, SurroundingsPoi[]>;
  houseAroundDetail: Record<string, SurroundingsGroup[]>;
  /** The estates whose notes are being downloaded. */
  pdfDownLoadList: string[];
}

const noNews = {
  houseDynamicList: [],
  houseDynamicList1: [],
  houseDynamicList2: [],
  houseDynamicList3: [],
  floorDynamicLoadStatus: Array<RefreshState>(4).fill(RefreshState.Idle),
};

const noDetail: HouseDetailState = {
  houseData: {},
  houseSurveyArray: [],
  houseTimeAxis: [],
  houseFloorPhotos: [],
  houseFloorPhotosTotal: 0,
  houseTypeIntroduce: {},
  houseDynamicArray: [],
  houseDynamicCount: 0,
  houseSellingPoint: [],
  houseFloorInfo: {},
  houseClientRule: {},
  houseIncentivePolicyInfo: {},
  houseCommissionPolicyInfo: {},
  houseRoleArray: [],
  houseCoopCompanyInfo: {},
};

const noEstate: Omit<HouseSlice, 'houseId' | 'pdfDownLoadList'> = {
  ...noDetail,
  houseBuildingList: [],
  houseTypePhotoList: [],
  houseTypeId: '',
  houseTypeInfo: {},
  ...noNews,
  houseFloorPhotoList: [],
  shareFloorPhotoList: [],
  shareBackgroundList: [],
  houseAroundTab: [],
  houseAroundInfo: {},
  houseAroundDetail: {},
};

const initialState: HouseSlice = { ...noEstate, houseId: '', pdfDownLoadList: [] };

const shown = ['houseId', ...Object.keys(noDetail)] as (keyof HouseState)[];

export const estateOf = (slice: HouseState) =>
  Object.fromEntries(shown.map((name) => [name, slice[name]])) as unknown as HouseState;

export const houseReducer = createSlice(initialState, {
  HOUSE_CLEAR: ({ houseId = '' }: { houseId?: string }) => ({ ...noEstate, houseId }),
  HOUSE_UPDATEINFO: ({ type: _, ...detail }: HouseDetailState & { type: string }) => detail,
  HOUSE_ATTENTION: ['houseData'],
  HOUSE_BUILDING_INFO: ['houseBuildingList'],
  HOUSE_TYPE_PHOTOS: ['houseTypePhotoList'],
  HOUSE_TYPE_INFO: ['houseTypeInfo', 'houseTypeId'],
  FLOOR_DYNAMIC: ['houseDynamicList'],
  FLOOR_DYNAMIC1: ['houseDynamicList1'],
  FLOOR_DYNAMIC2: ['houseDynamicList2'],
  FLOOR_DYNAMIC3: ['houseDynamicList3'],
  FLOOR_DYNAMIC_LOADSTATUS: ['floorDynamicLoadStatus'],
  HOUSE_CLEAR_DYNAMIC: () => noNews,
  HOUSE_FLOOR_PHOTOS: ['houseFloorPhotoList', 'shareFloorPhotoList'],
  HOUSE_SELLING_POINT: ['houseSellingPoint'],
  HOUSE_SHARE_BACKGROUND: ['shareBackgroundList'],
  HOUSE_LOCATION_AROUND_TAB: ['houseAroundTab'],
  HOUSE_LOCATION_AROUND_INFO: ['houseAroundInfo'],
  HOUSE_LOCATION_AROUND_DETAIL: ['houseAroundDetail'],
  HOUSE_PDF_DOWNLOAD_LIST: ['pdfDownLoadList'],
});
