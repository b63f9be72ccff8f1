import { requestFor } from '@/core/httpRequest';
import { ifUnchanged } from '@/core/ifUnchanged';
import { limitConcurrency } from '@/utils/limitConcurrency';
import { ProjectAwardApi } from './ProjectAwardApi';
import type { ProjectAwardApplication, ProjectAwardDetail } from './types';

const AUDIT = 2;

type Award = ProjectAwardApplication & Pick<ProjectAwardDetail, 'urlProjectList'>;

/** Limits concurrent requests, so that large batches don't time out. */
const takeTurn = limitConcurrency(5);

/** Loads an award application's current state, as its auditors see it. */
export const readApplication = ({ takeLookId }: ProjectAwardApplication) =>
  takeTurn(() =>
    // Called inside `takeTurn`, as `requestFor` has no effect on requests that are sent later.
    requestFor('submission', () =>
      ProjectAwardApi.getApplicationCheckDetail({ tabIndex: AUDIT, takeLookId }),
    ),
  );

/** Confirms or audits award applications only if they are unchanged. */
export const ifAwardsUnchanged = (shown: readonly Award[]) =>
  ifUnchanged<readonly (Award | null)[]>({
    shown,
    load: () => Promise.all(shown.map(readApplication)),
    comparedFields: {
      lookPrize: true,
      projectDes: true,
      // Applications picked in a list come without pictures.
      urlProjectList: shown.some(({ urlProjectList }) => urlProjectList),
      id: false,
      takeLookId: false,
      newHouseName: false,
      reportNum: false,
      applyTime: false,
      status: false,
      isApply: false,
      isDel: false,
      overdueTime: false,
      isBindAlipay: false,
    },
  });
