/*
 * Gathers the requests about estates: lists, the sections of an estate's page, follow-ups,
 * contracts and their audits, and the records behind the edit form. Reads are typed as nullable in
 * most places, so callers have to handle an empty answer. Writes carry `changes: 'estates'`, the
 * same name that the correction lists give in `reloadOn`, together with the body field that tells
 * which estate or entry is meant. A write added without these options would differ from the others
 * here.
 */
import { ApiPaths } from '@/core/ApiPaths';
import { get, post, put } from '@/core/api';
import type { PageResult } from '@/core/types';
import type { EstateEditRecord, EstateRecord } from '@/data/estate/form/types';
import type { DictionaryEstateEntry } from '@/data/estate/types';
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
 * Makes a request function for one paged section of an estate, with the row type fixed by the
 * caller. Only `id`, `page` and `size` are picked from the argument, so further properties of the
 * object passed in aren't sent.
 */
const pageOfEstate =
  <Row>(url: string) =>
  ({ id, page, size }: EstatePage) =>
    get<PageResult<Row> | null>(url, { id, page, size });

export const EstateApi = {
  getEstateList: (query: EstateListQuery) =>
    post<PageResult<EstateListItem> | null>(ApiPaths.getEstateList, query),
  // Creating and editing share one URL and differ in the HTTP method. A new estate is identified
  // by its `buildingName`, an existing one by its `id`.
  addEstateDetail: (record: EstateBaseRecord) =>
    post<unknown>(ApiPaths.saveEstateDetail, record, {
      changes: 'estates',
      creates: '楼盘',
      identifiedBy: 'buildingName',
    }),
  editEstateDetail: (record: EstateBaseRecord) =>
    put<unknown>(ApiPaths.saveEstateDetail, record, { changes: 'estates', identifiedBy: 'id' }),
  getEditEstateDetail: (id: string) => get<EstateBaseRecord | null>(ApiPaths.getEditEstateDetail, { id }),

  getEstateDetailFullInfo: (id: string) =>
    get<EstateFullInfo | null>(ApiPaths.getEstateDetailFullInfo, { id }),
  // `codes` names the answer's fields that hold codes, among them `imgType` of the pictures. A new
  // code field in the contract's data belongs in this list too.
  getEstateDetailContractInfo: (id: string) =>
    get<EstateContractInfo | null>(
      ApiPaths.getEstateDetailContractInfo,
      { id },
      { codes: ['status', 'contractType', 'subContractType', 'agreementType', 'imgType'] },
    ),
  getEstateDetailBaseInfo: (id: string) =>
    get<EstateBaseInfo | null>(ApiPaths.getEstateDetailBaseInfo, { id }),
  /** The data of the estate's page, plus fields for its review. */
  getEstateReview: (houseId: string) =>
    get<EstateReview | null>('/newHouse/detail', { houseId }, { codes: ['imgType'] }),
  getEstateDetailFollowInfo: pageOfEstate<EstateFollowRecord>(ApiPaths.getEstateDetailFollowInfo),

  uploadContract: (body: ContractUploadBody) =>
    post<unknown>(ApiPaths.uploadContract, body, { changes: 'estates', identifiedBy: 'id' }),
  // `id` is the estate's, not that of the new follow-up, which is why `adds` accompanies `creates`
  // here but not where an estate is created.
  addEstateFollow: (body: { id: string; content: string }) =>
    post<unknown>(ApiPaths.addEstateFollow, body, {
      changes: 'estates',
      creates: '跟进',
      adds: true,
      identifiedBy: 'id',
    }),
  getContractRejectList: pageOfEstate<RejectRecord>(ApiPaths.getContractRejectList),
  getEstateRejectList: pageOfEstate<RejectRecord>(ApiPaths.getEstateRejectList),
  // The body names the estate in `houseId`, unlike the contract upload, which uses `id`.
  verifyContract: (body: EstateAudit) =>
    post<unknown>(ApiPaths.verifyEstateContract, body, { changes: 'estates', sets: { audit: 'houseId' } }),

  /** The districts of the user's city. */
  getCityArea: () => get<{ cityAreaList?: CityArea[] | null } | null>(ApiPaths.getEstateCityArea),
  getTradeArea: (body: { cityAreaCode: string; cityAreaId: string }) =>
    post<TradeArea[]>(ApiPaths.getEstateTradeArea, body, { isList: true }),

  postHouseManageHouseDetail: (body: { houseId: string }) =>
    post<EstateRecord | null>(ApiPaths.postHouseManageHouseDetail, body, { codes: ['imgType'] }),
  postHouseManageCaseUserList: (body: {
    page: number;
    size: number;
    caseUserType: string;
    userName: string;
  }) => post<PageResult<CaseUserRow> | null>(ApiPaths.postHouseManageCaseUserList, body),
  postHouseManageNewHouseList: (body: CooperativeEstateQuery) =>
    post<PageResult<CooperativeEstateItem> | null>(ApiPaths.postHouseManageNewHouseList, body, {
      codes: ['operStatus'],
    }),
  /** Whether the picture carries a watermark. */
  postHouseImageHasMark: (body: { url: string }) => post<boolean>(ApiPaths.postHouseImageHasMark, body),
  // Serves both creating and editing. With `isEdit` true, the estate is identified by
  // `newHouseId`; otherwise it counts as a new one and is identified by `newHouseName`. `isEdit`
  // itself is also sent as part of the body.
  postHouseManageUpdateHouseDetail: (
    body: EstateEditRecord & { isEdit: boolean; newHouseId: string; dictionaryId: string },
  ) =>
    post<unknown>(ApiPaths.postHouseManageUpdateHouseDetail, body, {
      changes: 'estates',
      ...(body.isEdit ? { identifiedBy: 'newHouseId' } : { creates: '楼盘', identifiedBy: 'newHouseName' }),
    }),

  postDictionaryNewHouseList: (body: { page: number; size: number; newHouseName: string }) =>
    post<PageResult<DictionaryEstateEntry> | null>(ApiPaths.postDictionaryNewHouseList, body),
  // Answers with the same `EstateRecord` type as `postHouseManageHouseDetail`, so a dictionary
  // entry and a managed estate can fill the same form. The answer can be null.
  postDictionaryNewHouseDetail: (body: { id: string }) =>
    post<EstateRecord | null>(ApiPaths.postDictionaryNewHouseDetail, body, { codes: ['imgType'] }),
};
