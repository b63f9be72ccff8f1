/*
 * Gathers the requests of estate management, from lists and details to contracts, follow-ups,
 * audits and the dictionary of estates. All but editEstateDetail go through the local get and
 * post, directly or by way of pageOfEstate. Both helpers allow null in the type of the answer, so
 * callers have to cope with a success that brings no content. Errors aren't handled here and reach
 * the caller through the promise.
 */
import { ApiPaths } from '@/core/ApiPaths';
import { httpRequest } from '@/core/httpRequest';
import type { PageResult } from '@/core/types';
import type { DictionaryEstateEntry } from '@/state/estate/types';
import type { EstateEditRecord, EstateRecord } from '@/state/houseEdit/types';
import type {
  CaseUserRow,
  CityArea,
  ContractUploadBody,
  CooperativeEstateItem,
  CooperativeEstateQuery,
  EstateAudit,
  EstateBaseInfo,
  EstateBaseRecord,
  EstateContractInfo,
  EstateFollowRecord,
  EstateFullInfo,
  EstateListItem,
  EstateListQuery,
  EstateReview,
  RejectRecord,
  TradeArea,
} from './types';

interface EstatePage {
  id: string;
  page: number;
  size: number;
}

/**
 * Gives no method, so httpRequest's default applies. The loading flag stays false unless a caller
 * sets it.
 */
const get = <Answer>(url: string, params?: object, isShowLoading = false) =>
  httpRequest<Answer | null>({ url, params, isShowLoading });

const post = <Answer>(url: string, params: object) =>
  httpRequest<Answer | null>({ url, method: 'POST', params });

/**
 * Makes a paged request from a URL, with the row type chosen where the entry is declared. Just id,
 * page and size are picked from the argument, so further fields of the caller's object aren't
 * sent.
 */
const pageOfEstate =
  <Row>(url: string) =>
  ({ id, page, size }: EstatePage) =>
    get<PageResult<Row>>(url, { id, page, size });

/** The requests of estate management. */
export const EstateApi = {
  getEstateList: (query: EstateListQuery) => post<PageResult<EstateListItem>>(ApiPaths.getEstateList, query),
  addEstateDetail: (record: EstateBaseRecord) => post<unknown>(ApiPaths.saveEstateDetail, record),
  // Shares its path with addEstateDetail and differs by the method PUT. It calls httpRequest
  // itself because post has its method fixed.
  editEstateDetail: (record: EstateBaseRecord) =>
    httpRequest<unknown>({ url: ApiPaths.saveEstateDetail, method: 'PUT', params: record }),
  // The answer has the type that both saves take, so a record can be read, changed and sent back.
  // An omitted isShowLoading arrives in get as undefined, which its default turns into false.
  getEditEstateDetail: (id: string, isShowLoading?: boolean) =>
    get<EstateBaseRecord>(ApiPaths.getEditEstateDetail, { id }, isShowLoading),

  getEstateDetailFullInfo: (id: string) => get<EstateFullInfo>(ApiPaths.getEstateDetailFullInfo, { id }),
  getEstateDetailContractInfo: (id: string) =>
    get<EstateContractInfo>(ApiPaths.getEstateDetailContractInfo, { id }),
  getEstateDetailBaseInfo: (id: string) => get<EstateBaseInfo>(ApiPaths.getEstateDetailBaseInfo, { id }),
  /** The estate's page in the catalogue, with what only its managers see. */
  getEstateReview: (houseId: string) => get<EstateReview>('/newHouse/detail', { houseId }),
  getEstateDetailFollowInfo: pageOfEstate<EstateFollowRecord>(ApiPaths.getEstateDetailFollowInfo),

  uploadContract: (body: ContractUploadBody) => post<unknown>(ApiPaths.uploadContract, body),
  addEstateFollow: (body: { id: string; content: string }) => post<unknown>(ApiPaths.addEstateFollow, body),
  getContractRejectList: pageOfEstate<RejectRecord>(ApiPaths.getContractRejectList),
  getEstateRejectList: pageOfEstate<RejectRecord>(ApiPaths.getEstateRejectList),
  verifyContract: (body: EstateAudit) => post<unknown>(ApiPaths.verifyEstateContract, body),

  /** The districts of the user's city. */
  getCityArea: () => get<{ cityAreaList?: CityArea[] | null }>(ApiPaths.getEstateCityArea),
  getTradeArea: (body: { cityAreaCode: string; cityAreaId: string }) =>
    post<TradeArea[]>(ApiPaths.getEstateTradeArea, body),

  postHouseManageHouseDetail: (body: { houseId: string }) =>
    post<EstateRecord>(ApiPaths.postHouseManageHouseDetail, body),
  // The body is typed as a plain object, so the compiler doesn't check its fields here; whoever
  // builds it has to get them right.
  postHouseManageEditHouseDetail: (body: object) =>
    post<unknown>(ApiPaths.postHouseManageEditHouseDetail, body),
  postHouseManageCaseUserList: (body: {
    page: number;
    size: number;
    caseUserType: string;
    userName: string;
  }) => post<PageResult<CaseUserRow>>(ApiPaths.postHouseManageCaseUserList, body),
  // The cooperativeEstate list of estateCreators pages through this one, not through
  // getEstateList.
  postHouseManageNewHouseList: (body: CooperativeEstateQuery) =>
    post<PageResult<CooperativeEstateItem>>(ApiPaths.postHouseManageNewHouseList, body),
  /** Whether the picture carries a watermark. */
  postHouseImageHasMark: (body: { url: string }) => post<boolean>(ApiPaths.postHouseImageHasMark, body),
  // The edited fields travel flat beside isEdit and the two ids, not in an object of their own.
  // All three extras are required, so a record from the form isn't enough by itself.
  postHouseManageUpdateHouseDetail: (
    body: EstateEditRecord & { isEdit: boolean; newHouseId: string; dictionaryId: string },
  ) => post<unknown>(ApiPaths.postHouseManageUpdateHouseDetail, body),

  postDictionaryNewHouseList: (body: { page: number; size: number; newHouseName: string }) =>
    post<PageResult<DictionaryEstateEntry>>(ApiPaths.postDictionaryNewHouseList, body),
  // Takes the id as id, whereas postHouseManageHouseDetail wants houseId. Both answer with an
  // EstateRecord, so the same code can read either.
  postDictionaryNewHouseDetail: (body: { id: string }) =>
    post<EstateRecord>(ApiPaths.postDictionaryNewHouseDetail, body),
};
