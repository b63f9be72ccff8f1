import { comingSoon } from '@/component/comingSoon';
import type { Pages } from '@/core/routes';

declare module '@/core/routes' {
  interface RouteParams {
    ProjectAwardTabList: undefined | { isCheck?: boolean };
    /** `tabIndex`: 0 applicable, 1 applied, 2 audit */
    ProjectAwardDetail: { takeLookId: string; tabIndex?: number; isCheck?: boolean; tabText?: string };
    ProjectTakeLookAwardList: { houseId?: string };
    /** `type`: 0 batch confirm, 1 batch audit */
    ProjectAwardBatchList: { type: number };
  }
}

export const projectAwardPages = {
  ProjectAwardTabList: comingSoon('可申请列表'),
  ProjectAwardDetail: comingSoon('项目奖详情'),
  ProjectTakeLookAwardList: comingSoon('带看奖详情'),
  ProjectAwardBatchList: comingSoon('批量确认'),
} satisfies Pages;
