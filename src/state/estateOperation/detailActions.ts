/*
 * Loads the open report, subscription, draft signing or sale into the estateOperation slice, pages
 * through an order's schedule and notes, and sends what users submit. Each record loader reads the
 * id held in the slice and has an action that puts a new id there with an empty detail; the answer
 * then fills that detail. Subscriptions and deals share one place, drafts and sales another, so
 * their held ids carry a mark. Submissions leave the slice alone and hand the request's promise
 * back.
 */
import type { PageResult } from '@/core/types';
import { ActionTypes } from '@/store/ActionTypes';
import { listCreators } from '@/store/listCreators';
import { recordLoader } from '@/store/recordLoader';
import type { RootState } from '@/store/rootReducer';
import type { AppThunk } from '@/store/types';
import { EstateOperationApi } from './EstateOperationApi';
import { DEAL, SALE, signSalePlace, subscribePlace } from './places';
import { type EstateOperationState, followInfo, projectSchedule } from './reducer';
import type { PhoneAccessQuery, SubscribeDetail } from './types';

/**
 * With a detail, only the fields named in it change. Without one the key is undefined, so the
 * reducer's default applies and subscription, signing, schedule and notes are all emptied.
 */
const clearPlace = (detail?: Partial<EstateOperationState>) => ({
  type: ActionTypes.ESTATE_OPERATION_REPORT_CLEAR,
  detail,
});

/**
 * Empties the report and notes whose detail comes next; the default '' means that none is
 * expected.
 */
export const clearEstateReportDetail = (reportDetailId = '') => ({
  type: ActionTypes.ESTATE_OPERATION_REPORT_DETAIl_CLEAR,
  reportDetailId,
});

/** Empties all that the pages of subscriptions, draft signings and sales use. */
export const clearEstateDetailInfo = () => clearPlace();

/**
 * The id changes in the same action that empties the detail, so the former report never stands
 * under the new id. An answer of null is stored as {}, which counts as no detail.
 */
export const getReportDetail = recordLoader({
  heldId: ({ estateOperation }) => estateOperation.reportDetailId,
  hold: clearEstateReportDetail,
})(EstateOperationApi.reportDetail, (reportDetail) => ({
  type: ActionTypes.ESTATE_OPERATION_REPORT_DETAIL,
  reportDetail: reportDetail ?? {},
}));

type Request<Answer> = (id: string) => Promise<Answer>;

/**
 * Cuts the mark off before the backend is asked: with DEAL, 'deal.42' requests '42'. It cuts by
 * length without looking, so the place must have been built with the same mark.
 */
const placedAs =
  <Answer>(mark: string, request: Request<Answer>): Request<Answer> =>
  (place) =>
    request(place.slice(mark.length));

/**
 * Both loaders below share this place. Subscription 42 is held as '42' and its deal as 'deal.42',
 * so changing from one view to the other counts as a different record.
 */
const subscription = recordLoader({
  heldId: ({ estateOperation }) => estateOperation.subscribeDetailId,
  hold: (subscribeDetailId) => clearPlace({ subscribeDetailId, subscribeDetail: {} }),
});
const subscriptionIs = (subscribeDetail: SubscribeDetail | null) => ({
  type: ActionTypes.ESTATE_OPERATION_SUBSCRIBE_DETAIL,
  subscribeDetail: subscribeDetail ?? {},
});
const loadSubscription = subscription(EstateOperationApi.subscribeDetail, subscriptionIs);
const loadDeal = subscription(placedAs(DEAL, EstateOperationApi.agentDetail), subscriptionIs);

/**
 * The same isDeal has to choose both the loader and the place: loadDeal would cut five characters
 * from an unmarked id.
 */
export const getSubscribeDetail = (id: string, isDeal = false) =>
  (isDeal ? loadDeal : loadSubscription)(subscribePlace(id, isDeal));

/**
 * A draft is held under its bare id and a sale under 'sale.' and its id, since both fill
 * initialInfo.
 */
const signSale = recordLoader({
  heldId: ({ estateOperation }) => estateOperation.initialInfoId,
  hold: (initialInfoId) => clearPlace({ initialInfoId, initialInfo: {} }),
});
export const estateDraftDetailInfo = signSale(EstateOperationApi.getEstateDraftDetailInfo, (initialInfo) => ({
  type: ActionTypes.ESTATE_DRAFT_DETAIL_INFO,
  initialInfo: initialInfo ?? {},
}));
const loadSale = signSale(placedAs(SALE, EstateOperationApi.getFinishedSaleDetailInfo), (initialInfo) => ({
  type: ActionTypes.ESTATE_FINISHEDSALE_DETAIL_INFO,
  initialInfo: initialInfo ?? {},
}));

export const estateFinishedSaleDetailInfo = (id: string) => loadSale(signSalePlace(id, true));

const isKeptFor = (key: 'projectScheduleId' | 'followInfoId', id: string) => ({
  type: ActionTypes.ESTATE_OPERATION_CHANGE_PARA,
  paraType: key,
  paraValue: id,
});

/** An answer that doesn't say how many there are is none. */
const ifCounted = <Row>(reply: PageResult<Row>) =>
  (reply?.totalRecords ?? null) === null ? undefined : reply;

const schedule = listCreators(({ estateOperation }: RootState) => estateOperation, projectSchedule, {
  request: (_slice, reportId: string) => (paging) =>
    EstateOperationApi.projectSchedule({ ...paging, reportId }).then(ifCounted),
});

/**
 * Starts the history of a report from the beginning; loadProjectSchedule goes through the same
 * list but doesn't touch projectScheduleId.
 */
export const refreshProjectSchedule =
  (reportId: string): AppThunk<Promise<void>> =>
  (dispatch) => {
    // The owner is noted before the request starts, so while rows are on their way the slice
    // already names the report they belong to.
    dispatch(isKeptFor('projectScheduleId', reportId));
    return dispatch(schedule.reload(reportId));
  };
export const loadProjectSchedule = schedule.load;

const notes = listCreators(({ estateOperation }: RootState) => estateOperation, followInfo, {
  request: (_slice, sourceId: string) => (paging) =>
    EstateOperationApi.followInfo({ ...paging, sourceId, sourceType: 3 }).then(ifCounted),
});

export const refreshFollowInfo =
  (subscribeId: string): AppThunk<Promise<void>> =>
  (dispatch) => {
    // As with the schedule, the id comes first, so that the notes aren't put down to the
    // subscription opened before.
    dispatch(isKeptFor('followInfoId', subscribeId));
    return dispatch(notes.reload(subscribeId));
  };
export const loadFollowInfo = notes.load;

/** Sends what the user submits and answers as the request does. */
const submission =
  <Body>(request: (body: Body) => Promise<unknown>) =>
  (body: Body): AppThunk<Promise<unknown>> =>
  () =>
    request(body);

/**
 * A submission passes on the body alone, so the loading flag set in EstateOperationApi applies: on
 * for the two report requests.
 */
export const postCheckReport = submission(EstateOperationApi.checkReport);
export const postInvalidReport = submission(EstateOperationApi.invalidReport);
export const postAddSubscribeInfo = submission(EstateOperationApi.addSubscribeInfo);
export const postAdoptSubscribe = submission(EstateOperationApi.adoptSubscribe);
export const postRejectSubscribe = submission(EstateOperationApi.rejectSubscribe);
/**
 * invalidSubscribe takes a bare id, so it is unpacked here to let callers pass an object as they
 * do for the other submissions.
 */
export const postInvalidSubscribe = submission(({ id }: { id: string }) =>
  EstateOperationApi.invalidSubscribe(id),
);
export const changeSubscribeLog = submission(EstateOperationApi.addSubscribeLog);

/** Answers with all numbers of the customer in one text. */
export const showCustomerPhoneAll =
  (query: PhoneAccessQuery): AppThunk<Promise<string>> =>
  () =>
    EstateOperationApi.getCustomerPhoneAll({ channel: 2, ...query });
