/*
 * Holds the award lists, the selected tab and one open detail in a single slice. The list family
 * brings its own state and handlers, and the rest is added beside them. The detail and its key are
 * emptied and claimed in one action.
 */
import { createSlice } from '@/store/createSlice';
import type { FamilyState } from '@/store/storedFamily';
import { type ProjectAwardKind, type ProjectAwardList, projectAwardLists } from './lists';
import type { ProjectAwardDetail } from './types';

type ProjectAwardState = FamilyState<ProjectAwardKind, ProjectAwardList> & {
  tabIndex: number;
  /** Whose detail this is, or will be. */
  projectAwardDetailKey: string;
  projectAwardDetail: Partial<ProjectAwardDetail>;
};

const initialState: ProjectAwardState = {
  ...projectAwardLists.initialState,
  tabIndex: 0,
  projectAwardDetailKey: '',
  projectAwardDetail: {},
};

export const projectAwardReducer = createSlice(initialState, {
  ...projectAwardLists.handlers,
  UPDATE_PROJECT_AWARD_PARAM: { key: 'paraKey', value: 'paraValue' },
  RESET_PROJECT_AWARD_TAB_PAGE_STATE: () => initialState,
  // Key and record change together, so the record of one award is not left under the key of
  // another.
  RESET_PROJECT_AWARD_DETAIL: ({ key = '' }: { key?: string }) => ({
    projectAwardDetailKey: key,
    projectAwardDetail: {},
  }),
});
