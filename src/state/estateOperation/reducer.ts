import { createSlice } from '@/store/createSlice';
import { sliceList } from '@/store/sliceList';
import { RefreshState } from '@/utils/RefreshState';
import { type OrderLists, orderLists } from './lists';
import type {
  FollowInfoEntry,
  OperationListItem,
  ProjectScheduleEntry,
  ReportDetail,
  SignSaleDetail,
  SubscribeDetail,
} from './types';

/** The order lists, one open order of each kind, and the pages of its history. A detail without a key is none. */
export interface EstateOperationState extends OrderLists {
  tabIndex: number;
  /** Whose details these are, or will be. */
  reportDetailId: string;
  subscribeDetailId: string;
  initialInfoId: string;
  reportDetail: Partial<ReportDetail>;
  subscribeDetail: Partial<SubscribeDetail>;
  /** A draft signing or a sale. */
  initialInfo: Partial<SignSaleDetail>;
  /** The report whose history this is. */
  projectScheduleId: string;
  projectScheduleArray: ProjectScheduleEntry[];
  projectSchedulePage: number;
  projectScheduleLoading: RefreshState;
  /** The subscription whose notes these are. */
  followInfoId: string;
  followInfoList: FollowInfoEntry[];
  followInfoPage: number;
  followInfoLoading: RefreshState;
}

const noSubscription = {
  subscribeDetailId: '',
  subscribeDetail: {},
  initialInfoId: '',
  initialInfo: {},
  projectScheduleId: '',
  projectScheduleArray: [],
  projectSchedulePage: 1,
  projectScheduleLoading: RefreshState.Idle,
  followInfoId: '',
  followInfoList: [],
  followInfoPage: 1,
  followInfoLoading: RefreshState.Idle,
};

const initialState: EstateOperationState = {
  ...orderLists.initialState,
  ...noSubscription,
  tabIndex: 0,
  reportDetailId: '',
  reportDetail: {},
};

export const projectSchedule = sliceList<EstateOperationState, ProjectScheduleEntry>({
  type: 'ESTATE_OPERATION_SCHEDULE',
  // The id may be that of the order.
  keyOf: ({ id, occurTime, action }) => `${id} ${occurTime} ${action}`,
  fields: {
    page: 'projectSchedulePage',
    rows: 'projectScheduleArray',
    loading: 'projectScheduleLoading',
  },
});

export const followInfo = sliceList<EstateOperationState, FollowInfoEntry>({
  type: 'ESTATE_FOLLOW_INFO',
  keyOf: ({ id }) => id,
  fields: { page: 'followInfoPage', rows: 'followInfoList', loading: 'followInfoLoading' },
});

export const estateOperationReducer = createSlice(initialState, {
  ...orderLists.handlers,
  ...projectSchedule.handlers,
  ...followInfo.handlers,
  ESTATE_OPERATION_SWITCH_TAB: ['tabIndex'],
  ESTATE_OPERATION_CHANGE_PARA: { key: 'paraType', value: 'paraValue' },
  ESTATE_OPERATION_TAKE_LOOK_RELOAD: ({ listData }: { listData: OperationListItem[] }) => ({
    takeLookListData: listData,
  }),
  // The open orders stay: below the lists there may be pages that show them, and each empties its own place.
  RESET_ESTATE_OPERATION_STATE: () => ({ ...orderLists.initialState, tabIndex: 0 }),
  ESTATE_OPERATION_REPORT_DETAIL: ['reportDetail'],
  ESTATE_OPERATION_REPORT_DETAIl_CLEAR: ({ reportDetailId = '' }: { reportDetailId?: string }) => ({
    reportDetailId,
    reportDetail: {},
  }),
  ESTATE_OPERATION_SUBSCRIBE_DETAIL: ['subscribeDetail'],
  ESTATE_DRAFT_DETAIL_INFO: ['initialInfo'],
  ESTATE_FINISHEDSALE_DETAIL_INFO: ['initialInfo'],
  ESTATE_OPERATION_REPORT_CLEAR: ({ detail = noSubscription }: { detail?: Partial<EstateOperationState> }) =>
    detail,
});
