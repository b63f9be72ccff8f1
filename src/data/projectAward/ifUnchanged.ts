import { requestFor } from '@/core/httpRequest';
import { ifUnchanged } from '@/core/ifUnchanged';
import { limitConcurrency } from '@/utils/limitConcurrency';
import { ProjectAwardApi } from './ProjectAwardApi';
import type { ProjectAwardApplication, ProjectAwardDetail } from './types';

const AUDIT = 2;

type Award = ProjectAwardApplication & Pick<ProjectAwardDetail, 'urlProjectList'>;

/**
 * Limits concurrent requests, so that those of a large batch don't time out. Delayed ones need `requestFor`
 * to still count as part of the submission.
 */
const takeTurn = limitConcurrency(5);

/** Loads an award application's current state, as its auditors see it. */
export const readApplication = ({ takeLookId }: ProjectAwardApplication) =>
  takeTurn(() =>
    requestFor('submission', () =>
      ProjectAwardApi.getApplicationCheckDetail({ tabIndex: AUDIT, takeLookId }),
    ),
  );

/**
 * For confirming and auditing award applications. Compares the awards, and the on-site staff's pictures only
 * if they were shown: list cards don't have them.
 */
export const ifAwardsUnchanged = (shown: readonly Award[]) =>
  ifUnchanged<readonly (Award | null)[]>({
    shown,
    load: () => Promise.all(shown.map(readApplication)),
    comparedFields: {
      lookPrize: true,
      projectDes: true,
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
