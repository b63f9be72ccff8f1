/*
 * Hands the estate pages to the shared page test, with the routes and parameters to use for each
 * of three roles. Every page in `estatePages` occurs at least once across the roles, so a new page
 * needs an entry here to keep that true. Ids that must match a record are taken from the test's
 * records, and the other estates share one fixed id.
 */
import { first } from '../../../phoneTests/records';
import { testPages } from '../../../phoneTests/testPages';
import { estatePages } from './pages';

/**
 * Fills the callbacks that the picker routes require; the result of a pick is dropped.
 */
const ignore = () => undefined;
const id = 'estate-1';

testPages(estatePages, {
  agent: ({ corrections }) => [
    ['AddErrorCorrection', { buildingAdress: '星湖街1号', houseName: '楼盘', houseId: id }],
    ['ErrorCorrectionList', { title: '我的纠错' }],
    ['ErrorCorrectionDetail', { correctId: first(corrections).id, enterIsMy: true }],
  ],
  // `verify` narrows `Estate` to its contract tab only if this role lacks the 'estateOperateBtn'
  // grant.
  auditor: ({ corrections }) => [
    ['Estate', { verify: true }],
    ['EstateRevision', { verify: true }],
    ['EstateDetail', { id, type: 1 }],
    ['EstateRejectRecordsList', { id, type: 1 }],
    ['EstateDetailRevision', { id, type: 2 }],
    ['EstateDetailFullInfoRevision', { id, type: 2 }],
    ['CommonPdfPreview', { httpPath: 'https://example.com/a.pdf', title: '合同' }],
    ['ErrorCorrectionDeal', { correctId: first(corrections).id }],
  ],
  // `EditHouseDetail` comes twice because it has two ways in: an existing estate by `id`, and a
  // new one started from a dictionary entry.
  operator: ({ estateDictionary }) => [
    ['Estate'],
    ['EstateRevision'],
    ['EstateUploadContract', { id, isEdit: true }],
    ['EditEstateDetail', { id, isEdit: true }],
    ['GetPositionOnMap'],
    ['HousePolicyEdit', { newHouseId: id, isCommissionPolicy: true }],
    ['HouseOperationLogList', { id }],
    ['EditHouseDetail', { id }],
    ['EditHouseDetail', { isEdit: false, dictionaryId: first(estateDictionary).id }],
    ['ChooseHouseUserList', { userType: 'A240', title: '联系人', selectedList: [], callBackFun: ignore }],
    ['AddNewHouse'],
    ['ChooseNewHouseList', { callBackFun: ignore }],
  ],
});
