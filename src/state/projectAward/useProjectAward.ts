import { useStoredRecord } from '@/core/useRecord';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import type { ProjectAwardDetail } from './types';

/** The award of an open take-look, as the list tells it from which it was opened. */
export function useProjectAward(query: { tabIndex: number; takeLookId: string }) {
  const { projectAwardDetail, projectAwardDetailKey } = useSlice('projectAward');
  return useStoredRecord({
    id: JSON.stringify(query),
    heldId: projectAwardDetailKey,
    record: projectAwardDetail as ProjectAwardDetail,
    load: actions.getProjectAwardDetail,
    clear: actions.clearProjectAwardDetail,
  });
}
