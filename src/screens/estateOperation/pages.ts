import type { IfUnchanged } from '@/core/ifUnchanged';
import type { Pages } from '@/core/routes';
import type { ServerRecord } from '@/core/types';
import type { OperationViewFlags, ReportCustomerItem, ReportEstate } from '@/data/estateOperation/types';

interface Rejection {
  ifUnchanged?: IfUnchanged;
  /** The reason that the user typed before. The page starts with this text. */
  draft?: { current: string };
}

declare module '@/core/routes' {
  interface RouteParams {
    EstateOperation: undefined | OperationViewFlags;
    EstateAddReport: undefined | { newHouseData?: ServerRecord; newHouseId?: string };
    ReportEstateList: { selectedList?: ReportEstate[]; selectEstateList: (estates: ReportEstate[]) => void };
    ReportCustomerList: { selectCustomer: (customer: ReportCustomerItem) => void; houseIds?: string[] };
    AddCustomerPage: { selectCustomer: (customer: ReportCustomerItem) => void };
    /** `status`: the status in the list row that opens the page */
    EstateReportDetail: OperationViewFlags & { reportId: string; status?: number | null };
    /** `id`: the draft contract (草网签, `type` 0) or the sale (`type` 1) */
    EstateDraftDetail: OperationViewFlags & {
      reportId: string;
      subscribeId: string;
      id: string;
      status?: number | null;
      type: number;
    };
    AddEstateFollowInfo: { subscribeId: string };
    /** with `add`, records a viewing for `reportData`; without it, shows the viewing `id` */
    EstateTakeLookPage: OperationViewFlags & {
      add?: boolean;
      reportData?: ServerRecord;
      id?: string;
      status?: number | null;
      reportId?: string;
      /** 1: revisits can be added, 2: they can only be read, 3: neither */
      takeLookAgain?: number;
    };
    EstateTakeLookTurnBack: Rejection & { id: string };
    EstateSubscribeDetail: OperationViewFlags & {
      id: string;
      status?: number | null;
      reportId: string;
      takeLookId: string;
      /** shows the status of the whole deal instead of the subscription's */
      isAgent?: boolean;
    };
    EstateSubscribeEdit: OperationViewFlags & { reportId: string; takeLookId: string };
    /** `rejectType`: 0 report, 1 subscription */
    EstateReject: Rejection & { houseVerifyId: string; rejectType: number };
    /** `id`: the viewing */
    AddFollowupForm: { id: string };
    /** `id`: the viewing */
    EstateTakeLookAgainPage: { id: string; takeLookAgainInfo: ServerRecord };
    /** `id`: the revisit */
    EstateTakeLookAgainReject: Rejection & { id: string };
    SubscribeEditView: { id: string; subscribeDetail: ServerRecord };
    EstateSubscribeLog: { subscribeId: string };
  }
}

export const estateOperationPages = {
  EstateOperation: () => import('./list/EstateOperation'),
  EstateAddReport: () => import('./create/EstateAddReport'),
  ReportEstateList: () => import('./create/ReportEstateList'),
  ReportCustomerList: () => import('./create/ReportCustomerList'),
  AddCustomerPage: () => import('./create/AddCustomerPage'),
  EstateReportDetail: () => import('./report/EstateReportDetail'),
  EstateDraftDetail: () => import('./signing/EstateDraftDetail'),
  AddEstateFollowInfo: () => import('./follow/AddEstateFollowInfo'),
  EstateTakeLookPage: () => import('./takeLook/EstateTakeLookPage'),
  EstateTakeLookTurnBack: () => import('./reject/EstateTakeLookTurnBack'),
  EstateSubscribeDetail: () => import('./subscribe/EstateSubscribeDetail'),
  EstateSubscribeEdit: { load: () => import('./subscribe/EstateSubscribeEdit'), noSwipeBack: true },
  EstateReject: { load: () => import('./reject/EstateReject'), noSwipeBack: true },
  AddFollowupForm: () => import('./revisit/AddFollowupForm'),
  EstateTakeLookAgainPage: () => import('./revisit/EstateTakeLookAgainPage'),
  EstateTakeLookAgainReject: () => import('./reject/EstateTakeLookAgainReject'),
  SubscribeEditView: () => import('./subscribe/SubscribeEditView'),
  EstateSubscribeLog: () => import('./subscribe/EstateSubscribeLog'),
} satisfies Pages;
