import type { Pages } from '@/core/routes';

declare module '@/core/routes' {
  interface RouteParams {
    /** `isApplied` begins with what the agent has applied for */
    ProjectAwardTabList: undefined | { isCheck?: boolean; isApplied?: boolean };
    /** `status`: as the row shows it from which the award is opened; `tabIndex`: 0 applicable, 1 applied, 2 audit */
    ProjectAwardDetail: {
      takeLookId: string;
      status?: number | null;
      tabIndex?: 0 | 1 | 2;
      isCheck?: boolean;
      tabText?: string;
    };
    ProjectTakeLookAwardList: { houseId?: string };
    /** `type`: 0 batch confirm, 1 batch audit */
    ProjectAwardBatchList: { type: number };
  }
}

export const projectAwardPages = {
  ProjectAwardTabList: () => import('./ProjectAwardTabList'),
  ProjectAwardDetail: () => import('./ProjectAwardDetail'),
  ProjectTakeLookAwardList: () => import('./ProjectTakeLookAwardList'),
  ProjectAwardBatchList: () => import('./ProjectAwardBatchList'),
} satisfies Pages;
