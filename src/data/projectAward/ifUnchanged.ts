import { requestFor } from '@/core/httpRequest';
import { ifUnchanged } from '@/core/ifUnchanged';
import { limitConcurrency } from '@/utils/limitConcurrency';
import { ProjectAwardApi } from './ProjectAwardApi';
import type { ProjectAwardApplication, ProjectAwardDetail } from './types';

const AUDIT = 2;

type Award = ProjectAwardApplication & Pick<ProjectAwardDetail, 'urlProjectList'>;

/**
 * All at once, those of a large batch would wait for each other until their time is up. The later ones, too, belong to what
 * the user has submitted.
 */
const takeTurn = limitConcurrency(5);

/** An application as whoever decides about it can read it now. */
export const readApplication = ({ takeLookId }: ProjectAwardApplication) =>
  takeTurn(() =>
    requestFor('submission', () =>
      ProjectAwardApi.getApplicationCheckDetail({ tabIndex: AUDIT, takeLookId }),
    ),
  );

/**
 * For whoever decides about applications: what is paid for them, and the pictures where he has seen them, which the cards
 * of a list don't show.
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
