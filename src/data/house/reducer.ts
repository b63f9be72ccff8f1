import { sliceReducer } from '@/store/sliceReducer';
import type {
  BuildingSummary,
  CommissionPolicy,
  CoopCompany,
  CustomerRule,
  EstateNewsItem,
  HouseInfo,
  HouseTypeCatalogue,
  HouseTypeGroup,
  IncentivePolicy,
  PhotoCategory,
  RoleGroup,
  SellingPoint,
  SurroundingsCategory,
  SurroundingsGroup,
  SurroundingsPoi,
  SurveyEntry,
  TimelineStage,
} from './types';

/** The estate's data, as stored by `HOUSE_UPDATEINFO`. */
export interface HouseDetailState {
  /** Empty until the estate is loaded. */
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

/** The estate that a page shows. */
export interface HouseState extends HouseDetailState {
  /** The requested estate's id. Another id clears the rest of the slice, except the downloads. */
  houseId: string;
}

/** `HouseState` with the surroundings, which load separately, and the downloads. */
interface HouseSlice extends HouseState {
  houseAroundTab: SurroundingsCategory[];
  /** The nearest places, by category code. */
  houseAroundInfo: Record<string, SurroundingsPoi[]>;
  /** All places around the estate, grouped by type, for each category code. */
  houseAroundDetail: Record<string, SurroundingsGroup[]>;
  /** The estate notes (楼盘笔记, a PDF) that are being downloaded, by `downloadKey`. */
  pdfDownLoadList: string[];
}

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
  houseAroundTab: [],
  houseAroundInfo: {},
  houseAroundDetail: {},
};

const initialState: HouseSlice = { ...noEstate, houseId: '', pdfDownLoadList: [] };

const shown = ['houseId', ...Object.keys(noDetail)] as (keyof HouseState)[];

export const estateOf = (slice: HouseState) =>
  Object.fromEntries(shown.map((name) => [name, slice[name]])) as unknown as HouseState;

export const houseReducer = sliceReducer(initialState, {
  HOUSE_CLEAR: ({ houseId = '' }: { houseId?: string }) => ({ ...noEstate, houseId }),
  HOUSE_UPDATEINFO: ({ type: _, ...detail }: HouseDetailState & { type: string }) => detail,
  HOUSE_ATTENTION: ['houseData'],
  HOUSE_LOCATION_AROUND_TAB: ['houseAroundTab'],
  HOUSE_LOCATION_AROUND_INFO: ['houseAroundInfo'],
  HOUSE_LOCATION_AROUND_DETAIL: ['houseAroundDetail'],
  HOUSE_PDF_DOWNLOAD_LIST: ['pdfDownLoadList'],
});
