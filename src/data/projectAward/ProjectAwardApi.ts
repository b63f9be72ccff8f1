/*
 * Declares the requests for awards that agents earn with viewings: agents apply for or delete
 * them, on-site staff confirm them, and auditors adopt or reject them. Requests that alter
 * applications declare `changes: 'awards'`, a name that the lists in `lists.ts` reload on. The
 * list requests share one query type, so `lists.ts` can choose between them and pass the same
 * query.
 */
import { ApiPaths } from '@/core/ApiPaths';
import { postTo } from '@/core/api';
import type { Paging } from '@/core/lists/pagedList';
import type { PageResult } from '@/core/types';
import type { TakeLookAward } from '@/data/house/types';
import type { ProjectAwardApplication, ProjectAwardDetail } from './types';

/**
 * Status and dates each travel in two forms: `status` with `isStatus`, and `time` with the two
 * `applyTime` bounds. `lists.ts` derives both forms from one choice, which keeps them in
 * agreement.
 */
interface ListQuery extends Paging {
  cityCode: string;
  agentId: string | null;
  isCheck?: boolean;
  status: number | null;
  isStatus: number | null;
  search?: string;
  /** 100 inner channel, 102 outer channel. */
  refId?: number | null;
  time?: string[];
  applyTimeStart: string | null;
  applyTimeEnd: string | null;
}

/**
 * The key is the viewing's `takeLookId`, not the application's own `id`.
 */
interface DetailQuery {
  tabIndex: number;
  takeLookId: string;
}

type Applications = PageResult<ProjectAwardApplication>;
/**
 * A detail may be null, so callers must check it before reading fields.
 */
type Detail = ProjectAwardDetail | null;

/**
 * `applyApplication` sends a bare array of viewing ids, so its `sets` needs a function to find
 * them, whereas `deleteApplication` can name its parameter.
 */
export const ProjectAwardApi = {
  getApplicationAddList: postTo<ListQuery, Applications>(ApiPaths.PROJECT_AWARD_GET_APPLICATION_ADD_LIST),
  getApplicationList: postTo<ListQuery, Applications>(ApiPaths.PROJECT_AWARD_GET_APPLICATION_LIST),
  getApplicationCheckList: postTo<ListQuery, Applications>(ApiPaths.PROJECT_AWARD_GET_APPLICATION_CHECK_LIST),
  getApplicationAddDetail: postTo<DetailQuery, Detail>(ApiPaths.PROJECT_AWARD_GET_APPLICATION_ADD_DETAIL),
  getApplicationDetail: postTo<DetailQuery, Detail>(ApiPaths.PROJECT_AWARD_GET_APPLICATION_DETAIL),
  getApplicationCheckDetail: postTo<DetailQuery, Detail>(ApiPaths.PROJECT_AWARD_GET_APPLICATION_CHECK_DETAIL),
  applyApplication: postTo<string[]>(ApiPaths.PROJECT_AWARD_APPLY_APPLICATION, {
    changes: 'awards',
    sets: { application: (takeLookIds) => takeLookIds },
  }),
  deleteApplication: postTo<{ takeLookId: string }>(ApiPaths.PROJECT_AWARD_DELETE_APPLICATION, {
    changes: 'awards',
    sets: { application: 'takeLookId' },
  }),
  /** A null `fileList` keeps the stored files. */
  confirmApplication: postTo<{ fileList: string[] | null; lookIds: string[] }>(
    ApiPaths.PROJECT_AWARD_CONFIRM_APPLICATION,
    { changes: 'awards', stepOf: 'lookIds' },
  ),
  checkApplication: postTo<{ isAdopt: boolean; lookIds: string[]; rejectCause: string }>(
    ApiPaths.PROJECT_AWARD_CHECK_APPLICATION,
    { changes: 'awards', stepOf: 'lookIds' },
  ),
  getWaitConfirmList: postTo<Paging, Applications>(ApiPaths.PROJECT_AWARD_GET_CONFIRM_LIST),
  getWaitCheckList: postTo<Paging, Applications>(ApiPaths.PROJECT_AWARD_GET_CHECK_LIST),
  getRuleList: postTo<Paging & { houseId: string }, PageResult<TakeLookAward>>(
    ApiPaths.PROJECT_AWARD_GET_RULE_LIST,
  ),
};
